/** The warm paper of the study, lookup, handwriting, word-book and game surfaces. */
export interface StudyDesign {
  paper: string;
  card: string;
  elevated: string;
  nested: string;
  line: string;
  cardEdge: string;
  cream: string;
  muted: string;
  glassStroke: string;
  glassFill: string;
  pad: string;
}

const light: StudyDesign = {
  paper: '#FCFBF8',
  card: '#FFFFFF',
  elevated: '#FFFFFF',
  nested: '#F5F4F0',
  line: '#ECE9E2',
  cardEdge: '#D8D3C7',
  cream: '#FFF9F5',
  muted: '#C7C2B6',
  glassStroke: 'rgba(255,255,255,0.44)',
  glassFill: 'rgba(255,255,255,0.94)',
  pad: '#FBFAF7',
};

const dark: StudyDesign = {
  paper: '#181614',
  card: '#22201D',
  elevated: '#26231F',
  nested: '#1A1815',
  line: '#3D3830',
  cardEdge: '#4A443B',
  cream: '#F5F0EA',
  muted: '#9A9385',
  glassStroke: 'rgba(255,255,255,0.06)',
  glassFill: 'rgba(38,35,31,0.96)',
  pad: '#23211D',
};

/**
 * The share of the way that a channel moves from the base towards the accent.
 */
const WASH = 0.1;
/**
 * Records are shared between callers and stay as long as the module is loaded, so a caller must
 * not change one.
 */
const tinted = new Map<string, StudyDesign>();

/** The palette of the mode, its cards washed with a little of the accent. The same arguments give the same record. */
export function getStudyDesign(isDark: boolean, accent?: string): StudyDesign {
  const base = isDark ? dark : light;
  // blend reads two hex digits at fixed places, so any other form, such as '#abc' or
  // 'rgba(1,2,3,0.5)', gets the untouched base record.
  if (!accent || !/^#[\da-f]{6}$/i.test(accent)) return base;
  const key = (isDark ? 'd' : 'l') + accent;
  let design = tinted.get(key);
  if (!design) {
    design = {
      ...base,
      card: blend(base.card, accent),
      elevated: blend(base.elevated, accent),
      pad: blend(base.pad, accent),
    };
    tinted.set(key, design);
  }
  return design;
}

/**
 * With '#FFFFFF' and '#F3E7E8', red is 255 + (243 - 255) * 0.1 = 253.8, rounded to 254 or 'fe';
 * green and blue both round to 253, which gives '#fefdfd'.
 */
function blend(base: string, accent: string): string {
  const channel = (color: string, at: number) => Number.parseInt(color.slice(at, at + 2), 16);
  const mixed = [1, 3, 5].map((at) => {
    const from = channel(base, at);
    // A channel below 16 has a single hex digit; without the padding the colour would be too
    // short.
    return Math.round(from + (channel(accent, at) - from) * WASH)
      .toString(16)
      .padStart(2, '0');
  });
  return `#${mixed.join('')}`;
}
