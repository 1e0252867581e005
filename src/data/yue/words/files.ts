// Written by `npm run content` from book.json.
import book from './book.json';
import theme02 from './every_day.json';
import theme01 from './first_words.json';
import theme03 from './out_and_about.json';

export const files = { book, themes: [theme01, theme02, theme03] };
