import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ArrowRight, ChevronDown, ChevronUp } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useRadioPalette } from '../device/palette';
import { RadioPressable } from '../device/RadioPressable';
import { RoundButton } from '../device/RoundButton';
import { useContentText } from '../device/useContentText';
import type { SavedRadioWord } from '../rules/storedRecord';
import { setRadio, useRadio } from '../state/radioStore';
import { tellsReading } from '../tuner/readingsAvailable';
import { PanelCard, PanelNote, SheetButton } from './kit';

const goReview = (): void => setRadio({ reviewIndex: 0, panel: 'review' });

/** The words that the learner has kept while listening. */
export function WordsPanel() {
  const { t } = useUiLocale();
  const saved = useRadio((state) => state.saved);
  if (saved.length === 0) return <PanelNote text={t('radio.saveWordHint')} />;
  return (
    <>
      <PanelCard>
        {saved.map((word, i) => (
          <SavedWordRow key={word.id} word={word} isFirst={i === 0} />
        ))}
      </PanelCard>
      <SheetButton label={t('radio.review')} Icon={ArrowRight} prominent onPress={goReview} />
    </>
  );
}

function SavedWordRow({ word, isFirst }: { word: SavedRadioWord; isFirst: boolean }) {
  const { t } = useUiLocale();
  const say = useContentText();
  const { ink, ink2, mute, line, soft } = useRadioPalette();
  const { fonts } = useAppTheme();
  const lang = useLearningLanguage();
  const isOpen = useRadio(({ expandedSavedId }) => expandedSavedId === word.id);
  const title = useRadio(({ programmes }) => programmes.find(({ id }) => id === word.episodeId)?.title);
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <View>
      {!isFirst && <View style={[styles.line, { backgroundColor: line }]} />}
      <RadioPressable
        expanded={isOpen}
        room={0}
        onPress={() => setRadio({ expandedSavedId: isOpen ? null : word.id })}
        style={styles.head}
      >
        <Text lang={lang} style={[styles.term, { color: ink, fontFamily: fonts.content }]}>
          {word.term}
        </Text>
        <Text numberOfLines={1} style={[styles.reading, { color: mute }]}>
          {tellsReading(word) ? word.reading : ''}
        </Text>
        <Chevron color={mute} size={16} strokeWidth={2.2} />
      </RadioPressable>
      {isOpen && (
        <View style={styles.more}>
          <View style={[styles.meaning, { backgroundColor: soft }]}>
            <Text style={[styles.text, { color: ink2 }]}>{say(word.meaning, word.contentLocale)}</Text>
            {title ? <Text style={[styles.from, { color: mute }]}>{t('radio.from', { title })}</Text> : null}
          </View>
          <RoundButton
            Icon={ArrowRight}
            label={t('radio.viewWord')}
            onPress={() => setRadio({ transcriptWord: word })}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, marginLeft: 12 },
  head: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 14 },
  term: { fontSize: 17, lineHeight: 25 },
  reading: { flex: 1, fontSize: 12.5, lineHeight: 18 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 14, paddingBottom: 12 },
  meaning: { flex: 1, borderRadius: 12, padding: 10, gap: 3 },
  text: { fontSize: 14, lineHeight: 21 },
  from: { fontSize: 11.5, lineHeight: 17 },
});
