/** The forms in which the verb of a phrase is met. Those that follow no rule stand in the row of the verb. */
const ENDINGS: readonly (readonly [dictionary: string, forms: string])[] = [
  ['er', 'e es ons ez ent é ée és ait aient erai era eront'],
  ['ir', 'is it issons issez issent i issait ira'],
  ['re', ' s ons ez ent u ait ra'],
];

const OWNERS: Record<string, readonly string[]> = {
  son: ['mon', 'ton', 'son', 'notre', 'votre', 'leur'],
  sa: ['ma', 'ta', 'sa', 'notre', 'votre', 'leur'],
  ses: ['mes', 'tes', 'ses', 'nos', 'vos', 'leurs'],
};

interface Row {
  word: string;
  class: string;
  forms?: readonly string[];
}

function formsOfVerb(verb: string, irregular: readonly string[]): string[] {
  const [ending, regular] = ENDINGS.find(([ending]) => verb.endsWith(ending)) ?? [];
  const stem = verb.slice(0, -(ending?.length ?? 0));
  return regular === undefined ? [] : [verb, ...irregular, ...regular.split(' ').map((one) => stem + one)];
}

/** “Passer son temps” is also said of my time. */
function withAnyOwner(text: string): string[] {
  const owner = text.split(' ').find((word) => word in OWNERS) ?? '';
  return OWNERS[owner]?.map((one) => text.replace(new RegExp(`(?<= |^)${owner}(?= )`), one)) ?? [text];
}

/** The rows, in which “avoir l'air” has the form “a l'air” as well, and “se mettre à table” the form “mets à table”. */
export function withPhraseForms<T extends Row>(rows: readonly T[]): T[] {
  const irregular = new Map(
    rows.flatMap(({ word, class: code, forms }) => (code === 'v' ? [[word, forms]] : [])),
  );
  return rows.map((row) => {
    const [, verb = '', rest = ''] = /^(?:se |s['’])?(\S+) (.+)$/.exec(row.word) ?? [];
    if (row.class !== 'phrase') return row;
    const forms = formsOfVerb(verb, irregular.get(verb) ?? []).flatMap((form) =>
      withAnyOwner(rest).map((one) => `${form} ${one}`),
    );
    return forms.length === 0 ? row : { ...row, forms: [...new Set([...(row.forms ?? []), ...forms])] };
  });
}
