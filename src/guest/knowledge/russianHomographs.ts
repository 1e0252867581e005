import { ENDS, type Homograph, sense } from './homograph';

/** The text around a word ends or begins with one of these words; \b knows Latin letters only. */
const behind = (words: string): RegExp => new RegExp(`(?:^|[^\\p{L}])(?:${words}) $`, 'iu');
const ahead = (words: string): RegExp => new RegExp(`^ (?:${words})(?!\\p{L})`, 'iu');

const STARTS = /^[^\p{L}]*$/u;
const PAUSE = /^\s*(?:[,.!?…]|$)/;

const NUMBER =
  '(?:\\d+|од[ин]\\p{L}*|дв[ае]|три|четыре|пять|шесть|семь|восемь|девять|(?:две|три|пят|шест|сем|восем)\\p{L}*дцать|десять|сорок|сто|пару|несколько)';
const TIME =
  '(?:минут|час|день(?!г)|дн|сут|недел|месяц|год|лет(?!о)|полчаса|полгода|секунд|ночь|лето(?!м))\\p{L}*';
const MONEY = '(?:рубл|тысяч|евро|доллар|юан|копе|миллион)\\p{L}*';

/** На кухне, на новой работе. But на море may also tell where somebody goes, and на собеседование always does. */
const PLACE =
  /^ (?:\p{L}+(?:ом|ем|ой|ей|ых|их) )*(?!(?:море|солнце|поле|\p{L}+(?:ение|ание|тие|ье))(?!\p{L}))(?:\p{L}+(?:е|ах|ях|ии)|углу|мосту|берегу|полу|снегу|льду|краю|боку)(?!\p{L})/u;

/** За столом, за ней. But детей and людей are no places. */
const BEYOND =
  /^ (?:\p{L}+(?:[ыио]м|ой|ей|[ыи]ми) )?(?!(?:дет|люд|друз|гост|родител|сосед|учител)ей(?!\p{L}))(?:\p{L}+(?:ом|ем|ём|ой|ей|ью|ами|ями)|ним|ними|мной)(?!\p{L})/u;

/** A verb, or a word that stands with one. “Их совет” and “его школа” end like verbs. */
const VERB =
  /^ (?:(?:не|нет|уже|ещё|больше|давно|никогда|всегда|часто|очень|здесь|там|тут|сегодня|вчера|завтра|сейчас|сразу|тоже|сам|сама|в|на|с|к|из|за|под|у|для|и|или|а|но|можно|нельзя|надо|нужно|жаль|как|бы|где|когда)|(?!\p{L}*(?:ость|[млч]ать|часть|совет|билет|кабинет|пакет|портрет|ответ|цвет|букет|визит|журнал|отдел|школ[аы]|дел[оа]|тело|институт|результат|телефон|брат|пять|девять|десять)(?!\p{L}))\p{L}+(?:[аяеиыу]ть|ти|[её]шь|ишь|[аяуюеё]т|ит|[еёи]м|[еёи]те|[аяиеыу]л[аио]?|шёл|[аяуе]ю))(?!\p{L})/u;

const OBJECTS = [
  ['его', 'он', '他；它（宾语）', 'him; it'],
  ['её', 'она', '她；它（宾语）', 'her; it'],
  ['ее', 'она', '她；它（宾语）', 'her; it'],
  ['их', 'они', '他们（宾语）', 'them'],
] as const;

const THERE_IS = sense('v', '有', 'there is; to have');
const HAS_NO_CURRENT = sense('v', '没电了', 'to run out (of a battery)');

