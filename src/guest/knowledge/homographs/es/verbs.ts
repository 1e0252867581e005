/*
 * Tells apart Spanish spellings that belong to several words, such as “bajo” the preposition and
 * “bajo” from bajar. An entry pairs a `token` pattern with conditions on its neighbors: `after` is
 * tested on the text in front of the token, `before` on the text behind it. Entries that pass
 * supply `word`, the dictionary form, or `sense`, a gloss in Chinese and English, or both. The
 * constants at the top are shared conditions and glosses. Conditions can overlap, as “llaman a la
 * puerta” fits both a calling entry and the knocking one, so check the neighbors of an entry
 * before changing it.
 */
import { ENDS, type Homograph, sense } from '../homograph';
import { TIME } from './neighbors';

/**
 * Accepts a following infinitive, with at most one pronoun joined on: “ comer”, “ oír”, and “
 * levantarme” as “levant” + “ar” + “me”. The letters in front of the ending may be none at all, so
 * “ ir” passes too. The closing lookahead makes the word stop there, which turns down “ carta”
 * after “car”. It is written with \p{L} because \b in JavaScript counts accented letters as word
 * breaks. The pattern must keep its caret as the first character and its space as the second,
 * since others are built by cutting the caret off.
 */
const INFINITIVE = /^ \p{Ll}*[aeií]r(?:me|te|se|l[aeo]s?|nos)?(?!\p{L})/u;
/**
 * Becomes “^ a ” followed by the infinitive pattern: slice(1) drops the caret only, and the space
 * that stays behind it separates “a” from the verb. `source` carries no flags, so “u” has to be
 * given again, or \p{Ll} would stand for those literal characters. “Voy a comer” leaves “ a
 * comer”, which passes, while “ a casa” does not, having no infinitive ending. The ir, ponerse and
 * volver entries rest on this to tell “vuelvo a leer”, doing it again, from “vuelvo a casa”, going
 * back. The dejar entry builds its “de” version the same way.
 */
const A_VERB = new RegExp(`^ a${INFINITIVE.source.slice(1)}`, 'u');

/** “He cerrado” did it, “está cerrado” is so. */
const HAVE = /(?:^|\s)(?:he|has|ha|hemos|han|había) $/i;

/** Ocho años, cincuenta y dos años. */
const AGE = /^ (?:ya |solo |casi )?\S+(?: y \S+)? años(?!\p{L})/u;

/**
 * Looks only at the article or possessive behind the verb, not at the noun, so it is not a list of
 * garments. The space at the end demands that another word follows: “me pongo el abrigo” leaves “
 * el abrigo” and passes on “ el ”, while “ponte de pie” fails. “Se pone el sol” is the sunset,
 * which is why “el” is refused when “ sol” comes next; “el sombrero” still passes. What makes the
 * verb reflexive is checked by the entries themselves, through “me”, “te” or “se”, or through the
 * “-te” inside “ponte”.
 */
const CLOTHES = /^ (?:un[ao]?s?|el(?! sol)|l[ao]s?|su|mi|tu) /;
/**
 * Shared by the three ponerse entries that use CLOTHES: “ponte”, “pongo” after “me”, and “pones”,
 * “pone” or “ponen” after “te” or “se”. The gloss names ponerse because the token itself may show
 * only the bare verb. Turning on a radio, laying the table, beginning and becoming are other uses
 * of the same forms and have their own glosses further down.
 */
const PUT_ON = sense('v', '（ponerse）穿上；戴上', '(ponerse) to put on');
/**
 * Shared by three llamar entries that keep calling apart from being named. After “te”, “os” or
 * “nos” the first refuses “llamas”, “llamáis” and “llamamos”, since “te llamas” gives a name, but
 * “te llamo” is a call. After “me” the second takes “llama” or “llamó” and leaves out “llamo”,
 * because “me llamo” gives a name as well. The third wants no such pronoun directly in front and
 * something behind the verb, as in “llamo a Ana”. “Se llama” fits none of them.
 */
