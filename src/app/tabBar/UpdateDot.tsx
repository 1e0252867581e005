import { View } from 'react-native';
import { pendingAppUpdate, useAppUpdate } from '../../core/release/appUpdate';

/** Reminds of a release whose card the learner has put away. */
export function UpdateDot({ borderColor }: { borderColor: string }) {
  const isWaiting = useAppUpdate((state) => state.cardDismissed && pendingAppUpdate(state) !== null);
  if (!isWaiting) return null;
  return (
    <View
      style={{
        position: 'absolute',
        pointerEvents: 'none',
        top: 0,
        right: 0,
        width: 14,
        height: 14,
        borderRadius: 7,
        borderWidth: 2,
        borderColor,
        backgroundColor: '#D9534F',
      }}
    />
  );
}
