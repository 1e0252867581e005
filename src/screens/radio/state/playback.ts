import { getLearningLanguage } from '../../../core/learningLanguage';
import { localDateKey } from '../../../core/time/dates';
import { chromeT } from '../../../i18n/uiLocale';
import type { RadioEpisode, RadioMode } from '../../../platform/radioMedia';
import { radioMedia } from '../../../platform/radioMedia';
import { playRadioClip, radioPause } from '../sound/clipPlayer';
import { playLinesInApp, playWordsInApp } from '../sound/inAppTape';
import { prepareNativeRadio } from '../sound/queue';
import { loadBookPage, PAGE_SIZE } from './bookPages';
import { currentProgramme, fetchEpisode, heardSeconds, offerQuiz } from './episodes';
import { failure, messageOf } from './notices';
import { type RadioScreenState, radio, type SleepOptions, setRadio, useRadio } from './radioStore';
import { afterBedtime, stop } from './stop';

const MOST_AT_NIGHT = 3;

/** The episodes for bedtime: this programme, then others that were heard before. */
async function episodesOfNight(first: RadioEpisode): Promise<RadioEpisode[]> {
  const { programmes, history } = radio();
  const others = programmes.filter(({ id }) => id !== first.id && history[id]);
  const more = others.slice(0, MOST_AT_NIGHT - 1).map(({ id }) => fetchEpisode(id).catch(() => null));
  return [first, ...(await Promise.all(more)).flatMap((episode) => episode ?? [])];
}

/** The words to send to the player: all of them, or the loaded part of a whole book. */
function wordsFrom(position: number, { queue, sources }: RadioScreenState) {
  if (!sources.includes('all') || queue[0]?.source !== 'all') return { words: queue, offset: 0 };
  const rest = queue.slice(position, position + PAGE_SIZE);
  const gap = rest.findIndex(({ pending }) => pending);
  return { words: gap < 0 ? rest : rest.slice(0, gap), offset: position };
}

interface Run {
  mode: RadioMode;
  position: number;
  speed: number;
  episode?: RadioEpisode;
  signal: AbortSignal;
}

async function playOnDevice({ mode, position, speed, episode, signal }: Run): Promise<void> {
  const state = radio();
  const { repeats, shadow, meaning, example, sentenceLoop, episodeLoop, endlessLoop, sleepOptions } = state;
  const { words, offset } = wordsFrom(mode === 'walkman' ? position : 0, state);
  const isBatch = words !== state.queue;
  const sleepEpisodes = sleepOptions && episode ? await episodesOfNight(episode) : undefined;
  if (signal.aborted) return;
  const day = localDateKey();
  const listeningSeconds = heardSeconds(day);
  const loop = mode === 'radio' ? episodeLoop : endlessLoop && !isBatch;
  if (mode === 'walkman') setRadio({ nativeBatch: words, batchOffset: offset });
  await prepareNativeRadio(
    {
      scope: state.loadedScope,
      mode,
      episode,
      words,
      language: getLearningLanguage(),
      position: position - (mode === 'walkman' ? offset : 0),
      speed,
      repeats,
      shadow,
      meaning,
      example,
      // Only for programmes: a tape has no lines, and would repeat its first word.
      sentenceLoop: mode === 'radio' && sentenceLoop,
      deadline: state.deadline,
      listeningSeconds,
      sleepEpisodes,
      loop: loop || sleepOptions !== null,
      ...sleepOptions,
    },
    signal,
    // From now on the player's events update the screen; events of an earlier queue are ignored.
    () => setRadio({ activeMode: mode, firstCount: { day, seconds: listeningSeconds } }),
  );
  // The timer may have changed while the sound was looked up.
  const { deadline, finishAfterEpisode } = radio();
  if (deadline !== state.deadline) radioMedia()?.playbackDeadline(deadline ?? 0);
  if (finishAfterEpisode) radioMedia()?.playbackCommand('finishEpisode');
}

