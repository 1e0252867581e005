import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { academyProgress } from '../../src/core/academyProgress';
import { activateAppVariant } from '../../src/core/edition';
import type { PracticalCourseCatalog, PracticalTheme } from '../../src/courses/scenario/records';
import { type Translate, UiLocaleProvider } from '../../src/i18n/uiLocale';
import { RouteCard } from '../../src/screens/scenario/route/RouteCard';
import { buildRouteModel, type ScenarioRouteStation } from '../../src/screens/scenario/route/routeModel';
import { routePalette } from '../../src/screens/scenario/route/routePalette';
import { createSheetState } from '../../src/screens/scenario/route/sheetState';
import { stationsOf } from '../../src/screens/scenario/stations';
import { ThemeProvider } from '../../src/ui/theme/ThemeProvider';
import { ratio } from '../figure';

activateAppVariant('korean');

const LINES = 20;
const LESSONS = 366;

const themes = Array.from({ length: LINES }, (_, line): PracticalTheme => {
  const ids = Array.from({ length: LESSONS }, (_, at) => at).filter((at) => at % LINES === line);
  academyProgress.replace('kr', `scenario:kr.${line}`, new Set(ids.filter((at) => at % 2 === 0).map(String)));
  const lessons = ids.map((at, i) => ({
    id: String(at),
    order: i + 1,
    title: `第 ${at} 课`,
    objective: '',
    scenario: '',
    difficulty: 'A1',
    contentType: 'dialogue' as const,
    lines: 10,
    words: 8,
  }));
  const text = { title: `线路 ${line}`, subtitle: '', badge: '', symbol: '' };
  const stage = {
    id: `stage-${line}`,
    order: 1,
    title: '路段',
    goal: '',
    symbol: '',
    difficulty: 'A1',
    lessons,
  };
  return {
    ...text,
    id: `kr.${line}`,
    status: 'published',
    progressStorageKey: `made.${line}`,
    stages: [stage],
  };
});
const catalog: PracticalCourseCatalog = { languageCode: 'kr', contentLocale: 'zh-CN', themes };
const t: Translate = (key) => key;

/** The same map, whose marks cost nothing. */
const progress = { catalog, completedByTheme: {}, revision: 0 };
const passed = new Set<string>();
const known = stationsOf(progress, passed, t);
const palette = routePalette('#1D1A15', false);
const sheet = createSheetState();
const nothing = () => {};

function draw(stations: ScenarioRouteStation[]): void {
  const root = createRoot(document.createElement('div'));
  const model = buildRouteModel(stations);
  flushSync(() =>
    root.render(
      <UiLocaleProvider>
        <ThemeProvider>
          {model.stations.map((station) => (
            <RouteCard
              key={station.id}
              station={station}
              model={model}
              palette={palette}
              sheet={sheet}
              passPercent={80}
              variantCount={3}
              onRow={nothing}
              onOpenGate={nothing}
              onOpenLine={nothing}
            />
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
      () => draw(stationsOf(progress, passed, t)),
      () => draw(known),
    ),
});
