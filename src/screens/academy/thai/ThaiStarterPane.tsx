import { ThaiPracticePilotCard } from '../../specialty/pilot/ThaiPracticePilotCard';
import { StarterPane } from '../../starter/pane/StarterPane';
import type { CoursePaneProps } from '../coursePanes';

/** The starter course of the Thai edition, with the way to its practice package above. */
export const ThaiStarterPane = ({ bottomPad }: CoursePaneProps) => (
  <StarterPane bottomPad={bottomPad} head={<ThaiPracticePilotCard />} />
);
