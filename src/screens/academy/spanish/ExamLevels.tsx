/*
 * Shows the exam section as a bar with the current level above a route of chapters. Only the
 * lessons of the chosen level are cut into chapters, so another level gives another route. The bar
 * changes nothing itself: it calls `onChooseLevel` and leaves the choice to the owner.
 */
import { View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { academyContinueTint } from '../../../lessons/kit/academyTints';
import { CourseTargetBar } from '../../../lessons/kit/course/CourseTargetBar';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { chaptersOf } from './chapters';
import { SpanishRoute } from './SpanishRoute';
import type { SpanishSection } from './useSpanishSection';

interface Props {
  section: SpanishSection;
  onChooseLevel(): void;
}

/** What the exams ask for, level by level. */
export function ExamLevels({ section, onChooseLevel }: Props) {
  const { colors, isDark } = useAppTheme();
  const { t } = useUiLocale();
  // Chapter numbers run on across levels: with 13 lessons in A1 and 2 in A2, A1 fills chapters 1
  // to 3 and A2 is chapter 4.
  return (
    <>
      <View testID="spanish-level-switcher">
        <CourseTargetBar
          accent={academyContinueTint('exam', isDark)}
          target={{
            label: t('academy.studyLevel'),
            title: section.levelLabel,
            subtitle: section.title,
            actionLabel: t('academy.switch'),
            onPress: onChooseLevel,
          }}
        />
      </View>
      <SpanishRoute
        section={section}
        heading={t('academy.route')}
        chapters={chaptersOf(section.shown).map((chapter, i) => ({
          ...chapter,
          eyebrow: t('academy.chapterN', { n: i + 1 }),
        }))}
      />
      <Text style={{ fontSize: 12, lineHeight: 18, color: colors.ink3 }}>{section.labels.original}</Text>
    </>
  );
}
