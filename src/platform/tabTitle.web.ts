let app = document.title;
let page: string | undefined;

const show = () => {
  document.title = page ? `${page} · ${app}` : app;
};

export function nameApp(name: string): void {
  app = name;
  show();
}

/** The page's name in the tab's title, by which it is found among several tabs or in the history. */
export function namePage(name: string | undefined): void {
  page = name;
  show();
}
