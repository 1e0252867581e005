import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { downloadExamPaperPackage } from '../../../core/queries/downloadExamPaper';
import {
  formatOfflinePackageLabel,
  getExamPaperPackageId,
  getOfflinePackageErrorMessage,
  getOfflinePackageSnapshot,
  useOfflinePackage,
} from '../../../core/queries/offlinePackages';
import type { ExamPaper } from '../../../core/records/exam';
import { labelExam } from '../../../courses/examTargets';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { appAlert } from '../../../ui/alerts';
import { Download, FileText } from '../../../ui/icons';
import { glassCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { type ExamStat, ExamStatStrip } from '../kit/ExamStatStrip';
import { familyTone } from '../rules/paperNames';
import type { PaperRun } from './usePaperRun';

interface Props {
  paper: ExamPaper;
  /** The part of the paper that this visit asks. */
  visit: Pick<PaperRun, 'questions' | 'durationSec' | 'isDrill'>;
}

/** What a paper is, and how to keep it for later. */
export function PaperSummary({ paper, visit }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { examFamily, examLevel, year, session } = paper;
  const { mockSetCount = 0, variationQuestionCount = 0 } = visit.isDrill ? {} : paper;
  const tone = familyTone(examFamily, colors);
  const minutes = Math.round(visit.durationSec / 60);
  const origin =
    examFamily === 'norvaword-yue'
      ? t('exam.originalYue')
      : `${labelExam(examFamily, examLevel)} · ${[year || '—', session].filter(Boolean).join(' ')}`;
  const stats: ExamStat[] = [
    { label: t('exam.questions'), value: visit.questions.length },
    { label: t('exam.refDuration'), value: minutes > 0 ? t('exam.nMin', { n: minutes }) : '—' },
    ...(mockSetCount > 0 ? [{ label: t('exam.mocks'), value: t('exam.nSets', { n: mockSetCount }) }] : []),
    ...(variationQuestionCount > 0 ? [{ label: t('exam.variant'), value: variationQuestionCount }] : []),
  ];
  return (
    <View style={[glassCard(colors), styles.card]}>
      <View style={styles.head}>
        <View style={[styles.mark, { backgroundColor: tone.soft }]}>
          <FileText size={19} strokeWidth={2.1} color={tone.fg} />
        </View>
        <View style={styles.texts}>
          <AcademyText numberOfLines={1} style={[styles.origin, { color: colors.ink3 }]}>
            {origin}
          </AcademyText>
          <AcademyText role="heading" numberOfLines={2} style={[styles.title, { color: colors.ink }]}>
            {paper.title}
          </AcademyText>
        </View>
      </View>
      <ExamStatStrip items={stats} />
      <OfflineButton paperId={paper.id} />
    </View>
  );
}

function OfflineButton({ paperId }: { paperId: string }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const packageId = getExamPaperPackageId(paperId);
  const kept = useOfflinePackage(packageId);
  const [isBusy, setBusy] = useState(false);
  const isLoading = isBusy || kept?.status === 'downloading';
  async function download(): Promise<void> {
    setBusy(true);
    try {
      await downloadExamPaperPackage(paperId);
    } catch (error) {
      // If the package is gone, the learner has signed out or cleared the cache, and does not want it any more.
      const isWanted = packageId in getOfflinePackageSnapshot();
      if (isWanted) appAlert(t('exam.offlineFail'), getOfflinePackageErrorMessage(error));
    }
    setBusy(false);
  }
  return (
    <Tap
      disabled={isLoading}
      onPress={() => void download()}
      style={[styles.download, { backgroundColor: colors.glassBtn }, isLoading && { opacity: 0.6 }]}
    >
      <Download size={15} strokeWidth={2.3} color={colors.ink2} />
      <Text style={[styles.downloadText, { color: colors.ink2 }]}>
        {formatOfflinePackageLabel(kept, isLoading)}
      </Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  mark: { width: 42, height: 42, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  origin: { fontSize: 11.5, lineHeight: 16, fontWeight: '600' },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '800' },
  download: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
    borderRadius: 14,
  },
  downloadText: { fontSize: 13, fontWeight: '700' },
});
