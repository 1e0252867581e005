import { expect, test } from 'vitest';
import { API_BASE_URL as API, PRODUCTION_MEDIA_ORIGIN as MEDIA } from './apiConfig';
import {
  classifyTrustedRemoteURL,
  resolveTrustedAPIURL,
  resolveTrustedMediaURL,
  shouldAttachBearerToURL,
} from './trustedUrls';

const host = API.replace('https://', '');

test.each([
  [`https://${host.toUpperCase()}:443/x`, 'api'],
  [`${MEDIA}/clip.mp3?a=1`, 'media'],
  [`https://${host}:8443/x`, 'untrusted'],
  [`https://user@${host}/x`, 'untrusted'],
  [`https://${host}./x`, 'untrusted'],
  [` https://${host}/x`, 'untrusted'],
  [`http://${host}/x`, 'untrusted'],
  [`https://${host}.evil.example/x`, 'untrusted'],
  ['', 'untrusted'],
])('%s is %s', (address, trust) => {
  expect(classifyTrustedRemoteURL(address)).toBe(trust);
  expect(shouldAttachBearerToURL(address)).toBe(trust === 'api');
});

test('a logical path goes behind the gateway, its query unchanged', () => {
  expect(resolveTrustedAPIURL(`${API}//`, '/api/a//b?q=..&r=%2e')).toBe(
    `${API}/bff/mobile/api/a//b?q=..&r=%2e`,
  );
});

test.each([
  ['/api/a/%2e%2e/b', 'Ambiguous API target'],
  ['/api/a/./b', 'Ambiguous API target'],
  ['/api/a%2Fb', 'Ambiguous API target'],
  ['/api/a%0Ab', 'Ambiguous API target'],
  ['/x', 'Invalid logical API target'],
  ['/api/a#b', 'Invalid logical API target'],
  ['//h/api/', 'API endpoint must be a root-relative path'],
  ['/api\\a', 'API endpoint must be a root-relative path'],
  ['https://h/api/', 'API endpoint must be a root-relative path'],
])('%s is refused', (path, message) => {
  expect(() => resolveTrustedAPIURL(API, path)).toThrow(message);
});

test('another base than the API origin is refused', () => {
  expect(() => resolveTrustedAPIURL(MEDIA, '/api/a')).toThrow('Untrusted API base URL');
});

test.each([
  ['audio/a.mp3', `${API}/audio/a.mp3`],
  [' /audio/a.mp3 ', `${API}/audio/a.mp3`],
  ['/api/audio/1', `${API}/bff/mobile/api/audio/1`],
  [`${API}/api/audio/1?v=2#t`, `${API}/bff/mobile/api/audio/1?v=2`],
  [`${API}/audio/a.mp3`, `${API}/audio/a.mp3`],
  [` ${MEDIA}/a.mp3#t`, `${MEDIA}/a.mp3#t`],
  ['https://elsewhere.example/a.mp3', null],
  [`http://${host}/a.mp3`, null],
  ['//elsewhere.example/a.mp3', null],
  ['/api/../a', null],
  ['  ', null],
  [undefined, null],
])('media at %s is fetched from %s', (address, resolved) => {
  expect(resolveTrustedMediaURL(API, address)).toBe(resolved);
});
