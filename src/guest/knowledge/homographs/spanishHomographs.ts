/*
 * Tells apart Spanish words that are spelled alike by looking at the text on either side, and
 * gives each reading a dictionary word and, for many, a Chinese and English gloss. Everything is
 * plain data built once when the module loads; no matching is run here. The field names are read
 * from the token's side: it stands after the text that `after` tests, so those patterns end in
 * `$`, and before the text that `before` tests, so those begin with `^`. The blank next to the
 * token belongs to the tested text. Shared patterns and glosses come first, then one array joins
 * them to the imported preposition entries.
 */
import { ENDS, type Homograph, sense } from './homograph';
import { SPANISH_PREPOSITIONS, TIME } from './spanishPrepositions';

/**
 * Matches a blank and then a lowercase word that looks like an infinitive, with at most one
 * pronoun attached. In “ levantarme” the letters “levant” are followed by “a”, “r” and “me”. The í
 * lets “ reír” through. The closing lookahead makes the word end there: “ carta” has “car” at its
 * start, but the “t” after it is a letter, so it fails. The lookahead stands in for `\b`, which
 * takes an accented letter for the end of a word. There is no `i` flag, so a capitalised name such
 * as “ García” does not count as a verb.
 */
const INFINITIVE = /^ \p{Ll}+[aeií]r(?:me|te|se|l[aeo]s?|nos)?(?!\p{L})/u;

/**
 * Puts “ a” in front of `INFINITIVE`, so that “ a comer” matches while “ a casa” and “ al bar” do
 * not. `slice(1)` drops the leading `^`, which could not match in the middle of a pattern, but
 * keeps the blank, which now separates “a” from the verb. Keep `^` as the first character of
 * `INFINITIVE`, since the slice cuts exactly one character; the pattern for “dejar de” further
 * down relies on the same thing. `source` carries no flags, so `u` has to be given again, or
 * `\p{Ll}` would no longer mean a lowercase letter.
 */
const A_VERB = new RegExp(`^ a${INFINITIVE.source.slice(1)}`, 'u');

/** What stands before a noun: un cuento, but te cuento. */
const NOUN = /(?:^|\s)(?:un|el|del?|este|ese|mi|tu|su|buen|otro|como) $/i;

/** The article stands before a noun, the pronoun before a verb that is nothing else, or after “no” and “me”. */
const KNOWN_VERB =
  /^ (?:he|has|ha|hemos|habéis|han|había|veo|ves|ve|vi|vio|vimos|conozco|conoces|conoce|conocí|tengo|tienes|tiene|quiero|quieres|quiere|compré|compro|compró|llamo|llamé|llamó|sé|sabes|sabe|hago|hace|hizo|hice|pongo|puse|necesito|busco|encontré|perdí|dejé|vendo|vendió|espero|invité)(?!\p{L})/u;

/**
 * Makes two entries that read an article form as an object pronoun, both with the same gloss
 * object. The first looks back: in “me la compra” the text before ends in “me ”, which is enough,
 * whatever verb follows. It still wants a blank after the token, and it steps aside for weekdays,
 * so “no los lunes” keeps its article. The second looks only ahead, for a verb form in
 * `KNOWN_VERB`: “la he visto” matches through “he” even at the start of a sentence. The token
 * doubles as the dictionary word, so pass it in lowercase as it should be looked up.
 */
const objects = (token: string, meaning: Homograph['sense']): Homograph[] => [
  {
    token,
    after: /(?:^|[\s¿¡])(?:no|me|te|se|nos|os) $/i,
    before: /^ (?!lunes|martes|miércoles|jueves|viernes|sábado|domingo)/,
    word: token,
    sense: meaning,
  },
  { token, before: KNOWN_VERB, word: token, sense: meaning },
];

/** “He cerrado” did it, “está cerrado” is so. */
const HAVE = /(?:^|\s)(?:he|has|ha|hemos|han|había) $/i;

/**
 * Takes a determiner after a verb of putting on as the sign that a garment follows. It does not
 * look at the noun itself, so the entries that use it must also see the right pronoun or verb
 * form. The closing blank means that another word has to come after the determiner. “El sol” is
 * left out because “se pone el sol” tells of the sunset; “el sombrero” still passes, since its
 * third letter already differs from “sol”.
 */
const CLOTHES = /^ (?:un[ao]?s?|el(?! sol)|l[ao]s?|su|mi|tu) /;
/**
 * Shared by three entries that differ in how they find the pronoun. “Ponte” has it attached, so
 * `CLOTHES` alone decides. “Pongo” needs “me” before it: “me pongo la chaqueta” matches, “pongo la
 * mesa” does not. “Pones”, “pone” and “ponen” need “te” or “se”. “Se pone enfermo” fails
 * `CLOTHES`, as no determiner follows, and is met by the entry for becoming near the end of the
 * array. That entry and the one for beginning to do something also lead to “ponerse”, but with
 * glosses of their own.
 */
const PUT_ON = sense('v', '（ponerse）穿上；戴上', '(ponerse) to put on');
/**
 * Three entries share this gloss, and together they keep calling apart from being named. After
 * “te”, “le”, “nos” and the like, the forms “llamas”, “llamamos” and “llamáis” are shut out, so
 * “te llamo” is a call but “te llamas” is not. After “me” the list has no “llamo”, which leaves
 * “me llamo” alone. The third entry takes forms with none of “me, te, se, nos, os” before them, as
 * in “llamo a mi madre”, and needs a following word or punctuation mark. “Se llama Ana” meets none
 * of the three.
 */
