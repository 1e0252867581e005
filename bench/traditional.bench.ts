import { Converter } from 'opencc-js/cn2t';
import { toTraditional } from '../src/i18n/traditional/toTraditional';
import { wordPages } from './bookTexts';
import { type Figure, ratio } from './figure';

export const figures: Figure[] = [
  {
    name: 'a book’s texts in Traditional Chinese against opencc-js',
    limit: 1.5,
    measure() {
      const texts = wordPages('kr', 200).flatMap(({ meanings }) => meanings);
      const convert = Converter({ from: 'cn', to: 'twp' });
      const each = (write: (text: string) => string) => () => texts.forEach((text) => void write(text));
      return ratio(each(toTraditional), each(convert));
    },
  },
];
