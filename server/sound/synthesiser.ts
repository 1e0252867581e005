import speak from 'espeak-ng';

const WORDS_A_MINUTE = '140';
const KEPT = 500;
/** Each takes a while, and a word that is spoken long after the tap helps nobody. */
const MOST_WAITING = 10;

const clips = new Map<string, Promise<Uint8Array>>();

async function synthesise(voice: string, text: string): Promise<Uint8Array> {
  // The blank keeps a text that begins with a hyphen from being read as an option.
  const args = ['-w', 'clip.wav', '-v', voice, '-s', WORDS_A_MINUTE, ` ${text}`];
  const program = await speak({ arguments: args, print() {}, printErr() {} });
  return program.FS.readFile('clip.wav');
}

let last: Promise<unknown> = Promise.resolve();
let waiting = 0;

/** One clip after the other; fails at once when too many wait. */
async function inTurn<T>(make: () => Promise<T>): Promise<T> {
  if (waiting >= MOST_WAITING) throw new Error('Too many texts wait to be spoken');
  waiting += 1;
  const made = last.then(make);
  last = made.catch(() => {});
  return made.finally(() => {
    waiting -= 1;
  });
}

/** What a voice of the synthesiser makes of a text, as a WAV file; kept for whoever asks next. */
export function spokenBy(
  voice: string,
  text: string,
  mend: (clip: Uint8Array) => Uint8Array = (clip) => clip,
): Promise<Uint8Array> {
  const name = `${voice}/${text}`;
  const made = clips.get(name) ?? inTurn(async () => mend(await synthesise(voice, text)));
  clips.set(name, made);
  // The caller handles the failure; the next request tries again.
  made.catch(() => clips.delete(name));
  const [oldest] = clips.keys();
  if (clips.size > KEPT && oldest) clips.delete(oldest);
  return made;
}
