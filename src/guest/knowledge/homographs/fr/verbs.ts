/*
 * Lists rules that tie French verb forms to a dictionary verb and, where given, a sense chosen
 * from the words around them. An after regex ends in $ and so reads the text just left of the
 * token, while a before regex typically opens with ^ and reads the text just right of it. Plain
 * strings leave out those anchors and the joining spaces, so a string changed into a regex needs
 * them written in. Narrow entries stand ahead of wider ones: “avions” after “nous” is avoir, and
 * the bare “avions” below it is the plane. INFINITIVE is spliced in as regex source when the
 * module loads.
 */
import { type Homograph, sense } from '../homograph';
import { INFINITIVE } from './neighbors';

/**
 * Two aller entries share this sense and reach it from opposite sides. “Comment vas-tu” is known
 * by the word on the left, and “je vais très bien” by the words on the right, where “très ” may be
 * left out. Between the two stands the clothes entry, which also takes bien or mal on the right
 * but asks for me, te, lui, vous or leur on the left. “Cette robe te va bien” therefore fits both
 * the clothes entry and the wider bien entry, so keep the clothes entry ahead of the wider one
 * when adding or sorting rules.
 */
const WELL = sense('v', '（情况、身体）怎么样', 'to be (well or not)');
/**
 * Two être entries use this for the helping verb. The first needs a listed participle on the
 * right: in “je suis déjà partie” the loop takes “déjà ”, then “parti” and “e” fit. The second
 * takes looser endings but needs a reflexive pronoun on the left: “levé” is not on the list, yet
 * “je me suis levé” fits through “me ” and the final é. “Elle est fermée” fits neither, so être
 * keeps its plain meaning there. The closing (?!\p{L}) stops “parti” from matching inside
 * “particulier”. Avoir works the other way round: HAVE is tested left of the participle, and the
 * participle gets the sense.
 */
const PAST = sense('part', '助动词（构成过去时）', '(makes the past tense)');

