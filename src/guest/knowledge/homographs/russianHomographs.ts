/*
 * Finds the dictionary word, and often a sense in Chinese and English, for Russian words whose
 * spelling fits several, judged by the text on both sides. In an entry `after` is about the text
 * in front of the token and `before` about the text behind it. Word lists pass through `behind`
 * and `ahead`; where spaces, commas or the end of the text matter, a RegExp is written out. The
 * array is built on loading from the patterns and senses above it, with the prepositions first.
 * Order counts: for one token the exact contexts come first and the catch-alls last.
 */
import { type Homograph, sense } from './homograph';
import { NUMBER, RUSSIAN_PREPOSITIONS } from './russianPrepositions';
import { ahead, behind } from './russianSurroundings';

/**
 * No letter in front of the token. An empty text fits, and so do an opening quote or the dash of a
 * dialogue: in “— Как красиво!” the text before Как is “— ”. Digits pass as well. One letter is
 * enough to fail, even if it belongs to an earlier sentence in the same text. \p{L} needs the u
 * flag.
 */
const STARTS = /^[^\p{L}]*$/u;
/**
 * The phrase breaks off behind the token: punctuation from this set or the end, with or without
 * spaces before it. It tells “Я вижу его.” from “его дом”, where a letter comes after the space. A
 * dash, a colon or a closing quote is not in the set and does not count as a break.
 */
const PAUSE = /^\s*(?:[,.!?…]|$)/;
/**
 * Used for что and когда, which open a clause after a comma. The space is part of the test, as the
 * text in front runs right up to the token: “Думаю, ” fits, “Думаю, и ” does not.
 */
const COMMA = /, $/;

/** A verb, or a word that stands with one. “Их совет” and “его школа” end like verbs. */
const VERB =
  /^ (?:(?:не|нет|уже|ещё|больше|давно|никогда|всегда|часто|очень|здесь|там|тут|сегодня|вчера|завтра|сейчас|сразу|тоже|сам|сама|в|на|с|к|из|за|под|у|для|и|или|а|но|перед|после|через|без|от|до|по|при|снова|опять|вместе|каждый|хорошо|плохо|долго|точно|можно|невозможно|нельзя|надо|нужно|жаль|как|бы|где|когда)|(?!\p{L}*(?:ость|[млч]ать|часть|совет|билет|кабинет|пакет|портрет|ответ|цвет|букет|визит|журнал|отдел|школ[аы]|дел[оа]|тело|институт|результат|телефон|брат|пять|девять|десять)(?!\p{L}))\p{L}+(?:[аяеиыу]ть|[йз]ти|[её]шь|ишь|[аяуюеё]т|ит|[еёи]м|[еёи]те|[аяиеыу]л[аио]?|шёл|[аяуе]ю))(?!\p{L})/u;

/** “I saw him”, and not “his”. After a preposition it would be него. */
const objects = (token: string, word: string, zh: string, en: string): Homograph[] => [
  {
    token,
    after: behind('у|от|для|без|про|в|на|с|к|из|за|о|об|по|под|через|после'),
    word: token.replace('ее', 'её'),
  },
  { token, after: /\p{L} $/u, before: PAUSE, word, sense: sense('pron', zh, en) },
  { token, before: VERB, word, sense: sense('pron', zh, en) },
];

/**
 * Shared by есть and by the past был, была, было, были. For есть a letter on either side is
 * enough, so the entry for eating must come first. The past forms ask for more: NO_ADVERB turns
 * down “было холодно”, since холодно ends in но, and “у меня была машина” passes because у with a
 * pronoun stands in front and a noun behind.
 */
const THERE_IS = sense('v', '有', 'there is; to have');
/**
 * Given to нет by two broad entries, a letter in front or a letter behind. The two above them take
 * нет as an answer: alone in “Нет, спасибо”, or after words such as или and почему. Below the
 * broad ones they would lose “или нет”, where a letter and a space stand in front. “Нет времени”
 * starts the text but has no pause behind, so it comes down to here.
 */
const THERE_IS_NO = sense('v', '没有', 'there is no');
/**
 * For есть this needs a word such as хочу, пора or можно in front, with up to two words between:
 * “хочу что-нибудь есть” aside, “хочу сейчас есть” fits. It has to stand above “there is”, which a
 * letter in front satisfies. Ем, ешь, ел and the other listed forms get it without a look around.
 */
