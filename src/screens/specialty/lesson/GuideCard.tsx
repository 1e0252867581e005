import { StyleSheet } from 'react-native';
import { isSoundSystemKind, type SpecialtyKind } from '../../../courses/specialty/kinds';
import type { SpecialtyLesson } from '../../../courses/specialty/lesson';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AudioButton } from './AudioButton';
import type { Accent } from './SpecialtyRunner';

interface Props {
  kind: SpecialtyKind;
  lesson: SpecialtyLesson;
  accent: Accent;
  onPlay(text: string): void;
}

function titleOf(kind: SpecialtyKind) {
  if (kind === 'honorific') return 'academy.guide.speakerContext';
  return isSoundSystemKind(kind) ? 'academy.guide.listenFocus' : 'academy.guide.wordContext';
}

/** What to watch for before the rule is told. */
export function GuideCard({ kind, lesson: { guide, examples }, accent, onPlay }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const [first] = examples;
  if (!guide) return null;
  return (
    <LessonCard color={accent.fill}>
      <AcademyText style={[styles.title, { color: accent.ink }]}>{t(titleOf(kind))}</AcademyText>
      <AcademyText style={[styles.text, { color: colors.ink }]}>{guide.listenFor}</AcademyText>
      {first && (
        <AudioButton
          text={first.korean}
          label={t('academy.guide.playFirst')}
          accent={accent}
          onPress={onPlay}
        />
      )}
    </LessonCard>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 14, lineHeight: 20, fontWeight: '800' },
  text: { fontSize: 15, lineHeight: 23 },
});
