import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { THAI_TONE_CONTOUR, THAI_TONE_SAMPLE, THAI_TONES, type ThaiTone } from '../../../lang/thai/thaiTones';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useStudyDesign } from '../../../ui/theme/useStudyDesign';
import { usePlayAloud } from '../playDetailAudio';

/** The five tones on one syllable; those of the word stand out. */
export function ToneStrip({ raised }: { raised: ThaiTone[] }) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const play = usePlayAloud();
  const { card } = useStudyDesign();
  return (
    <View style={[styles.strip, { backgroundColor: tint(colors.ink, '0A') }]}>
      {THAI_TONES.map((tone) => {
        const isRaised = raised.includes(tone);
        return (
          <Tap
            key={tone}
            current={isRaised}
            onPress={() => play(THAI_TONE_SAMPLE[tone])}
            style={[styles.tone, isRaised && [styles.raised, { backgroundColor: card }]]}
          >
            <Text style={[styles.contour, { color: isRaised ? colors.accentInk : colors.ink3 }]}>
              {THAI_TONE_CONTOUR[tone]}
            </Text>
            <Text lang="th" style={[styles.sample, { color: colors.ink, fontFamily: fonts.contentMedium }]}>
              {THAI_TONE_SAMPLE[tone]}
            </Text>
            <Text style={[styles.name, { color: isRaised ? colors.accentInk : colors.ink3 }]}>
              {t(`study.thai.tone.${tone}`)}
            </Text>
          </Tap>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { borderRadius: 16, padding: 4, flexDirection: 'row' },
  tone: { flex: 1, borderRadius: 12, alignItems: 'center', paddingVertical: 8 },
  raised: { boxShadow: '0px 2px 8px rgba(29,26,21,0.12)' },
  contour: { fontSize: 15, lineHeight: 20 },
  sample: { fontSize: 20, lineHeight: 36 },
  name: { fontSize: 11, lineHeight: 16, fontWeight: '700' },
});
