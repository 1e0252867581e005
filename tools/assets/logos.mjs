// Draws the logos of the editions and the marks of the sign-in buttons: `node tools/assets/logos.mjs`. Their output is
// committed. The logos need Debian's pngquant. The marks belong to their owners; their outlines come from the package simple-icons 16.37.0 (CC0).
import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { browserPath } from '../browser.mjs';

const assets = new URL('../../src/assets/', import.meta.url);
const SIZE = 384;

/** A letter that stands for the language, the file that draws it, and the edition's colour. */
const EDITIONS = {
  japanese: ['あ', 'NotoSansJP-Black', '#d95b52'],
  english: ['A', 'SpaceGrotesk-Bold', '#3978b8'],
  korean: ['한', 'NotoSansKR-Black', '#4c8f82'],
  thai: ['ก', 'Noto Sans Thai, sans-serif', '#9b66b1'],
  spanish: ['Ñ', 'SpaceGrotesk-Bold', '#c34370'],
  cantonese: ['粵', 'NotoSansHK-Bold', '#c9823a'],
  french: ['F', 'SpaceGrotesk-Bold', '#ab7f63'],
  german: ['D', 'SpaceGrotesk-Bold', '#c4a64e'],
  russian: ['Я', 'NotoSansSC-Bold', '#9ca3aa'],
  vietnamese: ['V', 'SpaceGrotesk-Bold', '#a8bf52'],
};

const faces = [...new Set(Object.values(EDITIONS).map(([, family]) => family))]
  .filter((family) => !family.includes(' '))
  .map((family) => {
    const file = readFileSync(new URL(`fonts/${family}.woff2`, assets)).toString('base64');
    return `@font-face { font-family: "${family}"; src: url(data:font/woff2;base64,${file}); }`;
  });

/** The letter rises like a sun behind two hills. */
const logo = ([letter, family, accent]) => `
  <defs>
    <linearGradient id="sky" x2="0" y2="1">
      <stop stop-color="color-mix(in oklab, ${accent} 74%, white)"/>
      <stop offset="1" stop-color="color-mix(in oklab, ${accent} 94%, black)"/>
    </linearGradient>
    <radialGradient id="light" cy="0.42"><stop stop-color="#fffaf2" stop-opacity=".42"/><stop offset="1" stop-color="#fffaf2" stop-opacity="0"/></radialGradient>
  </defs>
  <rect width="384" height="384" fill="url(#sky)"/>
  <rect width="384" height="384" fill="url(#light)"/>
  <text id="letter" font-weight="${family.includes(' ') ? 700 : 400}" font-family='${family}' fill="#fffaf2">${letter}</text>
  <path d="M0 300c70-34 130-30 190-6s120 30 194-14v104H0z" fill="color-mix(in oklab, ${accent} 82%, black)" fill-opacity=".5"/>
  <path d="M0 338c90 22 170-34 262-26 50 4 90 20 122 30v42H0z" fill="color-mix(in oklab, ${accent} 66%, black)" fill-opacity=".72"/>`;

const WECHAT =
  'M8.691 2.188C3.891 2.188 0 5.476 0 9.53c0 2.212 1.17 4.203 3.002 5.55a.59.59 0 0 1 .213.665l-.39 1.48c-.019.07-.048.141-.048.213 0 .163.13.295.29.295a.326.326 0 0 0 .167-.054l1.903-1.114a.864.864 0 0 1 .717-.098 10.16 10.16 0 0 0 2.837.403c.276 0 .543-.027.811-.05-.857-2.578.157-4.972 1.932-6.446 1.703-1.415 3.882-1.98 5.853-1.838-.576-3.583-4.196-6.348-8.596-6.348zM5.785 5.991c.642 0 1.162.529 1.162 1.18a1.17 1.17 0 0 1-1.162 1.178A1.17 1.17 0 0 1 4.623 7.17c0-.651.52-1.18 1.162-1.18zm5.813 0c.642 0 1.162.529 1.162 1.18a1.17 1.17 0 0 1-1.162 1.178 1.17 1.17 0 0 1-1.162-1.178c0-.651.52-1.18 1.162-1.18zm5.34 2.867c-1.797-.052-3.746.512-5.28 1.786-1.72 1.428-2.687 3.72-1.78 6.22.942 2.453 3.666 4.229 6.884 4.229.826 0 1.622-.12 2.361-.336a.722.722 0 0 1 .598.082l1.584.926a.272.272 0 0 0 .14.047c.134 0 .24-.111.24-.247 0-.06-.023-.12-.038-.177l-.327-1.233a.582.582 0 0 1-.023-.156.49.49 0 0 1 .201-.398C23.024 18.48 24 16.82 24 14.98c0-3.21-2.931-5.837-6.656-6.088V8.89c-.135-.01-.27-.027-.407-.03zm-2.53 3.274c.535 0 .969.44.969.982a.976.976 0 0 1-.969.983.976.976 0 0 1-.969-.983c0-.542.434-.982.97-.982zm4.844 0c.535 0 .969.44.969.982a.976.976 0 0 1-.969.983.976.976 0 0 1-.969-.983c0-.542.434-.982.969-.982z';
