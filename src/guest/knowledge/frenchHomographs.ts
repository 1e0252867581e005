import { type Homograph, sense } from './homograph';

const WELL = sense('v', '（情况、身体）怎么样', 'to be (well or not)');

/** “Notre” and “quatre” end like infinitives. */
const INFINITIVE =
  '(?!(?:notre|votre|autre|quatre|encore|derrière|contre|hier|hiver|cher|premier|dernier|mer)(?!\\p{L}))\\p{Ll}+(?:er|ir|re)(?!\\p{L})';

export const FRENCH_HOMOGRAPHS: Homograph[] = [
  {
    token: 'été',
    after: /(?:l['’]|d['’]|\b(?:en|cet) )$/i,
    word: 'été',
    sense: sense('n', '夏天', 'summer'),
  },
  { token: /^[ld]'été$/i, word: 'été', sense: sense('n', '夏天', 'summer') },
  {
    token: 'personne',
    after: /(?:\bne |n['’])(?:(?! (?:pas|une|la|cette|chaque) )[^.!?])*$/i,
    word: 'personne',
    sense: sense('pron', '没有人', 'nobody'),
  },
  {
    token: 'personne',
    before: /^ n(?:e |['’])/,
    word: 'personne',
    sense: sense('pron', '没有人', 'nobody'),
  },
  {
    token: 'plus',
    after: /(?:\bne |n['’])(?:(?!(?<= )pas )[^.!?])*(?<! (?:le|la|les) )$/i,
    word: 'plus',
    sense: sense('adv', '不再', 'no longer'),
  },
  {
    token: 'lit',
    after: /\b(?:mon|ton|son|un|le|au|du|grand|petit) $/i,
    word: 'lit',
    sense: sense('n', '床', 'bed'),
  },
  {
    token: /^portes?$/i,
    after: /\b(?:il|elle|je|tu|on|qui) $/i,
    word: 'porter',
    sense: sense('v', '穿；戴；拿', 'to wear; to carry'),
  },
  {
    token: 'si',
    before: /^\s*(?:[!.,]|$)/,
    word: 'si',
    sense: sense('adv', '（反驳否定）不，是的', 'yes, after “not”'),
  },
  {
    token: 'français',
    after: /(?:^|[\s’])(?:suis|es|est|sommes|êtes|sont) $/i,
    word: 'français',
    sense: sense('adj', '法国人；法国的', 'French (person)'),
  },
  {
    token: /^(?:[jnt]['’])?arriv\p{L}+$/iu,
    before: new RegExp(`^(?: pas| plus| jamais| enfin)? à ${INFINITIVE}`, 'u'),
    word: 'arriver',
    sense: sense('v', '（arriver à + 动词）能做到', '(arriver à + verb) to manage to'),
  },
  {
    token: /^arriv\p{L}+$/iu,
    after: /(?:^|\s)(?:j['’])?y $/i,
    word: 'arriver',
    sense: sense('v', '（y arriver）做得到；到（那里）', '(y arriver) to manage; to get there'),
  },
  {
    token: 'le',
    before:
      /^ (?:(?:lun|mar|mercre|jeu|vendre|same)di|dimanche|week-end|matin|soir)(?! (?:\d|prochain|dernier|suivant))/,
    word: 'le',
    sense: sense('det', '每（星期几、天）', 'every (day of the week)'),
  },
  {
    token: /^d(?:u|es)$/,
    after:
      /(?:(?:^|\s)(?:l[ea]s?|une?|mon|ma|ton|ta|son|sa|cette|ce|au|près|loin|face|côté|droite|gauche|autour|centre) |l['’])(?:\p{L}+ )?$/iu,
    word: 'de',
    sense: sense('prep', '……的（de + 定冠词）', 'of the'),
  },
  {
    token: /^(?:vais|vas|va|allons|allez|vont)$/i,
    before: new RegExp(`^ (?:(?:pas|me|te|se|nous|vous|y|le|la|les|lui) |[mts]['’])*${INFINITIVE}`, 'u'),
    word: 'aller',
    sense: sense('v', '（aller + 动词）要；去（做）', '(aller + verb) going to'),
  },
  {
    token: /^(?:viens|vient|venons|venez|viennent)$/i,
    before: new RegExp(`^ (?:de |d['’])(?:(?:me|te|se|le|la|les) )?${INFINITIVE}`, 'u'),
    word: 'venir',
    sense: sense('v', '（venir de + 动词）刚刚', '(venir de + verb) to have just'),
  },
  {
    token: /^d(?:u|es)$/,
    after: /(?:^|\s)(?:re)?(?:vien|ven(?!d)|sor|parl|part(?!ag)|descend|ntr)\p{L}* $/iu,
    word: 'de',
    sense: sense('prep', '从……；……的（de + 定冠词）', 'from the; of the'),
  },
  { token: 'personnes', word: 'personne', sense: sense('n', '人', 'people') },
  {
    token: 'courses',
    after: /(?:^|\s)f(?:ai|er|on|ît)\p{L}* \p{L}+ $/iu,
    word: 'courses',
    sense: sense('n', '（faire les courses）买东西', '(faire les courses) shopping'),
  },
  {
    token: /^(?:vas|va|allez|vont)$/i,
    after: /(?:^|\s)comment $/i,
    word: 'aller',
    sense: WELL,
  },
  {
    token: /^(?:vais|vas|va|allons|allez|vont)$/i,
    before: /^ (?:très )?(?:bien|mieux|mal)(?!\p{L})/u,
    word: 'aller',
    sense: WELL,
  },
  {
    token: 'bois',
    after: /(?:^|\s)(?:(?<!je )le|du|un|en|de|ce) $/i,
    word: 'bois',
    sense: sense('n', '木头；树林', 'wood'),
  },
  {
    token: 'va',
    after: /(?:^|\s)ça (?:me|te|vous|lui) $/i,
    word: 'aller',
    sense: sense('v', '合适；可以', 'to suit'),
  },
  { token: /^Marie$/, word: 'Marie', sense: sense('n', '玛丽（人名）', 'a name') },
  { token: 'avions', after: /(?:^|\s)nous (?:n['’]|en |y )?$/i, word: 'avoir' },
  { token: 'avions', word: 'avion' },
  { token: 'cours', after: /(?:^|\s)(?:je|tu) $/i, word: 'courir' },
  { token: 'entre', after: /(?:^|\s)(?:il|elle|on|qui) $/i, word: 'entrer' },
  {
    token: 'partie',
    after: /(?:^|\s)(?:la|une|cette|première|deuxième|dernière|grande|fai\p{L}+) $/iu,
    word: 'partie',
    sense: sense('n', '部分', 'part'),
  },
  {
    token: 'vue',
    after: /(?:^|\s)(?:la|une|belle|avec) $/i,
    word: 'vue',
    sense: sense('n', '风景；视野', 'view'),
  },
  {
    token: 'sens',
    after: /(?:^|\s)(?:ce|le|un|du|de|bon|quel) $/i,
    word: 'sens',
    sense: sense('n', '意思；方向', 'meaning; direction'),
  },
  { token: 'neige', after: /(?:^|\s)(?:la|de|cette) $/i, word: 'neige', sense: sense('n', '雪', 'snow') },
];
