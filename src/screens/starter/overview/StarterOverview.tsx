import { lazyPart } from '../../../ui/laterPart';
import { AcademyStarterPane } from '../pane/AcademyStarterPane';
import { useStarterCourse } from '../useStarterCourse';

const LegacyStarterOverview = lazyPart(
  async () => (await import('./LegacyStarterOverview')).LegacyStarterOverview,
);

/** The way into the language: its course, or its letters as long as there is none. */
export function StarterOverview({ bottomPad }: { bottomPad: number }) {
  return useStarterCourse() ? (
    <AcademyStarterPane bottomPad={bottomPad} />
  ) : (
    <LegacyStarterOverview bottomPad={bottomPad} />
  );
}
