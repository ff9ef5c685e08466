// The settings: sound, music, vibration, language and credits, on three desks that take turns on one paper.
import { settings } from '../../../kit/outside/settings.ts';
import { pop, popOut } from '../../../kit/screen/motions.ts';
import { tap } from '../../../kit/screen/tap.ts';
import type { SettingKey } from '../../rules/popup/popup-settings.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, picture, words } from '../pieces/build.ts';
import { button } from '../pieces/button.ts';
import { INK, paper } from '../pieces/paper.ts';
import { type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

type Desk = 'main' | 'languages' | 'makers';

/** The desk that each button leads to. */
const LEADS: Partial<Record<SettingKey, Desk>> = {
  lang: 'languages',
  info: 'makers',
  en: 'main',
  ru: 'main',
  fromInfo: 'main',
};

const UPPER_ROW = [
  ['sound', 'Sound', 96, 166],
  ['music', 'Music', 196, 166],
  ['lang', 'Lang', 296, 166],
] as const;
const LOWER_ROW = [
  ['vibro', 'Vibro', 126, 290],
  ['policy', 'Policy', 246, 290],
  ['info', 'Info', 366, 290],
] as const;
const LOWER_ROW_WITHOUT_POLICY = [
  ['vibro', 'Vibro', 186, 290],
  ['info', 'Info', 306, 290],
] as const;
const BUTTONS = [...UPPER_ROW, ...(settings.links.privacy ? LOWER_ROW : LOWER_ROW_WITHOUT_POLICY)];

export const popupSettings = (screen: Screen, layer: Layer) =>
  visitor<Stage['popup']['popupSettings']>(screen, layer, {
    name: 'Setting',
    spot: 'popupSettings',
    middle: [250, 228],
    sheets: ['settings'],
    build(group) {
      const texts = screen.language.texts.game.popup.popupSettings;
      paper(group, {
        name: 'popupSetting',
        above: [-102, -360],
        title: [245, -30, 46, texts.title],
        stars: [
          [340, -290, -30, 1.3, 0.9, 200],
          [60, -180, 45, 1, 0.7, 300],
          [464, -106, -5, 0.7, 0.4, 100],
        ],
      });
      const choose = (key: SettingKey) => {
        const desk = LEADS[key];
        if (desk) turnTo(desk);
        const cross = crosses.get(key);
        cross?.setVisible(!cross.visible);
        if (key === 'policy') screen.page.shell.openSystemBrowser(settings.links.privacy);
        screen.farm.popup.popupSettings.actionButtonTap(key);
      };
      const crosses = new Map<SettingKey, Phaser.GameObjects.Image>();
      const deskOf = () => {
        const desk = screen.add.container();
        group.add(desk);
        return desk;
      };
      const desks: Record<Desk, Layer> = { main: deskOf(), languages: deskOf(), makers: deskOf() };
      for (const [key, frame, x, y] of BUTTONS) {
        const { sign } = build(desks.main, {
          sign: button(x, y, ['popupCommonAtlas', `popupSettingBtn${frame}`], key, () => choose(key)),
          name: words(x, y + 61, 20, { text: texts[key], colour: INK, room: [114, 44] }),
        });
        if (key !== 'sound' && key !== 'music' && key !== 'vibro') continue;
        const cross = picture(27, -34, 'popupCommonAtlas', 'popupSettingCross', {
          by: 'middle',
          isHidden: true,
        });
        crosses.set(key, build(sign, { cross }).cross);
      }
      build(desks.main, {
        apprentice: picture(400, 176, 'popupCommonAtlas', 'popupSettingApprentice', { by: 'middle' }),
      });
      build(desks.languages, {
        heading: words(245, 160, 40, { text: texts.selectLang, colour: INK, room: 420 }),
        english: button(172, 250, ['popupCommonAtlas', 'popupSettingBtnEn'], 'en', () => choose('en')),
        englishName: words(171, 320, 24, { text: texts.en, colour: INK }),
        russian: button(320, 250, ['popupCommonAtlas', 'popupSettingBtnRu'], 'ru', () => choose('ru')),
        russianName: words(319, 320, 24, { text: texts.ru, colour: INK }),
      });
      for (const [line, text] of texts.tavoret.entries()) {
        const [y, size] = line === 0 ? [160, 50] : [190 + 40 * line, 30];
        const [name, more] = text.split('\n');
        const written = build(desks.makers, {
          name: words(245, y, size, { text: name, colour: INK, room: 420 }),
          more: words(245, y + 40, 20, { text: more, colour: INK, room: [420, 50] }),
        });
        for (const credit of Object.values(written)) tap(credit, 'fromInfo', () => choose('fromInfo'));
      }
      let open: Desk = 'main';
      for (const desk of [desks.languages, desks.makers]) desk.setVisible(false);
      const turnTo = (next: Desk) => {
        const things = (desk: Desk) => desks[desk].list as Layer[];
        for (const thing of things(open)) popOut(thing, { peak: 1, up: 1 });
        desks[next].setVisible(true);
        for (const thing of things(next)) pop(thing, { peak: 1, back: 1, delay: 150 });
        open = next;
      };
      return {
        setSoundMusicVibro(sound, music, vibro) {
          crosses.get('sound')?.setVisible(!sound);
          crosses.get('music')?.setVisible(!music);
          crosses.get('vibro')?.setVisible(!vibro);
        },
      };
    },
  });
