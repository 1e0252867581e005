export interface BuiltInClip {
  /** Where the player finds it, in the app package or beside the page. */
  uri: string;
  /** The catalogue's code of the language that the clip speaks. */
  language: string;
}

type FindClip = (text: string) => BuiltInClip | null | Promise<BuiltInClip | null>;

let find: FindClip = () => null;

/** The clips belong to the guest's content, which puts its search in here; `text` comes with single blanks. */
export function setBuiltInClips(findClip: FindClip): void {
  find = findClip;
}

export async function builtInClip(text?: string | null): Promise<BuiltInClip | null> {
  const wanted = text?.trim().replace(/\s+/g, ' ');
  return wanted ? find(wanted) : null;
}
