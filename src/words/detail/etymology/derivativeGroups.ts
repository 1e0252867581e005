import type { Derivative } from '../../../core/records/word';
import type { Translate } from '../../../i18n/uiLocale';

type PartOfSpeech = 'noun' | 'verb' | 'adjective' | 'adverb';

/** The names under which a part of speech arrives. */
export const PART_OF_SPEECH_ALIASES: Record<PartOfSpeech, string[]> = {
  noun: ['名词', '명사', 'noun', 'n', 'n.'],
  verb: ['动词', '동사', 'verb', 'v', 'v.'],
  adjective: ['形容词', '형용사', 'adjective', 'adj', 'adj.'],
  adverb: ['副词', '부사', 'adverb', 'adv', 'adv.'],
};

function groupTitle(partOfSpeech: string, t: Translate): string {
  if (!partOfSpeech) return t('study.posGroup.other');
  const [name = ''] = partOfSpeech.toLowerCase().split('-');
  const known = Object.entries(PART_OF_SPEECH_ALIASES).find(([, aliases]) => aliases.includes(name));
  return known ? t(`study.posGroup.${known[0] as PartOfSpeech}`) : partOfSpeech;
}

/** Related words under their part of speech, in the order in which they came. */
export function derivativeGroups(items: Derivative[], t: Translate): Map<string, Derivative[]> {
  const groups = new Map<string, Derivative[]>();
  for (const item of items) {
    const title = groupTitle(item.partOfSpeech?.trim() ?? '', t);
    groups.set(title, [...(groups.get(title) ?? []), item]);
  }
  return groups;
}
