import type { FlatList } from 'react-native';
// Imported from its own file: through the whole package, every start would load the code of all lists.
import BrowserList from 'react-native-web/dist/exports/FlatList';

/** It takes the same props, but its types were written separately. */
export const ScrollingList = BrowserList as unknown as typeof FlatList;

/** A browser's list reports no drags. */
export const byHand = (listener: () => void): object => ({ onWheel: listener, onTouchMove: listener });
