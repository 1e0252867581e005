import { EndlessView, type Movement } from '../../platform/EndlessView';
import { useReducedMotion } from '../../ui/motion';
import { useAuthTheme } from '../kit/useAuthTheme';

const BREATH: Movement = {
  pictures: [{ opacity: 1 }, { opacity: 0.45 }, { opacity: 1 }],
  stepMs: 720,
  pace: 'inOut',
};

/** Stands where the number will be. */
export function NumberShimmer() {
  const { isDark } = useAuthTheme();
  const backgroundColor = isDark ? 'rgba(255,255,255,0.10)' : '#F2F0EB';
  return (
    <EndlessView
      movement={BREATH}
      moves={!useReducedMotion()}
      style={{ width: '72%', height: 18, borderRadius: 6, backgroundColor, opacity: 0.7 }}
    />
  );
}
