import { StyleSheet, View } from 'react-native';
import { usePageName } from '../../../ui/pageName';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useFocusIfLost } from '../../../ui/useFocusIfLost';

export function StepHeader({ title, subtitle }: { title: string; subtitle?: string }) {
  const { colors } = useAppTheme();
  const place = useFocusIfLost();
  usePageName(title);
  return (
    <View ref={place} style={styles.header}>
      <Text role="heading" style={[styles.title, { color: colors.ink }]}>
        {title}
      </Text>
      {subtitle ? <Text style={[styles.subtitle, { color: colors.ink3 }]}>{subtitle}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 6, paddingBottom: 4 },
  title: { fontSize: 25, lineHeight: 33, fontFamily: fonts.uiBold },
  subtitle: { fontSize: 14, lineHeight: 20, fontFamily: fonts.ui },
});
