// Asks OK's server about people, through whichever of the platform's two kits calls it.
import { withTimeout } from '../timeout.ts';
import type { People, Person, Post } from './network.ts';

/** The callback that both kits answer to. */
export type OkAnswer = (status: string, data: unknown, error?: unknown) => void;

/** Calls one of the server's methods. */
export type OkCall = <Reply>(method: string, parameters?: Record<string, string>) => Promise<Reply>;

interface User {
  uid: string;
  first_name?: string;
  last_name?: string;
  pic50x50?: string;
  pic190x190?: string;
}

const FIELDS = { fields: 'first_name, last_name, pic50x50, pic190x190' };
const personOf = ({
  uid,
  first_name = '',
  last_name = '',
  pic50x50 = '',
  pic190x190 = '',
}: User): Person => ({ id: String(uid), first_name, last_name, photo: pic50x50, portrait: pic190x190 });

/** Returns the server's answer, or rejects when its status isn't "ok". */
export const okAnswer = <Reply>(ask: (answer: OkAnswer) => void): Promise<Reply> =>
  withTimeout(
    'OK',
    new Promise((resolve, reject) =>
      ask((status, data, error) => (status === 'ok' ? resolve(data as Reply) : reject(error))),
    ),
  );

export function peopleOnOk(call: OkCall): People {
  const people = async (ids: readonly string[]) => {
    if (ids.length === 0) return [];
    return (await call<User[]>('users.getInfo', { uids: ids.join(','), ...FIELDS })).map(personOf);
  };
  return {
    me: async () => personOf(await call<User>('users.getCurrentUser', FIELDS)),
    playingFriends: async () =>
      (await call<{ uids?: unknown[] }>('friends.getAppUsers')).uids?.map(String) ?? [],
    people,
    friendsToInvite: async (most = 10) => people((await call<string[]>('friends.get')).slice(0, most)),
  };
}

/**
 * Puts a post into the form that OK takes. If it has a `mark`, it gets a button,
 * and OK counts the players who come by it.
 */
export const okMediatopic = ({ text, picture, title, mark }: Post): object => ({
  media: [
    {
      type: 'app',
      text,
      images: [{ url: picture, mark, title }],
      ...(mark && { actions: [{ text: title, mark }] }),
    },
  ],
});
