// The engines of phone and browser both have these methods. The phone lacks others of the same year, so the compiler is
// set to the year before.

interface NewerArrayMethods<T> {
  findLast<S extends T>(fits: (value: T, index: number) => value is S): S | undefined;
  findLast(fits: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(fits: (value: T, index: number) => unknown): number;
  toReversed(): T[];
}

interface Array<T> extends NewerArrayMethods<T> {}
interface ReadonlyArray<T> extends NewerArrayMethods<T> {}
