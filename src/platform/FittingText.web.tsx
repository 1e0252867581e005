import { type ComponentProps, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

interface Fit {
  scale: number;
  /** The width of the box when it was measured. */
  width: number;
}

function findFit(node: HTMLElement, fontSize: number, leastScale: number): Fit {
  const shown = node.style.fontSize;
  node.style.fontSize = `${fontSize}px`;
  const drawnAs = getComputedStyle(node);
  const padding = Number.parseFloat(drawnAs.paddingLeft) + Number.parseFloat(drawnAs.paddingRight);
  // What the browser adds to letters, for those who want them large, a narrow place may take back: cut off, a label is
  // harder to read than small.
  const least = leastScale / Math.max(1, Number.parseFloat(drawnAs.fontSize) / fontSize);
  const range = document.createRange();
  range.selectNodeContents(node);
  let scale = 1;
  // Always from the full size: a box that is as wide as its text would never let a small one grow again. And more
  // than once, since glyphs do not shrink evenly.
  for (let tries = 0; tries < 3; tries += 1) {
    node.style.fontSize = `${fontSize * scale}px`;
    const drawn = range.getBoundingClientRect().width;
    const room = node.getBoundingClientRect().width - padding;
    // A box that is only as wide as its text leaves no pixel free, and must not shrink for that. Yet whatever
    // really reaches out, if only by the least part of a pixel, costs the last letters: dots take their place.
    if (drawn <= room + 0.01 || room <= 0) break;
    scale = Math.max(least, ((room - 1) / drawn) * scale);
  }
  const { width } = node.getBoundingClientRect();
  node.style.fontSize = shown;
  return { scale, width };
}

/**
 * The browser does not shrink text: this one measures itself, and takes the scale that fits. With a least scale of 1 it
 * only gives back what the browser enlarged.
 */
export function FittingText({ style, minimumFontScale = 0.5, ...rest }: ComponentProps<typeof Text>) {
  const element = useRef<HTMLElement>(null);
  const measured = useRef({ look: '', width: 0 });
  const [scale, setScale] = useState(1);
  const flat = StyleSheet.flatten(style) ?? {};
  const { fontSize = 14 } = flat;

  function shrink(): void {
    if (!element.current) return;
    const found = findFit(element.current, fontSize, minimumFontScale);
    measured.current.width = found.width;
    setScale(found.scale);
  }
  const latest = useRef(shrink);

  // Measuring makes the browser lay out the whole page, so a text that is drawn again as it was is left alone.
  useLayoutEffect(() => {
    latest.current = shrink;
    const look = JSON.stringify([element.current?.textContent, flat, minimumFontScale]);
    if (look === measured.current.look) return;
    measured.current.look = look;
    shrink();
  });

  useLayoutEffect(() => {
    const node = element.current;
    if (!node) return;
    // Measured in another font it may have seemed to fit.
    if (document.fonts?.status === 'loading') void document.fonts.ready.then(() => latest.current());
    const observer = new ResizeObserver(() => {
      if (node.getBoundingClientRect().width !== measured.current.width) latest.current();
    });
    observer.observe(node);
    return () => observer.disconnect();
  }, []);

  return (
    <Text
      ref={element as never}
      {...rest}
      // The line is a share of the letters, and shrinks along.
      style={[style, { fontSize: fontSize * scale }]}
    />
  );
}
