import { type Homograph, sense } from '../homograph';

/** Nouns, adjectives and numbers. */
export const NOUNS: Homograph[] = [
  {
    token: 'autre',
    after: /(?:^|\s)l'$/i,
    before: 'jour|soir',
    sense: sense('adj', '（l’autre jour）前几天', '(l’autre jour) the other day'),
  },
  {
    token: 'beau',
    after: /(?:^|[\s'’])il (?:a |va )?f(?:ait|aisait|era|aire) (?:(?:pas|très|assez|si|toujours|plus) )*$/i,
    sense: sense('adj', '（天气）好；晴', '(of weather) fine'),
  },
  {
    token: 'bois',
    after: /(?:^|\s)(?:(?<!je )le|du|un|en|de|ce) $/i,
    sense: sense('n', '木头；树林', 'wood'),
  },
  {
    token: 'chinois',
    after: 'suis|es|est|sommes|êtes|sont',
    sense: sense('adj', '中国人；中国的', 'Chinese (person); Chinese'),
  },
  {
    token: /^Chinois(?:es?)?$/,
    after: /\S $/,
    word: 'chinois',
    sense: sense('n', '中国人', 'Chinese person'),
  },
  {
    token: 'courses',
    after: 'f(?:ai|er|on|ît)… …',
    sense: sense('n', '（faire les courses）买东西', '(faire les courses) shopping'),
  },
  { token: 'droit', after: 'les?|un|du|au|des', sense: sense('n', '权利；法律', 'right; law') },
  { token: 'droit', after: 'main|pied|bras|œil|côté', sense: sense('adj', '右边的', 'right') },
  {
    token: 'entrée',
    before: /^ (?:(?:est |était )?(?:gratuite|payante)|pour|coûte)/,
    sense: sense('n', '门票；入场', 'admission'),
  },
  { token: "l'été|d'été", word: 'été', sense: sense('n', '夏天', 'summer') },
  {
    token: 'français',
    after: 'suis|es|est|sommes|êtes|sont',
    sense: sense('adj', '法国人；法国的', 'French (person); French'),
  },
  {
    token: /^Français(?:es?)?$/,
    after: /\S $/,
    word: 'français',
    sense: sense('n', '法国人', 'French person'),
  },
  { token: 'goûter', after: 'du|le|un|au', sense: sense('n', '点心（下午）', 'afternoon snack') },
  { token: 'lit', after: /^$|\b(?:mon|ton|son|un|le|au|du|grand|petit) $/i, sense: sense('n', '床', 'bed') },
  { token: 'marche', after: 'la|une|chaque', sense: sense('n', '台阶；步行', 'step; walk') },
  { token: /^Marie$/, word: 'Marie', sense: sense('n', '玛丽（人名）', 'a name') },
  { token: 'neige', after: /^$|(?:^|\s)(?:la|de|cette) $/i, sense: sense('n', '雪', 'snow') },
  { token: 'part', after: 'une|la|grosse|petite|chaque', sense: sense('n', '一块；一份', 'piece; share') },
  {
    token: 'partie',
    after: 'la|une|cette|première|deuxième|dernière|grande|fai…',
    sense: sense('n', '部分', 'part'),
  },
  {
    token: /^perdue?s?$/,
    after: 'suis|es|est|sommes|êtes|sont',
    word: 'perdu',
    sense: sense('adj', '迷路了', 'lost'),
  },
  { token: 'personnes', word: 'personne', sense: sense('n', '人', 'people') },
  { token: 'sens', after: 'ce|le|un|du|de|bon|quel', sense: sense('n', '意思；方向', 'meaning; direction') },
  { token: 'son', after: 'le|du|un|au|ce', sense: sense('n', '声音', 'sound') },
  {
    token: 'verre',
    after: '(?:papier|plastique|carton) et le',
    sense: sense('n', '玻璃', 'glass (the material)'),
  },
  { token: 'vue', after: 'la|une|belle|avec', sense: sense('n', '风景；视野', 'view') },
];
