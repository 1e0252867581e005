import { ThaiPracticePilotCard } from '../../specialty/pilot/ThaiPracticePilotCard';
import { AcademyStarterPane } from '../../starter/pane/AcademyStarterPane';
import type { CoursePaneProps } from '../coursePanes';

/** The starter course of the Thai edition, with the way to its practice package above. */
export const ThaiStarterPane = ({ bottomPad }: CoursePaneProps) => (
  <AcademyStarterPane bottomPad={bottomPad} head={<ThaiPracticePilotCard />} />
);
