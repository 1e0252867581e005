/*
 * Picks the colour and the icon of a section by its key, with a default for keys that are not
 * named.
 */
import type { AcademyPaneKey } from '../../../courses/academyPanes';
import { AudioWaveform, BookText, type Icon, MessagesSquare } from '../../../ui/icons';
import type { ThemeColors } from '../../../ui/theme/colors';

/** The colour that the lessons of a section wear. */
export function sectionAccent(section: string, colors: ThemeColors): string {
  if (section === 'exam') return colors.amber;
  if (section === 'scenario') return colors.green;
  // Grammar and pronunciation have no case of their own and end up blue.
  return section === 'spanishVerbs' || section === 'spanishWorld' ? colors.olive : colors.blue;
}

export function certificateIcon(section: AcademyPaneKey): Icon {
  if (section === 'spanishPronunciation') return AudioWaveform;
  return section === 'grammar' ? BookText : MessagesSquare;
}
