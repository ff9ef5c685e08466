// The messenger whose bots and chats can start the game: it keeps the scores of each chat.
import { md5 } from 'js-md5';
import { attempt } from '../../kit/outside/attempt.ts';
import { settings } from '../../kit/outside/settings.ts';

const { messenger, signingKey } = settings.scores.shooter;

export const TlgAdapter = {
  /** What the messenger tells at the start; empty where it didn't start the game. */
  queryString: { viewer_id: '', inline_message_id: '', message_id: '', chat_id: '' },
  chatType: '' as '' | 'chat' | 'bot',

  putScore(score: number): void {
    const { viewer_id: user_id, inline_message_id, message_id, chat_id } = TlgAdapter.queryString;
    const signed = (...values: string[]) => md5([user_id, score, ...values, signingKey].join(''));
    const player = { user_id, score: String(score) };
    if (TlgAdapter.chatType === 'chat') {
      send({ ...player, hash: signed(inline_message_id), inline_message_id });
    }
    if (TlgAdapter.chatType === 'bot') {
      send({ ...player, message_id, hash: signed(chat_id, message_id), chat_id });
    }
  },
};

const send = (query: Record<string, string>): void =>
  attempt(() => fetch(`${messenger}?${new URLSearchParams(query)}`));
