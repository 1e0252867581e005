import type { StackNavigation } from '../core/openInTab';

export type AcademyLocalKind = 'starter' | 'soundChange' | 'honorific' | 'scenario';

export interface AcademyLocalHit {
  id: string;
  kind: AcademyLocalKind;
  title: string;
  subtitle: string;
  /** The lesson. */
  resourceId: string;
  navigate(navigation: StackNavigation): void;
}

/** A lesson with the texts under which it is found, the telling ones first. */
export interface AcademyLocalEntry {
  hit: AcademyLocalHit;
  primary: (string | undefined)[];
  secondary: (string | undefined)[];
  tertiary: (string | undefined)[];
}

/** The lessons that a course has for a language. */
type LessonSource = (language: string) => AcademyLocalEntry[];

const sources: LessonSource[] = [];
const indexes = new Map<string, AcademyLocalEntry[]>();

/** For a course that wants its lessons to be found. */
export function addLessons(source: LessonSource): void {
  sources.push(source);
  indexes.clear();
}

function indexOf(language: string): AcademyLocalEntry[] {
  const known = indexes.get(language);
  if (known) return known;
  const index = sources.flatMap((lessons) => lessons(language));
  indexes.set(language, index);
  return index;
}

/** Only the best list counts, however many texts hold the query. */
function scoreOf({ primary, secondary, tertiary }: AcademyLocalEntry, query: string): number {
  const place = [tertiary, secondary, primary].findLastIndex((texts) =>
    texts.some((text) => text?.toLowerCase().includes(query)),
  );
  return place + 1;
}

/** Finds lessons without asking the server, the best match first. */
export function searchAcademyLocal(text: string, language: string, limit = 24): AcademyLocalHit[] {
  const query = text.trim().toLowerCase();
  if (!query) return [];
  return indexOf(language.toLowerCase())
    .map((entry) => ({ hit: entry.hit, score: scoreOf(entry, query) }))
    .filter(({ score }) => score > 0)
    .sort(
      (a, b) =>
        b.score - a.score || a.hit.title.length - b.hit.title.length || a.hit.id.localeCompare(b.hit.id),
    )
    .slice(0, limit)
    .map(({ hit }) => hit);
}
