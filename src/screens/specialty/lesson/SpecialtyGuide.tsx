/*
 * Shows a task with its help folded away. The learner reads title and text first, and the button
 * at the bottom shows or hides the lines.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Disclosure } from '../../../lessons/kit/Disclosure';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { Accent } from './SpecialtyRunner';

interface Props {
  title: string;
  text: string;
  /** What the button says while the lines are hidden. */
  openLabel: string;
  /**
   * Each line is also its React key, so the lines of one card have to differ. `SpeakStep` numbers
   * its questions, which keeps them apart.
   */
  lines: readonly string[];
  accent: Accent;
}

/** A task that the learner thinks about before help is shown. */
export function SpecialtyGuide({ title, text, openLabel, lines, accent }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  // Held by the card alone: several cards open independently, and a card that is unmounted, for
  // instance by a change of step, comes back closed.
  const [isOpen, setOpen] = useState(false);
  return (
    <LessonCard color={accent.fill} style={styles.card}>
      <AcademyText style={[styles.title, { color: accent.ink }]}>{title}</AcademyText>
      <AcademyText style={[styles.text, { color: colors.ink }]}>{text}</AcademyText>
      {isOpen &&
        lines.map((line) => (
          <AcademyText key={line} choice style={[styles.text, { color: colors.ink2 }]}>
            {line}
          </AcademyText>
        ))}
      <Disclosure
        label={isOpen ? t('academy.guide.collapse') : openLabel}
        isOpen={isOpen}
        onToggle={() => setOpen(!isOpen)}
      />
    </LessonCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6, paddingBottom: 4 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '800' },
  text: { fontSize: 15, lineHeight: 23 },
});
