// The six days of Leo the castaway: the tasks of each day, their prices in stars, and what Leo says about
// them. Words stand in pairs, Russian first.

export type Words = readonly [russian: string, english: string];

export interface Task {
  title: Words;
  /** A grey line under the title. */
  desc?: Words;
  /** The price of each step, in stars. Further steps cost as much as the last one listed. */
  stars: readonly number[];
  /** How many steps the task has; by default as many as `stars` lists. */
  steps?: number;
  /** Tasks of one group are offered together. */
  group: number;
  /** The task's picture in the notebook. */
  ava: string;
  /** The sketch that the task's last step shows, and the line that is typed under it. */
  sketch?: readonly [name: string, ...line: Words];
}

const BREAK_COCONUT: Words = ['Сбить кокос с пальмы', 'Knock a coconut off the palm'];
const WEAVE: Words = ['Сплести корзинку', 'Weave a basket'];

const end = (group: number, ...line: Words): Task => ({
  title: ['Завершить день', 'Call it a day'],
  desc: ['Начертить палочку на скале', 'Scratch a mark on the rock'],
  stars: [1],
  group,
  ava: 'task_EndDay',
  sketch: ['sketch_9', ...line],
});

/**
 * The tasks of each day. A task's id is its place in the day, from 1 on.
 *
 * The notebook is open for 99 levels, which bring a star each, and the tasks cost all 99: when you make one dearer,
 * make another cheaper. The first one costs 1 star: the parrot teaches with it after level 1.
 */
