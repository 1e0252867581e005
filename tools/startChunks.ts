import { fileURLToPath } from 'node:url';

interface Graph {
  getModuleInfo(id: string): { importedIds: readonly string[] } | null;
}

/** The files of a start in the order in which they are needed; each holds what no earlier one has. */
const STEPS = {
  page: ['web/edition.ts', 'web/main.tsx'],
  // The first frame does without texts and drawings. All icons come at once: they are many small files.
  kit: ['src/app/launch/LaunchStatus.tsx', 'src/app/launch/LaunchRing.tsx', 'src/ui/icons.ts'],
  // All that is shown before the learner agrees: until then the client itself is not even loaded.
  notice: ['src/app/consent/ConsentShell.tsx', 'src/auth/legal/LegalDocumentModal.tsx'],
  client: [
    'src/app/Client.tsx',
    'src/app/launch/AccessErrorCard.tsx',
    'src/screens/study/StudySessionScreen.tsx',
    'src/screens/study/loadStudyDay.ts',
  ],
};

/** What can be opened next, in any order: each file comes as soon as the start is over, or when it is needed before. */
const LATER = {
  signIn: ['src/auth/screens/LoginScreen.tsx'],
  word: ['src/screens/study/StudyWordDetail.tsx'],
  study: [
    'src/screens/study/StudySheets.tsx',
    'src/screens/study/result/ResultStage.tsx',
    'src/writing/strokeOrder/StrokeOrderPanel.tsx',
    'src/writing/strokeOrder/StrokeOrderToolbar.tsx',
    'src/writing/strokeOrder/StrokeOrderTopBar.tsx',
    'src/writing/strokeOrder/WritingGuideSheet.tsx',
  ],
  academy: [
    'src/screens/academy/home/AcademyHomeScreen.tsx',
    'src/screens/exam/pane/ExamPane.tsx',
    'src/screens/grammar/pane/AcademyGrammarPane.tsx',
    'src/screens/scenario/ScenarioPane.tsx',
    'src/screens/specialty/pane/KoreanSpecialtyPane.tsx',
    'src/screens/starter/pane/AcademyStarterPane.tsx',
  ],
  tabs: ['src/screens/profile/ProfileScreen.tsx', 'src/screens/radio/RadioScreen.tsx'],
};

/** All code that comes with these modules, without what they fetch later. */
function codeOf(entries: readonly string[], graph: Graph): Set<string> {
  const found = new Set(entries.map((file) => fileURLToPath(new URL(`../${file}`, import.meta.url))));
  // The set grows while it is walked through.
  for (const id of found) for (const next of graph.getModuleInfo(id)?.importedIds ?? []) found.add(next);
  return found;
}

function findPlaces(graph: Graph): Map<string, string> {
  const places = new Map<string, string>();
  for (const [name, files] of Object.entries(STEPS)) {
    for (const one of codeOf(files, graph)) if (!places.has(one)) places.set(one, name);
  }
  const started = new Set(places.keys());
  for (const [name, files] of Object.entries(LATER)) {
    for (const one of codeOf(files, graph)) {
      // Whoever looks a word up does not wait for the Academy.
      if (!started.has(one)) places.set(one, places.has(one) ? 'shared' : name);
    }
  }
  return places;
}

/**
 * The pages share most of their parts, so that a start would fetch a hundred small files, which take a phone longer to
 * ask for and to link than to run. These few hold what every start needs, and what follows it.
 */
export function startChunks(): (id: string, graph: Graph) => string | null {
  let places: Map<string, string> | undefined;
  return (id, graph) => {
    places ??= findPlaces(graph);
    return places.get(id) ?? null;
  };
}
