import { fileURLToPath } from 'node:url';
import { loadConfigFromFile, runnerImport } from 'vite';

const { config } = await loadConfigFromFile({ command: 'serve', mode: 'production' });
/** What is made here goes to phones, whose addresses the browser's settings don't know. */
const settings = fileURLToPath(new URL('../src/platform/buildSettings.ts', import.meta.url));
const alias = [{ find: /^.*\/platform\/buildSettings$/, replacement: settings }, ...config.resolve.alias];
const options = { configFile: false, define: config.define, resolve: { ...config.resolve, alias } };

/** Loads a file that uses the local server. Like the server itself, it runs on the browser's half of `src/platform`. */
export const loadServer = async (address) => (await runnerImport(fileURLToPath(address), options)).module;
