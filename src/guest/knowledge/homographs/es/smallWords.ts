/*
 * Picks the meaning of short Spanish words from their neighbors, with patterns for the text in
 * front (`after`) and behind (`before`). Where the token is a contraction or another form, `word`
 * names the entry it belongs to, so “al” leads to “a”; “para” in “el tren para en” leads to the
 * verb “parar” and needs no sense. Narrow rules stand ahead of wide ones for the same token: “¡Por
 * nosotros!” fits both the toast and the later “for; instead of” rule, and swapping them would
 * lose the toast. Lookarounds carve out exceptions, as “al día” means “per” but “al día siguiente”
 * does not.
 */
import { type Homograph, sense } from '../homograph';
import { TIME } from './neighbors';

/**
 * Shared by two “de” rules. One looks at the word behind, so “de postre” fits whatever stands in
 * front; the other needs “hay” in front as well, because “cena” and “comida” after “de” are often
 * plain nouns: “¿Qué hay de cena?” fits, “la hora de cena” does not. That second pattern has no
 * boundary at its end, so “comidas” passes too. In “de primero” this sense goes to “de”, while the
 * noun rules give “primero” the sense “first course” because “de” stands before it; a change to
 * one side should keep the other in step.
 */
const COURSE = sense('prep', '作为（第几道菜）', 'as (a course)');
/**
 * Shared by two “con” rules that differ in how much proof they ask for. The first wants a verb
 * stem such as “pag…” or “cort…” in front, and so can list things that also merely go along with
 * something: “lavar” is no such stem, so “con agua” after it stays out, while “limpiar con agua”
 * fits. The second has no `after`, so its tools count behind any word, as in “con palillos”. Only
 * the first allows “una”, so “con una cuchara” needs the verb: “comer con una cuchara” fits. A new
 * word belongs in the second list only if it tells the means without a verb's help.
 */
const WITH = sense('prep', '用', 'by means of');

/** The article stands before a noun, the pronoun before a verb that is nothing else, or after “no” and “me”. */
const KNOWN_VERB =
  /^ (?:he|has|ha|hemos|habéis|han|había|veo|ves|ve|vi|vio|vimos|conozco|conoces|conoce|conocí|tengo|tienes|tiene|quiero|quieres|quiere|compré|compro|compró|llamo|llamé|llamó|sé|sabes|sabe|hago|hace|hizo|hice|pongo|puse|necesito|busco|encontré|perdí|dejé|vendo|vendió|espero|invité|llev(?:o|as?|an|é|ó)|(?:llev|compr|cambi|prob)amos|(?:pon|hac|ten|quer|conoc|v)emos)(?!\p{L})/u;

/**
 * Builds the two pronoun rules for an article-like token. The first relies on the word in front:
 * in “no la veo” the text before the token ends in “no ”, which settles it unless a weekday
 * follows, so “no los lunes” keeps its article. The second needs no such word but a verb from
 * `KNOWN_VERB` behind: “la veo” fits, while “la venta” fails because “ve” is followed by another
 * letter. Forms that double as nouns must stay out of that list; “compro” is there but “compra” is
 * not, since “la compra” may be the shopping. The verbs match in lowercase, as that pattern has no
 * `i` flag.
 */
const objects = (token: string, meaning: Homograph['sense']): Homograph[] => [
  {
    token,
    after: /(?:^|[\s¿¡])(?:no|me|te|se|nos|os) $/i,
    before: /^ (?!lunes|martes|miércoles|jueves|viernes|sábado|domingo)/,
    sense: meaning,
  },
  { token, before: KNOWN_VERB, sense: meaning },
];

/**
 * Both “se” rules with this sense also set `word` to “le”, since “se” stands in for “le” before
 * these pronouns. The first reads the pronoun and then the verb: endings in “o”, “é” and “oy”
 * cover first-person forms, which cannot go with a reflexive “se”, so “se lo compro” and “se lo
 * doy” fit. “Se lo come” ends in “e” and “se lo comió” in “ó”, so neither does. Third-person forms
 * are let in one by one, such as “da” or “explica”; the closing lookahead turns away “explican”.
 * The second rule covers “doy” right after “se”, with just “Lo” in front.
 */
