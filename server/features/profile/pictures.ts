import { PRODUCTION_MEDIA_ORIGIN } from '../../../src/core/api/apiConfig';
import type { Call } from '../../call';
import { keepFile, type LearnerFile, readKept } from '../../learnerFiles';
import { collection, save } from '../../records';
import { Refusal } from '../../refusal';

/** One a learner: the last that was sent. */
const pictures = collection<LearnerFile>('pictures');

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
  const bytes = Buffer.from(await file.arrayBuffer());
  save(pictures.put(learner.id, keepFile(bytes, file.type)));
  // A new address each time: the old picture may be kept anywhere under the old one.
  return { url: `${addressOfPictures(learner.id)}${Date.now()}` };
}

export async function pictureOf(learnerId: string): Promise<{ type: string; bytes?: Buffer } | undefined> {
  const picture = pictures.get(learnerId);
  return picture && { type: picture.type, bytes: await readKept(picture) };
}