/** For a host without the radio's player. */
async function playInApp({ mode, position, speed, episode, signal }: Run): Promise<void> {
  setRadio({ playingMode: mode, preparing: null });
  const player = {
    play: (text: string) =>
      playRadioClip({
        text,
        language: getLearningLanguage(),
        speed,
        isRadio: mode === 'radio',
        signal,
        onAudible: (audible) => !signal.aborted && setRadio({ audible }),
      }),
    pause: (ms: number) => radioPause(ms, signal),
    signal,
    store: useRadio,
  };
  if (mode === 'walkman') await playWordsInApp(position, player);
  else if (episode && (await playLinesInApp(episode, position, player)) && episode.questions.length > 0)
    offerQuiz();
  if (!signal.aborted) {
    setRadio((state) => ({ ...afterBedtime(state), ended: { ...state.ended, [mode]: true } }));
  }
}

async function prepareRun(mode: RadioMode, at: number | undefined, programmeId = '') {
  if (mode === 'radio') {
    const { programmes, line } = radio();
    const programme = programmes.find(({ id }) => id === programmeId) ?? currentProgramme(radio());
    if (!programme) return null;
    const position = Math.min(at ?? line, programme.lineCount - 1);
    setRadio({ episodeId: programme.id, line: position });
    const episode = await fetchEpisode(programme.id).catch(() => {
      throw new Error(chromeT('radio.playRetry'));
    });
    return { position, episode };
  }
  const { queue, index } = radio();
  if (queue.length === 0) return null;
  const position = Math.min(at ?? index, queue.length - 1);
  setRadio({ index: position, revealed: false });
  if (queue[position]?.pending) await loadBookPage(Math.floor(position / PAGE_SIZE));
  if (radio().queue[position]?.pending) throw new Error(chromeT('radio.syncRetry'));
  return { position };
}

/** Every start goes through here: the tape from a word, or a programme from a line. Never rejects. */
export async function start(
  mode: RadioMode,
  position?: number,
  episodeId?: string,
  speed = radio().speed,
  sleepOptions: SleepOptions | null = radio().sleepOptions,
): Promise<void> {
  const { finishAfterEpisode } = radio();
  stop();
  const abort = new AbortController();
  const { signal } = abort;
  setRadio(({ ended }) => ({
    sleepOptions,
    finishAfterEpisode,
    ended: { ...ended, [mode]: false },
    errorText: '',
    preparing: mode,
    playbackAbort: abort,
    lastStep: null,
    currentRepeat: 1,
  }));
  try {
    const run = await prepareRun(mode, position, episodeId);
    if (!run || signal.aborted) return;
    await (radioMedia() ? playOnDevice : playInApp)({ ...run, mode, speed, signal });
  } catch (error) {
    // A player that has refused the queue holds none: the next press begins anew.
    if (!signal.aborted) {
      setRadio({ activeMode: null, ...failure(messageOf(error, chromeT('radio.playRetry'))) });
    }
  } finally {
    if (radio().playbackAbort === abort) {
      const silence = { playingMode: null, audible: false, finishAfterEpisode: false };
      setRadio({ preparing: null, playbackAbort: null, ...(!radioMedia() && silence) });
    }
  }
}

/**
 * The play key of either device: pauses, continues or begins. After its end, a tape or programme begins from the top.
 */
export function toggle(mode: RadioMode): void {
  const { activeMode, playingMode, ended } = radio();
  setRadio({ errorText: '' });
  if (activeMode === mode) radioMedia()?.playbackCommand(playingMode === mode ? 'pause' : 'play');
  else if (playingMode === mode) stop();
  else void start(mode, ended[mode] ? 0 : undefined);
}

/** To the word or line before or after. */
export function step(mode: RadioMode, delta: number): void {
  const state = radio();
  const last = (mode === 'walkman' ? state.queue.length : (currentProgramme(state)?.lineCount ?? 0)) - 1;
  const from = mode === 'walkman' ? Math.min(state.index, last) : state.line;
  void start(mode, Math.max(0, Math.min(last, from + delta)));
}
