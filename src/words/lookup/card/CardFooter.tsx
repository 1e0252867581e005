import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ChevronDown, ChevronRight, ChevronUp, Quote } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useCardColors } from './cardColors';

export function DetailLink({ onPress }: { onPress: () => void }) {
  const { t } = useUiLocale();
  const colors = useCardColors();
  return (
    <Tap room={8} onPress={onPress} style={styles.link} pressedStyle={styles.pressed}>
      <Text style={[styles.linkText, { color: colors.strong }]}>{t('study.dictionary.kr.viewDetail')}</Text>
      <ChevronRight color={colors.strong} size={14} strokeWidth={2.4} />
    </Tap>
  );
}

interface ToggleProps {
  isOpen: boolean;
  isQuiet: boolean;
  onPress: () => void;
}

function Toggle({ isOpen, isQuiet, onPress }: ToggleProps) {
  const { t } = useUiLocale();
  const colors = useCardColors();
  const ink = isQuiet ? colors.ink2 : colors.strong;
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <Tap
      expanded={isOpen}
      room={8}
      onPress={onPress}
      style={[styles.toggle, { backgroundColor: isQuiet ? colors.wash : colors.soft }]}
      pressedStyle={styles.pressed}
    >
      <Text style={[styles.linkText, { color: ink }]}>{t(isOpen ? 'study.collapse' : 'lookup.kr.full')}</Text>
      <Chevron color={ink} size={14} strokeWidth={2.4} />
    </Tap>
  );
}

interface FooterProps {
  /** The sentence's translation. */
  context?: string;
  /** Opens and closes the explanation, where there is one. */
  toggle?: ToggleProps;
  onViewDetail?: () => void;
}

export function CardFooter({ context, toggle, onViewDetail }: FooterProps) {
  const colors = useCardColors();
  return (
    <View style={[styles.footer, { borderTopColor: colors.line }]}>
      <View style={styles.context}>
        {context ? (
          <>
            <Quote color={colors.inkFaint} size={13} strokeWidth={2} />
            <Text numberOfLines={1} style={[styles.contextText, { color: colors.ink3 }]}>
              {context}
            </Text>
          </>
        ) : null}
      </View>
      {toggle ? <Toggle {...toggle} /> : onViewDetail ? <DetailLink onPress={onViewDetail} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderTopWidth: hairline,
    paddingTop: 10,
    minHeight: 38,
  },
  context: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 6 },
  contextText: { flexShrink: 1, fontSize: 12, lineHeight: 17 },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    height: 28,
    borderRadius: 14,
    paddingHorizontal: 10,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2, minHeight: 28, alignSelf: 'flex-end' },
  linkText: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
  pressed: { opacity: 0.6 },
});
