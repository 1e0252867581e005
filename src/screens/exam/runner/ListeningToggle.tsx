import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { Volume2 } from '../../../ui/icons';
import { glassCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  isOn: boolean;
  listeningCount: number;
  totalCount: number;
  onToggle(): void;
}

/** Leaves out the listening questions, for those who cannot listen right now. */
export function ListeningToggle({ isOn, listeningCount, totalCount, onToggle }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <Tap
      role="switch"
      label={t('exam.showListening')}
      on={isOn}
      onPress={onToggle}
      style={[glassCard(colors), styles.row]}
    >
      <Volume2 size={19} strokeWidth={2.1} color={isOn ? colors.accent : colors.ink3} />
      <View style={styles.texts}>
        <AcademyText style={[styles.title, { color: colors.ink }]}>{t('exam.showListening')}</AcademyText>
        <AcademyText style={[styles.note, { color: colors.ink3 }]}>
          {isOn ? t('exam.showingAll', { n: totalCount }) : t('exam.hiddenListening', { n: listeningCount })}
        </AcademyText>
      </View>
      <View style={[styles.track, { backgroundColor: isOn ? colors.accent : colors.inkFaint }]}>
        <View style={[styles.knob, isOn && styles.knobOn]} />
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  texts: { flex: 1, minWidth: 0 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '700' },
  note: { fontSize: 12, lineHeight: 17 },
  track: { width: 44, height: 26, borderRadius: 13, padding: 3 },
  knob: { width: 20, height: 20, borderRadius: 10, backgroundColor: '#FFFFFF' },
  knobOn: { marginLeft: 18 },
});
