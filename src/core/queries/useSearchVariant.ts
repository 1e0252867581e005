import { type CantoneseContentPreference, useCantoneseContentPreference } from '../cantonesePreference';
import { useLearningLanguage } from '../learningLanguage';

interface Variant {
  /** For requests; only the Cantonese edition sends one. */
  variant?: CantoneseContentPreference;
  /** For query keys; empty in other editions. */
  script: string;
  dialect: string;
}

const NONE: Variant = { script: '', dialect: '' };

/** The form of Cantonese in which words are searched and shown. */
export function useSearchVariant(): Variant {
  const variant = useCantoneseContentPreference();
  return useLearningLanguage() === 'yue' ? { variant, ...variant } : NONE;
}
