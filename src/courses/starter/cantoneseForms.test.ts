import { expect, test } from 'vitest';
import { inCantoneseForm } from './cantoneseForms';

const lesson = {
  title: { zh: '坐车', en: 'By bus' },
  explanation: { zh: '“係”就是“是”。', en: '係 means “to be”.' },
  studyItems: [
    {
      front: '巴士',
      keyFront: '巴士',
      speakText: '巴士',
      reading: 'baa1 si2',
      cantonese: { hans: '巴士', gz: { hant: '公交車', hans: '公交车', jyutping: 'gung1 gaau1 ce1' } },
    },
  ],
  dialogue: [{ speaker: '小麗', target: '我係小麗。', cantonese: { hans: '我系小丽。' } }],
  questions: [{ options: ['我係小麗。', '巴士'], answer: 0 }],
};

test.each([
  ['hant', 'hk', '巴士', '巴士', 'baa1 si2', '小麗', '我係小麗。'],
  ['hans', 'hk', '巴士', '巴士', 'baa1 si2', '小丽', '我系小丽。'],
  ['hant', 'gz', '公交車', '公交車', 'gung1 gaau1 ce1', '小麗', '我係小麗。'],
  ['hans', 'gz', '公交车', '公交車', 'gung1 gaau1 ce1', '小丽', '我系小丽。'],
] as const)(
  'in %s as in %s a lesson shows %s, and reviews stay under one name',
  (script, dialect, ...shown) => {
    const [front, speakText, reading, speaker, target] = shown;
    expect(inCantoneseForm(lesson, { script, dialect })).toEqual({
      title: lesson.title,
      explanation: script === 'hant' ? lesson.explanation : { zh: '“系”就是“是”。', en: '系 means “to be”.' },
      studyItems: [{ front, keyFront: '巴士', speakText, reading }],
      dialogue: [{ speaker, target }],
      questions: [{ options: [target, '巴士'], answer: 0 }],
    });
  },
);
