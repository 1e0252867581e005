import type { FlatList } from 'react-native';
// Straight from its file: by way of the whole package, every start would load the code of all lists.
import BrowserList from 'react-native-web/dist/exports/FlatList';

/** It takes the same props; only its types were written apart. */
export const ScrollingList = BrowserList as unknown as typeof FlatList;

/** A browser's list reports no drags. */
export const byHand = (listener: () => void): object => ({ onWheel: listener, onTouchMove: listener });
