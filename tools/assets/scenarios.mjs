// Paints the pictures of the scenario themes: `node tools/assets/scenarios.mjs [id …]`. They are committed; run it after
// a change here. Each scene is an SVG of 640 by 427.
import { readdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { browserPath } from '../browser.mjs';

const here = new URL('./scenarios/', import.meta.url);
const target = new URL('../../src/assets/scenario/', import.meta.url);
const wanted = process.argv.slice(2);
const ids = readdirSync(here)
  .filter((file) => file !== 'shapes.mjs')
  .map((file) => file.replace('.mjs', ''));

const browser = await chromium.launch({ executablePath: browserPath() });
const page = await browser.newPage({ viewport: { width: 640, height: 427 }, deviceScaleFactor: 1.5 });
for (const id of ids.filter((each) => !wanted.length || wanted.includes(each))) {
  const { default: scene } = await import(new URL(`${id}.mjs`, here).href);
  await page.setContent(
    `<body style="margin:0"><svg xmlns="http://www.w3.org/2000/svg" width="640" height="427">${scene}</svg>`,
  );
  const path = fileURLToPath(new URL(`${id}.jpg`, target));
  const { length } = await page.screenshot({ path, type: 'jpeg', quality: 82 });
  console.log(`${id}.jpg  ${Math.round(length / 1024)} kB`);
}
await browser.close();
