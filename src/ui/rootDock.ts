/** The floating capsule of tab pills, with the round avatar button beside it. */
export const rootDockLayout = {
  barHeight: 64,
  minScreenBottom: 22,
  contentClearance: 52,
  floatingAboveDockClearance: 64,
  horizontalInset: 14,
  minClusterGap: 12,
  pillHeight: 56,
  dockPadding: 4,
  pillGap: 2,
  iconSize: 24,
  collapsedPillWidth: 56,
  selectedPillInset: 22,
  labelGap: 6,
  minLabelWidth: 30,
  ringStroke: 3.5,
  wrapTopPadding: 6,
  photoSize: 52,
} as const;

export const rootPageInset = rootDockLayout.horizontalInset;
/** @public */
export const rootHeaderInset = rootPageInset - 2;
export const studyPageInset = 14;
/** @public */
export const studyHeaderInset = 12;

type RootDockLayout = typeof rootDockLayout;

export interface RootDockMetrics extends RootDockLayout {
  maxLabelWidth: number;
  selectedPillWidth(labelWidth: number): number;
  dockWidth(labelWidth: number): number;
}

export function rootDockMetrics(screenWidth: number, tabCount = 3): RootDockMetrics {
  const dock = rootDockLayout;
  const selectedPillWidth = (labelWidth: number) =>
    2 * dock.selectedPillInset + dock.iconSize + dock.labelGap + labelWidth;
  const fixed =
    2 * dock.dockPadding + (dock.pillGap + dock.collapsedPillWidth) * (tabCount - 1) + selectedPillWidth(0);
  const room = Math.max(0, screenWidth - 2 * dock.horizontalInset - dock.barHeight - dock.minClusterGap);
  return {
    ...dock,
    maxLabelWidth: Math.max(0, room - fixed),
    selectedPillWidth,
    dockWidth: (labelWidth) => fixed + labelWidth,
  };
}

/** The distance from the dock to the screen's edge. Above a tall home indicator it needs less. */
export function rootDockBottomInset(homeIndicator: number): number {
  const inset = Math.max(0, homeIndicator);
  return Math.max(rootDockLayout.minScreenBottom, inset + (inset >= 40 ? 8 : 16));
}

/** What the dock takes from the foot of a screen. */
export const rootDockHeight = (homeIndicator: number): number =>
  rootDockLayout.wrapTopPadding + rootDockLayout.barHeight + rootDockBottomInset(homeIndicator);

interface FloatingPlace {
  homeIndicator: number;
  tabBarHeight?: number;
  isWide?: boolean;
}

/** Where controls float that must stay clear of the dock. @public */
export function physicalBottomFloatingInset(place: FloatingPlace): number {
  const { homeIndicator, tabBarHeight = 0, isWide = false } = place;
  if (isWide) return 20;
  if (tabBarHeight > 0) return tabBarHeight - rootDockLayout.wrapTopPadding + 12;
  return rootDockLayout.barHeight + rootDockBottomInset(homeIndicator) + 12;
}
