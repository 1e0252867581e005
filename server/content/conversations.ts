import type { LanguageCode } from '../../src/core/language';
import { everyForm } from './everyForm';
import { scenarioLessons } from './scenarioTexts';
import { starterLessons } from './starterTexts';

/** The learner has no name. */
export const LEARNER = '';

export interface SpokenLine {
  speaker: string;
  text: string;
}

/** Every conversation of the courses, line by line. */
export const conversationsOf = (language: LanguageCode): SpokenLine[][] => [
  ...starterLessons(language).flatMap(({ skins = {} }) =>
    Object.values(skins).map(({ dialogue }) =>
      dialogue.map(({ speaker, target: text }) => ({ speaker, text })),
    ),
  ),
  ...everyForm(language, scenarioLessons(language)).flatMap(({ turns }) =>
    turns ? [turns.map(({ speaker, text }) => ({ speaker: speaker?.en ?? LEARNER, text }))] : [],
  ),
];
