import { Image, type ImageSourcePropType } from 'react-native';

/** Where an imported file lies in the app package; nothing for an empty place. The bundler gives a number for a file. */
export const builtInAddress = (file: string): string | undefined =>
  (file && Image.resolveAssetSource(file as unknown as ImageSourcePropType)?.uri) || undefined;

/** Makes sure that files can be had without a connection. The app package holds them all. */
export async function keepBuiltInFiles(_files: string[]): Promise<void> {}
