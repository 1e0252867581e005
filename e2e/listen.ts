import type { Page } from '@playwright/test';

export interface Heard {
  text: string;
  /** The languages that its parts are marked with. */
  lang: string;
  /** Many screen readers pass over a region that comes together with its text. */
  isRegionNew: boolean;
}

/** From now on, notes what the page's live regions say. The function that it answers reads the notes. */
export async function listen(page: Page): Promise<() => Promise<Heard[]>> {
  const notes = await page.evaluateHandle(() => {
    const REGION = '[role=status], [role=alert], [aria-live]';
    const regionsIn = (part: ParentNode) => [...part.querySelectorAll(REGION)];
    const known = new Set(regionsIn(document));
    const notes: Heard[] = [];

    const textsOf = (node: Node): Text[] =>
      node instanceof Text ? [node] : [...node.childNodes].flatMap(textsOf);
    function note(region: Element, nodes: Node[]): void {
      const texts = nodes.flatMap(textsOf).filter((text) => text.data.trim() && text.isConnected);
      if (texts.length === 0) return;
      const langs = texts.map((text) => text.parentElement?.closest<HTMLElement>('[lang]')?.lang);
      notes.push({
        text: texts.map(({ data }) => data).join(' '),
        lang: [...new Set(langs)].join(' '),
        isRegionNew: !known.has(region),
      });
    }

    new MutationObserver((changes) => {
      const said = new Map<Element, Set<Node>>();
      const add = (region: Element, node: Node) =>
        said.set(region, (said.get(region) ?? new Set()).add(node));
      for (const { type, target, addedNodes } of changes) {
        const home = (target instanceof Element ? target : target.parentElement)?.closest(REGION);
        for (const node of type === 'characterData' ? [target] : addedNodes) {
          if (home) add(home, node);
          else if (node instanceof Element) {
            for (const region of node.matches(REGION) ? [node] : regionsIn(node)) add(region, region);
          }
        }
      }
      for (const [region, nodes] of said) note(region, [...nodes]);
      for (const region of regionsIn(document)) known.add(region);
    }).observe(document, { subtree: true, childList: true, characterData: true });
    return notes;
  });
  return () => notes.jsonValue();
}
