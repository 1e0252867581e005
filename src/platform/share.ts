import { Share } from 'react-native';

export async function shareText(title: string, text: string, _fileName: string): Promise<void> {
  await Share.share({ title, message: text });
}
