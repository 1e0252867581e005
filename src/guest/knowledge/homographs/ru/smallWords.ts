/*
 * Tells what a Russian preposition, pronoun, conjunction or adverb means from the words around it.
 * An entry names a token and may ask for text in front of it (`after`: the token comes after that
 * text) and behind it (`before`); it gives the dictionary word, the sense in Chinese and English,
 * both or neither. The patterns at the top are built once, on loading, and put into the entries,
 * so they have to be declared above the list. For one token, narrow contexts stand above broad
 * ones: the last entry for на takes a space and a letter, and higher up it would fit nearly
 * everything meant for the others.
 */
import { type Homograph, sense } from '../homograph';
import { NUMBER, PAUSE, STARTS } from './neighbors';

/**
 * A sum of money behind за. The numbers may repeat or be absent: “за тысячу” fits with no number,
 * on the stem тысяч. The stems are cut where the endings begin to differ, so копе serves both
 * копейку and копеек. To a bare regular expression the … at the end is an ordinary character, so
 * this string is meant for `before` as a string and would not work in new RegExp as it stands.
 * Strings like this begin with the neighbor itself, while the RegExps here write out ^ and the
 * space.
 */
const MONEY = `(?:${NUMBER} )*(?:рубл|тысяч|евро|доллар|юан|копе|миллион)…`;

/** Два часа, весь день, последние годы. */
const TIME = `(?:(?:${NUMBER}|сколько|вс[её]|весь|всю|цел…|последн…|эт…|долг…) )*(?:минут|час|день(?!г| рожд)|дн|сут|недел|месяц|год|лет(?!о)|полчаса|полгода|секунд|ночь|лето(?!м)|время)…`;

/** Verbs that turn to somebody: смотреть на, сердиться на. */
const TOWARDS =
  '(?:по|на|об|от|рас|разо|о)?(?:смотр|гляд|взгля|отве[чт]|ве[чт]|оби[дж]|зл[июя]|серд|жал|крич|наде[яе]|влия|пока[жз]|указ|руга|вниман|аллерги|ла[ея])…';

/** На кухне, на новой работе. But на море may also tell where somebody goes, and на собеседование always does. */
const PLACE =
  /^ (?:\p{L}+(?:ом|ем|ой|ей|ых|их) )*(?!(?:море|поле|\p{L}+(?:ение|ание|тие|ье))(?!\p{L}))(?:\p{L}+(?:е|ах|ях|ии)|углу|мосту|берегу|полу|снегу|льду|краю|боку|кровати|площади|печи|груди)(?!\p{L})|^ (?:следующей|предыдущей|конечной)(?=[.,!?]|$)/u;

/** За столом, за ней. But детей and людей are no places. */
const BEYOND =
  /^ (?:\p{L}+(?:[ыио]м|ой|ей|[ыи]ми) )?(?!(?:дет|люд|друз|гост|родител|сосед|учител)ей(?!\p{L}))(?:\p{L}+(?:ом|ем|ём|ой|ей|ью|ами|ями)|ним|ними|мной)(?!\p{L})/u;

/** За хлебом is to get some; за столом never is. */
const GOODS = new RegExp(
  `(?!.{0,9}(?:стол|угл|дом|рул|окн|н)(?:ом|[её]м|им|ими|ей)(?!\\p{L}))${BEYOND.source}`,
  'u',
);

/**
 * A comma and one space right in front of the token; $ is the end of the text that precedes it. In
 * “Я знаю, что он дома” the text before что is “Я знаю, ”, which fits. In “Я знаю, а что дальше”
 * it ends in “а ”, which does not. For что this is tested together with a question mark first and
 * by itself later, below the entry for verbs of asking and knowing; the bare test higher up would
 * take their sentences, too, and lose the double gloss.
 */
const COMMA = /, $/;