const CALL = sense('v', '打电话；叫', 'to call');
/**
 * Used when the word stands alone, with nothing on either side, or follows a word that calls for
 * an adjective: “está”, “muy”, “ropa”, “casa”. All four forms lead to the one entry “limpio”. The
 * verb is recognized separately by “me” in front of “limpia”, with “lo”, “la”, “los” or “las”
 * allowed between, as in “me la limpia”. “Ana limpia la mesa” meets neither kind of condition, so
 * this list leaves it alone.
 */
const CLEAN = sense('adj', '干净', 'clean');
/**
 * Two entries reach this gloss by different evidence. “¿Me pasas la sal?” needs “me” in front and
 * an article behind, so “¿qué me pasa?” stays out. The infinitives “pasar” and “pasarme” have no
 * such “me” to look for, so they need one of the named foods or drinks behind them: “pasarme la
 * sal” passes, and “pasar el día” falls to the entry for spending time.
 */
const HAND = sense('v', '递', 'to hand');
/**
 * Covers both places where an age can stand. Behind the verb, AGE reads one word, or two joined by
 * “y”, and then “años”: “ cincuenta y dos años” passes as “cincuenta” + “ y dos” + “ años”, and
 * digits do as well. In “¿Cuántos años tienes?” the years come first, so a second entry looks in
 * front of the verb. The gloss says “to be” because English does not have years.
 */
const YEARS_OLD = sense('v', '有（……岁）', 'to be (… years old)');
/**
 * Like the age gloss, this serves a length of time on either side of the verb: behind it, where
 * TIME decides, as well as in front of it in “¿Cuánto tiempo llevas aquí?”. The question entry
 * takes only “lleva”, “llevas” and “llevan”. The food entry for llevar has its own gloss, so “la
 * sopa lleva ajo” does not come here.
 */
const SO_LONG = sense('v', '已经（多久）', 'to have been (for some time)');
/**
 * Holds two readings at once, because “hace dos años” is “two years ago” but “hace dos años que
 * vivo aquí” is “for two years”, and the conditions do not separate them. “Mucho” counts only with
 * “ que” behind it, which keeps “hace mucho frío” out. A third entry handles the time standing in
 * front, as in “desde hace”, when ENDS accepts what follows. The French “il y a” entry repeats
 * this wording in its own list, so a change here does not reach it.
 */
const SINCE = sense('v', '（多久）以前；已经（多久）', '(some time) ago; for (some time)');

/** Who does something, by name or not: Ana cena, but “La cena”. */
const SOMEBODY =
  /(?:^|\s)(?:él|ella|que|se|familia|siempre|nunca|no|(?!(?:La|Una|Esta|Esa|Mi|Tu|Su|Otra|Buena|Primera|De|Para|Con|Sin)(?!\p{L}))\p{Lu}\p{Ll}+) $/u;

