import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { PhaseProgress } from '../meta/PhaseProgress';

export type DictationStatus = 'writing' | 'hinted' | 'retry' | 'correct' | 'hard' | 'revealed';

const SPOKEN: Record<DictationStatus, MessageKey> = {
  writing: 'study.kr.dictation.writing',
  hinted: 'study.kr.dictation.hinted',
  retry: 'study.kr.dictation.retry',
  correct: 'study.kr.dictation.correct',
  hard: 'study.kr.dictation.hinted',
  revealed: 'study.kr.dictation.revealed',
};

interface Props {
  status: DictationStatus;
  label: string;
  current: number;
  total: number;
  bookName?: string;
  onBookPress?(): void;
}

/** The progress corner of the test. */
export function KoreanDictationProgress({ status, bookName, ...progress }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const book = bookName?.trim();
  return (
    <PhaseProgress
      {...progress}
      tint={colors.amberInk}
      detail={book}
      spokenBefore={[t(SPOKEN[status]), progress.label]}
      spokenAfter={[book]}
      maxWidth={200}
    />
  );
}
