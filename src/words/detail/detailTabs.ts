import type { MessageKey } from '../../i18n/messages';

/** The tabs of a word's detail in their order, with their labels. */
const LABELS = {
  examples: 'study.gloss',
  letters: 'study.tab.letters',
  tones: 'study.tab.tones',
  classifiers: 'study.tab.classifiers',
  usage: 'study.usage',
  grammar: 'study.grammar',
  memory: 'study.memory',
  etymology: 'study.etymology',
  derivatives: 'study.derivatives',
  confusion: 'study.tab.confusion',
} satisfies Record<string, MessageKey>;

export type DetailTabKey = keyof typeof LABELS;

export interface DetailTab {
  key: DetailTabKey;
  labelKey: MessageKey;
}

const tabsOf = (keys: readonly DetailTabKey[]): DetailTab[] =>
  keys.map((key) => ({ key, labelKey: LABELS[key] }));

export const DETAIL_TABS = tabsOf(['examples', 'etymology', 'memory', 'derivatives', 'usage', 'grammar']);

export const THAI_ONLY_TABS = tabsOf(['letters', 'tones', 'classifiers', 'confusion']);

const ORDER = Object.keys(LABELS);
export const THAI_DETAIL_TABS = [...DETAIL_TABS, ...THAI_ONLY_TABS].sort(
  (a, b) => ORDER.indexOf(a.key) - ORDER.indexOf(b.key),
);