const APPLE =
  'M12.152 6.896c-.948 0-2.415-1.078-3.96-1.04-2.04.027-3.91 1.183-4.961 3.014-2.117 3.675-.546 9.103 1.519 12.09 1.013 1.454 2.208 3.09 3.792 3.039 1.52-.065 2.09-.987 3.935-.987 1.831 0 2.35.987 3.96.948 1.637-.026 2.676-1.48 3.676-2.948 1.156-1.688 1.636-3.325 1.662-3.415-.039-.013-3.182-1.221-3.22-4.857-.026-3.04 2.48-4.494 2.597-4.559-1.429-2.09-3.623-2.324-4.39-2.376-2-.156-3.675 1.09-4.61 1.09zM15.53 3.83c.843-1.012 1.4-2.427 1.245-3.83-1.207.052-2.662.805-3.532 1.818-.78.896-1.454 2.338-1.273 3.714 1.338.104 2.715-.688 3.559-1.701';

/** The whole round button, in the colours for the page's mode. */
const apple = (disc, mark) => `<circle cx="192" cy="192" r="192" fill="${disc}"/>
  <path d="${APPLE}" fill="${mark}" transform="translate(106 100) scale(7.2)"/>`;

const PICTURES = {
  ...Object.fromEntries(
    Object.entries(EDITIONS).map(([variant, edition]) => [`brands/${variant}`, logo(edition)]),
  ),
  'auth/wechat-logo': `<path d="${WECHAT}" fill="#ffffff" transform="scale(16)"/>`,
  'auth/apple-light': apple('#000000', '#ffffff'),
  'auth/apple-dark': apple('#ffffff', '#000000'),
};

/** Letters differ in width and height: each gets the size and the place in which its ink fills the same frame. */
function fitLetter() {
  const text = document.querySelector('#letter');
  if (!text) return;
  const pen = document.createElement('canvas').getContext('2d');
  pen.font = `${text.getAttribute('font-weight')} 100px ${text.getAttribute('font-family')}`;
  const ink = pen.measureText(text.textContent);
  const width = ink.actualBoundingBoxLeft + ink.actualBoundingBoxRight;
  const height = ink.actualBoundingBoxAscent + ink.actualBoundingBoxDescent;
  const scale = Math.min(214 / width, 196 / height);
  text.setAttribute('font-size', 100 * scale);
  text.setAttribute('x', 192 + (ink.actualBoundingBoxLeft - width / 2) * scale);
  text.setAttribute('y', 176 + (ink.actualBoundingBoxAscent - height / 2) * scale);
}

const browser = await chromium.launch({ executablePath: browserPath() });
const page = await browser.newPage({ viewport: { width: SIZE, height: SIZE } });
for (const [name, drawing] of Object.entries(PICTURES)) {
  await page.setContent(`<style>body { margin: 0 } svg { display: block } ${faces.join('\n')}</style>
    <svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">${drawing}</svg>`);
  await page.evaluate(() => document.fonts.ready);
  await page.evaluate(fitLetter);
  const path = fileURLToPath(new URL(`${name}.png`, assets));
  await page.screenshot({ path, omitBackground: true });
  // The first picture of every start: in all its colours it would be five times as large.
  if (name.startsWith('brands/'))
    execFileSync('pngquant', ['--nofs', '--force', '--output', path, '32', path]);
}
await browser.close();
