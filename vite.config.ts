import { existsSync, readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig, type Plugin, runnerImport } from 'vite';

const { version } = JSON.parse(readFileSync(new URL('./package.json', import.meta.url), 'utf8')) as {
  version: string;
};

/** The browser's file of a pair comes first. */
export const extensions = [
  '.web.tsx',
  '.web.ts',
  '.web.mjs',
  '.web.js',
  '.tsx',
  '.ts',
  '.mjs',
  '.js',
  '.json',
];

type Handle = (
  req: IncomingMessage,
  res: ServerResponse,
  next: (error?: unknown) => void,
) => Promise<void> | void;

const SERVER = fileURLToPath(new URL('./server/index.ts', import.meta.url));

/** The local server answers inside the process that serves the page, so nothing else has to be started. */
const localServer: Plugin = {
  name: 'local-server',
  configureServer(vite) {
    vite.middlewares.use((req, res, next) => {
      vite
        .ssrLoadModule(SERVER)
        .then((module) => (module.handle as Handle)(req, res, next))
        .catch(next);
    });
  },
  async configurePreviewServer(vite) {
    const { module } = await runnerImport<{ handle: Handle }>(SERVER);
    vite.middlewares.use((req, res, next) => void Promise.resolve(module.handle(req, res, next)).catch(next));
  },
};

export default defineConfig({
  root: 'web',
  publicDir: existsSync('web/public') ? 'public' : false,
  plugins: [react(), localServer],
  define: {
    __DEV__: JSON.stringify(process.env.NODE_ENV !== 'production'),
    __APP_VERSION__: JSON.stringify(version),
  },
  resolve: {
    extensions,
    alias: [
      {
        find: /^react-native$/,
        replacement: fileURLToPath(new URL('./web/react-native.ts', import.meta.url)),
      },
    ],
  },
  optimizeDeps: { rolldownOptions: { resolve: { extensions } } },
  server: {
    // The dev server hands out any file below the root; the learners' records are none of its business.
    fs: {
      allow: ['..'],
      deny: ['.env', '.env.*', '*.{crt,pem}', '**/.git/**', '**/.data/**', '**/server/keys/**'],
    },
  },
  build: { outDir: '../dist', emptyOutDir: true, target: 'es2022' },
});