const EAT = sense('v', '吃', 'to eat');
/**
 * Где a comma stands in front, что is settled by the entries above; this sense is for the rest
 * that have a letter behind, as “Что случилось?”. Чего, чему and чём get it in any context and are
 * led back to что.
 */
const WHAT = sense('pron', '什么', 'what');
/**
 * Covers the question word and the conjunction at once. A direct question without a comma, “Когда
 * обед?”, is left out by [^?]+, so this list gives it no sense.
 */
const WHEN = sense('conj', '当……的时候；什么时候', 'when');
/**
 * For как as a comparison. After так there may be же, one more word and a comma, so “так же, как”
 * and “так сильно, как” both fit. After a mere comma the pattern is stricter: no verb like знать
 * or видеть in front of it, and at most three words behind.
 */
const LIKE = sense('conj', '像……一样', 'as; like');
/**
 * Rain and snow may stand on either side of the verb, so two entries share this. “Снег ещё шёл”
 * fits with one word between; “Идёт сильный дождь” fits because an adjective in ый may come before
 * the noun. Пойдёт and пошёл are taken when the noun follows them.
 */
const TO_FALL = sense('v', '下（雨、雪）', 'to rain; to snow');
/**
 * For работать with a place from OPENS near it: up to three words back, as in “Аптека сегодня
 * работает”, or at most one word ahead, as in “Работает ли аптека?”. Кафе and метро never change
 * their form, so there a preceding в or на shows that somebody works in the place and it is not
 * the subject.
 */
const IS_OPEN = sense('v', '开放；营业', 'to be open');
/**
 * For работать with a device from MACHINE. Its two entries stand below the two for places, so a
 * sentence that fits both is met as a place first. “Он много работает” has neither and gets no
 * sense from these four.
 */
const FUNCTIONS = sense('v', '运转；能用', 'to work (of a machine)');
/**
 * Час is a time of day in three cases: before дня or ночи, after сейчас or был with a pause
 * behind, and after a lone в with a pause behind. “Встретимся в час.” fits the third. “Раз в час”
 * does not, as the lookbehind finds раз before the в, and “Подожди час.” fits none, so an hour
 * stays an hour.
 */
const ONE_O_CLOCK = sense('n', '一点（钟）', 'one o’clock');
/**
 * Сел and села need a phone or a battery beside them to mean this: “Сел телефон” or “Телефон
 * совсем сел”, with at most one word between. Other entries for the same verb look for the sun or
 * for the laundry, so without such a neighbor the form is left alone.
 */
const HAS_NO_CURRENT = sense('v', '没电了', 'to run out (of a battery)');
/**
 * One gloss for чем and тем before a comparative. Чем has an entry above this that makes it a form
 * of что at the start of a question; a comma before the question mark keeps the pair out of it.
 */
const EVER_MORE = sense('conj', '越……（越……）', 'the … (the …)');
/**
 * In “то дождь, то снег, то град” the first two see “, то ” ahead of them, and the last sees “то
 * снег, ” behind it. [^,]+ keeps the partner within one comma, so a то farther away does not make
 * a pair.
 */
const NOW_AND_THEN = sense('conj', '一会儿……（一会儿……）', 'now … (now …)');

/** Places that are open, where people only work. */
const OPENS =
  '(?:музе[йи]|магазины?|аптек[аи]|касс[аы]|(?<!(?:в|на) )(?:кафе|метро)|банки?|ресторан|столовая|почта|библиотека|рынок|бассейн|парк|театр|кинотеатр|супермаркет|поликлиника|буфет|бар|зоопарк|выставка|парикмахерская|центр|отделение)';
/**
 * Things that work by themselves, as the subject of работать. The nouns are listed in the form of
 * a subject: кнопка is here, кнопку is not. The group around them is needed, because the entries
 * add optional words on either side; without it those words would belong to the first or the last
 * noun alone. “Лифт опять не работает” fits with two words between, of the three allowed.
 */
