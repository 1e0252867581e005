import { expect, test } from 'vitest';
import {
  annotateJapanese,
  hasFuriganaMarkup,
  isLatinReading,
  parseFuriganaSegments,
  prepareExampleDisplay,
  stripFurigana,
} from './furigana';
import { romajiToHiragana } from './romaji';

test.each([
  ['私は学生です', 'わたしわがくせいです', '{私|わたし}は{学生|がくせい}です'],
  ['私は学生です', 'watashi wa gakusei desu', '{私|わたし}は{学生|がくせい}です'],
  ['東京へ行く', 'Tōkyō e iku', '{東京|とうきょう}へ{行|い}く'],
  ['食べ物', 'たべもの', '{食|た}べ{物|もの}'],
  ['お茶', 'おちゃ', 'お{茶|ちゃ}'],
  ['カタカナ語', 'カタカナご', 'カタカナ{語|ご}'],
  ['日本語、勉強', 'にほんご、べんきょう', '{日本語|にほんごべんきょう}、勉強'],
  ['学生の本', 'がくせいの', '{学生|がくせい}の本'],
  ['{漢}字', 'かんじ', '{漢字|かんじ}'],
  ['{漢|かん}字', 'かんじ', '{漢|かん}字'],
  ['家へ帰る', 'いえへかえる', '{家|いえ}へ{帰|かえ}る'],
  ['川は広い', 'かわはひろい', '{川|かわ}は{広|ひろ}い'],
  ['母は先生です。', 'はははせんせいです。', '{母|はは}は{先生|せんせい}です。'],
  ['母は先生です。', 'ははわせんせいです。', '{母|はは}は{先生|せんせい}です。'],
  ['母はパンを買う。', 'haha wa pan o kau', '{母|はは}はパンを{買|か}う。'],
  ['顔を洗う。', 'kao o arau', '{顔|かお}を{洗|あら}う。'],
  ['本', ' ', '本'],
  ['', 'ほん', ''],
])('%s read %s is %s', (text, reading, annotated) => {
  expect(annotateJapanese(text, reading)).toBe(annotated);
});

test.each([
  ['kitte sakka happa', 'きってさっかはっぱ'],
  ['onna matcha Ōsaka', 'おんなまちゃおうさか'],
  ["kan'i si tu", 'かにいう'],
])('%s sounds %s', (romaji, kana) => {
  expect(romajiToHiragana(romaji)).toBe(kana);
});

test('marks are read, taken off and recognised', () => {
  const text = '{漢字|かんじ}を{読}む{、|}';
  expect(parseFuriganaSegments(text)).toEqual([
    { kind: 'ruby', base: '漢字', reading: 'かんじ' },
    { kind: 'text', text: 'を' },
    { kind: 'text', text: '読' },
    { kind: 'text', text: 'む' },
    { kind: 'ruby', base: '、', reading: '' },
  ]);
  expect([stripFurigana(text), stripFurigana(undefined), stripFurigana('')]).toEqual([
    '漢字を読む、',
    undefined,
    '',
  ]);
  expect([text, '{読}む', undefined].map(hasFuriganaMarkup)).toEqual([true, false, false]);
  expect(['ab漢字', 'abc漢', '', '…'].map(isLatinReading)).toEqual([false, true, false, false]);
});

test('an example is shown with its readings and copied without', () => {
  expect(prepareExampleDisplay('本を読む', 'ほんをよむ')).toMatchObject({
    annotated: '{本|ほん}を{読|よ}む',
    copyText: '本を読む',
  });
  expect(prepareExampleDisplay('{本}を読む', 'ほんをよむ', { withFurigana: false }).annotated).toBe(
    '本を読む',
  );
});
