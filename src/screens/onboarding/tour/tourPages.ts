/*
 * Lists the pages of the tour, each with its scene, the timing of its loop and the message keys
 * for its texts. Positions are parts of a hundred and not milliseconds, so they keep their place
 * when a loop is made longer or shorter. In an even loop of 7000 ms, position 62 falls at 4340 ms.
 */
import type { ComponentType } from 'react';
import type { MessageKey } from '../../../i18n/messages';
import { AcademyDemo } from './scenes/AcademyDemo';
import { LearnDemo } from './scenes/LearnDemo';
import { PullDemo } from './scenes/PullDemo';
import { RecallDemo } from './scenes/RecallDemo';
import type { SceneProps } from './scenes/scene';

export interface TourPage {
  Scene: ComponentType<SceneProps>;
  /** The length of its loop in milliseconds. */
  loop: number;
  /** The position that shows most, for learners who want no movement. */
  stillAt: number;
  /** The positions at which the second and the third chip light up. */
  litAt: readonly number[];
  title: MessageKey;
  body: MessageKey;
  /**
   * One more than there are positions in `litAt`, since the first chip has no threshold: three
   * chips go with two positions, and two chips with one.
   */
  chips: readonly MessageKey[];
}

export const PAGES: readonly TourPage[] = [
  {
    Scene: LearnDemo,
    loop: 7000,
    stillAt: 62,
    litAt: [49, 62],
    title: 'onboarding.tour.f1.title',
    body: 'onboarding.tour.f1.body',
    chips: ['onboarding.tour.f1.c1', 'onboarding.tour.f1.c2', 'onboarding.tour.f1.c3'],
  },
  {
    Scene: RecallDemo,
    loop: 9000,
    stillAt: 60,
    litAt: [44, 63],
    title: 'onboarding.tour.f2.title',
    body: 'onboarding.tour.f2.body',
    chips: ['onboarding.tour.f2.c1', 'onboarding.tour.f2.c2', 'onboarding.tour.f2.c3'],
  },
  {
    Scene: PullDemo,
    loop: 6000,
    stillAt: 60,
    litAt: [40],
    title: 'onboarding.tour.f3.title',
    body: 'onboarding.tour.f3.body',
    chips: ['onboarding.tour.f3.c1', 'onboarding.tour.f3.c2'],
  },
  {
    Scene: AcademyDemo,
    loop: 9000,
    stillAt: 90,
    litAt: [18],
    title: 'onboarding.tour.f4.title',
    body: 'onboarding.tour.f4.body',
    chips: ['onboarding.tour.f4.c1', 'onboarding.tour.f4.c2'],
  },
];