const MACHINE =
  '(?:лифт|телефон|интернет|вайфай|отопление|компьютер|ноутбук|кондиционер|холодильник|машина|машинка|телевизор|свет|кран|душ|туалет|банкомат|принтер|кнопка|карта|сайт|приложение|замок|звонок|часы|камера|микрофон|плита|духовка|чайник|фонарь|терминал|розетка|батарея|пульт|светофор)';

/** “It was cold”, and not “there was”. */
const NO_ADVERB = '(?! \\p{L}*[нктлшжхд]о(?!\\p{L}))';
/**
 * A comparative as the next word, known by its ending: дешевле is not covered, лучше is, as луч
 * and ше. The + asks for at least one letter before the ending, so the particle же in “тем же” is
 * not taken for a comparative.
 */
const COMPARED = ahead('\\p{L}+(?:ше|ее|же|че)');

/**
 * Entries for one token lean on their order. Стоит is стоить after сколько or дорого, then стоить
 * before a price or an infinitive, and стоять otherwise. “Стоит пять рублей” fits on рубл. “Стоит
 * пять минут” has no price, and пять, though it ends in ть, is barred as an infinitive, so it
 * falls to стоять. With the last entry first, стоить would never be reached. Pairs spread through
 * map look at one side each, so either neighbor is enough. An entry without a sense still settles
 * the word, as its token is dealt with before the broader ones below.
 */
