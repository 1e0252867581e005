import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LibraryWord, LibraryWordAction } from '../../../../core/records/library';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { BadgeCheck, Circle, CircleCheck, Ellipsis } from '../../../../ui/icons';
import { SpeakButton } from '../../../../ui/SpeakButton';
import { tint } from '../../../../ui/styleHelpers';
import { Tap } from '../../../../ui/Tap';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { WordText } from '../../../../words/WordLine';
import { LibraryCard, LibraryStateTag } from '../LibraryCard';
import { LibraryStrengthMeter } from '../LibraryMeters';
import { useLibraryDesign } from '../libraryDesign';
import { nextReviewText } from '../reviewDates';

interface Props {
  word: LibraryWord;
  /** Undefined outside of select mode. */
  isSelected?: boolean;
  /** Another action is running, so none can be begun. */
  isBusy: boolean;
  onPress(word: LibraryWord): void;
  onOpen(word: LibraryWord): void;
  onAction(action: LibraryWordAction, wordIds: string[]): void;
}

/** A learned word, with how well it is remembered and when it comes back. */
export const WordRow = memo(({ word, isSelected, isBusy, onPress, onOpen, onAction }: Props) => {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { danger, stateColor } = useLibraryDesign();
  const { id, state } = word;
  const isKnown = state === 'permanent';
  return (
    <LibraryCard style={[styles.card, state === 'ignored' && { opacity: 0.65 }]}>
      <Tap
        label={word.word}
        value={`${t(`library.state.${state}`)} · ${word.translation}`}
        on={isSelected}
        onPress={() => onPress(word)}
        style={styles.row}
        pressedStyle={{ opacity: 0.6 }}
      >
        {isSelected !== undefined && <SelectionMark isSelected={isSelected} />}
        <View style={styles.texts}>
          <View style={styles.line}>
            <WordText lang={word.languageCode}>{word.word}</WordText>
            <LibraryStateTag state={state} t={t} />
          </View>
          <Text numberOfLines={1} style={[styles.meaning, { color: colors.ink2 }]}>
            {word.translation}
          </Text>
          <View style={styles.line}>
            <LibraryStrengthMeter strength={word.strength} color={stateColor[state]} />
            <Text style={[styles.next, { color: word.overdue ? danger : colors.ink3 }]}>
              {nextReviewText(word, t)}
            </Text>
          </View>
        </View>
      </Tap>
      {isSelected === undefined && (
        <View style={styles.buttons}>
          <SpeakButton
            wordId={id}
            text={word.word}
            locale={word.languageCode}
            color={colors.ink3}
            size={17}
            style={styles.button}
          />
          <Tap
            label={t('library.action.permanent')}
            value={word.word}
            on={isKnown}
            disabled={isBusy || state === 'ignored'}
            onPress={() => onAction(isKnown ? 'resume' : 'permanent', [id])}
            style={styles.button}
          >
            <BadgeCheck
              color={isKnown ? stateColor.permanent : colors.ink3}
              fill={isKnown ? tint(stateColor.permanent, '33') : 'none'}
              size={18}
              strokeWidth={2}
            />
          </Tap>
          <Tap label={t('library.more')} value={word.word} onPress={() => onOpen(word)} style={styles.button}>
            <Ellipsis color={colors.ink3} size={18} strokeWidth={2.2} />
          </Tap>
        </View>
      )}
    </LibraryCard>
  );
});

function SelectionMark({ isSelected }: { isSelected: boolean }) {
  const { colors } = useAppTheme();
  const { accentDeep } = useLibraryDesign();
  return isSelected ? (
    <CircleCheck color={accentDeep} size={21} strokeWidth={2.2} />
  ) : (
    <Circle color={colors.inkFaint} size={21} strokeWidth={1.8} />
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 0, padding: 0, paddingRight: 6 },
  row: {
    flex: 1,
    minWidth: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 11,
    paddingVertical: 11,
    paddingLeft: 14,
  },
  texts: { flex: 1, minWidth: 0, gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  meaning: { fontSize: 12.5, lineHeight: 18 },
  next: { fontSize: 11, lineHeight: 16 },
  buttons: { flexDirection: 'row' },
  button: { width: 36, height: 44, alignItems: 'center', justifyContent: 'center' },
});
