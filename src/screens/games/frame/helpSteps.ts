import type { MessageKey } from '../../../i18n/messages';
import type { Translate } from '../../../i18n/uiLocale';
import type { GameHelpStep } from './gameRecords';

type Step = { [Key in MessageKey]: `${Key}Detail` extends MessageKey ? Key : never }[MessageKey];

/** The key of each step's detail is that of its title with "Detail" at the end. */
export const helpSteps = (t: Translate, steps: Step[]): GameHelpStep[] =>
  steps.map((title, i) => ({ id: i + 1, title: t(title), detail: t(`${title}Detail` as MessageKey) }));
