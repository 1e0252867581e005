export function characterRanges(characters: Iterable<string>): number[];
