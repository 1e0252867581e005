/*
 * Shows an example's spelling on the left and its reading on the right, with a button that plays
 * the Korean. In a riddle the reading and the note stay hidden until the learner opens them with
 * the disclosure at the bottom. Spelling, translation and sound are there from the start.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SpecialtyExample } from '../../../courses/specialty/lesson';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Disclosure } from '../../../lessons/kit/Disclosure';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { AcademyText } from '../../../ui/AcademyText';
import { ArrowRight } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AudioButton } from './AudioButton';
import { ExampleLine, ExampleNote, ExampleNumber, ExampleReading } from './ExampleParts';
import type { Accent } from './SpecialtyRunner';

interface Props {
  example: SpecialtyExample;
  number: number;
  /** The learner has to hear it before its reading is shown. */
  isRiddle: boolean;
  accent: Accent;
  /**
   * Gets the Korean text through `AudioButton`; this card plays nothing itself.
   */
  onPlay(text: string): void;
}

/** What is written beside what is heard. */
export function SoundExample({ example, number, isRiddle, accent, onPlay }: Props) {
  const { korean, translation, note } = example;
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  // `isRiddle` only sets the starting value. If it changes while the card is mounted, what is
  // revealed stays as it is. The learner can hide the reading again, and the note goes with it.
  const [isRevealed, setRevealed] = useState(!isRiddle);
  return (
    <LessonCard>
      <View style={styles.row}>
        <ExampleNumber number={number} accent={accent} />
        <AcademyText style={[styles.grow, styles.text, { color: colors.ink2 }]}>
          {t('academy.specialty.exampleN', { n: number })}
        </AcademyText>
        <AudioButton text={korean} accent={accent} onPress={onPlay} />
      </View>
      <View style={styles.row}>
        <Side label={t('academy.specialty.writeForm')}>
          <ExampleLine example={example} />
        </Side>
        <ArrowRight size={16} strokeWidth={2.4} color={accent.ink} />
        <Side label={t('academy.specialty.readsAs')}>
          {isRevealed ? (
            <ExampleReading
              example={example}
              style={[styles.reading, { color: accent.ink, fontFamily: fonts.content }]}
            />
          ) : (
            <AcademyText style={[styles.text, styles.hidden, { color: colors.ink3 }]}>
              {t('academy.guide.listenThenCheck')}
            </AcademyText>
          )}
        </Side>
      </View>
      <AcademyText style={[styles.text, { color: colors.ink2 }]}>{translation}</AcademyText>
      {note && isRevealed && <ExampleNote>{note}</ExampleNote>}
      {isRiddle && (
        <Disclosure
          label={t(isRevealed ? 'academy.guide.hideReading' : 'academy.guide.checkReading')}
          isOpen={isRevealed}
          onToggle={() => setRevealed(!isRevealed)}
        />
      )}
    </LessonCard>
  );
}

/**
 * One half of the comparison. Both halves have `flex: 1`, so they share the width left by the
 * arrow equally, and `minWidth: 0` lets long text wrap instead of widening its half.
 */
function Side({ label, children }: { label: string; children: ReactNode }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.side}>
      <AcademyText style={[styles.label, { color: colors.ink3 }]}>{label}</AcademyText>
      {children}
    </View>
  );
}

/**
 * `hidden` has a minimum height of 29, the line height of `reading`. The hint alone would take 21
 * + 4 = 25, so without it the card would grow by 4 when a reading of one line is revealed. Change
 * the two values together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  grow: { flex: 1 },
  side: { flex: 1, minWidth: 0, gap: 2 },
  label: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
  reading: { fontSize: 19, lineHeight: 29, fontWeight: '700' },
  hidden: { minHeight: 29, paddingTop: 4 },
  text: { fontSize: 14, lineHeight: 21 },
});
