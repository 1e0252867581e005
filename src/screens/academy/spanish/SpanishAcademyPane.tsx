/*
 * Puts one Spanish section on the page together with its level sheet. `useSpanishSection` is
 * called once here, so the course and the sheet work on the same level. The course asks for the
 * sheet through `onChooseLevel`, the sheet sets the level, and the new level remounts the scroll
 * view.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import type { CoursePaneProps } from '../coursePanes';
import { useAcademySync } from '../useAcademySync';
import { ExamLevels } from './ExamLevels';
import { LevelSheet } from './LevelSheet';
import { SpanishCourse } from './SpanishCourse';
import { useSpanishSection } from './useSpanishSection';

/** One section of the Spanish academy. */
export function SpanishAcademyPane({ pane, bottomPad }: CoursePaneProps) {
  const { locale } = useUiLocale();
  const section = useSpanishSection(pane);
  // Held outside the scroll view, so the remount on a new level does not reset it.
  const [isChoosing, setChoosing] = useState(false);
  useAcademySync('es');
  const Course = pane === 'exam' ? ExamLevels : SpanishCourse;
  return (
    <ContentLocaleContext value={locale}>
      <ScrollView
        // A new level begins at its top.
        key={section.level}
        testID={`spanish-academy-${pane}`}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: bottomPad }]}
      >
        <Course section={section} onChooseLevel={() => setChoosing(true)} />
      </ScrollView>
      <LevelSheet section={section} open={isChoosing} onClose={() => setChoosing(false)} />
    </ContentLocaleContext>
  );
}

const styles = StyleSheet.create({ page: { padding: 14, gap: 14 } });
