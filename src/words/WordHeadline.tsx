import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../core/learningLanguage';
import type { ClassroomWord } from '../core/records/word';
import { useUiLocale } from '../i18n/uiLocale';
import { soundBeside } from '../learning/forms/readingBeside';
import { linesFor } from '../ui/linesFor';
import { ReadingText } from '../ui/ReadingText';
import { SfSpeakerIcon } from '../ui/SfSpeakerIcon';
import { Tap } from '../ui/Tap';
import { Text } from '../ui/Text';
import { useAppTheme } from '../ui/theme/useAppTheme';
import { MetaTag } from './detail/kit';
import { canPlayDetailAudio, playDetailAudio } from './detail/playDetailAudio';

interface Props {
  word?: ClassroomWord;
  /** Until the word is there. */
  fallbackTitle?: string;
}

/** The word above its detail: how it is written, how it sounds, and its part of speech. */
export function WordHeadline({ word, fallbackTitle }: Props) {
  const { colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  const title = word?.word || fallbackTitle;
  if (!title) return <View style={styles.spacer} />;
  const { reading, latin } = word ? soundBeside(word) : {};
  const partOfSpeech = word?.classes.length === 1 ? word.classes[0]?.className : undefined;
  return (
    <View style={styles.row}>
      <View style={styles.text}>
        <Text
          lang={language}
          selectable
          numberOfLines={linesFor(title, 2)}
          adjustsFontSizeToFit
          minimumFontScale={0.6}
          style={[styles.word, { color: colors.ink, fontFamily: fonts.content }]}
        >
          {title}
        </Text>
        {reading || partOfSpeech ? (
          <View style={styles.meta}>
            <ReadingText
              lang={language}
              latin={latin}
              style={[styles.sound, { color: colors.ink2, fontFamily: fonts.contentRegular }]}
            >
              {reading}
            </ReadingText>
            {partOfSpeech ? <MetaTag text={partOfSpeech} /> : null}
          </View>
        ) : null}
      </View>
      {word && <PlayWord word={word} />}
    </View>
  );
}

function PlayWord({ word: { word, audioUrl } }: { word: ClassroomWord }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const [isPlaying, setPlaying] = useState(false);
  const isSilent = !canPlayDetailAudio(word, audioUrl);
  function play(): void {
    setPlaying(true);
    const stop = () => setPlaying(false);
    playDetailAudio(word, audioUrl).then(stop, stop);
  }
  return (
    <Tap
      label={t('study.playWord', { term: word })}
      disabled={isPlaying || isSilent}
      onPress={play}
      style={[
        styles.play,
        { backgroundColor: colors.accentInk, opacity: isSilent ? 0.35 : isPlaying ? 0.65 : 1 },
      ]}
    >
      <SfSpeakerIcon color={colors.onAccent} size={21} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  spacer: { height: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingBottom: 14 },
  text: { flex: 1, minWidth: 0, gap: 4 },
  word: { fontSize: 30, lineHeight: 42, fontWeight: '700' },
  meta: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  sound: { fontSize: 15, lineHeight: 21 },
  play: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
