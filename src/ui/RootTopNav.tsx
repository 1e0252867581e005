import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tap } from './Tap';
import { Text } from './Text';
import { useAppTheme } from './theme/useAppTheme';
import { topBar } from './topBar';

interface Props {
  title: string;
  subtitle?: string;
  actions?: ReactNode;
  onTitlePress?: () => void;
}

/** The large title row of a tab's root page. */
export function RootTopNav({ title, subtitle, actions, onTitlePress }: Props) {
  const { colors } = useAppTheme();
  const text = (
    <>
      <Text role="heading" numberOfLines={1} style={[topBar.tight, styles.title, { color: colors.ink }]}>
        {title}
      </Text>
      {subtitle ? (
        <Text numberOfLines={1} style={[topBar.note, styles.subtitle, { color: colors.ink3 }]}>
          {subtitle}
        </Text>
      ) : null}
    </>
  );
  return (
    <View style={topBar.row}>
      {onTitlePress ? (
        <Tap onPress={onTitlePress} style={topBar.fill}>
          {text}
        </Tap>
      ) : (
        <View style={topBar.fill}>{text}</View>
      )}
      <View style={topBar.actions}>{actions}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 26, lineHeight: 30, fontWeight: '900', letterSpacing: -0.6 },
  subtitle: { marginTop: 2 },
});
