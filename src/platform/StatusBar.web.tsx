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
      // Lets the next start use the colour before any code is loaded.
      pageStorage.setItem('page-background', background);
    } catch {
      // Without room to store it, the next start begins in the device's colour.
    }
  }, [isDark, background]);
  return null;
}
