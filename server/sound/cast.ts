import type { LanguageCode } from '../../src/core/language';
import type { StarterCourseFile } from '../../src/data/starterFile';
import { conversationsOf, LEARNER, type SpokenLine } from '../content/conversations';
import { readData } from '../content/readData';
import { wholeConversation } from '../content/starterTexts';

type Voice = 'woman' | 'man';
type Voices = Readonly<Record<Voice, string>>;
type Known = Readonly<Record<string, Voice>>;

export const VOICES: Record<LanguageCode, Voices> = {
  en: { woman: 'en-us+f2', man: 'en-us' },
  es: { woman: 'es+f2', man: 'es' },
  fr: { woman: 'fr+f2', man: 'fr' },
  de: { woman: 'de+f2', man: 'de' },
  ru: { woman: 'ru+f2', man: 'ru' },
  vi: { woman: 'vi+f2', man: 'vi' },
  kr: { woman: 'ko+f2', man: 'ko' },
  ja: { woman: 'ja+woman', man: 'ja+man' },
  th: { woman: 'th-woman', man: 'th' },
  yue: { woman: 'yue-woman', man: 'yue' },
};

/** Thai: ค่ะ and คะ end what a woman says, ครับ what a man says. */
function politeVoice(text: string): Voice | undefined {
  if (text.includes('ครับ')) return 'man';
  return /ค่?ะ(?!\S)/.test(text) ? 'woman' : undefined;
}

/** A voice for each speaker. Who is not known to be a woman or a man takes one that is left. */
export function cast(lines: readonly SpokenLine[], voices: Voices, known: Known): Map<string, string> {
  const left = ['', ' higher'].flatMap((height) =>
    (['man', 'woman'] as const).map((voice) => ({ voice, name: `${voices[voice]}${height}` })),
  );
  const speakers = new Set(lines.map(({ speaker }) => speaker));
  // The main characters come first, so that they sound the same in every conversation.
  const byRank = new Set([...Object.keys(known).filter((name) => speakers.has(name)), ...speakers]);
  const found = new Map<string, string>();
  for (const speaker of byRank) {
    const said = lines.filter((line) => line.speaker === speaker).map(({ text }) => text);
    const fits = known[speaker] ?? politeVoice(said.join(' '));
    const place = left.findIndex(({ voice }) => !fits || voice === fits);
    const [taken] = place < 0 ? [] : left.splice(place, 1);
    found.set(speaker, taken?.name ?? voices[fits ?? 'man']);
  }
  return found;
}

/** A line, and the voice that says it. */
export type CastLine = readonly [voice: string, text: string];

function castAll(language: LanguageCode): ReadonlyMap<string, readonly CastLine[]> {
  const found = new Map<string, CastLine[]>();
  const voices = VOICES[language];
  const { speakers } = readData<StarterCourseFile>(language, 'starter/course') ?? {};
  // The learner speaks like the recordings of single words.
  const known: Known = { [LEARNER]: 'man', ...speakers };
  for (const lines of conversationsOf(language)) {
    const voiceOf = cast(lines, voices, known);
    const spoken = lines.map(({ speaker, text }) => [voiceOf.get(speaker) ?? voices.man, text] as const);
    const texts = lines.map(({ text }) => text);
    found.set(wholeConversation(texts), spoken);
    // A line that several people say belongs to the first.
    for (const line of spoken) if (!found.has(line[1])) found.set(line[1], [line]);
  }
  return found;
}

const casts = new Map<LanguageCode, ReturnType<typeof castAll>>();

/** What is to be said for a text: the lines of a conversation, each in its speaker's voice, or the text itself. */
export function castLines(language: LanguageCode, text: string): readonly CastLine[] {
  const known = casts.get(language) ?? castAll(language);
  casts.set(language, known);
  return known.get(text) ?? [[VOICES[language][politeVoice(text) ?? 'man'], text]];
}
