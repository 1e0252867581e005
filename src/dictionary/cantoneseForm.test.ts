import { expect, test } from 'vitest';
import type { WordEntry } from '../data/wordFile';
import { cantoneseForm } from './cantoneseForm';
import { wordKnowledge } from './knowledge/wordKnowledge';
import { planWord } from './wordBook';

const both = (zh: string) => ({ zh, en: zh });

const entry: WordEntry = {
  id: 'yuest05002',
  word: '麵',
  reading: 'min6',
  cantonese: { hans: '面' },
  tip: both('繁体的“麵”左边是麦。'),
  senses: [
    {
      class: 'n',
      meaning: both('面条'),
      definition: '長長條，放喺湯度食。',
      examples: [{ text: '呢度有麵。', meaning: both('这里有面。'), cantonese: { hans: '呢度有面。' } }],
      patterns: [
        {
          pattern: '碗 + 麵',
          meaning: both('碗面'),
          example: '碗麵好鹹。',
          exampleMeaning: both('面很咸。'),
        },
      ],
      confusions: [{ word: '飯', difference: both('不是“飯”'), here: '我食麵。', there: '我食飯。' }],
      related: { others: [{ word: '雲吞', relation: both('常放在一起') }] },
    },
  ],
  collocations: [{ pattern: '炒麵', meaning: both('炒面') }],
  derivatives: [{ word: '麵包舖', class: 'n', meaning: both('面包店') }],
  grammar: [
    {
      title: both('量词'),
      explanation: both('“碗”'),
      examples: [{ text: '兩碗麵。', meaning: both('两碗面。') }],
    },
  ],
  scenes: [{ label: both('点菜'), type: 'restaurant', text: '唔該，要麵。', meaning: both('要面。') }],
};

test.each([
  [
    'hant',
    '長長條',
    '呢度有麵。',
    '碗麵好鹹。',
    '不是“飯”',
    '雲吞',
    '炒麵',
    '麵包舖',
    '兩碗麵。',
    '唔該，要麵。',
  ],
  [
    'hans',
    '长长条',
    '呢度有面。',
    '碗面好咸。',
    '不是“饭”',
    '云吞',
    '炒面',
    '面包铺',
    '两碗面。',
    '唔该，要面。',
  ],
] as const)(
  'in %s all texts of a word are written alike, and may be pressed',
  (script, definition, ...texts) => {
    const shown = planWord(cantoneseForm(entry, { script, dialect: 'gz' }), 'yue', 'zh-CN');
    const [sense] = shown.classes ?? [];
    expect(sense?.explanation).toContain(definition);
    expect([
      sense?.examples?.[0]?.sentence,
      sense?.grammarPatterns?.[0]?.example,
      sense?.confusionPoints?.[0]?.difference,
      sense?.llmSemanticNetwork?.relatedWords?.[0]?.word,
      shown.llmCollocations?.[0]?.pattern,
      shown.llmDerivatives?.[0]?.word,
      shown.llmRelatedGrammar?.[0]?.examples?.[0]?.sentence,
      shown.llmContext?.scenarios?.[0]?.sentence,
    ]).toEqual(texts);
    // It is about the Traditional character.
    expect(shown.memoryTip).toBe(entry.tip.zh);

    const { explain } = wordKnowledge('yue', [entry], [], []);
    const meant = texts.slice(4, 6).map((text) => explain(text, text)?.meanings[0]?.zh);
    expect(meant).toEqual(['炒面', '面包店']);
  },
);
