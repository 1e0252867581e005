/*
 * Lists the wallpapers of both modes, each with its picture and the three colours that go with it.
 * The store remembers only an id and turns it back into an entry through optionById, which falls
 * back to the first of the list. The order of a list therefore decides both the rotation and the
 * fallback.
 */
import type { ImageSourcePropType } from 'react-native';
import auroraLake from '../../assets/wallpapers/dark/aurora-lake.jpg';
import bambooFireflies from '../../assets/wallpapers/dark/bamboo-fireflies.jpg';
import desertStars from '../../assets/wallpapers/dark/desert-stars.jpg';
import moonLake from '../../assets/wallpapers/dark/moon-lake.jpg';
import moonfallCanyon from '../../assets/wallpapers/dark/moonfall-canyon.jpg';
import pineMoon from '../../assets/wallpapers/dark/pine-moon.jpg';
import rainCliffs from '../../assets/wallpapers/dark/rain-cliffs.jpg';
import starMeadow from '../../assets/wallpapers/dark/star-meadow.jpg';
import violetDusk from '../../assets/wallpapers/dark/violet-dusk.jpg';
import alpineCascade from '../../assets/wallpapers/light/alpine-cascade.jpg';
import bambooMist from '../../assets/wallpapers/light/bamboo-mist.jpg';
import cherryDawn from '../../assets/wallpapers/light/cherry-dawn.jpg';
import cloudHighlands from '../../assets/wallpapers/light/cloud-highlands.jpg';
import coastalGrass from '../../assets/wallpapers/light/coastal-grass.jpg';
import ginkgoValley from '../../assets/wallpapers/light/ginkgo-valley.jpg';
import lakeReeds from '../../assets/wallpapers/light/lake-reeds.jpg';
import meadowMorning from '../../assets/wallpapers/light/meadow-morning.jpg';
import snowPines from '../../assets/wallpapers/light/snow-pines.jpg';
import { picture } from '../../platform/picture';

/** The three colours that take the place of the theme's accent. */
export interface WallpaperPalette {
  accent: string;
  ink: string;
  /**
   * Also the colour that useStudyDesign washes the cards with, so it has to be '#' and six hex
   * digits; getStudyDesign ignores other forms.
   */
  soft: string;
}

export interface WallpaperOption {
  /**
   * Stored as the learner's choice and turned into the English title, 'bamboo-mist' becoming
   * "Bamboo mist". It must be unique within its list, because lookups stop at the first match.
   * After a renaming, a stored choice of the old id reads as the first picture.
   */
  id: string;
  /** In Chinese; `wallpaperTitle` answers the one to show. */
  title: string;
  source: ImageSourcePropType;
  palette: WallpaperPalette;
}

/**
 * All six parameters are strings, so the type checker does not notice two that are swapped; the
 * colours go in the order accent, ink, soft.
 */
const option = (
  id: string,
  title: string,
  file: string,
  accent: string,
  ink: string,
  soft: string,
): WallpaperOption => ({ id, title, source: picture(file), palette: { accent, ink, soft } });

/** In the order of the settings page and of the rotation. */
export const WALLPAPER_OPTIONS = {
  light: [
    option('meadow-morning', '晨雾草甸', meadowMorning, '#708780', '#4E655E', '#E8EFED'),
    option('cherry-dawn', '樱谷晨光', cherryDawn, '#9C6B72', '#6E464C', '#F3E7E8'),
    option('bamboo-mist', '竹径薄雾', bambooMist, '#6E8A67', '#49624A', '#E7EEE5'),
    option('lake-reeds', '湖畔芦影', lakeReeds, '#5F8290', '#3E5B67', '#E3EDF0'),
    option('snow-pines', '雪岭松风', snowPines, '#66788A', '#455465', '#E6EAF0'),
    option('coastal-grass', '晴海风草', coastalGrass, '#7E8A58', '#59633A', '#EDEFE2'),
    option('alpine-cascade', '晨光清瀑', alpineCascade, '#5E8E93', '#3E6266', '#E3EFF0'),
    option('ginkgo-valley', '银杏溪谷', ginkgoValley, '#9A8249', '#66572F', '#F2EDD9'),
    option('cloud-highlands', '云海青峦', cloudHighlands, '#72866A', '#4D604A', '#E8EEE5'),
  ],
  dark: [
    option('moon-lake', '月夜湖山', moonLake, '#8AA59C', '#A8C2B8', '#213936'),
    option('pine-moon', '月雾松林', pineMoon, '#7FA284', '#AECBB2', '#223526'),
    option('aurora-lake', '极光静湖', auroraLake, '#76A3A8', '#A9CBCE', '#1F3538'),
    option('rain-cliffs', '雨夜海崖', rainCliffs, '#7C93AC', '#ADC2D6', '#24303D'),
    option('star-meadow', '星野新月', starMeadow, '#8B92B4', '#B8BDD8', '#282C40'),
    option('bamboo-fireflies', '竹林萤火', bambooFireflies, '#93A96F', '#C0D0A0', '#2A331E'),
    option('desert-stars', '星河沙丘', desertStars, '#7487A8', '#AEBBD0', '#222B3B'),
    option('moonfall-canyon', '月瀑幽谷', moonfallCanyon, '#648492', '#A1BAC4', '#1D3037'),
    option('violet-dusk', '暮霭花原', violetDusk, '#7E769A', '#B5AFC8', '#28273A'),
  ],
};

/** The theme's own sage. */
export const DEFAULT_LIGHT_PALETTE: WallpaperPalette = {
  accent: '#708780',
  ink: '#4E655E',
  soft: '#E8EFED',
};
/**
 * The same colours as 'moon-lake', as the light ones equal those of 'meadow-morning'. They are
 * separate copies, so a change to one has to be made in the other as well.
 */
export const DEFAULT_DARK_PALETTE: WallpaperPalette = {
  accent: '#8AA59C',
  ink: '#A8C2B8',
  soft: '#213936',
};

/** The wallpaper of that name, or the first of its mode. */
export function optionById(isDark: boolean, id: string | null): WallpaperOption {
  const options = isDark ? WALLPAPER_OPTIONS.dark : WALLPAPER_OPTIONS.light;
  // Only the list of the mode is searched: 'cherry-dawn' asked for in dark mode gives 'moon-lake',
  // as does null. The entry itself is returned, not a copy, so repeated lookups give the same
  // object.
  return options.find((option) => option.id === id) ?? (options[0] as WallpaperOption);
}
