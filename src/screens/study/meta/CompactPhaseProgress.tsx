import type { Chapter } from '../../../core/records/study';
import { useUiLocale } from '../../../i18n/uiLocale';
import type { ThemeColors } from '../../../ui/theme/colors';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { lessonNumber, lessonTitle } from './lesson';
import { PhaseProgress } from './PhaseProgress';

interface Props {
  label: string;
  kind: 'new' | 'review';
  current: number;
  total: number;
  chapter?: Chapter;
  bookName?: string;
  onBookPress?(): void;
}

export const studyKindTint = (kind: string, { blue, amberInk }: ThemeColors): string =>
  kind === 'new' ? blue : amberInk;

/** The progress corner of the learn stage. */
export function CompactPhaseProgress({ label, kind, chapter = {}, bookName, ...progress }: Props) {
  const { colors } = useAppTheme();
  const { t, locale } = useUiLocale();
  const book = bookName?.trim();
  const number = lessonNumber(chapter);
  const title = lessonTitle(chapter, locale);
  const kindLabel = t(kind === 'new' ? 'study.wordKind.new' : 'study.wordKind.review');
  return (
    <PhaseProgress
      {...progress}
      label={kindLabel}
      tint={studyKindTint(kind, colors)}
      lesson={book || !number ? undefined : t('study.chapter.number', { number })}
      detail={book || title}
      spokenBefore={[kindLabel, label]}
      spokenAfter={[book, title && number ? t('study.chapter.lesson', { number, title }) : title]}
      maxWidth={140}
    />
  );
}
