import { RecommendedAppsIconStack } from '../../../ui/siblings/RecommendedAppsIconStack';

/** What stands at the end of the row that leads to the other editions. */
export const RecommendedAppsMenuPreview = () => <RecommendedAppsIconStack size={22} dotSize={7} />;
