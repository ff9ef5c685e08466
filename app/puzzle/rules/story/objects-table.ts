// Everything that the story brings onto the island, moves there and takes away again.

/**
 * When a thing comes or goes. 0: at the start of the day. A number: once that task of the day is finished.
 * "8:1": once one step of task 8 is paid. A task that the day doesn't have is never finished.
 */
export type Condition = number | `${number}:${number}`;

type Row = readonly [
  name: string,
  img: string,
  /** Where the thing's upper left corner stands on the island's picture. */
  x: number,
  y: number,
  /** Things with a higher `z` stand in front. */
  z: number,
  firstDay: number,
  lastDay: number,
  /** `on`: when the thing comes on its first day. `off`: when it goes on its last day. */
  on: Condition,
  off: Condition,
];

/** The name of the thing that gets flames. */
export const CAMPFIRE = 'Костер';

export const OBJ_LOCATION: readonly Row[] = [
  ['Бревно', 'brevno.png', 1000, 450, 1, 1, 999, 0, 1],
  ['Лианы', 'lians.png', 527, 325, 1, 1, 1, 0, 6],
  ['Заросли', 'zarosly.png', 470, 500, 2, 1, 1, 0, 1],
  ['Рюкзак в воде', 'rykzak_1.png', 819, 505, 2, 1, 1, 0, 2],
  ['Рюкзак на суше', 'rykzak_2.png', 540, 560, 2, 1, 3, 2, 4],
  ['Дрова для костра', 'koster_1.png', 815, 640, 2, 1, 1, 4, 5],
  [CAMPFIRE, 'koster_2.png', 815, 536, 2, 1, 3, 5, 0],
  ['Кот в пещере', 'cat_v_peshere.png', 577, 474, 2, 1, 1, 6, 7],
  ['Кот на полянке', 'cat_sit.png', 605, 605, 10, 1, 3, 7, 3],
  ['Укрытие 1', 'ykrutie_1.png', 1265, 355, 2, 1, 1, '8:1', '8:2'],
  ['Укрытие 2', 'ykrutie_2.png', 1213, 355, 2, 1, 2, 8, 12],
  ['Кокос на земле', 'kokos_1.png', 1120, 540, 2, 2, 2, 1, 2],
  ['Кокос расколотый на земле', 'kokos_2.png', 1068, 540, 2, 2, 2, 2, 3],
  ['Лестница', 'lestnica.png', 1057, 225, 1, 2, 99, 3, 99],
  ['Ящик закрытый', 'yashik_close.png', 1100, 660, 2, 2, 2, 4, 5],
  ['Ящик открытый', 'yashik_open.png', 1100, 660, 2, 2, 2, 5, 13],
  ['Ящик открытый - перемещен', 'yashik_open.png', 1270, 675, 2, 2, 99, 13, 99],
  ['Рация', 'raciya.png', 1140, 605, 3, 2, 2, 7, 13],
  ['Рация - перемещена', 'raciya.png', 1310, 620, 3, 2, 99, 13, 99],
  ['Котелок 1', 'kotelok_1.png', 807, 508, 3, 2, 2, '9:1', 9],
  ['Котелок 2', 'kotelok_2.png', 807, 508, 3, 2, 5, 9, 99],
  ['Шалаш 1', 'shalash_1.png', 1075, 285, 1, 2, 2, '13:1', '13:2'],
  ['Шалаш 2', 'shalash_2.png', 1075, 285, 1, 2, 2, '13:2', '13:3'],
  ['Шалаш 3', 'shalash_3.png', 1075, 285, 1, 2, 4, 13, '3:1'],
  ['Дрова для костра', 'koster_1.png', 815, 640, 2, 3, 3, 0, 9],
  ['Лужи после дождя', 'posle_dojda.png', 480, 530, 5, 3, 3, 0, 2],
  ['Метла', 'metla.png', 1110, 485, 2, 3, 4, 1, '3:1'],
  ['Лежак кота 1', 'lezjak_cat_1.png', 512, 325, 3, 3, 3, '3:1', 3],
  ['Лежак кота 2', 'lezjak_cat_2.png', 507, 325, 3, 3, 99, 3, 3],
  ['Кот лежит на лежаке', 'cat_na_lezjake.png', 511, 285, 4, 3, 3, 3, 8],
  ['Кот спит на лежаке', 'cat_spit_na_lezjake.png', 511, 285, 4, 3, 4, 8, 0],
  ['Кот лежит на лежаке', 'cat_na_lezjake.png', 511, 285, 4, 4, 99, 0, 1],
  ['Рюкзак - перемещен', 'rykzak_2.png', 1365, 710, 3, 3, 99, 4, 1],
  ['Дровница 1', 'drovnica_1.png', 363, 441, 2, 3, 3, '5:1', 5],
  ['Дровница 2', 'drovnica_2.png', 363, 434, 2, 3, 3, 5, 9],
  ['Дровница 3', 'drovnica_3.png', 363, 434, 2, 3, 99, 9, 1],
  ['Пень пустой', 'pen_1.png', 524, 609, 3, 3, 3, 7, 8],
  ['Пень с топором', 'pen_2.png', 492, 609, 3, 3, 3, 8, 9],
  ['Пень с топором и дровами', 'pen_3.png', 511, 579, 3, 3, 5, 9, 2],
  [CAMPFIRE, 'koster_2.png', 815, 536, 2, 3, 99, 4, 1],
  ['Кокос на земле', 'kokos_1.png', 1035, 680, 2, 4, 4, 1, 2],
  ['Кокос расколотый на земле', 'kokos_2.png', 1010, 680, 2, 4, 4, 2, 3],
  ['Шалаш - разборка', 'shalash_2.png', 1075, 285, 1, 4, 4, '3:1', 3],
  ['Метла', 'metla.png', 1335, 590, 5, 4, 5, '3:1', 99],
  ['Хижина 1', 'home_1.png', 1067, 336, 1, 4, 99, '4:1', '4:2'],
  ['Хижина 2', 'home_2.png', 1027, 267, 1, 4, 99, '4:2', '4:3'],
  ['Хижина 3', 'home_3.png', 1004, 238, 1, 4, 99, 4, '4:1'],
  ['Кокосы - много', 'coconuts.png', 980, 735, 1, 4, 4, 5, 6],
  ['Корзинка без кокосов', 'korzina1.png', 1075, 640, 10, 4, 4, 6, 7],
  ['Корзинка с кокосами', 'korzina2.png', 1080, 630, 10, 4, 99, 7, 99],
  ['Факел без огня', 'fakel1.png', 600, 430, 1, 4, 4, 8, 9],
  ['Факел с огнем', 'fakel2.png', 545, 365, 1, 4, 99, 9, 99],
  ['Лопата', 'lopata.png', 1050, 540, 5, 5, 99, 1, 99],
  ['Пень с топором и дровами - передвинутый', 'pen_3.png', 525, 545, 3, 5, 99, 2, 99],
  ['Грядка 1', 'gryadka1.png', 320, 715, 5, 5, 99, 3, 99],
  ['Грядка 2', 'gryadka2.png', 320, 715, 5, 5, 99, 5, 99],
  ['Грядка 3', 'gryadka3.png', 320, 700, 5, 5, 99, 7, 99],
  ['Ограда горизонт', 'ograda_goriz.png', 370, 665, 4, 5, 99, '8:1', 99],
  ['Ограда горизонт 2', 'ograda_goriz.png', 295, 795, 6, 5, 99, '8:1', 99],
  ['Ограда вертикал', 'ograda_vertical.png', 605, 705, 5, 5, 99, 8, 99],
  ['Ограда вертикал 2', 'ograda_vertical.png', 285, 675, 6, 5, 99, 8, 99],
  ['Цветы 1', 'flowers1.png', 1270, 540, 5, 5, 5, 9, 10],
  ['Цветы 2', 'flowers2.png', 1270, 540, 5, 5, 6, 10, 2],
  ['Цветы 3', 'flowers3.png', 1270, 532, 5, 6, 6, 2, 3],
  ['Цветы 4', 'flowers4.png', 1270, 524, 5, 6, 99, 3, 99],
];
