/*
 * Draws a section as a continue card, a row of tools and one card for each chapter. The caller
 * decides how the lessons are split into chapters, while progress, the next lesson and navigation
 * come from `section`. The continue card counts the lessons of the chosen level, but the heading
 * counts the whole section.
 */
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyContinueHero } from '../../../lessons/kit/AcademyContinueHero';
import { AcademyRouteChapterHeader } from '../../../lessons/kit/AcademyRouteChapterHeader';
import { AcademyRouteHairline } from '../../../lessons/kit/AcademyRouteHairline';
import { AcademyRouteLessonRow } from '../../../lessons/kit/AcademyRouteLessonRow';
import { AcademyRouteListCard } from '../../../lessons/kit/AcademyRouteListCard';
import { CourseToolTile } from '../../../lessons/kit/course/CourseToolTile';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { sectionAccent } from './section';
import type { SpanishLessonRow, SpanishSection } from './useSpanishSection';
import { useSpanishTools } from './useSpanishTools';

interface Chapter {
  eyebrow: string;
  title: string;
  /**
   * These must be the row objects of `section` themselves, not copies, because the current lesson
   * is found by identity.
   */
  lessons: SpanishLessonRow[];
}

interface Props {
  section: SpanishSection;
  heading: string;
  /**
   * Each chapter is keyed by its first lesson, so no two may begin with the same one.
   */
  chapters: Chapter[];
}

/** A section as a list of chapters, with all their lessons in sight. */
export function SpanishRoute({ section, heading, chapters }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  // `next` is missing only when `shown` is empty; the card then carries the empty label and is
  // disabled.
  const { labels, lessons, shown, next, doneCount, open } = section;
  // `useSpanishTools` is a hook although it is called within the markup, so it must run on every
  // render and cannot go behind a condition. Its learn tool gets the first shown lesson here, not
  // the next one.
  return (
    <>
      <AcademyContinueHero
        pane={section.section}
        eyebrow={section.title}
        title={next?.title ?? labels.empty}
        meta={`${doneCount} / ${shown.length} · ${labels.completed}`}
        actionLabel={t('common.continue')}
        disabled={!next}
        accessibilityLabel={t('academy.continueLearning')}
        onPress={() => open(next?.id)}
      />
      <View style={styles.tools}>
        {useSpanishTools(section, shown[0]).map(({ key, ...tool }) => (
          <CourseToolTile key={key} {...tool} />
        ))}
      </View>
      <View style={styles.head}>
        <Text role="heading" style={[styles.heading, { color: colors.ink }]}>
          {heading}
        </Text>
        <Text style={[styles.count, { color: colors.greenInk }]}>
          {`${lessons.filter(({ done }) => done).length} / ${lessons.length}`}
        </Text>
      </View>
      {chapters.map((chapter) => (
        <RouteChapter key={chapter.lessons[0]?.id} section={section} chapter={chapter} />
      ))}
    </>
  );
}

function RouteChapter({ section, chapter }: { section: SpanishSection; chapter: Chapter }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const accent = sectionAccent(section.section, colors);
  const done = chapter.lessons.filter((lesson) => lesson.done).length;
  const isDone = done === chapter.lessons.length;
  // `lesson === section.next` compares objects. It works because filtering and slicing pass the
  // same rows on. When all lessons are done, `next` is the first one again, so that row is both
  // done and current.
  return (
    <AcademyRouteListCard colors={colors}>
      <AcademyRouteChapterHeader
        eyebrow={chapter.eyebrow}
        title={chapter.title}
        meta={`${done}/${chapter.lessons.length}`}
        metaTint={isDone ? colors.olive : undefined}
        accent={accent}
        colors={colors}
      />
      {chapter.lessons.map((lesson, i) => (
        <View key={lesson.id} testID={`spanish-academy-${lesson.id}`}>
          <AcademyRouteHairline colors={colors} inset={i > 0} />
          <AcademyRouteLessonRow
            number={lesson.number}
            title={lesson.title}
            titleLines={2}
            description={lesson.summary}
            meta={[
              lesson.level,
              lesson.minutesLabel,
              t('academy.questions', { count: lesson.questions }),
            ].join(' · ')}
            done={lesson.done}
            current={lesson === section.next}
            accent={accent}
            colors={colors}
            onPress={() => section.open(lesson.id)}
          />
        </View>
      ))}
    </AcademyRouteListCard>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: 'row', gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { fontSize: 16, lineHeight: 22, fontWeight: '800' },
  count: { fontSize: 13, fontWeight: '700' },
});
