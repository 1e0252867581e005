/*
 * Tells which meaning a small Spanish word (a, de, en, con, para, por) has in its place, by
 * looking at the words on both sides of it. In an entry, the `after` pattern ends in `$` and reads
 * the text that leads up to the token, while `before` starts with `^` and reads the text that
 * follows it; where both are given, they describe one and the same spot. The contractions come
 * back to a plain preposition through `word`: “al” and “a la” lead to “a”, “del” to “de”. TIME,
 * which is exported, also serves the entry for “para” with a length of time.
 */
import { type Homograph, sense } from './homograph';

/** How long something lasts: dos horas, mucho tiempo. “Hace buen tiempo” and “todos los días” tell no length. */
export const TIME = new RegExp(
  `^ (?:(?:ya|casi|solo|más de|menos de) )?(?:${[
    '\\d+|un[oa]?s?|dos|tres|cuatro|cinco|seis|siete|ocho|nueve|diez|once|doce|quince|veinte|treinta',
    'much[oa]s?|poc[oa]s?|vari[oa]s|algun[oa]s|tant[oa]s?|bastantes?|medi[oa]|cuánt[oa]s?',
  ].join('|')}) (?:\\S+ )?(?:años?|mes(?:es)?|semanas?|días?|horas?|minutos?|tiempo|rato|siglos?)(?!\\p{L})`,
  'u',
);

/**
 * Two entries for “de” share this sense. One looks only at the following word: “de primero” fits,
 * but “de primeros” does not, since `(?!\p{L})` forbids another letter after the listed word. That
 * check needs the `u` flag, and `\b` could not replace it throughout the table: JavaScript counts
 * accented letters as non-word characters, so after “mí” or “él” and a space there is no reliable
 * boundary. The other entry wants “hay ” right before “de” and then cena, comida or comer, as in
 * “¿Qué hay de comer?”. It has no closing check, so “comidas” would fit as well.
 */
const COURSE = sense('prep', '作为（第几道菜）', 'as (a course)');
/**
 * Two entries for “con” share this sense. The first wants a form of pagar, escribir, cortar, comer
 * or limpiar directly before “con”: in “pago con la tarjeta” the text before is “pago ” and the
 * text after is “ la tarjeta”, so both sides fit. In return it takes wider nouns, such as dinero,
 * agua or jabón, and the article “una”. The second does without the verb, so its list keeps to
 * nouns like palillos or tenedor, and its article is la, el or un. “Voy con dinero” therefore fits
 * neither: the verb is not listed, and dinero is only in the first list.
 */
const WITH = sense('prep', '用', 'by means of');