export const RUSSIAN_HOMOGRAPHS: Homograph[] = [
  ...RUSSIAN_PREPOSITIONS,
  ...objects('его', 'он', '他；它（宾语）', 'him; it'),
  ...objects('её', 'она', '她；它（宾语）', 'her; it'),
  ...objects('ее', 'она', '她；它（宾语）', 'her; it'),
  ...objects('их', 'они', '他们（宾语）', 'them'),

  {
    token: 'что',
    after: COMMA,
    before: /\?/,
    word: 'что',
    sense: sense('pron', '什么；（引出从句）', 'what; that'),
  },
  {
    token: 'что',
    after: behind(
      '(?:рас|по|у|вы)?(?:спр[ао]с?|интересно|скаж|объясн|реш|б[ие]?р|смотр|зна|пон|помн|дума|слыша|слуша|вид)\\p{L}*(?: \\p{L}+)?,',
    ),
    word: 'что',
    sense: sense('conj', '（引出从句）；什么', 'that; what'),
  },
  { token: 'что', after: COMMA, word: 'что', sense: sense('conj', '（引出从句）', 'that') },
  { token: 'что', before: /\p{L}/u, word: 'что', sense: WHAT },
  { token: /^ч(?:его|ему|ём)$/i, word: 'что', sense: WHAT },
  { token: 'когда', after: COMMA, word: 'когда', sense: WHEN },
  { token: 'когда', before: /^ [^?]+$/, word: 'когда', sense: WHEN },
  {
    token: 'чем',
    after: STARTS,
    before: /^ [^,]+\?/,
    word: 'что',
    sense: sense('pron', '（用、做）什么', 'what; with what'),
  },
  { token: 'чем', before: COMPARED, word: 'чем', sense: EVER_MORE },
  { token: 'тем', before: COMPARED, word: 'тем', sense: EVER_MORE },
  { token: 'то', before: /^ [^,]+, то /, word: 'то', sense: NOW_AND_THEN },
  { token: 'то', after: /(?:^|\s)то [^,]+, $/i, word: 'то', sense: NOW_AND_THEN },
  {
    token: 'всего',
    after: /(?:ее|[шжч]е) $/u,
    word: 'всего',
    sense: sense('pron', '（比什么都）最……', 'of all'),
  },
  { token: 'как', after: STARTS, before: /^ [^?]+!/, word: 'как', sense: sense('adv', '多么', 'how') },
  { token: 'как', after: behind('так\\p{L}*(?: же)?(?: \\p{L}+)?,?'), word: 'как', sense: LIKE },
  {
    token: 'как',
    after:
      /^(?!.*(?:зна|каж|каз|говор|смотр|гляд|поним|понят|объясн|помн|помин|слы|вид|интерес|спр[ао]с|вер|забы|дума|уч)\p{L}*(?: [^,]+)?, $).*\p{L}, $/iu,
    before: /^(?: \p{L}+){1,3}[.!…]*$/u,
    word: 'как',
    sense: LIKE,
  },
  { token: 'как', before: /^ и /, word: 'как', sense: LIKE },
  {
    token: 'как',
    after: /\p{L} $/u,
    before: /^[^?]+$/,
    word: 'как',
    sense: sense('conj', '像……一样；怎么', 'like; how'),
  },
  {
    token: 'раз',
    after: /(?:^[^\p{L}]*|, )$/u,
    before: /^ (?!в )\p{L}/u,
    word: 'раз',
    sense: sense('conj', '既然', 'since'),
  },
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
  {
    token: 'прямо',
    before: ahead('перед|под|над|из|у|посреди|здесь|тут|там'),
    word: 'прямо',
    sense: sense('adv', '就；正好', 'right'),
  },
  { token: 'может', before: /^,/, word: 'может', sense: sense('adv', '也许', 'maybe') },
  { token: 'значит', before: /^,/, word: 'значит', sense: sense('adv', '那么；就是说', 'so; that means') },
  { token: 'нет', after: STARTS, before: PAUSE, word: 'нет' },
  { token: 'нет', after: behind('или|почему|ещё|пока|тоже|конечно|совсем|уже|да'), word: 'нет' },
  { token: 'нет', after: /\p{L} $/u, word: 'нет', sense: THERE_IS_NO },
  { token: 'нет', before: /^ \p{L}/u, word: 'нет', sense: THERE_IS_NO },
  {
    token: /^сам(?:ого|ому|ым|ом|их|ыми|ой)$/i,
    before: /^ (?!себ|соб)\p{L}/u,
    word: 'самый',
    sense: sense('det', '最；正是', 'the most; the very'),
  },

  {
    token: 'есть',
    after: behind(
      '(?:(?:хоч|хот|буд[уе]|люблю|люби[лмт]|мо[гж]|ста[лн]|нача|начн|начина|перест|успе[лвт]|дай|дава[йл]|сади|ид[иуёе]|пойд|пош|надое|уста[лн]|привык)\\p{L}*|пора|надо|нужно|нельзя|можно|невозможно|вредно|полезно)(?: \\p{L}+){0,2}',
    ),
    word: 'есть',
    sense: EAT,
  },
  { token: /^(?:ем|ешь|ест|едим|едите|едят|ел[аи]?|ешьте)$/i, word: 'есть', sense: EAT },
  { token: 'есть', after: /\p{L}/u, word: 'есть', sense: THERE_IS },
  { token: 'есть', before: /\p{L}/u, word: 'есть', sense: THERE_IS },
  {
    token: 'еду',
    after:
      /(?:\p{L}{2,}(?:[аеиоуыя]ть|[аеиуюя]т|[аеиоуыя]л[аи]?|[лжщч]у|[аяу]ю|ишь|ешь|йте|ую)|про|эту|всю|свою|твою) $/u,
    word: 'еда',
  },
  {
    token: /^сто[ия]т$/i,
    after: behind('(?:сколько|дорого|дёшево|недорого|не|того)(?: \\p{L}+)?'),
    word: 'стоить',
  },
  {
    token: /^сто[ия]т$/i,
    before: ahead(
      '(?:\\p{L}+ ){0,3}(?:(?:рубл|тысяч|евро|доллар|юан|копе|миллион)\\p{L}*|дорого|дёшево|недорого|дороже|дешевле)|\\d+|(?!\\p{L}*(?:пя|шес|сем|девя|деся|дца)ть)\\p{L}+ть',
    ),
    word: 'стоить',
  },
  { token: /^сто[ия]т$/i, word: 'стоять' },
  {
    // “Его не было” tells where he was not.
    token: 'было',
    after: behind('(?<!(?:^|[^\\p{L}])у )(?:меня|тебя|его|её|нас|вас|их|никого)(?: \\p{L}+)? не'),
    word: 'быть',
  },
  {
    token: 'было',
    after: /(?<!(?:^|[^\p{L}])это )(?<!\p{L})не $/iu,
    before: new RegExp(`^${NO_ADVERB}(?! \\p{L}+[иы]м(?!\\p{L}))`, 'u'),
    word: 'быть',
    sense: THERE_IS,
  },
  ...[
    behind('у (?!(?:я|ты|он|она|мы|вы|они) )\\p{L}+(?: (?!(?:я|ты|он|она|мы|вы|они) )\\p{L}+){0,2}'),
    /^[^\p{L}]*(?:в|на) (?:\p{L}+(?:ом|ой|ей|ем|ых|их) )?\p{L}+ $/iu,
  ].map(
    (after): Homograph => ({
      token: /^был[аои]?$/i,
      after,
      before: new RegExp(
        `^${NO_ADVERB} (?!(?:в|на|у|с|ли|уже|ещё|мо[йя]|я|ты|он|она|мы|вы|они)(?!\\p{L}))\\p{L}`,
        'u',
      ),
      word: 'быть',
      sense: THERE_IS,
    }),
  ),
  {
    token: /^буд(?:у|ешь|ем|ете|ет|ут)$/i,
    before: ahead(
      '(?:чай|кофе|борщ|суп|салат|мороженое|пиво|вино|воду|сок|рыбу|мясо|курицу|десерт|торт|пиццу|кашу|рис)',
    ),
    word: 'буду',
    sense: sense('v', '要（吃、喝）', 'to have (food, a drink)'),
  },
  ...[
    { after: behind(`${OPENS}(?: \\p{L}+){0,3}`), sense: IS_OPEN },
    { before: ahead(`(?:\\p{L}+ )?${OPENS}`), sense: IS_OPEN },
    { after: behind(`${MACHINE}(?: \\p{L}+){0,3}`), sense: FUNCTIONS },
    { before: ahead(`(?:\\p{L}+ )?${MACHINE}`), sense: FUNCTIONS },
  ].map((around): Homograph => ({ token: /^работа(?:ет|ют|л[аои]?)$/i, ...around, word: 'работать' })),
  { token: 'час', before: ahead('дня|ночи'), word: 'час', sense: ONE_O_CLOCK },
  {
    token: 'час',
    after: behind('сейчас(?: уже| ровно)?|был'),
    before: PAUSE,
    word: 'час',
    sense: ONE_O_CLOCK,
  },
  {
    // Not so in “сто километров в час”.
    token: 'час',
    after: /(?<!\p{L}*(?:раза?|км|ов|ей|ля|ра|ри) )(?<!\p{L})в $/iu,
    before: PAUSE,
    word: 'час',
    sense: ONE_O_CLOCK,
  },
  ...[{ after: behind('спасибо(?: \\p{L}+)?') }, { before: ahead('(?:(?:вам|тебе) )?спасибо') }].map(
    (around): Homograph => ({
      token: /^(?:большое|огромное)$/i,
      ...around,
      word: 'большой',
      sense: sense('adj', '非常（感谢）', 'very much'),
    }),
  ),
  {
    token: 'найдётся',
    after: behind('у \\p{L}+(?: не| случайно не)?'),
    word: 'найтись',
    sense: sense('v', '有（没有）', 'to have by chance'),
  },
  {
    token: /^уч(?:у|ишь|ите?|ит|им|ат|ить|ил[аи]?)$/i,
    before: ahead(
      '(?:\\p{L}+ )?(?:меня|тебя|его|нас|вас|их|детей|людей|студентов|школьников|сына|дочь|внуков)',
    ),
    word: 'учить',
    sense: sense('v', '教', 'to teach'),
  },
  {
    token: /^(?:по)?став\p{L}+$/iu,
    before: ahead('(?:\\p{L}+ )?будильник'),
    word: 'поставить',
    sense: sense('v', '定（闹钟）', 'to set (an alarm)'),
  },
  {
    token: /^(?:по)?став\p{L}+$/iu,
    before: ahead('(?:\\p{L}+ )?подпись'),
    word: 'поставить',
    sense: sense('v', '签（名）', 'to sign'),
  },
  {
    token: /^перев(?:[её]\p{L}+|од[иия]\p{L}+)$/iu,
    before: ahead('(?:\\p{L}+ ){0,2}через (?:дорогу|улицу|мост|реку)'),
    word: 'перевести',
    sense: sense('v', '带过（马路）', 'to take across'),
  },
  ...[
    { before: ahead('(?:\\p{L}+ )?(?:сеть|связь|интернет|вайфай|телефон|сигнал)') },
    { after: behind('(?:сеть|связь|интернет|вайфай|телефон|сигнал)(?: \\p{L}+){0,2}') },
  ].map(
    (around): Homograph => ({
      token: /^лов[ия]т$/i,
      ...around,
      word: 'ловить',
      sense: sense('v', '收到（信号）', 'to get (a signal)'),
    }),
  ),
  // “Слава пришла” is fame.
  {
    token: /^Слава$/,
    before: ahead('(?:\\p{L}+ )?\\p{L}+(?:[аеёияу]л|шёл|[её]т|ит)(?:ся)?'),
    word: 'Слава',
  },
  {
    token: /^Жене$/,
    after: STARTS,
    word: 'Женя',
    sense: sense('n', '热尼娅（人名）；妻子', 'a name; wife'),
  },
  {
    token: /^прош(?:ло|ла|ли|ёл)$|^пройд[её]т$/i,
    before: ahead('(?:\\p{L}+ ){0,3}(?:минут|час|дн|день|недел|месяц|год|лет|времени)\\p{L}*'),
    word: 'пройти',
    sense: sense('v', '（时间）过去；过得', 'to pass'),
  },
  {
    token: /^прош(?:ло|ла|ли|ёл)$|^пройд[её]т$/i,
    after: behind(
      '(?:боль|дождь|кашель|насморк|простуда|голова|горло|температура|время|день|год|лето|зима|отпуск)(?: \\p{L}+){0,2}',
    ),
    word: 'пройти',
    sense: sense('v', '过去了；好了', 'to be over'),
  },
  ...[
    { after: behind('вс[её]|встреча|экзамен|собеседование|урок|концерт|поездка') },
    { before: ahead('(?:\\p{L}+ )?(?:встреча|экзамен|собеседование|урок|концерт|поездка|отпуск|выходные)') },
  ].map(
    (around): Homograph => ({
      token: /^прош(?:ло|ла|ли|ёл)$/i,
      ...around,
      word: 'пройти',
      sense: sense('v', '进行；过得', 'to go (well or badly)'),
    }),
  ),
  {
    token: /^да(?:й|йте|л|ла|ли)$/i,
    before: ahead('(?:мне|ему|ей|нам|им)(?: \\p{L}+)? \\p{L}+(?:ть|ти|ться)'),
    word: 'дать',
    sense: sense('v', '让', 'to let'),
  },
  ...[
    { after: behind('(?:фильм|книга|альбом|сериал|серия|песня|игра)(?: \\p{L}+){0,2}') },
    { before: ahead('(?:\\p{L}+ )?(?:фильм|книга|альбом|сериал|серия|песня|игра)') },
  ].map(
    (around): Homograph => ({
      token: /^выш(?:ел|ла|ли)$/i,
      ...around,
      word: 'выйти',
      sense: sense('v', '上映；出版', 'to come out'),
    }),
  ),
  { token: 'идёт', after: STARTS, before: /^[!.]/, word: 'идти', sense: sense('int', '行；好', 'all right') },
  {
    token: 'за город',
    after: /(?:^|\s)что(?: это)? $/iu,
    word: 'за',
    sense: sense('phrase', '什么样的城市', 'what kind of city'),
  },
  {
    token: 'идёт',
    after: behind('(?:мне|тебе|вам|ей|ему)(?: очень| не| так)?'),
    word: 'идти',
    sense: sense('v', '适合（谁）', 'to suit'),
  },
  {
    token: /^(?:ид[её]т|ш[её]л)$/i,
    after: behind('(?:дождь|снег)(?: \\p{L}+)?'),
    word: 'идти',
    sense: TO_FALL,
  },
  {
    token: /^(?:по)?(?:йд[её]т|ид[её]т|ш[её]л)$/i,
    before: ahead('(?:\\p{L}+ый )?(?:дождь|снег)'),
    word: 'идти',
    sense: TO_FALL,
  },
  {
    token: /^(?:ид[её]т|ш[её]л)$/i,
    after: behind('(?:фильм|сериал|спектакль|концерт|урок|матч|по телевизору|в кино)(?: \\p{L}+)?'),
    word: 'идти',
    sense: sense('v', '进行；放映', 'to be on'),
  },
  {
    token: /^се(?:л|ла|ло)$/i,
    before: ahead('телефон|батаре\\p{L}*|аккумулятор'),
    word: 'сесть',
    sense: HAS_NO_CURRENT,
  },
  {
    token: /^се(?:л|ла)$/i,
    after: behind('(?:телефон|батаре\\p{L}*|аккумулятор)(?: \\p{L}+)?'),
    word: 'сесть',
    sense: HAS_NO_CURRENT,
  },
  ...[
    { token: /^(?:село|сядет)$/i, word: 'сесть' },
    { token: /^за(?:шло|йдёт|ходит)$/i, word: 'зайти' },
  ].map(
    (verb): Homograph => ({
      ...verb,
      after: behind('солнце(?: \\p{L}+)?'),
      sense: sense('v', '（太阳）落山', 'to set'),
    }),
  ),
  {
    token: /^отве[чт]\p{L}+$/iu,
    before: ahead('за'),
    word: 'отвечать',
    sense: sense('v', '负责', 'to be responsible'),
  },
  {
    token: /^боле[юеа]\p{L}*$/iu,
    before: ahead('за'),
    word: 'болеть',
    sense: sense('v', '支持（球队）', 'to support (a team)'),
  },
  { token: /^боле(?:ю|ешь|ем|ете?|ют)$/i, word: 'болеть', sense: sense('v', '生病', 'to be ill') },
  { token: /^бол[ия]т$/i, word: 'болеть', sense: sense('v', '疼', 'to hurt') },
  {
    token: /^прин[ия]\p{L}+$/iu,
    before: ahead('(?:[\\p{L}\\d]+ ){0,3}(?:таблет|лекарств|витамин|антибиоти)\\p{L}*'),
    word: 'принимать',
    sense: sense('v', '吃（药）', 'to take (medicine)'),
  },
  {
    token: /^принима(?:ет|ют|л|ла|ли)$/i,
    after: behind('(?:врач|доктор|терапевт|стоматолог|педиатр)\\p{L}*(?: \\p{L}+){0,2}'),
    before: /^(?! (?:решен|участ|душ|ванн|гост))/,
    word: 'принимать',
    sense: sense('v', '看诊', 'to see patients'),
  },
  {
    token: /^выход[ия]т$/i,
    after: behind('(?:окн[оа]|комната)(?: \\p{L}+){0,2}'),
    before: ahead('на|в|во'),
    word: 'выходить',
    sense: sense('v', '朝向', 'to face'),
  },
  {
    token: /^вход[ия]т$/i,
    before: ahead('в (?:стоимость|цену)'),
    word: 'входить',
    sense: sense('v', '包括在……里', 'to be included'),
  },
  {
    token: 'на здоровье',
    after: behind('(?:по)?влия\\p{L}*(?: \\p{L}+)?'),
    word: 'на здоровье',
    sense: sense('phrase', '对健康', 'one’s health'),
  },
  {
    token: 'уже',
    after: behind('станов[ия]тся|стал[аои]?|гораздо|намного'),
    before: /^(?:[.!?…]| чем |$)/,
    word: 'узкий',
    sense: sense('adv', '更窄', 'narrower'),
  },
  {
    token: /^вс[её]$/i,
    before: ahead('лето|утро|воскресенье|детство|тело|лицо|небо|молоко|мороженое|печенье'),
    word: 'весь',
  },
  {
    token: /^сел[аои]?$/i,
    before: ahead('после стирки|при стирке'),
    word: 'сесть',
    sense: sense('v', '缩水', 'to shrink'),
  },
  // After the number the word would be сыра, моркови.
  { token: 'три', before: ahead('сыр|морковь|картошку|свёклу|нос|лицо|спину|глаза'), word: 'тереть' },
  { token: 'уха', after: behind('для|из|от|до|около|(?:прав|лев|больн)ого'), word: 'ухо' },
  {
    token: 'вышло',
    after: /^(?!.*солнце)/i,
    before: /^(?! из)/,
    word: 'выйти',
    sense: sense('v', '结果（怎样）；办成', 'to turn out'),
  },
  { token: /^мою$/i, after: behind('я(?: \\p{L}+)?'), word: 'мыть' },
  { token: 'мой', before: ahead('руки|посуду|ноги|уши|голову|окна|фрукты|овощи'), word: 'мыть' },
  // By itself it may also be a room in a hotel.
  ...[
    {
      before: ahead(
        `${NUMBER}|телефона|дома|квартиры|рейса|поезда|автобуса|машины|заказа|карты|паспорта|сч[её]та`,
      ),
    },
    { after: behind('(?:ошиб|набра|набер|набир|запи[шс]|незнаком|телефон)\\p{L}*(?: \\p{L}+)?') },
  ].map(
    (around): Homograph => ({
      token: /^номер(?:а|у|ом|е)?$/i,
      ...around,
      word: 'номер',
      sense: sense('n', '号码；……号', 'number'),
    }),
  ),
  { token: 'лечу', before: ahead('зубы?|спину|горло|кашель|людей|детей'), word: 'лечить' },
  {
    token: /^наступ[аи]\p{L}*$/iu,
    before: ahead('(?:\\p{L}+ )?на'),
    word: 'наступить',
    sense: sense('v', '踩', 'to step on'),
  },
  {
    token: 'везёт',
    after: behind('мне|тебе|ему|ей|нам|вам|им'),
    word: 'везти',
    sense: sense('v', '走运', 'to be lucky'),
  },
  {
    token: 'печь',
    after: behind('в|на|у|из|русская|русскую|старая|старую|большая|эта|эту'),
    word: 'печь',
    sense: sense('n', '炉子', 'stove'),
  },
  { token: 'стали', after: behind('из'), word: 'сталь', sense: sense('n', '钢', 'steel') },
  {
    token: 'плачу',
    before: /^(?! (?:за|карт|налич|сам))/,
    word: 'плачу',
    sense: sense('v', '付钱；哭', 'to pay; to cry'),
  },
  { token: 'встречу', after: behind('я|не|тебя|вас|его|её'), word: 'встретить' },
  { token: 'встречу', before: ahead('тебя|вас|его|её|их'), word: 'встретить' },
  { token: 'пришли', before: ahead('мне|нам'), word: 'прислать' },

  // At the beginning of a sentence, light has a capital, too.
  ...['Света', 'Коля', 'Костя', 'Вера', 'Марк'].map(
    (name): Homograph => ({
      token: new RegExp(`^${name}$`),
      before: /^(?! нет| в (?:себя|бога|людей))/,
      word: name,
    }),
  ),
  { token: /^Надежда$/, before: /^ \p{L}+вна(?!\p{L})/u, word: 'Надежда' },
  {
    token: 'дома',
    after: behind(
      '(?:эти|все|новые|старые|большие|высокие|у|из|от|до|около|возле|напротив|вокруг|мимо|крыш\\p{L}*|хозя\\p{L}*)(?: его| её| их| (?:наш|мо|тво|ваш|эт|сво)его| этого| нового| старого)?',
    ),
    word: 'дом',
    sense: sense('n', '房子；家', 'house; home'),
  },
  {
    token: 'банка',
    after: behind('из|у|до|от|около|возле|напротив|карт\\p{L}+|сотрудни\\p{L}+|клиент\\p{L}*'),
    word: 'банк',
  },
  { token: 'душа', after: behind('после|из|без'), word: 'душ' },
  { token: 'права', after: behind('ты|она|мама|не|была|абсолютно|совершенно'), word: 'прав' },
  {
    token: 'целую',
    before: ahead('неделю|ночь|жизнь|вечность|минуту|кучу|тарелку|бутылку|пачку|коробку|зиму|осень|весну'),
    word: 'целый',
  },
  { token: /^прошл(?:ого|ому|ом)$/i, before: /^ \p{L}/u, word: 'прошлый' },
  { token: /^будущ(?:его|ему|ем)$/i, before: ahead('(?:год|месяц)\\p{L}*'), word: 'будущий' },
  {
    token: /^пол(?:овин[аеу])?$/i,
    before: ahead(
      '(?:перв|втор|трет|четв[её]рт|пят|шест|седьм|восьм|девят|десят|одиннадцат|двенадцат)\\p{L}*',
    ),
    word: 'пол',
    sense: sense('n', '半（几点半）', 'half (past)'),
  },
];
