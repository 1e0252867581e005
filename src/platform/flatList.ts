import { FlatList } from 'react-native';

export const ScrollingList = FlatList;
