import { type Homograph, sense } from './homograph';

/** How long something lasts: dos horas, mucho tiempo. “Hace buen tiempo” and “todos los días” tell no length. */
const TIME = new RegExp(
  `^ (?:(?:ya|casi|solo|más de|menos de) )?(?:${[
    '\\d+|un[oa]?s?|dos|tres|cuatro|cinco|seis|siete|ocho|nueve|diez|once|doce|quince|veinte|treinta',
    'much[oa]s?|poc[oa]s?|vari[oa]s|algun[oa]s|tant[oa]s?|bastantes?|medi[oa]|cuánt[oa]s?',
  ].join('|')}) (?:\\S+ )?(?:años?|mes(?:es)?|semanas?|días?|horas?|minutos?|tiempo|rato|siglos?)(?!\\p{L})`,
  'u',
);

const INFINITIVE = /^ \p{Ll}+[aeií]r(?:me|te|se|l[aeo]s?|nos)?(?!\p{L})/u;

/** What stands before a noun: un cuento, but te cuento. */
const NOUN = /(?:^|\s)(?:un|el|del?|este|ese|mi|tu|su|buen|otro|como) $/i;

export const SPANISH_HOMOGRAPHS: Homograph[] = [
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
    after: /(?:^|\s)(?:me|te|le|nos|os|les) $/i,
    before: /^ (?:muy )?(?:bien|mal|mejor|fatal)(?!\p{L})/u,
    word: 'venir',
    sense: sense('v', '（时间）合适', 'to suit'),
  },
  { token: 'vaya', before: /^ ?!/, word: 'vaya', sense: sense('int', '哎呀；真是的', 'oh dear') },
  { token: 'cenas', word: 'cenar' },
  { token: 'cocinas', word: 'cocinar' },
  { token: 'entre', before: /^[,.!]/, word: 'entrar' },
  { token: 'bajo', before: /^ (?:en|al?) /, word: 'bajar' },
  { token: 'baja', before: /^ (?:en|al?|el|las?|los) /, word: 'bajar' },
  {
    token: 'bajo',
    before: /^ (?:el|las?|los|una?) /,
    word: 'bajo',
    sense: sense('prep', '在……下面', 'under'),
  },
  { token: 'suelo', before: INFINITIVE, word: 'soler' },
  { token: 'corta', before: /^ (?:el|la|los|las|un|una)(?!\p{L})/u, word: 'cortar' },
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
    sense: sense('v', '已经（多久）', 'to have been (for some time)'),
  },
  {
    token: 'hace',
    before: TIME,
    word: 'hacer',
    sense: sense('v', '（多久）以前；已经（多久）', '(some time) ago; for (some time)'),
  },
  {
    token: /^(?:voy|vas|va|vamos|vais|van|iba|iban)$/i,
    before: new RegExp(`^ a${INFINITIVE.source.slice(1)}`, 'u'),
    word: 'ir',
    sense: sense('v', '（ir a + 动词）要；去（做）', '(ir a + verb) going to'),
  },
  {
    token: 'cuenta',
    before: /^ (?:(?:una|un|la|el|muchas|muchos) )?(?:historias?|chistes?|cuentos?|que)(?!\p{L})/u,
    word: 'contar',
    sense: sense('v', '讲；讲述', 'to tell'),
  },
];
