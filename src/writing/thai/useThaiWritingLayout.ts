import { useEffect, useState } from 'react';
import { loadThaiWritingLayout, peekThaiWritingLayout, type ThaiWritingLayout } from './thaiWritingLayout';

/** The text as it is set: undefined until that is known, null when this device cannot set it. */
export function useThaiWritingLayout(text: string): ThaiWritingLayout | null | undefined {
  const [answer, setAnswer] = useState<{ text: string; layout: ThaiWritingLayout | null }>();
  useEffect(() => {
    let current = true;
    const take = (layout: ThaiWritingLayout | null) => {
      if (current) setAnswer({ text, layout });
    };
    loadThaiWritingLayout(text).then(take, () => take(null));
    return () => {
      current = false;
    };
  }, [text]);
  return answer?.text === text ? answer.layout : peekThaiWritingLayout(text);
}
