export interface PenStroke {
  commands: { t: 'm' | 'l' | 'c'; p: number[] }[];
}

/** A stroke of the files in data/strokes: its start, then curves of three points each, in thousandths of the cell. */
export function penStroke(numbers: number[]): PenStroke {
  const points = numbers.map((value) => value / 1000);
  const commands: PenStroke['commands'] = [{ t: 'm', p: points.slice(0, 2) }];
  for (let i = 2; i < points.length; i += 6) commands.push({ t: 'c', p: points.slice(i, i + 6) });
  return { commands };
}
