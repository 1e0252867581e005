import { memoryStorage } from './memoryStorage';

function open(): Storage {
  try {
    return localStorage ?? memoryStorage();
  } catch {
    return memoryStorage();
  }
}

/**
 * The browser's storage for this page. Where the page may store nothing, even naming the storage throws, and records
 * last until a reload.
 */
export const pageStorage = open();
