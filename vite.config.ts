import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig, type Plugin, runnerImport } from 'vite';
import { noticesOf } from './tools/release/notices.ts';
import { refuseDevelopmentKey } from './tools/release/settings.ts';
import { startChunks } from './tools/startChunks.ts';

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const { version, dependencies } = JSON.parse(readFileSync(here('./package.json'), 'utf8')) as {
  version: string;
  dependencies: Record<string, string>;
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

const PHONE_ONLY = /^react-native$|mmkv|nitro|quick-|url-polyfill|keychain|netinfo|clipboard|haptic|lucide/;

/** Named beforehand, so that the first visit of a screen does not make the page load anew. */
export const browserPackages = [
  ...Object.keys(dependencies).filter((name) => !PHONE_ONLY.test(name) && !name.startsWith('@noble/')),
  'react/jsx-runtime',
  'react/jsx-dev-runtime',
  'react-dom/client',
];
/** Parts of packages that are imported by themselves. */
const packageParts = [
  '@noble/hashes/sha2.js',
  '@noble/hashes/utils.js',
  'react-native-web/dist/exports/FlatList',
  'zustand/vanilla',
  'zustand/vanilla/shallow',
];
const icons =
  readFileSync(here('./src/ui/icons.ts'), 'utf8').match(/lucide-react-native\/icons\/[\w-]+/g) ?? [];

type Handle = (
  req: IncomingMessage,
  res: ServerResponse,
  next: (error?: unknown) => void,
) => Promise<void> | void;

const SERVER = here('./server/index.ts');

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
    const { module } = await runnerImport<{ handle: Handle }>(SERVER, { configFile: false, define, resolve });
    vite.middlewares.use((req, res, next) => void Promise.resolve(module.handle(req, res, next)).catch(next));
  },
};

/**
 * What no page of the client uses: drawings written as text, web addresses, badges, and the headers and tabs that
 * React Navigation draws. Whoever turns on a navigation header takes `Header` and `HeaderBackButton` off this list.
 */
const UNUSED =
  /\/(xml|transform|transformToRn|getStateFromPath|Badge|BottomTabItem|Header|HeaderBackButton)(\.js)?$/;

/** Parts of packages that no start needs. Whoever draws a list takes it from src/platform/flatList. */
const partsApart: Plugin = {
  name: 'parts-apart',
  apply: 'build',
  enforce: 'pre',
  resolveId(source, importer = '') {
    // Only phones use these; asked for by `require`, either would bring the whole of React Native along.
    const isForPhones = /^react-native-screens$|\/NativeSvgSoundModule$/.test(source);
    const isAnimated = /\/Animated(Flat|Section)List\.js$/.test(source);
    const isWholePackage = /react-native-web\/dist\/index\.js$/.test(importer);
    const isList = isWholePackage && /\/(Flat|Section|Virtualized)List\/index\.js$/.test(source);
    const isUnused =
      /\/node_modules\/(@react-navigation|react-native-svg)\//.test(importer) && UNUSED.test(source);
    return isForPhones || isAnimated || isList || isUnused ? here('./web/nothing.ts') : undefined;
  },
};

/** A release has the server's own key, and the licences of whatever it is made from beside it. */
const release: Plugin = {
  name: 'release',
  apply: 'build',
  configResolved({ env }) {
    const settings = Object.entries(env).map(([name, value]) => [name.replace('VITE_', ''), value]);
    refuseDevelopmentKey(Object.fromEntries(settings));
  },
  generateBundle(_, bundle) {
    const files = Object.values(bundle).flatMap((part) => (part.type === 'chunk' ? part.moduleIds : []));
    this.emitFile({ type: 'asset', fileName: 'licences.txt', source: noticesOf(files) });
  },
};

const define = {
  __DEV__: JSON.stringify(process.env.NODE_ENV !== 'production'),
  __APP_VERSION__: JSON.stringify(version),
  // The page that shows every component is built into test builds only.
  'import.meta.env.NORVA_TEST': JSON.stringify(process.env.NORVA_TEST ?? ''),
};

const resolve = {
  extensions,
  alias: [{ find: /^react-native$/, replacement: here('./web/react-native.ts') }],
};

export default defineConfig({
  root: 'web',
  plugins: [partsApart, react(), localServer, release],
  define,
  resolve,
  optimizeDeps: {
    include: [...browserPackages, ...packageParts, ...new Set(icons)],
    rolldownOptions: { resolve: { extensions } },
  },
  server: {
    // The dev server hands out any file below the root; what learners have left is none of its business, wherever it lies.
    fs: {
      allow: ['..'],
      deny: [
        '.env',
        '.env.*',
        '*.{crt,pem}',
        '**/.git/**',
        '**/server/keys/**',
        '**/.data/**',
        'records.jsonl*',
        '**/learner-files/**',
      ],
    },
  },
  // The manifest tells which file holds what, for whoever measures a start.
  build: {
    // A test build can open any page and pretend any sign-in: it never lies where releases are taken from.
    outDir: process.env.NORVA_TEST ? '../build/test' : '../dist',
    emptyOutDir: true,
    target: 'es2022',
    manifest: true,
    // Browsers that are new enough for the code know it by themselves.
    modulePreload: { polyfill: false },
    rolldownOptions: {
      output: {
        codeSplitting: {
          includeDependenciesRecursively: false,
          groups: [{ debugName: 'start', name: startChunks() }],
        },
      },
    },
    // Written into the code, every short clip would be fetched with the first sound.
    assetsInlineLimit: (file) => (file.endsWith('.mp3') ? false : undefined),
  },
});