/** A verb, or a word that stands with one. “Их совет” and “его школа” end like verbs. */
const VERB =
  /^ (?:(?:я|ты|мы|вы|он|она|они|никто|не|нет|наверх|вниз|вверх|домой|сюда|туда|обратно|назад|уже|ещё|больше|давно|никогда|всегда|часто|очень|здесь|там|тут|сегодня|вчера|завтра|сейчас|сразу|тоже|сам|сама|в|на|с|к|из|за|под|у|для|и|или|а|но|перед|после|через|без|от|до|по|при|снова|опять|вместе|каждый|хорошо|плохо|долго|точно|можно|невозможно|нельзя|надо|нужно|жаль|как|бы|где|когда)|(?!\p{L}*(?:ость|[млч]ать|часть|совет|билет|кабинет|пакет|портрет|ответ|цвет|букет|визит|журнал|отдел|школ[аы]|дел[оа]|тело|институт|результат|телефон|брат|пять|девять|десять|[аи]тели)(?!\p{L}))(?!(?:сила|цели|отели)(?!\p{L}))\p{L}+(?:[аяеиыу]ть|[йз]ти|[её]шь|ишь|[аяуюеё]т|ит|[еёи]м|[еёи]те|[аяиеыу]л[аио]?|шёл|[аяуе]ю))(?!\p{L})/u;

/** “I saw him”, and not “his”. After a preposition it would be него. */
const objects = (token: string, word: string, zh: string, en: string): Homograph[] => [
  {
    token,
    after: 'у|от|для|без|про|в|на|с|к|из|за|о|об|по|под|через|после',
    word: token.replace('ее', 'её'),
  },
  { token, after: /\p{L} $/u, before: PAUSE, word, sense: sense('pron', zh, en) },
  { token, before: VERB, word, sense: sense('pron', zh, en) },
];

/**
 * Shared by the last entry for что and by its forms чего, чему and чём. “Что ты делаешь?” gets
 * here because nothing stands in front, so the entries that want a comma fail, and a letter
 * follows. “Что?” has no letter behind it and fits none of the entries for что. The case forms are
 * taken in any context, and their `word` leads back to что. Чем is kept out of that pattern, since
 * it may also be half of “чем больше, тем лучше” and needs a look at its neighbors.
 */
const WHAT = sense('pron', '什么', 'what');
/**
 * Two readings in one gloss, because the entries do not tell them apart: “Я не знаю, когда он
 * придёт” asks for a time, “Я был дома, когда он пришёл” tells one. After a comma nothing behind
 * the word is tested, so a question mark does no harm there. Without a comma the rest must be free
 * of question marks: “Когда я ем, я молчу.” fits, while “Когда придёшь?” fits neither entry and
 * gets no sense from this list.
 */
const WHEN = sense('conj', '当……的时候；什么时候', 'when');
/**
 * Three entries for как share this: after так, in front of “ и ”, and after a comma with one to
 * three words left. The last one first looks for a verb of knowing, saying, seeing and the like in
 * front of that comma, since there как means “how”. “Он сильный, как медведь.” has no such stem
 * and one word behind, so it is a comparison; in “Я знаю, как он живёт” the stem зна turns it
 * down. The entry with the gloss “like; how” is broader and has to stay below these.
 */
const LIKE = sense('conj', '像……一样', 'as; like');
/**
 * Both halves of the pair get the same gloss, чем from its second entry and тем from its own. The
 * entry above for чем reads it as a form of что, at the start of a question without a comma. “Чем
 * ты занят?” goes there. “Чем больше, тем лучше?” does not, because [^,]+ stops at the comma
 * before it can reach the question mark; it comes down to the comparative больше and gets this
 * sense.
 */
const EVER_MORE = sense('conj', '越……（越……）', 'the … (the …)');
/**
 * Two entries cover the pair, as one то sees its partner ahead and the other behind. In “То дождь,
 * то снег” the first finds “, то ” in the text that follows, and the second finds “То дождь, ” in
 * the text before it; that test ignores case, for the first то often has a capital. The start or a
 * space is required in front of the earlier то, so the end of что does not count. In “если пойдёт,
 * то…” there is no partner on the left, and the sense is not given.
 */
const NOW_AND_THEN = sense('conj', '一会儿……（一会儿……）', 'now … (now …)');
/**
 * Simple comparatives by their endings: больше, быстрее, дороже, легче. They decide whether чем
 * and тем are taken as the pair: “тем лучше” fits on луч and ше, while “тем домом” has no such
 * ending. It is a string, so the backslash is doubled; with a single one the pattern would get the
 * plain letters p{L} and find no word.
 */
const COMPARED = '\\p{L}*(?:ше|ее|же|че)';

