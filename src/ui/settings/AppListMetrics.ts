import { listMetrics } from '../styleHelpers';

const { stackSpacing: _ofCards, ...metrics } = listMetrics;

/** The measures that settings pages share with their rows. */
export const AppListMetrics = metrics;
