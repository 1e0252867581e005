import type { Icon } from '../../../ui/icons';

/** A figure in the header of a game. */
export interface GameMetric {
  value: string;
  label: string;
  icon: Icon;
  tint: string;
}

export interface GameMenuItem {
  label: string;
  onPress(): void;
  icon?: Icon;
  /** A heading above the first entry of each section. */
  section?: string;
  /** Given for an entry that can be chosen or switched. */
  checked?: boolean;
  disabled?: boolean;
}

export interface GameQueueItem {
  id: string;
  word: string;
  reading?: string;
  latin?: string;
  translation?: string;
  status: 'done' | 'current' | 'pending';
}

export interface GameHelpStep {
  id: number;
  title: string;
  detail: string;
}
