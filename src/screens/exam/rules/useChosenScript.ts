import { useCallback } from 'react';
import {
  type CantoneseContentPreference,
  useCantoneseContentPreference,
} from '../../../core/cantonesePreference';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { ExamQuestion } from '../../../core/records/exam';
import { inCharacters, simplifiedCharacters } from '../../../courses/starter/cantoneseForms';
import { projectCantoneseContent } from '../../../i18n/cantoneseContent';
import { normalizeOptions } from './options';

/** Only the texts change: the records tell which options are in the learning language. */
const inSimplified = (options: ExamQuestion['options'], texts: string[]): ExamQuestion['options'] =>
  texts.map((text, i) => {
    const option = Array.isArray(options) ? options[i] : undefined;
    return typeof option === 'object' ? { ...option, text } : text;
  });

/** Writes quotations in explanations as the question itself is shown. */
function quotedAsShown({ teaching, passageText, options, visualSpec, contentLocale }: ExamQuestion) {
  // An explanation in Traditional Chinese stays as it is.
  if (contentLocale === 'zh-TW') return teaching;
  const lines = normalizeOptions(options).map(({ text }, i) => [text, visualSpec?.optionsHans?.[i]]);
  const characters = simplifiedCharacters(
    [[passageText, visualSpec?.passageHans], ...lines].map(([text, hans]) => ({ text, cantonese: { hans } })),
  );
  return inCharacters(teaching, characters);
}

/** A Cantonese question carries both scripts. */
export function inScript(question: ExamQuestion, preference: CantoneseContentPreference): ExamQuestion {
  const shown = projectCantoneseContent(question, preference);
  if (preference.script !== 'hans') return shown;
  const { promptHans, passageHans, optionsHans } = question.visualSpec ?? {};
  return {
    ...shown,
    promptText: promptHans ?? question.promptText,
    passageText: passageHans ?? question.passageText,
    options: optionsHans ? inSimplified(question.options, optionsHans) : question.options,
    teaching: quotedAsShown(question),
  };
}

/** Shows a question in the script that the learner has chosen; in other languages as it is. */
export function useChosenScript(): (question: ExamQuestion) => ExamQuestion {
  const isCantonese = useLearningLanguage() === 'yue';
  const preference = useCantoneseContentPreference();
  return useCallback(
    (question) => (isCantonese ? inScript(question, preference) : question),
    [isCantonese, preference],
  );
}
