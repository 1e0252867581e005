import { storage } from '../../../core/storage/storage';
import { readJson, writeJson } from '../../../core/storage/storedJson';
import { radioMedia } from '../../../platform/radioMedia';
import { buildQueue } from '../rules/buildQueue';
import { readRecord } from '../rules/storedRecord';
import { ofNobody, type RadioScreenState, radio, setRadio, useRadio } from './radioStore';
import { isOwnScope } from './scope';
import { stop } from './stop';

const SCHEDULE_OWNER = 'radio-schedule-owner';

/** Replaces the device's reminders when another learner opens the radio. */
function takeOverReminders(scope: string): void {
  if (storage.getItem(SCHEDULE_OWNER) === scope) return;
  void radioMedia()
    ?.schedule?.('[]')
    .catch(() => {});
  storage.setItem(`${scope}:reminders`, '[]');
  storage.setItem(SCHEDULE_OWNER, scope);
}

/**
 * Only fields that this page has changed are written, because another tab of the browser may have changed the others.
 */
let written: Record<string, unknown> = {};

/** Loads the record of another learner and drops everything of the last one. */
export function loadScope(scope: string): void {
  stop();
  const { wordScope, groups, ...kept } = readRecord(readJson(scope));
  const { favorites, saved, history, seconds, plays } = kept;
  written = { favorites, saved, history, seconds, plays, line: kept.line, episodeId: kept.episodeId };
  setRadio({
    ...ofNobody,
    ...kept,
    storedGroups: { wordScope, groups },
    autoTuning: storage.getItem(`${scope}:auto`) === '1',
    loadedScope: scope,
  });
  takeOverReminders(scope);
}

/** The place to store for today's tape: that in the unmixed order, which the next start reads. */
function placeToKeep({ sources, shuffled, queue, index, lists, knownIds, ended }: RadioScreenState): number {
  if (sources[0] !== 'today' || ended.walkman) return 0;
  if (!shuffled) return index;
  const id = queue[index]?.id;
  return Math.max(
    0,
    buildQueue(lists, sources, knownIds, false, 0).findIndex((word) => word.id === id),
  );
}

function fieldsToKeep(state: RadioScreenState): Record<string, unknown> {
  const { favorites, saved, history, seconds, plays, episodeId, wordScope, lists, ended } = state;
  const line = ended.radio ? 0 : state.line;
  const always = { favorites, saved, history, seconds };
  if (state.surroundings?.bookState !== 'known') return always;
  const ofTape = wordScope && { wordScope, groups: lists, index: placeToKeep(state) };
  return { ...always, plays, line, episodeId, ...ofTape };
}

/** Called on every change, never on leaving: after a sign-out that would restore the deleted record. */
function keep(state: RadioScreenState): void {
  const { loadedScope, surroundings } = state;
  if (!surroundings || !isOwnScope(loadedScope)) return;
  const fields = fieldsToKeep(state);
  const changed = Object.entries(fields).filter(([name, value]) => written[name] !== value);
  if (changed.length === 0) return;
  written = { ...written, ...fields };
  const stored = readJson(loadedScope);
  writeJson(loadedScope, { ...(typeof stored === 'object' ? stored : null), ...Object.fromEntries(changed) });
}

useRadio.subscribe(keep);

/** Takes over a list that another tab has changed. Otherwise the next change here would overwrite it. */
export function takeOverStored(name: string): void {
  const { loadedScope } = radio();
  if (!name.endsWith(loadedScope) || !isOwnScope()) return;
  const { favorites, saved, history, seconds, plays } = readRecord(readJson(loadedScope));
  const taken = { favorites, saved, history, seconds, plays };
  written = { ...written, ...taken };
  setRadio(taken);
}

/** What is kept of the last tape, with the place in it if that is still the tape. */
export function readTape(wordScope: string): Pick<RadioScreenState, 'index' | 'storedGroups'> {
  const { index, groups, wordScope: keptFor } = readRecord(readJson(radio().loadedScope));
  return { index: keptFor === wordScope ? index : 0, storedGroups: { wordScope: keptFor, groups } };
}
