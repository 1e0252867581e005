import { fromBase64 } from '../src/core/api/bytes';
import { decryptResponse, encryptRequest } from '../src/core/api/exchange';
import { SERVER_PUBLIC_KEY } from '../src/platform/buildSettings';
import { cryptography } from '../src/platform/cryptography';
import { type Figure, ratio } from './figure';

const { subtle, randomBytes } = cryptography;

/** A plan day of 20 words, the usual size of what travels. */
const words = Array.from({ length: 20 }, (_, i) => ({
  wordId: `word${i}`,
  word: '안녕하세요',
  translation: '你好',
  example: '안녕하세요, 반갑습니다.',
}));
const plain = new TextEncoder().encode(JSON.stringify(words));

async function ours() {
  const sealed = await encryptRequest(words);
  if (sealed) await decryptResponse({ data: sealed.encryptedData }, sealed.context);
}

/** The same bytes through the same ciphers, and nothing else. */
async function plainWay(serverKey: CryptoKey) {
  const raw = randomBytes(32);
  const iv = randomBytes(12);
  const key = await subtle.importKey('raw', raw, 'AES-GCM', false, ['encrypt', 'decrypt']);
  await subtle.encrypt('RSA-OAEP', serverKey, raw);
  const sealed = await subtle.encrypt({ name: 'AES-GCM', iv }, key, plain);
  await subtle.decrypt({ name: 'AES-GCM', iv }, key, sealed);
}

export const figures: Figure[] = [
  {
    name: 'sealing a request and opening its reply against bare WebCrypto',
    limit: 1.4,
    async measure() {
      const der = fromBase64(SERVER_PUBLIC_KEY.replace(/-----[^-]+-----|\s/g, ''));
      const rsa = { name: 'RSA-OAEP', hash: 'SHA-256' };
      const serverKey = await subtle.importKey('spki', der, rsa, false, ['encrypt']);
      await ours();
      return ratio(ours, () => plainWay(serverKey), 401);
    },
  },
];
