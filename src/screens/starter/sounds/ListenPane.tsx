import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ON_TINT, SAGE } from '../../../lessons/kit/academyTints';
import { LearningText } from '../../../lessons/kit/LearningText';
import { OptionTap } from '../../../lessons/questions/OptionTap';
import { SilentNote } from '../../../lessons/speech/SilentNote';
import { AcademyText } from '../../../ui/AcademyText';
import { Check, Volume2, X } from '../../../ui/icons';
import { LiveView } from '../../../ui/LiveView';
import { academyCard, tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { PaneProps } from './StudyPage';

/** The learner hears an item and finds it among others. */
export function ListenPane({ stageZero }: PaneProps) {
  const { run, item, sound, speak } = stageZero;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const isAsked = run.options.length > 1;
  const question = run.unheard && item ? item.cue : t('sz.listenQuiz');
  const isRight = run.selected === item?.id;
  return (
    <>
      <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
        {question}
      </AcademyText>
      <Tap label={t('sz.listenAgain')} onPress={() => speak()} style={styles.play}>
        <Volume2 size={22} strokeWidth={2.2} color={ON_TINT} />
        <AcademyText style={styles.playText}>
          {t(sound.isPlaying ? 'sz.x.playing' : 'sz.listenAgain')}
        </AcademyText>
      </Tap>
      {isAsked && (
        <View role="radiogroup" aria-label={question} style={styles.grid}>
          {run.options.map(({ id, front }) => {
            const isSelected = id === run.selected;
            const isAnswer = run.answered && id === item?.id;
            const isWrong = run.answered && isSelected && !isAnswer;
            const marked = isAnswer || (isSelected && !run.answered);
            return (
              <OptionTap
                key={id}
                text={front}
                isRight={isAnswer}
                isChosen={isSelected}
                isAnswered={run.answered}
                disabled={run.answered}
                onPress={() => stageZero.choose(id)}
                style={[
                  academyCard(colors),
                  styles.option,
                  marked && { borderColor: SAGE, borderWidth: 2, backgroundColor: tint(SAGE, '1f') },
                  isWrong && { borderColor: colors.red, borderWidth: 2 },
                ]}
              >
                <LearningText
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  style={[styles.front, isWrong && { color: colors.redInk }]}
                >
                  {front}
                </LearningText>
                {isAnswer && <Check size={18} strokeWidth={3} color={colors.greenInk} />}
                {isWrong && <X size={18} strokeWidth={3} color={colors.redInk} />}
              </OptionTap>
            );
          })}
        </View>
      )}
      {run.unheard && !run.answered && <SilentNote asksInWriting={isAsked} />}
      <LiveView live="status">
        {run.answered ? (
          <AcademyText style={[styles.result, { color: isRight ? colors.greenInk : colors.redInk }]}>
            {t(isRight ? 'sz.correctNice' : 'sz.correctMarked')}
          </AcademyText>
        ) : (
          isAsked &&
          !run.unheard &&
          run.selected === null && (
            <AcademyText style={[styles.result, { color: colors.ink3 }]}>{t('sz.listenFirst')}</AcademyText>
          )
        )}
      </LiveView>
    </>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 19, lineHeight: 26, fontWeight: '900' },
  play: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderRadius: 18,
    backgroundColor: SAGE,
  },
  playText: { fontSize: 16, lineHeight: 22, fontWeight: '800', color: ON_TINT },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  option: {
    width: '48%',
    flexGrow: 1,
    minHeight: 96,
    justifyContent: 'center',
  },
  front: { fontSize: 32, lineHeight: 42, fontWeight: '800' },
  result: { fontSize: 14, lineHeight: 21, fontWeight: '700', textAlign: 'center' },
});
