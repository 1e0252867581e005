import { fileURLToPath } from 'node:url';
import { createServer } from 'vite';

/** The local server as `npm start` runs it, with records of its own. */
export async function startServer(folder) {
  process.env.NORVA_DATA = folder;
  const vite = await createServer({
    logLevel: 'error',
    // Only the server is asked here, never the page.
    optimizeDeps: { noDiscovery: true, include: [] },
    server: { port: 0, watch: null, ws: false },
  });
  await vite.listen();
  const load = (file) => vite.ssrLoadModule(fileURLToPath(new URL(`../../${file}`, import.meta.url)));
  const { APP_CONFIGS } = await load('src/core/edition.ts');
  const { createAccount } = await load('server/accounts/accounts.ts');
  const { hashPassword } = await load('server/accounts/passwords.ts');
  const password = 'study-today';
  const hidden = await hashPassword(password);

  return {
    address: vite.resolvedUrls.local[0].replace(/\/$/, ''),
    editions: Object.values(APP_CONFIGS),
    /** Flows run side by side, so each has a learner of its own. */
    newLearner(name) {
      const email = `phone-${name}@norvaword.example`;
      createAccount({ nickname: '学习者', email, password: hidden });
      return { identifier: email, password };
    },
    close: () => vite.close(),
  };
}
