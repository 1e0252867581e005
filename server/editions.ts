import { APP_CONFIGS } from '../src/core/edition';

export const EDITIONS = Object.values(APP_CONFIGS).map(({ variant, languageLabel }) => ({
  variant,
  label: languageLabel,
}));
