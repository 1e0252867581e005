import type { GenericSchema, InferOutput } from 'valibot';
import type { LanguageCode } from '../../src/core/language';

/** Told which file is wrong, where in it and how. */
export type Complain = (file: string, at: string, what: string) => void;

type Schemas = Record<string, GenericSchema>;

/** The files beside the lessons by name: `course`, and `travel/theme` for one that stands in a folder of its own. */
export type SideFiles<Side extends Schemas> = { [Name in keyof Side]?: InferOutput<Side[Name]> } & {
  [Name in keyof Side as `${string}/${Name & string}`]?: InferOutput<Side[Name]>;
};

/** What authors have written of one kind in one language, as far as its form is sound. */
export interface Course<Lesson, Side extends Schemas> {
  language: LanguageCode;
  files: SideFiles<Side>;
  /** Those that learners see, in their order. */
  lessons: Lesson[];
}

/** The same for a check that finds the files beside the lessons by their places. */
export interface AnyCourse<Lesson> {
  language: LanguageCode;
  files: Readonly<Record<string, unknown>>;
  lessons: Lesson[];
}

/** One kind of content: src/data/<language>/<folder>/ holds a file for each lesson, named by its id. */
export interface Kind<Lesson extends { id: string }, Side extends Schemas, About, Entry> {
  folder: string;
  /** The forms of the files beside the lessons, by their names without ".json". */
  files: Side;
  /** The form of every other file. */
  lesson?: GenericSchema<unknown, Lesson>;
  /** The ids of the lessons in their order. A lesson that is not among them is a draft, which no learner sees. */
  listed?: (files: SideFiles<Side>) => string[];
  /** What overviews say of the whole course. */
  about: (course: Course<Lesson, Side>) => About;
  /** What they say of a lesson that is not loaded yet, besides its id. */
  entry?: (lesson: Lesson, course: Course<Lesson, Side>) => Entry;
  /** Looks for faults that no schema sees. */
  check?: (course: Course<Lesson, Side>, complain: Complain) => void;
  /** Tells `npm run content` how much there is, if more than the number of lessons. */
  count?: (course: Course<Lesson, Side>) => string;
}

/** Lets the compiler find out the types of an entry in the list. */
export const kind = <Lesson extends { id: string }, Side extends Schemas, About, Entry>(
  one: Kind<Lesson, Side, About, Entry>,
) => one;

// biome-ignore lint/suspicious/noExplicitAny: the types of one kind mean nothing to another.
export type AnyKind = Kind<any, any, any, any>;

type Loaders<Content> = Readonly<Record<string, () => Promise<{ default: Content }>>>;

/** What the client has of a kind in each language: the outline at once, each file when it is asked for. */
export type Outlines<One> =
  One extends Kind<infer Lesson, infer Side, infer About, infer Entry>
    ? Readonly<
        Record<
          LanguageCode,
          () => Promise<{
            /** Missing where the language has nothing of the kind. */
            about?: About;
            outline: readonly ({ id: string } & Entry)[];
            lessons: Loaders<Lesson>;
            files: {
              readonly [Name in keyof SideFiles<Side>]: () => Promise<{
                default: NonNullable<SideFiles<Side>[Name]>;
              }>;
            };
          }>
        >
      >
    : never;