const CALL = sense('v', '打电话；叫', 'to call');
/**
 * Used when “limpio” or one of its forms is an adjective. One entry wants empty text on both
 * sides, so it covers the word looked up by itself. The other wants a word before it that calls
 * for a description, such as “está”, “muy” or “ropa”; `est[áa]\p{L}*` also takes in “están” and
 * “estaba”. “Ella limpia la casa” satisfies neither, and “me limpia” has its own entry under
 * “limpiar”, so the verb does not get this gloss.
 */
const CLEAN = sense('adj', '干净', 'clean');
/**
 * Given to “cocina” when a determiner or “de” comes before it, or when the word is the whole text.
 * The start or blank required before “la” matters here: “ella cocina” also has “la ” before the
 * token, but an “l” precedes it, so the pattern fails and the verb is not called a room. If you
 * add determiners, keep them inside that group.
 */
const KITCHEN = sense('n', '厨房', 'kitchen');
/**
 * Passing something at table, in two shapes. With “me” in front, “pasa”, “pasas”, “pase” or
 * “pases” needs only an article and a further word: “¿me pasas la sal?”. With “pasar” or “pasarme”
 * the pronoun may be missing, so the thing itself is checked against a short list. That list has
 * no word end after it, which means “ la sal” also lets “ la salsa” through.
 */
const HAND = sense('v', '递', 'to hand');
/**
 * The entries with this gloss send “se” to the dictionary word “le”, not to “se”, because before
 * “lo”, “la”, “los” or “las” it can stand for the person who receives something. The choice hangs
 * on the verb after the pronoun. Forms in “-o”, “-é” or “-oy” count for any verb, so “se lo doy”
 * passes as “d” plus “oy”. Other persons count only for the listed verbs of giving and telling,
 * such as “da”, “dijo” or “regaló”. “Se lo come” ends in a plain “e” and is not listed, so it
 * fails.
 */
const TO_HIM = sense(
  'pron',
  '给他；给她；给您（在 lo、la、los、las 前）',
  'to him; to her; to you (before lo, la, los, las)',
);
const WAY = sense('n', '路', 'way; path');
/**
 * Two entries are needed because the length of time can stand on either side of “llevar”. In a
 * statement it follows the verb, so `TIME` is tested on the text ahead. In “¿cuánto tiempo llevas
 * aquí?” it comes first, and the text ahead says nothing of time, so the second entry looks back
 * for “cuánto tiempo”. The food entry further down uses the same verb with another gloss, and
 * there it is the dish before and the ingredient after that decide.
 */
const SO_LONG = sense('v', '已经（多久）', 'to have been (for some time)');
/**
 * Serves three entries for “hace” with a stretch of time. The first lists bare words such as
 * “años” or “poco”. “Mucho” counts only with “ que” after it: “hace mucho que” matches, while
 * “hace mucho frío” is about the weather and fails. The lookahead consumes nothing, so the
 * word-end check after it still sees the blank and passes. The second entry leaves the phrase to
 * `TIME`. The third handles a unit or “desde” standing before the verb, and then asks for `ENDS`
 * after it.
 */
const SINCE = sense('v', '（多久）以前；已经（多久）', '(some time) ago; for (some time)');

/**
 * A missing `after` or `before` sets no condition, so “cenas” needs no context at all; a missing
 * `sense` changes only the dictionary word. Regular-expression tokens are anchored at both ends,
 * since a loose one would catch longer words. Conditions may overlap: “¿qué ha pasado?” fits both
 * the “to happen” entry and the later, wider one for “ha pasado”, and the narrower stands first.
 * Fixed phrases can be reached from either part: in “te echo de menos”, both “echo” and “menos”
 * lead to “echar de menos”. The constants used here must be defined above the array, because it is
 * evaluated at once.
 */
