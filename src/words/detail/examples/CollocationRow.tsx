import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { PressableText } from '../PressableText';
import { playDetailAudio } from '../playDetailAudio';
import { PlayButton } from '../WordRoundButton';

interface Props {
  pattern: string;
  meaning?: string;
  showsDivider: boolean;
}

export function CollocationRow({ pattern, meaning, showsDivider }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <View
      style={[
        styles.row,
        showsDivider && { borderBottomWidth: hairline, borderBottomColor: colors.glassLine },
      ]}
    >
      <View style={styles.text}>
        <PressableText
          text={pattern}
          contextTranslation={meaning}
          style={[styles.pattern, { color: colors.ink }]}
        />
        {meaning ? <Text style={[styles.meaning, { color: colors.ink3 }]}>{meaning}</Text> : null}
      </View>
      <PlayButton
        label={t('study.playPhrase', { pattern })}
        disabled={!pattern.trim()}
        onPress={() => void playDetailAudio(pattern).catch(() => {})}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 9 },
  text: { flex: 1, minWidth: 0, gap: 1 },
  pattern: { fontSize: 15, lineHeight: 23 },
  meaning: { fontSize: 12, lineHeight: 18 },
});
