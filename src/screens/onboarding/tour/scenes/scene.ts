import type { Timeline } from '../timeline';
import type { TourSample } from '../tourSample';

/** A scene draws the position of its loop, with words of the running edition. */
export interface SceneProps {
  sample: TourSample;
  p: Timeline;
}
