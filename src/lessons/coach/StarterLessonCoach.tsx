import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StarterLessonGuide } from '../../courses/starter/lessonGuide';
import type { MessageKey } from '../../i18n/messages';
import { useUiLocale } from '../../i18n/uiLocale';
import { AcademyText } from '../../ui/AcademyText';
import { ChevronDown, ChevronUp } from '../../ui/icons';
import { Tap } from '../../ui/Tap';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { ScenarioArtwork } from '../kit/ScenarioArtwork';

/** Before a lesson, while practising, and at its end. */
export type LessonCoachMode = 'prepare' | 'personal' | 'recall';

interface Part {
  label: MessageKey;
  toggle: MessageKey;
  main: string;
  body?: string;
  hidden: string[];
}

const partsOf = (guide: StarterLessonGuide): Record<LessonCoachMode, Part> => ({
  prepare: {
    label: 'academy.guide.prepareTitle',
    toggle: 'academy.guide.showFocus',
    main: guide.objective,
    body: guide.opening,
    hidden: [guide.focus],
  },
  personal: {
    label: 'academy.guide.personalTitle',
    toggle: 'academy.guide.showHint',
    main: guide.personalTask,
    hidden: [guide.hint, ...guide.checkpoints.map((check, i) => `${i + 1}. ${check}`)],
  },
  recall: {
    label: 'academy.guide.recallTitle',
    toggle: 'academy.guide.checkRecall',
    main: guide.recallQuestion,
    hidden: [guide.recallAnswer],
  },
});

/** A few lessons open with the picture of a scenario that they lead to. */
const SCENES: Record<string, string | undefined> = {
  kr_s1_l20: 'kr.social',
  kr_s1_l23: 'kr.food',
  kr_s2_l22: 'kr.travel',
};

/** Whether a lesson has a word to its learner. */
export const hasStarterLessonCoach = ({ coach }: { coach?: StarterLessonGuide }): boolean =>
  coach !== undefined;

interface Props {
  /** Not every lesson has one. */
  guide?: StarterLessonGuide;
  mode: LessonCoachMode;
  /** Before the lesson, where it may have a picture. */
  lessonId?: string;
}

/** A word to the learner at one moment of a lesson. Give each mode a place of its own: it begins folded. */
export const StarterLessonCoach = ({ guide, mode, lessonId = '' }: Props) =>
  guide ? <CoachCard guide={guide} mode={mode} artworkId={SCENES[lessonId]} /> : null;

interface CardProps {
  guide: StarterLessonGuide;
  mode: LessonCoachMode;
  artworkId?: string;
}

function CoachCard({ guide, mode, artworkId }: CardProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const [isOpen, setOpen] = useState(false);
  const { label, toggle, main, body, hidden } = partsOf(guide)[mode];
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <View style={styles.card}>
      <AcademyText style={[styles.label, { color: colors.oliveInk }]}>{t(label)}</AcademyText>
      {mode === 'prepare' && artworkId && <ScenarioArtwork compact themeId={artworkId} />}
      <AcademyText style={[styles.main, { color: colors.ink }]}>{main}</AcademyText>
      {body && <AcademyText style={[styles.text, { color: colors.ink2 }]}>{body}</AcademyText>}
      <Tap expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.toggle}>
        <AcademyText style={[styles.toggleText, { color: colors.oliveInk }]}>
          {t(isOpen ? 'academy.guide.collapse' : toggle)}
        </AcademyText>
        <Chevron size={13} strokeWidth={2.6} color={colors.oliveInk} />
      </Tap>
      {isOpen && (
        <View style={styles.hidden}>
          {hidden.map((text) => (
            <AcademyText key={text} style={[styles.text, { color: colors.ink2 }]}>
              {text}
            </AcademyText>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 16,
    gap: 8,
    marginVertical: 8,
    borderRadius: 18,
    backgroundColor: 'rgba(108,122,58,0.08)',
  },
  label: { fontSize: 12, lineHeight: 17, fontWeight: '800' },
  main: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
  text: { fontSize: 13, lineHeight: 21 },
  toggle: { minHeight: 44, flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  toggleText: { fontSize: 13, fontWeight: '600' },
  hidden: { gap: 6 },
});
