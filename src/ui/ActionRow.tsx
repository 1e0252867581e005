import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronRight } from './icons';
import { Tap } from './Tap';
import { Text } from './Text';
import { hairline, radius } from './theme/scales';
import { useAppTheme } from './theme/useAppTheme';

interface Props {
  icon: ReactNode;
  title: string;
  detail?: string;
  trailing?: ReactNode;
  onPress?: () => void;
}

/** A row with an icon tile, and with a chevron when it leads somewhere. */
export function ActionRow({ icon, title, detail, trailing, onPress }: Props) {
  const { colors } = useAppTheme();
  const frame = { borderColor: colors.glassBorder, backgroundColor: colors.glassSoft };
  const content = (
    <>
      <View aria-hidden style={[styles.icon, { backgroundColor: colors.accentSoft }]}>
        {icon}
      </View>
      <View style={styles.text}>
        <Text numberOfLines={1} style={[styles.title, { color: colors.ink }]}>
          {title}
        </Text>
        {detail ? (
          <Text numberOfLines={2} style={[styles.detail, { color: colors.ink3 }]}>
            {detail}
          </Text>
        ) : null}
      </View>
      {trailing ?? (onPress && <ChevronRight color={colors.inkFaint} size={17} strokeWidth={2} />)}
    </>
  );
  if (!onPress) return <View style={[styles.row, frame]}>{content}</View>;
  return (
    <Tap onPress={onPress} style={[styles.row, frame]} pressedStyle={{ backgroundColor: colors.glassStrong }}>
      {content}
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 52,
    paddingHorizontal: 11,
    paddingVertical: 7,
    borderRadius: radius.md,
    borderWidth: hairline,
  },
  icon: { width: 30, height: 30, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1, minWidth: 0 },
  title: { fontSize: 13.5, lineHeight: 18, fontWeight: '800' },
  detail: { marginTop: 1, fontSize: 10.5, lineHeight: 14 },
});
