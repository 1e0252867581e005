// Cuts the font files of src/assets/fonts and writes the table of what they cover. Their output is committed.
// The sources stay outside of the project:
//
//   mkdir /tmp/fonts && cd /tmp/fonts && npm init -y
//   npm install subset-font@2.9.0 fontverter@2.0.0 @expo-google-fonts/{noto-sans-sc,noto-sans-kr,noto-sans-jp,noto-sans-hk}@0.4.3
//   npm install @expo-google-fonts/space-grotesk@0.4.1 @expo-google-fonts/{nanum-pen-script@0.4.0,yomogi@0.4.1}
//   node tools/assets/fonts.mjs /tmp/fonts
//
// All of them are under the SIL Open Font License, which has to go with the files.
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { resolve } from 'node:path';
import { characterRanges } from './characterRanges.mjs';
import { EXTRA_CHINESE, JAPANESE, KOREAN, SIMPLIFIED_FIRST } from './fontCharacters.mjs';
import { woff2Characters } from './woff2Characters.mjs';

const sources = createRequire(resolve(process.argv[2] ?? '/tmp/fonts', 'package.json'));
const subset = sources('subset-font');
const { convert } = sources('fontverter');
const target = new URL('../../src/assets/fonts/', import.meta.url);

const WEIGHTS = { Regular: 400, Medium: 500, Bold: 700, Black: 900 };
const noto = (script, weights, characters) =>
  weights.map((weight) => [
    `NotoSans${script}-${weight}`,
    `noto-sans-${script.toLowerCase()}/${WEIGHTS[weight]}${weight}/NotoSans${script}_${WEIGHTS[weight]}${weight}.ttf`,
    characters,
  ]);

/** Each with its source, and with the characters that it keeps when not all. */
const FILES = [
  ...noto('SC', ['Regular', 'Medium', 'Bold'], SIMPLIFIED_FIRST),
  ...noto('KR', ['Regular', 'Medium', 'Bold', 'Black'], KOREAN),
  ...noto('JP', ['Regular', 'Medium', 'Bold', 'Black'], JAPANESE),
  ...noto('HK', ['Regular', 'Medium', 'Bold']),
  ['SpaceGrotesk-Medium', 'space-grotesk/500Medium/SpaceGrotesk_500Medium.ttf'],
  ['SpaceGrotesk-Bold', 'space-grotesk/700Bold/SpaceGrotesk_700Bold.ttf'],
  ['NanumPen-Regular', 'nanum-pen-script/400Regular/NanumPenScript_400Regular.ttf'],
  ['Yomogi-Regular', 'yomogi/400Regular/Yomogi_400Regular.ttf'],
  ['NorvaWordSCExtra-Regular', 'noto-sans-jp/400Regular/NotoSansJP_400Regular.ttf', EXTRA_CHINESE],
];

const covered = {};
for (const [family, source, characters] of FILES) {
  const font = readFileSync(sources.resolve(`@expo-google-fonts/${source}`));
  // A font with a reserved name keeps it only as long as nothing is cut from it.
  const file = await (characters
    ? subset(font, characters, { targetFormat: 'woff2' })
    : convert(font, 'woff2'));
  writeFileSync(new URL(`${family}.woff2`, target), file);
  covered[family] = woff2Characters(file).join('');
  console.log(family, `${Math.round(file.length / 1024)} kB,`, [...covered[family]].length, 'characters');
}

const table = {
  version: 1,
  sc: characterRanges(covered['NotoSansSC-Regular']),
  kr: characterRanges(covered['NotoSansKR-Regular']),
  extra: characterRanges(covered['NorvaWordSCExtra-Regular']),
  extraFamily: 'NorvaWordSCExtra-Regular',
};
writeFileSync(new URL('coverage.json', target), `${JSON.stringify(table)}\n`);

const face = (family, file, range = '') => `@font-face {
  font-family: "${family}";
  src: url("./${file}.woff2") format("woff2");
  font-display: swap;${range && `\n  unicode-range: ${range};`}
}
`;

/** All else that texts are made of is in the files of oftenFonts.mjs, or left to the browser. */
const CHINESE = 'U+2E80-9FFF, U+F900-FAFF, U+FF00-FFEF, U+20000-323AF';
const KOREAN_TOO = `U+1100-11FF, ${CHINESE}, U+A960-D7FF`;

const faces = FILES.flatMap(([family]) => {
  if (!family.startsWith('NotoSans')) return face(family, family);
  const range = family.startsWith('NotoSansKR') ? KOREAN_TOO : CHINESE;
  const [traditional, rare] = [`${family}-traditional`, `${family}-rare`];
  const more = [
    face(traditional, `often/${traditional}`, CHINESE),
    face(rare, `often/${rare}`, CHINESE),
    // Much smaller, and the last one is asked first.
    face(rare, `often/${rare.replace('SC', 'HK')}`, CHINESE),
  ];
  return [
    face(family, `often/${family}`),
    ...(family.startsWith('NotoSansSC') ? more : []),
    face(`${family}-whole`, family, range),
  ];
});
writeFileSync(new URL('fonts.css', target), faces.join(''));

const licences = FILES.map(([, source]) => {
  const [family] = source.split('/');
  return readFileSync(sources.resolve(`@expo-google-fonts/${family}/LICENSE_FONT`), 'utf8').trim();
});
writeFileSync(new URL('LICENSE.txt', target), `${[...new Set(licences)].join('\n\n\n')}\n`);
