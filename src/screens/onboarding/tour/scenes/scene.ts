import type { Timeline } from '../timeline';
import type { TourSample } from '../tourSample';

/** A scene is a picture of the loop's position, with words of the running edition. */
export interface SceneProps {
  sample: TourSample;
  p: Timeline;
}
