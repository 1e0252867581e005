/*
 * Tells apart Spanish words that are spelled alike by the text around them: `after` tests what
 * stands in front of the token, up to and including the space, and `before` tests what follows it.
 * A fitting rule gives a sense, or names another entry with `word`, as “recibo el” leads to
 * “recibir”. Order matters where two rules fit: “la prueba de” also meets the later verb rule for
 * “prueba”, so the noun has to come first. “De primero,” is kept from “first” by the lookbehind
 * and reaches “first course” instead.
 */
import { ENDS, type Homograph, sense } from '../homograph';

/** What stands before a noun: un cuento, but te cuento. */
const NOUN = /(?:^|\s)(?:un|el|del?|este|ese|mi|tu|su|buen|otro|como) $/i;

/**
 * Two “solo” rules share this: “café solo” fits by what precedes, “solo o con leche” by what
 * follows. They stand ahead of the “alone” rule that takes any lowercase word in front, whose
 * `(?!café)` keeps the coffee out as well.
 */
const BLACK = sense('adj', '不加奶的', 'without milk');
/**
 * Given after words such as “la” or “mi”, and also when nothing stands on either side. Inside a
 * sentence without such a word in front, “cocina” gets no noun sense here.
 */
const KITCHEN = sense('n', '厨房', 'kitchen');
/**
 * “El camino” fits by the word in front; “camino de ” and “camino con casas” fit by what follows,
 * even without an article.
 */
const WAY = sense('n', '路', 'way; path');

/** Nouns, adjectives and numbers. */
export const NOUNS: Homograph[] = [
  { token: 'ayuda', after: 'tu|su|la|mi|vuestra|de|pedir|necesit…|con', sense: sense('n', '帮助', 'help') },
  { token: 'cambio', after: 'tienes?|el|un|hay|de', sense: sense('n', '零钱；变化', 'change') },
  { token: 'camino', after: 'el|un|del|al|este|de|buen', sense: WAY },
  { token: 'camino', before: /^ (?:con casas|de )/, sense: WAY },
  { token: /^China$/, word: 'China' },
  {
    token: 'claro',
    after: 've[os]?|est[áa]|muy|más|azul|verde|gris|marrón|rosa|color',
    sense: sense('adj', '清楚；浅色', 'clear; light'),
  },
  { token: 'cocina', after: 'la|una|mi|tu|su|esta|de', sense: KITCHEN },
  { token: 'cocina', after: /^$/, before: /^$/, sense: KITCHEN },
  { token: 'cuento', after: NOUN, sense: sense('n', '故事', 'story') },
  { token: 'educación', after: 'con', sense: sense('n', '礼貌', 'politeness') },
  {
    token: 'español|españoles',
    after: 'soy|eres|es|somos|son',
    word: 'español',
    sense: sense('adj', '西班牙人；西班牙的', 'Spanish'),
  },
  { token: 'estado', after: /^$|(?:^|\s)(?:el|un|su|buen|mal) $/i, sense: sense('n', '状态；国家', 'state') },
  {
    token: 'hecho|hechos|hecha|hechas',
    after: 'poco|muy|más|menos',
    word: 'hecho',
    sense: sense('adj', '（煎、烤）熟的', 'cooked; done'),
  },
  { token: 'lista', after: 'la|una|esta|mi|tu|su|de', sense: sense('n', '单子；名单', 'list') },
  { token: 'mañana', after: 'la|esta|toda la', sense: sense('n', '早上；上午', 'morning') },
  { token: 'primero', after: /(?<!\bde )$/i, before: /^,/, sense: sense('adv', '先', 'first') },
  { token: 'primero', after: /^$/, before: /^ (?!de )\p{Ll}/u, sense: sense('adv', '先', 'first') },
  { token: 'primero', after: 'de', sense: sense('n', '第一道菜', 'first course') },
  { token: 'prueba', after: 'un[ao]|la|esta|de|mi|otra', sense: sense('n', '测验；证据', 'test; proof') },
  { token: 'prueba', before: /^ \p{L}/u, word: 'probar' },
  {
    token: 'razón',
    after: /(?:^|[\s¡¿])ti?en\S+ (?:toda la |mucha )?$/i,
    sense: sense('n', '（tener razón）说得对', '(tener razón) to be right'),
  },

  { token: 'recibo', before: 'el|l[oa]s?|una?|mi|tu|much[oa]s?', word: 'recibir' },

  {
    token: 'saludo',
    after: /^$|(?:^|\s)(?:un|el) $/i,
    before: /^(?:$| de | cordial|,)/,
    sense: sense('n', '问候', 'greeting'),
  },
  { token: 'segundo', after: 'de', sense: sense('n', '第二道菜；主菜', 'second course') },
  { token: 'seguro', after: 'el|un|del|mi|tu|su', sense: sense('n', '保险', 'insurance') },
  {
    token: 'solo|sola',
    after: 'est(?:oy|ás?)|viv[oe]s?|viaj(?:o|as?)|me siento',
    word: 'solo',
    sense: sense('adj', '独自；一个人', 'alone'),
  },

  { token: 'solo', after: 'café|con leche o', sense: BLACK },
  { token: 'solo', before: 'o con leche', sense: BLACK },
  {
    token: 'solo',
    after: /^[^\p{L}]*$/u,
    before: /^[,.]/,
    sense: sense('adj', '（咖啡）不加奶的；一个人', 'without milk (coffee); alone'),
  },
  {
    token: 'solo',
    after: /(?:^|\s)(?!café)\p{Ll}+ $/u,
    before: /^[.,!?]/,
    sense: sense('adj', '独自；一个人', 'alone'),
  },
  {
    token: 'tío',
    after: /, $/,
    before: ENDS,
    sense: sense('n', '哥们儿（口语）；叔叔', 'mate (informal); uncle'),
  },
  {
    token: 'trabajo',
    after: 'un|del?|al|mi|tu|su|este|ese|buen|mucho|poco|otro|sin|hay|tengo|tienes|tiene|busc…',
    sense: sense('n', '工作', 'work; job'),
  },
];
