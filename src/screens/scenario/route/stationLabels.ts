import type { Translate } from '../../../i18n/uiLocale';
import type { RouteStation } from './routeModel';

const CHIPS = {
  active: 'scenario.route.chip.active',
  passed: 'scenario.route.chip.passed',
  planned: 'scenario.route.chip.planned',
} as const;

export const stateLabel = ({ state }: RouteStation, t: Translate): string => t(CHIPS[state]);
