// Puts the built pages into an Android and an iPhone project: `npm run phone`.
// What the projects' owners have set (signing, versions) stays; only our own parts are renewed.
import { execFileSync } from 'node:child_process';
import { copyFileSync, existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import sharp from 'sharp';
import settings from '../settings.json' with { type: 'json' };
import { type Edit, insert, runFrom, setting, ship, signWith } from './edits.ts';

const ANDROID = 'phone/android';
const IOS = 'phone/ios/App';
const XCODE = `${IOS}/App.xcodeproj/project.pbxproj`;
/** The oldest iOS that the push plugin runs on. */
const OLDEST_IOS = '15.0';
/** The Android API level that Google Play asks of each new app and update since 31 August 2026. */
const PLAY_TARGET = 36;
/** Square pictures, 1024 and 2732 pixels wide, without transparency. */
const ICON = 'phone/art/icon.png';
const SPLASH = 'phone/art/splash.png';

// If "cap add" finds a built app, it calls CocoaPods, which refuses the iPhone project as it is at first.
if (!existsSync('phone/ios')) {
  rmSync('dist', { recursive: true, force: true });
  run('npx', 'cap', 'add', 'ios');
}
run('npm', 'run', 'build');
run('npx', 'tsx', 'art/phone/draw.ts');
if (!existsSync('phone/android')) run('npx', 'cap', 'add', 'android');

// The app opens upright; pages in landscape turn the screen themselves.
edit(
  `${ANDROID}/app/src/main/AndroidManifest.xml`,
  insert(
    'android:screenOrientation="portrait"',
    'android:name=".MainActivity"',
    'android:screenOrientation=',
  ),
);
edit(
  `${IOS}/App/Info.plist`,
  // An iPad turns an app only if it fills the screen.
  setting('UIRequiresFullScreen', '<true/>'),
  setting('UIBackgroundModes', '<array><string>remote-notification</string></array>'),
);

// The app never asks for the player's location, so the push kit's module for it stays out.
edit(
  `${ANDROID}/build.gradle`,
  insert("    configurations.all { exclude group: 'com.onesignal', module: 'location' }", 'allprojects {'),
);
edit(
  `${IOS}/Podfile`,
  runFrom(OLDEST_IOS),
  insert("ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'", 'use_frameworks!'),
);

give('PrivacyInfo.xcprivacy');
edit(XCODE, runFrom(OLDEST_IOS), ship('PrivacyInfo.xcprivacy'));
// Only paid Apple accounts can sign an app with push, so push is added only if `settings.json` has its key.
if (settings.push.oneSignal.appId) {
  give('App.entitlements');
  edit(XCODE, signWith('App/App.entitlements'));
}

run('npx', 'cap', 'sync');
await putPictures();

const [, target] = /targetSdkVersion = (\d+)/.exec(readFileSync(`${ANDROID}/variables.gradle`, 'utf8')) ?? [];
const playAdvice = `
            Google Play asks for API level ${PLAY_TARGET}, and the project has ${target}: before you upload the app, raise
            compileSdkVersion and targetSdkVersion in ${ANDROID}/variables.gradle, and try it on a phone.`;

console.log(`
The phone app is ready to open.

  Android   Install Android Studio, run "npx cap open android" and press Run.${Number(target) < PLAY_TARGET ? playAdvice : ''}
  iPhone    On a Mac with Xcode and CocoaPods, run "npm run phone" there, then "npx cap open ios".
            Choose your team under Signing & Capabilities and press Run.
  Stores    The app's description has to say whose work it uses: copy the list from dist/notices.html.
`);

function run(command: string, ...words: string[]) {
  execFileSync(command, words, { stdio: 'inherit' });
}

function edit(file: string, ...edits: Edit[]) {
  try {
    const text = edits.reduce((old, change) => change(old), readFileSync(file, 'utf8'));
    writeFileSync(file, text);
  } catch (cause) {
    throw new Error(`${file} can't be changed`, { cause });
  }
}

/** Puts a file of this folder into the iPhone project, unless its owner has one there. */
function give(file: string) {
  if (!existsSync(`${IOS}/App/${file}`)) copyFileSync(`phone/${file}`, `${IOS}/App/${file}`);
}

/** Redraws each of the projects' pictures in the size that it has. */
async function putPictures() {
  for (const folder of [`${ANDROID}/app/src/main/res`, `${IOS}/App/Assets.xcassets`]) {
    for (const path of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
      if (!path.endsWith('.png')) continue;
      const file = `${folder}/${path}`;
      const { width, height } = await sharp(file).metadata();
      writeFileSync(file, await draw(basename(path, '.png'), width, height));
    }
  }

  // Newer versions of Android open the app with its icon on a single colour.
  const { dominant } = await sharp(SPLASH).stats();
  const colour = [dominant.r, dominant.g, dominant.b]
    .map((part) => part.toString(16).padStart(2, '0'))
    .join('');
  writeFileSync(
    `${ANDROID}/app/src/main/res/values/ic_launcher_background.xml`,
    `<?xml version="1.0" encoding="utf-8"?>
<resources><color name="ic_launcher_background">#${colour}</color></resources>
`,
  );
  edit(
    `${ANDROID}/app/src/main/res/values/styles.xml`,
    insert(
      '<item name="windowSplashScreenBackground">@color/ic_launcher_background</item>',
      '<style name="AppTheme.NoActionBarLaunch" parent="Theme.SplashScreen">',
    ),
  );
}

function draw(name: string, width: number, height: number): Promise<Buffer> {
  if (name.startsWith('splash')) return sharp(SPLASH).resize(width, height).png().toBuffer();
  // Android cuts a shape of its own out of the middle two thirds; around them, the icon's edge pixels run on.
  if (name === 'ic_launcher_foreground') {
    const rim = Math.round(width / 6);
    const middle = sharp(ICON).resize(width - 2 * rim);
    return middle
      .extend({ top: rim, bottom: rim, left: rim, right: rim, extendWith: 'copy' })
      .png()
      .toBuffer();
  }
  const icon = sharp(ICON).resize(width, height);
  if (!name.startsWith('ic_launcher')) return icon.flatten().png().toBuffer();
  const corner = width * (name === 'ic_launcher_round' ? 0.5 : 0.2);
  const shape = `<svg width="${width}" height="${height}"><rect width="100%" height="100%" rx="${corner}"/></svg>`;
  return icon
    .composite([{ input: Buffer.from(shape), blend: 'dest-in' }])
    .png()
    .toBuffer();
}
