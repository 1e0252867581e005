import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { haptics } from '../../../core/device/haptics';
import { useSpeakWord } from '../../../core/queries/useSpeakWord';
import { silently } from '../../../core/sound/soundAlert';
import { useIsSideways } from '../../../ui/FullPage';
import { FlipCard } from './FlipCard';
import { FlipNavigation, type FlipNavigationProps } from './FlipNavigation';
import type { FlipWord } from './flipWord';
import { speakFlipWord } from './speakFlipWord';

interface Props extends FlipNavigationProps {
  /** The loaded ones. */
  words: FlipWord[];
  autoPlayAudio?: boolean;
  /** Turns each card to its meaning as soon as it comes up. */
  revealOnOpen?: boolean;
}

/** One card of a list, and the way to its neighbours. */
export function FlipDeck({ words, autoPlayAudio = true, revealOnOpen = false, ...navigation }: Props) {
  const word = words[navigation.index];
  const [turnedId, setTurnedId] = useState<string>();
  const speakWord = useSpeakWord();

  const comeUp = useEffectEvent((id: string | undefined) => setTurnedId(revealOnOpen ? id : undefined));
  const speakUnasked = useEffectEvent(() => {
    if (word) void speakFlipWord(word, speakWord, silently).catch(() => {});
  });
  const wordId = word?.wordId;
  useEffect(() => comeUp(wordId), [wordId]);
  // By id, because the same word may come in a new record and must not be spoken twice.
  // biome-ignore lint/correctness/useExhaustiveDependencies: spoken once for each word and each sound
  useEffect(() => {
    if (autoPlayAudio) speakUnasked();
  }, [autoPlayAudio, wordId, word?.audioUrl]);

  const isSideways = useIsSideways();
  if (!word) return null;
  const isTurned = turnedId === word.wordId;
  return (
    <View style={[styles.deck, isSideways && styles.sideways]}>
      <FlipCard
        key={word.wordId}
        word={word}
        flipped={isTurned}
        onToggle={() => {
          haptics.selection();
          setTurnedId(isTurned ? undefined : word.wordId);
        }}
        onSpeak={() => void speakFlipWord(word, speakWord).catch(() => {})}
      />
      <FlipNavigation {...navigation} />
    </View>
  );
}

const styles = StyleSheet.create({
  deck: {
    flex: 1,
    width: '100%',
    maxWidth: 680,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingTop: 12,
    gap: 12,
  },
  sideways: { flexDirection: 'row', paddingBottom: 12 },
});
