import { describe, expect, it } from 'vitest';
import type { UnitKind } from '../rules/tables/unit-kinds.ts';
import { HOUR } from '../rules/time-display.ts';
import { texts as english } from './en.ts';
import { LanguageManager } from './language-manager.ts';
import { codeFor, languages } from './languages.ts';
import { countdown, offerCaption, receivedReward, taskTitle, tutorialStep } from './sentences.ts';

type Tree = string | readonly Tree[] | { readonly [key: string]: Tree };

/** All branches of a language's texts with their paths, down to the single texts. */
function branches(tree: Tree, path = ''): [path: string, branch: Tree][] {
  if (typeof tree === 'string') return [[path, tree]];
  const below = Object.entries(tree).flatMap(([key, branch]) => branches(branch, `${path}/${key}`));
  return [[path, tree], ...below];
}
const singleTexts = (tree: Tree) => branches(tree).filter(([, text]) => typeof text === 'string');
const lists = (tree: Tree) => branches(tree).filter(([, list]) => Array.isArray(list));

/** Texts as players read them: all pieces of a sentence together. */
const sentences = (tree: Tree) =>
  branches(tree).flatMap(([path, text]): [path: string, text: string][] => {
    if (/\/\d+$/.test(path)) return [];
    if (Array.isArray(text)) return [[path, text.filter((piece) => typeof piece === 'string').join(' ')]];
    return typeof text === 'string' ? [[path, text]] : [];
  });

/** Texts that are the same in every language: names of the game and of languages, and a Russian contest. */
const SAME_EVERYWHERE = /preloader|popupSettings\/(en|ru|tavoret)|yandex/;

/** Texts that Chinese players read in English. */
const ENGLISH_IN_CHINESE = [
  /openTestTitle|popupSettings\/(policy|info|selectLang)|getMessagesHiName\/1|step\/0$/,
  /popupClouds\/cloud$|multiplyUnit\/2|multiplyAll\/1|cutPrice\/3|profitPerSec|wheelRolls\/min/,
  SAME_EVERYWHERE,
];

/** In Thai, only the sign for a second is English. */
const ENGLISH_IN_THAI = [/profitPerSec/, SAME_EVERYWHERE];

const latin = (more = '') => new RegExp(`[a-z${more}]`, 'i');
const ALPHABETS: Record<string, RegExp> = {
  ar: /\p{Script=Arabic}/u,
  de: latin('äöüß'),
  en: latin(),
  es: latin('áéíóúüñ'),
  fr: latin('àâçéèêëîïôœùûü'),
  id: latin(),
  it: latin('àèéìòù'),
  ja: /\p{Script=Han}|\p{Script=Hiragana}|\p{Script=Katakana}|ー/u,
  ko: /\p{Script=Hangul}/u,
  ms: latin(),
  pl: latin('ąćęłńóśźż'),
  pt: latin('áàâãçéêíóôõú'),
  ru: /[а-яё]/i,
  th: /\p{Script=Thai}/u,
  tr: latin('âçğıİöşü'),
  vi: latin('àáảãạăằắẳẵặâầấẩẫậđèéẻẽẹêềếểễệìíỉĩịòóỏõọôồốổỗộơờớởỡợùúủũụưừứửữựỳýỷỹỵ'),
  zh: /\p{Script=Han}/u,
};
/** The sign for "times", and a button that says the same nearly everywhere. */
const IN_ANY_ALPHABET = /\bOK\b|[xXх]/g;

/** Letters of the Far East are twice as wide; signs over and under letters take no room. */
const width = (text: string) =>
  text.replace(/\p{M}/gu, '').length + (text.match(/\p{Script=Han}|[ぁ-ヿ]/gu)?.length ?? 0);

const speak = async (code: string): Promise<LanguageManager> => {
  const language = new LanguageManager();
  await language.setLanguage(code);
  return language;
};

describe.each(Object.keys(ALPHABETS))('the language "%s"', async (code) => {
  const { texts } = await speak(code);
  const original = new Map(branches(english));

  it('has as many pieces in each sentence as the screens join', () => {
    const other = lists(texts)
      .filter(([path, list]) => list.length !== original.get(path)?.length)
      .map(([path, list]) => `${path.split('/').slice(-2).join('/')} ${list.length}`);
    expect(other).toEqual(
      code === 'ru'
        ? [
            'offerCoins/automation 2',
            'offerCoins/multiplyUnit 4',
            'offerCoins/upgradeSeed 2',
            'offerSeeds/upgradeSeed 2',
            'offerSeeds/multiplyUnit 4',
          ]
        : [],
    );
  });

  it('leaves no text empty but step 0 of the tutorial', () => {
    // Russian texts end with the number, as in "× 3": their last piece is empty.
    const isSign = (path: string) => code === 'ru' && /multiply(Unit|All)\/\d$/.test(path);
    const silent = singleTexts(texts).filter(([path, text]) => !String(text).trim() && !isSign(path));
    expect(silent.map(([path]) => path)).toEqual(['/game/tutorial/tutorialSteps/step/0']);
  });

  it('calls no two kinds the same', () => {
    const names = Object.values(texts.game.chest.chestOpens.type);
    expect(names.filter((name, i) => names.indexOf(name) < i)).toEqual([]);
  });

  it('keeps to its own letters', () => {
    const alike = { th: ENGLISH_IN_THAI, zh: ENGLISH_IN_CHINESE }[code] ?? [SAME_EVERYWHERE];
    const foreign = singleTexts(texts)
      .filter(([path]) => !alike.some((kept) => kept.test(path)))
      .map(([, text]) => String(text))
      .filter((text) =>
        text
          .replace(IN_ANY_ALPHABET, '')
          .match(/\p{L}/gu)
          ?.some((letter) => !ALPHABETS[code]!.test(letter)),
      );
    expect(foreign).toEqual([]);
  });

  it('takes about as much room as English', () => {
    const inEnglish = new Map(sentences(english));
    const long = sentences(texts).filter(
      ([path, text]) => width(text) > 1.3 * width(inEnglish.get(path) ?? text) + 12,
    );
    expect(long).toEqual([]);
  });
});

