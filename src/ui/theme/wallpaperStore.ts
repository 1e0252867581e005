/*
 * Keeps the chosen wallpaper of each mode and whether the choice moves on at each start. Loading
 * the module reads storage and, with rotation on, takes one step and stores it before the store
 * exists. Later changes go to storage and state together, so the next start goes on from what was
 * last shown.
 */
import { create } from 'zustand';
import { storage } from '../../core/storage/storage';
import { optionById, WALLPAPER_OPTIONS, type WallpaperOption } from './wallpapers';

/**
 * Stored choices are found by these names; under a new name they would be lost and rotation would
 * be on again.
 */
const LIGHT_KEY = 'wallpaper-light-selection';
const DARK_KEY = 'wallpaper-dark-selection';
const ROTATION_KEY = 'wallpaper-rotates-on-launch';

interface WallpaperSelection {
  lightSelectionID: string;
  darkSelectionID: string;
}

export interface WallpaperStoreState extends WallpaperSelection {
  rotatesOnLaunch: boolean;
  select(option: WallpaperOption, isDark: boolean): void;
  setRotationEnabled(on: boolean): void;
  advanceNow(): void;
}

function nextId(options: WallpaperOption[], id: string): string {
  // An unknown id gives -1, so the step lands on index 0; from the last entry the remainder leads
  // there too.
  const at = options.findIndex((option) => option.id === id);
  return (options[(at + 1) % options.length] as WallpaperOption).id;
}

/** One step forward in both lists, stored at once. */
function advance(from: WallpaperSelection): WallpaperSelection {
  const lightSelectionID = nextId(WALLPAPER_OPTIONS.light, from.lightSelectionID);
  const darkSelectionID = nextId(WALLPAPER_OPTIONS.dark, from.darkSelectionID);
  storage.setItem(LIGHT_KEY, lightSelectionID);
  storage.setItem(DARK_KEY, darkSelectionID);
  return { lightSelectionID, darkSelectionID };
}

/**
 * Only '0' turns rotation off; with nothing stored it is on.
 */
const rotatesAtStart = storage.getItem(ROTATION_KEY) !== '0';
const stored = {
  lightSelectionID: optionById(false, storage.getItem(LIGHT_KEY)).id,
  darkSelectionID: optionById(true, storage.getItem(DARK_KEY)).id,
};

export const useWallpaperStore = create<WallpaperStoreState>()((set, get) => ({
  ...(rotatesAtStart ? advance(stored) : stored),
  rotatesOnLaunch: rotatesAtStart,
  select(option, isDark) {
    storage.setItem(isDark ? DARK_KEY : LIGHT_KEY, option.id);
    // Without this the next start would move on from the picture just chosen.
    storage.setItem(ROTATION_KEY, '0');
    set({ [isDark ? 'darkSelectionID' : 'lightSelectionID']: option.id, rotatesOnLaunch: false });
  },
  setRotationEnabled(on) {
    storage.setItem(ROTATION_KEY, on ? '1' : '0');
    set({ rotatesOnLaunch: on });
    if (on) get().advanceNow();
  },
  // Steps whether or not rotation is on; only the two ids are merged, so the flag stays.
  advanceNow: () => set(advance(get())),
}));

/** For code outside of components. */
export function resolveSelectedWallpaper(isDark: boolean): WallpaperOption {
  // A plain read without a subscription; a component needs useSelectedWallpaper to follow changes.
  const { darkSelectionID, lightSelectionID } = useWallpaperStore.getState();
  return optionById(isDark, isDark ? darkSelectionID : lightSelectionID);
}
