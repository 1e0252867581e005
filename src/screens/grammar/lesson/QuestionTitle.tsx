/*
 * Sets the title line that the practice, listening, shadowing and quiz cards share; it takes one
 * string, so callers translate and number it first.
 */
import { StyleSheet } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

export function QuestionTitle({ children }: { children: string }) {
  const { colors } = useAppTheme();
  return <AcademyText style={[styles.title, { color: colors.ink }]}>{children}</AcademyText>;
}

const styles = StyleSheet.create({ title: { fontSize: 15, lineHeight: 23, fontWeight: '800' } });
