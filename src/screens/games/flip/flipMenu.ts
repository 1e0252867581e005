import type { Translate } from '../../../i18n/uiLocale';
import { Circle } from '../../../ui/icons';
import type { GameMenuItem } from '../frame/gameRecords';
import {
  FLIP_FILTERS,
  FLIP_ORDERS,
  type FlipPreferences,
  flipFilterTitleKey,
  flipOrderTitleKey,
  newFlipSeed,
} from './flipPreferences';

type Choose = (change: Partial<FlipPreferences>) => void;

/** Which cards there are, and in which order; a choice that is made already stays as it is, but mixing mixes anew. */
export function arrangementMenu(t: Translate, now: FlipPreferences, choose: Choose): GameMenuItem[] {
  return [
    ...FLIP_FILTERS.map((filter) => ({
      label: t(flipFilterTitleKey(filter)),
      section: t('practice.flip.filterSection'),
      icon: Circle,
      checked: filter === now.filter,
      onPress: () => choose({ filter }),
    })),
    ...FLIP_ORDERS.map((order) => ({
      label: t(flipOrderTitleKey(order)),
      section: t('practice.flip.orderSection'),
      icon: Circle,
      checked: order === now.order,
      onPress: () => choose(order === 'random' ? { order, seed: newFlipSeed() } : { order }),
    })),
  ];
}
