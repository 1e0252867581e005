const SIDE = 1080;
const MARGIN = 96;
const FILLS = ['#4E655E', '#FCFBF8', '#1F1D1A'];
const INKS = ['#FFF9F5', '#1D1A15', '#FFF9F5'];
const FONT = "'Noto Sans SC', 'Noto Sans KR', 'Noto Sans JP', sans-serif";

/** Breaks at blanks, and within what has none: Chinese, Japanese and Thai. */
function linesOf(pen: CanvasRenderingContext2D, text: string): string[] {
  const lines: string[] = [];
  let line = '';
  for (const piece of text.match(/[\p{Script=Hangul}\p{Script=Latin}\p{Script=Cyrillic}\p{M}\d'’-]+|./gsu) ??
    []) {
    if (line && pen.measureText(line + piece).width > SIDE - 2 * MARGIN) {
      lines.push(line);
      line = '';
    }
    line = line ? line + piece : piece.trimStart();
  }
  return line ? [...lines, line] : lines;
}

async function draw(
  brand: string,
  title: string,
  text: string,
  translation: string,
  style: number,
): Promise<Blob> {
  await document.fonts.ready;
  const canvas = document.createElement('canvas');
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error();
  const blocks = [
    { text: brand, size: 34, weight: 500, after: 64, opacity: 0.75 },
    { text, size: 64, weight: 700, after: 40, opacity: 1 },
    { text: translation, size: 40, weight: 400, after: 64, opacity: 0.85 },
    { text: title, size: 32, weight: 500, after: 0, opacity: 0.7 },
  ].filter((block) => block.text);
  const rows = blocks.flatMap(({ text: words, size, weight, after, opacity }) => {
    const font = `${weight} ${size}px ${FONT}`;
    pen.font = font;
    const lines = linesOf(pen, words);
    return lines.map((line, i) => {
      const height = size * 1.5 + (i === lines.length - 1 ? after : 0);
      return { line, font, opacity, size, height };
    });
  });
  const height = rows.reduce((sum, row) => sum + row.height, 0);
  canvas.width = SIDE;
  canvas.height = Math.max(SIDE, height + 2 * MARGIN);
  pen.fillStyle = FILLS[style] ?? '';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.fillStyle = INKS[style] ?? '';
  let y = (canvas.height - height) / 2;
  for (const row of rows) {
    pen.font = row.font;
    pen.globalAlpha = row.opacity;
    pen.fillText(row.line, MARGIN, y + row.size * 1.1);
    y += row.height;
  }
  return new Promise((resolve, reject) =>
    canvas.toBlob((picture) => (picture ? resolve(picture) : reject(new Error())), 'image/png'),
  );
}

function download(picture: File): 'downloaded' {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(picture);
  link.download = picture.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  return 'downloaded';
}

/** Shares the card, or downloads it where pictures cannot be shared. A dialog that the learner closes is no failure. */
export async function shareCard(
  brand: string,
  title: string,
  text: string,
  translation: string,
  style: number,
  save: boolean,
): Promise<'downloaded' | 'shared'> {
  const card = await draw(brand, title, text, translation, style);
  const picture = new File([card], 'radio.png', { type: 'image/png' });
  if (save || !navigator.canShare?.({ files: [picture] })) return download(picture);
  await navigator.share({ files: [picture] }).catch((error: Error) => {
    // Without the browser's own message, which is not meant for learners.
    if (error.name !== 'AbortError') throw new Error();
  });
  return 'shared';
}
