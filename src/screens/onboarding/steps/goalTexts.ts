import {
  normalizeOnboardingLanguage,
  normalizeOnboardingLevel,
  normalizeOnboardingPurpose,
} from '../../../courses/learningGoals';

/** The language's own text, or the common one. */
function byLanguage<Stem extends string, Code extends string>(stem: Stem, ...own: Code[]) {
  return (language: string): `${Stem}${Code | 'generic'}` => {
    const code = normalizeOnboardingLanguage(language);
    return `${stem}${own.find((one) => one === code) ?? 'generic'}`;
  };
}

const PURPOSES = {
  media: {
    title: byLanguage('onboarding.purpose.listen.', 'kr', 'ja', 'en', 'th', 'es', 'yue'),
    subtitle: byLanguage('onboarding.purpose.listen.sub.', 'kr', 'ja', 'en'),
  },
  jlpt: {
    title: byLanguage('onboarding.purpose.exam.', 'kr', 'ja', 'en'),
    subtitle: byLanguage('onboarding.purpose.exam.sub.', 'kr', 'ja', 'en'),
  },
  travel: {
    title: byLanguage('onboarding.purpose.travel.', 'kr', 'ja'),
    subtitle: byLanguage('onboarding.purpose.travel.sub.', 'kr', 'ja', 'en'),
  },
  career: {
    title: byLanguage('onboarding.purpose.career.', 'en'),
    subtitle: byLanguage('onboarding.purpose.career.sub.', 'en'),
  },
};

const LEVELS = {
  zero: {
    title: () => 'onboarding.level.zero' as const,
    subtitle: byLanguage('onboarding.level.zero.sub.', 'kr', 'ja', 'en', 'th', 'es', 'yue'),
  },
  kana: {
    title: byLanguage('onboarding.level.kana.', 'kr', 'ja', 'en', 'th', 'es', 'yue'),
    subtitle: byLanguage('onboarding.level.kana.sub.', 'kr', 'ja', 'en'),
  },
  mid: {
    title: byLanguage('onboarding.level.mid.', 'kr'),
    subtitle: byLanguage('onboarding.level.mid.sub.', 'kr'),
  },
  high: {
    title: byLanguage('onboarding.level.high.', 'kr'),
    subtitle: byLanguage('onboarding.level.high.sub.', 'kr'),
  },
};

/** Whatever a later version may store is called by the most general purpose. */
function purposeTexts(purpose: string) {
  const known = normalizeOnboardingPurpose(purpose);
  return PURPOSES[Object.hasOwn(PURPOSES, known) ? (known as keyof typeof PURPOSES) : 'career'];
}

export const purposeTitleKey = (purpose: string, language: string) => purposeTexts(purpose).title(language);
export const purposeSubtitleKey = (purpose: string, language: string) =>
  purposeTexts(purpose).subtitle(language);
export const levelTitleKey = (level: string, language: string) =>
  LEVELS[normalizeOnboardingLevel(level)].title(language);
export const levelSubtitleKey = (level: string, language: string) =>
  LEVELS[normalizeOnboardingLevel(level)].subtitle(language);
