import type { UiLocale } from '../../core/language';
import type { InlineLookup } from '../../core/records/word';
import { recordingAddress, recordingKey } from '../../core/sound/recordingKey';
import { specialty } from '../../data/outlines/specialty';
import type { ThaiPilotFile } from '../../data/thaiPilotFile';
import { bilingualText } from '../../i18n/bilingualText';
import { type Turned, turnedContent } from '../../i18n/turnedContent';
import { lookupOf } from '../../lang/wordRows';

type Written = Turned<ThaiPilotFile>;

type WrittenTextbook = Written['textbookUnits'][number];
type WrittenConversation = Written['conversationUnits'][number];

export type ThaiPilotQuestion = Written['diagnostics'][number];
/** @public */
export type ThaiPilotOption = ThaiPilotQuestion['options'][number];
export type ThaiPilotAudio = NonNullable<ThaiPilotQuestion['audio']>;
/** @public */
export type ThaiPilotSourceReference = Written['sourceReferences'][number];

/** A word of a textbook unit, which the dictionary explains. */
export type ThaiPilotWordRef = Omit<WrittenTextbook['wordRefs'][number], 'wordId'> & { wordID: string };

export type ThaiPilotLine = Omit<WrittenConversation['lines'][number], 'text' | 'meaning' | 'words'> & {
  thai: string;
  translation: string;
  audio: ThaiPilotAudio;
};

type TextbookUnit = Omit<WrittenTextbook, 'wordRefs'> & { wordRefs: readonly ThaiPilotWordRef[] };
type ConversationUnit = Omit<WrittenConversation, 'lines'> & { lines: readonly ThaiPilotLine[] };
export type ThaiPilotUnit = TextbookUnit | ConversationUnit;

export interface ThaiPilotPackage
  extends Pick<Written, 'id' | 'version' | 'title' | 'sourceReferences' | 'diagnostics'> {
  description: string;
  textbookUnits: readonly TextbookUnit[];
  conversationUnits: readonly ConversationUnit[];
  contentLocale: UiLocale;
  /** An answer for each word of each line. */
  lookups: readonly InlineLookup[];
}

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

const recordingOf = (text: string): ThaiPilotAudio => ({
  url: recordingAddress('th', recordingKey('th', text)),
  status: 'available',
  text,
});

/** Textbook units, conversations and questions on how Thai is read, in the interface language. */
export async function thaiPracticePilot(locale: UiLocale): Promise<ThaiPilotPackage> {
  const { files } = await specialty.th();
  const file = (await files.pilot?.())?.default;
  if (!file) throw new Error('The practice units are missing');
  const { about, textbookUnits, conversationUnits, ...written } = turnedContent(file, locale);
  return {
    ...written,
    description: about,
    textbookUnits: textbookUnits.map(({ wordRefs, ...unit }) => ({
      ...unit,
      wordRefs: wordRefs.map(({ wordId, ...word }) => ({ ...word, wordID: wordId })),
    })),
    conversationUnits: conversationUnits.map(({ lines, ...unit }) => ({
      ...unit,
      lines: lines.map(({ text, meaning, words, ...line }) => ({
        ...line,
        thai: text,
        translation: meaning,
        audio: recordingOf(text),
      })),
    })),
    lookups: lookupsOf(file, locale),
  };
}
