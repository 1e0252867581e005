import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { glassControlStyle } from './glassControlStyle';
import { hairline, radius as radii } from './theme/scales';
import { getStudyDesign } from './theme/studyDesign';
import { useAppTheme } from './theme/useAppTheme';

export interface LiquidGlassSurfaceProps {
  children?: ReactNode;
  /** An opaque card, a translucent control, or another surface of the study pages. */
  kind?: 'content' | 'control' | 'study';
  strength?: 'soft' | 'regular' | 'strong';
  radius?: number;
  castsShadow?: boolean;
  style?: StyleProp<ViewStyle>;
  /** For the view that holds the children. */
  contentStyle?: StyleProp<ViewStyle>;
}

/** The rounded surface under cards and small round controls. */
export function LiquidGlassSurface(props: LiquidGlassSurfaceProps) {
  const { kind = 'content', strength = 'regular', radius = radii.contentCard, castsShadow = true } = props;
  const { colors, isDark } = useAppTheme();
  const study = getStudyDesign(isDark);
  const face =
    kind === 'content'
      ? { backgroundColor: strength === 'strong' ? colors.paper : colors.surface, borderColor: colors.line }
      : { backgroundColor: study.card, borderColor: study.line };
  return (
    <View
      style={[
        { borderRadius: radius, overflow: 'hidden', borderWidth: hairline },
        face,
        kind === 'control' && glassControlStyle(isDark),
        castsShadow && {
          boxShadow: isDark ? '0px 10px 36px rgba(0,0,0,0.28)' : '0px 10px 36px rgba(23,33,30,0.11)',
        },
        props.style,
      ]}
    >
      <View style={props.contentStyle}>{props.children}</View>
    </View>
  );
}
