import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullPage, useIsSideways } from '../../ui/FullPage';
import { laterPart } from '../../ui/laterPart';
import { useResponsive, WIDE_MIN_WIDTH } from '../../ui/responsive';
import { rootDockBottomInset, rootDockLayout, rootPageInset } from '../../ui/rootDock';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { ErrorLine } from './ErrorLine';
import { Notice } from './Notice';
import { WalkmanCard } from './player/WalkmanCard';
import { WalkmanDeck } from './player/WalkmanDeck';
import { RadioHeader } from './RadioHeader';
import { useRadio } from './state/radioStore';
import { useSurroundings } from './state/useSurroundings';
import { hasMiniPlayer, MINI_PLAYER_ROOM, MiniPlayer } from './tuner/MiniPlayer';
import { TunerCard } from './tuner/TunerCard';
import { TunerDeck } from './tuner/TunerDeck';
import { useRadioLife } from './useRadioLife';

const RadioSheets = laterPart(() => import('./sheets/RadioSheets').then((file) => file.RadioSheets));
const RadioPanels = laterPart(() => import('./panels/RadioPanels').then((file) => file.RadioPanels));
const DetailLayer = laterPart(() => import('./tuner/DetailLayer').then((file) => file.DetailLayer));
const EpisodeDetail = laterPart(() => import('./tuner/EpisodeDetail').then((file) => file.EpisodeDetail));

/** The least height beside the deck: the header, two words and the keys. */
const ROOM_SIDEWAYS = 330;

/** The height that the tab bar covers. */
function useBottomClearance(): number {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const tabBar = use(BottomTabBarHeightContext);
  if (width >= WIDE_MIN_WIDTH) return bottom;
  return tabBar || rootDockLayout.barHeight + rootDockBottomInset(bottom);
}

/** The tab with the two devices. */
export function RadioScreen() {
  useSurroundings();
  useRadioLife();
  const { top } = useSafeAreaInsets();
  const { isWide } = useResponsive();
  const { isDark } = useAppTheme();
  const bottomClearance = useBottomClearance();
  const paddingBottom = bottomClearance + (isWide ? 12 : 10);
  const mode = useRadio((state) => state.mode);
  const miniPlayerShown = useRadio(hasMiniPlayer) && !isWide;
  // On its side the window is too low for keys under the deck.
  const isSideways = useIsSideways() && !isWide;
  const isBedtime = useRadio(({ deadline }) => deadline !== null) && !isDark;
  return (
    <View style={[{ flex: 1 }, isBedtime && { backgroundColor: 'rgba(21,20,18,0.92)' }]}>
      <FullPage
        least={isSideways ? ROOM_SIDEWAYS : undefined}
        covered={paddingBottom + (miniPlayerShown ? MINI_PLAYER_ROOM : 0)}
        style={[styles.page, { paddingTop: top + 6, paddingBottom }]}
      >
        <RadioHeader />
        <ErrorLine />
        <View style={styles.devices}>
          <View style={[styles.column, isSideways && styles.row, isWide && styles.besideDetail]}>
            <View style={isSideways && styles.beside}>
              {mode === 'walkman' ? <WalkmanDeck /> : <TunerDeck />}
            </View>
            {mode === 'walkman' ? <WalkmanCard /> : <TunerCard />}
          </View>
          {isWide && mode === 'radio' && (
            <View style={styles.detail}>
              <EpisodeDetail closable={false} />
            </View>
          )}
        </View>
        {miniPlayerShown && <MiniPlayer />}
      </FullPage>
      {!isWide && <DetailLayer />}
      <Notice bottom={bottomClearance + (miniPlayerShown ? 80 : 24)} />
      <RadioSheets />
      <RadioPanels />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: rootPageInset },
  devices: { flex: 1, minHeight: 0, flexDirection: 'row', gap: 24 },
  column: { flex: 1, minWidth: 0, minHeight: 0, gap: 8 },
  row: { flexDirection: 'row' },
  // On a small phone the tuner's keys need the larger part.
  beside: { flex: 0.8, minWidth: 0 },
  besideDetail: { maxWidth: 430 },
  detail: { flex: 1, minWidth: 380 },
});
