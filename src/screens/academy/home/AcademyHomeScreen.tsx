import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useFocusEffect, useRoute } from '@react-navigation/native';
import { type ReactNode, use, useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { academyProgress } from '../../../core/academyProgress';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useUserId } from '../../../core/queries/useUserId';
import type { AcademyRoutes } from '../../../core/routes';
import { visibleAcademyTabs } from '../../../courses/academyPanes';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyFloatingSlotContext } from '../../../lessons/kit/floatingSlot';
import {
  createHeaderScroll,
  HeaderSurface,
  HeaderSurfaceContext,
  headerSurfaceColor,
} from '../../../lessons/kit/HeaderSurface';
import { UnderlineTabs } from '../../../lessons/kit/UnderlineTabs';
import { WIDE_MIN_WIDTH } from '../../../ui/responsive';
import { RecommendedAppsIconStack } from '../../../ui/siblings/RecommendedAppsIconStack';
import { useRecommendedApps } from '../../../ui/siblings/useRecommendedApps';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AcademyInbox } from '../inbox/AcademyInbox';
import { CoursePane } from './CoursePane';
import { PanePager } from './PanePager';
import { useActivePane } from './useActivePane';

const LEAST_BOTTOM = 52;

/** The home of every course of the edition. */
export function AcademyHomeScreen() {
  const { t } = useUiLocale();
  const { colors, fonts, isDark } = useAppTheme();
  const { top } = useSafeAreaInsets();
  const language = useLearningLanguage();
  const params = useRoute().params as AcademyRoutes['AcademyHome'];
  const { active, visited, isSmooth, show } = useActivePane(language, params?.tab);
  const bottomPad = Math.max(LEAST_BOTTOM, (use(BottomTabBarHeightContext) ?? 0) + 8);
  // The Academy has a phone's width even in a wide window; whether there is a rail depends on the window.
  const hasRail = useWindowDimensions().width >= WIDE_MIN_WIDTH;
  const tabs = visibleAcademyTabs(language, t);
  const [scrollY] = useState(createHeaderScroll);
  const apps = useRecommendedApps();
  const [floating, setFloating] = useState<ReactNode>(null);
  const learner = useUserId();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another pane or account wants its marks too
  useFocusEffect(useCallback(() => void academyProgress.sync(language), [language, active, learner]));

  return (
    <View style={styles.fill}>
      <View style={{ paddingTop: top + 8 }}>
        {active === 'scenario' && (
          <HeaderSurface
            scrollY={scrollY}
            style={[StyleSheet.absoluteFill, { backgroundColor: headerSurfaceColor(isDark) }]}
          />
        )}
        <View style={styles.header}>
          {hasRail ? (
            <Text
              role="heading"
              numberOfLines={1}
              style={[styles.title, { color: colors.ink, fontFamily: fonts.uiBold }]}
            >
              {tabs.find(({ key }) => key === active)?.label}
            </Text>
          ) : (
            <View style={styles.tabs}>
              <UnderlineTabs tabs={tabs} active={active} onChange={(pane) => show(pane, true)} />
            </View>
          )}
          {apps.open && <RecommendedAppsButton onPress={apps.open} />}
          <AcademyInbox isWanted={Boolean(params?.inbox)} onOpenPane={(pane) => show(pane, true)} />
        </View>
      </View>
      {apps.sheet}
      <HeaderSurfaceContext value={scrollY}>
        <AcademyFloatingSlotContext value={setFloating}>
          <PanePager panes={tabs.map(({ key }) => key)} active={active} isSmooth={isSmooth}>
            {(pane) =>
              visited.includes(pane) && (
                <CoursePane
                  language={language}
                  pane={pane}
                  bottomPad={bottomPad}
                  onOpenPane={(other) => show(other, true)}
                />
              )
            }
          </PanePager>
        </AcademyFloatingSlotContext>
      </HeaderSurfaceContext>
      {floating ? (
        <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
          {floating}
        </View>
      ) : null}
    </View>
  );
}

function RecommendedAppsButton({ onPress }: { onPress(): void }) {
  const { t } = useUiLocale();
  return (
    <Tap label={t('auth.recommended.a11y')} room={8} haptic="selection" onPress={onPress}>
      <RecommendedAppsIconStack size={21} ringColor="rgba(255,255,255,0.9)" />
    </Tap>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { minHeight: 44, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center', gap: 8 },
  tabs: { flex: 1, minWidth: 0 },
  title: { flex: 1, fontSize: 22, lineHeight: 30, fontWeight: '900' },
});
