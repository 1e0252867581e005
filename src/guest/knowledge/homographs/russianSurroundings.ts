// \b knows Latin letters only.

/** One of these words, and a blank, end the text before a word. */
export const behind = (words: string): RegExp => new RegExp(`(?:^|[^\\p{L}])(?:${words}) $`, 'iu');

/** One of these words follows. */
export const ahead = (words: string): RegExp => new RegExp(`^ (?:${words})(?!\\p{L})`, 'iu');
