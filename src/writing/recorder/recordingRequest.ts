import * as v from 'valibot';
import { recordingsApi } from '../../core/endpoints/recordingsApi';
import { recordingsOfWord, recordingWall } from '../../core/records/recording';
import { answered, type RecordingErrorKey } from './recordingErrors';

/** What each request has to answer. Of a deleted take there is nothing to tell. */
const ANSWERS = {
  wall: recordingWall,
  'by-word': recordingsOfWord,
  star: v.nonNullish(v.unknown()),
  delete: v.unknown(),
};
type Action = keyof typeof ANSWERS;
type Answer<One extends Action> = v.InferOutput<(typeof ANSWERS)[One]>;

/** Asks for the learner's takes, or changes one. A refusal is an error that carries the text to show. */
export async function recordingRequest<One extends Action>(
  action: One,
  body: object = {},
  fallback?: RecordingErrorKey,
): Promise<Answer<One>> {
  const shape = ANSWERS[action] as v.GenericSchema<unknown, Answer<One>>;
  return answered(await recordingsApi.request(action, body), shape, fallback);
}
