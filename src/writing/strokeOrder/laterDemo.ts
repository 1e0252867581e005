import { laterPart } from '../../ui/laterPart';

// Loaded later, so that the pad does not wait for them.
export const StrokeOrderTopBar = laterPart(
  async () => (await import('./StrokeOrderTopBar')).StrokeOrderTopBar,
);
export const StrokeOrderPanel = laterPart(async () => (await import('./StrokeOrderPanel')).StrokeOrderPanel);
export const StrokeOrderToolbar = laterPart(
  async () => (await import('./StrokeOrderToolbar')).StrokeOrderToolbar,
);
export const WritingGuideSheet = laterPart(
  async () => (await import('./WritingGuideSheet')).WritingGuideSheet,
);
