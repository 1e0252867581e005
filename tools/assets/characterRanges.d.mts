export function characterRanges(characters: Iterable<string>): string;
