import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { findLessonOutline } from '../../../courses/scenario/catalog';
import { useUiLocale } from '../../../i18n/uiLocale';
import { scenarioArtworkSource } from '../../../lessons/kit/ScenarioArtwork';
import { AcademyText } from '../../../ui/AcademyText';
import { BottomFade } from '../../../ui/BottomFade';
import { Check, ChevronLeft, Play, WifiOff } from '../../../ui/icons';
import { Spinner } from '../../../ui/Spinner';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { PrimaryButton, RoundButton } from './controls';
import { LessonFrame } from './LessonFrame';
import type { OpenLesson } from './openLesson';
import { Heading, LessonCard, SentenceRow, Tip } from './pieces';

interface Props {
  open: OpenLesson;
  isDone: boolean;
  /** The lesson's file is loaded. Until then the learner can read about the lesson, but not begin it. */
  isLoaded: boolean;
  /** Given when the file could not be loaded. */
  onRetry?: () => void;
  onClose(): void;
}

const MINUTES = 8;

export function IntroPhase({ open, isDone, isLoaded, onRetry, onClose }: Props) {
  const { t } = useUiLocale();
  const { top } = useSafeAreaInsets();
  const { palette: p, lesson, theme, place, change } = open;
  const { lines = 0, words = 0 } = findLessonOutline(theme, lesson.id) ?? {};
  const tags = [open.typeLabel, lesson.difficulty, t('scenario.lesson.counts', { s: lines, w: words })];
  const artwork = scenarioArtworkSource(theme.id);
  const aim = `  ${lesson.objective}`;
  return (
    <LessonFrame
      bare
      footer={
        <>
          <AcademyText style={[styles.note, { color: p.ink3 }]}>
            {t('scenario.lesson.stepsNote', { m: MINUTES })}
          </AcademyText>
          <PrimaryButton
            p={p}
            icon={Play}
            label={t(isDone ? 'scenario.lesson.again' : 'scenario.lesson.start')}
            disabled={!isLoaded}
            onPress={() => change({ phase: 'prepare' })}
          />
        </>
      }
    >
      <View style={[styles.band, { backgroundColor: tint(p.tint, '24') }]}>
        {artwork && <Image aria-hidden source={artwork} resizeMode="cover" style={styles.picture} />}
        <BottomFade color={p.bg} height={195} opacity={1} />
        {/* The first lines of the text stand on the picture. */}
        {artwork && <BottomFade color={p.bg} height={120} opacity={1} />}
        <View style={[styles.bar, { top: top + 6 }]}>
          <RoundButton p={p} label={t('starter.back')} onPress={onClose}>
            <ChevronLeft size={20} color={p.ink2} />
          </RoundButton>
          <AcademyText numberOfLines={1} style={[styles.pill, { color: p.ink2, backgroundColor: p.card }]}>
            {[theme.title, place.stageTitle].filter(Boolean).join(' · ')}
          </AcademyText>
        </View>
      </View>
      <View style={[styles.body, { marginTop: artwork ? -74 : -174 }]}>
        <AcademyText style={[styles.eyebrow, { color: p.tint }]}>
          {t('scenario.route.sheet.eyebrow', {
            n: place.line,
            lv: place.stage,
            stage: place.stageTitle,
            k: place.lesson,
          })}
        </AcademyText>
        <AcademyText role="heading" style={[styles.title, { color: p.ink }]}>
          {lesson.title}
        </AcademyText>
        <View style={styles.tags}>
          {tags.map((tag) => (
            <AcademyText key={tag} style={[styles.tag, { color: p.ink2, backgroundColor: p.chip }]}>
              {tag}
            </AcademyText>
          ))}
          {isDone && (
            <View style={[styles.tag, styles.done, { backgroundColor: tint(p.olive, '24') }]}>
              <Check size={12} strokeWidth={3} color={p.olive} />
              <AcademyText style={[styles.small, { color: p.olive }]}>{t('scenario.completed')}</AcademyText>
            </View>
          )}
        </View>
        <LessonCard p={p}>
          <AcademyText style={[styles.text, { color: p.ink }]}>{lesson.intro}</AcademyText>
        </LessonCard>
        <AcademyText style={[styles.text, { color: p.ink2 }]}>
          <AcademyText style={[styles.text, { color: p.olive, fontWeight: '800' }]}>
            {t('scenario.route.sheet.aim')}
          </AcademyText>
          {aim}
        </AcademyText>
        {onRetry && (
          <Tip p={p} icon={WifiOff} title={t('scenario.lessonNotLoaded')}>
            <AcademyText style={[styles.text, { color: p.ink2 }]}>
              {t('scenario.lessonNotLoadedBody')}
            </AcademyText>
            <Tap onPress={onRetry} room={10}>
              <AcademyText style={[styles.text, { color: p.tint, fontWeight: '800' }]}>
                {t('common.retry')}
              </AcademyText>
            </Tap>
          </Tip>
        )}
        {!isLoaded && !onRetry && <Spinner color={p.tint} />}
        {lesson.expressions.length > 0 && (
          <>
            <Heading p={p}>{t('scenario.lesson.canSay')}</Heading>
            <LessonCard p={p}>
              {lesson.expressions.map((expression) => (
                <SentenceRow key={expression.id} open={open} {...expression} />
              ))}
            </LessonCard>
          </>
        )}
      </View>
    </LessonFrame>
  );
}

const styles = StyleSheet.create({
  band: { height: 300, overflow: 'hidden' },
  bar: { position: 'absolute', left: 16, right: 16, flexDirection: 'row', alignItems: 'center', gap: 10 },
  pill: {
    flexShrink: 1,
    fontSize: 12,
    lineHeight: 18,
    fontWeight: '700',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 15,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  // With a picture, the text begins in its lower part; without one, at the top.
  body: { paddingHorizontal: 16, gap: 12 },
  eyebrow: { fontSize: 12, lineHeight: 18, fontWeight: '800' },
  title: { fontSize: 27, lineHeight: 36, fontWeight: '900' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tag: {
    fontSize: 12,
    lineHeight: 18,
    fontWeight: '700',
    paddingHorizontal: 9,
    paddingVertical: 4,
    borderRadius: 9,
    overflow: 'hidden',
  },
  done: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  small: { fontSize: 12, lineHeight: 18, fontWeight: '700' },
  text: { fontSize: 15, lineHeight: 23 },
  note: { fontSize: 12, lineHeight: 18, textAlign: 'center' },
});