export const RUSSIAN_HOMOGRAPHS: Homograph[] = [
  ...OBJECTS.flatMap(([token, word, zh, en]): Homograph[] => [
    // After a preposition it would be него.
    {
      token,
      after: behind('у|от|для|без|про|в|на|с|к|из|за|о|об|по|под|через|после'),
      word: token.replace('ее', 'её'),
    },
    { token, after: /\p{L} $/u, before: PAUSE, word, sense: sense('pron', zh, en) },
    { token, before: VERB, word, sense: sense('pron', zh, en) },
  ]),
  {
    token: 'что',
    after:
      /(?:спр[ао]|интересно|скаж|расскаж|объясн|реши|выб[ие]?р|посмотр|смотр|зна|пон|помн|дума|слыша|слуша|вид)\p{L}*(?: \p{L}+)?, $/iu,
    word: 'что',
    sense: sense('conj', '（引出从句）；什么', 'that; what'),
  },
  { token: 'что', after: /, $/, word: 'что', sense: sense('conj', '（引出从句）', 'that') },
  { token: 'когда', after: /, $/, word: 'когда', sense: sense('conj', '当……的时候；什么时候', 'when') },
  {
    token: 'когда',
    after: STARTS,
    before: /^[^?]+$/,
    word: 'когда',
    sense: sense('conj', '当……的时候', 'when'),
  },
  { token: 'нет', after: STARTS, before: PAUSE, word: 'нет' },
  { token: 'нет', before: /^ \p{L}/u, word: 'нет', sense: sense('v', '没有', 'there is no') },
  {
    token: 'есть',
    after: behind(
      '(?:(?:хоч|хот|буд[уе]|люблю|люби[лмт]|мо[гж]|ста[лн]|нача|начн|начина|перест|успе[лвт]|дай|дава[йл]|сади|ид[иуёе]|пойд|пош|надое|уста[лн]|привык)\\p{L}*|пора|надо|нужно|нельзя|можно|вредно|полезно)(?: \\p{L}+){0,2}',
    ),
    word: 'есть',
    sense: sense('v', '吃', 'to eat'),
  },
  { token: 'есть', after: /\p{L}/u, word: 'есть', sense: THERE_IS },
  { token: 'есть', before: /\p{L}/u, word: 'есть', sense: THERE_IS },
  {
    token: /^сто[ия]т$/i,
    after: /(?:сколько|дорого|дёшево|недорого|бесплатно|не|того) (?:\p{L}+ )?$/iu,
    word: 'стоить',
  },
  {
    token: /^сто[ия]т$/i,
    before: new RegExp(
      `^ (?:(?:\\p{L}+ )?(?:${NUMBER} )*${MONEY}|\\d|дорого|дёшево|недорого|дороже|дешевле|\\p{L}+ть(?!\\p{L}))`,
      'u',
    ),
    word: 'стоить',
  },
  { token: /^сто[ия]т$/i, word: 'стоять' },
  {
    token: 'дома',
    after: behind(
      '(?:эти|все|новые|старые|большие|высокие|у|из|от|до|около|возле|напротив|вокруг|мимо|крыш\\p{L}*|хозя\\p{L}*)(?: (?:наш|мо|тво|ваш|эт|сво)его| этого| нового| старого)?',
    ),
    word: 'дом',
    sense: sense('n', '房子；家', 'house; home'),
  },
  {
    token: 'по',
    before: ahead(
      '(?:вечер|утр|ноч|дн|понедельник|вторник|сред|четверг|пятниц|суббот|воскресень|выходн|будн|праздник)(?:ам|ям|ым)',
    ),
    word: 'по',
    sense: sense('prep', '每（到……的时候）', 'every; on'),
  },
  {
    token: 'по',
    after: /ску[чш]\p{L}* (?:\p{L}+ )?$/iu,
    word: 'по',
    sense: sense('prep', '（想念）谁', '(to miss) somebody'),
  },
  {
    token: 'по',
    before: ahead('телефону|почте|электронной|интернету|скайпу|видео\\p{L}*|радио|телевизору|карте'),
    word: 'по',
    sense: sense('prep', '通过；用', 'by; on'),
  },
  {
    token: 'по',
    before: ahead(
      'плану|паспорту|расписанию|правилам|рецепту|закону|инструкции|совету|профессии|имени|размеру|ошибке|привычке',
    ),
    word: 'по',
    sense: sense('prep', '按照；凭；由于', 'according to; by'),
  },
  {
    token: 'по',
    after:
      /(?:экзамен|учебник|урок|лекци|занят|задани|тест|контрольн|специалист|чемпионат|оценк|курс)\p{L}* $/iu,
    word: 'по',
    sense: sense('prep', '（某个科目、方面）的', 'in; of (a subject)'),
  },
  { token: 'за', after: behind('замуж'), word: 'за', sense: sense('prep', '（嫁）给', 'to (marry)') },
  { token: 'за', after: /(?:плат|спасиб|благодар|прост|извин|счёт|деньг)\p{L}* $/iu, word: 'за' },
  {
    token: 'за',
    after: /(?:^|\s)(?:по|с|у|с?хва|в)?(?:держ|взя|бер|хват|тян)\p{L}* (?:\p{L}+ )?$/iu,
    word: 'за',
    sense: sense('prep', '（拉、抓）住', 'by; on to'),
  },
  {
    token: 'за',
    before: new RegExp(`^ (?:${NUMBER} )*${MONEY}`, 'u'),
    word: 'за',
    sense: sense('prep', '用（多少钱）', 'for (a price)'),
  },
  {
    token: 'за',
    before: new RegExp(`^ (?:${NUMBER} )*${TIME}`, 'u'),
    word: 'за',
    sense: sense('prep', '在（多久）之内', 'within; in (some time)'),
  },
  {
    token: 'за',
    after: /(?:^|\s)(?:пош|пойд|сход|схож|сбега|зайд|заш|заех|заед|приш|прид|ид|съезд)\p{L}* (?:\p{L}+ )?$/iu,
    before: BEYOND,
    word: 'за',
    sense: sense('prep', '去取；去买', 'for; to get'),
  },
  {
    token: 'за',
    after: /(?:след|ухаж|присм|наблюд)\p{L}* (?:\p{L}+ )?$/iu,
    word: 'за',
    sense: sense('prep', '（照看、注意）谁', 'after; over'),
  },
  { token: 'за', before: BEYOND, word: 'за', sense: sense('prep', '在……后面；在……旁', 'behind; at') },
  {
    token: 'за',
    before: ahead('стол|угол|дверь|дом|компьютер|руль|спину'),
    word: 'за',
    sense: sense('prep', '到……后面；到……旁', 'behind; to'),
  },
  {
    token: 'на',
    before: ahead(
      '(?:\\p{L}+(?:ом|ем|ой|ей) )?(?:автобус|машин|поезд|трамва|троллейбус|велосипед|самол[её]т|электричк|маршрутк|мотоцикл|самокат|корабл|лодк|лифт)е|метро|такси',
    ),
    word: 'на',
    sense: sense('prep', '坐；骑（交通工具）', 'by (bus, car …)'),
  },
  { token: 'на', after: /похож\p{L}* $/iu, word: 'на', sense: sense('prep', '（像）谁', '(like) somebody') },
  {
    token: 'на',
    before: new RegExp(`^ (?:${NUMBER} )*${TIME}(?! назад)`, 'u'),
    word: 'на',
    sense: sense('prep', '（多久；差多少）', 'for (some time); by (so much)'),
  },
  { token: 'на', before: PLACE, word: 'на', sense: sense('prep', '在……上；在', 'on; at') },
  {
    token: 'на',
    after: /(?:смотр|гляд|взгля|отве[чт]|оби[дж]|зл[июя]|серд|жал|крич|надея|влия|руга|вниман)\p{L}* $/iu,
    word: 'на',
    sense: sense('prep', '对；向', 'at; to'),
  },
  {
    token: 'на',
    before: ahead(
      'понедельник|вторник|среду|четверг|пятницу|субботу|воскресенье|завтра|вечер|утро|двоих|троих|четверых',
    ),
    word: 'на',
    sense: sense('prep', '（定在）哪天；（给）几个人', 'for'),
  },
  { token: 'на', before: /^ \p{L}/u, word: 'на', sense: sense('prep', '到……（上）；为了', 'to; onto; for') },
  {
    token: 'от',
    after: /(?:близко|далеко|неподал[её]ку|минутах|километрах|метрах|слева|справа) $/iu,
    word: 'от',
    sense: sense('prep', '离', 'from'),
  },
  { token: 'от', after: /(?:ключ|парол)\p{L}* $/iu, word: 'от', sense: sense('prep', '……的', 'to; for') },
  {
    token: 'от',
    after: /(?:лекарств|таблетк|капл|маз|средств)\p{L}* $/iu,
    word: 'от',
    sense: sense('prep', '治；防', 'for; against'),
  },
  {
    token: 'от',
    before: ahead('боли|страха|холода|радости|голода|усталости|смеха|жары|стыда|скуки|счастья'),
    word: 'от',
    sense: sense('prep', '因为；……得', 'with; from'),
  },
  {
    token: 'из',
    after:
      /(?:один|одна|одно|одного|одной|одну|кто-\p{L}+|никто|многие|некоторые|каждый|ш(?:ий|ая|ее)) (?:\p{L}+ )?$/iu,
    word: 'из',
    sense: sense('prep', '……当中的', 'of'),
  },
  {
    token: 'еду',
    after:
      /(?:\p{L}{3,}(?:[аеиоуыя]ть|[аеиуюя]т|[аеиоуыя]л[аи]?|[лжщч]у|[аяу]ю|ишь|ешь|йте|ую)|про|эту|всю|свою|твою) $/u,
    word: 'еда',
  },
  { token: 'мою', after: behind('я(?: \\p{L}+)?'), word: 'мыть' },
  {
    token: 'пока',
    after: /(?:^|ну |вс[её],? |ладно, )[^\p{L}]*$/iu,
    before: PAUSE,
    word: 'пока',
    sense: sense('int', '拜拜；再见', 'bye'),
  },
  {
    token: 'пока',
    before: /^ \p{L}/u,
    word: 'пока',
    sense: sense('conj', '当……的时候；暂时', 'while; for now'),
  },
  { token: 'может', before: /^,/, word: 'может', sense: sense('adv', '也许', 'maybe') },
  { token: 'значит', before: /^,/, word: 'значит', sense: sense('adv', '那么；就是说', 'so; that means') },
  {
    token: 'раз',
    after: /(?:^[^\p{L}]*|, )$/u,
    before: /^ (?!в )\p{L}/u,
    word: 'раз',
    sense: sense('conj', '既然', 'since'),
  },
  {
    token: 'как',
    after: /(?:так(?:ой|ая|ое|ие|ую)?(?: же)?|же),? $/iu,
    word: 'как',
    sense: sense('conj', '像……一样', 'as; like'),
  },
  { token: 'как', before: /^ и /, word: 'как', sense: sense('conj', '像……一样', 'as; like') },
  {
    token: 'идёт',
    after: /(?:мне|тебе|вам|ей|ему) (?:очень )?$/iu,
    word: 'идти',
    sense: sense('v', '适合（谁）', 'to suit'),
  },
  {
    token: /^(?:ид[её]т|ш[её]л)$/i,
    after: /(?:дождь|снег)(?: \p{L}+)? $/iu,
    word: 'идти',
    sense: sense('v', '下（雨、雪）', 'to rain; to snow'),
  },
  {
    token: /^(?:сел|села)$/i,
    before: ahead('телефон|батаре\\p{L}*|аккумулятор'),
    word: 'сесть',
    sense: HAS_NO_CURRENT,
  },
  {
    token: /^(?:сел|села)$/i,
    after: /(?:телефон|батаре\p{L}*|аккумулятор) (?:\p{L}+ )?$/iu,
    word: 'сесть',
    sense: HAS_NO_CURRENT,
  },
  {
    token: 'банка',
    after: behind('из|у|до|от|около|возле|напротив|карт\\p{L}+|сотрудни\\p{L}+|клиент\\p{L}*'),
    word: 'банк',
  },
  { token: 'душа', after: behind('после|из|без'), word: 'душ' },
  { token: 'права', after: behind('ты|она|мама|не|была|абсолютно|совершенно'), word: 'прав' },
  {
    token: 'плачу',
    before: /^(?! (?:за|карт|налич|сам))/,
    word: 'плачу',
    sense: sense('v', '付钱；哭', 'to pay; to cry'),
  },
  {
    token: 'целую',
    before: ahead('неделю|ночь|жизнь|вечность|минуту|кучу|тарелку|бутылку|пачку|коробку|зиму|осень|весну'),
    word: 'целый',
  },
  { token: /^прошл(?:ого|ому|ом)$/i, before: /^ \p{L}/u, word: 'прошлый' },
  { token: /^будущ(?:его|ему|ем)$/i, before: ahead('(?:год|месяц)\\p{L}*'), word: 'будущий' },
  { token: 'встречу', after: behind('я|не|тебя|вас|его|её'), word: 'встретить' },
  { token: 'встречу', before: ahead('тебя|вас|его|её|их'), word: 'встретить' },
  { token: 'пришли', before: ahead('мне|нам'), word: 'прислать' },
  {
    token: 'пол',
    before: ahead(
      '(?:перв|втор|трет|четв[её]рт|пят|шест|седьм|восьм|девят|десят|одиннадцат|двенадцат)\\p{L}*',
    ),
    word: 'пол',
    sense: sense('n', '半（几点半）', 'half (past)'),
  },
  { token: 'мой', before: ENDS, after: behind('(?:руки|посуду|пол|голову),?'), word: 'мыть' },
];