/** Verbs, helping ones too. */
export const VERBS: Homograph[] = [
  { token: 'abierto', after: HAVE, word: 'abrir', sense: sense('v', '打开了', 'opened') },
  { token: 'bajo', before: /^ (?:en|al?) /, word: 'bajar' },
  { token: 'bajo', after: 'me', word: 'bajar' },
  { token: 'baja', before: /^ (?:en|al?|el|las?|los) /, word: 'bajar' },
  { token: 'bajo', before: /^ (?:el|las?|los|una?) /, sense: sense('prep', '在……下面', 'under') },
  {
    token: 'baj(?:ar|a|as|e|es|o)',
    before: '(?:un poco )?(?:el volumen|la (?:música|tele|televisión|radio|voz))',
    word: 'bajar',
    sense: sense('v', '调小', 'to turn down'),
  },
  {
    token: 'ca(?:e|en|es|igo)',
    before: '(?:muy )?(?:bien|mal|fatal)',
    word: 'caer bien',
    sense: sense('v', '（caer bien）讨人喜欢', '(caer bien) to be liked'),
  },
  { token: 'cenas', word: 'cenar' },
  { token: 'cena', after: SOMEBODY, word: 'cenar' },
  { token: 'cerrado', after: HAVE, word: 'cerrar', sense: sense('v', '关上了', 'closed') },
  { token: 'cocinas', word: 'cocinar' },
  { token: 'compras', after: /(?<!\bde )$/i, before: 'pan|leche|el|la|un|una', word: 'comprar' },
  {
    token: 'cuenta',
    before: '(?:(?:una|un|la|el|muchas|muchos) )?(?:historias?|chistes?|cuentos?|que)',
    word: 'contar',
    sense: sense('v', '讲；讲述', 'to tell'),
  },
  { token: 'corta', before: 'el|la|los|las|un|una|dos|tres|cuatro', word: 'cortar' },
  { token: 'corto', after: 'me', word: 'cortar' },
  {
    token: 'da|dan',
    after: 'se (?:me|te|le|nos|os|les)',
    before: '(?:muy )?(?:bien|mal|fatal|genial)',
    word: 'dar',
    sense: sense('v', '（se me da bien、mal）擅长、不擅长', '(se me da bien, mal) to be good, bad at'),
  },
  {
    token: 'dej(?:[oóé]|as?|an|aste|ar|ado|aron)',
    before: new RegExp(`^ de${INFINITIVE.source.slice(1)}`, 'u'),
    word: 'dejar',
    sense: sense('v', '（dejar de + 动词）不再（做）', '(dejar de + verb) to stop'),
  },
  {
    token: 'desayuno',
    after: /(?<!(?:^|[\s¿¡])(?:el|un|del|al|mi|tu|su|de|buen|este|hay|con|sin|quiero|quieres) )(?<=\S )$/i,
    word: 'desayunar',
  },
  { token: 'desayuno', after: /^$/, before: /^ (?!es |está )\p{Ll}/u, word: 'desayunar' },
  {
    token: 'despierta',
    after: 'me|te|nos|os|l[ao]s?',
    word: 'despertar',
    sense: sense('v', '叫醒；使清醒', 'to wake up (somebody)'),
  },
  { token: 'dormido', after: HAVE, word: 'dormir' },
  {
    token: 'ech…',
    before: '(?:… )?de menos',
    word: 'echar de menos',
    sense: sense('v', '（echar de menos）想念', '(echar de menos) to miss'),
  },
  {
    token: 'ech…',
    before: /^ una mano/,
    word: 'echar una mano',
    sense: sense('v', '（echar una mano）帮忙', '(echar una mano) to lend a hand'),
  },
  {
    token: 'menos',
    after: 'ech… (?:… )?de',
    word: 'echar de menos',
    sense: sense('v', '（echar de menos）想念', '(echar de menos) to miss'),
  },
  { token: 'encantaría', word: 'encantar', sense: sense('v', '很想；很乐意', 'would love to') },
  {
    token: 'enc(?:uentr|ontr)…',
    after: 'me|te|se',
    before: '(?:muy |un poco )?(?:bien|mal|mejor|peor|fatal|enferm[oa])',
    word: 'encontrarse',
    sense: sense('v', '（encontrarse）感觉（身体）', '(encontrarse) to feel'),
  },
  { token: 'entre', before: /^[,.!]/, word: 'entrar' },
  {
    token: 'est(?:oy|ás?|amos|áis|án|aba[ns]?|ábamos)',
    before: /^ \p{Ll}+(?:[aá]ndo|[iy][eé]ndo)(?:\p{Ll}{2,5})?(?!\p{L})/u,
    word: 'estar',
    sense: sense('v', '（estar + -ndo）正在', '(estar + -ndo) to be doing'),
  },
  {
    token: 'est(?:oy|ás?|amos|áis|án|aba[ns]?|ábamos)',
    before:
      /^ (?:(?:muy|un poco|casi|ya|todavía|siempre|más) )?(?:(?!nada|todo|lado)\p{Ll}+[ai]d[oa]s?|abiert[oa]s?|llen[oa]s?|vací[oa]s?|limpi[oa]s?|suci[oa]s?|list[oa]s?|rot[oa]s?|enferm[oa]s?|content[oa]s?|segur[oa]s?|sol[oa]s?|frí[oa]s?|ric[oa]s?|buen[oa]s?|libres?|tristes?|calientes?|mejor|peor|bien|mal|sos[oa]s?|dulces?|roj[oa]s?|verdes?|segur[oa]s?|raros?|enfadad[oa]s?|ocupad[oa]s?)(?!\p{L})/u,
    word: 'estar',
    sense: sense('v', '是；处于（状态）', 'to be (in a state)'),
  },
  {
    token: 'falt(?:an?|aban?)',
    before: TIME,
    word: 'faltar',
    sense: sense('v', '还有（多久）', 'to be left (of time)'),
  },
  { token: 'ganas', after: /(?:^|\s|¿)(?:cuánto|tú|siempre|si) $/i, word: 'ganar' },
  {
    token: 'hace',
    before: /^ (?:años|meses|semanas|días|horas|poco|tiempo|desde|mucho(?= que))(?!\p{L})/u,
    word: 'hacer',
    sense: SINCE,
  },
  { token: 'hace', before: TIME, word: 'hacer', sense: SINCE },
  {
    token: 'hace',
    after: 'desde|años?|mes(?:es)?|semanas?|días|horas?',
    before: ENDS,
    word: 'hacer',
    sense: SINCE,
  },
  {
    token: 'voy|vas|va|vamos|vais|van|iba|iban',
    before: A_VERB,
    word: 'ir',
    sense: sense('v', '（ir a + 动词）要；去（做）', '(ir a + verb) going to'),
  },
  {
    token: 'voy|vas|va|vamos|vais|van',
    after: 'me|te|se|nos|os',
    word: 'irse',
    sense: sense('v', '（irse）走；离开', '(irse) to leave'),
  },
  {
    token: 'fui|fuiste|fue|fuimos|fueron',
    after: 'me|te|se|nos',
    word: 'irse',
    sense: sense('v', '（irse）走了；离开了', '(irse) left'),
  },
  {
    token: 'fui|fuiste|fue|fuimos|fueron',
    before:
      /^ (?:al (?!final|principio)|a (?!las? (?:un|dos|tre|cua|cin|sei|sie|och|nue|die|onc|doc|\d))|de (?:compras|viaje|vacaciones|paseo)|con \p{Lu})/u,
    word: 'ir',
    sense: sense('v', '去了', 'went'),
  },
  {
    token: 'limpia',
    after: /(?:^|[\s¿])me (?:l[oa]s? )?$/i,
    word: 'limpiar',
    sense: sense('v', '弄干净；收拾（鱼）', 'to clean'),
  },
  { token: 'limpio|limpios|limpia|limpias', after: /^$/, before: /^$/, word: 'limpio', sense: CLEAN },
  {
    token: 'limpio|limpios|limpia|limpias',
    after: 'est[áa]…|muy|es|son|casa|ropa|agua|aire|más|bien',
    word: 'limpio',
    sense: CLEAN,
  },
  // “¿Cómo te llamas?” asks for the name.
  { token: /^llam(?!as$|amos$|áis$)\p{L}+$/iu, after: 'te|l[aeo]s?|os|nos', word: 'llamar', sense: CALL },
  { token: 'llam(?:an?|ó|aron|as)', after: 'me', word: 'llamar', sense: CALL },
  {
    token: 'llam…',
    after: /(?<!(?:^|[\s¿¡])(?:me|te|se|nos|os) )$/i,
    before: /^(?: \S|[.,!?])/,
    word: 'llamar',
    sense: CALL,
  },
  { token: 'llam…', before: /^ a la puerta/, word: 'llamar', sense: sense('v', '敲（门）', 'to knock') },
  {
    token: 'lleg…',
    before: '(?:muy |siempre )?tarde',
    word: 'llegar tarde',
    sense: sense('v', '（llegar tarde）迟到；晚点', '(llegar tarde) to be late'),
  },
  { token: 'llev(?:o|as|a|amos|an)', before: TIME, word: 'llevar', sense: SO_LONG },
  { token: 'llev(?:as?|an)', after: 'cuánto tiempo', word: 'llevar', sense: SO_LONG },
  {
    token: 'llev(?:a|an)',
    after: 'qué|plato|zumo|sopa|ensalada|salsa|tortilla|té|café|jarabe|no|esto',
    before:
      /^ (?:este plato|esta sopa|la sopa|la ensalada|carne|cerdo|azúcar|leche|huevos?|gluten|nueces|ajo|queso|tomate|patatas|jengibre|penicilina|cebolla|sal)/,
    word: 'llevar',
    sense: sense('v', '里面有（什么）', 'to have in it'),
  },
  { token: 'nada', after: 'no', word: 'nadar' },
  {
    token: 'nada',
    after: /^(?!.*(?:^|\s)(?:no|sin)\s)[^.!?]*\p{L} $/iu,
    before: '(?:(?:muy|tan) )?(?:bien|mal|rápido|despacio|mucho|todos|cada|en (?:el|la))',
    word: 'nadar',
  },
  { token: 'nada', after: /^$/, before: '(?:muy )?(?:bien|mal|rápido|despacio)', word: 'nadar' },
  {
    token: 'pasado',
    after: '(?:qué|algo|nada|eso|esto)(?: (?:me|te|le|les|os|nos))? (?:ha|había|haya)',
    word: 'pasar',
    sense: sense('v', '发生', 'to happen'),
  },
  {
    token: 'pas(?:o|as|an?|amos|é|aste|ó|aron|ar|ado)',
    before:
      'el (?:verano|invierno|día|fin)|las? (?:vacaciones|noche|tarde|Navidad)|tiempo|mucho tiempo|un[ao]s (?:días|semanas)|un[ao]? (?:día|semana|mes|año)',
    word: 'pasar',
    sense: sense('v', '度过', 'to spend (time)'),
  },
  {
    token: 'pasado',
    after: 'he|has|ha|hemos|han|había',
    word: 'pasar',
    sense: sense('v', '经过；度过；发生', 'to pass; to spend; to happen'),
  },
  {
    token: 'pasado|pasados|pasada|pasadas',
    after:
      'año|mes|semana|verano|invierno|otoño|primavera|noche|siglo|lunes|martes|miércoles|jueves|viernes|sábado|domingo',
    word: 'pasado',
    sense: sense('adj', '上一个；去（年）', 'last'),
  },
  { token: 'pasa|pasas|pase|pases', after: 'me', before: /^ (?:la|el|un|una) /, word: 'pasar', sense: HAND },
  {
    token: 'pasar|pasarme',
    before: /^ (?:la sal|el pan|el agua|la leche|el azúcar)/,
    word: 'pasar',
    sense: HAND,
  },
  { token: 'paso', after: 'el|un|al|del', sense: sense('n', '通行；步子', 'passage; step') },
  {
    token: 'perdido',
    after: 'me he|te has|se ha|nos hemos|estoy|estás',
    word: 'perderse',
    sense: sense('v', '迷路了', 'lost'),
  },
  {
    token: 'p(?:on|us|ong)…',
    before:
      '(?:el|la) (?:aire|ventilador|despertador|tele|televisión|radio|música|calefacción|lavadora|lavavajillas|luz)',
    word: 'poner',
    sense: sense('v', '打开（电器）；放（音乐）', 'to turn on; to play (music)'),
  },
  { token: 'p(?:on|us|ong)…', before: 'la mesa', word: 'poner', sense: sense('v', '摆（餐桌）', 'to lay') },
  { token: 'ponte', before: CLOTHES, word: 'ponerse', sense: PUT_ON },
  { token: 'pongo', after: 'me', before: CLOTHES, word: 'ponerse', sense: PUT_ON },
  // “¿Me pone un café?” orders something.
  { token: 'pon(?:es|en?)', after: 'te|se', before: CLOTHES, word: 'ponerse', sense: PUT_ON },
  { token: 'pone', after: 'gallinas?(?: l[oa]s?)?', word: 'poner', sense: sense('v', '下（蛋）', 'to lay') },
  {
    token: 'puse|pusiste|puso|pusieron|pusimos|pongo|pone|ponen',
    before: A_VERB,
    word: 'ponerse',
    sense: sense('v', '（ponerse a + 动词）开始（做）', '(ponerse a + verb) to begin'),
  },
  {
    token: 'puse|pusiste|puso|pusieron|pongo|pones|pone|ponen',
    after: 'me|te|se',
    before: /^ (?:muy )?(?:enferm|roj|nervios|trist|content|furios)/,
    word: 'ponerse',
    sense: sense('v', '（ponerse）变得', '(ponerse) to become'),
  },
  { token: 'pregunta', after: SOMEBODY, word: 'preguntar' },
  { token: 'pregunta', after: 'y', word: 'preguntar' },
  { token: 'pregunta', before: /^(?:: ?[«“"]| por | si | al? )/, word: 'preguntar' },
  {
    token: 'queda|quedan',
    after: 'me|te|le|les|nos',
    before: '(?:muy |un poco )?(?:bien|mal|mejor|grandes?|pequeñ[oa]s?|perfect[oa]s?)',
    word: 'quedar',
    sense: sense('v', '（衣服）穿起来（怎么样）', 'to fit (well or not)'),
  },
  {
    token: 'qued…',
    after: '(?:me|te|se|nos|os) l[aeo]s?',
    word: 'quedarse',
    sense: sense('v', '（quedarse algo）留着；买下', '(quedarse algo) to keep; to take'),
  },
  // “Me queda grande” tells how clothes fit.
  { token: 'qued(?:é|aré|aste|amos|aremos|áis)', after: 'me|te|nos|os', word: 'quedarse' },
  { token: 'qued(?:an?|ó|aron|ará)', after: 'se', word: 'quedarse' },
  { token: 'quedarme|quedarte|quedarnos|quédate|quédese|quédense', word: 'quedarse' },
  { token: 'roto', after: HAVE, word: 'romper' },
  { token: 'rot[oa]s?', word: 'roto', sense: sense('adj', '坏了的；破的', 'broken') },
  {
    token: 'sabe',
    before: /^ (?:muy )?(?:a (?!qué|quién|cuánt|dónde|l[ao]s?)\p{Ll}|bien|mal|rico)/u,
    word: 'saber',
    sense: sense('v', '有……的味道', 'to taste'),
  },
  {
    token: 'sac(?:a|as|o|ar|an|ad)',
    before: '(?:una |unas |la |muchas )?fotos?',
    word: 'sacar',
    sense: sense('v', '拍（照）', 'to take (a photo)'),
  },
  {
    token: 'sac(?:o|as?|amos|an|ar)',
    before: /^ (?:al|a mi|a los) perros?/,
    word: 'sacar',
    sense: sense('v', '遛（狗）', 'to walk (a dog)'),
  },
  { token: 'sal', after: /(?:^|[.!¡] ?)$/, before: 'de|a|por', word: 'salir' },
  {
    token: 'sal(?:go|es?|en|imos|ir|drá|ió|ieron)',
    before: '(?:muy )?(?:bien|mal|mejor|peor|fatal)',
    word: 'salir',
    sense: sense('v', '（salir bien、mal）结果（好、不好）', '(salir bien, mal) to turn out'),
  },
  {
    token: 'siento',
    after: 'me',
    before: 'en (?:el|la|un|una)|al|aquí|ahí|allí|junto|delante|cerca',
    word: 'sentarse',
  },
  {
    token: 'sig(?:o|ues?|uen)|seguimos',
    before: '(?:todo )?(?:igual|enferm[oa]s?|mal|abiert[oa]s?|cerrad[oa]s?|viv[oa]s?|en casa)',
    word: 'seguir',
    sense: sense('v', '还是；仍然', 'to be still'),
  },
  { token: 'fuera', after: 'si|si yo|si él|si ella|como si|ojalá', word: 'ser' },
  { token: 'suelo', before: INFINITIVE, word: 'soler' },
  {
    token: 'ten(?:go|emos|éis|ía|ías|ían|íamos)|tienes?|tienen',
    before: 'prisa',
    word: 'tener',
    sense: sense('v', '（tener prisa）赶时间', '(tener prisa) to be in a hurry'),
  },
  {
    token: 'ten(?:go|emos|éis|ía|ías|ían|íamos)|tienes?|tienen',
    before: AGE,
    word: 'tener',
    sense: YEARS_OLD,
  },
  { token: 'tienes?|tienen|tenéis', after: '¿?cuántos años', word: 'tener', sense: YEARS_OLD },
  {
    token: 'ten(?:go|emos|éis|ía|ías|ían|íamos)|tienes?|tienen',
    before: '(?:(?:mucho|mucha|tanto|tanta|un poco de|más) )?(?:hambre|sed|calor|frío|sueño|miedo|vergüenza)',
    word: 'tener',
    sense: sense('v', '觉得（饿、渴、冷……）', 'to be; to feel (hungry, thirsty, cold …)'),
  },
  {
    token: 'toma',
    after: /^[^\p{L}]*$/u,
    before: /^(?:[,.!]| (?:mi|tu) (?!pastilla|medicina|jarabe|café|té|leche))/,
    word: 'tomar',
    sense: sense('v', '拿着；给你', 'here, take'),
  },
  {
    token: 'trata',
    before: /^ de (?:una?|l[ao]s?|el) /,
    word: 'tratar',
    sense: sense('v', '（tratar de）讲的是', '(tratar de) to be about'),
  },
  {
    token: 'ven',
    after: /(?:^|[,.!¡] ?)$/,
    before: /^(?: (?:aquí|acá|al?|con|conmigo|mañana|pronto|rápido|ya|esta)(?!\p{L})|[,.!]|$)/u,
    word: 'venir',
  },
  {
    token: 'viene|vienen',
    after: 'me|te|le|nos|os|les',
    before: '(?:muy )?(?:bien|mal|mejor|fatal)',
    word: 'venir',
    sense: sense('v', '（时间）合适', 'to suit'),
  },
  { token: 'verte', word: 'ver', sense: sense('v', '看见你；见到你', 'to see you') },
  {
    token: 'ver',
    after: /^[^\p{L}]*a $/iu,
    sense: sense('v', '（a ver）我看看；让我想想', '(a ver) let’s see'),
  },
  { token: 'vino', after: 'el|un|de|del|este|más', sense: sense('n', '葡萄酒', 'wine') },
  {
    token: 'vino',
    after: '¿?(?:él|ella|quién|que|no|me|nos|ayer|usted|nadie)',
    word: 'venir',
    sense: sense('v', '来了', 'came'),
  },
  {
    token: 'vino',
    before: 'ayer|a|aquí|conmigo|tarde|temprano',
    word: 'venir',
    sense: sense('v', '来了', 'came'),
  },
  {
    token: 'voy',
    after: 'ya',
    before: ENDS,
    word: 'ir',
    sense: sense('v', '（ya voy）来了；马上就来', '(ya voy) I’m coming'),
  },
  {
    token: 'v(?:uelv|olv)…',
    before: A_VERB,
    word: 'volver',
    sense: sense('v', '（volver a + 动词）再（做一次）', '(volver a + verb) to do again'),
  },
];
