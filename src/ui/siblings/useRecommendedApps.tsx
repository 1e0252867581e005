import { type ReactNode, useState } from 'react';
import { RecommendedAppsSheet } from './RecommendedAppsSheet';
import { recommendedSiblings } from './recommendedApps';

interface RecommendedApps {
  /** Opens the sheet. Missing while no other edition is shown, and buttons that lead there are then hidden. */
  open?: () => void;
  /** For the page to place. */
  sheet: ReactNode;
}

export function useRecommendedApps(): RecommendedApps {
  const [isOpen, setOpen] = useState(false);
  if (recommendedSiblings().length === 0) return { sheet: null };
  return {
    open: () => setOpen(true),
    sheet: <RecommendedAppsSheet open={isOpen} onClose={() => setOpen(false)} />,
  };
}
