import { expect, test } from 'vitest';
import { noticesOf } from './notices';
import { refuseDevelopmentKey } from './settings';

test('a build of a real server is refused until it has a key and a signing text of its own', () => {
  const API_ORIGIN = 'https://api.maker.com';
  const own = { SERVER_PUBLIC_KEY: 'a key', SIGNING_TEXT: 'a text' };
  expect(() => refuseDevelopmentKey({ API_ORIGIN })).toThrow('SERVER_PUBLIC_KEY and SIGNING_TEXT');
  expect(() => refuseDevelopmentKey({ ICP_FILING: '1', ...own, SIGNING_TEXT: undefined })).toThrow(
    'SIGNING_TEXT',
  );
  refuseDevelopmentKey({ API_ORIGIN, ...own });
  refuseDevelopmentKey({ API_ORIGIN: 'https://api.norvaword.example' });
});

test('a notice comes with each package, with a work that files of ours are made from, and with the fonts', () => {
  const notices = noticesOf([
    'node_modules/react-native-mmkv/lib/index.js',
    'node_modules/@react-native/assets-registry/registry.js',
    'src/i18n/traditional/dictionary.json',
    'src/app/App.tsx',
  ]);
  for (const owner of ['Marc Rousavy', 'Meta Platforms', 'OpenCC contributors', 'Adobe', 'Ulrich Apel'])
    expect(notices).toContain(owner);
  expect(notices).not.toContain('src/app');
});
