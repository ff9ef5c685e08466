// Edits for the files of the phone projects. Each takes a file's text and returns the changed one; what the
// owners of a project have set there stays.
import { createHash } from 'node:crypto';

export type Edit = (text: string) => string;

/** Inserts a line after the text `behind`. A file that already contains `mark` is left alone. */
export const insert =
  (line: string, behind: string, mark = line): Edit =>
  (text) => {
    if (text.includes(mark)) return text;
    if (!text.includes(behind)) throw new Error(`No ${behind} in it: add ${line} by hand`);
    return text.replace(behind, () => `${behind}\n${line}`);
  };

/** Adds a setting to Info.plist, unless the file has it already. */
export const setting = (key: string, value: string): Edit =>
  insert(`\t<key>${key}</key>\n\t${value}`, '<dict>', `<key>${key}</key>`);

/** Raises the oldest iOS that the app runs on, in the Podfile and in the Xcode project. */
export const runFrom =
  (oldest: string): Edit =>
  (text) =>
    text.replace(/(platform :ios, '|IPHONEOS_DEPLOYMENT_TARGET = )([\d.]+)/g, (old, name, version) =>
      Number(version) < Number(oldest) ? name + oldest : old,
    );

/** Makes a file in the Xcode project's folder App a part of the app. */
export const ship =
  (file: string): Edit =>
  (project) => {
    if (project.includes(file)) return project;
    const known = `${xcodeId(file)} /* ${file} */`;
    const shipped = `${xcodeId(`${file} in Resources`)} /* ${file} in Resources */`;
    const about = `isa = PBXFileReference; lastKnownFileType = text.xml; path = ${file}; sourceTree = "<group>"`;
    return [
      insert(
        `\t\t${shipped} = {isa = PBXBuildFile; fileRef = ${known}; };`,
        '/* Begin PBXBuildFile section */',
      ),
      insert(`\t\t${known} = {${about}; };`, '/* Begin PBXFileReference section */'),
      insert(`\t\t\t\t${known},`, '/* Info.plist */,'),
      insert(`\t\t\t\t${shipped},`, '/* Assets.xcassets in Resources */,'),
    ].reduce((text, edit) => edit(text), project);
  };

/** Signs the app with the entitlements in a file, unless the project names a file of its own. */
export const signWith =
  (file: string): Edit =>
  (project) =>
    project.includes('CODE_SIGN_ENTITLEMENTS')
      ? project
      : project.replace(/^(\t+)(?=INFOPLIST_FILE)/gm, `$1CODE_SIGN_ENTITLEMENTS = ${file};\n$1`);

/** The id of a thing in the Xcode project: 24 hexadecimal digits. */
const xcodeId = (name: string): string =>
  createHash('md5').update(name).digest('hex').slice(0, 24).toUpperCase();
