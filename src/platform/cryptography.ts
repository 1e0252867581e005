import { getRandomValues, subtle } from 'react-native-quick-crypto';

/** The phone's cryptography behind the interface that browsers have. */
export const cryptography = {
  subtle: subtle as unknown as SubtleCrypto,
  randomBytes: (length: number): Uint8Array<ArrayBuffer> =>
    getRandomValues(new Uint8Array(length)) as Uint8Array<ArrayBuffer>,
};
