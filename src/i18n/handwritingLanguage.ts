import { getLearningLanguage } from '../core/learningLanguage';
import { cantoneseHandwritingLanguage } from './cantoneseContent';

/** How the handwriting recogniser names a language. */
export function getHandwritingLanguage(code?: string): string {
  const language = (code || getLearningLanguage()).toLowerCase().replaceAll('_', '-');
  if (['kr', 'ko', 'ko-kr', 'kor', 'korean'].includes(language)) return 'ko';
  if (['yue', 'cantonese', 'zh-yue'].includes(language)) return cantoneseHandwritingLanguage();
  if (['zh-tw', 'zh-hant'].includes(language)) return 'zh_TW';
  return ['zh', 'zh-cn', 'zh-hans'].includes(language) ? 'zh_CN' : language;
}
