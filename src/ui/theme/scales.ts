/*
 * Fixed corner sizes, gaps and the platform's thinnest line, shared by stylesheets such as that of
 * DetailGlassPanel.
 */
import { StyleSheet } from 'react-native';

export const radius = {
  card: 16,
  sm: 9,
  md: 12,
  lg: 16,
  row: 18,
  contentCard: 20,
  heroCard: 22,
  xl: 28,
  sheet: 38,
  pill: 999,
  button: 999,
  input: 14,
  chip: 999,
} as const;

export const spacing = { xs: 4, sm: 8, md: 12, lg: 16, xl: 22, xxl: 30 } as const;

export const hairline = StyleSheet.hairlineWidth;
