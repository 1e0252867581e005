import { execFileSync } from 'node:child_process';

/** Without windows of its own behind the pages, it runs the flows in two thirds of the time. */
export const BROWSER = 'chromium-headless-shell';

export const browserPath = () => execFileSync('which', [BROWSER], { encoding: 'utf8' }).trim();
