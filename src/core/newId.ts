import { cryptography } from '../platform/cryptography';

/** A name for what is made on this device, so that the server knows it when it is sent a second time. */
export const newId = (): string =>
  Array.from(cryptography.randomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
