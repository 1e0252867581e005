import { createRoot } from 'react-dom/client';
import { View } from 'react-native';
import { activateAppVariant } from '../../src/core/edition';
import { UiLocaleProvider } from '../../src/i18n/uiLocale';
import { WordList } from '../../src/screens/radio/player/WordList';
import { setRadio } from '../../src/screens/radio/state/radioStore';
import { ThemeProvider } from '../../src/ui/theme/ThemeProvider';

activateAppVariant('korean');

const scrub = { current: null };

/** Puts so many words on the tape, and the list back to its top. */
function fill(count: number): void {
  const queue = Array.from({ length: count }, (_, at) => ({
    id: `word-${at}`,
    term: `단어 ${at + 1}`,
    reading: '',
    meaning: `单词 ${at + 1}`,
    source: 'today' as const,
  }));
  setRadio({ queue, index: 0 });
  const list = scroller();
  if (list) list.scrollTop = 0;
}

const scroller = () =>
  [...document.querySelectorAll<HTMLElement>('#root *')].find(
    (part) => part.scrollHeight > part.clientHeight + 100 && getComputedStyle(part).overflowY === 'auto',
  );

/**
 * Down by 900 points. Further on the short list would have no more rows to get ready, and less to do for that alone.
 * Answers how far it came.
 */
async function scroll(): Promise<number> {
  const list = scroller();
  if (!list) return 0;
  for (let frame = 0; frame < 45; frame++) {
    list.scrollTop += 20;
    await new Promise(requestAnimationFrame);
  }
  return list.scrollTop;
}

Object.assign(globalThis, { fill, scroll });

const root = document.getElementById('root');
if (root) {
  createRoot(root).render(
    <UiLocaleProvider>
      <ThemeProvider>
        <View style={{ flex: 1, height: 480 }}>
          <WordList scrubHandle={scrub} />
        </View>
      </ThemeProvider>
    </UiLocaleProvider>,
  );
}
