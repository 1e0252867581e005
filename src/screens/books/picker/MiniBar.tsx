import { View } from 'react-native';
import { useLibraryDesign } from '../library/libraryDesign';

/** A thin bar; even a single mastered word is seen. */
export function MiniBar({ value, total }: { value: number; total: number }) {
  const { nested, mastered } = useLibraryDesign();
  const part = total > 0 ? Math.min(1, value / total) : 0;
  return (
    <View style={{ flex: 1, height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: nested }}>
      {part > 0 && (
        <View
          style={{
            width: `${Math.max(2, part * 100)}%`,
            height: 4,
            borderRadius: 2,
            backgroundColor: mastered,
          }}
        />
      )}
    </View>
  );
}
