import { StyleSheet } from 'react-native';
import { authToken } from '../kit/authMetrics';

/** Both ways to type oneself in take the same room, so that changing between them does not move the panel. */
export const slotStyles = StyleSheet.create({
  slot: { height: authToken.cardHeight, marginTop: authToken.groupGap },
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch', paddingVertical: 0 },
});
