import * as v from 'valibot';

// What the schemas of the content files are built from. The client imports only types from them: the schemas
// themselves are for `npm run content`.

/** A text of the learning language, or any other that stands as it is in every interface language. */
export const text = v.pipe(
  v.string('should be a text'),
  v.check((value) => value.trim() !== '', 'should be a text'),
  v.check((value) => value === value.trim(), 'begins or ends with a blank'),
  v.check((value) => value === value.normalize('NFC'), 'is not in Unicode form NFC'),
);

/** A text for the learner, written by hand in both languages; Traditional Chinese is derived. */
export const bilingual = v.strictObject({ zh: text, en: text });
export type Bilingual = v.InferOutput<typeof bilingual>;

export const number = v.number('should be a number');

export const oneOf = <const Choice extends string>(...choices: Choice[]) =>
  v.picklist(choices, `should be one of ${choices.join(', ')}`);

export const matching = (form: RegExp, name: string) =>
  v.pipe(v.string(`should be ${name}`), v.regex(form, `should be ${name}`));

export const list = <Item extends v.GenericSchema>(item: Item, least = 0) =>
  v.pipe(v.array(item, 'should be a list'), v.minLength(least, `should hold at least ${least}`));
