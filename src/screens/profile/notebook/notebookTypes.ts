import type { ThemeColors } from '../../../ui/theme/colors';

/** What the learner can keep; the names are Chinese in every interface language. */
const TYPES: Record<string, [label: string, tint: keyof ThemeColors] | undefined> = {
  word: ['单词', 'amber'],
  example: ['例句', 'green'],
  collocation: ['常见搭配', 'blue'],
  grammar: ['语法句型', 'olive'],
  confusion: ['易混淆词', 'amber'],
  derivative: ['派生词', 'accent'],
  relatedGrammar: ['相关语法', 'olive'],
  etymology: ['词源分析', 'accent'],
  semanticNetwork: ['语义网络', 'accent'],
  usageDetails: ['用法细节', 'accent'],
  learningAids: ['学习辅助', 'accent'],
  contextScenario: ['语境场景', 'accent'],
};

export const typeLabel = (contentType: string): string => TYPES[contentType]?.[0] ?? '';
export const notebookTypeTint = (contentType: string): keyof ThemeColors =>
  TYPES[contentType]?.[1] ?? 'accent';

export type NotebookFilter = 'example' | 'grammar' | 'confusion';