export const SPANISH_HOMOGRAPHS: Homograph[] = [
  ...SPANISH_PREPOSITIONS,
  ...objects('la', sense('pron', '她；它（宾语）', 'her; it')),
  ...objects('los', sense('pron', '他们；它们（宾语）', 'them')),
  ...objects('las', sense('pron', '她们；它们（宾语）', 'them')),
  {
    token: 'lo',
    before: /^ que(?!\p{L})/u,
    word: 'lo',
    sense: sense('pron', '（lo que）……的（东西、事）', '(lo que) what'),
  },
  { token: /^China$/, word: 'China' },
  { token: 'nada', after: /(?:^|\s)no $/i, word: 'nadar' },
  {
    token: 'nada',
    after: /^(?!.*(?:^|\s)(?:no|sin)\s)[^.!?]*\p{L} $/iu,
    before: /^ (?:(?:muy|tan) )?(?:bien|mal|rápido|despacio|mucho|todos|cada|en (?:el|la))(?!\p{L})/u,
    word: 'nadar',
  },
  {
    // “¿Cómo te llamas?” asks for the name.
    token: /^llam(?!as$|amos$|áis$)\p{L}+$/iu,
    after: /(?:^|[\s¿¡])(?:te|l[aeo]s?|os|nos) $/i,
    word: 'llamar',
    sense: CALL,
  },
  { token: /^llam(?:an?|ó|aron|as)$/i, after: /(?:^|[\s¿])me $/i, word: 'llamar', sense: CALL },
  {
    token: /^llam\p{L}+$/iu,
    after: /(?<!(?:^|[\s¿¡])(?:me|te|se|nos|os) )$/i,
    before: /^(?: \S|[.,!?])/,
    word: 'llamar',
    sense: CALL,
  },
  { token: 'cocina', after: /(?:^|\s)(?:la|una|mi|tu|su|esta|de) $/i, word: 'cocina', sense: KITCHEN },
  { token: 'cocina', after: /^$/, before: /^$/, word: 'cocina', sense: KITCHEN },
  { token: 'ponte', before: CLOTHES, word: 'ponerse', sense: PUT_ON },
  { token: 'pongo', after: /(?:^|\s)me $/i, before: CLOTHES, word: 'ponerse', sense: PUT_ON },
  // “¿Me pone un café?” orders something.
  {
    token: /^pon(?:es|en?)$/i,
    after: /(?:^|[\s¿])(?:te|se) $/i,
    before: CLOTHES,
    word: 'ponerse',
    sense: PUT_ON,
  },
  {
    token: /^enc(?:uentr|ontr)\p{L}+$/iu,
    after: /(?:^|\s)(?:me|te|se) $/i,
    before: /^ (?:muy |un poco )?(?:bien|mal|mejor|peor|fatal|enferm[oa])(?!\p{L})/u,
    word: 'encontrarse',
    sense: sense('v', '（encontrarse）感觉（身体）', '(encontrarse) to feel'),
  },
  {
    token: /^quedan?$/i,
    after: /(?:^|\s)(?:me|te|le|les|nos) $/i,
    before: /^ (?:muy |un poco )?(?:bien|mal|mejor|grandes?|pequeñ[oa]s?|perfect[oa]s?)(?!\p{L})/u,
    word: 'quedar',
    sense: sense('v', '合身', 'to fit'),
  },
  {
    token: 'seguro',
    after: /(?:^|\s)(?:el|un|del|mi|tu|su) $/i,
    word: 'seguro',
    sense: sense('n', '保险', 'insurance'),
  },
  {
    token: 'para',
    after: /(?:^|\s)(?:autobús|bus|tren|metro|taxi|coche|no|siempre) $/i,
    before: /^ (?:aquí|ahí|allí|en|cerca|delante|de)(?!\p{L})/u,
    word: 'parar',
  },
  {
    token: 'ven',
    after: /(?:^|[,.!¡] ?)$/,
    before: /^(?: (?:aquí|acá|al?|con|conmigo|mañana|pronto|rápido|ya|esta)(?!\p{L})|[,.!]|$)/u,
    word: 'venir',
  },
  {
    token: 'pasado',
    after: /(?:^|[\s¿])(?:qué|algo|nada|eso|esto)(?: (?:me|te|le|les|os|nos))? (?:ha|había|haya) $/i,
    word: 'pasar',
    sense: sense('v', '发生', 'to happen'),
  },
  {
    token: /^pas(?:o|as|an?|amos|é|aste|ó|aron|ar|ado)$/i,
    before:
      /^ (?:el (?:verano|invierno|día|fin)|las? (?:vacaciones|noche|tarde|Navidad)|tiempo|mucho tiempo|un[ao]s (?:días|semanas)|un[ao]? (?:día|semana|mes|año))(?!\p{L})/u,
    word: 'pasar',
    sense: sense('v', '度过', 'to spend (time)'),
  },
  {
    token: 'pasado',
    after: /(?:^|\s)(?:he|has|ha|hemos|han|había) $/i,
    word: 'pasar',
    sense: sense('v', '经过；度过；发生', 'to pass; to spend; to happen'),
  },
  {
    token: 'limpia',
    after: /(?:^|[\s¿])me (?:l[oa]s? )?$/i,
    word: 'limpiar',
    sense: sense('v', '弄干净；收拾（鱼）', 'to clean'),
  },
  {
    token: /^limpi[oa]s?$/i,
    after: /^$/,
    before: /^$/,
    word: 'limpio',
    sense: CLEAN,
  },
  {
    token: /^limpi[oa]s?$/i,
    after: /(?:^|\s)(?:est[áa]\p{L}*|muy|es|son|casa|ropa|agua|aire|más|bien) $/iu,
    word: 'limpio',
    sense: CLEAN,
  },
  {
    token: /^ech\p{L}+$/iu,
    before: /^ (?:\p{L}+ )?de menos(?!\p{L})/u,
    word: 'echar de menos',
    sense: sense('v', '（echar de menos）想念', '(echar de menos) to miss'),
  },
  {
    token: 'menos',
    after: /(?:^|\s)ech\p{L}+ (?:\p{L}+ )?de $/iu,
    word: 'echar de menos',
    sense: sense('v', '（echar de menos）想念', '(echar de menos) to miss'),
  },
  {
    token: /^est(?:oy|ás?|amos|áis|án|aba[ns]?|ábamos)$/i,
    before: /^ \p{Ll}+(?:[aá]ndo|[iy][eé]ndo)(?:\p{Ll}{2,5})?(?!\p{L})/u,
    word: 'estar',
    sense: sense('v', '（estar + -ndo）正在', '(estar + -ndo) to be doing'),
  },
  {
    token: /^est(?:oy|ás?|amos|áis|án|aba[ns]?|ábamos)$/i,
    before:
      /^ (?:(?:muy|un poco|casi|ya|todavía|siempre|más) )?(?:(?!nada|todo|lado)\p{Ll}+[ai]d[oa]s?|abiert[oa]s?|llen[oa]s?|vací[oa]s?|limpi[oa]s?|suci[oa]s?|list[oa]s?|rot[oa]s?|enferm[oa]s?|content[oa]s?|segur[oa]s?|sol[oa]s?|frí[oa]s?|ric[oa]s?|buen[oa]s?|libres?|tristes?|calientes?|mejor|peor|bien|mal|sos[oa]s?|dulces?|roj[oa]s?|verdes?|segur[oa]s?|raros?|enfadad[oa]s?|ocupad[oa]s?)(?!\p{L})/u,
    word: 'estar',
    sense: sense('v', '是；处于（状态）', 'to be (in a state)'),
  },
  {
    token: /^(?:fui|fuiste|fue|fuimos|fueron)$/i,
    after: /(?:^|[\s¿])(?:me|te|se|nos) $/i,
    word: 'irse',
    sense: sense('v', '（irse）走了；离开了', '(irse) left'),
  },
  {
    token: /^(?:fui|fuiste|fue|fuimos|fueron)$/i,
    before:
      /^ (?:al (?!final|principio)|a (?!las? (?:un|dos|tre|cua|cin|sei|sie|och|nue|die|onc|doc|\d))|de (?:compras|viaje|vacaciones|paseo)|con \p{Lu})/u,
    word: 'ir',
    sense: sense('v', '去了', 'went'),
  },
  {
    // “Como llovía, cogimos un taxi” gives a reason, “como pescado” tells of a meal.
    token: 'como',
    after: /^$/,
    before:
      /^ (?:(?:hoy|ya) )?no \p{Ll}|^ (?:(?:hoy|ya|me|te|se|nos) )*(?:\p{Ll}+(?:ía|aba)[ns]?|es|está|estoy|soy|hay|hace|llueve|tengo)(?!\p{L})/u,
    word: 'como',
    sense: sense('conj', '因为', 'as; since'),
  },
  {
    token: 'como',
    after: /(?:^|\s)trabaj\p{L}+ $/iu,
    word: 'como',
    sense: sense('conj', '作为；像', 'as; like'),
  },
  {
    token: 'como',
    before: /^ siempre(?: ?[.,!?]|$)/,
    word: 'como',
    sense: sense('conj', '像；跟……一样', 'like; as'),
  },
  {
    token: 'como',
    // “Yo como una manzana” tells of a meal.
    after:
      /(?<!(?:^|[\s¿¡])(?:yo|no|ya|y|me|hoy|solo|siempre|nunca|también|normalmente|mañana|mediodía|tarde|noche|días?|casa|veces),?) $/i,
    before: /^ (?:yo|tú|él|ella|un|una|siempre)(?!\p{L})/u,
    word: 'como',
    sense: sense('conj', '像；跟……一样', 'like; as'),
  },
  {
    token: 'vino',
    after: /\b(?:el|un|de|del|este|más) $/i,
    word: 'vino',
    sense: sense('n', '葡萄酒', 'wine'),
  },
  {
    token: 'mañana',
    after: /\b(?:la|esta|toda la) $/i,
    word: 'mañana',
    sense: sense('n', '早上；上午', 'morning'),
  },
  {
    token: 'hombre',
    after: /(?:^|[¡,.!?] ?)$/,
    before: /^[,!]/,
    word: 'hombre',
    sense: sense('int', '哎呀（惊喜、强调）', 'well!'),
  },
  {
    token: 'derecho',
    after: /\b(?:sigue|siga|sigan|seguir|todo) $/i,
    word: 'derecho',
    sense: sense('adv', '一直（往前）', 'straight ahead'),
  },
  {
    token: 'vino',
    after: /(?:^|\s)¿?(?:él|ella|quién|que|no|me|nos|ayer|usted|nadie) $/i,
    word: 'venir',
    sense: sense('v', '来了', 'came'),
  },
  {
    token: 'vino',
    before: /^ (?:ayer|a|aquí|conmigo|tarde|temprano)(?!\p{L})/u,
    word: 'venir',
    sense: sense('v', '来了', 'came'),
  },
  {
    token: 'siento',
    after: /(?:^|\s)me $/i,
    before: /^ (?:en (?:el|la|un|una)|al|aquí|ahí|allí|junto|delante|cerca)(?!\p{L})/u,
    word: 'sentarse',
  },
  {
    token: /^vienen?$/i,
    after: /(?:^|[\s¿])(?:me|te|le|nos|os|les) $/i,
    before: /^ (?:muy )?(?:bien|mal|mejor|fatal)(?!\p{L})/u,
    word: 'venir',
    sense: sense('v', '（时间）合适', 'to suit'),
  },
  { token: 'vaya', before: /^ ?!/, word: 'vaya', sense: sense('int', '哎呀；真是的', 'oh dear') },
  { token: 'cenas', word: 'cenar' },
  { token: 'cocinas', word: 'cocinar' },
  { token: 'entre', before: /^[,.!]/, word: 'entrar' },
  { token: 'bajo', before: /^ (?:en|al?) /, word: 'bajar' },
  { token: 'bajo', after: /(?:^|\s)me $/i, word: 'bajar' },
  { token: 'baja', before: /^ (?:en|al?|el|las?|los) /, word: 'bajar' },
  {
    token: 'bajo',
    before: /^ (?:el|las?|los|una?) /,
    word: 'bajo',
    sense: sense('prep', '在……下面', 'under'),
  },
  { token: 'suelo', before: INFINITIVE, word: 'soler' },
  { token: 'corta', before: /^ (?:el|la|los|las|un|una|dos|tres|cuatro)(?!\p{L})/u, word: 'cortar' },
  { token: 'ganas', after: /(?:^|\s|¿)(?:cuánto|tú|siempre|si) $/i, word: 'ganar' },
  { token: 'cuento', after: NOUN, word: 'cuento', sense: sense('n', '故事', 'story') },
  {
    token: 'recuerdo',
    after: NOUN,
    word: 'recuerdo',
    sense: sense('n', '纪念品；回忆', 'souvenir; memory'),
  },
  {
    token: /^sol[oa]$/i,
    after: /(?:^|\s)(?:est(?:oy|ás?)|viv[oe]s?|viaj(?:o|as?)|me siento) $/i,
    word: 'solo',
    sense: sense('adj', '独自；一个人', 'alone'),
  },
  {
    token: 'solo',
    before: /^ (?:el|la|los|las|un|una|quiero|hablo|tengo|hay|son|es)\b/,
    word: 'solo',
    sense: sense('adv', '只', 'only'),
  },
  {
    token: /^llev(?:o|as|a|amos|an)$/i,
    before: TIME,
    word: 'llevar',
    sense: SO_LONG,
  },
  { token: /^llev(?:as?|an)$/i, after: /(?:^|[\s¿])cuánto tiempo $/i, word: 'llevar', sense: SO_LONG },
  {
    token: 'hace',
    before: /^ (?:años|meses|semanas|días|horas|poco|tiempo|desde|mucho(?= que))(?!\p{L})/u,
    word: 'hacer',
    sense: SINCE,
  },
  { token: 'hace', before: TIME, word: 'hacer', sense: SINCE },
  {
    token: 'hace',
    after: /(?:^|\s)(?:desde|años?|mes(?:es)?|semanas?|días|horas?) $/i,
    before: ENDS,
    word: 'hacer',
    sense: SINCE,
  },
  {
    token: /^(?:voy|vas|va|vamos|vais|van|iba|iban)$/i,
    before: A_VERB,
    word: 'ir',
    sense: sense('v', '（ir a + 动词）要；去（做）', '(ir a + verb) going to'),
  },
  {
    token: 'cuenta',
    before: /^ (?:(?:una|un|la|el|muchas|muchos) )?(?:historias?|chistes?|cuentos?|que)(?!\p{L})/u,
    word: 'contar',
    sense: sense('v', '讲；讲述', 'to tell'),
  },
  {
    token: /^(?:voy|vas|va|vamos|vais|van)$/i,
    after: /(?:^|[\s¿])(?:me|te|se|nos|os) $/i,
    word: 'irse',
    sense: sense('v', '（irse）走；离开', '(irse) to leave'),
  },
  {
    token: /^español(?:es)?$/i,
    after: /(?:^|\s)(?:soy|eres|es|somos|son) $/i,
    word: 'español',
    sense: sense('adj', '西班牙人；西班牙的', 'Spanish'),
  },
  {
    token: /^llev(?:a|an)$/i,
    after: /(?:^|[\s¿])(?:qué|plato|zumo|sopa|ensalada|salsa|tortilla|té|café|jarabe|no|esto) $/i,
    before:
      /^ (?:este plato|esta sopa|la sopa|la ensalada|carne|cerdo|azúcar|leche|huevos?|gluten|nueces|ajo|queso|tomate|patatas|jengibre|penicilina|cebolla|sal)/,
    word: 'llevar',
    sense: sense('v', '里面有（什么）', 'to have in it'),
  },
  {
    token: 'lo',
    before: /^ (?:más|mejor|peor|importante|bueno|malo|mismo|primero)(?!\p{L})/u,
    word: 'lo',
    sense: sense('det', '（lo + 形容词）……的事', '(lo + adjective) the … thing'),
  },
  { token: 'mucho', before: /^ más(?!\p{L})/u, word: 'mucho', sense: sense('adv', '……得多', 'much') },
  {
    token: /^much[oa]$/i,
    before: /^ (?:calor|frío|sol|viento|miedo|hambre|sed|sueño|prisa)(?!\p{L})/u,
    word: 'mucho',
    sense: sense('adv', '很；非常', 'very; a lot of'),
  },
  {
    token: 'mucho',
    after:
      /(?:^|\s)(?:siento|gust\p{L}+|interesan?|duele|duelen|pesan?|llueve|lloviendo|sí,|quiero|alegro|encanta|importa|cambi\p{L}+|gracias) $/iu,
    word: 'mucho',
    sense: sense('adv', '非常；很', 'very much'),
  },
  {
    token: 'primero',
    after: /(?<!\bde )$/i,
    before: /^,/,
    word: 'primero',
    sense: sense('adv', '先', 'first'),
  },
  {
    token: 'primero',
    after: /^$/,
    before: /^ (?!de )\p{Ll}/u,
    word: 'primero',
    sense: sense('adv', '先', 'first'),
  },
  {
    token: 'primero',
    after: /(?:^|\s)de $/i,
    word: 'primero',
    sense: sense('n', '第一道菜', 'first course'),
  },
  {
    token: 'segundo',
    after: /(?:^|\s)de $/i,
    word: 'segundo',
    sense: sense('n', '第二道菜；主菜', 'second course'),
  },
  {
    token: 'prueba',
    after: /(?:^|\s)(?:un[ao]|la|esta|de|mi|otra) $/i,
    word: 'prueba',
    sense: sense('n', '测验；证据', 'test; proof'),
  },
  { token: 'prueba', before: /^ \p{L}/u, word: 'probar' },
  {
    token: 'recibo',
    after: /(?:^|\s)(?:el|un|del|mi|este|su) $/i,
    word: 'recibo',
    sense: sense('n', '收据', 'receipt'),
  },
  {
    token: 'recibo',
    before: /^ (?:el|l[oa]s?|una?|mi|tu|much[oa]s?)(?!\p{L})/u,
    word: 'recibir',
  },
  {
    token: 'qué',
    after: /¡[^!?¿]*$/,
    word: 'qué',
    sense: sense('adv', '多么；真', 'how; what a'),
  },
  {
    token: /^sac(?:a|as|o|ar|an|ad)$/i,
    before: /^ (?:una |unas |la |muchas )?fotos?(?!\p{L})/u,
    word: 'sacar',
    sense: sense('v', '拍（照）', 'to take (a photo)'),
  },
  {
    token: 'solo',
    after: /(?:^|\s)café $/i,
    word: 'solo',
    sense: sense('adj', '不加奶的', 'without milk'),
  },
  {
    token: 'todos',
    after: /(?:^|\s)a $/i,
    before: /^(?! l[oa]s| mis| sus)/,
    word: 'todos',
    sense: sense('pron', '大家；所有人', 'everybody'),
  },
  {
    token: /^tod[oa]$/i,
    before: /^ (?:el|la|mi|tu|su|un|una|este|esta) /,
    word: 'todo',
    sense: sense('det', '整个', 'the whole'),
  },
  {
    token: 'ya',
    before: /^, (?:pero|ya)/,
    word: 'ya',
    sense: sense('int', '是啊；我知道', 'I know'),
  },
  {
    token: 'como',
    after: /(?:^|\s)tan(?:t[oa]s?)? (?:\S+ )?$/i,
    word: 'como',
    sense: sense('conj', '跟……一样', 'as'),
  },
  { token: 'cerrado', after: HAVE, word: 'cerrar', sense: sense('v', '关上了', 'closed') },
  { token: 'abierto', after: HAVE, word: 'abrir', sense: sense('v', '打开了', 'opened') },
  {
    token: 'compras',
    after: /(?<!\bde )$/i,
    before: /^ (?:pan|leche|el|la|un|una)(?!\p{L})/u,
    word: 'comprar',
  },
  {
    token: 'fuera',
    after: /(?:^|\s)(?:si|si yo|si él|si ella|como si|ojalá) $/i,
    word: 'ser',
  },
  { token: 'sal', after: /(?:^|[.!¡] ?)$/, before: /^ (?:de|a|por)(?!\p{L})/u, word: 'salir' },
  {
    token: 'lista',
    after: /(?:^|\s)(?:la|una|esta|mi|tu|su|de) $/i,
    word: 'lista',
    sense: sense('n', '单子；名单', 'list'),
  },
  {
    token: /^lleg\p{L}+$/iu,
    before: /^ (?:muy |siempre )?tarde(?!\p{L})/u,
    word: 'llegar tarde',
    sense: sense('v', '（llegar tarde）迟到；晚点', '(llegar tarde) to be late'),
  },
  {
    token: 'perdido',
    after: /(?:^|\s)(?:me he|te has|se ha|nos hemos|estoy|estás) $/i,
    word: 'perderse',
    sense: sense('v', '迷路了', 'lost'),
  },
  {
    token: /^pasad[oa]s?$/i,
    after:
      /(?:^|\s)(?:año|mes|semana|verano|invierno|otoño|primavera|noche|siglo|lunes|martes|miércoles|jueves|viernes|sábado|domingo) $/i,
    word: 'pasado',
    sense: sense('adj', '上一个；去（年）', 'last'),
  },
  {
    token: /^pas[ae]s?$/i,
    after: /(?:^|[\s¿])me $/i,
    before: /^ (?:la|el|un|una) /,
    word: 'pasar',
    sense: HAND,
  },
  {
    token: /^pasar(?:me)?$/i,
    before: /^ (?:la sal|el pan|el agua|la leche|el azúcar)/,
    word: 'pasar',
    sense: HAND,
  },
  {
    token: 'paso',
    after: /(?:^|\s)(?:el|un|al|del) $/i,
    word: 'paso',
    sense: sense('n', '通行；步子', 'passage; step'),
  },
  {
    token: 'pregunta',
    after: /(?:^|\s)(?:y|que|él|ella|Wang|Li|Ana|Luis) $/,
    word: 'preguntar',
  },
  { token: 'pregunta', before: /^(?:: ?[«“"]| por | si | al? )/, word: 'preguntar' },
  {
    token: 'solo',
    after: /(?:^|\s)(?!café)\p{Ll}+ $/u,
    before: /^[.,!?]/,
    word: 'solo',
    sense: sense('adj', '独自；一个人', 'alone'),
  },
  {
    token: /^baj(?:ar|a|as|e|es|o)$/i,
    before: /^ (?:un poco )?(?:el volumen|la (?:música|tele|televisión|radio|voz))(?!\p{L})/u,
    word: 'bajar',
    sense: sense('v', '调小', 'to turn down'),
  },
  { token: 'verte', word: 'ver', sense: sense('v', '看见你；见到你', 'to see you') },
  {
    token: /^ca(?:e|en|es|igo)$/i,
    before: /^ (?:muy )?(?:bien|mal|fatal)(?!\p{L})/u,
    word: 'caer bien',
    sense: sense('v', '（caer bien）讨人喜欢', '(caer bien) to be liked'),
  },
  {
    token: 'llegar tarde',
    word: 'llegar tarde',
    sense: sense('phrase', '迟到；晚点', 'to be late'),
  },
  {
    token: 'desayuno',
    after: /(?<!(?:^|[\s¿¡])(?:el|un|del|al|mi|tu|su|de|buen|este|hay|con|sin|quiero|quieres) )(?<=\S )$/i,
    word: 'desayunar',
  },
  {
    token: /^qued\p{L}+$/iu,
    after: /(?:^|[\s¿¡])(?:me|te|se|nos|os) l[aeo]s? $/i,
    word: 'quedarse',
    sense: sense('v', '（quedarse algo）留着；买下', '(quedarse algo) to keep; to take'),
  },
  // “Me queda grande” tells how clothes fit.
  {
    token: /^qued(?:é|aré|aste|amos|aremos|áis)$/i,
    after: /(?:^|[\s¿])(?:me|te|nos|os) $/i,
    word: 'quedarse',
  },
  { token: /^qued(?:an?|ó|aron|ará)$/i, after: /(?:^|[\s¿])se $/i, word: 'quedarse' },
  { token: /^(?:quedar(?:me|te|nos)|quéd(?:ate|ese|ense))$/i, word: 'quedarse' },
  {
    token: 'al final',
    before: /^ del?(?!\p{L})/u,
    word: 'al final',
    sense: sense('phrase', '在……尽头；在……末尾', 'at the end'),
  },
  {
    token: 'pone',
    after: /(?:^|\s)gallinas?(?: l[oa]s?)? $/i,
    word: 'poner',
    sense: sense('v', '下（蛋）', 'to lay'),
  },
  { token: 'desayuno', after: /^$/, before: /^ (?!es |está )\p{Ll}/u, word: 'desayunar' },
  { token: 'cena', after: /(?:^|\s)(?:se|familia|Ana|Luis|ella|él|siempre|nunca|no) $/, word: 'cenar' },
  {
    token: 'trabajo',
    after:
      /(?:^|\s)(?:un|del?|al|mi|tu|su|este|ese|buen|mucho|poco|otro|sin|hay|tengo|tienes|tiene|busc\p{L}+) $/iu,
    word: 'trabajo',
    sense: sense('n', '工作', 'work; job'),
  },
  {
    token: 'claro',
    after: /(?:^|\s)(?:ve[os]?|est[áa]|muy|más|azul|verde|gris|marrón|rosa|color) $/i,
    word: 'claro',
    sense: sense('adj', '清楚；浅色', 'clear; light'),
  },
  {
    token: /^sal(?:go|es?|en|imos|ir|drá|ió|ieron)$/i,
    before: /^ (?:muy )?(?:bien|mal|mejor|peor|fatal)(?!\p{L})/u,
    word: 'salir',
    sense: sense('v', '（salir bien、mal）结果（好、不好）', '(salir bien, mal) to turn out'),
  },
  {
    token: /^dan?$/i,
    after: /(?:^|\s)se (?:me|te|le|nos|os|les) $/i,
    before: /^ (?:muy )?(?:bien|mal|fatal|genial)(?!\p{L})/u,
    word: 'dar',
    sense: sense('v', '（se me da bien、mal）擅长、不擅长', '(se me da bien, mal) to be good, bad at'),
  },
  {
    token: 'estado',
    after: /^$|(?:^|\s)(?:el|un|su|buen|mal) $/i,
    word: 'estado',
    sense: sense('n', '状态；国家', 'state'),
  },
  {
    token: 'consigo',
    after: /(?:^|\s)(?:llev|tra)\p{L}+ (?:[^.!?]+ )?$/iu,
    word: 'consigo',
    sense: sense('pron', '随身', 'with oneself'),
  },
  {
    token: 'educación',
    after: /(?:^|\s)con $/i,
    word: 'educación',
    sense: sense('n', '礼貌', 'politeness'),
  },
  {
    token: 'tío',
    after: /, $/,
    before: ENDS,
    word: 'tío',
    sense: sense('n', '哥们儿（口语）；叔叔', 'mate (informal); uncle'),
  },
  {
    token: /^hech[oa]s?$/i,
    after: /(?:^|\s)(?:poco|muy|más|menos) $/i,
    word: 'hecho',
    sense: sense('adj', '（煎、烤）熟的', 'cooked; done'),
  },
  {
    token: 'ver',
    after: /^[^\p{L}]*a $/iu,
    word: 'ver',
    sense: sense('v', '（a ver）我看看；让我想想', '(a ver) let’s see'),
  },
  {
    token: 'buenas',
    after: /^[^\p{L}]*$/u,
    before: /^[.,!]/,
    word: 'buenas',
    sense: sense('int', '你好', 'hi'),
  },
  {
    token: 'de nada',
    after: /(?:^|\s)(?:no|nunca) [^.!?]+$/i,
    word: 'nada',
    sense: sense('phrase', '什么也（不）', '(not) of anything'),
  },
  {
    token: 'se',
    // “Se lo come” eats it up, but “se lo doy” gives it to somebody.
    before:
      /^ l[ao]s? (?:\p{Ll}+(?:[oé]|oy)|d(?:as?|amos|an|io|ieron|aré|iré|ije|ijo)|dic?es?|explic[aó]|regal[aó]|escrib(?:e|ió)|ense[ñn][aó])(?!\p{L})/u,
    word: 'le',
    sense: TO_HIM,
  },
  { token: 'se', after: /^Lo $/, before: /^ doy/, word: 'le', sense: TO_HIM },
  {
    token: 'que',
    // “Más caro que” compares.
    after:
      /(?:(?:^|\s)(?:el|l[ao]s?|un[ao]?s?|del|al) (?:(?:mejor|peor|primera?|últim[oa]) )?(?:(?!más|menos|mayor|mejor)\p{Ll}+ )?|(?:^|\s)(?:personas?|hombre|mujer|líquido|comida|negra|tren|transporte|pez|blancos|conductor|gente|algo|alguien|nada|nadie) )$/iu,
    word: 'que',
    sense: sense('pron', '……的（人、东西）', 'who; which'),
  },
  { token: 'camino', after: /(?:^|\s)(?:el|un|del|al|este|de|buen) $/i, word: 'camino', sense: WAY },
  { token: 'camino', before: /^ (?:con casas|de )/, word: 'camino', sense: WAY },
  {
    token: 'despierta',
    after: /(?:^|\s)(?:me|te|nos|os|l[ao]s?) $/i,
    word: 'despertar',
    sense: sense('v', '叫醒；使清醒', 'to wake up (somebody)'),
  },
  {
    token: 'toma',
    after: /^[^\p{L}]*$/u,
    before: /^(?:[,.!]| (?:mi|tu) (?!pastilla|medicina|jarabe|café|té|leche))/,
    word: 'tomar',
    sense: sense('v', '拿着；给你', 'here, take'),
  },
  {
    token: 'uno',
    before: /^(?: (?:se|no|tiene|puede|sabe|saca|paga) |;)/,
    word: 'uno',
    sense: sense('pron', '一个人；自己', 'one; somebody'),
  },
  {
    token: /^(?:pus(?:e|iste|o|ieron|imos)|pon(?:go|e|en))$/i,
    before: A_VERB,
    word: 'ponerse',
    sense: sense('v', '（ponerse a + 动词）开始（做）', '(ponerse a + verb) to begin'),
  },
  {
    token: /^v(?:uelv|olv)\p{L}+$/iu,
    before: A_VERB,
    word: 'volver',
    sense: sense('v', '（volver a + 动词）再（做一次）', '(volver a + verb) to do again'),
  },
  {
    token: /^dej(?:[oóé]|as?|an|aste|ar|ado|aron)$/i,
    before: new RegExp(`^ de${INFINITIVE.source.slice(1)}`, 'u'),
    word: 'dejar',
    sense: sense('v', '（dejar de + 动词）不再（做）', '(dejar de + verb) to stop'),
  },
  {
    token: /^trata$/i,
    before: /^ de (?:una?|l[ao]s?|el) /,
    word: 'tratar',
    sense: sense('v', '（tratar de）讲的是', '(tratar de) to be about'),
  },
  {
    token: /^ech\p{L}+$/iu,
    before: /^ una mano/,
    word: 'echar una mano',
    sense: sense('v', '（echar una mano）帮忙', '(echar una mano) to lend a hand'),
  },
  {
    token: 'sabe',
    before: /^ (?:muy )?(?:a (?!qué|quién|cuánt|dónde|l[ao]s?)\p{Ll}|bien|mal|rico)/u,
    word: 'saber',
    sense: sense('v', '有……的味道', 'to taste'),
  },
  { token: 'corto', after: /(?:^|\s)me $/i, word: 'cortar' },
  {
    token: /^llam\p{L}+$/iu,
    before: /^ a la puerta/,
    word: 'llamar',
    sense: sense('v', '敲（门）', 'to knock'),
  },
  { token: 'nada', after: /^$/, before: /^ (?:muy )?(?:bien|mal|rápido|despacio)(?!\p{L})/u, word: 'nadar' },
  { token: 'dormido', after: HAVE, word: 'dormir' },
  {
    token: 'cambio',
    after: /(?:^|\s)(?:tienes?|el|un|hay|de) $/i,
    word: 'cambio',
    sense: sense('n', '零钱；变化', 'change'),
  },
  {
    token: 'ayuda',
    after: /(?:^|\s)(?:tu|su|la|mi|vuestra|de|pedir|necesit\p{L}+|con) $/iu,
    word: 'ayuda',
    sense: sense('n', '帮助', 'help'),
  },
  {
    token: 'saludo',
    after: /^$|(?:^|\s)(?:un|el) $/i,
    before: /^(?:$| de | cordial|,)/,
    word: 'saludo',
    sense: sense('n', '问候', 'greeting'),
  },
  {
    token: /^sac(?:o|as?|amos|an|ar)$/i,
    before: /^ (?:al|a mi|a los) perros?/,
    word: 'sacar',
    sense: sense('v', '遛（狗）', 'to walk (a dog)'),
  },
  {
    token: /^(?:pus(?:e|iste|o|ieron)|pon(?:go|es|e|en))$/i,
    after: /(?:^|\s)(?:me|te|se) $/i,
    before: /^ (?:muy )?(?:enferm|roj|nervios|trist|content|furios)/,
    word: 'ponerse',
    sense: sense('v', '（ponerse）变得', '(ponerse) to become'),
  },
];
