// Sends scores to the messenger whose bots and chats can start the game. It keeps the scores of each chat.
import { attempt } from '../../kit/outside/attempt.ts';
import { askServer, type Query, signature } from '../../kit/outside/score-server.ts';
import { settings } from '../../kit/outside/settings.ts';

export const TlgAdapter = {
  /** What the messenger tells when it starts the game. Empty if the game was started elsewhere. */
  queryString: { viewer_id: '', inline_message_id: '', message_id: '', chat_id: '' },
  chatType: '' as '' | 'chat' | 'bot',

  putScore(score: number): void {
    const { messenger, signingKey } = settings.scores.shooter;
    const { viewer_id: user_id, inline_message_id, message_id, chat_id } = TlgAdapter.queryString;
    const signed = (...values: string[]) => signature(signingKey, user_id, score, ...values);
    const send = (query: Query) =>
      attempt(() => askServer(`${messenger}/space/score.php`, { user_id, score, ...query }));
    if (TlgAdapter.chatType === 'chat') send({ hash: signed(inline_message_id), inline_message_id });
    if (TlgAdapter.chatType === 'bot') send({ message_id, hash: signed(chat_id, message_id), chat_id });
  },
};
