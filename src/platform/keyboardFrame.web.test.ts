import { afterEach, expect, test, vi } from 'vitest';
import { onKeyboardFrame } from './keyboardFrame.web';

afterEach(() => vi.unstubAllGlobals());

test.each([
  ['a keyboard', { height: 500, offsetTop: 20, scale: 1 }, { top: 520, bottom: 800 }],
  ['two fingers that zoom in', { height: 400, offsetTop: 100, scale: 2 }, null],
  ['a keyboard on a page zoomed in', { height: 250, offsetTop: 100, scale: 2 }, { top: 350, bottom: 800 }],
])('%s: the page learns what is covered', (_, view, frame) => {
  const tell = vi.fn();
  const visualViewport = Object.assign(new EventTarget(), view);
  vi.stubGlobal('window', { innerHeight: 800, visualViewport });
  onKeyboardFrame(tell);
  expect(tell).toHaveBeenCalledExactlyOnceWith(frame);
});
