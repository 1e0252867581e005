export interface LocalFile {
  /** Where the file lies on this device. */
  uri: string;
  name: string;
  /** Its content type, where the system does not know it. */
  type: string;
}

/** Puts a file into an upload. React Native reads it from its address when the form is sent. */
export async function appendFile(form: FormData, field: string, file: LocalFile): Promise<void> {
  const uri = /^(file|content):/.test(file.uri) ? file.uri : `file://${file.uri}`;
  form.append(field, { ...file, uri } as unknown as Blob);
}
