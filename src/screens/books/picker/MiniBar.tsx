import { View } from 'react-native';
import { LibraryProgress } from '../library/LibraryMeters';
import { useLibraryDesign } from '../library/libraryDesign';

/** A thin bar, on which even a single mastered word can be seen. */
export function MiniBar({ value, total }: { value: number; total: number }) {
  const { mastered } = useLibraryDesign();
  const percent = total > 0 ? (value / total) * 100 : 0;
  return (
    <View style={{ flex: 1 }}>
      <LibraryProgress percent={percent > 0 ? Math.max(2, percent) : 0} color={mastered} />
    </View>
  );
}
