import type { UiLocale } from '../../core/language';
import type { InlineLookup } from '../../core/records/word';
import { specialty } from '../../data/outlines/specialty';
import type { ThaiPilotFile } from '../../data/thaiPilotFile';
import { bilingualText } from '../../i18n/bilingualText';
import { type Turned, turnedContent } from '../../i18n/turnedContent';
import { lookupOf } from '../../lang/wordRows';

type Written = Turned<ThaiPilotFile>;

export interface ThaiPilotPackage extends Written {
  contentLocale: UiLocale;
  /** An answer for each word of each line. */
  lookups: readonly InlineLookup[];
}
export type ThaiPilotQuestion = Written['diagnostics'][number];
export type ThaiPilotAudio = NonNullable<ThaiPilotQuestion['audio']>;
type TextbookUnit = Written['textbookUnits'][number];
type ConversationUnit = Written['conversationUnits'][number];
export type ThaiPilotUnit = TextbookUnit | ConversationUnit;
/** A word of a textbook unit, which the dictionary explains. */
export type ThaiPilotWordRef = TextbookUnit['wordRefs'][number];
export type ThaiPilotLine = ConversationUnit['lines'][number];

/** Under which the completed units and the answered questions of the diagnostic are kept. */
export const THAI_PILOT_PROGRESS_SCOPE = 'specialty:thai-practice-pilot';
/** The name of the diagnostic among the sets of answers. */
export const DIAGNOSTICS = 'diagnostics';

function lookupsOf({ conversationUnits }: ThaiPilotFile, locale: UiLocale): InlineLookup[] {
  const say = (text?: { zh: string; en: string }) => bilingualText(text, locale);
  return conversationUnits.flatMap(({ lines }) =>
    lines.flatMap(({ text, meaning, words }) =>
      words.map((row) => ({
        ...lookupOf(row, say),
        contextSentence: text,
        contextTranslation: say(meaning),
        contentLocale: locale,
      })),
    ),
  );
}

/** Textbook units, conversations and questions on how Thai is read, in the interface language. */
export async function thaiPracticePilot(locale: UiLocale): Promise<ThaiPilotPackage> {
  const { files } = await specialty.th();
  const file = (await files.pilot?.())?.default;
  if (!file) throw new Error('The practice units are missing');
  return { ...turnedContent(file, locale), lookups: lookupsOf(file, locale) };
}
