import type { ReactNode } from 'react';
import { View } from 'react-native';
import { academyCard } from '../../ui/styleHelpers';
import type { ThemeColors } from '../../ui/theme/colors';

interface Props {
  children: ReactNode;
  colors: ThemeColors;
  dimmed?: boolean;
}

/** The card around the rows of a route. */
export const AcademyRouteListCard = ({ children, colors, dimmed = false }: Props) => (
  <View style={[academyCard(colors), { overflow: 'hidden' }, dimmed && { opacity: 0.72 }]}>{children}</View>
);
