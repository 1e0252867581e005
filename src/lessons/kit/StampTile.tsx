import { View } from 'react-native';
import { AcademyText } from '../../ui/AcademyText';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { useAcademyTone } from './academyTones';

const LARGE = { width: 60, height: 70, corner: 22, mark: 30 };
const SIZES = {
  sm: { width: 34, height: 34, corner: 12, mark: 14 },
  md: { width: 46, height: 52, corner: 16, mark: 22 },
  lg: LARGE,
  xl: LARGE,
} as const;

interface Props {
  mark: string;
  tone?: string;
  size?: keyof typeof SIZES;
  color?: string;
  bg?: string;
}

/** A slightly turned stamp with one character that stands upright. */
export function StampTile({ mark, tone = 'exam', size = 'md', color, bg }: Props) {
  const { fonts } = useAppTheme();
  const { ink, soft } = useAcademyTone(tone);
  const { width, height, corner, mark: fontSize } = SIZES[size];
  return (
    <View
      style={{
        // Enlarged letters widen the stamp instead of reaching out of it.
        minWidth: width,
        minHeight: height,
        borderRadius: corner,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: bg ?? soft,
        transform: [{ rotate: '4deg' }],
      }}
    >
      <AcademyText
        numberOfLines={1}
        style={{
          fontFamily: fonts.contentBlack,
          fontSize,
          lineHeight: fontSize + 6,
          color: color ?? ink,
          transform: [{ rotate: '-4deg' }],
        }}
      >
        {mark}
      </AcademyText>
    </View>
  );
}
