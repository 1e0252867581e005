/*
 * Reads a font's character map straight from the bytes of its WOFF2 file. It walks the table
 * directory to find where the map lies, unpacks the shared Brotli stream and collects code points
 * from the map's subtables into one set, which removes duplicates.
 */
import { brotliDecompressSync } from 'node:zlib';

/**
 * Places in the format's list of known tags; 63 means that a tag of four bytes follows instead.
 */
const CMAP = 0;
const GLYF = 10;
const LOCA = 11;
const OTHER_TAG = 63;

/** Every character that a WOFF2 file has a glyph for, in order. */
export function woff2Characters(file) {
  const cmap = readTable(file, CMAP);
  const tables = cmap.readUInt16BE(2);
  const characters = new Set();
  for (let table = 0; table < tables; table++) {
    const at = cmap.readUInt32BE(4 + table * 8 + 4);
    const format = cmap.readUInt16BE(at);
    // Subtables in formats other than 4 and 12 add nothing.
    if (format === 4) readSegments(cmap.subarray(at), characters);
    if (format === 12) readGroups(cmap.subarray(at), characters);
  }
  return [...characters].sort((a, b) => a - b).map((code) => String.fromCodePoint(code));
}

/** One table of the file, by its number in the format's list of known tags. Tables lie packed one after the other. */
function readTable(file, wanted) {
  let at = 48;
  const number = () => {
    let value = 0;
    let byte;
    do {
      byte = file[at++];
      // Seven bits per byte, highest first; a set top bit means more follow. The bytes 0x81 0x00
      // give 1 * 128 + 0 = 128.
      value = value * 128 + (byte & 127);
    } while (byte & 128);
    return value;
  };
  const packed = file.readUInt32BE(20);
  let offset = 0;
  let found;
  for (let table = file.readUInt16BE(12); table > 0; table--) {
    const flags = file[at++];
    const tag = flags & 63;
    if (tag === OTHER_TAG) at += 4;
    const version = flags >> 6;
    const plain = number();
    // For these two tables version 3 means unchanged, for others version 0. Only changed tables
    // store a second length, and that is the one they take up in the stream.
    const isChanged = tag === GLYF || tag === LOCA ? version !== 3 : version !== 0;
    const length = isChanged ? number() : plain;
    if (tag === wanted) found = [offset, offset + length];
    offset += length;
  }
  return brotliDecompressSync(file.subarray(at, at + packed)).subarray(...found);
}

function readSegments(table, characters) {
  // Twice the number of segments, so it is also the byte length of each of the parallel arrays.
  const size = table.readUInt16BE(6);
  for (let at = 0; at < size; at += 2) {
    const last = table.readUInt16BE(14 + at);
    const first = table.readUInt16BE(16 + size + at);
    const shift = table.readUInt16BE(16 + size * 2 + at);
    const jumpAt = 16 + size * 3 + at;
    const jump = table.readUInt16BE(jumpAt);
    for (let code = first; code <= last && code !== 0xffff; code++) {
      // A jump counts from the place where it is itself stored. Glyph 0 stands for a missing
      // character and is left out.
      const glyph = jump ? table.readUInt16BE(jumpAt + jump + (code - first) * 2) : (code + shift) & 0xffff;
      if (glyph) characters.add(code);
    }
  }
}

function readGroups(table, characters) {
  // Each group takes 12 bytes and begins with its first and last code, both included.
  for (let group = table.readUInt32BE(12) - 1; group >= 0; group--) {
    const at = 16 + group * 12;
    for (let code = table.readUInt32BE(at); code <= table.readUInt32BE(at + 4); code++) characters.add(code);
  }
}
