import { memoryStorage } from './memoryStorage';

function open(): Storage {
  try {
    return localStorage ?? memoryStorage();
  } catch {
    return memoryStorage();
  }
}

/** A browser that may keep nothing for this page refuses at the very name; what is written then lasts until a reload. */
export const pageStorage = open();
