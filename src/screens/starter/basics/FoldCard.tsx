import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import { ChevronDown, ChevronUp, CircleCheck } from '../../../ui/icons';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  /** Before the title: a number, or how far the learner is. */
  lead?: ReactNode;
  title: string;
  subtitle?: string;
  category?: string;
  /** Puts a check after the title. */
  isDone?: boolean;
  defaultOpen: boolean;
  /** Something to press beside the title, while the card is open. */
  action?: ReactNode;
  /** The same while it is closed. */
  closedAction?: ReactNode;
  children: ReactNode;
}

/** A card whose explanation folds out under its title. */
export function FoldCard(props: Props) {
  const { lead, title, subtitle, category, isDone, defaultOpen, action, closedAction, children } = props;
  const { colors } = useAppTheme();
  const [isOpen, setOpen] = useState(defaultOpen);
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <View style={[academyCard(colors), isOpen && { borderWidth: 1, borderColor: colors.accent }]}>
      <View style={styles.top}>
        <Tap expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.head}>
          {lead}
          <View style={styles.texts}>
            <AcademyText style={[styles.title, { color: colors.ink }]}>{title}</AcademyText>
            {subtitle ? (
              <AcademyText style={[styles.subtitle, { color: colors.ink2 }]}>{subtitle}</AcademyText>
            ) : null}
          </View>
          {category ? (
            <AcademyText
              style={[styles.category, { color: colors.ink2, backgroundColor: colors.academySurface }]}
            >
              {category}
            </AcademyText>
          ) : null}
          {isDone && <CircleCheck size={17} strokeWidth={2.3} color={colors.green} />}
          <Chevron size={18} strokeWidth={2} color={colors.ink3} />
        </Tap>
        {isOpen ? action : closedAction}
      </View>
      {isOpen && <View style={styles.body}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center' },
  head: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14 },
  texts: { flex: 1, minWidth: 0 },
  title: { fontSize: 15.5, lineHeight: 22, fontWeight: '700' },
  subtitle: { fontSize: 13, lineHeight: 19 },
  category: { fontSize: 11.5, lineHeight: 18, borderRadius: 9, paddingHorizontal: 8, overflow: 'hidden' },
  body: { paddingHorizontal: 14, paddingBottom: 14, gap: 11 },
});
