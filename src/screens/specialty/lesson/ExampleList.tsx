import { StyleSheet, View } from 'react-native';
import { isSoundSystemKind, type SpecialtyKind } from '../../../courses/specialty/kinds';
import type { SpecialtyExample } from '../../../courses/specialty/lesson';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { AudioLines, Volume2 } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExampleCard } from './ExampleCard';
import type { Accent } from './SpecialtyRunner';
import type { ExamplePlayer } from './useExamplePlayer';

interface Props {
  kind: SpecialtyKind;
  examples: readonly SpecialtyExample[];
  accent: Accent;
  player: ExamplePlayer;
}

export function ExampleList({ kind, examples, accent, player }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const isSound = isSoundSystemKind(kind);
  const Mark = player.isPlayingAll ? AudioLines : Volume2;
  return (
    <>
      <View style={styles.head}>
        <AcademyText style={[styles.text, { color: colors.ink2 }]}>
          {t(isSound ? 'academy.specialty.compareRead' : 'academy.specialty.compareSay')}
        </AcademyText>
        <Tap
          onPress={player.toggleAll}
          room={4}
          style={[styles.all, { backgroundColor: tint(accent.fill, '1f') }]}
        >
          <Mark size={16} strokeWidth={2.3} color={accent.ink} />
          <Text style={[styles.label, { color: accent.ink }]}>
            {t(player.isPlayingAll ? 'academy.specialty.playingShort' : 'academy.specialty.playAll')}
          </Text>
        </Tap>
      </View>
      {examples.map((example, i) => (
        <ExampleCard
          key={example.id}
          kind={kind}
          example={example}
          index={i + 1}
          accent={accent}
          onPlay={player.play}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1, fontSize: 14, lineHeight: 20 },
  all: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
  },
  label: { fontSize: 13, fontWeight: '700' },
});
