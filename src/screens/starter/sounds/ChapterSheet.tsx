import { ScrollView, StyleSheet, View } from 'react-native';
import type { CourseLesson } from '../../../courses/starter/courseRecords';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyProgressRing } from '../../../lessons/kit/AcademyProgressRing';
import { SAGE } from '../../../lessons/kit/academyTints';
import { AcademyText, ContentLocaleContext } from '../../../ui/AcademyText';
import { AppSheet } from '../../../ui/AppSheet';
import { academyCard, tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ChapterLegend } from './ChapterLegend';
import { ChapterRow } from './ChapterRow';
import { settledCount } from './stageZeroRun';
import type { StageZero } from './useStageZero';

interface Props {
  open: boolean;
  lesson: CourseLesson;
  stageZero: StageZero;
  onClose(): void;
}

/** Everything that the lesson teaches. What the learner knows can be ticked off here. */
export function ChapterSheet({ open, lesson, stageZero, onClose }: Props) {
  const { run, items, item } = stageZero;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const done = settledCount(run, items);
  const learn = (index: number) => {
    stageZero.jumpToItem(index);
    onClose();
  };
  const counts = {
    mastered: run.masteredIDs.length,
    skipped: run.skippedIDs.length,
    pending: items.length - done,
  };
  return (
    <AppSheet
      open={open}
      onClose={onClose}
      heightPercent={72}
      title={t('sz.tocTitle')}
      subtitle={`${t('sz.x.lessonN', { n: lesson.index })} · ${lesson.title}`}
      closeAccessibilityLabel={t('sz.closeToc')}
    >
      <ContentLocaleContext value={lesson.contentLocale}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          <View style={[academyCard(colors), styles.summary]}>
            <AcademyProgressRing
              percent={(done / Math.max(1, items.length)) * 100}
              color={SAGE}
              trackColor={tint(SAGE, '26')}
              textColor={colors.ink}
            />
            <View style={styles.fill}>
              <AcademyText style={[styles.small, { color: colors.ink3 }]}>
                {t('sz.processed', { n: lesson.index, done, total: items.length })}
              </AcademyText>
              <AcademyText numberOfLines={1} style={[styles.title, { color: colors.ink }]}>
                {t('sz.currentFront', { front: item?.front ?? '' })}
              </AcademyText>
              <AcademyText style={[styles.small, { color: colors.ink3 }]}>
                {t('sz.tocStats', counts)}
              </AcademyText>
            </View>
            <Tap
              label={t('sz.continueFront', { front: item?.front ?? '' })}
              onPress={() => learn(run.itemIndex)}
              style={[styles.button, { backgroundColor: tint(SAGE, '26') }]}
            >
              <AcademyText style={[styles.buttonText, { color: colors.ink2 }]}>
                {t('common.continue')}
              </AcademyText>
            </Tap>
          </View>
          <ChapterLegend {...counts} />
          {items.map((each, i) => (
            <ChapterRow
              key={each.id}
              item={each}
              number={i + 1}
              status={
                run.masteredIDs.includes(each.id)
                  ? 'mastered'
                  : run.skippedIDs.includes(each.id)
                    ? 'skipped'
                    : 'pending'
              }
              isCurrent={i === run.itemIndex && run.phase === 'study'}
              onLearn={() => learn(i)}
              onSettle={(as) => stageZero.settle(i, as)}
              onRelearn={() => stageZero.relearn(i)}
            />
          ))}
          <AcademyText style={[styles.small, { color: colors.ink3 }]}>{t('sz.tocHint')}</AcademyText>
        </ScrollView>
      </ContentLocaleContext>
    </AppSheet>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 30, gap: 10 },
  summary: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  fill: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '800' },
  small: { fontSize: 12, lineHeight: 18 },
  button: { minHeight: 38, justifyContent: 'center', paddingHorizontal: 14, borderRadius: 19 },
  buttonText: { fontSize: 14, lineHeight: 20, fontWeight: '800' },
});
