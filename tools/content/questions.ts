import type { Complain } from './kind';

export interface Choice {
  options: readonly unknown[];
  answer: number;
}

/** What is wrong with one question, whatever it asks. */
export function questionFaults({ options, answer }: Choice): [field: string, what: string][] {
  const faults: [string, string][] = [];
  if (!options[answer]) faults.push(['answer', 'names no option']);
  const texts = options.map((option) => JSON.stringify(option));
  if (new Set(texts).size < texts.length) faults.push(['options', 'hold one twice']);
  return faults;
}

/** Who finds the first answers of a quiz would find the others without reading them. */
export const isOnePlace = (questions: readonly Choice[]): boolean =>
  questions.length > 2 && new Set(questions.map(({ answer }) => answer)).size === 1;
export const ONE_PLACE = 'has all answers in one place';

/** Whoever always taps the same place must not pass. */
export function checkPlaces(questions: readonly Choice[], complain: Complain, file = 'course'): void {
  const answers = questions.map(({ answer }) => answer);
  for (const place of new Set(answers)) {
    const count = answers.filter((answer) => answer === place).length;
    if (answers.length > 9 && count > answers.length / 2) {
      complain(file, '', `${count} of ${answers.length} right options stand at place ${place}`);
    }
  }
}
