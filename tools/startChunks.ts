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
  // The other tabs, fetched as soon as the start is over, or when one is opened before that.
  academy: [
    'src/screens/academy/home/AcademyHomeScreen.tsx',
    'src/screens/exam/pane/ExamPane.tsx',
    'src/screens/grammar/pane/AcademyGrammarPane.tsx',
    'src/screens/scenario/ScenarioPane.tsx',
    'src/screens/specialty/pane/KoreanSpecialtyPane.tsx',
    'src/screens/starter/pane/StarterPane.tsx',
  ],
  tabs: ['src/screens/profile/ProfileScreen.tsx', 'src/screens/radio/RadioScreen.tsx'],
};

/** All code that comes with these modules, without what they fetch later. */
function codeOf(entries: readonly string[], graph: Graph): Set<string> {
  const found = new Set(entries);
  // The set grows while it is walked through.
  for (const id of found) for (const next of graph.getModuleInfo(id)?.importedIds ?? []) found.add(next);
  return found;
}

/**
 * The pages share most of their parts, so that a start would fetch a hundred small files, which take a phone longer to
 * ask for and to link than to run. These few hold what every start needs, and the tabs after it.
 */
export function startChunks(): (id: string, graph: Graph) => string | null {
  let places: Map<string, string> | undefined;
  return (id, graph) => {
    if (!places) {
      places = new Map();
      for (const [name, files] of Object.entries(STEPS)) {
        const needed = codeOf(
          files.map((file) => fileURLToPath(new URL(`../${file}`, import.meta.url))),
          graph,
        );
        for (const one of needed) if (!places.has(one)) places.set(one, name);
      }
    }
    return places.get(id) ?? null;
  };
}
