import { academyProgress } from '../../core/academyProgress';
import { readJson } from '../../core/storage/storedJson';
import { oldProgressKey, type SpecialtyKind, specialtyLanguage } from './kinds';

const scopeOf = (kind: SpecialtyKind) => `specialty:${kind}`;
const languageOf = (kind: SpecialtyKind) => specialtyLanguage(kind) ?? '';

/** The completed lessons of a course. What an older install knew is taken over once. */
export function readSpecialtyProgress(kind: SpecialtyKind): Set<string> {
  const key = oldProgressKey(kind);
  return academyProgress.read(languageOf(kind), scopeOf(kind), key, () => {
    const old = readJson(key);
    return Array.isArray(old) ? old.filter((id) => typeof id === 'string') : [];
  });
}

/** False when the device did not keep it. */
export const writeSpecialtyProgress = (kind: SpecialtyKind, lessons: ReadonlySet<string>): boolean =>
  academyProgress.replace(languageOf(kind), scopeOf(kind), lessons);
