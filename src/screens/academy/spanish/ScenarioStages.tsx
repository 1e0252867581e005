/*
 * Makes one chapter of each stage, theme by theme, and hands them to `SpanishRoute`; it reads
 * `section.lessons`, so a chosen level does not thin out the stages.
 */
import { useUiLocale } from '../../../i18n/uiLocale';
import { SpanishRoute } from './SpanishRoute';
import type { SpanishSection } from './useSpanishSection';

/** The scenarios, stage by stage through their themes. */
export function ScenarioStages({ section }: { section: SpanishSection }) {
  const { t } = useUiLocale();
  const chapters = section.scenarioThemes.flatMap((theme) =>
    theme.stages.map((stage) => ({
      eyebrow: theme.title,
      title: stage.title,
      lessons: section.lessons.filter(({ stageID }) => stageID === stage.id),
    })),
  );
  return <SpanishRoute section={section} heading={t('academy.scenarioThemes')} chapters={chapters} />;
}
