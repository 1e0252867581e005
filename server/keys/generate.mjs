// Makes a new pair of keys for the local server: node server/keys/generate.mjs
import { generateKeyPairSync } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';

const { publicKey, privateKey } = generateKeyPairSync('rsa', {
  modulusLength: 2048,
  publicKeyEncoding: { type: 'spki', format: 'pem' },
  privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
});

writeFileSync(new URL('gateway-private.pem', import.meta.url), privateKey, { mode: 0o600 });
const client = new URL('../../src/platform/developmentKey.ts', import.meta.url);
const source = readFileSync(client, 'utf8');
writeFileSync(client, source.replace(/-----BEGIN[^`]*/, publicKey));
