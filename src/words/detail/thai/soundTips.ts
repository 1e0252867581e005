import type { MessageKey } from '../../../i18n/messages';
import type { Translate } from '../../../i18n/uiLocale';
import { firstThaiConsonant } from '../../../lang/thai/thaiConsonants';
import type { ThaiSyllableAnalysis } from '../../../lang/thai/thaiSyllable';
import { isStopFinal } from './thaiNames';

export interface Tip {
  title: string;
  text: string;
}

/** The initial sounds that learners find hard. */
const THAI_TIP_INITIALS = ['g', 'dt', 'bp', 'k', 't', 'p', 'j', 'ch', 'ng', 'r'];

/** How to make the sounds at the two ends of a word. */
export function soundTips(word: string, analysis: ThaiSyllableAnalysis | null, t: Translate): Tip[] {
  const tips: Tip[] = [];
  const first = firstThaiConsonant(word);
  if (first && THAI_TIP_INITIALS.includes(first.initial)) {
    tips.push({ title: first.char, text: t(`study.thai.tip.initial.${first.initial}` as MessageKey) });
  }
  const { char = '', final: sound } = analysis?.finalConsonant ?? {};
  if (sound) {
    const kind = isStopFinal(sound) ? 'stop' : /^(?:n|m|ng)$/.test(sound) ? 'nasal' : 'glide';
    tips.push({ title: `-${char}`, text: t(`study.thai.tip.final.${kind}`, { sound }) });
  }
  return tips;
}
