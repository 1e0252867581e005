/** The little phone looks the same in both themes. */
export const DEMO_COLORS = {
  ink: '#1D1A15',
  ink2: '#443F36',
  ink3: '#6B665B',
  faint: '#8A8474',
  accent: '#708780',
  accentInk: '#4E655E',
  onAccent: '#FFF9F5',
  nested: '#F1F2EE',
  line: '#E3E2DB',
  green: '#38875F',
  forgot: '#B4584A',
  fuzzy: '#8A6520',
  paper: '#F2F3F0',
} as const;
