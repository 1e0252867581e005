import { StyleSheet } from 'react-native';
import { isSoundSystemKind, type SpecialtyKind } from '../../../courses/specialty/kinds';
import type { SpecialtyLesson } from '../../../courses/specialty/lesson';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { ScenarioArtwork } from '../../../lessons/kit/ScenarioArtwork';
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

/** A few lessons show where one hears such sentences, with the picture of a scenario. */
const SCENES: Record<string, string | undefined> = {
  'sc-25': 'kr.travel',
  'sc-27': 'kr.food',
  'sc-43': 'kr.travel',
  'hf-19': 'kr.food',
  'hf-20': 'kr.travel',
  'hf-35': 'kr.travel',
};

/** What to watch for before the rule is told. */
export function GuideCard({ kind, lesson: { id, guide, examples }, accent, onPlay }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const [first] = examples;
  if (!guide) return null;
  return (
    <LessonCard color={accent.fill}>
      <AcademyText style={[styles.title, { color: accent.ink }]}>{t(titleOf(kind))}</AcademyText>
      <ScenarioArtwork compact themeId={SCENES[id] ?? ''} />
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
