import { type ComponentProps, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

/** The browser does not shrink text: this one measures itself, and takes the scale that fits. */
export function FittingText({ style, minimumFontScale = 0.5, ...rest }: ComponentProps<typeof Text>) {
  const element = useRef<HTMLElement>(null);
  const [scale, setScale] = useState(1);
  const { fontSize = 14, lineHeight } = StyleSheet.flatten(style) ?? {};

  useLayoutEffect(() => {
    const node = element.current;
    if (!node) return;
    const measure = () => {
      const range = document.createRange();
      range.selectNodeContents(node);
      const { paddingLeft, paddingRight } = getComputedStyle(node);
      const padding = Number.parseFloat(paddingLeft) + Number.parseFloat(paddingRight);
      return {
        drawn: range.getBoundingClientRect().width,
        room: node.getBoundingClientRect().width - padding,
      };
    };
    const shrink = () => {
      const shown = node.style.fontSize;
      let fitting = 1;
      // Always from the full size: a box that is as wide as its text would never let a small one grow again. And more
      // than once, since glyphs do not shrink evenly.
      for (let tries = 0; tries < 3; tries += 1) {
        node.style.fontSize = `${fontSize * fitting}px`;
        const { drawn, room } = measure();
        // A box that is only as wide as its text leaves no pixel free, and must not shrink for that. Yet whatever
        // really reaches out, if only by the least part of a pixel, costs the last letters: dots take their place.
        if (drawn <= room + 0.01 || room <= 0) break;
        fitting = Math.max(minimumFontScale, ((room - 1) / drawn) * fitting);
      }
      node.style.fontSize = shown;
      setScale(fitting);
    };
    shrink();
    // Measured in another font it may have seemed to fit.
    if (document.fonts?.status === 'loading') void document.fonts.ready.then(shrink);
    const observer = new ResizeObserver(shrink);
    observer.observe(node);
    return () => observer.disconnect();
  });

  return (
    <Text
      ref={element as never}
      {...rest}
      style={[style, { fontSize: fontSize * scale, lineHeight: lineHeight && lineHeight * scale }]}
    />
  );
}
