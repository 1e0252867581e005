import { tokenizeLookupText } from '../src/lang/lookupTokenizer';
import { segmentThaiFallback } from '../src/lang/thaiWords';
import { type Figure, ratio } from './figure';

const JAPANESE = [
  '私は毎朝七時に起きて、コーヒーを飲みながら新聞を読みます。',
  '昨日友だちと一緒に新しい映画を見ましたが、あまり面白くなかったです。',
  '日本語の勉強を始めてから、もう三年になりました。',
  'すみません、この近くに郵便局はありますか。',
];
const THAI = [
  'ฉันชอบดื่มกาแฟตอนเช้าก่อนไปทำงาน',
  'เมื่อวานนี้เพื่อนของฉันไปดูหนังเรื่องใหม่ด้วยกัน',
  'ร้านอาหารที่อยู่ใกล้สถานีรถไฟฟ้าอร่อยและไม่แพงมาก',
  'คุณช่วยพูดช้าๆ อีกครั้งได้ไหมครับ',
];

/** A screen of texts at a time: one alone is over too quickly to be measured. */
const SCREENS = 25;
const known = ['勉強', 'กาแฟ'];

function against(language: string, texts: string[]): Figure {
  const segmenter = new Intl.Segmenter(language, { granularity: 'word' });
  const each = (read: (text: string) => unknown) => () => {
    for (let i = 0; i < SCREENS; i++) for (const text of texts) read(text);
  };
  return {
    name: `cutting a text into words (${language}) against the platform’s segmenter`,
    limit: 1.5,
    measure: () =>
      ratio(
        each((text) => tokenizeLookupText(text, language, known)),
        each((text) => [...segmenter.segment(text)]),
        201,
      ),
  };
}

const LETTERS = [...'กขคงจชดตทนบปพมยรลวสหอ'];
const VOWELS = ['', 'า', 'ี', 'ู', 'อ'];

/** As many made-up words as a large dictionary has. */
const lexicon = Array.from({ length: 25_000 }, (_, i) => {
  const letter = (place: number) => LETTERS[Math.floor(i / LETTERS.length ** place) % LETTERS.length];
  return `${letter(0)}${VOWELS[i % VOWELS.length]}${letter(1)}${letter(2)}${letter(3)}`;
});

export const figures: Figure[] = [
  against('ja', JAPANESE),
  against('th', THAI),
  {
    name: '100 Thai characters without a segmenter, with 25,000 words',
    limit: 2,
    unit: 'ms',
    measure() {
      const text = THAI.join('').replaceAll(' ', '').slice(0, 100);
      segmentThaiFallback(text, lexicon);
      const rounds = 50;
      const start = performance.now();
      for (let i = 0; i < rounds; i++) segmentThaiFallback(text, lexicon);
      return (performance.now() - start) / rounds;
    },
  },
];
