/*
 * Puts a numbered heading above each section of a page. `Sections` does the work: it reads the
 * title from the props of its children and draws badge, title and body, while `Section` only hands
 * back its content.
 */
import { Children, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { twoDigits } from '../../../core/twoDigits';
import { AcademyText } from '../../../ui/AcademyText';
import { Num } from '../../../ui/Num';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { Accent } from './SpecialtyRunner';

/** Numbers the sections that are there. */
export function Sections({ accent, children }: { accent: Accent; children: ReactNode }) {
  const { colors } = useAppTheme();
  // Conditions that fail leave null, false or a bare string among the children. `toArray` and the
  // filter remove these before counting, so numbers have no gaps. `toArray` also gives each child
  // a key, but doesn't look inside fragments: a fragment would count as one section.
  return Children.toArray(children)
    .filter((child) => isValidElement<SectionProps>(child))
    .map((section, i) => (
      <View key={section.key} style={styles.section}>
        <View style={styles.head}>
          <View style={[styles.badge, { backgroundColor: accent.fill }]}>
            <Num style={[styles.number, { color: colors.onAccent }]}>{twoDigits(i + 1)}</Num>
          </View>
          <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
            {section.props.title}
          </AcademyText>
        </View>
        {section}
      </View>
    ));
}

interface SectionProps {
  /**
   * Read by `Sections` from the element, so it has to be set on the direct child itself.
   */
  title: string;
  children: ReactNode;
}

/** Drawn by `Sections`, which knows its number. */
export const Section = ({ children }: SectionProps) => children;

const styles = StyleSheet.create({
  section: { gap: 10, marginTop: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: { minWidth: 26, height: 20, borderRadius: 7, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 11 },
  title: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '800' },
});
