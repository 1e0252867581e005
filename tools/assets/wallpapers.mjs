// Paints the wallpapers: `node tools/assets/wallpapers.mjs [id …]`. The pictures are committed; run it after a change here.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { browserPath } from '../browser.mjs';

const here = new URL('./wallpapers/', import.meta.url);
const target = new URL('../../src/assets/wallpapers/', import.meta.url);
const wanted = process.argv.slice(2);

const browser = await chromium.launch({ executablePath: browserPath() });

async function paint(mode, id) {
  const page = await browser.newPage();
  // A browser loads modules only from a site, so the folder answers under a made-up address.
  await page.route('http://studio/**', (route) => {
    const name = new URL(route.request().url()).pathname.slice(1);
    return name
      ? route.fulfill({ contentType: 'text/javascript', body: readFileSync(new URL(name, here), 'utf8') })
      : route.fulfill({ contentType: 'text/html', body: '<!doctype html>' });
  });
  await page.goto('http://studio/');
  const picture = await page.evaluate(
    async (file) => (await import('/picture.mjs')).paint(file),
    `/${mode}/${id}.mjs`,
  );
  const bytes = Buffer.from(picture, 'base64');
  writeFileSync(new URL(`${mode}/${id}.jpg`, target), bytes);
  console.log(`${mode}/${id}.jpg  ${Math.round(bytes.length / 1024)} kB`);
  await page.close();
}

const scenes = ['light', 'dark'].flatMap((mode) =>
  readdirSync(new URL(`${mode}/`, here)).map((file) => [mode, file.replace('.mjs', '')]),
);
await Promise.all(
  scenes.filter(([, id]) => !wanted.length || wanted.includes(id)).map(([mode, id]) => paint(mode, id)),
);
await browser.close();
