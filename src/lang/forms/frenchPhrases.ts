import { remembered } from '../remembered';

/** The forms in which the verb of a phrase is met. Those that follow no rule stand in the row of the verb. */
const ENDINGS: readonly (readonly [dictionary: string, forms: readonly string[]])[] = [
  ['er', ['er', 'e', 'es', 'ons', 'ez', 'ent', 'é', 'ée', 'és', 'ait', 'era']],
  ['ir', ['ir', 'is', 'it', 'issez', 'issent', 'i', 'issait', 'ira']],
  ['re', ['re', '', 's', 'ons', 'ez', 'ent', 'u', 'ait', 'ra']],
];

const OWNERS: Record<string, readonly string[]> = {
  son: ['mon', 'ton', 'son', 'notre', 'votre', 'leur'],
  sa: ['ma', 'ta', 'sa', 'notre', 'votre', 'leur'],
  ses: ['mes', 'tes', 'ses', 'nos', 'vos', 'leurs'],
};
const OWNER = /(?<= )(?:son|sa|ses)(?= )/;

interface Row {
  word: string;
  class: string;
  forms?: readonly string[];
}

/** “Passer son temps” is also said of my time. */
const withAnyOwner = (text: string): string[] =>
  OWNERS[OWNER.exec(text)?.[0] ?? '']?.map((one) => text.replace(OWNER, one)) ?? [text];

/** “À côté de” goes on as “à côté du”, and “grâce à” as “grâce aux”. */
const withArticle = (text: string): string[] => {
  if (text.endsWith(' de')) return [text, ...["d'", 'du', 'des'].map((one) => text.slice(0, -2) + one)];
  return text.endsWith(' à') ? [text, `${text.slice(0, -1)}au`, `${text.slice(0, -1)}aux`] : [text];
};

/** The rows, in which “avoir l'air” has the form “a l'air” as well, and “se mettre à table” the form “mets à table”. */
export function withPhraseForms<T extends Row>(rows: readonly T[]): T[] {
  const verbs = rows.filter((row) => row.class === 'v');
  const irregular = new Map(verbs.map(({ word, forms = [] }) => [word, forms]));
  const formsOfVerb = remembered((verb): readonly string[] => {
    const [ending = '', regular = []] = ENDINGS.find(([ending]) => verb.endsWith(ending)) ?? [];
    const stem = verb.slice(0, verb.length - ending.length);
    return [...new Set([...regular.map((one) => stem + one), ...(irregular.get(verb) ?? [])])];
  });
  return rows.map((row) => {
    if (row.class !== 'phrase' || !row.word.includes(' ')) return row;
    const [, verb = '', rest = ''] = /^(?:se |s['’])?(\S+)( .+)$/.exec(row.word) ?? [];
    const verbs = formsOfVerb(verb);
    const ends = withAnyOwner(rest).flatMap(withArticle);
    const phrases =
      verbs.length === 0 ? withArticle(row.word) : ends.flatMap((end) => verbs.map((form) => form + end));
    return { ...row, forms: [...(row.forms ?? []), ...phrases] };
  });
}
