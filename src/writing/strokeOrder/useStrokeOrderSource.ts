import { useEffect, useState } from 'react';
import { within } from '../../core/within';
import { fetchLater } from '../../ui/laterPart';
import type { StrokeOrderSource } from './strokeOrderSource';

const PATIENCE_MS = 8000;

const fetchCode = () => import('./loadStrokeOrderSource');
fetchLater(fetchCode);

async function load(text: string, language: string): Promise<StrokeOrderSource | null> {
  const { loadStrokeOrderSource } = await fetchCode();
  return loadStrokeOrderSource(text, language);
}

/**
 * How the text is written: undefined until it is loaded, null when it is unknown or cannot be loaded. Nothing is loaded
 * before it is wanted.
 */
export function useStrokeOrderSource(
  text: string,
  language: string,
  wanted: boolean,
): StrokeOrderSource | null | undefined {
  const key = `${language.toLowerCase()}|${text}`;
  const [answer, setAnswer] = useState<{ key: string; source: StrokeOrderSource | null }>();
  useEffect(() => {
    if (!wanted) return;
    let current = true;
    const take = (source: StrokeOrderSource | null = null) => {
      if (current) setAnswer({ key, source });
    };
    within(PATIENCE_MS, load(text, language)).then(take, () => take());
    return () => {
      current = false;
      // Keeps no failure, because the connection may be better at the next try.
      setAnswer((last) => (last?.source ? last : undefined));
    };
  }, [key, text, language, wanted]);
  return answer?.key === key ? answer.source : undefined;
}
