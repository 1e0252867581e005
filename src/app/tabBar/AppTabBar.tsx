import { BottomTabBarHeightCallbackContext, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { use, useCallback, useLayoutEffect } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { laterPart } from '../../ui/laterPart';
import { useResponsive } from '../../ui/responsive';
import { Dock } from './Dock';
import { useRadioWatch } from './useRadioWatch';
import { useTabPress } from './useTabPress';
import { useTabTitles } from './useTabTitles';

// The names of its panes are not among the texts of the first screen.
const SideRail = laterPart(() => import('./SideRail').then((file) => file.SideRail));

/** The way from tab to tab: a floating dock, or a rail beside a wide window; away on every screen but the roots. */
export function AppTabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const { isWide } = useResponsive();
  const tellHeight = use(BottomTabBarHeightCallbackContext);
  const focused = state.routes[state.index];
  const barStyle = focused && descriptors[focused.key]?.options.tabBarStyle;
  const { display, height } = StyleSheet.flatten(barStyle as ViewStyle | undefined) ?? {};
  const isHidden = display === 'none';

  useRadioWatch(useCallback(() => navigation.navigate('Radio'), [navigation]));
  // Before the first paint, so that no screen is first seen under the dock.
  useLayoutEffect(() => tellHeight?.(Number(height)), [height, tellHeight]);

  const tabs = {
    focused: focused?.name ?? '',
    titles: useTabTitles(),
    ...useTabPress({ state, navigation }),
  };
  if (isHidden) return null;
  return isWide ? (
    <View style={styles.rail}>
      <SideRail
        {...tabs}
        openAcademy={(tab) => navigation.navigate('Academy', { screen: 'AcademyHome', params: { tab } })}
      />
    </View>
  ) : (
    <Dock {...tabs} />
  );
}

const styles = StyleSheet.create({ rail: { width: 96 } });
