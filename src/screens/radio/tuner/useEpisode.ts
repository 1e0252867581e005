import { useCallback, useEffect, useState } from 'react';
import { useCantoneseContentPreference } from '../../../core/cantonesePreference';
import { useUiLocale } from '../../../i18n/uiLocale';
import type { RadioEpisode } from '../../../platform/radioMedia';
import { fetchEpisode } from '../state/episodes';
import { useRadio } from '../state/radioStore';

interface Fetched {
  episode?: RadioEpisode;
  hasFailed: boolean;
  retry(): void;
}

/** The lesson of a programme. It is loaded when first shown, and again for another language or script. */
export function useEpisode(id: string | undefined): Fetched {
  const { locale } = useUiLocale();
  const preference = useCantoneseContentPreference();
  const episode = useRadio(({ episodes }) => episodes[id ?? '']);
  const [hasFailed, setFailed] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the lesson is written in them
  const fetch = useCallback(() => {
    setFailed(false);
    if (id) fetchEpisode(id).catch(() => setFailed(true));
  }, [id, locale, preference]);
  useEffect(fetch, [fetch]);
  return { episode, hasFailed: hasFailed && !episode, retry: fetch };
}
