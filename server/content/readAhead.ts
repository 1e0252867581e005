import { setTimeout as pause } from 'node:timers/promises';
import type { LanguageCode } from '../../src/core/language';
import { booksOf } from './books';
import { findWords } from './findWords';
import { heardWords } from './heardWords';
import { wordOfForm } from './knownForms';
import { knownJyutping } from './knownJyutping';
import { lessonWords } from './lessonWords';
import type { Reader } from './reader';
import { untaughtEntries } from './sentenceWords';
import { namesOf } from './spellings';

/** Words whose names are made in one step. */
const AT_ONCE = 200;

/** Makes what the first search in a language needs, a step at a time. */
function* stepsFor(reader: Reader): Generator<unknown> {
  const { language } = reader;
  const taught = booksOf(language).flatMap(({ words }) => [...words.values()]);
  yield lessonWords(language);
  if (language === 'yue') yield knownJyutping();
  const entries = [...taught, ...untaughtEntries(language)];
  for (const [i, entry] of entries.entries()) {
    namesOf(entry, language, 'typed');
    if (i % AT_ONCE === 0) yield i;
  }
  yield wordOfForm(language, 'a');
  yield wordOfForm('en', 'a');
  yield heardWords(language, 'a');
  // Whatever is left is small, and made by a search that takes every way since it finds nothing.
  yield findWords(reader, 'qqq');
}

const begun = new Set<LanguageCode>();

/** Gets a language ready for whoever has opened the search and will type soon. Others are served between the steps. */
export async function readAhead(reader: Reader): Promise<void> {
  if (begun.has(reader.language)) return;
  begun.add(reader.language);
  for (const _ of stepsFor(reader)) await pause(5);
}
