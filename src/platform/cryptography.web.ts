export const cryptography = {
  subtle: globalThis.crypto?.subtle as SubtleCrypto,
  randomBytes: (length: number): Uint8Array<ArrayBuffer> => crypto.getRandomValues(new Uint8Array(length)),
};
