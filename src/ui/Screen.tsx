import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { type ReactElement, type ReactNode, type Ref, use, useState } from 'react';
import {
  type RefreshControlProps,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fullHeight, ROOM_TO_WRITE } from './FullPage';
import { GlassHeader, type GlassHeaderProps } from './GlassHeader';
import { type ContentWidth, resolveMaxWidth } from './responsive';
import { ScenicBackground } from './ScenicBackground';

export interface ScreenProps {
  header?: ReactNode;
  children?: ReactNode;
  maxWidth?: ContentWidth;
  /** False gives the page a wallpaper of its own. */
  transparent?: boolean;
  /**
   * False fills the height of the page, for content that scrolls by itself. "whenLow" does the same, but scrolls in a
   * low window.
   */
  scroll?: boolean | 'whenLow';
  /** Without it the header is clear, and becomes glass once the page has scrolled below it. */
  headerVariant?: GlassHeaderProps['variant'];
  /** Overrides the paddings. */
  contentStyle?: StyleProp<ViewStyle>;
  refreshControl?: ReactElement<RefreshControlProps>;
  /** For pages that lead the learner to a place of theirs. */
  scrollRef?: Ref<ScrollView>;
}

const HEADER_MIN_HEIGHT = 56;

/** The frame of a page, between the safe area, its header and the tab bar. */
export function Screen(props: ScreenProps) {
  const { header, children, transparent = true, scroll = true } = props;
  const { top } = useSafeAreaInsets();
  const tabBar = use(BottomTabBarHeightContext) ?? 0;
  const [headerHeight, setHeaderHeight] = useState(0);
  const [isScrolled, setScrolled] = useState(false);

  const offset = header ? headerHeight || top + HEADER_MIN_HEIGHT : top;
  const content = [
    styles.content,
    scroll === 'whenLow' && fullHeight(ROOM_TO_WRITE + offset),
    { paddingTop: offset + 4, paddingBottom: tabBar > 0 ? tabBar + 36 : scroll ? 30 : 0 },
    props.contentStyle,
  ];
  const column = (
    <View
      style={[styles.column, scroll !== true && styles.fill, { maxWidth: resolveMaxWidth(props.maxWidth) }]}
    >
      {children}
    </View>
  );

  return (
    <View style={styles.fill}>
      {!transparent && <ScenicBackground />}
      {/* Before the page, over which it lies, since screen readers and the Tab key follow this order. */}
      {header && (
        <GlassHeader
          variant={props.headerVariant ?? (isScrolled ? 'glass' : 'transparent')}
          onHeight={setHeaderHeight}
        >
          {header}
        </GlassHeader>
      )}
      {scroll ? (
        <ScrollView
          ref={props.scrollRef}
          style={styles.fill}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={content}
          refreshControl={props.refreshControl}
          scrollEventThrottle={50}
          onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 4)}
        >
          {column}
        </ScrollView>
      ) : (
        <View style={[styles.fill, content]}>{column}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minHeight: 0 },
  content: { alignItems: 'center', paddingHorizontal: 14 },
  column: { width: '100%', gap: 9 },
});
