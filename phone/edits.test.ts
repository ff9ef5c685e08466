import { expect, test } from 'vitest';
import { type Edit, insert, renew, setting, ship, signWith } from './edits.ts';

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
  '\t\t\t\tA3 /* AppDelegate.swift in Sources */,',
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
  [
    'each newer version',
    renew(lines('target = 36', "tool:8.13.0'", 'gradle-8.14.3-all.zip')),
    lines('target = 35', "tool:8.7.2'", 'gradle-8.11.1-all.zip'),
    lines('target = 36', "tool:8.13.0'", 'gradle-8.14.3-all.zip'),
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
  ['a newer version, and a line of their own', renew('target = 36'), lines('target = 37', 'mine = 1')],
  [
    'entitlements of their own',
    signWith('App/App.entitlements'),
    'CODE_SIGN_ENTITLEMENTS = Mine; INFOPLIST_FILE',
  ],
  ['a turned screen', insert('turn="portrait"', 'name="Main"', 'turn='), 'name="Main" turn="user"'],
])("owners' choices stay: %s", (_, edit, own) => {
  expect(edit(own)).toBe(own);
});

test.each([
  ['Privacy.plist', 'Resources'],
  ['Scene.swift', 'Sources'],
])("%s is known to Xcode, stands in its folder and becomes one of the app's %s", (name, phase) => {
  const shipped = ship(name)(project);
  const [, copy, file] = new RegExp(`(\\w{24}) /\\* ${name} in ${phase} .*fileRef = (\\w{24})`).exec(
    shipped,
  )!;
  const added = shipped.split('\n').filter((line) => !project.includes(line));
  expect(added.map((line) => line.trim())).toEqual([
    `${copy} /* ${name} in ${phase} */ = {isa = PBXBuildFile; fileRef = ${file} /* ${name} */; };`,
    expect.stringMatching(`^${file} /\\* ${name} \\*/ = {isa = PBXFileReference; .*path = ${name};`),
    `${file} /* ${name} */,`,
    `${copy} /* ${name} in ${phase} */,`,
  ]);
  expect(copy).not.toBe(file);
  expect(ship(name)(shipped)).toBe(shipped);
});

test('an edit that no longer finds its place fails, and says so', () => {
  expect(() => insert('turn="portrait"', 'name="Main"')('<activity/>')).toThrow('by hand');
});
