import { BottomTabBarHeightCallbackContext, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { use, useCallback, useEffect } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { useResponsive } from '../../ui/responsive';
import { Dock } from './Dock';
import { SideRail } from './SideRail';
import { useRadioWatch } from './useRadioWatch';
import { useTabPress } from './useTabPress';

/** The way from tab to tab: a floating dock, or a rail beside a wide window; away on every screen but the roots. */
export function AppTabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const { t } = useUiLocale();
  const { isWide } = useResponsive();
  const tellHeight = use(BottomTabBarHeightCallbackContext);
  const focused = state.routes[state.index];
  const barStyle = focused && descriptors[focused.key]?.options.tabBarStyle;
  const isHidden = StyleSheet.flatten(barStyle as ViewStyle | undefined)?.display === 'none';
  const isDock = !isHidden && !isWide;

  useRadioWatch(useCallback(() => navigation.navigate('Radio'), [navigation]));
  useEffect(() => {
    if (!isDock) tellHeight?.(0);
  }, [isDock, tellHeight]);

  const tabs = {
    focused: focused?.name ?? '',
    titles: {
      Study: t('nav.study'),
      Radio: t('nav.radio'),
      Academy: t('nav.academy'),
      Profile: t('nav.profile'),
    },
    ...useTabPress({ state, navigation }),
  };
  if (isHidden) return null;
  return isWide ? (
    <SideRail
      {...tabs}
      openAcademy={(tab) => navigation.navigate('Academy', { screen: 'AcademyHome', params: { tab } })}
    />
  ) : (
    <Dock {...tabs} onHeight={(height) => tellHeight?.(height)} />
  );
}
