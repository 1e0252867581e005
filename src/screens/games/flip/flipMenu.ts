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

/** Chooses the cards and their order. Choosing the same again changes nothing, except that mixing mixes anew. */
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