it('keeps signs, the way home and some settings in English for Chinese players', async () => {
  const { texts } = await speak('zh');
  const original = new Map(branches(english));
  const alike = singleTexts(texts).filter(([path, text]) => original.get(path) === text);
  const told = singleTexts(english).filter(([path]) => ENGLISH_IN_CHINESE.some((kept) => kept.test(path)));
  expect(alike.map(([path]) => path)).toEqual(told.map(([path]) => path));
});

it.each([
  ['pt-BR', 'web', 'pt'],
  ['uk-UA', 'web', 'uk'],
  ['uk-UA', 'android', 'ru'],
  ['kz', 'yandex', 'ru'],
  ['kk-KZ', 'ios', 'kk'],
  ['fr-FR', 'vkDirect', 'ru'],
])('takes a device of "%s" on "%s" for "%s"', (tag, platform, code) => {
  expect(codeFor(tag, platform)).toBe(code);
});

it('speaks Indonesian under both its codes, and English in place of a language that it lacks', async () => {
  const languageOf = async (tag: string) => {
    const { languageCode, texts } = await speak(tag);
    return [languageCode, texts.game.popup.popupMarkets.title];
  };
  expect(await Promise.all(['id-ID', 'in', 'zh-TW', 'uk-UA', 'constructor', ''].map(languageOf))).toEqual([
    ['id', 'Pasar'],
    ['in', 'Pasar'],
    ['zh', '集市'],
    ['uk', 'Market'],
    ['constructor', 'Market'],
    ['', 'Market'],
  ]);
  expect(Object.keys(languages).sort()).toEqual([...Object.keys(ALPHABETS), 'in'].sort());
});

it.each([
  ['offerCoins', 'automation', null, 'Automates corn production', 'Автосбор кукурузы'],
  ['offerCoins', 'speedUp', null, 'Cut all production times -50%', 'Всё растёт вдвое быстрее'],
  ['offerCoins', 'multiplyUnit', 3, 'Corn profits 3x', 'Доход от кукурузы × 3'],
  ['offerSeeds', 'multiplyAll', 5, 'All profits 5х', 'Весь доход × 5'],
  ['offerSeeds', 'upgradeSeed', 2, '2% more powerful Seeds', 'Семена сильнее на 2%'],
  ['offerSeeds', 'cutPrice', 20, 'Cut Corn Prices 20%', 'Цена кукурузы ниже на 20%'],
  ['offerSeeds', 'deliverBox', 50, 'Instant delivery of 50 Corn', 'Срочная доставка: 50 початков кукурузы'],
] as const)('words the offer %s %s in each language', async (shelf, type, value, inEnglish, inRussian) => {
  const caption = (spoken: LanguageManager) => offerCaption(spoken, shelf, { type, value, plotType: 'corn' });
  expect([caption(await speak('en')), caption(await speak('ru'))]).toEqual([inEnglish, inRussian]);
});

it('puts numbers and names into tasks, rewards and the first steps', async () => {
  const [en, ru, tr] = (await Promise.all(['en', 'ru', 'tr'].map(speak))) as [
    LanguageManager,
    LanguageManager,
    LanguageManager,
  ];
  const task = { progress: 0, progressPercent: 0, rewardGems: 5, rewardBadges: 50 };
  const reward = (type: 'time' | 'seed' | 'unit', value: number, unit: UnitKind | '' = '') => ({
    type,
    value,
    unit,
  });
  expect([
    taskTitle(en, { ...task, type: 'goToMarket', value: 3, unit: '' }),
    taskTitle(en, { ...task, type: 'levelUp', value: 1, unit: '' }),
    taskTitle(en, { ...task, type: 'upgradeUnit', value: 15, unit: 'corn' }),
    receivedReward(en, reward('seed', 1.4)),
    receivedReward(ru, reward('time', 4 * HOUR)),
    receivedReward(ru, reward('unit', 6, 'corn')),
    tutorialStep(en, 3, 'eggplant'),
    tutorialStep(en, 5, 'eggplant'),
    offerCaption(tr, 'offerSeeds', { type: 'deliverBox', value: 50, plotType: 'cow' }),
    countdown(tr, '1d 7h 42m 10s'),
  ]).toEqual([
    'Go to the market 3 times',
    'Get a new level',
    'Plant 15 Corn',
    '1.4X seeds received',
    'Получено часов дохода: 4',
    'Получено кукурузы: 6',
    'Plant 5 Eggplant',
    'Collect 200 coins',
    'Hızlı teslimat: 50 İnek',
    '1g 7sa 42dk 10sn',
  ]);
});
