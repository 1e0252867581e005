import type { CantoneseContentPreference } from '../../core/cantonesePreference';

interface Forms {
  hans: string;
  gz?: { hant: string; hans: string; jyutping?: string };
}

type Fields = Record<string, unknown>;

/** The field beside which the other forms of a text stand. */
const SPOKEN = ['front', 'target', 'text'];

function spell(record: Fields, forms: Forms, { script, dialect }: CantoneseContentPreference): Fields {
  const field = SPOKEN.find((name) => name in record);
  if (!field) return record;
  const inGuangzhou = dialect === 'gz' ? forms.gz : undefined;
  const hongKong = { hant: String(record[field]), hans: forms.hans };
  return {
    ...record,
    [field]: (inGuangzhou ?? hongKong)[script],
    ...(inGuangzhou?.jyutping && { reading: inGuangzhou.jyutping }),
    // Guangzhou may say another word.
    ...(inGuangzhou && 'speakText' in record && { speakText: inGuangzhou.hant.replaceAll(' · ', ' ') }),
  };
}

function shown(value: unknown, preference: CantoneseContentPreference): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map((member) => shown(member, preference));
  const { cantonese, ...record } = value as Fields;
  const spelt = cantonese ? spell(record, cantonese as Forms, preference) : record;
  return Object.fromEntries(Object.entries(spelt).map(([name, member]) => [name, shown(member, preference)]));
}

/** The same content with each Cantonese text as the learner wants it written and said. */
export const inCantoneseForm = <Content>(content: Content, preference: CantoneseContentPreference): Content =>
  shown(content, preference) as Content;
