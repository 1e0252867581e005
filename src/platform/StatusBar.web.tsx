import { useEffect } from 'react';
import { pageStorage } from './pageStorage.web';

interface Props {
  isDark: boolean;
  background: string;
}

/** The browser paints its bar, the scroll bars and what shows beyond the page's edge in the page's colours. */
export function StatusBar({ isDark, background }: Props) {
  useEffect(() => {
    document.querySelector('meta[name="theme-color"]')?.setAttribute('content', background);
    document.documentElement.style.colorScheme = isDark ? 'dark' : 'light';
    document.body.style.background = background;
    try {
      // The next start has it before any code.
      pageStorage.setItem('page-background', background);
    } catch {
      // Without room the page begins in the colour of the device.
    }
  }, [isDark, background]);
  return null;
}
