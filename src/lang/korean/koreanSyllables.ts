import { HANGUL } from '../scripts';

/** A text that tells how Korean sounds. A final consonant, 收音, may decide on endings as well. */
const ON_SOUNDS = /[ㄱ-ㅣ[读变]|(?<!收)音|sound/;
const BEFORE_SOUND = /(?:→|读成?|加|变成|like|becomes|gives?) $/;
const AFTER_SOUND = new RegExp(`^ (?:读|变成|sounds like|becomes) [${HANGUL}]`);

/** Where a text tells how something is read, 이, 게 and 네 are syllables and no words. */
const ON_READING =
  /读(?=[成作紧法音准得？]|的是|$| [ㄱ-ㅣ가-힣[])|轻轻读|紧(?![紧接急张要])|送气|(?<!the )\btense\b|sounds? like [ㄱ-ㅣ가-힣[]|sound(?: alike|$)|词(?:是不是)?以|second begins/i;
/** Syllables that look like another word. Endings such as 아 and 요 mean something in grammar rules. */
const LOOKS_LIKE_WORD = /^[이게네와져쳐써타]$/;
/** “紧的 써” names what is heard. */
const HEARD =
  /(?:[紧气]的|滑到|的(?:最后一|第.)个字：是|写成|a tense|后面是不是|whether|cannot tell|어요 give|의(?:、|,| and)|then say|the last|next\? Say|syllable of [가-힣]+: it is|(?<![가-힣])[년력녀래고지게] becomes) $/;
/** A syllable of a word: “사과 的 과”, “과 in 사과”. */
const BEFORE_PART = /([가-힣]{2,})(?:（[^）]*）)?(?: ?的 |：)$/;
const AFTER_PART = /^ (?:sound|tense|change) in ([가-힣]{2,})/;

function isSyllable(piece: string, before: string, after: string): boolean {
  if (piece.length > 1 || before.endsWith('(')) return false;
  const whole = BEFORE_PART.exec(before)?.[1] ?? AFTER_PART.exec(after)?.[1];
  if (HEARD.test(before) || (piece !== '요' && whole?.includes(piece))) return true;
  const text = before + piece + after;
  const isOpen = (piece.charCodeAt(0) - 0xac00) % 28 === 0;
  return (
    isOpen &&
    (text === piece ||
      ON_READING.test(text) ||
      /(?:[ㄱ-ㅣ].*到|写) $/.test(before) ||
      (LOOKS_LIKE_WORD.test(piece) && /[ㄱ-ㅣ]/.test(text) && !/^(?:\/|, [가-힣])/.test(after)))
  );
}

/** In “ㄱ + 을 → 글：떡을 读 [떠글]” only 떡을 is a word. */
export function isKoreanSound(piece: string, before: string, after: string): boolean {
  if (/^[가-힣](?:-[가-힣])+$/.test(piece)) return true; // 텔-레-비-전
  if (/[가-힣ㄱ-ㅣ] \+ $/.test(before) || /^ \+ [가-힣ㄱ-ㅣ]/.test(after)) return true;
  if (isSyllable(piece, before, after)) return true;
  const isOnSounds = ON_SOUNDS.test(before + after);
  if (before === '' && /^[：:]/.test(after)) return isOnSounds || piece.length === 1;
  return isOnSounds && (BEFORE_SOUND.test(before) || AFTER_SOUND.test(after));
}
