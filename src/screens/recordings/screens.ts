import type { ScreenLoaders } from '../../core/screenLoaders';

export const screens: ScreenLoaders = {
  RecordingWall: () => import('./RecordingWallScreen').then((file) => file.RecordingWallScreen),
  RecordingDetail: () => import('./RecordingDetailScreen').then((file) => file.RecordingDetailScreen),
};
