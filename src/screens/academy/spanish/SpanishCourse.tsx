/*
 * Fits a Spanish section into the shared course layout. The units follow the chosen level through
 * `shown`, while the outcome counts all lessons of the section. The bar for switching appears only
 * when there is more than one level.
 */
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyCourseLayout } from '../../../lessons/kit/course/AcademyCourseLayout';
import { chaptersOf } from './chapters';
import { certificateIcon } from './section';
import type { SpanishLessonRow, SpanishSection } from './useSpanishSection';
import { useSpanishTools } from './useSpanishTools';

interface Props {
  section: SpanishSection;
  onChooseLevel(): void;
}

const subtitle = ({ level, minutesLabel }: SpanishLessonRow) => `${level} · ${minutesLabel}`;

/** Sounds, grammar, verbs or the Spanish-speaking world, in units of one level each. */
export function SpanishCourse({ section, onChooseLevel }: Props) {
  const { t } = useUiLocale();
  // `next` is the first lesson again once all shown ones are done. It is undefined only when
  // nothing is shown, and then `current` is undefined too.
  const { title, lessons, shown, next, levels, levelLabel, open } = section;
  // `chaptersOf` makes no empty chapters, so the id of the first lesson can serve as the id of the
  // unit.
  const units = chaptersOf(shown).map((chapter) => ({
    id: chapter.lessons[0]?.id ?? chapter.title,
    title: chapter.title,
    lessons: chapter.lessons.map((lesson) => ({ ...lesson, subtitle: subtitle(lesson), locked: false })),
  }));
  return (
    <AcademyCourseLayout
      pane={section.section}
      courseName={title}
      target={
        levels.length > 1
          ? {
              label: t('academy.course.currentLevel'),
              title: levelLabel,
              subtitle: title,
              actionLabel: t('academy.switch'),
              onPress: onChooseLevel,
            }
          : undefined
      }
      current={next && { ...next, lessonId: next.id, subtitle: subtitle(next) }}
      tools={useSpanishTools(section, next)}
      units={units}
      outcome={t('academy.course.outcome', { n: lessons.length })}
      certificateIcon={certificateIcon(section.section)}
      onOpenLesson={open}
    />
  );
}
