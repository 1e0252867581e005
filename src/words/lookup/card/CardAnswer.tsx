import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { SearchX } from '../../../ui/icons';
import { SkeletonBar } from '../../../ui/SkeletonBar';
import { Spinner } from '../../../ui/Spinner';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useCardColors } from './cardColors';
import { shortMeaning } from './cardTexts';

export function ResolvingRow() {
  const { t } = useUiLocale();
  const colors = useCardColors();
  return (
    <View aria-busy style={styles.resolving}>
      <View style={styles.row}>
        <Spinner silent size="small" color={colors.strong} />
        <Text live="status" style={[styles.note, { color: colors.ink3 }]}>
          {t('lookup.kr.querying')}
        </Text>
      </View>
      <SkeletonBar />
      <SkeletonBar width="62%" />
    </View>
  );
}

export function NotFoundRow() {
  const { t } = useUiLocale();
  const colors = useCardColors();
  return (
    <View style={styles.row}>
      <SearchX color={colors.ink3} size={17} strokeWidth={2} />
      <Text style={[styles.note, { color: colors.ink3 }]}>{t('lookup.kr.noSense')}</Text>
    </View>
  );
}

interface MeaningProps {
  meaning: string;
  partOfSpeech?: string;
  /** Whether the part of speech stays in the background. */
  isQuiet: boolean;
}

export function MeaningRow({ meaning, partOfSpeech, isQuiet }: MeaningProps) {
  const { locale } = useUiLocale();
  const colors = useCardColors();
  const [isWhole, setWhole] = useState(false);
  const short = shortMeaning(meaning, locale === 'en' ? 'english' : 'chinese');
  const isCut = short !== meaning.replace(/\s+/g, ' ').trim();
  const text = <Text style={[styles.meaning, { color: colors.ink }]}>{isWhole ? meaning : short}</Text>;
  return (
    <View style={styles.row}>
      {partOfSpeech ? (
        <View style={[styles.pill, { backgroundColor: isQuiet ? colors.wash : colors.soft }]}>
          <Text
            style={[
              styles.pillText,
              { color: isQuiet ? colors.ink3 : colors.strong, fontWeight: isQuiet ? '500' : '700' },
            ]}
          >
            {partOfSpeech}
          </Text>
        </View>
      ) : null}
      {isCut ? (
        <Tap label={meaning} expanded={isWhole} onPress={() => setWhole(!isWhole)} style={styles.grow}>
          {text}
        </Tap>
      ) : (
        <View style={styles.grow}>{text}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  resolving: { gap: 9 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 26 },
  note: { fontSize: 14, lineHeight: 20 },
  pill: { borderRadius: 999, paddingHorizontal: 8, height: 22, justifyContent: 'center' },
  pillText: { fontSize: 11, lineHeight: 15 },
  grow: { flex: 1 },
  meaning: { fontSize: 17, lineHeight: 25, fontWeight: '700' },
});
