/** The text of a file. A phone's files cannot read themselves, so this uses a FileReader, which both platforms have. */
export const readBlobText = (file: Blob): Promise<string> =>
  new Promise((resolve) => {
    const reader = new FileReader();
    reader.onload = () => resolve(typeof reader.result === 'string' ? reader.result : '');
    reader.onerror = () => resolve('');
    reader.readAsText(file);
  });