/** “J’ai ouvert” did it, “c’est ouvert” is so. */
const HAVE = /(?:^|[\s'’])(?:ai|as|a|avons|avez|ont|avait) (?:pas |déjà |bien )?$/i;

/** Verbs, helping ones too. */
export const VERBS: Homograph[] = [
  // “Je m’appelle” gives a name, and “je t’appelle” is a call.
  {
    token: 'appel…',
    after: /(?:\bje m['’]|\btu t['’]|\bs['’]|\bnous nous |\bvous vous |\bcomment (?:vous |t['’]))$/i,
    word: 'appeler',
    sense: sense('v', '（s’appeler）叫（什么名字）', '(s’appeler) to have the name'),
  },
  {
    token: 'vais|vas|va|allons|allez|vont',
    before: new RegExp(
      `^ (?:(?:pas|bientôt|peut-être|encore|vite|aussi|me|te|se|nous|vous|y|le|la|les|lui) |[mts]['’])*${INFINITIVE}`,
      'u',
    ),
    word: 'aller',
    sense: sense('v', '（aller + 动词）要；去（做）', '(aller + verb) going to'),
  },
  { token: 'vas|va|allez|vont', after: 'comment', word: 'aller', sense: WELL },
  // “Comment te va-t-il” aside, clothes suit somebody: cette robe te va bien.
  {
    token: /^vont?$|^va$/i,
    after: /(?<!(?:^|\s)comment )(?:^|\s)(?:me|te|lui|vous|leur) $/i,
    before: '(?:très |vraiment )?(?:bien|mal|à merveille)',
    word: 'aller',
    sense: sense('v', '合适；合身', 'to suit'),
  },
  {
    token: 'vais|vas|va|allons|allez|vont',
    before: '(?:très )?(?:bien|mieux|mal)',
    word: 'aller',
    sense: WELL,
  },
  { token: 'va', after: 'ça (?:me|te|vous|lui)', word: 'aller', sense: sense('v', '合适；可以', 'to suit') },
  {
    token: 'va|vas|allez|aller',
    before: 'tout droit|à pied',
    word: 'aller',
    sense: sense('v', '走；去', 'to go'),
  },
  {
    token: 'chercher',
    after:
      /(?:^|\s)(?:vais|vas?|allons|allez|vont|aller|viens|vient|venir) (?:à la \p{Ll}+ |au \p{Ll}+ )?$/iu,
    word: 'aller chercher',
    sense: sense('v', '（aller chercher）去取；去接', '(aller chercher) to fetch; to pick up'),
  },
  {
    token: "(?:[jnt]')?arriv…",
    before: new RegExp(`^(?: pas| plus| jamais| enfin)? à ${INFINITIVE}`, 'u'),
    word: 'arriver',
    sense: sense('v', '（arriver à + 动词）能做到', '(arriver à + verb) to manage to'),
  },
  {
    token: 'arriv…',
    after: "(?:j')?y",
    word: 'arriver',
    sense: sense('v', '（y arriver）做得到；到（那里）', '(y arriver) to manage; to get there'),
  },
  {
    token: 'attend…',
    before: 'un bébé|un enfant|des jumeaux',
    word: 'attendre',
    sense: sense('v', '怀着（孩子）', 'to be expecting (a baby)'),
  },
  {
    token: "(?:j')?ai|as|avons|avez|ont|avoir|avais|avait|avaient",
    before:
      '(?:(?:pas|plus|très|trop|si|encore|toujours|un peu) )*(?:faim|soif|froid|chaud|sommeil|peur|honte)',
    word: 'avoir',
    sense: sense('v', '觉得（饿、渴、冷……）', 'to be; to feel (hungry, thirsty, cold …)'),
  },
  {
    token: "(?:j')?ai|as|avons|avez|ont|avais|avait",
    before: /^ (?:(?:pas|plus|toujours|vraiment) )?besoin d/,
    word: 'avoir',
    sense: sense('v', '（avoir besoin de）需要', '(avoir besoin de) to need'),
  },
  {
    token: "(?:j')?ai|as|avons|avez|ont|avais|avait",
    before: /^ (?:(?:pas|plus|très|vraiment) )?envie d/,
    word: 'avoir',
    sense: sense('v', '（avoir envie de）想（做）；想要', '(avoir envie de) to feel like'),
  },
  {
    token: "(?:j')?ai|as|avons|avez|ont|avais|avait",
    after: /(?<!(?:^|\s)y )$/i,
    before: /^ (?:déjà |seulement )?\S+(?: et \S+)? ans(?!\p{L})/u,
    word: 'avoir',
    sense: sense('v', '有（……岁）', 'to be (… years old)'),
  },
  { token: 'avions', after: /(?:^|\s)nous (?:n['’]|en |y )?$/i, word: 'avoir' },
  { token: 'avions', word: 'avion' },
  { token: 'cours', after: 'je|tu', word: 'courir' },
  { token: 'devri?(?:ais|ait|ez|ons|aient)', word: 'devoir', sense: sense('v', '应该', 'should') },
  { token: 'entre', after: 'il|elle|on|qui', word: 'entrer' },
  {
    token: 'été',
    after:
      '(?:ai|as|a|avons|avez|ont|avais|avait|avaient|aurait|avoir)(?: (?:pas|déjà|toujours|jamais|souvent|très|bien))?',
    word: 'être',
    sense: sense('v', '是；在（过去）', 'been'),
  },

  {
    token: 'suis|es|est|sommes|êtes|sont',
    before:
      /^ (?:(?:pas|déjà|jamais|bien|encore|vite|enfin|tous) )*(?:all|arriv|entr|rentr|mont|tomb|rest|retourn|n)ée?s?(?!\p{L})|^ (?:(?:pas|déjà|jamais|bien|encore|vite|enfin|tous) )*(?:parti|sorti|venu|revenu|devenu|descendu)e?s?(?!\p{L})/u,
    word: 'être',
    sense: PAST,
  },
  {
    token: 'suis|es|est|sommes|êtes|sont',
    after: /(?:^|[\s'’])(?:se |me |te |nous nous |vous vous |[mts]['’])$/i,
    before: /^ (?:(?:pas|déjà|jamais|bien|encore|vite|enfin|tous) )*\p{Ll}+(?:é|i[st]?|u)e?s?(?!\p{L})/u,
    word: 'être',
    sense: PAST,
  },
  {
    token: 'f(?:ais|ait|aites)',
    before: /^ (?:du (?:trente|quarante|\d)|quelle taille)/,
    word: 'faire',
    sense: sense('v', '穿（尺码）', 'to take (a size)'),
  },
  {
    token: 'f(?:ais|ait|aites|aire|ont)',
    before:
      '(?:d’abord |bien |encore )?(?:rire|pleurer|attendre|bouillir|cuire|chauffer|fondre|dorer|mijoter|tomber|entrer|voir|penser|réparer)',
    word: 'faire',
    sense: sense('v', '使；让（做什么）', 'to make (somebody laugh, something boil)'),
  },
  {
    token: 'f(?:ais|ait|aites|aire|ont)',
    before: '(?:[mts]a|[mts]es|la|les|nos) (?:valises?|bagages|chambre)',
    word: 'faire',
    sense: sense('v', '收拾', 'to pack; to tidy'),
  },
  {
    token: 'ferm…',
    before: /^ (?:[^.,!?]* )?à clé(?!\p{L})/u,
    word: 'fermer',
    sense: sense('v', '（fermer à clé）锁上', '(fermer à clé) to lock'),
  },
  { token: /^fermée?s?$/, after: HAVE, word: 'fermer', sense: sense('v', '关上了', 'closed') },
  // “Il est monté” went up by himself.
  {
    token: /^montée?s?$/,
    after: /(?:^|\s)(?:l[ae]s? |l['’])(?:ai|as|a|avons|avez|ont) (?:tous |toutes |déjà )?$/i,
    word: 'monter',
    sense: sense('v', '拿上去；搬上去', 'to take up; to carry up'),
  },
  { token: /^ouverte?s?$/, after: HAVE, word: 'ouvrir', sense: sense('v', '打开了', 'opened') },
  {
    token: 'plu',
    after: /(?:^|\s)(?:il|n['’]) ?a (?:pas |beaucoup |encore )?$/i,
    word: 'pleuvoir',
    sense: sense('v', '下雨了', 'rained'),
  },
  { token: 'poêle', before: /^ (?:d['’]abord|les) /, word: 'poêler', sense: sense('v', '煎', 'to fry') },
  {
    token: 'porte|portes',
    after: 'il|elle|je|tu|on|qui|ne',
    word: 'porter',
    sense: sense('v', '穿；戴；拿', 'to wear; to carry'),
  },
  {
    token: 'porte|portes',
    after: /(?<!(?:^|\s)(?:l[ae]s?|une?|des|cette|ces|[mts]a|[mts]es|votre|notre|chaque|de) )(?<=\S )$/i,
    before: 'une?|des|ses|son|sa|toujours|souvent',
    word: 'porter',
    sense: sense('v', '穿；戴；拿', 'to wear; to carry'),
  },
  {
    token: 'pren(?:d|ds|dre|ez|ons|nent)',
    before: /^ (?:un|ce|le|des|mes|ces|vos|deux) (?:médicaments?|comprimés?|cachets?)/,
    word: 'prendre',
    sense: sense('v', '吃（药）', 'to take (medicine)'),
  },
  {
    token: 'pren(?:d|ds|dre|ez|ons|nent)',
    before: "(?:la |l'|le |cette )(?:première |deuxième |petite )?(?:rue|escalier|route|chemin|sortie)",
    word: 'prendre',
    sense: sense('v', '走（哪条路）', 'to take (a road)'),
  },
  {
    token: 'pren(?:d|ds|dre|ez|ons|nent)',
    before: /^ (?:en photo|une photo|des photos)/,
    word: 'prendre',
    sense: sense('v', '拍（照）', 'to take (a photo)'),
  },
  {
    token: /^ren(?:dre|ds?|dez|du)$/,
    before: /^ (?:un (?:petit |grand )?|ce )service/,
    word: 'rendre service',
    sense: sense('v', '（rendre service）帮忙', '(rendre service) to do a favor'),
  },
  {
    token: 'reste',
    after: /(?:^|\s)il (?:n['’]en |m['’]en |(?:me|te|lui|nous|vous|leur|ne|en) )$/iu,
    word: 'rester',
    sense: sense('v', '剩下', 'to be left'),
  },
  {
    token: 'sais|sait|savez|savons|savent|savoir',
    before: new RegExp(`^ (?:pas |bien |très bien )?${INFINITIVE}`, 'u'),
    word: 'savoir',
    sense: sense('v', '会（做）', 'to know how to'),
  },
  {
    token: 'pass(?:er|ée?s?|e|ent|ait)',
    after: /(?:^|\s)(?:s['’]|se |s['’](?:est|était) |se sont )(?:bien |mal )?$/i,
    word: 'se passer',
    sense: sense('v', '（se passer）发生；进行', '(se passer) to happen'),
  },
  {
    token: 'passe|passer|passez',
    before: /^(?:-(?:moi|nous))? (?:le|la|du) (?:sel|pain|sucre|poivre|beurre|lait|eau)/,
    word: 'passer',
    sense: sense('v', '递', 'to hand'),
  },
  {
    token: 'pass(?:er|ez?)',
    before: /^ l['’](?:éponge|aspirateur)| le balai/,
    word: 'passer',
    sense: sense('v', '擦；扫；吸（尘）', 'to wipe; to sweep; to vacuum'),
  },
  {
    token: 'sor(?:s|t|tez|tir)',
    before: /^ (?:la poubelle|les poubelles)/,
    word: 'sortir',
    sense: sense('v', '拿出去；倒（垃圾）', 'to take out'),
  },
  {
    token: 'sor(?:s|t|tez|tir)',
    before: /^ (?:le|mon|ton|son) chien/,
    word: 'sortir',
    sense: sense('v', '遛（狗）', 'to walk (a dog)'),
  },
  { token: 'téléphone', after: 'je|tu|il|elle|on|me|te|nous|vous|lui|leur', word: 'téléphoner' },
  { token: 'tombe', after: 'nuit|neige|pluie', word: 'tomber', sense: sense('v', '降临；落下', 'to fall') },
  {
    token: /^tombée?s?$/,
    before: /^ (?:amoureu|malade)/,
    word: 'tomber',
    sense: sense(
      'v',
      '（tomber amoureux、malade）爱上；生病',
      '(tomber amoureux, malade) to fall in love, ill',
    ),
  },
  {
    token: 'viens|vient|venons|venez|viennent',
    before: new RegExp(`^ (?:de |d['’])(?:(?:me|te|se|le|la|les) )?${INFINITIVE}`, 'u'),
    word: 'venir',
    sense: sense('v', '（venir de + 动词）刚刚', '(venir de + verb) to have just'),
  },
];
