import type { Translate } from '../../i18n/uiLocale';

interface Option {
  text: string;
  isRight: boolean;
  isChosen: boolean;
  /** The options show what was right. */
  isAnswered: boolean;
}

/** What an option is called. Once it is marked as right or wrong, its name says so, for whoever cannot see the mark. */
export function optionName(t: Translate, { text, isRight, isChosen, isAnswered }: Option): string {
  if (!isAnswered || !(isRight || isChosen)) return text;
  return `${text}, ${t(isRight ? 'academy.rightOption' : 'academy.wrongOption')}`;
}

/** An explanation that begins with the verdict. */
export const explained = (t: Translate, isRight: boolean, why: string): string =>
  t(isRight ? 'academy.rightBecause' : 'academy.wrongBecause', { why });
