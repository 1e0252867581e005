import { View } from 'react-native';
import type { ThemeColors } from '../../ui/theme/colors';
import { hairline } from '../../ui/theme/scales';

/** Behind the number badges of the rows. */
const INSET = 52;

export const AcademyRouteHairline = ({ colors, inset = false }: { colors: ThemeColors; inset?: boolean }) => (
  <View style={{ height: hairline, marginLeft: inset ? INSET : 0, backgroundColor: colors.line }} />
);
