import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { useCardColors } from './cardColors';

interface Props {
  explanation: string;
  /** The explanation as a list. */
  senses: string[] | null;
  children: ReactNode;
}

export function CardExplanation({ explanation, senses, children }: Props) {
  const { t } = useUiLocale();
  const colors = useCardColors();
  return (
    <View style={[styles.box, { backgroundColor: colors.nested }]}>
      <ScrollView
        style={styles.text}
        contentContainerStyle={styles.senses}
        showsVerticalScrollIndicator={false}
      >
        {senses ? (
          senses.map((sense, i) => (
            <View key={sense} style={styles.sense}>
              <Text style={[styles.number, { color: colors.strong }]}>{i + 1}</Text>
              <Text style={[styles.body, { color: colors.ink2 }]}>{sense}</Text>
            </View>
          ))
        ) : (
          <>
            <Text style={[styles.label, { color: colors.ink3 }]}>{t('lookup.kr.full')}</Text>
            <Text style={[styles.body, { color: colors.ink2 }]}>{explanation}</Text>
          </>
        )}
      </ScrollView>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexShrink: 1, borderRadius: 14, paddingHorizontal: 12, paddingVertical: 10, gap: 6 },
  text: { maxHeight: 200 },
  senses: { gap: 5 },
  sense: { flexDirection: 'row', gap: 8 },
  number: { fontSize: 13, lineHeight: 20, fontWeight: '700', minWidth: 12 },
  label: { fontSize: 11, lineHeight: 15 },
  body: { flexShrink: 1, fontSize: 13, lineHeight: 20 },
});
