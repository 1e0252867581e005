import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { glassCardStrong } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** Stands in place of a stage when there is no word to study, with the ways on. */
export function StudyNotice({
  title,
  body,
  children,
}: {
  title: string;
  body: string;
  children?: ReactNode;
}) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.page}>
      <View style={[styles.card, glassCardStrong(colors)]}>
        <Text role="heading" style={[styles.title, { color: colors.ink }]}>
          {title}
        </Text>
        <Text style={[styles.body, { color: colors.ink2 }]}>{body}</Text>
        <View style={styles.ways}>{children}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  card: { width: '100%', maxWidth: 460, alignSelf: 'center', paddingHorizontal: 22, paddingVertical: 26 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '700', textAlign: 'center' },
  body: { marginTop: 6, fontSize: 14, lineHeight: 22, textAlign: 'center' },
  ways: { marginTop: 22, gap: 10 },
});
