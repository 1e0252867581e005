import type { LanguageCode } from '../../../core/language';
import type { MessageKey } from '../../../i18n/messages';
import type { Translate } from '../../../i18n/uiLocale';

const LETTERS: Partial<Record<LanguageCode, MessageKey>> = {
  ja: 'starter.stageLettersJa',
  en: 'starter.stageLettersEn',
  th: 'starter.stageLettersTh',
  yue: 'starter.stageLettersYue',
  es: 'starter.stageLettersEs',
  vi: 'starter.stageLettersVi',
  fr: 'starter.stageLettersEn',
  de: 'starter.stageLettersEn',
  ru: 'starter.stageLettersEn',
};

export function stageName(language: LanguageCode, stage: number, t: Translate): string {
  if (stage === 0) return t(LETTERS[language] ?? 'starter.stageLetters');
  return t(stage === 1 ? 'starter.stageBasic' : 'starter.stageAdvanced');
}

const GOALS: Partial<Record<LanguageCode, MessageKey[]>> = {
  kr: ['starter.stageDone.kr0', 'starter.stageDone.kr1', 'starter.stageDone.kr2'],
  ja: ['starter.stageDone.ja0', 'starter.stageDone.ja1', 'starter.stageDone.ja2'],
  en: ['starter.stageDone.en0', 'starter.stageDone.kr1', 'starter.stageDone.en1'],
  th: ['starter.stageDone.th0', 'starter.stageDone.th1', 'starter.stageDone.th2'],
  es: ['starter.stageDone.es0', 'starter.stageDone.th1', 'starter.stageDone.es1'],
  yue: ['starter.stageDone.yue0', 'starter.stageDone.yue1', 'starter.stageDone.yue2'],
};

/** What the learner can do after a stage: the second half of the message that congratulates on it. */
export function stageGoal(language: LanguageCode, stage: number, t: Translate): string {
  const key = GOALS[language]?.[stage];
  return key ? t(key).replace(/^[^·]*·\s*/, '') : '';
}

export function passTitle(language: LanguageCode, languageName: string, t: Translate): string {
  if (language === 'kr' || language === 'th' || language === 'es') return t(`starter.pass.${language}`);
  return t('starter.pass.generic', { language: languageName });
}
