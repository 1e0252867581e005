import { hostModule } from './hostModule';

export interface PickedImage {
  uri: string;
  name?: string;
  type?: string;
}

export interface ImagePicker {
  /** One photo of the library, scaled to fit 1024 by 1024; null when none was chosen. Rejects in the picker's own words, if it has any. */
  pickPhoto(): Promise<PickedImage | null>;
}

interface Choice {
  errorMessage?: string;
  assets?: { uri?: string; fileName?: string; type?: string }[];
}

interface HostPicker {
  launchImageLibrary(options: object, answer: (choice: Choice) => void): void;
}

/**
 * Options that ask for nothing are listed too: the module reads each of them, and ends the app when one has no value.
 */
const OPTIONS = {
  mediaType: 'photo',
  restrictMimeTypes: [],
  selectionLimit: 1,
  maxWidth: 1024,
  maxHeight: 1024,
  quality: 0.8,
  includeBase64: false,
  includeExtra: false,
  saveToPhotos: false,
  cameraType: 'back',
  videoQuality: 'high',
  durationLimit: 0,
  assetRepresentationMode: 'auto',
};

export function imagePicker(): ImagePicker | null {
  const host = hostModule<HostPicker>('ImagePicker');
  if (!host) return null;
  return {
    async pickPhoto() {
      const { assets, errorMessage } = await new Promise<Choice>((answer) =>
        host.launchImageLibrary(OPTIONS, answer),
      );
      const [photo] = assets ?? [];
      if (photo?.uri) return { uri: photo.uri, name: photo.fileName, type: photo.type };
      if (errorMessage) throw new Error(errorMessage);
      return null;
    },
  };
}
