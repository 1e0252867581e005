import type { ImageSourcePropType } from 'react-native';

/** An imported picture file as an image takes it: the phone's bundler gives a number, the browser's an address. */
export const picture = (file: string) => file as unknown as ImageSourcePropType;
