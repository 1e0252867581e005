/*
 * Draws the pieces of a small word page: a header with the word, a row with its meaning and
 * progress, a switch with two modes, a row of tools and the look of a sheet. What can change comes
 * in through props, while the labels come from the interface locale. Colours are written here or
 * taken from DEMO_COLORS; the app theme supplies only the content fonts.
 */
import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../../core/learningLanguage';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { Check, Ellipsis, Eraser, Search, SkipForward, Star, Volume2 } from '../../../../ui/icons';
import { Text } from '../../../../ui/Text';
import { fonts } from '../../../../ui/theme/fonts';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { DEMO_COLORS } from '../demoColors';
import { GlassCircle } from './GlassCircle';

const { ink, ink2, ink3, accentInk, nested, line } = DEMO_COLORS;

/**
 * The word carries the learning language as its `lang` and stays on one line, so a long word is
 * cut and does not wrap. The empty view with flex 1 takes up the free width and so pushes the
 * tools to the right edge.
 */
export function SessionHeader({ word, size = 40 }: { word: string; size?: number }) {
  const content = useAppTheme().fonts.content;
  return (
    <View style={styles.header}>
      <Text
        lang={getLearningLanguage()}
        numberOfLines={1}
        style={{ fontSize: size, fontFamily: content, fontWeight: '700', color: ink }}
      >
        {word}
      </Text>
      <GlassCircle>
        <Volume2 size={17} color={ink2} fill={ink2} />
      </GlassCircle>
      <View style={{ flex: 1 }} />
      <PageTools />
    </View>
  );
}

/**
 * A fragment without a view of its own, so both circles become direct children of the row around
 * them and take its gap, which is 10 in SessionHeader.
 */
export const PageTools = () => (
  <>
    <GlassCircle>
      <Search size={17} color={ink2} />
    </GlassCircle>
    <GlassCircle>
      <Ellipsis size={17} color={ink2} />
    </GlassCircle>
  </>
);

interface MetaRowProps {
  /**
   * Drawn only when topLabel is missing or empty.
   */
  reading?: string;
  /** Shown instead of the reading. */
  topLabel?: string;
  meaning: string;
  /**
   * Either message gets the same two values: `current` and a total that is fixed at 10.
   */
  countKey: 'onboarding.tour.demoLearn' | 'onboarding.tour.demoRecall';
  /**
   * Keep it between 0 and 10, because the bar is 8.8 wide for each step: 3 gives 26.4, and 10
   * fills the track of 88.
   */
  current: number;
  /**
   * The distance from the top of the parent; the row is placed absolutely and takes no room in the
   * layout.
   */
  top: number;
}

/**
 * The left column has flex 1, so a long meaning is cut at the end of its line and does not push
 * the badge and the bar aside.
 */
export function MetaRow({ reading, topLabel, meaning, countKey, current, top }: MetaRowProps) {
  const { t } = useUiLocale();
  const { contentRegular } = useAppTheme().fonts;
  return (
    <View style={[styles.meta, { top }]}>
      <View style={{ flex: 1 }}>
        {topLabel ? (
          <Text style={{ fontSize: 9, lineHeight: 17, fontFamily: fonts.uiBold, color: accentInk }}>
            {topLabel}
          </Text>
        ) : (
          <Text style={{ fontSize: 13, lineHeight: 17, fontFamily: contentRegular, color: ink3 }}>
            {reading}
          </Text>
        )}
        <Text numberOfLines={1} style={{ fontSize: 15.5, fontFamily: fonts.uiBold, color: ink }}>
          {meaning}
        </Text>
      </View>
      <View style={{ alignItems: 'flex-end', gap: 6 }}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
          <Text style={styles.badge}>{t('onboarding.tour.demo.new')}</Text>
          <Text style={{ fontSize: 11, fontFamily: fonts.uiMedium, color: ink3 }}>
            {t(countKey, { current, total: 10 })}
          </Text>
        </View>
        <View style={styles.track}>
          <View style={[styles.done, { width: 8.8 * current }]} />
        </View>
      </View>
    </View>
  );
}

/** Writing or reading about the word. */
export function ModeSegment() {
  // The choice is fixed: the first label is drawn as the chosen one. `chosenMode` stands last in
  // its style list because its colour must win over the one in `mode`.
  const { t } = useUiLocale();
  return (
    <View style={styles.segment}>
      <Text style={[styles.mode, styles.chosenMode]}>{t('onboarding.tour.demo.handwrite')}</Text>
      <Text style={styles.mode}>{t('onboarding.tour.demo.detail')}</Text>
    </View>
  );
}

/**
 * The order here is the order on the screen, from left to right.
 */
const TOOLS = [Check, Star, Eraser, SkipForward];
const FEW_TOOLS = [Check, Eraser];

/**
 * The display name of each icon is its key, so the icons of one list need names that differ.
 */
export const PanelTools = ({ full = true }: { full?: boolean }) => (
  <View style={styles.tools}>
    {(full ? TOOLS : FEW_TOOLS).map((ToolIcon) => (
      <View key={ToolIcon.displayName} style={styles.tool}>
        <ToolIcon size={17} color={ink2} />
      </View>
    ))}
  </View>
);

/** A white sheet on the little phone. */
export const panel = {
  backgroundColor: '#FFFFFF',
  borderRadius: 22,
  borderWidth: 1,
  borderColor: line,
} as const;

/**
 * `overflow: 'hidden'` on the badge and the modes is there because iOS does not round the
 * background of a text without it.
 */
const styles = StyleSheet.create({
  header: { height: 58, paddingHorizontal: 18, flexDirection: 'row', alignItems: 'center', gap: 10 },
  meta: { position: 'absolute', left: 20, right: 20, flexDirection: 'row' },
  badge: {
    fontSize: 9.5,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 6,
    overflow: 'hidden',
    fontFamily: fonts.uiBold,
    color: accentInk,
    backgroundColor: 'rgba(112,135,128,0.18)',
  },
  track: { width: 88, height: 3, borderRadius: 2, backgroundColor: 'rgba(29,26,21,0.1)' },
  done: { height: 3, borderRadius: 2, backgroundColor: DEMO_COLORS.accent },
  segment: { flexDirection: 'row', padding: 3, borderRadius: 14, backgroundColor: nested },
  mode: {
    fontSize: 12,
    lineHeight: 18,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 11,
    overflow: 'hidden',
    fontFamily: fonts.uiMedium,
    color: ink3,
  },
  chosenMode: { backgroundColor: '#FFFFFF', color: ink },
  tools: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  tool: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: nested,
  },
});