export const TasksTable: readonly (readonly Task[])[] = [
  [
    {
      title: ['Расчистить полянку', 'Clear the glade'],
      stars: [1],
      group: 1,
      ava: 'task1_1',
      sketch: [
        'sketch_1',
        'Подвинься, попугай! Тут будет гостиная.',
        'Shift over, parrot! This is the living room.',
      ],
    },
    {
      title: ['Достать рюкзак из воды', 'Fish the backpack out'],
      stars: [1],
      group: 2,
      ava: 'task1_2',
      sketch: [
        'sketch_2',
        'Восемь рук против двух. Осьминог проиграл!',
        'Eight arms against two. The octopus lost!',
      ],
    },
    {
      title: ['Высушить вещи из рюкзака', 'Dry what was in the backpack'],
      stars: [1],
      group: 3,
      ava: 'task1_3',
      sketch: [
        'sketch_3',
        'Карта высохла. Трусы в сердечко тоже!',
        'The map is dry. So are my lucky boxers!',
      ],
    },
    {
      title: ['Собрать ветки для костра', 'Gather sticks for a fire'],
      stars: [1],
      group: 4,
      ava: 'task1_4',
      sketch: [
        'sketch_4',
        'Бобёр смотрит так, будто это его ветки…',
        'That beaver looks like he wants a receipt…',
      ],
    },
    {
      title: ['Разжечь костер', 'Light the campfire'],
      stars: [1],
      group: 5,
      ava: 'task1_5',
      sketch: [
        'sketch_5',
        'Есть огонь! И всего-то девять спичек.',
        'Fire! And it took me only nine matches.',
      ],
    },
    {
      title: ['Расчистить вход в пещеру', 'Clear the way into the cave'],
      stars: [1],
      group: 6,
      ava: 'task2_1',
      sketch: ['sketch_10', 'Ой… Темнота только что моргнула?', 'Um… Did the dark just blink at me?'],
    },
    {
      title: ['Выманить кота из пещеры', 'Lure the cat out of the cave'],
      stars: [2],
      group: 7,
      ava: 'task2_2',
      sketch: [
        'sketch_11',
        'Кис-кис! Рыба тебе, а дружба нам обоим.',
        'Here, kitty! Fish first, friendship second.',
      ],
    },
    {
      title: ['Соорудить укрытие', 'Put up a shelter'],
      stars: [1, 2],
      group: 8,
      ava: 'task1_8',
      sketch: [
        'sketch_8',
        'Крыша есть! Протекает только надо мной.',
        'We have a roof! It leaks only over me.',
      ],
    },
    end(9, 'Одна палочка за сегодня, остальные про запас.', 'One mark for today, the rest for practice.'),
  ],
  [
    {
      title: BREAK_COCONUT,
      stars: [1],
      group: 1,
      ava: 'task1_6',
      sketch: [
        'sketch_6',
        'Кот, берегись! Гравитация и тут работает.',
        'Heads up, cat! Gravity works here too.',
      ],
    },
    {
      title: ['Расколоть кокос', 'Crack the coconut'],
      stars: [1],
      group: 2,
      ava: 'task1_7',
      sketch: ['sketch_7', 'Бац! Был один кокос, стало два стакана.', 'Whack! One coconut, two cups.'],
    },
    {
      title: ['Сделать лестницу \nв самолет', 'Build a ladder \nto the plane'],
      stars: [1],
      group: 3,
      ava: 'task2_3',
      sketch: [
        'sketch_12',
        'Трап подан! Билеты проверяет попугай.',
        'Now boarding! The parrot checks tickets.',
      ],
    },
    {
      title: ['Достать ящик из самолета', 'Get the crate off the plane'],
      stars: [1],
      group: 4,
      ava: 'task2_4',
      sketch: [
        'sketch_13',
        'Майна помалу… Кот, не стой под грузом!',
        'Easy does it… Cat, that is a bad spot!',
      ],
    },
    {
      title: ['Вскрыть ящик', 'Force the crate open'],
      stars: [1],
      group: 5,
      ava: 'task2_5',
      sketch: [
        'sketch_14',
        'Написано «Верх». А про лом ни слова!',
        'It says “This side up”. Not a word on crowbars!',
      ],
    },
    {
      title: ['Осмотреть ящик', 'See what is in the crate'],
      stars: [1],
      group: 6,
      ava: 'task2_6',
      sketch: ['sketch_15', 'Тушёнка, рация, кот… Стоп, какой кот?', 'Stew, a radio, a cat… Wait, a cat?'],
    },
    {
      title: ['Починить рацию', 'Mend the radio'],
      stars: [1],
      group: 7,
      ava: 'task2_7',
      sketch: [
        'sketch_16',
        'Красный к синему… Искрит, значит, живая!',
        'Red to blue… It sparks, so it lives!',
      ],
    },
    {
      title: ['Настроить частоту SOS', 'Tune in to the SOS channel'],
      stars: [1],
      group: 8,
      ava: 'task2_8',
      sketch: [
        'sketch_17',
        'SOS! Кот просит добавить: «И сметаны».',
        'SOS! The cat would like to add: “And cream.”',
      ],
    },
    {
      title: ['Установить котелок', 'Hang up the pot'],
      stars: [1, 1],
      group: 9,
      ava: 'task2_9',
      sketch: [
        'sketch_18',
        'Котелок готов. Рыба что-то подозревает…',
        'The pot is ready. The fish looks worried…',
      ],
    },
    {
      title: ['Приготовить еду \nиз запасов', 'Cook something \nfrom the stores'],
      stars: [1],
      group: 10,
      ava: 'task2_10',
      sketch: [
        'sketch_19',
        'Секрет моего супа прост: все голодные.',
        'The secret of my soup? Everyone is starving.',
      ],
    },
    { title: ['Накормить кота', 'Feed the cat'], stars: [1], group: 10, ava: 'task2_11' },
    {
      title: ['Разобрать временное \nукрытие', 'Take the old shelter \ndown'],
      stars: [1],
      group: 11,
      ava: 'task2_12',
      sketch: [
        'sketch_20',
        'Палки беру с собой, а дырки оставлю тут.',
        'I take the poles. The holes can stay.',
      ],
    },
    {
      title: ['Построить шалаш', 'Build a hut of branches'],
      stars: [2, 2, 2],
      group: 12,
      ava: 'task2_13',
      sketch: ['sketch_21', 'Готово! Угадайте, кто въехал первым.', 'All done! Guess who moved in first.'],
    },
    end(13, 'Кот храпит громче моря. Зато не скучно!', 'The cat out-snores the sea. Never a dull night!'),
  ],
  [
    {
      title: ['Соорудить метлу', 'Make a broom'],
      stars: [1],
      group: 1,
      ava: 'task3_0',
      sketch: [
        'sketch_22',
        'Кот, это метла, а не твой новый враг!',
        'Cat, this is a broom, not your new enemy!',
      ],
    },
    {
      title: ['Убраться после дождя', 'Clean up after the rain'],
      stars: [2],
      group: 2,
      ava: 'task3_1',
      sketch: ['sketch_23', 'Лужи подмёл. Радуга пусть висит.', 'Puddles swept. The rainbow may stay.'],
    },
    {
      title: ['Соорудить лежак для кота', 'Make a bed for the cat'],
      stars: [1, 1],
      group: 3,
      ava: 'task3_2',
      sketch: [
        'sketch_24',
        'Коту диван, мне земля. Всё по-честному.',
        'He gets the sofa, I get the floor. Fair enough.',
      ],
    },
    {
      title: ['Добыть огонь трением', 'Make fire by rubbing sticks'],
      desc: ['Спички закончились, костер погас', 'No matches left, and the fire is out'],
      stars: [3],
      group: 3,
      ava: 'task1_5',
      sketch: ['sketch_25', 'Тру… Тру… Кот, ну хоть подуй!', 'Rub… Rub… Cat, could you at least blow?'],
    },
    {
      title: ['Построить дровницу', 'Build a woodshed'],
      stars: [2, 1],
      group: 4,
      ava: 'task3_4',
      sketch: [
        'sketch_26',
        'Дровница готова. Чердак сняла сова.',
        'The woodshed is up. An owl rents the attic.',
      ],
    },
    {
      title: ['Сжечь кучки листьев', 'Burn the heaps of leaves'],
      stars: [1],
      group: 5,
      ava: 'task1_5',
      sketch: [
        'sketch_27',
        'Дымовой сигнал! Перевод: «Я убираюсь».',
        'Smoke signals! They say: “Just tidying up.”',
      ],
    },
    {
      title: ['Найти пень', 'Find a tree stump'],
      stars: [1],
      group: 6,
      ava: 'task3_5',
      sketch: [
        'sketch_28',
        'Отличный пень! Осталось уговорить жильца.',
        'Perfect stump! Now to talk to the tenant.',
      ],
    },
    {
      title: ['Соорудить топор', 'Make an axe'],
      stars: [2],
      group: 7,
      ava: 'task3_6',
      sketch: [
        'sketch_29',
        'Топор готов! Кот пересчитывает лапы.',
        'I made an axe! The cat is counting his paws.',
      ],
    },
    {
      title: ['Нарубить дров', 'Chop some wood'],
      stars: [1],
      group: 8,
      ava: 'task3_7',
      sketch: [
        'sketch_30',
        'Хрясь! Дрова ещё не горят, а уже жарко.',
        'Chop! Not even lit, and I am warm already.',
      ],
    },
    {
      title: ['Приготовить ужин', 'Cook dinner'],
      stars: [1],
      group: 9,
      ava: 'task2_10',
      sketch: ['sketch_19', 'Ужин при свечах! То есть при костре.', 'A candlelit dinner! Well, nearly.'],
    },
    end(10, 'Скучаю по пицце. Кот говорит, что он лучше.', 'I miss pizza. The cat says he is better.'),
  ],
  [
    {
      title: BREAK_COCONUT,
      stars: [1],
      group: 1,
      ava: 'task1_6',
      sketch: [
        'sketch_6',
        'Завтрак на подлёте! Кот просит каску.',
        'Breakfast incoming! The cat wants a helmet.',
      ],
    },
    {
      title: ['Расколоть и выпить кокос', 'Crack a coconut and drink it'],
      stars: [1],
      group: 2,
      ava: 'task1_7',
      sketch: [
        'sketch_7',
        'Твоё здоровье, кот! Трубочек не завезли.',
        'Cheers, cat! Sorry, we are out of straws.',
      ],
    },
    {
      title: ['Разобрать шалаш', 'Take the hut apart'],
      stars: [1, 2],
      group: 3,
      ava: 'task4_3',
      sketch: ['sketch_31', 'Прощай, шалаш! Ты почти не падал.', 'Farewell, hut! You hardly ever collapsed.'],
    },
    {
      title: ['Построить хижину', 'Build a cabin'],
      stars: [3, 3, 3],
      group: 4,
      ava: 'task4_4',
      sketch: [
        'sketch_32',
        'Дверь, окно, занавески! Кот ищет звонок.',
        'A door, a window, curtains! He wants a doorbell.',
      ],
    },
    {
      title: ['Сбить много кокосов', 'Knock down lots of coconuts'],
      stars: [2],
      group: 5,
      ava: 'task4_5',
      sketch: ['sketch_6', 'Прогноз: кокосы, местами сильные.', 'Forecast: coconuts, heavy at times.'],
    },
    {
      title: WEAVE,
      stars: [2, 2],
      group: 6,
      ava: 'task4_6',
      sketch: [
        'sketch_33',
        'Одна корзинка для кокосов, одна для кота.',
        'One basket for coconuts, one for the cat.',
      ],
    },
    {
      title: ['Наполнить корзину кокосами', 'Fill the basket with coconuts'],
      stars: [1],
      group: 7,
      ava: 'task4_7',
      sketch: [
        'sketch_34',
        'Полная! Понесу завтра. Или послезавтра.',
        'Full! I will carry it tomorrow. Or never.',
      ],
    },
    {
      title: ['Соорудить факел', 'Make a torch'],
      stars: [2],
      group: 8,
      ava: 'task4_8',
      sketch: ['sketch_35', 'Это факел. Нет, кот, не леденец.', 'It is a torch. No, cat, not a lollipop.'],
    },
    {
      title: ['Зажечь факел', 'Light the torch'],
      stars: [1],
      group: 9,
      ava: 'task4_9',
      sketch: [
        'sketch_36',
        'Теперь видно, кто по ночам ест рыбу!',
        'Now I can see who eats the fish at night!',
      ],
    },
    end(10, 'Строили дом, а кот устал больше всех.', 'I built a house. The cat is exhausted.'),
  ],
  [
    {
      title: ['Соорудить лопату', 'Make a spade'],
      stars: [2],
      group: 1,
      ava: 'task5_1',
      sketch: [
        'sketch_37',
        'Лопата! Черепаха просит копать помедленнее.',
        'A spade! The turtle asks me to dig slower.',
      ],
    },
    { title: ['Передвинуть пень', 'Move the stump'], stars: [1], group: 2, ava: 'task3_5' },
    {
      title: ['Вскопать грядку', 'Dig a vegetable bed'],
      stars: [2],
      group: 3,
      ava: 'task5_2',
      sketch: ['sketch_38', 'Я копаю, кот закапывает. Мы команда!', 'I dig, he fills it back in. Teamwork!'],
    },
    {
      title: ['Найти семена', 'Find some seeds'],
      stars: [2],
      group: 4,
      ava: 'task5_3',
      sketch: [
        'sketch_39',
        'Семена! Попугай клянётся, что не пробовал.',
        'Seeds! The parrot swears he only looked.',
      ],
    },
    {
      title: ['Посадить семена', 'Sow the seeds'],
      stars: [1],
      group: 5,
      ava: 'task5_4',
      sketch: ['sketch_40', 'Семечко грядке, семечко попугаю…', 'One seed for the soil, one for the parrot…'],
    },
    {
      title: ['Набрать воду из родника', 'Fetch water from the spring'],
      stars: [1],
      group: 6,
      ava: 'task5_5',
      sketch: [
        'sketch_41',
        'Ведро воды! Коту вдруг срочно пора.',
        'Water! The cat suddenly has an appointment.',
      ],
    },
    {
      title: ['Полить грядку', 'Water the bed'],
      stars: [1],
      group: 7,
      ava: 'task5_6',
      sketch: [
        'sketch_42',
        'Пейте, малыши! Борщ сам себя не вырастит.',
        'Drink up, kids! Soup will not grow itself.',
      ],
    },
    {
      title: ['Соорудить ограду', 'Put up a fence'],
      stars: [2, 2],
      group: 8,
      ava: 'task5_7',
      sketch: ['sketch_43', 'Забор от кота готов. Кот внутри.', 'The fence keeps the cat out. He is inside.'],
    },
    {
      title: WEAVE,
      stars: [3],
      group: 9,
      ava: 'task5_8',
      sketch: [
        'sketch_44',
        'Корзинку принимает пчела. Вроде довольна.',
        'Quality control: one bee. She seems happy.',
      ],
    },
    {
      title: ['Заполнить корзину землей', 'Fill the basket with soil'],
      stars: [1],
      group: 10,
      ava: 'task5_9',
    },
    end(11, 'Пять палочек! Кот требует выходной.', 'Five marks! The cat demands a day off.'),
  ],
  [
    {
      title: ['Найти ростки цветов', 'Find flower seedlings'],
      stars: [2],
      group: 1,
      ava: 'task5_10',
      sketch: [
        'sketch_45',
        'Ростки, и уже в горшках! Лес, ты чудо.',
        'Seedlings, potted already! Thank you, jungle.',
      ],
    },
    {
      title: ['Посадить цветы', 'Plant the flowers'],
      stars: [2],
      group: 2,
      ava: 'task5_11',
      sketch: [
        'sketch_46',
        'Пока зелёные. Зацветут, тогда и познакомимся.',
        'All green for now. Names come with the blooms.',
      ],
    },
    {
      title: ['Полить цветы', 'Water the flowers'],
      stars: [1],
      group: 3,
      ava: 'task5_12',
      sketch: [
        'sketch_47',
        'Зацвели! Ну какой же он необитаемый?',
        'In bloom! And they call this a desert island.',
      ],
    },
    // Not written yet: the notebook offers nothing from here on. The rows must stay: players' records count
    // tasks by row.
    { title: ['', ''], stars: [3], steps: 3, group: 4, ava: 'task5_12' },
    { title: ['', ''], stars: [3], steps: 3, group: 5, ava: 'task5_12' },
    end(6, 'Спасатели? Хорошо, но пусть вытрут ноги!', 'Rescue? Fine, but tell them to wipe their feet!'),
  ],
];
