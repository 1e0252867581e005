import type { Translate } from '../../../i18n/uiLocale';
import type { ThaiSyllablePart } from '../../../lang/thai/thaiSyllable';
import type { ThaiTone } from '../../../lang/thai/thaiTones';
import type { ThaiVowelPosition } from '../../../lang/thai/thaiVowels';
import type { FormulaCard } from './FormulaRow';

const MARK_NAMES: Record<string, string> = { '่': 'ไม้เอก', '้': 'ไม้โท', '๊': 'ไม้ตรี', '๋': 'ไม้จัตวา' };

/** The Thai name of a tone mark, alone or on its circle. */
export const thaiToneMarkName = (mark: string): string => MARK_NAMES[[...mark].at(-1) ?? ''] ?? '';

export const toneName = (tone: ThaiTone, t: Translate): string =>
  t(`study.thai.tone.${tone}`) + t('study.thai.toneSuffix');

/** The closing sounds that stop short; all others ring on. */
export const THAI_STOP_FINALS: readonly string[] = ['k', 't', 'p'];

export const isStopFinal = (sound: string | null | undefined): boolean =>
  THAI_STOP_FINALS.includes(sound ?? '');

export const finalLabel = (sound: string | null, t: Translate): string =>
  t(isStopFinal(sound) ? 'study.thai.unreleased' : 'study.thai.sonorant');

const ORDER: ThaiVowelPosition[] = ['front', 'above', 'below', 'back'];

/** A piece of a syllable as a card of its formula. */
export function partCard(
  { display: main, role, sound, consonant }: ThaiSyllablePart,
  t: Translate,
): FormulaCard {
  switch (role.kind) {
    case 'initial':
    case 'cluster': {
      const name = consonant ? t(`study.thai.class.${consonant.consonantClass}`) : '';
      return {
        main,
        role: role.kind === 'cluster' ? t('study.thai.cluster') : name,
        detail: t('study.thai.initialSound', { sound }),
      };
    }
    case 'vowel': {
      const pos = ORDER.filter((position) => role.positions.includes(position))
        .map((position) => t(`study.thai.pos.${position}`))
        .join('+');
      const place = t('study.thai.writtenAt', { pos });
      return { main, role: t('study.thai.vowel'), detail: sound ? `${sound} · ${place}` : place };
    }
    case 'final': {
      const detail = sound ? `${sound} · ${finalLabel(sound, t)}` : finalLabel(sound, t);
      return { main, role: t('study.thai.finalConsonant'), detail };
    }
    case 'toneMark':
      return { main, role: t('study.thai.toneMark'), detail: thaiToneMarkName(main) };
    case 'silent':
      return { main, role: t('study.thai.silent'), detail: main.endsWith('์') ? 'การันต์' : '' };
  }
}
