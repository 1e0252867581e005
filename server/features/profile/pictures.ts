import { PRODUCTION_MEDIA_ORIGIN } from '../../../src/core/api/apiConfig';
import type { Call } from '../../call';
import { collection, save } from '../../records';
import { Refusal } from '../../refusal';

interface Picture {
  type: string;
  base64: string;
}

/** One a learner: the last that was sent. */
const pictures = collection<Picture>('pictures');

const TYPES = ['image/jpeg', 'image/png', 'image/webp'];
const LARGEST = 2_000_000;

/** Where a learner's own pictures stand. All learners are sent it. */
export const addressOfPictures = (learnerId: string) => `${PRODUCTION_MEDIA_ORIGIN}/pictures/${learnerId}/`;

export async function upload({ input, learner }: Call) {
  const { file } = input.members;
  if (!(file instanceof File) || !TYPES.includes(file.type))
    throw new Refusal(400, { zh: '请选择一张图片', en: 'Please choose a picture' });
  if (file.size > LARGEST)
    throw new Refusal(400, { zh: '图片不能超过 2 MB', en: 'The picture can’t be larger than 2 MB' });
  const base64 = Buffer.from(await file.arrayBuffer()).toString('base64');
  save(pictures.put(learner.id, { type: file.type, base64 }));
  // A new address each time: the old picture may be kept anywhere under the old one.
  return { url: `${addressOfPictures(learner.id)}${Date.now()}` };
}

export function pictureOf(learnerId: string): { type: string; bytes: Buffer } | undefined {
  const picture = pictures.get(learnerId);
  return picture && { type: picture.type, bytes: Buffer.from(picture.base64, 'base64') };
}
