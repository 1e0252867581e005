import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { contentTypeTitle } from '../../../courses/scenario/catalog';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { BottomFade } from '../../../ui/BottomFade';
import { ArrowRight, Check, ChevronRight, Sparkles } from '../../../ui/icons';
import { LiveView } from '../../../ui/LiveView';
import { Num } from '../../../ui/Num';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { PrimaryButton } from './controls';
import { LessonFrame } from './LessonFrame';
import { rightAtOnce } from './lessonSession';
import type { OpenLesson } from './openLesson';
import { Heading, LessonCard, SentenceRow, Tip } from './pieces';

interface Props {
  open: OpenLesson;
  onNext(): void;
  onClose(): void;
}

export function ResultPhase({ open, onNext, onClose }: Props) {
  const { t } = useUiLocale();
  const { top } = useSafeAreaInsets();
  const { palette: p, lesson, place, session } = open;
  const { next, nextNumber } = place;
  const takeaway = lesson.coaching?.takeaway || lesson.objective;
  const variant = lesson.scenarioVariants[0];
  const figures = [
    [t('scenario.lesson.statQuiz'), rightAtOnce(session), lesson.questions.length],
    [t('scenario.lesson.statWords'), session.heardWordIds.length, lesson.vocabulary.length],
    [
      t('scenario.lesson.statChecklist'),
      session.checkedItems.length,
      lesson.productionChallenge.checklist.length,
    ],
  ] as const;
  return (
    <LessonFrame
      footer={
        <>
          {next && (
            <PrimaryButton
              p={p}
              trailing
              icon={ArrowRight}
              label={t('scenario.lesson.startNext')}
              onPress={onNext}
            />
          )}
          <Tap onPress={onClose} style={styles.back}>
            <AcademyText style={[styles.text, { color: next ? p.ink2 : p.tint, fontWeight: '800' }]}>
              {t('scenario.lesson.backRoute')}
            </AcademyText>
          </Tap>
        </>
      }
    >
      <View
        style={[styles.hero, { paddingTop: top + 48, backgroundColor: p.isDark ? '#22251A' : '#E9ECD9' }]}
      >
        <BottomFade color={p.bg} height={190} opacity={1} />
        <View style={[styles.badge, { backgroundColor: p.olive }]}>
          <Check size={34} strokeWidth={3} color="#FFFFFF" />
        </View>
        <AcademyText style={[styles.small, { color: p.ink3 }]}>
          {t('scenario.lesson.resultEyebrow', { lv: place.stage, stage: place.stageTitle, k: place.lesson })}
        </AcademyText>
        <AcademyText role="heading" style={[styles.title, { color: p.ink }]}>
          {lesson.title}
        </AcademyText>
      </View>
      <LiveView live="status" style={styles.figures}>
        {figures.map(([label, done, total]) => {
          const figure = `${done}/${total}`;
          return (
            <View key={label} style={[styles.figure, { backgroundColor: p.card, borderColor: p.ring }]}>
              <Num style={[styles.number, { color: p.ink }]}>{figure}</Num>
              <AcademyText style={[styles.small, { color: p.ink3 }]}>{label}</AcademyText>
            </View>
          );
        })}
      </LiveView>
      {takeaway !== '' && (
        <View style={[styles.takeaway, { backgroundColor: tint(p.olive, '1a') }]}>
          <AcademyText style={[styles.text, { color: p.olive, fontWeight: '800' }]}>
            {t('scenario.lesson.takeaway')}
          </AcademyText>
          <AcademyText style={[styles.text, { color: p.ink }]}>{takeaway}</AcademyText>
        </View>
      )}
      {variant && (
        <>
          <Heading p={p}>{t('scenario.lesson.variant')}</Heading>
          <LessonCard p={p}>
            <Tip p={p} icon={Sparkles} title={variant.title}>
              <AcademyText style={[styles.text, { color: p.ink2 }]}>{variant.setup}</AcademyText>
            </Tip>
            <SentenceRow
              open={open}
              id={variant.id}
              target={variant.targetPrompt}
              translation={variant.translation}
            />
          </LessonCard>
        </>
      )}
      {next && (
        <Tap onPress={onNext} style={[styles.next, { backgroundColor: p.card, borderColor: p.ring }]}>
          <Num style={[styles.number, { color: p.tint }]}>{nextNumber}</Num>
          <View style={{ flex: 1, minWidth: 0 }}>
            <AcademyText style={[styles.small, { color: p.ink3 }]}>
              {t('scenario.lesson.nextLesson', { type: contentTypeTitle(next.contentType, t) })}
            </AcademyText>
            <AcademyText numberOfLines={1} style={[styles.text, { color: p.ink, fontWeight: '800' }]}>
              {next.title}
            </AcademyText>
          </View>
          <ChevronRight size={18} color={p.ink3} />
        </Tap>
      )}
    </LessonFrame>
  );
}

const styles = StyleSheet.create({
  // Reaches the edges of the screen.
  hero: {
    alignItems: 'center',
    gap: 6,
    marginTop: -12,
    marginHorizontal: -16,
    paddingHorizontal: 16,
    paddingBottom: 8,
  },
  badge: { width: 68, height: 68, borderRadius: 34, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 23, lineHeight: 32, fontWeight: '900', textAlign: 'center' },
  figures: { flexDirection: 'row', gap: 8 },
  figure: { flex: 1, alignItems: 'center', paddingVertical: 12, borderRadius: 16, borderWidth: 0.6 },
  number: { fontSize: 19, fontWeight: '700' },
  small: { fontSize: 12, lineHeight: 18 },
  text: { fontSize: 15, lineHeight: 22 },
  takeaway: { padding: 14, gap: 4, borderRadius: 16 },
  next: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 16,
    borderWidth: 0.6,
  },
  back: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
