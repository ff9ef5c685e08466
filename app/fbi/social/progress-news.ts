// The news of the player's progress that friends get in their chats, each in their own language.
import type { Update } from '../../kit/outside/social/facebook-instant.ts';

/** The words after the player's name, after the level and after the score. */
const PIECES = {
  en: [' completed level ', ' and earned ', ' points! Try to overtake him!'],
  de: [' hat Level ', ' beendet und ', ' Punkte verdient! Versuche, ihn zu überholen!'],
  es: [' completó el nivel ', ' y ganó ', ' puntos! ¡Intenta superarlo!'],
  fr: [' a terminé le niveau ', ' et a gagné ', ' points ! Essayez de le dépasser !'],
  it: [' ha completato il livello ', ' e ha guadagnato ', ' punti! Prova a superarlo!'],
  pt: [' completou a fase ', ' e ganhou ', ' pontos! Tente ultrapassá-lo!'],
  ru: [' прошел ', ' уровень и заработал ', ' очков! Попробуй обгони!'],
} as const;

const SPOKEN_IN: Record<string, keyof typeof PIECES> = {
  de_DE: 'de',
  en_US: 'en',
  es_ES: 'es',
  es_LA: 'es',
  es_MX: 'es',
  fr_FR: 'fr',
  fr_CA: 'fr',
  it_IT: 'it',
  pt_BR: 'pt',
  pt_PT: 'pt',
  ru_RU: 'ru',
};

export function progressNews(name: string, level: number, score: number, image: string): Update {
  const told = (language: keyof typeof PIECES) => {
    const [first, second, third] = PIECES[language];
    return [name, first, level, second, score, third].join('');
  };
  const places = Object.entries(SPOKEN_IN).map(([place, language]) => [place, told(language)]);
  return {
    template: 'MY_LEVEL',
    cta: 'Play',
    image,
    strategy: 'IMMEDIATE_CLEAR',
    text: { default: told('en'), localizations: Object.fromEntries(places) },
  };
}
