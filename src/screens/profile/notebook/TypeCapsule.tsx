import { StyleSheet } from 'react-native';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { notebookTypeTint, typeLabel } from './notebookTypes';

export function TypeCapsule({ type }: { type: string }) {
  const { colors } = useAppTheme();
  const color = colors[notebookTypeTint(type)];
  return (
    <Text lang="zh-CN" style={[styles.capsule, { color, backgroundColor: tint(color, '1A') }]}>
      {typeLabel(type)}
    </Text>
  );
}

const styles = StyleSheet.create({
  capsule: {
    borderRadius: 8,
    overflow: 'hidden',
    paddingHorizontal: 7,
    fontSize: 10,
    lineHeight: 18,
    fontWeight: '700',
  },
});
