import wordClasses from '../../src/data/wordClasses.json';
import { list, matching, number, oneOf, record, text } from './schema';

const both = record({ zh: text, en: text });
const wordClass = oneOf(...Object.keys(wordClasses));

const exampleWord = record({
  token: text,
  term: text,
  meaning: both,
  'reading?': text,
  'class?': wordClass,
  'note?': both,
});

const example = record({
  text,
  meaning: both,
  'words?': list(exampleWord),
  'cantonese?': record({ hans: text, 'gz?': record({ hant: text, hans: text }) }),
});

const sense = record({
  class: wordClass,
  meaning: both,
  'note?': both,
  'definition?': text,
  examples: list(example, 1),
  'patterns?': list(record({ pattern: text, meaning: both, example: text, exampleMeaning: both })),
  'confusions?': list(
    record({ word: text, 'reading?': text, difference: both, 'here?': text, 'there?': text }),
  ),
  'etymology?': record({
    'origin?': both,
    'evolution?': both,
    'parts?': list(record({ part: text, type: text, meaning: both })),
    'culture?': both,
  }),
  'related?': record({
    'synonyms?': list(
      record({ word: text, 'reading?': text, nuance: both, 'example?': text, 'similarity?': number }),
    ),
    'antonyms?': list(record({ word: text, 'reading?': text, 'example?': text })),
    'hypernym?': text,
    'hyponyms?': list(text),
    'others?': list(record({ word: text, 'reading?': text, relation: both })),
  }),
  'usage?': record({
    'register?': text,
    'gender?': text,
    'mistakes?': list(record({ mistake: text, correction: text, explanation: both })),
    'honorific?': record({ 'humble?': text, 'polite?': text, 'respectful?': text }),
    'particles?': list(record({ particle: text, usage: both, 'example?': text, 'exampleMeaning?': both })),
    'spokenWritten?': record({ 'spoken?': text, 'written?': text, difference: both }),
  }),
  'aids?': record({
    'level?': text,
    'rank?': number,
    'difficulty?': number,
    'image?': both,
    'scenes?': list(both),
    'pronunciation?': list(record({ tip: both, 'point?': text, 'error?': both, 'from?': text, 'to?': text })),
  }),
});

const word = record({
  id: matching(/^[a-z0-9]{10}$/i, 'ten letters and digits'),
  word: text,
  reading: text,
  'kana?': text,
  'phonetic?': text,
  'cantonese?': record({ hans: text, 'gz?': record({ hant: text, hans: text, jyutping: text }) }),
  'spanish?': record({ ipa: text, 'gender?': oneOf('m', 'f', 'mf', 'none'), 'lemma?': text }),
  'accent?': list(number, 1),
  'conjugation?': oneOf('godan', 'ichidan', 'suru', 'kuru', 'i-adj', 'na-adj'),
  'syllables?': list(
    record({ text, reading: text, tone: oneOf('mid', 'low', 'falling', 'high', 'rising') }),
    2,
  ),
  'classifiers?': list(record({ word: text, reading: text, meaning: both }), 1),
  tip: both,
  senses: list(sense, 1),
  'words?': list(exampleWord, 1),
  'collocations?': list(
    record({ pattern: text, meaning: both, 'example?': text, 'exampleMeaning?': both, 'type?': text }),
  ),
  'derivatives?': list(
    record({ word: text, class: wordClass, meaning: both, 'example?': text, 'exampleMeaning?': both }),
  ),
  'grammar?': list(
    record({
      title: both,
      explanation: both,
      'structure?': text,
      examples: list(record({ text, meaning: both })),
    }),
  ),
  'scenes?': list(record({ label: both, type: text, text, meaning: both, 'explanation?': both })),
});

const themeId = matching(/^[a-z0-9]+(_[a-z0-9]+)*$/, 'small letters, its words joined by "_"');

export const themeFile = record({ id: themeId, title: both, words: list(word, 1) });

export const bookFile = record({
  bookId: matching(/^[a-z0-9]+$/i, 'letters and digits'),
  contentVersion: matching(/^\d{4}-\d\d-\d\d\.\d+$/, 'a date with a serial number, like 2026-09-17.1'),
  name: both,
  description: both,
  themes: list(text, 1),
});
