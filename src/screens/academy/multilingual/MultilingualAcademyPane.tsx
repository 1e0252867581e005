/*
 * Draws a section of the academy as a scrolling page. The pane reads the section once, then gives
 * it to one of two overviews: grammar gets a course divided into units, other sections a flat
 * route of lessons. Both take the lessons, the target to continue with and the `open` action from
 * that one object, so the list and the continue button agree. Texts below are set in the interface
 * language.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyContinueHero } from '../../../lessons/kit/AcademyContinueHero';
import { AcademyRouteHairline } from '../../../lessons/kit/AcademyRouteHairline';
import { AcademyRouteLessonRow } from '../../../lessons/kit/AcademyRouteLessonRow';
import { AcademyRouteListCard } from '../../../lessons/kit/AcademyRouteListCard';
import { AcademyCourseLayout } from '../../../lessons/kit/course/AcademyCourseLayout';
import { CourseToolTile } from '../../../lessons/kit/course/CourseToolTile';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { BookOpen } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { CoursePaneProps } from '../coursePanes';
import { useAcademySync } from '../useAcademySync';
import { sectionEyebrow, sectionLook, sectionTint } from './section';
import { useLessonTools } from './useLessonTools';
import { type MultilingualSection, useMultilingualSection } from './useMultilingualSection';

/** One section of the French, German, Russian or Vietnamese academy. */
export function MultilingualAcademyPane({ pane, bottomPad }: CoursePaneProps) {
  const language = getLearningLanguage();
  const { locale } = useUiLocale();
  const section = useMultilingualSection(language, pane);
  useAcademySync(language);
  // Chosen as a component, not called as a function, since each has hooks of its own. Moving
  // between grammar and another section therefore mounts afresh, while the other sections share
  // `LessonRoute`.
  const Overview = pane === 'grammar' ? GrammarCourse : LessonRoute;
  return (
    <ContentLocaleContext value={locale}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: bottomPad }]}
      >
        <Overview language={language} name={pane} section={section} />
      </ScrollView>
    </ContentLocaleContext>
  );
}

interface Props {
  language: string;
  /**
   * The key of the pane, such as `grammar` or `exam`. `sectionLook` gives any other key the
   * starter name and olive.
   */
  name: string;
  section: MultilingualSection;
}

/**
 * Lessons in a grammar unit; the last unit may hold fewer.
 */
const UNIT_SIZE = 4;

function GrammarCourse({ name, section }: Props) {
  const { t } = useUiLocale();
  const { lessons, target, open } = section;
  // The first of every four lessons opens a unit and lends it id and title; the others return an
  // empty list, which `flatMap` drops. Ten lessons give units from positions 0, 4 and 8, holding
  // 4, 4 and 2. No lessons give no units.
  const units = lessons.flatMap((first, i) => {
    if (i % UNIT_SIZE !== 0) return [];
    const own = lessons.slice(i, i + UNIT_SIZE);
    // `locked` is fixed at false, so no lesson waits for another to be done.
    return {
      id: first.id,
      title: first.title,
      lessons: own.map((lesson) => ({ ...lesson, subtitle: lesson.minutesLabel, locked: false })),
    };
  });
  // The target is copied to add the `lessonId` and `subtitle` passed on here; without a target,
  // `current` gets no lesson. `useLessonTools` is a hook called inside the JSX, so it must stay
  // outside any condition.
  return (
    <AcademyCourseLayout
      pane="grammar"
      courseName={t(sectionLook(name).name)}
      current={target && { ...target, lessonId: target.id, subtitle: target.minutesLabel }}
      tools={useLessonTools(section)}
      units={units}
      outcome={t('academy.course.grammarOutcome')}
      certificateIcon={BookOpen}
      onOpenLesson={open}
    />
  );
}

function LessonRoute({ language, name, section }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { lessons, doneCount, allDone, target, open } = section;
  const counts = { done: doneCount, total: lessons.length };
  // A row is marked current by comparing references, so `target` must be one of the objects in
  // `lessons`, not a copy. Once all are done no row is marked, and the hero offers a replay.
  // Without a target the hero's title is empty and `open` receives undefined.
  return (
    <>
      <AcademyContinueHero
        pane={name}
        eyebrow={sectionEyebrow(language, name, t(sectionLook(name).name))}
        title={target?.title ?? ''}
        meta={t('academy.lessonsDone', counts)}
        retry={allDone}
        actionLabel={t(allDone ? 'academy.replay' : 'common.continue')}
        accessibilityLabel={t('academy.continueLearning')}
        onPress={() => open(target?.id)}
      />
      <View style={styles.tools}>
        {useLessonTools(section).map(({ key, ...tool }) => (
          <CourseToolTile key={key} {...tool} />
        ))}
      </View>
      <View style={styles.head}>
        <Text role="heading" style={[styles.heading, { color: colors.ink }]}>
          {t('academy.route')}
        </Text>
        <Text style={[styles.count, { color: colors.greenInk }]}>{t('academy.lessonsCount', counts)}</Text>
      </View>
      <AcademyRouteListCard colors={colors}>
        {lessons.map((lesson, i) => (
          <Fragment key={lesson.id}>
            {i > 0 && <AcademyRouteHairline colors={colors} inset />}
            <AcademyRouteLessonRow
              number={lesson.number}
              title={lesson.title}
              titleLines={2}
              description={lesson.summary}
              meta={`${lesson.minutesLabel} · ${t('academy.questions', { count: lesson.questions })}`}
              done={lesson.done}
              current={!allDone && lesson === target}
              accent={sectionTint(name, colors)}
              colors={colors}
              onPress={() => open(lesson.id)}
            />
          </Fragment>
        ))}
      </AcademyRouteListCard>
      {name === 'exam' && <Text style={[styles.note, { color: colors.ink3 }]}>{t('academy.examNote')}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: 14, gap: 14 },
  tools: { flexDirection: 'row', gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { fontSize: 16, lineHeight: 22, fontWeight: '800' },
  count: { fontSize: 13, fontWeight: '700' },
  note: { fontSize: 12, lineHeight: 18 },
});