const TO_HIM = sense(
  'pron',
  '给他；给她；给您（在 lo、la、los、las 前）',
  'to him; to her; to you (before lo, la, los, las)',
);

/** Prepositions, pronouns and whatever else goes with other words. */
export const SMALL_WORDS: Homograph[] = [
  {
    token: 'a|a la|al|al la',
    before: /^ (?:día|semana|mes|año)(?! siguiente| que|\p{L})/u,
    word: 'a',
    sense: sense('prep', '每', 'per'),
  },
  {
    token: 'a|a la|al|al la',
    after: 'alérgic[oa]s?',
    word: 'a',
    sense: sense('prep', '（alérgico a）对……', '(alérgico a) to'),
  },
  {
    token: 'al|a la',
    after: '(?:llam|salud|visit|conoc|ayud|pregunt)…',
    word: 'a',
    sense: sense('prep', '（连着动词，不翻译）', '(belongs to the verb)'),
  },
  {
    token: 'al',
    before: 'bebé|niño|hijo|perro|gato|abuelo|profesor',
    word: 'a',
    sense: sense('prep', '（放在人前面，不翻译）；给；向', '(before a person); to'),
  },
  {
    token: 'al',
    after: 'j(?:ueg|ug)…',
    word: 'a',
    sense: sense('prep', '（jugar a）玩……', '(jugar a) tells the game'),
  },
  { token: 'al final', before: 'del?', sense: sense('phrase', '在……尽头；在……末尾', 'at the end') },
  { token: 'buenas', after: /^[^\p{L}]*$/u, before: /^[.,!]/, sense: sense('int', '你好', 'hi') },
  // “Como llovía, cogimos un taxi” gives a reason, “como pescado” tells of a meal.
  {
    token: 'como',
    after: /^$/,
    before:
      /^ (?:(?:hoy|ya) )?no \p{Ll}|^ (?:(?:hoy|ya|me|te|se|nos) )*(?:\p{Ll}+(?:ía|aba)[ns]?|es|está|estoy|soy|hay|hace|llueve|tengo)(?!\p{L})/u,
    sense: sense('conj', '因为', 'as; since'),
  },
  { token: 'como', after: 'trabaj…', sense: sense('conj', '作为；像', 'as; like') },
  { token: 'como', before: /^ siempre(?: ?[.,!?]|$)/, sense: sense('conj', '像；跟……一样', 'like; as') },
  // “Yo como una manzana” tells of a meal.
  {
    token: 'como',
    after:
      /(?<!(?:^|[\s¿¡])(?:yo|no|ya|y|me|hoy|solo|siempre|nunca|también|normalmente|mañana|mediodía|tarde|noche|días?|casa|veces),?) $/i,
    before: 'yo|tú|él|ella|un|una|siempre',
    sense: sense('conj', '像；跟……一样', 'like; as'),
  },
  { token: 'como', after: /(?:^|\s)tan(?:t[oa]s?)? (?:\S+ )?$/i, sense: sense('conj', '跟……一样', 'as') },
  {
    token: 'con',
    after: 'pag…|escrib…|cort…|com…|limpi…',
    before:
      /^ (?:(?:la|el|un|una) )?(?:tarjeta|dinero|billete|móvil|cuchillo|cuchara|palillos|bolígrafo|lápiz|agua|jabón)/,
    sense: WITH,
  },
  {
    token: 'con',
    before: '(?:(?:la|el|un) )?(?:tarjeta|palillos|tenedor|cuchara|bolígrafo|mano|plato|ordenador|harina)',
    sense: WITH,
  },
  {
    token: 'consigo',
    after: /(?:^|\s)(?:llev|tra)\p{L}+ (?:[^.!?]+ )?$/iu,
    sense: sense('pron', '随身', 'with oneself'),
  },
  {
    token: 'de|del',
    after: 'cerca|lejos',
    word: 'de',
    sense: sense('prep', '（cerca、lejos de）离……', 'from'),
  },
  {
    token: 'de|del',
    after:
      'antes|después|enfrente|delante|detrás|debajo|encima|ganas|encantad[oa]|cansad[oa]|acab…|trat…|dej…|acuerd…|acord…|olvid…',
    word: 'de',
    sense: sense('prep', '（连着前面的词，不翻译）', '(belongs to the word before)'),
  },
  {
    token: 'de',
    after: 'poco|kilos?|vasos?|botellas?|barras?|litros?|tazas?|copas?|gramos',
    sense: sense('prep', '（放在数量后面，不翻译）', '(after an amount)'),
  },
  {
    token: 'de|del',
    after: 'habl…',
    word: 'de',
    sense: sense('prep', '（hablar de）谈……', '(hablar de) about'),
  },
  {
    token: 'de',
    after: /(?:^|\s)(?<!(?:tienes?|el|un|hay) )cambi\p{L}+ $/iu,
    before: /^ \p{Ll}/u,
    sense: sense('prep', '（cambiar de）换……', '(cambiar de) tells what is changed'),
  },
  { token: 'de|del', after: 'miedo', word: 'de', sense: sense('prep', '（miedo de）怕……', '(miedo de) of') },
  { token: 'de', before: 'primero|segundo|postre', sense: COURSE },
  {
    token: 'de',
    after: /(?:^|\s)(?:ir|v[ao]y?|vas|vamos|vais|van|fu(?:i|e|iste|imos|eron)|ido|salir|sal\p{Ll}+) $/iu,
    before: 'compras|paseo|viaje|excursión|fiesta|copas|tapas',
    sense: sense('prep', '去（做什么，如 ir de compras）', '(to go) for; on'),
  },
  { token: 'de', after: 'hay', before: /^ (?:cena|comida|comer)/, sense: COURSE },
  {
    token: 'de|del',
    after: '(?:opin|piens)…',
    word: 'de',
    sense: sense('prep', '对……（怎么看）', 'of (when asking for opinions)'),
  },
  {
    token: 'de|del',
    after: 'depend…',
    word: 'de',
    sense: sense('prep', '（depender de）看……；取决于……', '(depender de) on'),
  },
  {
    token: 'de',
    before: /^ (?:\p{Ll}+ )(?:manera|forma|modo)(?!\p{L})/u,
    sense: sense('prep', '用……（方式）', 'in (a way)'),
  },
  {
    token: 'de',
    after: /(?<!(?:ropa|zapatos|camisa|bicicleta) )$/i,
    before: 'niñ[oa]|pequeñ[oa]|joven',
    sense: sense('prep', '……的时候（小时候）', 'as (a child)'),
  },
  {
    token: 'de',
    after: 'trabaj…',
    before: /^ \p{Ll}+(?:er[oa]|or[ao]?|ista|ic[oa]|nte)(?!\p{L})/u,
    sense: sense('prep', '当（做什么工作）', 'as (a job)'),
  },
  {
    token: 'derecho',
    after: 'sigue|siga|sigan|seguir|todo',
    sense: sense('adv', '一直（往前）', 'straight ahead'),
  },
  {
    token: 'el',
    after: /(?<!(?:^|[\s¡¿])(?:hasta|desde|para|de|a|entre|es) )$/i,
    before:
      /^ (?:(?:lun|mart|miércol|juev|viern)es|sábado|domingo|fin de semana)(?! (?:es|fue|será|y el) )(?!\p{L})/u,
    sense: sense('det', '在（星期几、周末）', 'on (a day); at (the weekend)'),
  },
  {
    token: 'los',
    after: /(?<!(?:^|\s)(?:todos|de|para|son|odio) )$/i,
    before: /^ (?:(?:lun|mart|miércol|juev|viern)es|sábados|domingos|fines de semana)(?! son )(?!\p{L})/u,
    sense: sense('det', '每（个星期几、周末）', 'every (day of the week, weekend)'),
  },
  {
    token: 'en',
    before: 'inglés|español|chino|francés|alemán|japonés|italiano|ruso',
    sense: sense('prep', '用（语言）', 'in (a language)'),
  },
  {
    token: 'en',
    before:
      /^ (?:un|una|dos|tres|cinco|diez|quince|veinte|media|pocos|unos|\d+) (?:\S+ )?(?:minutos?|horas?|días?|semanas?|meses|años?|rato)(?!\p{L})/u,
    sense: sense('prep', '（多久）以后；（多久）之内', 'after (some time); within'),
  },
  {
    token: 'en',
    before: 'azul|negro|blanco|rojo|verde|gris|amarillo|marrón|rosa|otro color|talla',
    sense: sense('prep', '（颜色、尺码）的', 'in (a color or size)'),
  },
  {
    token: 'en',
    after: /(?:^|\s)p(?:iens|ens)\p{L}+ (?:mucho )?$/iu,
    sense: sense('prep', '（pensar en）想着……', '(pensar en) of'),
  },
  { token: 'en', before: 'filetes|rodajas|trozos|dados', sense: sense('prep', '切成', 'cut into') },
  {
    token: 'hombre',
    after: /(?:^|[¡,.!?] ?)$/,
    before: /^[,!]/,
    sense: sense('int', '哎呀（惊喜、强调）', 'well!'),
  },
  ...objects('la', sense('pron', '她；它（宾语）', 'her; it')),
  ...objects('las', sense('pron', '她们；它们（宾语）', 'them')),
  // “Se lo come” eats it up, but “se lo doy” gives it to somebody.
  {
    token: 'se',
    before:
      /^ l[ao]s? (?:\p{Ll}+(?:[oé]|oy)|d(?:as?|amos|an|io|ieron|aré|iré|ije|ijo)|dic?es?|explic[aó]|regal[aó]|escrib(?:e|ió)|ense[ñn][aó])(?!\p{L})/u,
    word: 'le',
    sense: TO_HIM,
  },
  { token: 'se', after: /^Lo $/, before: /^ doy/, word: 'le', sense: TO_HIM },
  { token: 'llegar tarde', sense: sense('phrase', '迟到；晚点', 'to be late') },
  { token: 'lo', before: 'que', sense: sense('pron', '（lo que）……的（东西、事）', '(lo que) what') },
  {
    token: 'lo',
    before: 'más|mejor|peor|importante|bueno|malo|mismo|primero',
    sense: sense('det', '（lo + 形容词）……的事', '(lo + adjective) the … thing'),
  },
  ...objects('los', sense('pron', '他们；它们（宾语）', 'them')),
  { token: 'mucho', before: 'más', sense: sense('adv', '……得多', 'much') },
  {
    token: 'mucho|mucha',
    before: 'calor|frío|sol|viento|miedo|hambre|sed|sueño|prisa',
    word: 'mucho',
    sense: sense('adv', '很；非常', 'very; a lot of'),
  },
  {
    token: 'mucho',
    after:
      'siento|gust…|interesan?|duele|duelen|pesan?|llueve|lloviendo|sí,|quiero|alegro|encanta|importa|cambi…|gracias',
    sense: sense('adv', '非常；很', 'very much'),
  },
  {
    token: 'de nada',
    after: /(?:^|\s)(?:no|nunca) [^.!?]+$/i,
    word: 'nada',
    sense: sense('phrase', '什么也（不）', '(not) of anything'),
  },
  {
    token: 'para',
    before: 'hoy|mañana|(?:el|este) (?:lunes|martes|miércoles|jueves|viernes|sábado|domingo)|la semana',
    sense: sense('prep', '（在某个时间）用的', 'for (a time)'),
  },
  { token: 'para', before: TIME, sense: sense('prep', '（多久）的', 'for (so long)') },
  {
    token: 'para',
    after: 'car[oa]s?|difícil|fácil|grande|pequeñ[oa]|importante|demasiado',
    before: 'mí|ti|él|ella|usted|nosotros|ellos|una?|mi|l[oa]s',
    sense: sense('prep', '对……来说', 'as far as somebody is concerned'),
  },
  {
    token: 'para',
    after: 'autobús|bus|tren|metro|taxi|coche|no|siempre',
    before: 'aquí|ahí|allí|en|cerca|delante|de',
    word: 'parar',
  },
  {
    token: 'para',
    after: 'billetes?|autobús|bus|tren|avión|vuelo|me bajo|bajarme|salgo|salimos',
    before: /^ (?:\p{Lu}|(?:la|el) (?:calle|plaza|estación|centro|aeropuerto|playa)(?!\p{L}))/u,
    sense: sense('prep', '去（某地）；给', 'to (a place); for'),
  },
  { token: 'perdón', before: /^\?/, sense: sense('int', '什么？请再说一遍', 'pardon? say that again') },
  { token: 'por', before: 'semana|día|mes|año|persona|noche|hora', sense: sense('prep', '每', 'per') },
  {
    token: 'por',
    before: 'teléfono|correo|mensaje|internet|videollamada|WhatsApp',
    sense: sense('prep', '用；通过', 'by'),
  },
  { token: 'por', after: 'pregunt…', sense: sense('prep', '（preguntar por）问……', '(preguntar por) about') },
  {
    token: 'por',
    after: /¡$/,
    before: 'nosotr[oa]s|ti|ella|él|la salud|los novios',
    sense: sense('prep', '为……（干杯）', 'to (when drinking)'),
  },
  {
    token: 'por',
    after: '(?:pase|corr|camin|viaj|anda)…',
    before: /^ (?:el|l[oa]s?|una?|mi|tu) /,
    sense: sense('prep', '在……里（走动）；沿着', 'around; along'),
  },
  { token: 'por', after: 'gracias', sense: sense('prep', '（gracias por）谢谢……', '(gracias por) for') },
  {
    token: 'por',
    before: 'mí|ti|él|ella|usted|nosotr[oa]s|vosotr[oa]s|ell[oa]s',
    sense: sense('prep', '替；为了', 'for; instead of'),
  },
  {
    token: 'por',
    after: '(?:emp(?:iez|ez)|acab|termin)…',
    sense: sense('prep', '以……（开头、结尾）', 'with (what comes first or last)'),
  },
  // “Más caro que” compares.
  {
    token: 'que',
    after:
      /(?:(?:^|\s)(?:el|l[ao]s?|un[ao]?s?|del|al) (?:(?:mejor|peor|primera?|últim[oa]) )?(?:(?!más|menos|mayor|mejor)\p{Ll}+ )?|(?:^|\s)(?:personas?|hombre|mujer|líquido|comida|negra|tren|transporte|pez|blancos|conductor|gente|algo|alguien|nada|nadie) )$/iu,
    sense: sense('pron', '……的（人、东西）', 'who; which'),
  },
  { token: 'qué', after: /¡[^!?¿]*$/, sense: sense('adv', '多么；真', 'how; what a') },
  {
    token: 'todo|toda',
    before: /^ (?:el|la|mi|tu|su|un|una|este|esta) /,
    word: 'todo',
    sense: sense('det', '整个', 'the whole'),
  },
  {
    token: 'todos',
    after: 'a',
    before: /^(?! l[oa]s| mis| sus)/,
    sense: sense('pron', '大家；所有人', 'everybody'),
  },
  { token: 'una', after: 'la', sense: sense('num', '一（点）', 'one (o’clock)') },
  {
    token: 'uno',
    before: /^(?: (?:se|no|tiene|puede|sabe|saca|paga) |;)/,
    sense: sense('pron', '一个人；自己', 'one; somebody'),
  },
  { token: 'vaya', before: /^ ?!/, sense: sense('int', '哎呀；真是的', 'oh dear') },
  { token: 'ya', before: 'no', sense: sense('adv', '（ya no）不再', '(ya no) no longer') },
  { token: 'ya', before: /^, (?:pero|ya)/, sense: sense('int', '是啊；我知道', 'I know') },
];
