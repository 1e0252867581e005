import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { contentCardShadow } from '../../../ui/styleHelpers';
import { radius } from '../../../ui/theme/scales';
import { useStudyDesign } from '../../../ui/theme/useStudyDesign';

/** The paper card of the study pages. */
export function StudyCard({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { elevated } = useStudyDesign();
  return (
    <View style={[styles.card, contentCardShadow(), { backgroundColor: elevated }, style]}>{children}</View>
  );
}

const styles = StyleSheet.create({ card: { borderRadius: radius.contentCard, padding: 16 } });
