import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { academyProgress } from '../../../core/academyProgress';
import { haptics } from '../../../core/device/haptics';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { readLastAcademyPane } from '../../../courses/academyPanes';
import { detectPromotion, type RoutePromotion } from './promotion';
import type { RouteModel } from './routeModel';

const SHOWN_MS = 8000;

/**
 * What was finished since the learner last saw the map. A covered map is frozen: when it comes back it first has the
 * old model, and a moment later the new one, so both are compared. Progress from other devices is no news, or a new
 * device would greet its learner with the first line of many.
 */
export function usePromotion(model: RouteModel, onFound: (promotion: RoutePromotion) => void) {
  const map = useMemo(() => ({ model, arrivals: academyProgress.getArrivals() }), [model]);
  const seen = useRef(map);
  const [promotion, setPromotion] = useState<RoutePromotion | null>(null);
  const found = useRef(onFound);
  useEffect(() => {
    found.current = onFound;
  });
  useFocusEffect(
    useCallback(() => {
      const pane = readLastAcademyPane(getLearningLanguage());
      if (pane !== null && pane !== 'scenario') return;
      const before = seen.current;
      seen.current = map;
      const news = before.arrivals === map.arrivals ? detectPromotion(before.model, map.model) : null;
      if (!news) return;
      haptics.selection();
      setPromotion(news);
      found.current(news);
    }, [map]),
  );
  useEffect(() => {
    if (!promotion) return;
    const timer = setTimeout(() => setPromotion(null), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [promotion]);
  return { promotion, dismiss: () => setPromotion(null) };
}
