import { StyleSheet, View } from 'react-native';
import { useExamMockSets } from '../../../core/queries/useExamContent';
import type { ExamMockSet, ExamPaper } from '../../../core/records/exam';
import { labelExam, labelLevel } from '../../../courses/examTargets';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { EmptyState } from '../../../ui/EmptyState';
import { ErrorState } from '../../../ui/ErrorState';
import { Headphones } from '../../../ui/icons';
import { Loading } from '../../../ui/Loading';
import { Num } from '../../../ui/Num';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExamStatStrip } from '../kit/ExamStatStrip';
import { ListRow } from './ListRow';
import { PaperCard } from './PaperCard';

interface Props {
  papers: ExamPaper[];
  isLoading: boolean;
  isEnglish: boolean;
  onOpenPaper(paperId: string): void;
  onOpenMockSet(mockSetId: string): void;
}

/** The mock exams, by the paper that they were built from. English has its full papers here instead. */
export function MocksTab({ papers, isLoading, isEnglish, onOpenPaper, onOpenMockSet }: Props) {
  const { t } = useUiLocale();
  if (isLoading) return <Loading />;
  if (isEnglish) {
    const full = papers.filter(({ contentKind }) => contentKind === 'full_mock');
    if (full.length === 0)
      return <EmptyState title={t('exam.noEnglishSet')} body={t('exam.noEnglishSetBody')} />;
    return (
      <View style={styles.groups}>
        {full.map((paper, i) => (
          <PaperCard
            key={paper.id}
            catalog
            paper={paper}
            englishSequence={i + 1}
            onPress={() => onOpenPaper(paper.id)}
          />
        ))}
      </View>
    );
  }
  const sources = papers.filter(({ mockSetCount = 0 }) => mockSetCount > 0);
  if (sources.length === 0)
    return <EmptyState title={t('exam.noMockSets')} body={t('exam.noMockSetsBody')} />;
  const total = sources.reduce((sum, { mockSetCount = 0 }) => sum + mockSetCount, 0);
  return (
    <View style={styles.groups}>
      <ExamStatStrip
        items={[
          { value: total, label: t('exam.mockSets'), accent: true },
          { value: sources.length, label: t('exam.coverPapers') },
        ]}
      />
      {sources.map((paper) => (
        <MockSetsForPaper key={paper.id} paper={paper} onOpen={onOpenMockSet} />
      ))}
    </View>
  );
}

function MockSetsForPaper({ paper, onOpen }: { paper: ExamPaper; onOpen(mockSetId: string): void }) {
  const { t } = useUiLocale();
  const { data: sets = [], isLoading, isError, refetch } = useExamMockSets(paper.id);
  const { year, session, examFamily, examLevel } = paper;
  if (isLoading) return <Loading />;
  if (isError && sets.length === 0) return <ErrorState onRetry={() => void refetch()} />;
  if (sets.length === 0) return null;
  return (
    <View style={styles.group}>
      <GroupHeader
        lead={year ? String(year) : t('exam.papers')}
        title={[labelExam(examFamily, examLevel), session].filter(Boolean).join(' · ')}
        count={sets.length}
      />
      {sets.map((set) => (
        <MockSetCard key={set.id} set={set} paper={paper} onPress={() => onOpen(set.id)} />
      ))}
    </View>
  );
}

function GroupHeader({ lead, title, count }: { lead: string; title: string; count: number }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.head}>
      <AcademyText style={[styles.lead, { color: colors.ink }]}>{lead}</AcademyText>
      <AcademyText numberOfLines={1} style={[styles.name, { color: colors.ink3 }]}>
        {title}
      </AcademyText>
      <View style={[styles.rule, { backgroundColor: colors.line }]} />
      <Num style={[styles.name, { color: colors.ink3 }]}>{count}</Num>
    </View>
  );
}

function MockSetCard({ set, paper, onPress }: { set: ExamMockSet; paper: ExamPaper; onPress(): void }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { title, setNumber = 0, totalQuestions, durationMinutes = 0, difficultyLevel } = set;
  return (
    <ListRow
      lead={{ icon: Headphones, fg: colors.amberInk, soft: colors.amberSoft }}
      eyebrow={t('exam.setNLevel', { n: setNumber, level: labelLevel(paper.examLevel) })}
      title={title || t('exam.mockSetN', { n: setNumber })}
      facts={[
        t('exam.nQuestions', { n: totalQuestions }),
        durationMinutes > 0 && t('exam.nMinutes', { n: durationMinutes }),
        difficultyLevel,
      ]}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  groups: { gap: 14 },
  group: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  lead: { fontSize: 15, lineHeight: 21, fontWeight: '800' },
  name: { flexShrink: 1, fontSize: 12, lineHeight: 17 },
  rule: { flex: 1, minWidth: 12, height: hairline },
});
