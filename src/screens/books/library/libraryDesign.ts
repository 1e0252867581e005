import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** The colours of words by how well they are remembered, and those of the library around them. */
export const libraryDesign = {
  accent: '#708780',
  accentDeep: '#4E655E',
  nested: '#F5F4F0',
  /** A cell of a meter that is not filled. It has to be seen, or nobody could tell how many there are. */
  emptyCell: 'rgba(0,0,0,0.08)',
  mastered: '#38875F',
  danger: '#A85D55',
  amber: '#BC8A2F',
  ignoredInk: '#8A857A',
  radius: 18,
  stateColor: {
    mastered: '#38875F',
    permanent: '#4E655E',
    fuzzy: '#BC8A2F',
    forgotten: '#A85D55',
    ignored: '#C7C2B6',
  },
};

/** The same hues, light enough to be read on dark paper. */
const darkDesign: typeof libraryDesign = {
  accent: '#8AA59C',
  accentDeep: '#A8C2B8',
  nested: '#2A2723',
  emptyCell: 'rgba(255,255,255,0.14)',
  mastered: '#6BB389',
  danger: '#D8938A',
  amber: '#D9A24E',
  ignoredInk: '#A39C8E',
  radius: 18,
  stateColor: {
    mastered: '#5DA57D',
    permanent: '#8AA59C',
    fuzzy: '#CB9B45',
    forgotten: '#C67F76',
    ignored: '#6E685C',
  },
};

export const useLibraryDesign = () => (useAppTheme().isDark ? darkDesign : libraryDesign);
