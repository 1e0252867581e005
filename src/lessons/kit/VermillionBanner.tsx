import { StyleSheet, View } from 'react-native';
import { AcademyText, useAcademyContent } from '../../ui/AcademyText';
import type { Icon } from '../../ui/icons';
import { numeric } from '../../ui/Num';
import { tint } from '../../ui/styleHelpers';
import { Tap } from '../../ui/Tap';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  icon?: Icon;
  eyebrow?: string;
  title: string;
  value?: number | string;
  unit?: string;
  sub?: string;
  cta?: string;
  onPress?: () => void;
}

/** What a course wants to be seen first, in the colour of the wallpaper. */
export function VermillionBanner({ icon: Mark, eyebrow, title, value, unit, sub, cta, onPress }: Props) {
  const { colors } = useAppTheme();
  const say = useAcademyContent();
  const on = colors.onAccent;
  const style = [styles.banner, { backgroundColor: colors.accent }];
  const content = (
    <>
      {Mark && (
        <View style={[styles.plate, { backgroundColor: tint(on, '2a') }]}>
          <Mark size={20} strokeWidth={2.3} color={on} />
        </View>
      )}
      <View style={styles.texts}>
        {eyebrow ? (
          <AcademyText style={[styles.small, { color: tint(on, 'bf') }]}>{eyebrow}</AcademyText>
        ) : null}
        {value === undefined ? (
          <AcademyText numberOfLines={1} style={[styles.title, { color: on }]}>
            {title}
          </AcademyText>
        ) : (
          <View style={styles.figure}>
            <AcademyText style={[styles.value, numeric as object, { color: on }]}>
              {String(value)}
            </AcademyText>
            <AcademyText style={[styles.unit, { color: tint(on, 'd9') }]}>{unit ?? title}</AcademyText>
          </View>
        )}
        {sub ? (
          <AcademyText numberOfLines={1} style={[styles.small, { color: tint(on, 'd1') }]}>
            {sub}
          </AcademyText>
        ) : null}
      </View>
      {cta ? (
        <View style={[styles.cta, { backgroundColor: on }]}>
          <AcademyText style={[styles.ctaText, { color: colors.accentInk }]}>{cta}</AcademyText>
        </View>
      ) : null}
    </>
  );
  return onPress ? (
    <Tap label={say(title)} onPress={onPress} style={style}>
      {content}
    </Tap>
  ) : (
    <View style={style}>{content}</View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 20 },
  plate: { width: 40, height: 40, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  small: { fontSize: 12, lineHeight: 17 },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '800' },
  figure: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  value: { fontSize: 28, lineHeight: 36, fontWeight: '800' },
  unit: { flexShrink: 1, fontSize: 13, lineHeight: 18, fontWeight: '700' },
  cta: { minHeight: 32, borderRadius: 16, paddingHorizontal: 14, justifyContent: 'center' },
  ctaText: { fontSize: 13, fontWeight: '800' },
});
