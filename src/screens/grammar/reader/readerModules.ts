import type { GrammarChapter } from '../../../core/records/grammar';
import type { Translate } from '../../../i18n/uiLocale';

/** One page of a chapter that is written as a text. */
export interface GrammarReaderModule {
  id: string;
  title: string;
  content: string;
  type: 'intro' | 'module' | 'html';
}

const HTML = /^<(?:(?:section|div|h[1-6]|html)\b|!doctype)/i;
const HEADING = /^##(?=\s)[^\S\n]*(.*)$/m;
const DECORATION = /^[\s✿❀※★☆◆◇■□●○▶▷►•·]+/;
/** Exercises of an older form, which cannot be answered here. */
const EXERCISES = '巩固练习';

function moduleOf(piece: string, i: number, t: Translate): GrammarReaderModule {
  const [line = '', heading = ''] = HEADING.exec(piece) ?? [];
  const untitled = i === 0 ? t('study.intro') : t('study.moduleN', { n: i + 1 });
  return {
    id: `module-${i}`,
    title: heading.trim() ? heading.replace(DECORATION, '').trim() : untitled,
    content: line ? piece.replace(line, '').trimStart() : piece,
    type: i === 0 ? 'intro' : 'module',
  };
}

/** Cuts a chapter at its second-level headings. */
export function readerModules(
  { content, title }: Pick<GrammarChapter, 'content' | 'title'>,
  t: Translate,
): GrammarReaderModule[] {
  if (!content) return [];
  if (HTML.test(content.trim())) {
    return [{ id: 'html', title: title || t('study.allContent'), content, type: 'html' }];
  }
  return content
    .split(/^(?=##\s)/m)
    .filter((piece) => piece.trim())
    .map((piece, i) => moduleOf(piece, i, t))
    .filter((module) => !module.title.includes(EXERCISES));
}
