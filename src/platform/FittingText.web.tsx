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
    const shrink = () => {
      const range = document.createRange();
      range.selectNodeContents(node);
      const drawn = range.getBoundingClientRect().width;
      const { paddingLeft, paddingRight } = getComputedStyle(node);
      const room =
        node.getBoundingClientRect().width - Number.parseFloat(paddingLeft) - Number.parseFloat(paddingRight);
      if (drawn <= 0 || room <= 0) return;
      const fitting = Math.min(1, Math.max(minimumFontScale, ((room - 1) / drawn) * scale));
      // A box that is only as wide as its text leaves no pixel free, and must not shrink for that.
      const overflows = drawn > room + 0.5;
      // Glyphs do not grow evenly with their size: it shrinks for any overflow, but grows only for a real gain.
      setScale((held) => ((overflows && fitting < held) || fitting > held + 0.03 ? fitting : held));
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
