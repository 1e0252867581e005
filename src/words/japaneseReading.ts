import type { WordDetail } from '../core/records/search';
import type { ClassroomWord } from '../core/records/word';
import { type MessageKey, messages } from '../i18n/messages';
import type { Translate } from '../i18n/uiLocale';
import type { JapanesePitch } from '../lang/japanese/pitchAccent';

/** Where the word's voice falls, once the word's own detail is there. */
export function japanesePitchOf(detail: WordDetail | undefined, wordId: string): JapanesePitch | undefined {
  const { accent = [], moras } = (detail?.id === wordId && detail.japaneseDetail?.pitch) || {};
  return accent.length > 0 ? { accent, moras } : undefined;
}

/** They tell where a word comes from, not what it is. */
const ORIGINS = new Set(['汉语', '和语', '外来语', '混种语', '漢語', '和語', '外來語', '混種語']);

/** What a Japanese word is called in a study stage: its conjugation says more than its class. */
export function japanesePartOfSpeech(
  word: ClassroomWord,
  detail: WordDetail | undefined,
  t: Translate,
): string | undefined {
  const own = detail?.id === word.id ? detail : undefined;
  const key = `study.ja.group.${own?.japaneseDetail?.conjugation?.group}` as MessageKey;
  if (key in messages) return t(key);
  const { classNameCn, classNameJp } = own?.classes?.[0]?.classInfo ?? {};
  const type = word.wordType?.trim() ?? '';
  return (
    classNameCn || classNameJp || word.classes[0]?.className || (ORIGINS.has(type) ? '' : type) || undefined
  );
}
