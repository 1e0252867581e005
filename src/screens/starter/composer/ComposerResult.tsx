import { StyleSheet, View } from 'react-native';
import type { ComposerTables } from '../../../courses/starter/letters/composerTables';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Eraser, type Icon, Undo2, Volume2 } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { CentreCross } from '../../../writing/pad/CentreCross';
import { roleColors } from './roleColors';
import { chosenJamo, isEmpty, type Parts, ROLES, readingOf, type SyllableRole, syllableOf } from './syllable';

interface Props {
  composer: ComposerTables;
  parts: Parts;
  roleNames: Record<SyllableRole, string>;
  onSpeak(): void;
  onBack(): void;
  onClear(): void;
  /** Leads to the letters of a place. */
  onSeek(role: SyllableRole): void;
}

/** The syllable that is being built, and what it is built of. */
export function ComposerResult({ composer, parts, roleNames, onSpeak, onBack, onClear, onSeek }: Props) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const char = syllableOf(parts);
  const chosen = chosenJamo(parts, composer);
  const families = roleColors(colors);
  const needsParts = t('starter.composerNeedParts');
  const ink = colors.onInkSurface;
  return (
    <View style={[styles.panel, { backgroundColor: colors.inkSurface }]}>
      <View style={styles.top}>
        <Tap
          label={char ? t('starter.composerResultA11y', { char }) : needsParts}
          disabled={!char}
          onPress={onSpeak}
          style={styles.tile}
        >
          <CentreCross color="rgba(255,255,255,0.25)" />
          <Text
            style={[styles.glyph, { color: ink, fontFamily: fonts.contentBlack, opacity: char ? 1 : 0.4 }]}
          >
            {char ?? chosen.initial?.c ?? chosen.vowel?.c ?? ''}
          </Text>
        </Tap>
        <View style={styles.side}>
          <View style={styles.parts}>
            {ROLES.map((role, i) => (
              <View key={role} style={styles.part}>
                {i > 0 && <Text style={[styles.plus, { color: ink }]}>+</Text>}
                <Tap
                  label={`${roleNames[role]} ${chosen[role]?.c ?? ''}`}
                  haptic="selection"
                  onPress={() => onSeek(role)}
                  style={styles.chip}
                >
                  <View style={[styles.dot, { backgroundColor: families[role].main }]} />
                  <Text style={[styles.jamo, { color: ink, fontFamily: fonts.content }]}>
                    {chosen[role]?.c ?? '·'}
                  </Text>
                  <Text numberOfLines={1} style={[styles.role, { color: ink }]}>
                    {roleNames[role]}
                  </Text>
                </Tap>
              </View>
            ))}
          </View>
          <Text style={[char ? styles.reading : styles.prompt, { color: ink }]}>
            {char ? readingOf(chosen) : needsParts}
          </Text>
        </View>
      </View>
      <View style={styles.actions}>
        <Action
          icon={Undo2}
          label={t('starter.composerBackspace')}
          disabled={isEmpty(parts)}
          onPress={onBack}
        />
        <Action
          icon={Eraser}
          label={t('starter.composerClear')}
          disabled={isEmpty(parts)}
          onPress={onClear}
        />
        <View style={styles.fill} />
        <Action
          icon={Volume2}
          label={char ? t('starter.composerPlayA11y', { char }) : t('common.playAudio')}
          disabled={!char}
          onPress={onSpeak}
        />
      </View>
    </View>
  );
}

interface ActionProps {
  icon: Icon;
  label: string;
  disabled: boolean;
  onPress(): void;
}

function Action({ icon: Mark, label, disabled, onPress }: ActionProps) {
  const { colors } = useAppTheme();
  return (
    <Tap
      label={label}
      disabled={disabled}
      haptic={Mark === Volume2 ? undefined : 'selection'}
      onPress={onPress}
      style={[styles.action, disabled && { opacity: 0.38 }]}
    >
      <Mark size={18} strokeWidth={2.2} color={colors.onInkSurface} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  panel: { borderRadius: 22, padding: 14, gap: 12 },
  top: { flexDirection: 'row', gap: 14, alignItems: 'center' },
  tile: {
    width: 112,
    height: 112,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.1)',
    overflow: 'hidden',
  },
  glyph: { fontSize: 68, lineHeight: 88 },
  side: { flex: 1, minWidth: 0, gap: 8 },
  parts: { flexDirection: 'row' },
  part: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  plus: { width: 12, textAlign: 'center', fontSize: 14, opacity: 0.7 },
  chip: { flex: 1, alignItems: 'center', paddingVertical: 3 },
  dot: { width: 14, height: 4, borderRadius: 2 },
  jamo: { fontSize: 22, lineHeight: 31 },
  role: { fontSize: 11, lineHeight: 15, opacity: 0.8 },
  reading: { fontSize: 22, lineHeight: 29, fontWeight: '700', textAlign: 'center' },
  prompt: { fontSize: 12.5, lineHeight: 18, textAlign: 'center', opacity: 0.75 },
  actions: { flexDirection: 'row', gap: 8 },
  fill: { flex: 1 },
  action: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.14)',
  },
});
