import { storage } from '../core/storage/storage';
import type { MessageKey } from '../i18n/messages';
import type { Translate } from '../i18n/uiLocale';

/** Every pane of the Academy with its label. */
const LABELS = {
  starter: 'academy.starter',
  spanishPronunciation: 'academy.tab.spanishPronunciation',
  spanishVerbs: 'academy.tab.spanishVerbs',
  spanishWorld: 'academy.tab.spanishWorld',
  soundChange: 'academy.tab.soundChange',
  pitchAccent: 'academy.tab.pitchAccent',
  pronunciation: 'academy.tab.pronunciation',
  tone: 'academy.tab.tone',
  grammar: 'academy.grammar',
  honorific: 'academy.tab.honorific',
  keigo: 'academy.tab.honorific',
  conjugation: 'academy.tab.conjugation',
  collocation: 'academy.tab.collocation',
  polite: 'academy.tab.polite',
  cantonesePronunciation: 'academy.tab.pronunciation',
  cantoneseUsage: 'academy.tab.usage',
  exam: 'exam.home',
  scenario: 'academy.scenario',
} as const satisfies Record<string, MessageKey>;

export type AcademyPaneKey = keyof typeof LABELS;

export interface AcademyPaneTab {
  key: AcademyPaneKey;
  label: string;
}

const KOREAN: AcademyPaneKey[] = ['starter', 'soundChange', 'grammar', 'honorific', 'exam', 'scenario'];
const VISIBLE: Record<string, AcademyPaneKey[]> = {
  ja: ['starter', 'conjugation', 'grammar', 'keigo', 'pitchAccent', 'exam', 'scenario'],
  kr: KOREAN,
  ko: KOREAN,
  es: ['starter', 'spanishPronunciation', 'grammar', 'spanishVerbs', 'spanishWorld', 'exam', 'scenario'],
  en: ['starter', 'pronunciation', 'grammar', 'collocation', 'exam', 'scenario'],
  th: ['starter', 'tone', 'grammar', 'polite', 'exam', 'scenario'],
  yue: ['starter', 'cantonesePronunciation', 'grammar', 'cantoneseUsage', 'exam', 'scenario'],
};

export const visibleAcademyTabKeys = (language: string): AcademyPaneKey[] =>
  VISIBLE[language] ?? ['starter', 'grammar', 'exam', 'scenario'];

export const visibleAcademyTabs = (language: string, t: Translate): AcademyPaneTab[] =>
  visibleAcademyTabKeys(language).map((key) => ({ key, label: t(LABELS[key]) }));

export const isAcademyTab = (value: unknown): value is AcademyPaneKey =>
  typeof value === 'string' && Object.hasOwn(LABELS, value);

/** Panes of older installs live on in the starter course. */
const FORMER_PANES = ['home', 'overview', 'reading', 'novel'];

export function normalizeAcademyTab(value?: string | null): AcademyPaneKey | null {
  if (value && FORMER_PANES.includes(value)) return 'starter';
  return isAcademyTab(value) ? value : null;
}

const lastPaneKey = (language: string) => `academy-pane:${language}`;

export const readLastAcademyPane = (language: string): AcademyPaneKey | null =>
  normalizeAcademyTab(storage.getItem(lastPaneKey(language)));

export function writeLastAcademyPane(language: string, pane: string): void {
  storage.setItem(lastPaneKey(language), pane);
}
