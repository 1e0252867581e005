import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ON_TINT } from '../../../lessons/kit/academyTints';
import { AcademyText } from '../../../ui/AcademyText';
import { TapSubject } from '../../../ui/doubleTap';
import { ArrowRight, ChevronLeft, ChevronRight, Mic, Volume2 } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { TickMark } from '../../../ui/TickMark';
import { TappableLookupText } from '../../../words/lookup/TappableLookupText';
import { ActionChip, DetailButton } from './controls';
import { LessonFrame } from './LessonFrame';
import { toggled } from './lessonSession';
import type { OpenLesson } from './openLesson';
import { Heading, LessonCard } from './pieces';

/** Shadows the key sentences, then asks for one of the learner's own. */
export function ExpressPhase({ open, onDone }: { open: OpenLesson; onDone(): void }) {
  const { t } = useUiLocale();
  const { palette: p, lesson, session, change, playLessonAudio, explain } = open;
  const { expressions, coaching, productionChallenge } = lesson;
  const index = session.expressionIndex;
  const expression = expressions[index];
  const isLast = index >= expressions.length - 1;
  const prompt = coaching?.personalPrompt || productionChallenge.prompt;
  const hear = () => expression && playLessonAudio(expression.target, { id: expression.id, wanted: true });
  return (
    <LessonFrame
      footer={
        <View style={styles.player}>
          <Tap
            label={t('scenario.lesson.prevLine')}
            disabled={index === 0}
            onPress={() => change({ expressionIndex: index - 1 })}
            style={[styles.step, { backgroundColor: p.chip, opacity: index === 0 ? 0.6 : 1 }]}
          >
            <ChevronLeft size={22} color={p.ink2} />
          </Tap>
          <Tap
            label={t('scenario.lesson.original')}
            onPress={hear}
            style={[styles.play, { backgroundColor: p.tint }]}
          >
            <Volume2 size={26} color={ON_TINT} />
          </Tap>
          <TapSubject value={`${index}`}>
            <Tap
              label={t(isLast ? 'scenario.lesson.toCheck' : 'scenario.lesson.nextLine')}
              onPress={() => (isLast ? onDone() : change({ expressionIndex: index + 1 }))}
              style={[styles.step, { backgroundColor: isLast ? p.tint : p.chip }]}
            >
              {isLast ? <ArrowRight size={22} color={ON_TINT} /> : <ChevronRight size={22} color={p.ink2} />}
            </Tap>
          </TapSubject>
        </View>
      }
    >
      {expression && (
        <LessonCard p={p}>
          <View style={styles.head}>
            <AcademyText style={[styles.small, { flex: 1, color: p.tint, fontWeight: '700' }]}>
              {t('scenario.lesson.shadow', { n: index + 1, total: expressions.length })}
            </AcademyText>
            <ActionChip p={p} icon={Volume2} label={t('scenario.lesson.original')} onPress={hear} />
          </View>
          <TappableLookupText
            localize={false}
            inheritFont
            text={expression.target}
            contextTranslation={expression.translation}
            style={[styles.target, { color: p.ink }]}
          />
          <View style={styles.head}>
            <AcademyText style={[styles.text, { flex: 1, color: p.ink2 }]}>
              {expression.translation}
            </AcademyText>
            <DetailButton
              p={p}
              label={t('scenario.lesson.detail')}
              onPress={() => explain({ target: expression.target, translation: expression.translation })}
            />
          </View>
        </LessonCard>
      )}
      {prompt !== '' && (
        <LessonCard p={p}>
          <View style={styles.head}>
            <Mic size={18} color={p.tint} />
            <Heading p={p}>{t('scenario.lesson.challenge')}</Heading>
          </View>
          <AcademyText style={[styles.text, { color: p.ink }]}>{prompt}</AcademyText>
          {coaching?.hint && (
            <AcademyText style={[styles.small, { color: p.ink3 }]}>{coaching.hint}</AcademyText>
          )}
          {productionChallenge.checklist.map((item, i) => {
            const isOn = session.checkedItems.includes(i);
            return (
              <Tap
                key={item}
                role="checkbox"
                on={isOn}
                haptic="selection"
                onPress={() => change({ checkedItems: toggled(session.checkedItems, i) })}
                style={styles.check}
              >
                <TickMark isOn={isOn} fill={p.green} tick="#FFFFFF" ring={p.faint} />
                <AcademyText style={[styles.text, { flex: 1, color: p.ink }]}>{item}</AcademyText>
              </Tap>
            );
          })}
        </LessonCard>
      )}
    </LessonFrame>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  small: { fontSize: 13, lineHeight: 19 },
  target: { fontSize: 23, lineHeight: 35, fontWeight: '800' },
  text: { fontSize: 15, lineHeight: 23 },
  check: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  player: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 26 },
  step: { width: 46, height: 46, borderRadius: 23, alignItems: 'center', justifyContent: 'center' },
  play: { width: 62, height: 62, borderRadius: 31, alignItems: 'center', justifyContent: 'center' },
});
