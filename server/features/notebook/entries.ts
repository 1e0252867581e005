import type { Pagination } from '../../../src/core/records/customBook';
import type { NotebookEntry } from '../../../src/core/records/notebook';
import type { Call } from '../../call';
import { entryOf } from '../../content/entries';
import { listedWord, textsOfWord } from '../../content/listedWord';
import { pageOf, searched } from '../../lists';
import { save } from '../../records';
import { Refusal } from '../../refusal';
import { type Note, notebook } from '../../study/notebook';

const LONGEST_NOTE = 500;

function toEntry(call: Call, [id, note]: [string, Note]): NotebookEntry {
  const { contentType, wordId, content, userNote, createdAt, updatedAt } = note;
  const word = wordId ? entryOf(call.language, wordId) : undefined;
  return {
    id,
    contentType,
    content,
    wordId,
    wordInfo: word && listedWord(word, call),
    userNote,
    createdAt: new Date(createdAt).toISOString(),
    updatedAt: new Date(updatedAt).toISOString(),
  };
}

const entriesOf = (call: Call): NotebookEntry[] =>
  notebook(call.learner.id)
    .all()
    .filter(([, { language }]) => language === call.language)
    .reverse()
    .sort(([, a], [, b]) => b.createdAt - a.createdAt)
    .map((entry) => toEntry(call, entry));

/** The two kinds that the learner sees as one. */
const isOfType = (type: string | undefined, { contentType }: NotebookEntry) =>
  !type || contentType === type || (type === 'grammar' && contentType === 'relatedGrammar');

export function list(call: Call): { entries: NotebookEntry[]; pagination: Pagination } {
  const { input } = call;
  const type = input.maybeText('contentType');
  const found = searched(
    entriesOf(call).filter((entry) => isOfType(type, entry)),
    input.maybeText('search'),
    ({ wordId, userNote }) => {
      const word = wordId ? entryOf(call.language, wordId) : undefined;
      return word ? [userNote, ...textsOfWord(word, call)] : [userNote];
    },
  );
  const { items, totalPages } = pageOf(found, input, 12);
  return { entries: items, pagination: { total: found.length, totalPages } };
}

export const ofWord = (call: Call): NotebookEntry[] =>
  entriesOf(call).filter(({ wordId }) => wordId === call.input.text('wordId'));

function noteIn({ learner, input }: Call): [id: string, note: Note] {
  const id = input.text('id');
  const note = notebook(learner.id).get(id);
  if (!note) throw new Refusal(404, { zh: '找不到这条笔记', en: 'We can’t find this note' });
  return [id, note];
}

export function changeNote(call: Call): NotebookEntry {
  const [id, note] = noteIn(call);
  const userNote = call.input.maybeWritten('userNote', LONGEST_NOTE) ?? '';
  const changed = { ...note, userNote, updatedAt: call.now };
  save(notebook(call.learner.id).put(id, changed));
  return toEntry(call, [id, changed]);
}

export function remove(call: Call): void {
  const [id] = noteIn(call);
  save(notebook(call.learner.id).drop(id));
}
