// The page plays one track, and pauses it whenever the page should be silent.
import { expect, test } from 'vitest';
import { player, visit } from './play.ts';

/** Measures the sound after the page's volume control, as the player hears it. */
const LISTEN = `{
  const { context, masterVolumeNode } = game.sound;
  const ear = new AnalyserNode(context);
  masterVolumeNode.connect(ear);
  const wave = new Float32Array(ear.fftSize);
  window.loudness = () => {
    ear.getFloatTimeDomainData(wave);
    return Math.max(...wave.map(Math.abs));
  };
}`;
const soundComes = () => player.page.waitForFunction('loudness() > 0.01');
const silenceComes = () => player.page.waitForFunction('loudness() === 0');

function lookAway(hidden: boolean): Promise<void> {
  return player.page.evaluate((value) => {
    Object.defineProperty(document, 'hidden', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, hidden);
}

test('music outlives another tab, every kind of ad, and the switch', async () => {
  await visit('zolvo', { ads: true });
  await player.page.evaluate(LISTEN);
  await player.page.evaluate('gc.page.music.play("music")');
  // Browsers allow sound after the first touch.
  await player.page.touchscreen.tap(5, 5);
  await soundComes();

  await lookAway(true);
  await silenceComes();
  // Only a stopped sound clock lets the phone's processor rest.
  await player.page.waitForFunction('game.sound.context.state === "suspended"');
  await lookAway(false);
  await soundComes();

  await player.page.waitForFunction('gc.page.ads.isReady("interstitial")');
  await player.page.evaluate('void gc.page.showAd("interstitial").then((end) => { window.end = end; })');
  await silenceComes();
  await player.page.click('button[value=close]');
  await soundComes();
  expect(await player.page.evaluate('end')).toBe('closed');

  await player.page.waitForFunction('gc.page.ads.isReady("rewarded")');
  await player.ads({ next: 'fails' });
  expect(await player.page.evaluate('gc.page.showAd("rewarded")')).toBe('none');
  await soundComes();
  await player.ads({ absent: true });
  expect(await player.page.evaluate('gc.page.showAd("rewarded")')).toBe('none');
  await soundComes();

  await player.page.evaluate('gc.page.music.isOn = false');
  await silenceComes();
  await lookAway(true);
  await lookAway(false);
  await silenceComes();
  await player.page.evaluate('gc.page.music.isOn = true');
  await soundComes();

  // The track fades out on a screen whose list in `assets.ts` doesn't name it.
  await player.tap('menuBtnPlay');
  await player.sees('Game');
  await silenceComes();
});
