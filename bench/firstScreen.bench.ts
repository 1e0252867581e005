import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium } from '@playwright/test';
import { build, preview } from 'vite';
import type { Figure } from './figure';

const PHONE = { viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true };
const ROUNDS = 9;
const HERE = join(process.cwd(), 'bench');

interface Start {
  /** Milliseconds of the two pages' first contentful paints, their medians. */
  paints: [ours: number, empty: number];
  scriptKilobytes: number;
}

const configFile = join(process.cwd(), 'vite.config.ts');

async function serve(root: string, outDir: string) {
  await build({ configFile, root, logLevel: 'error', build: { outDir, emptyOutDir: true } });
  const server = await preview({
    configFile,
    root,
    logLevel: 'error',
    build: { outDir },
    preview: { port: 0 },
  });
  return { server, address: server.resolvedUrls?.local[0] ?? '' };
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;

async function measure(): Promise<Start> {
  const folder = mkdtempSync(join(tmpdir(), 'norvaword-bench-'));
  process.env.NORVA_DATA = folder;
  const pages = [
    await serve('web', join(folder, 'ours')),
    await serve(join(HERE, 'emptyPage'), join(folder, 'empty')),
  ];
  const executablePath = execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim();
  const browser = await chromium.launch({ executablePath });
  const paints: [number[], number[]] = [[], []];
  let scriptBytes = 0;

  for (let round = 0; round < ROUNDS; round++) {
    for (const [side, { address }] of pages.entries()) {
      const context = await browser.newContext(PHONE);
      const page = await context.newPage();
      const scripts: Promise<Buffer>[] = [];
      if (side === 0 && round === 0) {
        page.on('response', (response) => {
          if (response.request().resourceType() === 'script') scripts.push(response.body());
        });
      }
      await page.goto(address);
      await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint').length > 0);
      const paint = await page.evaluate(
        () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? 0,
      );
      paints[side as 0 | 1].push(paint);
      for (const script of await Promise.all(scripts)) scriptBytes += gzipSync(script).length;
      await context.close();
    }
  }

  await browser.close();
  for (const { server } of pages) await server.close();
  rmSync(folder, { recursive: true, force: true });
  return { paints: [median(paints[0]), median(paints[1])], scriptKilobytes: scriptBytes / 1000 };
}

let start: Promise<Start> | undefined;
const firstStart = () => {
  start ??= measure();
  return start;
};

export const figures: Figure[] = [
  {
    name: 'first contentful paint against an empty page',
    limit: 1.5,
    measure: async () => {
      const { paints } = await firstStart();
      return paints[0] / paints[1];
    },
  },
  {
    name: 'JavaScript before the first screen',
    limit: 450,
    unit: 'kB gzipped',
    measure: async () => (await firstStart()).scriptKilobytes,
  },
];
