import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import beauty from '../../assets/scenario/beauty.jpg';
import food from '../../assets/scenario/food.jpg';
import home from '../../assets/scenario/home.jpg';
import kpop from '../../assets/scenario/kpop.jpg';
import life from '../../assets/scenario/life.jpg';
import social from '../../assets/scenario/social.jpg';
import travel from '../../assets/scenario/travel.jpg';
import work from '../../assets/scenario/work.jpg';
import { picture } from '../../platform/picture';

const PICTURES = new Map([
  ['kr.travel', travel],
  ['kr.life', life],
  ['kr.kpop', kpop],
  ['kr.work', work],
  ['kr.food', food],
  ['kr.social', social],
  ['kr.beauty', beauty],
  ['kr.home', home],
]);

/** The picture of a scenario theme. Only the Korean ones have one. */
export function scenarioArtworkSource(themeId: string): ImageSourcePropType | undefined {
  const file = PICTURES.get(themeId);
  return file === undefined ? undefined : picture(file);
}

/** A compact one stands within a card. */
export function ScenarioArtwork({ themeId, compact = false }: { themeId: string; compact?: boolean }) {
  const source = scenarioArtworkSource(themeId);
  if (!source) return null;
  return (
    <Image aria-hidden source={source} resizeMode="cover" style={compact ? styles.compact : styles.wide} />
  );
}

const SHAPE = 640 / 427;

const styles = StyleSheet.create({
  wide: { width: '100%', height: 'auto', aspectRatio: SHAPE, borderRadius: 18, marginBottom: 14 },
  compact: { width: 104, height: 104 / SHAPE, borderRadius: 12 },
});
