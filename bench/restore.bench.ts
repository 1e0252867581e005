import { QueryClient } from '@tanstack/react-query';
import { useLearner } from '../src/core/learner';
import { persistQueryCache, restorePersistedQueryCache } from '../src/core/queries/persistence';
import { mmkv, storage } from '../src/core/storage/storage';
import { type Figure, ratio } from './figure';

const ANSWERS = 80;
const WORDS = 100;

/** A plan day of 100 words for each answer: about what the study page keeps. */
function fill(client: QueryClient): void {
  for (let day = 0; day < ANSWERS; day++) {
    const words = Array.from({ length: WORDS }, (_, i) => ({
      wordId: `word${day}x${i}`,
      word: '안녕하세요',
      reading: 'annyeonghaseyo',
      status: 'new',
      classes: [
        {
          className: '感叹词',
          translation: '你好',
          example: '안녕하세요, 반갑습니다.',
          exampleCn: '你好，很高兴认识你。',
        },
      ],
    }));
    client.setQueryData(['learning-plan', 'daily-study', String(day)], words);
  }
}

export const figures: Figure[] = [
  {
    name: 'restoring 80 answers against parsing their text',
    limit: 3,
    measure() {
      mmkv.clearAll();
      useLearner.setState({ status: 'authenticated', user: { id: '7' } });
      storage.writeFor('7');
      const saved = new QueryClient();
      fill(saved);
      persistQueryCache(saved);
      const texts = mmkv.getAllKeys().map((key) => mmkv.getString(key) ?? '');
      const text = texts.sort((a, b) => b.length - a.length)[0] ?? '';
      return ratio(
        () => restorePersistedQueryCache(new QueryClient()),
        () => JSON.parse(text),
      );
    },
  },
];
