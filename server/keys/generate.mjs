// Makes a new pair of keys for the local server: node server/keys/generate.mjs
import { generateKeyPairSync } from 'node:crypto';
import { writeFileSync } from 'node:fs';

const { publicKey, privateKey } = generateKeyPairSync('rsa', {
  modulusLength: 2048,
  publicKeyEncoding: { type: 'spki', format: 'pem' },
  privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
});

writeFileSync(new URL('gateway-private.pem', import.meta.url), privateKey, { mode: 0o600 });
writeFileSync(
  new URL('../../src/core/api/serverKey.ts', import.meta.url),
  `/** The server's public key. This one belongs to the local server; a release is built with the real one. */
export const SERVER_PUBLIC_KEY = \`${publicKey}\`;
`,
);
