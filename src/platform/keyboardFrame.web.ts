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
