import { StyleSheet, View } from 'react-native';
import type { LanguageCode } from '../../../core/language';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { CourseLesson } from '../../../courses/starter/courseRecords';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { StarterLessonCoach } from '../../../lessons/coach/StarterLessonCoach';
import { AcademyText } from '../../../ui/AcademyText';
import { useIsSideways } from '../../../ui/FullPage';
import { CircleCheck } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { FigureRow } from '../lesson/FigureRow';
import { ListenPane } from './ListenPane';
import { ReadPane } from './ReadPane';
import { SkillStrip } from './SkillStrip';
import { SpeakPane } from './SpeakPane';
import { isAllSettled } from './stageZeroRun';
import type { StageZero } from './useStageZero';
import { WritePane } from './WritePane';

export interface PaneProps {
  lesson: CourseLesson;
  stageZero: StageZero;
}

const TAGS: Partial<Record<LanguageCode, MessageKey>> = { ja: 'sz.newKana', kr: 'sz.newSyllable' };
const PANES = { read: ReadPane, listen: ListenPane, speak: SpeakPane, write: WritePane };

/** One item, by one of its four skills. */
export function StudyPage({ lesson, stageZero }: PaneProps) {
  const { run, items } = stageZero;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const isSideways = useIsSideways();
  const isThrough = isAllSettled(run, items);
  const Pane = PANES[run.skill];
  const tag = t(TAGS[useLearningLanguage()] ?? 'sz.lessonPoint');
  return (
    <>
      <SkillStrip run={run} isThrough={isThrough} onSelect={stageZero.selectSkill} />
      {run.itemIndex === 0 && run.skill === 'read' && !isThrough && (
        <StarterLessonCoach guide={lesson.coach} mode="prepare" lessonId={lesson.id} />
      )}
      {!isSideways && (
        <AcademyText numberOfLines={2} style={[styles.eyebrow, { color: colors.ink3 }]}>
          {t('sz.itemMeta', { n: lesson.index, title: lesson.title, tag, mode: t(`sz.skill.${run.skill}`) })}
        </AcademyText>
      )}
      {isThrough ? <ThroughPane stageZero={stageZero} /> : <Pane lesson={lesson} stageZero={stageZero} />}
    </>
  );
}

function ThroughPane({ stageZero: { run } }: Pick<PaneProps, 'stageZero'>) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <View style={styles.through}>
      <CircleCheck size={56} strokeWidth={1.8} color={colors.green} />
      <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
        {t('sz.soundsDone')}
      </AcademyText>
      <AcademyText style={[styles.text, { color: colors.ink2 }]}>{t('sz.soundsDoneMsg')}</AcademyText>
      <FigureRow
        figures={[
          [t('sz.metricMastered'), run.masteredIDs.length, colors.greenInk],
          [t('sz.metricSkip'), run.skippedIDs.length, colors.amberInk],
          [t('sz.metricListen'), run.answeredCount, colors.blueInk],
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  eyebrow: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
  through: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  title: { fontSize: 20, lineHeight: 27, fontWeight: '900', textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
});
