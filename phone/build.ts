// Puts the built pages into an Android and an iPhone project: `npm run phone`.
// The projects stay as their owners leave them (signing, versions); only what is ours is renewed.
import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import sharp from 'sharp';

const ANDROID = 'phone/android/app/src/main';
const IOS = 'phone/ios/App/App';
/** 1024 and 2732 pixels square, no transparency. */
const ICON = 'phone/art/icon.png';
const SPLASH = 'phone/art/splash.png';

run('npm', 'run', 'build');
run('npx', 'tsx', 'art/phone/draw.ts');
for (const phone of ['android', 'ios']) {
  run('npx', 'cap', existsSync(`phone/${phone}`) ? 'sync' : 'add', phone);
}

// The app opens upright; pages that lie on their side turn it themselves.
insert(
  `${ANDROID}/AndroidManifest.xml`,
  'android:screenOrientation="portrait"',
  'android:name=".MainActivity"',
);
// An iPad turns an app only if it fills the screen.
insert(`${IOS}/Info.plist`, '<key>UIRequiresFullScreen</key><true/>', '<dict>');
insert(
  `${IOS}/Info.plist`,
  '<key>UIBackgroundModes</key><array><string>remote-notification</string></array>',
  '<dict>',
);

await putPictures();

console.log(`
The phone app is ready to open.

  Android   Install Android Studio, run "npx cap open android" and press Run.
  iPhone    On a Mac with Xcode and CocoaPods, run "npm run phone" there, then "npx cap open ios".
            Choose your team under Signing & Capabilities and press Run.
`);

function run(command: string, ...words: string[]) {
  execFileSync(command, words, { stdio: 'inherit' });
}

/** Writes a text behind another one, unless the file has it already. */
function insert(file: string, text: string, behind: string) {
  const old = readFileSync(file, 'utf8');
  if (old.includes(text)) return;
  if (!old.includes(behind)) throw new Error(`${file} has no ${behind}: add ${text} by hand`);
  writeFileSync(file, old.replace(behind, `${behind}\n${text}`));
}

/** Redraws each of the projects' pictures in the size that it has. */
async function putPictures() {
  for (const folder of [`${ANDROID}/res`, `${IOS}/Assets.xcassets`]) {
    for (const path of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
      if (!path.endsWith('.png')) continue;
      const file = `${folder}/${path}`;
      const { width, height } = await sharp(file).metadata();
      writeFileSync(file, await draw(basename(path, '.png'), width, height));
    }
  }

  // Newer Androids start with the icon on one colour.
  const { dominant } = await sharp(SPLASH).stats();
  const colour = [dominant.r, dominant.g, dominant.b]
    .map((part) => part.toString(16).padStart(2, '0'))
    .join('');
  writeFileSync(
    `${ANDROID}/res/values/ic_launcher_background.xml`,
    `<?xml version="1.0" encoding="utf-8"?>
<resources><color name="ic_launcher_background">#${colour}</color></resources>
`,
  );
  insert(
    `${ANDROID}/res/values/styles.xml`,
    '<item name="windowSplashScreenBackground">@color/ic_launcher_background</item>',
    '<style name="AppTheme.NoActionBarLaunch" parent="Theme.SplashScreen">',
  );
}

function draw(name: string, width: number, height: number): Promise<Buffer> {
  if (name.startsWith('splash')) return sharp(SPLASH).resize(width, height).png().toBuffer();
  // Androids cut their own shape out of the middle two thirds; the icon's edges run on around it.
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
