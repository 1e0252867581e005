import { StyleSheet } from 'react-native';
import { authLayout, authToken } from '../kit/authMetrics';

/**
 * The inputs that say who signs in all have one height, so that switching between them does not move the panel. Larger
 * text takes more.
 */
export const slotStyles = StyleSheet.create({
  slot: { minHeight: authToken.cardHeight, marginTop: authToken.groupGap },
  numberLabel: { fontSize: 13, lineHeight: 17, fontWeight: '700' },
  numberField: {
    height: authLayout.fieldHeight,
    borderRadius: authLayout.fieldRadius,
    borderWidth: 1.5,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch', paddingVertical: 0 },
});
