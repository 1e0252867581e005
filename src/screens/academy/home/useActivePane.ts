import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { AcademyRoutes } from '../../../core/routes';
import {
  type AcademyPaneKey,
  normalizeAcademyTab,
  readLastAcademyPane,
  visibleAcademyTabKeys,
  writeLastAcademyPane,
} from '../../../courses/academyPanes';
import { getOnboardingPurposes, preferredAcademyPane } from '../../../courses/learningGoals';
import { useAcademyPaneStore } from '../paneStore';

function resolvePane(language: string, wanted?: string): AcademyPaneKey {
  const pane =
    normalizeAcademyTab(wanted) ??
    readLastAcademyPane(language) ??
    preferredAcademyPane(getOnboardingPurposes());
  return visibleAcademyTabKeys(language).includes(pane) ? pane : 'starter';
}

/** The pane that shows, and those that were shown before, which stay mounted. `wanted` comes from the route. */
export function useActivePane(language: string, wanted: string | undefined) {
  const [shown, setShown] = useState(() => {
    const active = resolvePane(language, wanted);
    return { active, visited: [active], isSmooth: false };
  });
  const show = (pane: AcademyPaneKey, isSmooth: boolean) => {
    writeLastAcademyPane(language, pane);
    setShown(({ visited }) => ({
      active: pane,
      visited: visited.includes(pane) ? visited : [...visited, pane],
      isSmooth,
    }));
  };

  const publish = useAcademyPaneStore((state) => state.setActive);
  useEffect(() => publish(shown.active), [publish, shown.active]);

  // Requests from before this home was mounted were meant for another one.
  const request = useAcademyPaneStore((state) => state.request);
  const answered = useRef(request);
  const asked = useRef(wanted);
  const { setParams } = useNavigation<NavigationProp<AcademyRoutes, 'AcademyHome'>>();
  useEffect(() => {
    if (request !== answered.current) {
      answered.current = request;
      if (request && visibleAcademyTabKeys(language).includes(request.tab)) show(request.tab, false);
    }
    if (wanted === undefined) return;
    if (wanted !== asked.current) show(resolvePane(language, wanted), false);
    // Removed from the route once it is done, so that the same pane can be asked for again.
    asked.current = undefined;
    setParams({ tab: undefined });
  });
  return { ...shown, show };
}
