import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from '@playwright/test';
import { build, type Plugin, preview } from 'vite';
import { button, enter } from '../e2e/signedIn';
import { SAMPLE_ACCOUNT } from '../server/accounts/sampleAccount';
import { browserPath } from '../tools/browser.mjs';

export const PHONE = { viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true };

const configFile = join(process.cwd(), 'vite.config.ts');

export const median = (values: number[]): number => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;

/** Lets a page do something by itself, before any code of its own. */
const doFirst = (script: string): Plugin => ({
  name: 'do-first',
  transformIndexHtml: () => [{ tag: 'script', children: script, injectTo: 'head-prepend' }],
});

/** The client has a page of its own. Whatever else is measured brings a `main.tsx`, and is drawn on `bench/page/`. */
async function serve(folder: string, outDir: string, script: string) {
  const root = folder === 'web' ? folder : 'bench/page';
  await build({
    configFile,
    root,
    plugins: [doFirst(script)],
    resolve: { alias: { '/main.tsx': join(process.cwd(), folder, 'main.tsx') } },
    logLevel: 'error',
    build: { outDir, emptyOutDir: true },
  });
  const server = await preview({
    configFile,
    root,
    logLevel: 'error',
    build: { outDir },
    preview: { port: 0 },
  });
  return { server, address: server.resolvedUrls?.local[0] ?? '' };
}

/** Builds the pages in these folders as for a release, and shows them to a browser while `use` runs. */
export async function withPages<Result>(
  folders: string[],
  use: (browser: Browser, addresses: string[]) => Promise<Result>,
  script = '',
): Promise<Result> {
  const folder = mkdtempSync(join(tmpdir(), 'norvaword-bench-'));
  process.env.NORVA_DATA = folder;
  const pages: Awaited<ReturnType<typeof serve>>[] = [];
  for (const [at, name] of folders.entries()) pages.push(await serve(name, join(folder, String(at)), script));
  const browser = await chromium.launch({ executablePath: browserPath(), args: ['--accept-lang=zh-CN'] });
  try {
    return await use(
      browser,
      pages.map(({ address }) => address),
    );
  } finally {
    await browser.close();
    for (const { server } of pages) await server.close();
    rmSync(folder, { recursive: true, force: true });
  }
}

/** The ratio that the page in this folder finds out by itself. */
export const ratioOfPage = (folder: string): Promise<number> =>
  withPages([folder], async (browser, [address = '']) => {
    const page = await (await browser.newContext(PHONE)).newPage();
    await page.goto(address);
    await page.waitForFunction(() => 'compare' in globalThis);
    return page.evaluate(() => (globalThis as unknown as { compare(): Promise<number> }).compare());
  });

/** Opens the client for the sample learner. */
export async function signInSample(page: Page, address: string): Promise<void> {
  await page.goto(address);
  await button(page, '同意并继续').click();
  await enter(page, SAMPLE_ACCOUNT);
}
