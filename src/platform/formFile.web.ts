import type { LocalFile } from './formFile';

/** A page's file is a piece of memory that knows its own content type. */
export async function appendFile(
  form: FormData,
  field: string,
  { uri, name, type }: LocalFile,
): Promise<void> {
  const content = await (await fetch(uri)).blob();
  form.append(field, content.type ? content : new Blob([content], { type }), name);
}
