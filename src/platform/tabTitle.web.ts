let app = document.title;
let page: string | undefined;

const show = () => {
  document.title = page ? `${page} · ${app}` : app;
};

export function nameApp(name: string): void {
  app = name;
  show();
}

/** Whoever has several tabs open, or a list of those that were, finds the page by its name. */
export function namePage(name: string | undefined): void {
  page = name;
  show();
}
