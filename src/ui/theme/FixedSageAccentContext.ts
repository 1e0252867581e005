import { createScreenContext } from '../layers/createScreenContext';

/** True in a part of a screen that keeps the theme's own sage whatever the wallpaper. */
export const FixedSageAccentContext = createScreenContext(false);