/** Prepositions, pronouns and whatever else goes with other words. */
export const SMALL_WORDS: Homograph[] = [
  {
    token: 'без',
    before: '(?:пяти|десяти|четверти|двадцати)',
    sense: sense('prep', '差（几分）……点', 'to (an hour)'),
  },
  {
    token: 'больше',
    before: '(?:люби|любл|нрав|хоч|хот)…',
    sense: sense('adv', '更（喜欢、想）', 'more; better (to like something)'),
  },
  { token: 'всего', after: /(?:ее|[шжч]е) $/u, sense: sense('pron', '（比什么都）最……', 'of all') },
  {
    token: 'до',
    after: /(?:^|, )[^\p{L}]*$/u,
    before:
      /^ (?:понедельника|вторника|среды|четверга|пятницы|субботы|воскресенья|вечера|скорой встречи|следующ\p{L}+ \p{L}+)(?:[.!…]|$)/u,
    sense: sense('prep', '……见（告别时说）', 'see you (on)'),
  },
  {
    token: 'до',
    after: '(?:билет|до(?:ех|ед|й[дт]|ш|бра|бер|лет|бе[жг]|вез|вед|вест)|еха|еде|ид[иёу]|пешком)…(?: …)?',
    before:
      /^ (?!\p{L}+(?:ого|ти|ми|ста|ка|цати)(?!\p{L})|(?:вечера|утра|ночи|обеда|конца|завтра|сих))\p{L}/u,
    sense: sense('prep', '到（某地）', 'to (a place)'),
  },
  {
    token: 'до',
    before: `(?!обеда|ужина|завтрака|вечера|утра|конца|начала)\\p{L}+ (?:очень |совсем )?(?:далеко|недалеко|близко|${NUMBER} (?:минут|час|километр|остановк|шаг)\\p{L}*)`,
    sense: sense('prep', '到（某地）', 'to (a place)'),
  },
  ...objects('его', 'он', '他；它（宾语）', 'him; it'),
  ...objects('ее', 'она', '她；它（宾语）', 'her; it'),
  ...objects('её', 'она', '她；它（宾语）', 'her; it'),
  { token: 'за', after: 'замуж', sense: sense('prep', '（嫁）给', 'to (marry)') },
  { token: 'за', after: 'что(?: это| он| она)?', sense: sense('prep', '什么样的（что за）', 'what kind of') },
  { token: 'за', after: '(?:за|о)?(?:плат|спасиб|благодар|прост|извин|сч[её]т|деньг)…' },
  {
    token: 'за',
    after: '(?:по|с|у|схва|в)?(?:держ|взя|бер|хват|тян)…(?: …)?',
    sense: sense('prep', '（拉、抓）住', 'by; on to'),
  },
  { token: 'за', before: MONEY, sense: sense('prep', '用（多少钱）', 'for (a price)') },
  { token: 'за', before: TIME, sense: sense('prep', '在（多久）之内', 'within; in (some time)') },
  {
    token: 'за',
    after: '(?:по|при|про)?(?:след|ухаж|смотр|сматр|наблюд)…(?: …)?',
    sense: sense('prep', '（照看、注意）谁', 'after; over'),
  },
  {
    token: 'за',
    after: '(?:пош|пойд|по?е[дх]|сход|схож|сбега|зайд|заш|заех|заед|приш|прид|ид|съезд|верн)…(?: …){0,3}',
    before: GOODS,
    sense: sense('prep', '去取；去买', 'for; to get'),
  },
  { token: 'за', before: BEYOND, sense: sense('prep', '在……后面；在……旁', 'behind; at') },
  {
    token: 'за',
    before: 'стол|угол|дверь|дом|компьютер|руль|спину|шкаф|диван|дерево|забор|окно',
    sense: sense('prep', '到……后面；到……旁', 'behind; to'),
  },
  {
    token: 'за город',
    after: 'что(?: это)?',
    word: 'за',
    sense: sense('phrase', '什么样的城市', 'what kind of city'),
  },
  { token: 'значит', before: /^,/, sense: sense('adv', '那么；就是说', 'so; that means') },
  {
    token: 'из',
    after: '(?:од[ин]…|кто-…|никто|многие|некоторые|каждый|…ш(?:ий|ая|ее))(?: …)?',
    sense: sense('prep', '……当中的', 'of'),
  },
  {
    token: 'из',
    after: '(?:с|при)?(?:дела|сши|состо|вар|готов|леп)…',
    sense: sense('prep', '用……（做）', 'of; from'),
  },
  {
    token: 'из',
    after: 'работа(?:[юел]|ть)…(?: …)?',
    before: 'дома|офиса',
    sense: sense('prep', '在……里（工作）', '(to work) from'),
  },
  { token: 'из', before: 'чего', sense: sense('prep', '用……（做）', 'of; from') },
  {
    token: 'из',
    after: '(?:вы[^с]|дост|уш|уе[хз]|взя|возьм|пь?[юеи])…(?: …){0,2}',
    sense: sense('prep', '从……里（出来）', 'out of'),
  },
  ...objects('их', 'они', '它们、他们（宾语）', 'them'),
  { token: 'как', after: STARTS, before: /^ [^?]+!/, sense: sense('adv', '多么', 'how') },
  { token: 'как', after: 'так…(?: же)?(?: …)?,?', sense: LIKE },
  {
    token: 'как',
    after:
      /^(?!.*(?:зна|каж|каз|говор|смотр|гляд|поним|понят|объясн|помн|помин|слы|вид|интерес|спр[ао]с|вер|забы|дума|уч)\p{L}*(?: [^,]+)?, $).*\p{L}, $/iu,
    before: /^(?: \p{L}+){1,3}[.!…]*$/u,
    sense: LIKE,
  },
  { token: 'как', before: /^ и /, sense: LIKE },
  { token: 'как', after: /\p{L} $/u, before: /^[^?]+$/, sense: sense('conj', '像……一样；怎么', 'like; how') },
  {
    token: 'кем',
    before: '(?:… ){0,2}(?:работа|ста[лнт]|буд|хо[тч])…',
    word: 'кто',
    sense: sense('pron', '（当、做）什么', 'as what'),
  },
  { token: 'когда', after: COMMA, sense: WHEN },
  { token: 'когда', before: /^ [^?]+$/, sense: WHEN },
  { token: 'может', before: /^,/, sense: sense('adv', '也许', 'maybe') },
  {
    token: 'на',
    before:
      '(?:…(?:ом|ем|ой|ей) )?(?:автобус|машин|поезд|трамва|троллейбус|велосипед|самол[её]т|электричк|маршрутк|мотоцикл|самокат|корабл|лодк|лифт)е|метро|такси',
    sense: sense('prep', '坐；骑（交通工具）', 'by (bus, car …)'),
  },
  {
    token: 'на',
    before: '(?:гитаре|пианино|рояле|скрипке|флейте|барабанах|балалайке|аккордеоне)',
    after: 'игра…(?: …)?',
    sense: sense('prep', '（演奏）什么', '(to play) an instrument'),
  },
  {
    token: 'на',
    after: 'будильник|встречу|запис…',
    sense: sense('prep', '（定在）几点、哪天', 'for (a time)'),
  },
  {
    token: 'на',
    after: '(?:по)?жен(?:и|ю|ат)…',
    sense: sense('prep', '跟（谁结婚）', '(to marry) somebody'),
  },
  { token: 'на', after: 'похож…', sense: sense('prep', '（像）谁', '(like) somebody') },
  {
    token: 'на',
    after: '(?:цен|скидк|билет|спрос|налог|прогноз|план|мод)\\p{L}{0,3}',
    sense: sense('prep', '……的', 'for; of'),
  },
  {
    token: 'на',
    before: `(?:${TIME})(?! назад)`,
    sense: sense('prep', '（多久；差多少）', 'for (some time); by (so much)'),
  },
  { token: 'на', before: '…ском(?: языке)?', sense: sense('prep', '用（某种语言）', 'in (a language)') },
  {
    token: 'на',
    after: 'вид(?:ом|ы)?',
    before: '(?!жительство)…',
    sense: sense('prep', '朝着；对着', 'of; facing'),
  },
  { token: 'на', before: 'море', sense: sense('prep', '在；到（海边）', 'at; to') },
  { token: 'на', before: PLACE, sense: sense('prep', '在……上；在', 'on; at') },
  {
    token: 'на',
    before: '(?:одни )?(?:пят[её]рк|четв[её]рк|тройк|двойк)[уи]|отлично',
    sense: sense('prep', '（得）几分', 'with (a mark)'),
  },
  {
    token: 'на',
    after: '(?:вы)?уч(?!ёб)…(?:ся|сь)(?: …)?',
    before: '…(?:а|я|у|ов|ей)',
    sense: sense('prep', '（学做）什么', '(to study) to be'),
  },
  {
    token: 'на',
    before: 'день рождения|Новый год|Рождество|Пасху|праздники?|свадьбу|юбилей|8 марта|Восьмое марта',
    sense: sense('prep', '在（节日、生日）；去（参加）', 'on; for; to (a feast)'),
  },
  { token: 'на', after: TOWARDS, sense: sense('prep', '对；向', 'at; to') },
  {
    token: 'на',
    before: `(?:меня|тебя|него|не[её]|нас|вас|них|кого|что)(?: …)? ${TOWARDS}`,
    sense: sense('prep', '对；向', 'at; to'),
  },
  {
    token: 'на',
    after: /^[^\p{L}]*$/u,
    before: 'мне|тебе|вас|н[её]м|ней',
    sense: sense('prep', '（穿）在……身上', 'on (somebody)'),
  },
  {
    token: 'на',
    before: 'вопрос|вопросы|шум|звонок|звонки|письмо|письма|сообщени…',
    sense: sense('prep', '对；向', 'at; to'),
  },
  { token: 'на', after: 'оп[ао]зд…', sense: sense('prep', '（没赶上）什么', 'for') },
  {
    token: 'на',
    before: `${NUMBER}(?: часов| часа)? (?:утра|дня|вечера|ночи)|следующ\\p{L}+ (?:день|утро|неделю)|понедельник|вторник|среду|четверг|пятницу|субботу|воскресенье|завтра|вечер|утро|двоих|троих|четверых`,
    sense: sense('prep', '给（几人）；定在（哪天）', 'for'),
  },
  { token: 'на', before: /^ \p{L}/u, sense: sense('prep', '到……（上）；为了', 'to; onto; for') },
  { token: 'на здоровье', after: '(?:по)?влия…(?: …)?', sense: sense('phrase', '对健康', 'one’s health') },
  {
    token: 'над',
    after: '(?:по|за|на|рас)?(?:дум|работ|сме|шут|издев|рабат)…(?: …)?',
    sense: sense('prep', '（针对、关于）', 'at; about'),
  },
  { token: 'надо', before: 'мной', sense: sense('prep', '（针对）我', 'at; over (me)') },
  {
    token: 'от',
    after: 'близко|недалеко|далеко|неподал[её]ку|минутах|километрах|метрах|слева|справа',
    sense: sense('prep', '离', 'from'),
  },
  { token: 'от', after: '(?:ключ|парол)…', sense: sense('prep', '……的', 'to; for') },
  {
    token: 'от',
    after: '(?:лекарств|таблетк|капл|маз|средств|что-н|что-т|помога)[\\p{L}-]*',
    sense: sense('prep', '治；防', 'for; against'),
  },
  {
    token: 'от',
    before: '(?:головной|зубной) боли|кашля|насморка|простуды|комаров',
    sense: sense('prep', '治；防', 'for; against'),
  },
  {
    token: 'от',
    before:
      '(?:…ого )?(?:шума|стука|звука|крика|запаха|дождя|ветра|холода|голода|страха|смеха|стыда|счастья)|боли|радости|усталости|жары|скуки',
    sense: sense('prep', '因为；……得', 'with; from'),
  },
  {
    token: 'по',
    before:
      '(?:вечер|утр|ноч|дн|понедельник|вторник|сред|четверг|пятниц|суббот|воскресень|выходн|будн|праздник)(?:ам|ям|ым)',
    sense: sense('prep', '每（到……的时候）', 'every; on'),
  },
  {
    token: 'по',
    before: '(?:одн(?:ой|ому)|дв[ае]|три|\\d+) (?:таблет|капсул|капл|лож|раз|штук|человек|рубл)…',
    sense: sense('prep', '各；每次', 'each; at a time'),
  },
  {
    token: 'по',
    after: '(?:со)?ску(?:ч(?!н)|ш)…(?: …| по (?:… )?… и)?',
    sense: sense('prep', '（想念）谁', '(to miss) somebody'),
  },
  {
    token: 'по',
    after: '(?:по|у)?(?:удар|дар|стуч|хлоп)…(?: …)?',
    sense: sense('prep', '（打、敲）在……上', 'on; against'),
  },
  {
    token: 'по',
    before: 'телефону|почте|электронной|интернету|скайпу|видео…|радио|телевизору|карте',
    sense: sense('prep', '通过；用', 'by; on'),
  },
  {
    token: 'по',
    before:
      'плану|прогнозу|словам|мнению|традиции|паспорту|расписанию|правилам|рецепту|закону|инструкции|совету|профессии|имени|размеру|ошибке|привычке',
    sense: sense('prep', '按照；凭；由于', 'according to; by'),
  },
  {
    token: 'по',
    after:
      '(?:экзамен|учебник|урок|лекци|занят|задани|тест|пят[её]рк|четв[её]рк|тройк|двойк|контрольн|специалист|чемпионат|оценк|курс|сосед|коллег)…',
    sense: sense('prep', '（某个科目、方面）的', 'in; of (a subject)'),
  },
  {
    token: 'под',
    before: 'Новый год|утро|вечер|конец|праздник',
    sense: sense('prep', '快到……的时候', 'towards (a time)'),
  },
  { token: 'под', before: 'гитару|музыку|песн…', sense: sense('prep', '伴着', 'to (music)') },
  {
    token: 'пока',
    after: /(?:^|ну |вс[её],? |ладно, )[^\p{L}]*$/iu,
    before: PAUSE,
    sense: sense('int', '拜拜；再见', 'bye'),
  },
  { token: 'пока', before: /^ \p{L}/u, sense: sense('conj', '当……的时候；暂时', 'while; for now') },
  {
    token: 'прямо',
    before: 'перед|под|над|из|у|посреди|здесь|тут|там',
    sense: sense('adv', '就；正好', 'right'),
  },
  {
    token: 'раз',
    after: /(?:^[^\p{L}]*|, )$/u,
    before: /^ (?!в )\p{L}/u,
    sense: sense('conj', '既然', 'since'),
  },
  {
    token: 'сам(?:ого|ому|ым|ом|их|ыми|ой)',
    before: /^ (?!себ|соб)\p{L}/u,
    word: 'самый',
    sense: sense('det', '最；正是', 'the most; the very'),
  },
  // At the beginning of a sentence, light has a capital, too.
  ...['Света', 'Коля', 'Костя', 'Вера', 'Марк'].map(
    (name): Homograph => ({
      token: new RegExp(`^${name}$`),
      before: /^(?! нет| в (?:себя|бога|людей))/,
      word: name,
    }),
  ),
  { token: 'тем', before: COMPARED, sense: EVER_MORE },
  { token: 'то', before: /^ [^,]+, то /, sense: NOW_AND_THEN },
  { token: 'то', after: /(?:^|\s)то [^,]+, $/i, sense: NOW_AND_THEN },
  {
    token: 'уже',
    after: 'станов[ия]тся|стал[аои]?|гораздо|намного',
    before: /^(?:[.!?…]| чем |$)/,
    word: 'узкий',
    sense: sense('adv', '更窄', 'narrower'),
  },
  {
    token: 'через',
    before: 'приложение|интернет|сайт|банк|знакомых|друзей',
    sense: sense('prep', '通过', 'by way of'),
  },
  { token: 'что', after: COMMA, before: /\?/, sense: sense('pron', '什么；（引出从句）', 'what; that') },
  {
    token: 'что',
    after:
      '(?:рас|по|у|вы)?(?:спр[ао]с?|интересно|скаж|объясн|реш|б[ие]?р|смотр|зна|пон|помн|дума|слыша|слуша|вид)…(?: …)?,',
    sense: sense('conj', '（引出从句）；什么', 'that; what'),
  },
  { token: 'что', after: COMMA, sense: sense('conj', '（引出从句）', 'that') },
  { token: 'что', before: /\p{L}/u, sense: WHAT },
  { token: 'ч(?:его|ему|ём)', word: 'что', sense: WHAT },
  {
    token: 'чем',
    after: STARTS,
    before: /^ [^,]+\?/,
    word: 'что',
    sense: sense('pron', '（用、做）什么', 'what; with what'),
  },
  { token: 'чем', before: COMPARED, sense: EVER_MORE },
  // “У меня есть” is “I have”, and “позвони мне” is “call me”.
  { token: 'меня|мне|мной', word: 'я', sense: sense('pron', '我', 'I, me') },
  { token: 'нас|нам|нами', word: 'мы', sense: sense('pron', '我们', 'we, us') },
  { token: 'ей|неё|ней', word: 'она', sense: sense('pron', '她；它', 'she, her; it') },
  { token: 'ему|него|нему|нём', word: 'он', sense: sense('pron', '他；它', 'he, him; it') },
  { token: 'них|ними', word: 'они', sense: sense('pron', '他们；她们', 'they, them') },
];
