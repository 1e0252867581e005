import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ExamPaper } from '../../../core/records/exam';
import type { ExamTarget } from '../../../courses/examTargets';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { Button } from '../../../ui/Button';
import { EmptyState } from '../../../ui/EmptyState';
import { Loading } from '../../../ui/Loading';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { PaperCard } from './PaperCard';

interface Props {
  target: ExamTarget;
  papers: ExamPaper[];
  isLoading: boolean;
  onOpen(paperId: string): void;
}

const FIRST_SHOWN = 9;

const newestFirst = (a: ExamPaper, b: ExamPaper): number =>
  (b.year ?? 0) - (a.year ?? 0) || (b.session ?? '').localeCompare(a.session ?? '');

function textsOf({ languageCode, examFamily }: ExamTarget): { loading: MessageKey; empty: MessageKey } {
  if (languageCode === 'en') return { loading: 'exam.loadListeningBank', empty: 'exam.noReading' };
  return examFamily === 'topik'
    ? { loading: 'exam.loadOriginalBank', empty: 'exam.noOriginal' }
    : { loading: 'exam.loadPapers', empty: 'exam.noPapers' };
}

/** The papers, newest first. */
export function PapersTab({ target, papers, isLoading, onOpen }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const [isExpanded, setExpanded] = useState(false);
  const isEnglish = target.languageCode === 'en';
  const sorted = useMemo(() => {
    const counts = new Map<string, number>();
    return [...papers].sort(newestFirst).map((paper) => {
      const kind = paper.contentKind || 'other';
      counts.set(kind, (counts.get(kind) ?? 0) + 1);
      return { paper, sequence: isEnglish ? counts.get(kind) : undefined };
    });
  }, [papers, isEnglish]);
  const texts = textsOf(target);
  if (isLoading) return <Loading label={t(texts.loading)} />;
  if (papers.length === 0) {
    const kind = t(isEnglish ? 'exam.readingDrills' : 'exam.paperLabel');
    return (
      <EmptyState title={t(texts.empty)} body={t('exam.noPublishedKind', { title: target.title, kind })} />
    );
  }
  return (
    <View style={styles.list}>
      {(isExpanded ? sorted : sorted.slice(0, FIRST_SHOWN)).map(({ paper, sequence }) => (
        <PaperCard
          key={paper.id}
          catalog
          paper={paper}
          englishSequence={sequence}
          onPress={() => onOpen(paper.id)}
        />
      ))}
      {!isExpanded && papers.length > FIRST_SHOWN && (
        <Button
          tone="neutral"
          label={t('exam.expandAllSets', { n: papers.length })}
          onPress={() => setExpanded(true)}
        />
      )}
      <AcademyText style={[styles.hint, { color: colors.ink3 }]}>{t('exam.catalogHint')}</AcademyText>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 9 },
  hint: { fontSize: 11.5, lineHeight: 17, textAlign: 'center', paddingVertical: 6 },
});
