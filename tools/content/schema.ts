/** Told where something is wrong and what. */
export type Complain = (at: string, what: string) => void;
/** Looks at one value of a file. */
export type Rule = (value: unknown, at: string, complain: Complain) => void;

export const text: Rule = (value, at, complain) => {
  if (typeof value !== 'string' || value.trim() === '') complain(at, 'should be a text');
  else if (value !== value.trim()) complain(at, 'begins or ends with a blank');
  else if (value !== value.normalize('NFC')) complain(at, 'is not in Unicode form NFC');
};

export const number: Rule = (value, at, complain) => {
  if (typeof value !== 'number' || !Number.isFinite(value)) complain(at, 'should be a number');
};

export const oneOf =
  (...choices: string[]): Rule =>
  (value, at, complain) => {
    if (!choices.includes(value as string)) complain(at, `should be one of ${choices.join(', ')}`);
  };

export const matching =
  (form: RegExp, name: string): Rule =>
  (value, at, complain) => {
    if (typeof value !== 'string' || !form.test(value)) complain(at, `should be ${name}`);
  };

export const list =
  (item: Rule, least = 0): Rule =>
  (value, at, complain) => {
    if (!Array.isArray(value)) return complain(at, 'should be a list');
    if (value.length < least) complain(at, `should hold at least ${least}`);
    for (const [i, one] of value.entries()) item(one, `${at}[${i}]`, complain);
  };

/** A record with these members; a name that ends in "?" may be missing, and every other name is a slip of the pen. */
export const record =
  (members: Record<string, Rule>): Rule =>
  (value, at, complain) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) {
      return complain(at, 'should be a record');
    }
    const given = value as Record<string, unknown>;
    const path = (name: string) => (at ? `${at}.${name}` : name);
    for (const [member, rule] of Object.entries(members)) {
      const name = member.replace('?', '');
      if (given[name] !== undefined) rule(given[name], path(name), complain);
      else if (name === member) complain(path(name), 'is missing');
    }
    for (const name of Object.keys(given)) {
      if (!(name in members) && !(`${name}?` in members)) complain(path(name), 'is not known here');
    }
  };
