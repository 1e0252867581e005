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

export const tabLabelKey = (key: DetailTabKey): MessageKey => LABELS[key];

export const THAI_DETAIL_TABS = Object.keys(LABELS) as DetailTabKey[];

export const DETAIL_TABS: DetailTabKey[] = [
  ...(['examples', 'etymology', 'memory', 'derivatives', 'usage', 'grammar'] as const),
];
