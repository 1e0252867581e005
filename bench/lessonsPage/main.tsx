import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { academyProgress, useCompleted } from '../../src/core/academyProgress';
import { activateAppVariant } from '../../src/core/edition';
import { UiLocaleProvider } from '../../src/i18n/uiLocale';
import { AcademyRouteLessonRow } from '../../src/lessons/kit/AcademyRouteLessonRow';
import { ThemeProvider } from '../../src/ui/theme/ThemeProvider';
import { useAppTheme } from '../../src/ui/theme/useAppTheme';
import { ratio } from '../figure';

activateAppVariant('french');

const LESSONS = Array.from({ length: 100 }, (_, at) => `lesson-${at + 1}`);
academyProgress.replace('fr', 'starter', new Set(LESSONS.filter((_, at) => at % 2 === 0)));

interface RowProps {
  id: string;
  done?: boolean;
}

function Row({ id, done = false }: RowProps) {
  const { colors } = useAppTheme();
  return (
    <AcademyRouteLessonRow
      number={id}
      title={id}
      meta="5"
      done={done}
      accent={colors.green}
      colors={colors}
      onPress={() => {}}
    />
  );
}

const MarkedRow = ({ id }: RowProps) => <Row id={id} done={useCompleted('fr', 'starter').has(id)} />;
/** Draws as many checks, which cost other than the buttons in their place. */
const PlainRow = ({ id }: RowProps) => <Row id={id} done={Number(id.slice(7)) % 2 === 1} />;

function draw(Lesson: typeof Row): void {
  const place = document.createElement('div');
  const root = createRoot(place);
  flushSync(() =>
    root.render(
      <UiLocaleProvider>
        <ThemeProvider>
          {LESSONS.map((id) => (
            <Lesson key={id} id={id} />
          ))}
        </ThemeProvider>
      </UiLocaleProvider>,
    ),
  );
  root.unmount();
}

Object.assign(globalThis, {
  compare: () =>
    ratio(
      () => draw(MarkedRow),
      () => draw(PlainRow),
    ),
});
