import type { ScreenLoaders } from '../../core/screenLoaders';

// A line a route: Flip: () => import('./FlipScreen').then((file) => file.FlipScreen),
export const screens: ScreenLoaders = {
  async StudyHome() {
    const [{ StudySessionScreen }] = await Promise.all([
      import('./StudySessionScreen'),
      import('./loadStudyDay').then(({ loadStudyDay }) => loadStudyDay()),
    ]);
    return StudySessionScreen;
  },
};
