import { expect, test } from 'vitest';
import { type Edit, insert, runFrom, setting, ship, signWith } from './edits.ts';

const lines = (...text: string[]) => text.join('\n');

const plist = (...inside: string[]) => lines('<plist>', '<dict>', ...inside, '</dict>', '</plist>');

/** An Xcode project with nothing but what an edit looks for. */
const project = lines(
  '/* Begin PBXBuildFile section */',
  '/* End PBXBuildFile section */',
  '/* Begin PBXFileReference section */',
  '\t\tA1 /* Info.plist */ = {isa = PBXFileReference; path = Info.plist; };',
  '/* End PBXFileReference section */',
  '\t\t\tchildren = (',
  '\t\t\t\tA1 /* Info.plist */,',
  '\t\t\t);',
  '\t\t\tfiles = (',
  '\t\t\t\tA2 /* Assets.xcassets in Resources */,',
  '\t\t\t);',
);

test.each<[what: string, Edit, before: string, after: string]>([
  [
    'a line',
    insert('  exclude location', 'allprojects {'),
    lines('allprojects {', '  repositories', '}'),
    lines('allprojects {', '  exclude location', '  repositories', '}'),
  ],
  [
    'a setting',
    setting('Full', '<true/>'),
    plist('\t<key>Name</key>', '\t<string>App</string>'),
    plist('\t<key>Full</key>', '\t<true/>', '\t<key>Name</key>', '\t<string>App</string>'),
  ],
  ['the oldest iOS of the plugins', runFrom('15.0'), "platform :ios, '14.0'", "platform :ios, '15.0'"],
  [
    'the oldest iOS of the app',
    runFrom('15.0'),
    lines('IPHONEOS_DEPLOYMENT_TARGET = 14.0;', 'IPHONEOS_DEPLOYMENT_TARGET = 9.0;'),
    lines('IPHONEOS_DEPLOYMENT_TARGET = 15.0;', 'IPHONEOS_DEPLOYMENT_TARGET = 15.0;'),
  ],
  [
    'what the app is entitled to, for trying and for the store',
    signWith('App/App.entitlements'),
    lines('\t\tINFOPLIST_FILE = App/Info.plist;', '\t\tINFOPLIST_FILE = App/Info.plist;'),
    lines(
      ...['\t\tCODE_SIGN_ENTITLEMENTS = App/App.entitlements;', '\t\tINFOPLIST_FILE = App/Info.plist;'],
      ...['\t\tCODE_SIGN_ENTITLEMENTS = App/App.entitlements;', '\t\tINFOPLIST_FILE = App/Info.plist;'],
    ),
  ],
])('%s is written once', (_, edit, before, after) => {
  expect(edit(before)).toBe(after);
  expect(edit(after)).toBe(after);
});

test.each<[what: string, Edit, own: string]>([
  ['another value', setting('Full', '<true/>'), plist('\t<key>Full</key>', '\t<false/>')],
  ['a newer iOS', runFrom('15.0'), lines("platform :ios, '16.4'", 'IPHONEOS_DEPLOYMENT_TARGET = 16.4;')],
  [
    'entitlements of their own',
    signWith('App/App.entitlements'),
    'CODE_SIGN_ENTITLEMENTS = Mine; INFOPLIST_FILE',
  ],
  ['a turned screen', insert('turn="portrait"', 'name="Main"', 'turn='), 'name="Main" turn="user"'],
])("owners' choices stay: %s", (_, edit, own) => {
  expect(edit(own)).toBe(own);
});

test('a file that ships is known to Xcode, stands in its folder and is copied into the app', () => {
  const shipped = ship('Privacy.plist')(project);
  const [, copy, file] = /(\w{24}) \/\* Privacy.plist in Resources \*\/ = {.*fileRef = (\w{24})/.exec(
    shipped,
  )!;
  const added = shipped.split('\n').filter((line) => !project.includes(line));
  expect(added.map((line) => line.trim())).toEqual([
    `${copy} /* Privacy.plist in Resources */ = {isa = PBXBuildFile; fileRef = ${file} /* Privacy.plist */; };`,
    expect.stringMatching(
      `^${file} /\\* Privacy.plist \\*/ = {isa = PBXFileReference; .*path = Privacy.plist;`,
    ),
    `${file} /* Privacy.plist */,`,
    `${copy} /* Privacy.plist in Resources */,`,
  ]);
  expect(copy).not.toBe(file);
  expect(ship('Privacy.plist')(shipped)).toBe(shipped);
});

test('an edit that no longer finds its place fails, and says so', () => {
  expect(() => insert('turn="portrait"', 'name="Main"')('<activity/>')).toThrow('by hand');
});
