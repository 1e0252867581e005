import type { Translate } from '../../i18n/uiLocale';

/** An explanation that begins with the verdict. */
export const explained = (t: Translate, isRight: boolean, why: string): string =>
  t(isRight ? 'academy.rightBecause' : 'academy.wrongBecause', { why });
