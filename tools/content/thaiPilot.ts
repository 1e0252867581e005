/*
 * Checks the Thai pilot, a file that may be absent, and reports its faults under 'pilot'. It goes
 * from ids over references and word rows to the questions, which are reshaped so that the shared
 * question checks can read them.
 */
import type { ThaiPilotFile } from '../../src/data/thaiPilotFile';
import type { AnyCourse, Complain } from './kind';
import { checkPlaces, questionFaults } from './questions';
import { rowFaults } from './rows';

/** The answers of the diagnostic are kept under this name, beside those of the units. */
const DIAGNOSTICS = 'diagnostics';

/** Completed units and answered questions stand in one list, so their ids must all differ. */
export function checkThaiPilot({ files, language }: AnyCourse<unknown>, complain: Complain): void {
  const pilot = files.pilot as ThaiPilotFile | undefined;
  if (!pilot) return;
  const { textbookUnits, conversationUnits, diagnostics, sourceReferences } = pilot;
  const units = [...textbookUnits, ...conversationUnits];
  // DIAGNOSTICS leads the list, so a unit or diagnostic question that takes that name is reported
  // too.
  const ids = [DIAGNOSTICS, ...units.map(({ id }) => id), ...diagnostics.map(({ id }) => id)];
  // indexOf finds the first place, so an id is reported once for each repeat: three uses give two
  // complaints.
  for (const id of ids.filter((id, i) => ids.indexOf(id) !== i)) complain('pilot', id, 'is named twice');
  for (const { id, sourceID } of units) {
    if (!sourceReferences.some((one) => one.id === sourceID))
      complain('pilot', `${id} sourceID`, 'is no reference');
  }
  for (const { id, lines } of conversationUnits) {
    for (const { text, words } of lines) {
      for (const fault of rowFaults([text], words, language)) complain('pilot', id, fault);
    }
  }
  for (const questions of [...units.map((unit) => unit.questions), diagnostics]) {
    // The shared checks take the answer as an index, so answerID c among a, b, c becomes 2; an id
    // that matches no option becomes -1.
    const asked = questions.map(({ id, options, answerID }) => ({
      id,
      options: options.map(({ text }) => text),
      answer: options.findIndex((option) => option.id === answerID),
    }));
    for (const question of asked) {
      for (const [field, what] of questionFaults(question))
        complain('pilot', `${question.id} ${field}`, what);
    }
    checkPlaces(asked, complain, 'pilot');
  }
}
