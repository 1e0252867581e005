export type Bytes = Uint8Array<ArrayBuffer>;

/** Engines that know Base64 themselves are the quickest; the phone's and Node's do not yet. */
type WithBase64 = Bytes & { toBase64?(): string };
const native = Uint8Array as unknown as { fromBase64?(text: string): Bytes };

export const encodeText = (text: string): Bytes => new TextEncoder().encode(text) as Bytes;

/** The phone's engine has an encoder, but no decoder. */
export function decodeText(bytes: Bytes): string {
  if (globalThis.TextDecoder) return new TextDecoder().decode(bytes);
  let text = '';
  for (const byte of bytes) text += String.fromCharCode(byte);
  return decodeURIComponent(escape(text));
}

const DIGITS = encodeText('ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/');
const PADDING = 61;

/** Digit by digit into bytes: a quarter of the time that `btoa` needs with its detour over text. */
function writeBase64(bytes: Bytes): string {
  const { length } = bytes;
  const digits = new Uint8Array(Math.ceil(length / 3) * 4);
  for (let from = 0, to = 0; from < length; from += 3, to += 4) {
    const group = ((bytes[from] ?? 0) << 16) | ((bytes[from + 1] ?? 0) << 8) | (bytes[from + 2] ?? 0);
    digits[to] = DIGITS[group >> 18] ?? 0;
    digits[to + 1] = DIGITS[(group >> 12) & 63] ?? 0;
    digits[to + 2] = from + 1 < length ? (DIGITS[(group >> 6) & 63] ?? 0) : PADDING;
    digits[to + 3] = from + 2 < length ? (DIGITS[group & 63] ?? 0) : PADDING;
  }
  return decodeText(digits);
}

function readBase64(text: string): Bytes {
  const binary = atob(text);
  const bytes = new Uint8Array(binary.length);
  for (let i = 0; i < binary.length; i++) bytes[i] = binary.charCodeAt(i);
  return bytes;
}

export const toBase64 = (bytes: Bytes): string => (bytes as WithBase64).toBase64?.() ?? writeBase64(bytes);

export const fromBase64 = (text: string): Bytes => native.fromBase64?.(text) ?? readBase64(text);
