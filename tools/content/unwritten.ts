import { join } from 'node:path';
import type { LanguageCode } from '../../src/core/language';
import { wantedOfAcademy } from './academy';
import { DATA, readFolder } from './files';
import { gapsIn, type Wanted } from './gaps';
import { wantedOfPoints } from './grammar';
import { wantedOfStarter } from './starter';

const isLesson = (file: unknown): file is { id: string } => Object.hasOwn(file as object, 'id');

/** The texts that the starter course and the grammar points of a language still lack. */
export function printUnwritten(language: LanguageCode): void {
  const print = (folder: string, all: readonly Wanted<never>[]) => {
    const files = [...readFolder(join(DATA, language, folder), () => {}).values()].filter(isLesson);
    for (const one of all as readonly Wanted<{ id: string }>[]) {
      const { wanted, missing } = gapsIn(files, one);
      const ids = missing.map(({ id }) => id).join(' ');
      const what = one.fault ?? 'missing';
      console.log(`${folder} ${one.field}: ${missing.length} of ${wanted.length} ${what}  ${ids}`);
    }
  };
  print('starter', wantedOfStarter);
  print('grammar', wantedOfPoints);
  print('academy', wantedOfAcademy);
}
