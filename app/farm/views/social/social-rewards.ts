// Free gems: three animals of the farm, and friends who play, each have a gift, and then none for a day.
import { stars } from '../../../kit/screen/motions.ts';
import { portrait } from '../../../kit/screen/people.ts';
import { tap } from '../../../kit/screen/tap.ts';
import type { Gift } from '../../rules/social/social-rewards.ts';
import type { Stage } from '../../rules/stage.ts';
import { countdown } from '../../texts/sentences.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { button, pulsing } from '../pieces/button.ts';
import { type Layer, vanish, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

/**
 * Shows the board of free gems and seats its givers. The board is drawn once; `fillRewards`
 * replaces the seats, while `refreshRewards` changes just the look of those already there, so it
 * needs a fill before it. Gifts and friends are matched to their seats by slot, which means that
 * both lists must keep their order between a fill and a refresh. A tap on a giver goes to the
 * rules with a kind and a slot.
 */
type Gifts = Stage['social']['socialRewards'];

const BROWN = '#503321';
const ON_FACE = ['#333333', 4] as const;
const GIVERS = ['Cat', 'Fox', 'Bear'] as const;
const FACE = { x: 12, y: 10, size: 92 };
/** The grey tint of a giver whose gift is taken, until there is a new one. */
const GIVEN = 0xc0c0c0;

export const socialRewards = (screen: Screen, layer: Layer) =>
  visitor<Gifts>(screen, layer, {
    name: 'SocialReward',
    keeps: ['fillRewards', 'updateTimeoutString'],
    spot: 'social',
    sheets: ['freeGems'],
    leave: vanish,
    build(group) {
      drawBoard(screen, group);
      return seatGivers(screen, group);
    },
  });

function drawBoard(screen: Screen, group: Layer): void {
  const texts = screen.language.texts.game.social.socialRewards;
  const invite = () => screen.farm.social.socialRewards.actionInviteTap();
  // Read once, while the board is drawn. When it is set, the story uses another text and the
  // invite button isn't built at all, since spreading `false` adds no part.
  const { forbidsInvites } = screen.farm.ports.social;
  build(group, {
    board: picture(-256, -910, 'socialAtlas', 'socialRewardBorder'),
    title: words(2, -668, 38, { text: texts.title, edge: ['#7B0000', 4], room: 330 }),
    hint: words(2, -566, 30, { text: forbidsInvites ? '' : texts.hint, colour: BROWN, room: 420 }),
    story: words(2, -310, 26, {
      text: forbidsInvites ? texts.descOpt : texts.desc,
      colour: BROWN,
      spacing: -3,
      room: [350, 120] as const,
    }),
    ...(!forbidsInvites && {
      invite: pulsing(
        button(2, -194, ['socialAtlas', 'socialRewardButton'], 'invite', invite, {
          label: words(1, -4, 40, { text: texts.button, edge: ['#AF6800', 4], room: 220 }),
        }),
        0,
      ),
    }),
  });
  stars(
    group,
    ['socialAtlas', 'socialRewardStar'],
    [
      [180, -710, -30, 1.3, 0.9, 100],
      [10, -900, 45, 1, 0.7, 200],
      [-220, -760, -5, 0.7, 0.4, 300],
    ],
  );
}

/**
 * Seats the givers. Friends from a network sit before the animals of the farm. The fourth friend and later
 * ones sit before other friends, and leave when their gift is taken.
 */
function seatGivers(
  screen: Screen,
  group: Layer,
): Pick<Gifts, 'fillRewards' | 'refreshRewards' | 'updateTimeoutString'> {
  const seats = screen.add.container(-186, -540);
  group.add(seats);
  let givers: Giver[] = [];
  let neighbours: Giver[] = [];
  const refreshRewards = (gifts: readonly Gift[], friends: readonly Gift[]) => {
    // An animal is hidden as long as a friend has the same slot: with two friends, slots 0 and 1
    // are hidden and the bear in slot 2 shows.
    gifts.forEach(({ received }, slot) => {
      givers[slot]?.look(received, slot < friends.length);
    });
    // The first three friends keep their seats, greyed, when their gift is taken. From slot 3 on
    // they are hidden instead, which uncovers the friend three slots before in the same place.
    friends.forEach(({ received }, slot) => {
      neighbours[slot]?.look(received, received && slot >= GIVERS.length);
    });
  };
  return {
    fillRewards(gifts, friends) {
      // This destroys the parts of the old seats, so both lists must be replaced in the same call;
      // otherwise a refresh would reach for texts that are gone.
      seats.removeAll(true);
      // The order of the next two lines counts: friends join the container later and so lie over
      // the animals.
      givers = gifts.map((gift, slot) => seat(screen, seats, gift, slot));
      neighbours = friends.map((gift, slot) => seat(screen, seats, gift, slot, faceOf(screen, gift.id)));
      refreshRewards(gifts, friends);
    },
    refreshRewards,
    updateTimeoutString(time) {
      // Hidden seats are told the time as well, so it is right as soon as they show their wait.
      for (const { wait } of [...givers, ...neighbours]) say(wait, countdown(screen.language, time));
    },
  };
}

/**
 * A friend who isn't on the list still gets a string here, not `undefined`: `seat` takes an
 * `undefined` avatar for the mark of a farm animal, and would report the tap with the other kind.
 */
const faceOf = ({ farm }: Screen, friend: string): string =>
  farm.ports.social.friends.find(({ id }) => id === friend)?.avatar ?? '';

type Giver = ReturnType<typeof seat>;

function seat(screen: Screen, seats: Layer, { diamondsReward }: Gift, slot: number, avatar?: string) {
  // Slots wrap around the three places: slot 4 gives 4 % 3 = 1, the second place, at x 132.
  const place = slot % GIVERS.length;
  const giver = screen.add.container(132 * place, 0);
  seats.add(giver);
  const { face, gem, gems, photo, ring, wait } = build(giver, {
    face: picture(12, 10, 'socialAtlas', `socialReward${GIVERS[place]}`),
    photo: (state) => portrait(state, FACE.x, FACE.y, avatar ?? '', FACE.size, { isRound: true }),
    ring: picture(0, 0, 'socialAtlas', 'socialRewardStroke'),
    wait: words(57, 60, 20, { edge: ON_FACE, room: 100 }),
    gem: picture(30, 90, 'socialAtlas', 'socialRewardDiamond'),
    gems: words(63, 125, 30, { text: `x${diamondsReward}`, edge: ON_FACE }),
  });
  const kind = avatar === undefined ? 'blank' : 'friend';
  const name = kind === 'blank' ? `gift${slot}` : `friend${slot}`;
  tap(face, name, () => screen.farm.social.socialRewards.actionRewardTap(kind, slot));
  return {
    wait,
    look(hasGiven: boolean, isHidden: boolean) {
      giver.setVisible(!isHidden);
      // White is the tint that changes nothing, so it restores the pictures once there is a new
      // gift.
      for (const part of [face, photo, ring]) part.setTint(hasGiven ? GIVEN : 0xffffff);
      wait.setVisible(hasGiven);
      for (const part of [gem, gems]) part.setVisible(!hasGiven);
    },
  };
}
