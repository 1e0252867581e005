// Holds the order of the house: a room may use the rooms below it, never one above, and each browser file is compared
// with the phone's.
import { readdirSync, readFileSync } from 'node:fs';
import { basename, dirname, extname, join, relative } from 'node:path';

/** From the top to the bottom; rooms of one line stand side by side and keep to themselves. */
const FLOORS = [
  ['app'],
  ['screens'],
  ['lessons'],
  ['words'],
  ['writing'],
  ['learning'],
  ['courses', 'guest'],
  ['auth'],
  ['ui'],
  ['lang'],
  ['i18n'],
  ['core'],
  ['data', 'assets'],
  ['platform'],
];
const floorOf = (room) => FLOORS.findIndex((rooms) => rooms.includes(room));
const roomOf = (path) => relative('src', path).split(/[\\/]/)[0];

const files = readdirSync('src', { recursive: true }).filter((file) => /\.tsx?$/.test(file));
const faults = [];
for (const file of files.map((name) => join('src', name))) {
  const room = roomOf(file);
  for (const [, target] of readFileSync(file, 'utf8').matchAll(/(?:from|import\()\s*'(\.[^']+)'/g)) {
    const other = roomOf(join(dirname(file), target));
    if (other !== room && floorOf(other) <= floorOf(room)) faults.push(`${file}: ${target}`);
  }
}

// The compiler compares the two files of a service only when they stand in the list.
const twins = readFileSync('src/platform/twins.ts', 'utf8');
const strangers = files.filter((file) => {
  const phone = file.replace('.web.', '.');
  return phone !== file && files.includes(phone) && !twins.includes(`'./${basename(phone, extname(phone))}'`);
});

if (faults.length > 0) {
  console.log(`These imports lead from a room to one above it or beside it:\n  ${faults.join('\n  ')}`);
}
if (strangers.length > 0) {
  console.log(`These browser files are missing in src/platform/twins.ts:\n  ${strangers.join('\n  ')}`);
}
process.exit(faults.length + strangers.length > 0 ? 1 : 0);
