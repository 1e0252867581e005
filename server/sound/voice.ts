import { once } from 'node:events';
import { Worker } from 'node:worker_threads';

type Answer = { clip: Uint8Array; fault?: undefined } | { fault: string };

let speaker: Worker | null = null;

function begin(): Worker {
  const worker = new Worker(new URL('./speaker.mjs', import.meta.url));
  worker.once('exit', () => {
    speaker = null;
  });
  return worker;
}

/** What the synthesiser makes of its arguments, as a WAV file. Ask for one clip at a time. */
export async function synthesise(args: string[]): Promise<Uint8Array> {
  speaker ??= begin();
  const worker = speaker;
  // Only who waits for a clip keeps the process alive.
  worker.ref();
  try {
    const answered = once(worker, 'message') as Promise<[Answer]>;
    const broken = once(worker, 'exit').then((): never => {
      throw new Error('The voice has ended');
    });
    // Whichever comes second is nobody's business.
    broken.catch(() => {});
    worker.postMessage(args);
    const [answer] = await Promise.race([answered, broken]);
    if (answer.fault !== undefined) throw new Error(answer.fault);
    return answer.clip;
  } finally {
    worker.unref();
  }
}
