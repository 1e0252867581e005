/** A page has no keyboard events; what shrinks its visible part by more than this is the keyboard. */
const SMALLEST = 80;

export function onKeyboardTop(listener: (top: number | null) => void): () => void {
  const view = window.visualViewport;
  if (!view) return () => {};
  const tell = () => {
    const isUp = window.innerHeight - view.height > SMALLEST;
    listener(isUp ? view.height + view.offsetTop : null);
  };
  view.addEventListener('resize', tell);
  return () => view.removeEventListener('resize', tell);
}
