// Texts that the player's friends get on OK and VK. Both networks are Russian.
import { settings } from '../../kit/outside/settings.ts';
import type { Post } from '../../kit/outside/social/network.ts';
import { communityPicture } from '../../kit/outside/social/vk-people.ts';

export const REQUEST = 'Ха-ха! Теперь я впереди тебя и мой IQ больше. Попробуй обгони меня 😋';
export const INVITATION =
  'Самая нестандартная 🙃 головоломка в Одноклассниках! 83% людей не могут пройти первые 10 уровней 😯 Сможешь ли ты? 👍';

const TRY = 'Друзья, обязательно попробуйте эту игру! Таких каверзных заданий вы ещё не видели!';

export const news = {
  ok: (): Post => ({
    text: `${TRY} Нестандартная головоломка 🙃 Проверь свой IQ 👨‍🎓и получи удовольствие!`,
    picture: `${settings.scores.brainTeaser.ok}/ok/api/icon/wall_post.png`,
    mark: 'share_post',
    title: 'Начать игру!',
  }),
  vk: (): Post => ({
    text: `${TRY} Нестандартная головоломка! Проверь свой IQ и получи удовольствие!`,
    picture: communityPicture(),
  }),
};
