/*
 * Checks which font file is chosen for a family and a weight.
 */
import { expect, test } from 'vitest';
import { resolveAndroidBundledFontFamily } from './bundledFonts';

// 650 lies between the Bold limit of 600 and the Black limit of 800, so Bold draws it. A Bold
// family at 400 stays Bold, and families without a weight table or outside the bundled set come
// back unchanged.
test.each([
  ['NotoSansSC-Regular', undefined, 'NotoSansSC-Regular'],
  ['NotoSansSC-Regular', '500', 'NotoSansSC-Medium'],
  ['NotoSansSC-Medium', 'bold', 'NotoSansSC-Bold'],
  ['NotoSansSC-Bold', 400, 'NotoSansSC-Bold'],
  ['NotoSansKR-Regular', '900', 'NotoSansKR-Black'],
  ['NotoSansKR-Regular', 650, 'NotoSansKR-Bold'],
  ['NotoSansKR-Medium', 'normal', 'NotoSansKR-Medium'],
  ['NotoSansJP-Black', 400, 'NotoSansJP-Black'],
  ['NotoSansJP-Bold', 550, 'NotoSansJP-Bold'],
  ['NotoSansHK-Regular', 900, 'NotoSansHK-Regular'],
  ['SpaceGrotesk-Medium', '600', 'SpaceGrotesk-Bold'],
  ['NotoSansXY-Regular', 900, 'NotoSansXY-Regular'],
])('%s at weight %s is drawn by %s', (family, weight, file) => {
  expect(resolveAndroidBundledFontFamily(family, weight)).toBe(file);
});
