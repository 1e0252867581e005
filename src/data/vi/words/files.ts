// Written by `npm run content` from book.json.
import book from './book.json';
import theme01 from './first_words.json';

export const files = { book, themes: [theme01] };
