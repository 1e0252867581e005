import { IDEOGRAPH } from './courseTexts';

type TextLookup = (text: string) => string | undefined;

const SEPARATORS = /([\n·；]+)/;
/** "1. ", "2）"-like numbers and the marks of right and wrong before a text that is known without them. */
const NUMBERED = /^(\s*(?:\d+[.)、]|[✓✗])\s+)(.+)$/;

function localizePiece(piece: string, lookup: TextLookup): string {
  const trimmed = piece.trim();
  const whole = trimmed === '' ? undefined : lookup(trimmed);
  if (whole !== undefined) return piece.replace(trimmed, () => whole);
  const [, number = '', rest = ''] = NUMBERED.exec(piece) ?? [];
  const numbered = rest === '' ? undefined : lookup(rest);
  return numbered === undefined ? piece : number + numbered;
}

/** Localises a text as a whole where the lookup knows it, else piece by piece; what nobody knows stays Chinese. */
export function localizedContentText(text: string, lookup: TextLookup): string {
  if (!IDEOGRAPH.test(text)) return text;
  const whole = lookup(text);
  if (whole !== undefined) return whole;
  return text
    .split(SEPARATORS)
    .map((piece, i) => (i % 2 === 0 ? localizePiece(piece, lookup) : piece))
    .join('');
}
