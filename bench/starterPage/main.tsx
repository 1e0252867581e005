import { NavigationContext } from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { activateAppVariant } from '../../src/core/edition';
import { getStarterCourse, loadStarterCourse } from '../../src/courses/starter/course';
import { fetchMessages } from '../../src/i18n/messages';
import { UiLocaleProvider } from '../../src/i18n/uiLocale';
import { RouteList } from '../../src/screens/starter/pane/AcademyStarterPane';
import { routeCourse, starterRoute } from '../../src/screens/starter/pane/route';
import { ThemeProvider } from '../../src/ui/theme/ThemeProvider';
import { ratio } from '../figure';

activateAppVariant('korean');
await Promise.all([fetchMessages(), loadStarterCourse('kr')]);
const long = getStarterCourse('kr');
if (!long) throw new Error('The Korean course has no lessons');

const navigation = { navigate() {}, isFocused: () => true, addListener: () => () => {} };
const client = new QueryClient();
const progress = { courseDone: new Set<string>(), grammarDone: new Set<string>() };

/** The route with as many of the course's lessons; all of them bring the grammar lessons along. */
function draw(lessons = long?.lessons ?? []): number {
  const fixed = routeCourse({ ...(long as NonNullable<typeof long>), lessons }, 'zh-CN');
  const route = starterRoute(fixed, progress);
  const root = createRoot(document.createElement('div'));
  flushSync(() =>
    root.render(
      <QueryClientProvider client={client}>
        <NavigationContext value={navigation as never}>
          <UiLocaleProvider>
            <ThemeProvider>
              <RouteList
                route={{ ...fixed, ...route, ...progress, activeTrack: () => 'core', open() {} }}
                bottomPad={0}
              />
            </ThemeProvider>
          </UiLocaleProvider>
        </NavigationContext>
      </QueryClientProvider>,
    ),
  );
  root.unmount();
  return route.total;
}

Object.assign(globalThis, {
  compare: async () => {
    const [all, few] = [draw(), draw(long.lessons.slice(0, 30))];
    if (all < 156 || few !== 30) throw new Error(`The routes have ${all} and ${few} lessons`);
    return ratio(
      () => draw(),
      () => draw(long.lessons.slice(0, 30)),
    );
  },
});
