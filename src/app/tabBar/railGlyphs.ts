import type { ComponentType } from 'react';
import type { AcademyPaneKey } from '../../courses/academyPanes';
import {
  AudioWaveform,
  BadgeCheck,
  BookText,
  GitBranch,
  Globe,
  GraduationCap,
  MapIcon,
  Users,
} from '../../ui/icons';
import { type DockIconProps, RadioDockIcon, StudyDockIcon } from './dockIcons';

/** Filled forms of some outlines, in a box of 24 by 24 with the even-odd rule: a chosen pane stands out by shape too. */
const CAP =
  'M12 3.5 23 8.8 12 14.1 1 8.8ZM5.5 12.6 12 15.8 18.5 12.6V16.8C18.5 18.5 15.5 20 12 20S5.5 18.5 5.5 16.8ZM21 10.7H22.4V16.4H21Z';
const GLOBE =
  'M12 2A10 10 0 1 0 12 22 10 10 0 0 0 12 2ZM5.8 7.6 9.6 5 11.8 6.8 10.4 9.2 8 9.9 7.4 12.4 4.9 10.4ZM13.2 11 17.4 9.6 19.4 12.2 16.8 17 14.4 17.6 13.6 14.4Z';
const BOOK =
  'M7 2H18.5A1.5 1.5 0 0 1 20 3.5V20.5A1.5 1.5 0 0 1 18.5 22H7A3 3 0 0 1 4 19V5A3 3 0 0 1 7 2ZM7.4 4V20H8.7V4ZM11 7H17V8.4H11ZM11 11H17V12.4H11ZM11 15H15V16.4H11Z';
const PEOPLE =
  'M9 4.4A3.7 3.7 0 1 0 9 11.8 3.7 3.7 0 0 0 9 4.4ZM1.8 20C1.8 16.2 5 13.4 9 13.4S16.2 16.2 16.2 20ZM15.6 4.8A3.3 3.3 0 0 1 15.6 11.4 5.4 5.4 0 0 0 15.6 4.8ZM17.8 20A8.4 8.4 0 0 0 15.4 13.5C19.2 13.3 22.2 16 22.2 20Z';
const SEAL =
  'M3.85 8.62A4 4 0 0 1 8.63 3.85 4 4 0 0 1 15.37 3.85 4 4 0 0 1 20.15 8.63 4 4 0 0 1 20.15 15.37 4 4 0 0 1 15.38 20.15 4 4 0 0 1 8.63 20.15 4 4 0 0 1 3.85 15.38 4 4 0 0 1 3.85 8.62ZM10.7 15.7 16.7 9.7 15.3 8.3 10.7 12.9 8.7 10.9 7.3 12.3Z';
const MAP = 'M3 6.4 8.3 3.6V17.6L3 20.4ZM9.7 3.6 14.3 6.4V20.4L9.7 17.6ZM15.7 6.4 21 3.6V17.6L15.7 20.4Z';

export type RailIconName = 'Study' | 'Radio' | AcademyPaneKey;

export const RAIL_ICONS: Record<RailIconName, { Outline: ComponentType<DockIconProps>; filled?: string }> = {
  Study: { Outline: StudyDockIcon },
  Radio: { Outline: RadioDockIcon },
  starter: { Outline: GraduationCap, filled: CAP },
  spanishPronunciation: { Outline: AudioWaveform },
  soundChange: { Outline: AudioWaveform },
  pitchAccent: { Outline: AudioWaveform },
  pronunciation: { Outline: AudioWaveform },
  tone: { Outline: AudioWaveform },
  cantonesePronunciation: { Outline: AudioWaveform },
  spanishVerbs: { Outline: GitBranch },
  conjugation: { Outline: GitBranch },
  spanishWorld: { Outline: Globe, filled: GLOBE },
  grammar: { Outline: BookText, filled: BOOK },
  honorific: { Outline: Users, filled: PEOPLE },
  keigo: { Outline: Users, filled: PEOPLE },
  collocation: { Outline: Users, filled: PEOPLE },
  polite: { Outline: Users, filled: PEOPLE },
  cantoneseUsage: { Outline: Users, filled: PEOPLE },
  exam: { Outline: BadgeCheck, filled: SEAL },
  scenario: { Outline: MapIcon, filled: MAP },
};