/** What the small words before a noun say beside their neighbors. */
export const SPANISH_PREPOSITIONS: Homograph[] = [
  {
    token: /^al?(?: la)?$/i,
    before: /^ (?:día|semana|mes|año)(?! siguiente| que|\p{L})/u,
    word: 'a',
    sense: sense('prep', '每', 'per'),
  },
  {
    token: 'en',
    before: /^ (?:inglés|español|chino|francés|alemán|japonés|italiano|ruso)(?!\p{L})/u,
    word: 'en',
    sense: sense('prep', '用（语言）', 'in (a language)'),
  },
  {
    token: 'en',
    before:
      /^ (?:un|una|dos|tres|cinco|diez|quince|veinte|media|pocos|unos|\d+) (?:\S+ )?(?:minutos?|horas?|días?|semanas?|meses|años?|rato)(?!\p{L})/u,
    word: 'en',
    sense: sense('prep', '（多久）以后；（多久）之内', 'after (some time); within'),
  },
  {
    token: 'en',
    before: /^ (?:azul|negro|blanco|rojo|verde|gris|amarillo|marrón|rosa|otro color|talla)(?!\p{L})/u,
    word: 'en',
    sense: sense('prep', '（颜色、尺码）的', 'in (a color or size)'),
  },
  {
    token: 'con',
    after: /(?:^|\s)(?:pag\p{L}+|escrib\p{L}+|cort\p{L}+|com\p{L}+|limpi\p{L}+) $/iu,
    before:
      /^ (?:(?:la|el|un|una) )?(?:tarjeta|dinero|billete|móvil|cuchillo|cuchara|palillos|bolígrafo|lápiz|agua|jabón)/,
    word: 'con',
    sense: WITH,
  },
  {
    token: 'con',
    before:
      /^ (?:(?:la|el|un) )?(?:tarjeta|palillos|tenedor|cuchara|bolígrafo|mano|plato|ordenador|harina)(?!\p{L})/u,
    word: 'con',
    sense: WITH,
  },
  {
    token: /^del?$/i,
    after: /(?:^|\s)(?:cerca|lejos) $/i,
    word: 'de',
    sense: sense('prep', '（cerca、lejos de）离……', 'from'),
  },
  {
    token: /^del?$/i,
    after:
      /(?:^|\s)(?:antes|después|enfrente|delante|detrás|debajo|encima|ganas|encantad[oa]|cansad[oa]|acab\p{L}+|trat\p{L}+|dej\p{L}+|acuerd\p{L}+|acord\p{L}+|olvid\p{L}+) $/iu,
    word: 'de',
    sense: sense('prep', '（连着前面的词，不翻译）', '(belongs to the word before)'),
  },
  {
    token: 'de',
    after: /(?:^|\s)(?:poco|kilos?|vasos?|botellas?|barras?|litros?|tazas?|copas?|gramos) $/i,
    word: 'de',
    sense: sense('prep', '（放在数量后面，不翻译）', '(after an amount)'),
  },
  {
    token: /^del?$/i,
    after: /(?:^|\s)habl\p{L}+ $/iu,
    word: 'de',
    sense: sense('prep', '（hablar de）谈……', '(hablar de) about'),
  },
  {
    token: 'de',
    after: /(?:^|\s)(?<!(?:tienes?|el|un|hay) )cambi\p{L}+ $/iu,
    before: /^ \p{Ll}/u,
    word: 'de',
    sense: sense('prep', '（cambiar de）换……', '(cambiar de) tells what is changed'),
  },
  {
    token: /^al?(?: la)?$/i,
    after: /(?:^|\s)alérgic[oa]s? $/i,
    word: 'a',
    sense: sense('prep', '（alérgico a）对……', '(alérgico a) to'),
  },
  {
    token: /^(?:al|a la)$/i,
    after: /(?:^|\s)(?:llam|salud|visit|conoc|ayud|pregunt)\p{L}+ $/iu,
    word: 'a',
    sense: sense('prep', '（连着动词，不翻译）', '(belongs to the verb)'),
  },
  {
    token: 'al',
    before: /^ (?:bebé|niño|hijo|perro|gato|abuelo|profesor)(?!\p{L})/u,
    word: 'a',
    sense: sense('prep', '（放在人前面，不翻译）；给；向', '(before a person); to'),
  },
  {
    token: 'para',
    before:
      /^ (?:hoy|mañana|(?:el|este) (?:lunes|martes|miércoles|jueves|viernes|sábado|domingo)|la semana)(?!\p{L})/u,
    word: 'para',
    sense: sense('prep', '（在某个时间）用的', 'for (a time)'),
  },
  { token: 'para', before: TIME, word: 'para', sense: sense('prep', '（多久）的', 'for (so long)') },
  {
    token: 'para',
    after: /(?:^|\s)(?:car[oa]s?|difícil|fácil|grande|pequeñ[oa]|importante|demasiado) $/i,
    before: /^ (?:mí|ti|él|ella|usted|nosotros|ellos|una?|mi|l[oa]s)(?!\p{L})/u,
    word: 'para',
    sense: sense('prep', '对……来说', 'as far as somebody is concerned'),
  },
  {
    token: /^del?$/i,
    after: /(?:^|\s)miedo $/i,
    word: 'de',
    sense: sense('prep', '（miedo de）怕……', '(miedo de) of'),
  },
  {
    token: 'al',
    after: /(?:^|\s)j(?:ueg|ug)\p{L}+ $/iu,
    word: 'a',
    sense: sense('prep', '（jugar a）玩……', '(jugar a) tells the game'),
  },
  {
    token: 'por',
    before: /^ (?:semana|día|mes|año|persona|noche|hora)(?!\p{L})/u,
    word: 'por',
    sense: sense('prep', '每', 'per'),
  },
  {
    token: 'por',
    before: /^ (?:teléfono|correo|mensaje|internet|videollamada|WhatsApp)(?!\p{L})/iu,
    word: 'por',
    sense: sense('prep', '用；通过', 'by'),
  },
  {
    token: 'por',
    after: /(?:^|\s)pregunt\p{L}+ $/iu,
    word: 'por',
    sense: sense('prep', '（preguntar por）问……', '(preguntar por) about'),
  },
  {
    token: 'por',
    after: /¡$/,
    before: /^ (?:nosotr[oa]s|ti|ella|él|la salud|los novios)(?!\p{L})/u,
    word: 'por',
    sense: sense('prep', '为……（干杯）', 'to (when drinking)'),
  },
  {
    token: 'por',
    after: /(?:^|\s)(?:pase|corr|camin|viaj|anda)\p{L}* $/iu,
    before: /^ (?:el|l[oa]s?|una?|mi|tu) /,
    word: 'por',
    sense: sense('prep', '在……里（走动）；沿着', 'around; along'),
  },
  {
    token: 'de',
    before: /^ (?:primero|segundo|postre)(?!\p{L})/u,
    word: 'de',
    sense: COURSE,
  },
  { token: 'de', after: /(?:^|\s)hay $/i, before: /^ (?:cena|comida|comer)/, word: 'de', sense: COURSE },
  {
    token: /^del?$/i,
    after: /(?:^|\s)(?:opin|piens)\p{L}+ $/iu,
    word: 'de',
    sense: sense('prep', '对……（怎么看）', 'of (when asking for opinions)'),
  },
  {
    token: /^del?$/i,
    after: /(?:^|\s)depend\p{L}+ $/iu,
    word: 'de',
    sense: sense('prep', '（depender de）看……；取决于……', '(depender de) on'),
  },
  {
    token: 'de',
    before: /^ (?:\p{Ll}+ )(?:manera|forma|modo)(?!\p{L})/u,
    word: 'de',
    sense: sense('prep', '用……（方式）', 'in (a way)'),
  },
  {
    token: 'de',
    after: /(?<!(?:ropa|zapatos|camisa|bicicleta) )$/i,
    before: /^ (?:niñ[oa]|pequeñ[oa]|joven)(?!\p{L})/u,
    word: 'de',
    sense: sense('prep', '……的时候（小时候）', 'as (a child)'),
  },
  {
    token: 'de',
    after: /(?:^|\s)trabaj\p{L}+ $/iu,
    before: /^ \p{Ll}+(?:er[oa]|or[ao]?|ista|ic[oa]|nte)(?!\p{L})/u,
    word: 'de',
    sense: sense('prep', '当（做什么工作）', 'as (a job)'),
  },
  {
    token: 'por',
    after: /(?:^|\s)gracias $/i,
    word: 'por',
    sense: sense('prep', '（gracias por）谢谢……', '(gracias por) for'),
  },
  {
    token: 'por',
    before: /^ (?:mí|ti|él|ella|usted|nosotr[oa]s|vosotr[oa]s|ell[oa]s)(?!\p{L})/u,
    word: 'por',
    sense: sense('prep', '替；为了', 'for; instead of'),
  },
  {
    token: 'por',
    after: /(?:^|\s)(?:emp(?:iez|ez)|acab|termin)\p{L}+ $/iu,
    word: 'por',
    sense: sense('prep', '以……（开头、结尾）', 'with (what comes first or last)'),
  },
  {
    token: 'en',
    after: /(?:^|\s)p(?:iens|ens)\p{L}+ (?:mucho )?$/iu,
    word: 'en',
    sense: sense('prep', '（pensar en）想着……', '(pensar en) of'),
  },
  {
    token: 'en',
    before: /^ (?:filetes|rodajas|trozos|dados)(?!\p{L})/u,
    word: 'en',
    sense: sense('prep', '切成', 'cut into'),
  },
];
