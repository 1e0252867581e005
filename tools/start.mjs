// Starts the client in the browser with the local server behind it.
import { fileURLToPath } from 'node:url';
import { createServer } from 'vite';

const server = await createServer();
await server.listen();
const address = server.resolvedUrls?.local[0] ?? 'http://localhost:5173/';
const load = (file) => server.ssrLoadModule(fileURLToPath(new URL(`../server/${file}`, import.meta.url)));
const { lockDataFolder } = await load('dataFolder.ts');
await lockDataFolder(address).catch(({ message }) => {
  console.error(message);
  process.exit(1);
});
// Loaded now, so that the first page does not wait for it.
await load('index.ts');
const { EDITIONS } = await load('editions.ts');
const { SAMPLE_ACCOUNT } = await load('accounts/sampleAccount.ts');

// An author who adds a lesson, or lists one, sees it without starting anew.
const { writeOutlines } = await server.ssrLoadModule(
  fileURLToPath(new URL('content/outlines.ts', import.meta.url)),
);
server.watcher.add(fileURLToPath(new URL('../src/data', import.meta.url)));
server.watcher.on('all', (_, file) => file.endsWith('.json') && writeOutlines());

console.log('\nOpen an edition in the browser (a window of phone size shows it best):\n');
for (const { variant, label } of EDITIONS)
  console.log(`  ${label.padEnd(8, '　')} ${address}?edition=${variant}`);
console.log(`
Look around as a guest, or sign in:
  password     ${SAMPLE_ACCOUNT.identifier}  /  ${SAMPLE_ACCOUNT.password}
  SMS code     ${SAMPLE_ACCOUNT.phone}  /  ${SAMPLE_ACCOUNT.smsCode}
The same code fits every new phone number, and shows the first run.

Stop with Ctrl+C. What you learn is kept in .data/ and is there at the next start.
`);
