/*
 * Lists the entries of two menu cards as plain tuples of route, label, icon and tone.
 */
import type { ProfileRoutes } from '../../../core/routes';
import type { MessageKey } from '../../../i18n/messages';
import {
  BookMarked,
  BookPlus,
  BookX,
  Compass,
  FileText,
  type Icon,
  Library,
  Radar,
  Sparkles,
  Trophy,
} from '../../../ui/icons';
import type { FeatureMenuTone } from './FlatFeatureMenu';

/**
 * Keeps the names of routes whose params may be undefined, which can be opened by name alone. A
 * route that requires params becomes never here, so putting it into one of the lists below does
 * not compile.
 */
export type PlainRoute = {
  [Name in keyof ProfileRoutes]: undefined extends ProfileRoutes[Name] ? Name : never;
}[keyof ProfileRoutes];

export type MenuEntry = [route: PlainRoute, label: MessageKey, icon: Icon, tone: FeatureMenuTone];

export const PROGRESS_ENTRIES: MenuEntry[] = [
  ['LearningReport', 'profile.learningReport', FileText, 'blue'],
  ['Experience', 'profile.experience', Sparkles, 'amber'],
  ['Achievements', 'profile.achievements', Trophy, 'green'],
  ['LearningPath', 'profile.learningPath', Compass, 'olive'],
  ['Radar', 'profile.radar', Radar, 'accent'],
];

export const WORD_ENTRIES: MenuEntry[] = [
  ['Library', 'library.title', Library, 'accent'],
  ['WordBooks', 'profile.wrongBook', BookX, 'red'],
  ['CustomBooks', 'profile.customBooks', BookPlus, 'blue'],
  ['Notebook', 'profile.notebook', BookMarked, 'amber'],
];
