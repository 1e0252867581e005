import type { Bilingual } from '../../data/schema';

/** A name, and what stands below it. */
export type Named = [name: Bilingual, about: Bilingual];

interface Preview {
  categories: [id: string, ...Named][];
  topics: Named[];
}

const named = (zh: string, en: string, aboutZh: string, aboutEn: string): Named => [
  { zh, en },
  { zh: aboutZh, en: aboutEn },
];

/** By language: three levels, and the topics that each of them has. */
export const previews = {
  kr: {
    categories: [
      [
        'gc_kr_t1',
        ...named(
          'TOPIK I 初级',
          'TOPIK I Beginner',
          '日常会话需要的基本句型。',
          'The basic patterns of everyday talk.',
        ),
      ],
      [
        'gc_kr_t2',
        ...named(
          'TOPIK II 中级',
          'TOPIK II Intermediate',
          '说理由、推测、转述，让句子更细致。',
          'Give reasons, guess and report, in finer sentences.',
        ),
      ],
      [
        'gc_kr_t3',
        ...named(
          'TOPIK II 高级',
          'TOPIK II Advanced',
          '书面语和正式场合的句型。',
          'Patterns for writing and formal talk.',
        ),
      ],
    ],
    topics: [
      named(
        '句子骨架',
        'The sentence frame',
        '语序、是、有，以及怎么提问。',
        'Word order, to be, to have, and how to ask.',
      ),
      named(
        '主语、话题和宾语',
        'Subject, topic and object',
        '이/가、은/는、을/를 各管什么。',
        'What 이/가, 은/는 and 을/를 each do.',
      ),
      named(
        '数字和时间',
        'Numbers and time',
        '两套数字、量词和几点。',
        'Two sets of numbers, counters and the clock.',
      ),
    ],
  },
  ja: {
    categories: [
      [
        'gc_ja_n5',
        ...named('JLPT N5', 'JLPT N5', '最基本的句型和助词。', 'The most basic patterns and particles.'),
      ],
      [
        'gc_ja_n4',
        ...named('JLPT N4', 'JLPT N4', '日常会话里的变形和句型。', 'Forms and patterns of everyday talk.'),
      ],
      ['gc_ja_n3', ...named('JLPT N3', 'JLPT N3', '说清条件、原因和语气。', 'Conditions, reasons and tone.')],
    ],
    topics: [
      named(
        'です 和指示词',
        'です and pointing words',
        '说“是”和“不是”，指出这个和那个。',
        'Say what something is, and point at it.',
      ),
      named('助词', 'Particles', 'は、が、を、に 各管什么。', 'What は, が, を and に each do.'),
      named('て 形', 'The て form', '请求、正在做、可以做。', 'Requests, what is going on, what is allowed.'),
    ],
  },
  th: {
    categories: [
      [
        'gc_th_01',
        ...named(
          '基础句型',
          'Basic sentences',
          '语序、是、不和提问。',
          'Word order, to be, not, and questions.',
        ),
      ],
      [
        'gc_th_02',
        ...named(
          '时间和状态',
          'Time and states',
          '正在、已经、将要和去过。',
          'Doing now, already, will, and ever.',
        ),
      ],
      [
        'gc_th_03',
        ...named(
          '数量和比较',
          'Amounts and comparing',
          '量词、比较、能和必须。',
          'Counters, comparing, can and must.',
        ),
      ],
    ],
    topics: [
      named('语序和“是”', 'Word order and “to be”', 'เป็น 和 คือ 的不同。', 'How เป็น and คือ differ.'),
      named('否定和提问', 'Not, and questions', 'ไม่ 和 ไหม 放在哪里。', 'Where ไม่ and ไหม stand.'),
      named('礼貌语尾', 'Polite endings', '什么时候说 ครับ 和 ค่ะ。', 'When to say ครับ and ค่ะ.'),
    ],
  },
  es: {
    categories: [
      [
        'gc_es_nominals',
        ...named('名词和形容词', 'Nouns and adjectives', '阴阳性和单复数。', 'Gender and number.'),
      ],
      [
        'gc_es_copulas',
        ...named('ser 和 estar', 'ser and estar', '两个“是”各用在哪里。', 'Where each “to be” belongs.'),
      ],
      [
        'gc_es_present',
        ...named('现在时', 'The present tense', '规则和不规则动词。', 'Regular and irregular verbs.'),
      ],
    ],
    topics: [
      named('阴性和阳性', 'Gender', '名词的词尾和冠词。', 'Endings of nouns, and their articles.'),
      named('ser 和 estar', 'ser and estar', '身份和状态。', 'What somebody is, and how they are.'),
      named('动词变位', 'Verb forms', '-ar、-er 和 -ir 动词。', 'Verbs in -ar, -er and -ir.'),
    ],
  },
  yue: {
    categories: [
      ['gc_yue_01', ...named('基础句型', 'Basic sentences', '係、唔、有和冇。', '係, 唔, 有 and 冇.')],
      ['gc_yue_02', ...named('动作和时间', 'Actions and time', '咗、緊、過和住。', '咗, 緊, 過 and 住.')],
      [
        'gc_yue_03',
        ...named(
          '提问和语气',
          'Questions and tone',
          '点样问，句尾加什么。',
          'How to ask, and what ends a sentence.',
        ),
      ],
    ],
    topics: [
      named('係和唔', '係 and 唔', '说“是”和“不”。', 'Say “to be” and “not”.'),
      named('有、冇和喺', '有, 冇 and 喺', '说有没有、在哪里。', 'Say what there is, and where.'),
      named('嘅的用法', 'How to use 嘅', '说明是谁的、什么样的。', 'Say whose it is, and what kind.'),
    ],
  },
  en: {
    categories: [
      [
        'gc_en_gaokao',
        ...named(
          '高考语法',
          'College entrance exam',
          '高中要掌握的核心语法。',
          'The core grammar of high school.',
        ),
      ],
      [
        'gc_en_cet4',
        ...named('四级语法', 'CET-4', '大学英语四级的常用结构。', 'Common structures of the CET-4.'),
      ],
      [
        'gc_en_cet6',
        ...named('六级语法', 'CET-6', '更长、更准确的句子。', 'Longer and more exact sentences.'),
      ],
    ],
    topics: [
      named(
        'be 动词和句型',
        '“be” and sentence patterns',
        '一个句子需要哪些成分。',
        'What a sentence needs.',
      ),
      named('时态', 'Tenses', '现在、过去和将来。', 'Present, past and future.'),
      named('从句', 'Clauses', '把两个想法连成一句。', 'Join two ideas in one sentence.'),
    ],
  },
} satisfies Record<string, Preview>;
