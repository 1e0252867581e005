/** What stands on the line: consonants, and the vowels that are written beside them. */
export const THAI_BASES = [...'กขฃคฅฆงจฉชซฌญฎฏฐฑฒณดตถทธนบปผฝพฟภมยรฤลวศษสหฬอฮะาเแโใไๆฯ'];
/** Vowels over and under a consonant, and the ring that begins ำ. */
export const THAI_VOWELS = [...'ัิีึืุู็ํ'];
export const THAI_TONES = [...'่้๊๋์'];
