import type { AcademyPaneKey } from '../../courses/academyPanes';
import type { ThemeColors } from '../../ui/theme/colors';

type Pair = readonly [light: string, dark: string];

const BLUE: Pair = ['#3A6494', '#2E4868'];
const MOSS: Pair = ['#2E7A62', '#245248'];
const ROSE: Pair = ['#A14362', '#682E46'];
const FOREST: Pair = ['#1F6B4E', '#1E4C42'];
const STARTER: Pair = ['#6C7A3A', '#556430'];

/** Each course area has one fill, the same for every wallpaper. */
const CONTINUE_TINTS: Record<AcademyPaneKey | 'wordBuilding', Pair> = {
  starter: STARTER,
  spanishPronunciation: MOSS,
  spanishVerbs: ROSE,
  spanishWorld: BLUE,
  soundChange: ['#1F6E78', '#185860'],
  pitchAccent: BLUE,
  pronunciation: MOSS,
  tone: ['#A16828', '#744820'],
  grammar: ['#8A5344', '#5C3A2E'],
  honorific: ROSE,
  keigo: ['#6A4A86', '#4A365C'],
  conjugation: FOREST,
  collocation: FOREST,
  wordBuilding: ['#5E4B86', '#503860'],
  polite: ['#4A7A58', '#3A4E30'],
  cantonesePronunciation: ['#3A5C8A', '#2C4260'],
  cantoneseUsage: ['#7A4A62', '#5C3448'],
  exam: ['#C25B32', '#944428'],
  scenario: ['#3E4E86', '#2E3A58'],
};

export function academyContinueTint(pane: string | undefined, isDark: boolean): string {
  const known = pane !== undefined && Object.hasOwn(CONTINUE_TINTS, pane);
  return (known ? CONTINUE_TINTS[pane as AcademyPaneKey] : STARTER)[isDark ? 1 : 0];
}

/** The tints are made for surfaces: as text they cannot be read on a dark card. */
export const tintedInk = (tint: string, { isDark, colors }: { isDark: boolean; colors: ThemeColors }) =>
  isDark ? colors.ink2 : tint;

/** For text on a continue tint, in both modes. */
export const ON_TINT = '#FFF9F5';

/** Quiet numbers and marks, in both modes and for every wallpaper. */
export const SAGE = '#708780';
export const SAGE_DIGITS = '#4E655E';
