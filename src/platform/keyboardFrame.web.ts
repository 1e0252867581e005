export function onKeyboardHeight(listener: (height: number) => void): () => void {
  const view = window.visualViewport;
  if (!view) return () => {};
  const tell = () => {
    const covered = window.innerHeight - view.height;
    listener(covered > 80 ? covered : 0);
  };
  view.addEventListener('resize', tell);
  return () => view.removeEventListener('resize', tell);
}

export function onKeyboardTop(listener: (top: number | null) => void): () => void {
  return onKeyboardHeight((height) => {
    const { offsetTop = 0 } = window.visualViewport ?? {};
    listener(height > 0 ? window.innerHeight - height + offsetTop : null);
  });
}
