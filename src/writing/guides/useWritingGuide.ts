import { useEffect, useState } from 'react';
import type { GuideStroke } from './guideStroke';
import { loadWritingGuideFor, writingGuideFor } from './writingGuide';

/** The guide for the text that is shown now: the built-in one at once, the device's best when it has come. */
export function useWritingGuide(text: string, language = ''): GuideStroke[] {
  const wanted = `${language} ${text}`;
  const [guide, setGuide] = useState(() => ({ wanted, strokes: writingGuideFor(text, language) }));
  let { strokes } = guide;
  if (guide.wanted !== wanted) {
    strokes = writingGuideFor(text, language);
    setGuide({ wanted, strokes });
  }
  useEffect(() => {
    let current = true;
    loadWritingGuideFor(text, language).then(
      (loaded) => current && setGuide({ wanted, strokes: loaded }),
      () => undefined,
    );
    return () => {
      current = false;
    };
  }, [text, language, wanted]);
  return strokes;
}
