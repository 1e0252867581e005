import type { ThemeColors } from '../../../ui/theme/colors';

/** What the learner can keep; the names are Chinese in every interface language. */
const NOTEBOOK_CONTENT_TYPE_LABELS: Record<string, string | undefined> = {
  word: '单词',
  example: '例句',
  collocation: '常见搭配',
  grammar: '语法句型',
  confusion: '易混淆词',
  derivative: '派生词',
  relatedGrammar: '相关语法',
  etymology: '词源分析',
  semanticNetwork: '语义网络',
  usageDetails: '用法细节',
  learningAids: '学习辅助',
  contextScenario: '语境场景',
};

const TINTS: Record<string, keyof ThemeColors | undefined> = {
  word: 'amber',
  example: 'green',
  collocation: 'blue',
  grammar: 'olive',
  confusion: 'amber',
  relatedGrammar: 'olive',
};

export const typeLabel = (contentType: string): string => NOTEBOOK_CONTENT_TYPE_LABELS[contentType] ?? '';
export const notebookTypeTint = (contentType: string): keyof ThemeColors => TINTS[contentType] ?? 'accent';

export type NotebookFilter = 'example' | 'grammar' | 'confusion';
