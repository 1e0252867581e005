// Written by `npm run content` from book.json.
import book from './book.json';
import theme03 from './daily_life.json';
import theme04 from './getting_around.json';
import theme01 from './greetings.json';
import theme02 from './people_numbers.json';

export const files = { book, themes: [theme01, theme02, theme03, theme04] };
