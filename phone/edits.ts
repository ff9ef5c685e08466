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

/** Raises each version to that in `fresh`, the same file of a new project. Lines that differ in more stay. */
export const renew = (fresh: string): Edit => {
  const nameOf = (line: string) => line.replace(/\d[\d.]*/g, '#');
  const newest = new Map(fresh.split('\n').map((line) => [nameOf(line), line]));
  const newer = (line: string) => {
    const other = newest.get(nameOf(line)) ?? line;
    return line.localeCompare(other, 'en', { numeric: true }) < 0 ? other : line;
  };
  return (text) => text.split('\n').map(newer).join('\n');
};

/** Makes a file in the Xcode project's folder App a part of the app. */
export const ship =
  (file: string): Edit =>
  (project) => {
    if (project.includes(file)) return project;
    const [kind, phase, neighbour] = file.endsWith('.swift')
      ? ['sourcecode.swift', 'Sources', 'AppDelegate.swift']
      : ['text.xml', 'Resources', 'Assets.xcassets'];
    const known = `${xcodeId(file)} /* ${file} */`;
    const shipped = `${xcodeId(`${file} in ${phase}`)} /* ${file} in ${phase} */`;
    const about = `isa = PBXFileReference; lastKnownFileType = ${kind}; path = ${file}; sourceTree = "<group>"`;
    return [
      insert(
        `\t\t${shipped} = {isa = PBXBuildFile; fileRef = ${known}; };`,
        '/* Begin PBXBuildFile section */',
      ),
      insert(`\t\t${known} = {${about}; };`, '/* Begin PBXFileReference section */'),
      insert(`\t\t\t\t${known},`, '/* Info.plist */,'),
      insert(`\t\t\t\t${shipped},`, `/* ${neighbour} in ${phase} */,`),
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
