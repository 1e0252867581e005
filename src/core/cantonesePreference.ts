import { useMemo, useSyncExternalStore } from 'react';
import { readJson, writeJson } from './storage/storedJson';

/** The writing and the region in which a learner of Cantonese sees the content. */
export interface CantoneseContentPreference {
  script: 'hant' | 'hans';
  dialect: 'hk' | 'gz';
}

const STORAGE_KEY = 'content-variant:yue';
const listeners = new Set<() => void>();

const tolerant = (value: { script?: unknown; dialect?: unknown } | null): CantoneseContentPreference => ({
  script: value?.script === 'hans' ? 'hans' : 'hant',
  dialect: value?.dialect === 'gz' ? 'gz' : 'hk',
});

/** What is kept: the choice, and whether the account still has to learn of it. */
type Stored = CantoneseContentPreference & { isPending?: boolean };

const stored = () => readJson(STORAGE_KEY) as Stored | null;

export const getCantoneseContentPreference = (): CantoneseContentPreference => tolerant(stored());

export const isCantoneseChoicePending = (): boolean => stored()?.isPending === true;

export function setCantoneseContentPreference(preference: Stored): void {
  writeJson(STORAGE_KEY, preference);
  for (const listener of [...listeners]) listener();
}

export function subscribeCantoneseContentPreference(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** One of four texts, so that a screen sees at once whether anything changed. */
export function contentPreferenceSnapshot(): string {
  const { script, dialect } = getCantoneseContentPreference();
  return `${script}:${dialect}`;
}

/** What is drawn without access to the store, as on a server. */
const firstSnapshot = () => 'hant:hk';

export function useCantoneseContentPreference(): CantoneseContentPreference {
  const snapshot = useSyncExternalStore(
    subscribeCantoneseContentPreference,
    contentPreferenceSnapshot,
    firstSnapshot,
  );
  return useMemo(() => {
    const [script, dialect] = snapshot.split(':');
    return tolerant({ script, dialect });
  }, [snapshot]);
}
