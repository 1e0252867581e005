import { FlatList } from 'react-native';

export const ScrollingList = FlatList;

/** Props of a list that tell when the learner scrolls it. */
export const byHand = (listener: () => void): object => ({ onScrollBeginDrag: listener });
