/*
 * Builds one ordered table that gives French words, from small ones such as “le” and “de” to whole
 * phrases such as “il y a”, a headword and often a sense according to the text on either side.
 * Shared senses and pattern pieces come first; the pieces are strings of regex source, so their
 * backslashes are doubled and they need the u flag once new RegExp joins them. The objects helper
 * expands four pronouns into the opening entries, and the rest follow, with narrow rules placed
 * before wider ones for the same token. No pattern has the g or y flag, so testing one leaves no
 * lastIndex behind.
 */
import { type Homograph, sense } from './homograph';

/**
 * One aller entry reaches this from “comment ” on the left, the other from bien, mieux or mal on
 * the right. The (?!\p{L}) after those words matters: “il va bientôt partir” begins with “bien”,
 * but the next letter is t, so it is turned away here and belongs to the aller + verb entry, which
 * skips “bientôt ” and finds “partir”. In the same way “mal” does not match inside
 * “malheureusement”. The right-hand pattern also wants a space straight after the verb, so
 * “va-t-il bien” does not fit it. The clothes entry stands between the two because “te va bien”
 * would fit the wider one as well.
 */
const WELL = sense('v', '（情况、身体）怎么样', 'to be (well or not)');

/**
 * Two entries give this sense. One takes “du” before words such as jour, wifi or deuxième; the
 * other looks left for an article or a place word, with room for one more word. In “le prix du
 * pain” the left text is “le prix ”, so “le ” and then “prix ” fit. “Je mange du pain” has no such
 * word and is not taken as “of the”. “Le petit chat du voisin” has two words after “le”, one too
 * many. “La peur du noir” fits the wide pattern too, so the peur entry has to stay above it, as do
 * those for près, loin and parler.
 */
const OF_THE = sense('prep', '……的（de + 定冠词）', 'of the');

/**
 * Helping être is told from plain être by the participle alone or by a pronoun. The first entry
 * trusts its short list: “elle est vite rentrée” skips “vite ” and fits “rentr” plus “ée”, while
 * “elle est fatiguée” is not listed and stays an ordinary “is”. The second accepts lowercase words
 * ending in é, i, is, it or u, with e and s optional, so “ils se sont bien amusés” fits. That
 * ending is loose enough to take “joli”; the test for se, me, te, s' and the like on the left is
 * what keeps “il est joli” out, so the two tests must stay together.
 */
const PAST = sense('part', '助动词（构成过去时）', '(makes the past tense)');

/**
 * Three “de” entries share this. The first knows the verb on the left: in “j'essaie de dormir”,
 * “essa” plus “ie” fits and “dormir” follows. The second needs no special word on the left but
 * uses the stricter VERB_AFTER_OBJECT, as in “il est temps de manger”. The third adds pronoun
 * chains, as in “de ne pas le voir”, and a few verbs such as dormir and partir that the stricter
 * pattern does not name. The last two refuse forms such as viens or venait on the left, because
 * “je viens de manger” means “just” and has its own entry higher up.
 */
const BEFORE_VERB = sense('prep', '（放在动词前，不翻译）', '(before a verb)');

/**
 * Used where “de” stands in for an article after a negative. “Je n'ai pas de pain” fits the first
 * entry because “pas ” is the last word on the left. In “ne pas faire de bruit” the last word is
 * “faire”, so a second entry asks for “pas faire ” instead. Order counts here: “il n'oublie pas de
 * fermer” also ends in “pas ”, but the entry for oublier allows a “pas ” after its verb and stands
 * earlier, as does the one for se souvenir. “Pas beaucoup de” ends in “beaucoup ” and so belongs
 * to the amounts entry.
 */
const AFTER_NOT = sense('prep', '（用在否定后面，不翻译）', '(after “not”)');

/** “J’ai ouvert” did it, “c’est ouvert” is so. */
const HAVE = /(?:^|[\s'’])(?:ai|as|a|avons|avez|ont|avait) (?:pas |déjà |bien )?$/i;

/**
 * Marks a “que” that points back to a thing. The first entry needs ce, personne, quelqu'un or
 * quelque chose just before it, as in “ce que tu veux”. The second needs an article and one
 * lowercase word on the left and a subject pronoun on the right: “le livre que je lis” has “le
 * livre ” and “ je”. Its opening lookahead starts at ^ and scans the text left of the token, so a
 * “plus ”, “même ” or “dit ” well before the noun also turns the match down: “il dit à la dame que
 * je viens” is refused because of “dit ”, although “la dame ” fits.
 */
const WHICH = sense('pron', '……的（人、东西）', 'which; whom');

/**
 * For an “il” that stands for nobody. The first entry reads what follows: “il fait très froid”
 * fits through “fait ”, “très ” and “froid”, and “il est trois heures” through one lowercase word
 * before “heures”. “Il fait son lit” has none of the listed words after “fait”, so it is left as
 * an ordinary “he”. Questions turn the order round and leave nothing useful on the right, so the
 * second entry looks left for “heure est-” or “temps fait-”, as in “quelle heure est-il”. The
 * hyphen is part of that test, since it comes right before “il”.
 */
const WEATHER = sense('pron', '（谈天气、时间，不翻译）', 'it (of weather and time)');

/** “Notre” and “quatre” end like infinitives. */
const INFINITIVE =
  '(?!(?:notre|votre|autre|quatre|encore|derrière|contre|hier|hiver|cher|premier|dernier|mer|sucre|beurre|verre|livre|lettre|chambre|père|mère|frère|bière|centre|montre)(?!\\p{L}))\\p{Ll}+(?:er|ir|re)(?!\\p{L})';

/** Who does something; “avez-vous la clé” asks for the key. */
const SUBJECT =
  '(?:^|\\s)(?:je|tu|il|on|ils|qui|ne|me|te) $|(?:^|\\s)(?<!(?:^|\\s)(?:chez|avec|pour|sans|contre|de|à|entre|devant|derrière|comme|que) )(?:elle|nous|vous|elles) $';

/** Verbs that others follow: je veux le voir. */
const MODAL =
  '(?:^|\\s)(?:peu[xt]|pouvez|pouvons|veu[xt]|voulez|doi[st]|devez|faut|vai?s|vas?|allez|allons|vont|voudrais|aimerais|sai[st]|pour|sans) (?:pas )?$';

/**
 * Stricter than INFINITIVE, because after “le” or “la” a word in -er may just as well be a noun.
 * Verbs in -ir and -re are taken only by name. For -er, at least two letters, then one that is not
 * i, must come before the ending: “manger” splits into “man”, “g” and “er”, while “papier” fails
 * on its i and “cher” is too short. Dîner, déjeuner, loyer, foyer, danger and boulanger have the
 * right shape and so are shut out by name; another such noun would have to join them. The final
 * (?!\p{L}) keeps “dire” from matching in “directeur”.
 */
const VERB_AFTER_OBJECT =
  /^ (?:voir|savoir|faire|dire|lire|écrire|prendre|mettre|rendre|vendre|attendre|connaître|boire|finir|choisir|ouvrir|(?!dîner|déjeuner|loyer|foyer|danger|boulanger)\p{Ll}{2,}[^i\s]er)(?!\p{L})/u;

/**
 * Gives one pronoun two entries, since an object can be known in two ways. The first looks only
 * left, for a subject or a letter and hyphen: “je le vois” fits by “je ”, “donne-le” by “e-”. The
 * second needs both sides: “je veux le voir” has “veux ” and then a verb, but “je veux le pain”
 * fails on “ pain”, so “le” is not called an object. SUBJECT has no outer group, so the added |
 * makes a third choice beside its two. Its lookbehind drops “chez nous ”, where nous is not the
 * subject. The word is its own headword.
 */
const objects = (token: string, meaning: Homograph['sense']): Homograph[] => [
  { token, after: new RegExp(`${SUBJECT}|\\p{L}-$`, 'iu'), word: token, sense: meaning },
  { token, after: new RegExp(MODAL, 'iu'), before: VERB_AFTER_OBJECT, word: token, sense: meaning },
];

export const FRENCH_HOMOGRAPHS: Homograph[] = [
  ...objects('le', sense('pron', '他；它（宾语）', 'him; it')),
  ...objects('la', sense('pron', '她；它（宾语）', 'her; it')),
  ...objects('les', sense('pron', '他们；她们；它们（宾语）', 'them')),
  ...objects('leur', sense('pron', '给他们；给她们', 'to them')),
  {
    token: 'en',
    before: /^ (?:français|anglais|chinois|espagnol|allemand|japonais|italien|russe)(?!\p{L})/u,
    word: 'en',
    sense: sense('prep', '用（语言）', 'in (a language)'),
  },
  {
    token: 'en',
    before: /^ (?:bleu|noir|blanc|rouge|vert|gris|jaune|rose|marron|taille)(?!\p{L})/u,
    word: 'en',
    sense: sense('prep', '（颜色、尺码）的', 'in (a color or size)'),
  },
  {
    token: 'en',
    after: /(?:^|\s)(?:[jmts]['’]|(?:il )?n?['’]?y )$/i,
    word: 'en',
    sense: sense('pron', '它（们）；其中的', 'of it; of them'),
  },
  {
    token: 'en',
    after: new RegExp(SUBJECT, 'iu'),
    before:
      /^ (?:ai|as?|av\p{L}+|ont|veu\p{L}+|voul\p{L}+|prend\p{L}*|pren\p{L}+|parl\p{L}+|reste\p{L}*|faut|achèt\p{L}+)(?!\p{L})/u,
    word: 'en',
    sense: sense('pron', '它（们）；其中的', 'of it; of them'),
  },
  {
    token: 'été',
    after:
      /(?:^|[\s'’])(?:ai|as|a|avons|avez|ont|avais|avait|avaient|aurait|avoir)(?: (?:pas|déjà|toujours|jamais|souvent|très|bien))? $/i,
    word: 'être',
    sense: sense('v', '是；在（过去）', 'been'),
  },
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
    after: /^$|\b(?:mon|ton|son|un|le|au|du|grand|petit) $/i,
    word: 'lit',
    sense: sense('n', '床', 'bed'),
  },
  {
    token: /^portes?$/i,
    after: /\b(?:il|elle|je|tu|on|qui|ne) $/i,
    word: 'porter',
    sense: sense('v', '穿；戴；拿', 'to wear; to carry'),
  },
  {
    token: /^portes?$/i,
    after: /(?<!(?:^|\s)(?:l[ae]s?|une?|des|cette|ces|[mts]a|[mts]es|votre|notre|chaque|de) )(?<=\S )$/i,
    before: /^ (?:une?|des|ses|son|sa|toujours|souvent)(?!\p{L})/u,
    word: 'porter',
    sense: sense('v', '穿；戴；拿', 'to wear; to carry'),
  },
  {
    token: /^(?:suis|es|est|sommes|êtes|sont)$/i,
    before:
      /^ (?:(?:pas|déjà|jamais|bien|encore|vite|enfin|tous) )*(?:all|arriv|entr|rentr|mont|tomb|rest|retourn|n)ée?s?(?!\p{L})|^ (?:(?:pas|déjà|jamais|bien|encore|vite|enfin|tous) )*(?:parti|sorti|venu|revenu|devenu|descendu)e?s?(?!\p{L})/u,
    word: 'être',
    sense: PAST,
  },
  {
    token: /^(?:suis|es|est|sommes|êtes|sont)$/i,
    after: /(?:^|[\s'’])(?:se |me |te |nous nous |vous vous |[mts]['’])$/i,
    before: /^ (?:(?:pas|déjà|jamais|bien|encore|vite|enfin|tous) )*\p{Ll}+(?:é|i[st]?|u)e?s?(?!\p{L})/u,
    word: 'être',
    sense: PAST,
  },
  {
    token: /^pass(?:er|ée?s?|e|ent|ait)$/i,
    after: /(?:^|\s)(?:s['’]|se |s['’](?:est|était) |se sont )(?:bien |mal )?$/i,
    word: 'se passer',
    sense: sense('v', '（se passer）发生；进行', '(se passer) to happen'),
  },
  {
    token: /^passe[rz]?$/i,
    before: /^(?:-(?:moi|nous))? (?:le|la|du) (?:sel|pain|sucre|poivre|beurre|lait|eau)/,
    word: 'passer',
    sense: sense('v', '递', 'to hand'),
  },
  {
    token: 'marche',
    after: /(?:^|\s)(?:la|une|chaque) $/i,
    word: 'marche',
    sense: sense('n', '台阶；步行', 'step; walk'),
  },
  {
    token: /^devri?(?:ais|ait|ez|ons|aient)$/i,
    word: 'devoir',
    sense: sense('v', '应该', 'should'),
  },
  {
    token: /^perdue?s?$/,
    after: /(?:^|\s)(?:suis|es|est|sommes|êtes|sont) $/i,
    word: 'perdu',
    sense: sense('adj', '迷路了', 'lost'),
  },
  {
    token: 'droit',
    after: /(?:^|\s)(?:les?|un|du|au|des) $/i,
    word: 'droit',
    sense: sense('n', '权利；法律', 'right; law'),
  },
  {
    token: 'part',
    after: /(?:^|\s)(?:une|la|grosse|petite|chaque) $/i,
    word: 'part',
    sense: sense('n', '一块；一份', 'piece; share'),
  },
  {
    token: 'ça marche',
    after: /(?:^|\s)comment $/i,
    word: 'marcher',
    sense: sense('phrase', '怎么用；怎么运转', 'it works'),
  },
  {
    token: 'il reste',
    before: /^ (?:chez|ici|là|dans|au|avec|seul|à (?:la|Paris|l['’]))(?!\p{L})/u,
    word: 'rester',
    sense: sense('phrase', '他待在', 'he stays'),
  },
  {
    token: 'si',
    before: /^\s*[!.,]/,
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
    sense: sense('det', '在（星期几、早上、晚上）；每', 'on; in the (day, part of the day); every'),
  },
  {
    token: /^d(?:u|es|e la|e l')$/,
    after: /(?:^|\s)peur $/i,
    word: 'de',
    sense: sense('prep', '（avoir peur de）怕……', '(avoir peur de) of'),
  },
  {
    token: /^d(?:e|u|es|e la|e l')$/,
    after: /(?:^|\s)(?:près|loin) $/i,
    word: 'de',
    sense: sense('prep', '（près、loin de）离……', '(près, loin de) from; to'),
  },
  {
    token: /^d(?:e|u|es|e la|e l')$/,
    after: /(?:^|\s)parl\p{L}* $/iu,
    word: 'de',
    sense: sense('prep', '（parler de）谈……', '(parler de) about'),
  },
  {
    token: 'du',
    before: /^ (?:jour|soir|matin|wifi|premier|\p{Ll}+ième)(?!\p{L})/u,
    word: 'de',
    sense: OF_THE,
  },
  {
    token: 'du',
    before: /^ (?:trente|quarante|\d)/,
    word: 'du',
    sense: sense('det', '（放在尺码前，不翻译）', '(before a size)'),
  },
  {
    token: /^d(?:u|es|e la|e l')$/,
    after:
      /(?:(?:^|\s)(?:l[ea]s?|une?|mon|ma|ton|ta|son|sa|cette|ce|au|face|côté|droite|gauche|autour|centre) |l['’])(?:\p{L}+ )?$/iu,
    word: 'de',
    sense: OF_THE,
  },
  {
    token: /^(?:vais|vas|va|allons|allez|vont)$/i,
    before: new RegExp(
      `^ (?:(?:pas|bientôt|peut-être|encore|vite|aussi|me|te|se|nous|vous|y|le|la|les|lui) |[mts]['’])*${INFINITIVE}`,
      'u',
    ),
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
    token: 'de',
    after: /(?:^|\s)(?:viens|vient|venons|venez|viennent) $/i,
    before: new RegExp(`^ (?:(?:me|te|se|le|la|les) )?${INFINITIVE}`, 'u'),
    word: 'de',
    sense: sense('prep', '（venir de + 动词）刚刚', '(venir de + verb) just'),
  },
  {
    token: /^d(?:u|es|e la|e l')$/,
    after: /(?:^|\s)(?:re)?(?:vien|ven(?!d)|sor|part(?!ag)|descend|ntr|tomb)\p{L}* $/iu,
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
    token: /^vont?$|^va$/i,
    // “Comment te va-t-il” aside, clothes suit somebody: cette robe te va bien.
    after: /(?<!(?:^|\s)comment )(?:^|\s)(?:me|te|lui|vous|leur) $/i,
    before: /^ (?:très |vraiment )?(?:bien|mal|à merveille)(?!\p{L})/u,
    word: 'aller',
    sense: sense('v', '合适；合身', 'to suit'),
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
  { token: 'neige', after: /^$|(?:^|\s)(?:la|de|cette) $/i, word: 'neige', sense: sense('n', '雪', 'snow') },
  {
    token: /^(?:vas?|allez|aller)$/i,
    before: /^ (?:tout droit|à pied)(?!\p{L})/u,
    word: 'aller',
    sense: sense('v', '走；去', 'to go'),
  },
  {
    token: /^aux?$/i,
    before:
      /^ (?:fromage|lait|jambon|poulet|chocolat|citron|thon|beurre|miel|fruits|légumes|fraises|pommes|œufs|vinaigre)(?!\p{L})/u,
    after: /(?<!(?:^|\s)(?:pense|goûte|allergique) )$/i,
    word: 'au',
    sense: sense('prep', '加（……的）', 'with (something in it)'),
  },
  {
    token: /^aux?$/i,
    after: /(?:^|\s)allergique $/i,
    word: 'à',
    sense: sense('prep', '（allergique à）对……', '(allergique à) to'),
  },
  {
    token: /^aux?$/i,
    after:
      /(?:^|\s)(?:donn|demand|offr|montr|parl|expliqu|écri|di[st])\p{L}*(?: (?:du|des|une?|l[ea]s?) \p{L}+)? $/iu,
    before: /^ (?!restaurant|café|téléphone|marché|travail)/,
    word: 'à',
    sense: sense('prep', '给；向；跟', 'to (somebody)'),
  },
  {
    token: /^aux?$/i,
    after: /(?:^|\s)jou\p{L}+ $/iu,
    word: 'à',
    sense: sense('prep', '（jouer à）玩……', '(jouer à) tells the game'),
  },
  {
    token: /^d(?:u|e la|e l')$/i,
    after: /(?:^|\s)jou\p{L}+ $/iu,
    word: 'de',
    sense: sense('prep', '（jouer de）弹……', '(jouer de) tells the instrument'),
  },
  {
    token: 'dans',
    before: /^ (?:la|ma|cette|les|une) (?:\p{L}+ )?rues?(?!\p{L})/u,
    word: 'dans',
    sense: sense('prep', '在……上；到……上', 'in; on'),
  },
  {
    token: 'de',
    after: /(?:^|[\s'’])(?:oubli|arrêt|essa|décid|demand|promet)\p{L}+ (?:pas |plus |jamais )?$/iu,
    before: new RegExp(`^ ${INFINITIVE}`, 'u'),
    word: 'de',
    sense: BEFORE_VERB,
  },
  {
    token: /^d(?:e|u|es|e la|e l')$/,
    after: /(?:^|\s)dépend\p{L}* $/iu,
    word: 'de',
    sense: sense('prep', '（dépendre de）看……；取决于……', '(dépendre de) on'),
  },
  {
    token: /^d(?:e|u|es|e la|e l')$/,
    after: /(?:^|\s)(?:me|te|se|nous|vous) souv\p{L}+ (?:pas |plus |bien )?$/iu,
    word: 'de',
    sense: sense('prep', '（se souvenir de）记得……', '(se souvenir de) tells what'),
  },
  {
    token: 'de',
    after: /(?:^|\s)chang\p{L}+ $/iu,
    word: 'de',
    sense: sense('prep', '（changer de）换……', '(changer de) tells what is changed'),
  },
  {
    token: 'de',
    after: /(?:^|\s)(?:pas|plus|jamais) $/i,
    word: 'de',
    sense: AFTER_NOT,
  },
  {
    token: 'de',
    after:
      /(?:^|\s)(?:beaucoup|peu|trop|assez|combien|tant|verres?|bouteilles?|kilos?|tasses?|litres?|morceaux?|tranches?|grammes|moins) $/i,
    word: 'de',
    sense: sense('prep', '（放在数量后面，不翻译）', '(after an amount)'),
  },
  {
    token: 'de',
    before: VERB_AFTER_OBJECT,
    after: /(?<!(?:^|\s)(?:re)?v(?:ien|en)\p{L}+ )$/iu,
    word: 'de',
    sense: BEFORE_VERB,
  },
  {
    token: 'de',
    after: /(?<!(?:^|\s)(?:re)?v(?:ien|en)\p{L}+ )$/iu,
    before: new RegExp(
      `^ (?:(?:(?:ne pas|me|te|se|nous|vous|le|la|les|lui) |[mts]['’])+${INFINITIVE}|(?:venir|partir|sortir|dormir|rire|être|avoir|aller)(?!\\p{L}))`,
      'u',
    ),
    word: 'de',
    sense: BEFORE_VERB,
  },
  {
    token: /^d(?:e|u|es|e la|e l')$/,
    after: /(?:^|\s)contente?s? $/i,
    word: 'de',
    sense: sense('prep', '（content de）对……', '(content de) with'),
  },
  {
    token: 'de',
    after: /(?:^|\s)rêv\p{L}+ $/iu,
    word: 'de',
    sense: sense('prep', '（rêver de）梦见……；梦想……', '(rêver de) of'),
  },
  {
    token: /^d(?:e|u|es|e la|e l')$/,
    after: /(?:^|\s)pens\p{L}+ $/iu,
    word: 'de',
    sense: sense('prep', '（penser de）对……（怎么看）', '(penser de) of'),
  },
  {
    token: 'de',
    after: /(?:^|\s)(?:ai|as?|avons|avez|ont|sont) $/i,
    before:
      /^ (?:long(?:ue)?s|petite?s|grande?s|bon(?:ne)?s|beaux|belles|nouve(?:aux|lles)|jolie?s)(?!\p{L})/u,
    word: 'des',
    sense: sense('det', '一些', 'some'),
  },
  {
    token: 'de',
    before: /^ (?:quel|ce|l['’]autre) côté/,
    word: 'de',
    sense: sense('prep', '在（哪边）', 'on (a side)'),
  },
  {
    token: 'de',
    after: /(?:^|\s)au-dess(?:us|ous) $/i,
    word: 'de',
    sense: sense('prep', '（连着前面的词，不翻译）', '(belongs to the word before)'),
  },
  { token: 'de', after: /(?:^|\s)pas faire $/i, word: 'de', sense: AFTER_NOT },
  {
    token: 'de',
    before: /^ fièvre/,
    word: 'de',
    sense: sense('prep', '（放在数量后面，不翻译）', '(after an amount)'),
  },
  {
    token: /^f(?:ais|ait|aites)$/i,
    before: /^ (?:du (?:trente|quarante|\d)|quelle taille)/,
    word: 'faire',
    sense: sense('v', '穿（尺码）', 'to take (a size)'),
  },
  {
    token: /^f(?:ais|ait|aites|aire|ont)$/i,
    before: /^ (?:[mts]a|[mts]es|la|les|nos) (?:valises?|bagages|chambre)(?!\p{L})/u,
    word: 'faire',
    sense: sense('v', '收拾', 'to pack; to tidy'),
  },
  {
    token: /^quel(?:le)?s?$/i,
    after: /(?:^|[.!,] ?)$/,
    before: /^ (?!est |sont )[^.?]*!/,
    word: 'quel',
    sense: sense('det', '多么；真', 'what a'),
  },
  {
    token: /^(?:sai[st]|savez|savons|savent|savoir)$/i,
    before: new RegExp(`^ (?:pas |bien |très bien )?${INFINITIVE}`, 'u'),
    word: 'savoir',
    sense: sense('v', '会（做）', 'to know how to'),
  },
  {
    token: 'pour',
    after: /(?:^|\s)(?:billets?|train|bus|avion|vol|allers?-retours?|aller simple|part\p{L}*) $/iu,
    before: /^ \p{Lu}/u,
    word: 'pour',
    sense: sense('prep', '去（某地）', 'to (a place)'),
  },
  {
    token: 'pour',
    after: /(?:^|\s)merci $/i,
    word: 'pour',
    sense: sense('prep', '（merci pour）谢谢……', '(merci pour) for'),
  },
  {
    token: 'pour',
    before:
      /^ (?:une?|deux|trois|quatre|cinq|dix|\d+) (?:nuits?|jours?|heures?|semaines?|mois|ans?)(?!\p{L})/u,
    word: 'pour',
    sense: sense('prep', '（多久）', 'for (so long)'),
  },
  {
    token: 'pour',
    after: /(?:^|\s)trop \p{L}+ $/iu,
    word: 'pour',
    sense: sense('prep', '对……来说', 'as far as somebody is concerned'),
  },
  {
    token: 'beaucoup',
    after: /(?:^|\s)(?:merci|plaît|aim\p{L}+|ri\p{L}*|chang\p{L}+|ressembl\p{L}+|manqu\p{L}+) $/iu,
    word: 'beaucoup',
    sense: sense('adv', '非常；很', 'very much'),
  },
  {
    token: /^pren(?:d|ds|dre|ez|ons|nent)$/i,
    before: /^ (?:un|ce|le|des|mes|ces|vos|deux) (?:médicaments?|comprimés?|cachets?)/,
    word: 'prendre',
    sense: sense('v', '吃（药）', 'to take (medicine)'),
  },
  {
    token: /^pren(?:d|ds|dre|ez|ons|nent)$/i,
    before:
      /^ (?:la |l['’]|le |cette )(?:première |deuxième |petite )?(?:rue|escalier|route|chemin|sortie)(?!\p{L})/u,
    word: 'prendre',
    sense: sense('v', '走（哪条路）', 'to take (a road)'),
  },
  {
    token: /^pren(?:d|ds|dre|ez|ons|nent)$/i,
    before: /^ (?:en photo|une photo|des photos)/,
    word: 'prendre',
    sense: sense('v', '拍（照）', 'to take (a photo)'),
  },
  {
    token: 'goûter',
    after: /(?:^|\s)(?:du|le|un|au) $/i,
    word: 'goûter',
    sense: sense('n', '点心（下午）', 'afternoon snack'),
  },
  {
    token: /^pass(?:er|ez?)$/i,
    before: /^ l['’](?:éponge|aspirateur)| le balai/,
    word: 'passer',
    sense: sense('v', '擦；扫；吸（尘）', 'to wipe; to sweep; to vacuum'),
  },
  {
    token: 'poêle',
    before: /^ (?:d['’]abord|les) /,
    word: 'poêler',
    sense: sense('v', '煎', 'to fry'),
  },
  {
    token: /^sor(?:s|t|tez|tir)$/i,
    before: /^ (?:la poubelle|les poubelles)/,
    word: 'sortir',
    sense: sense('v', '拿出去；倒（垃圾）', 'to take out'),
  },
  {
    token: 'tombe',
    after: /(?:^|\s)(?:nuit|neige|pluie) $/i,
    word: 'tomber',
    sense: sense('v', '降临；落下', 'to fall'),
  },
  { token: /^ouverte?s?$/, after: HAVE, word: 'ouvrir', sense: sense('v', '打开了', 'opened') },
  { token: /^fermée?s?$/, after: HAVE, word: 'fermer', sense: sense('v', '关上了', 'closed') },
  {
    token: 'plu',
    after: /(?:^|\s)(?:il|n['’]) ?a (?:pas |beaucoup |encore )?$/i,
    word: 'pleuvoir',
    sense: sense('v', '下雨了', 'rained'),
  },
  {
    token: 'son',
    after: /(?:^|\s)(?:le|du|un|au|ce) $/i,
    word: 'son',
    sense: sense('n', '声音', 'sound'),
  },
  {
    token: 'téléphone',
    after: /(?:^|\s)(?:je|tu|il|elle|on|me|te|nous|vous|lui|leur) $/i,
    word: 'téléphoner',
  },
  {
    token: 'avant',
    before: /^(?:,|\s?[.?!])/,
    word: 'avant',
    sense: sense('adv', '以前', 'in the past'),
  },
  {
    token: 'que',
    after: /^$/,
    before: /^ [^.!]*\?/,
    word: 'que',
    sense: sense('pron', '什么（提问）', 'what'),
  },
  {
    token: 'bien',
    after: /(?:^|\s)c'est $/i,
    before: /^ (?:l[ea] |l'|ici|ça|mon|ton|votre)/,
    word: 'bien',
    sense: sense('adv', '确实；就是', 'really; indeed'),
  },
  {
    token: 'où',
    after: /(?:^|\s)(?:endroit|ville|pays|maison|rue|restaurant|magasin|temps|jour|moment) $/i,
    word: 'où',
    sense: sense('pron', '……的（地方、时候）', 'where; when'),
  },
  {
    token: 'verre',
    after: /(?:^|\s)(?:papier|plastique|carton) et le $/i,
    word: 'verre',
    sense: sense('n', '玻璃', 'glass (the material)'),
  },
  {
    token: 'droit',
    after: /(?:^|\s)(?:main|pied|bras|œil|côté) $/i,
    word: 'droit',
    sense: sense('adj', '右边的', 'right'),
  },
  {
    token: 'de',
    after: /(?:^|\s)(?:quelque chose|rien) $/i,
    word: 'de',
    sense: sense('prep', '（放在形容词前，不翻译）', '(before an adjective)'),
  },
  {
    token: 'pas mal',
    after: /(?:\bne |n')(?:ai|as|a|avons|avez|ont|fait|font) $/i,
    word: 'mal',
    sense: sense('phrase', '不疼', 'no pain'),
  },
  {
    token: 'de rien',
    after: /(?:\bne |n')[^.!?]+$/i,
    word: 'rien',
    sense: sense('phrase', '什么也（不）', '(not) of anything'),
  },
  {
    token: 'si',
    after: /(?:^|\s|['’])(?:suis|es|est|sommes|êtes|sont|était|étais) (?:pas )?$/iu,
    before: /^ (?!(?:je|tu|il|elle|on|nous|vous|ils|elles)(?!\p{L}))\p{Ll}{2}/u,
    word: 'si',
    sense: sense('adv', '这么；那么', 'so'),
  },
  { token: 'sur', after: /(?:^|\s)vue $/i, word: 'sur', sense: sense('prep', '朝着；对着', 'of; over') },
  {
    token: 'par',
    before: /^ (?:la main|le bras)(?!\p{L})/u,
    word: 'par',
    sense: sense('prep', '拉着；抓着（哪儿）', 'by (the hand)'),
  },
  {
    token: /^qu[e']?$/,
    after: /(?:^|\s)(?:ce|personne|quelqu'un|quelque chose) $/i,
    word: 'que',
    sense: WHICH,
  },
  {
    token: /^qu[e']?$/,
    // “Plus cher que” compares, and “il dit que” goes on with what is said.
    after:
      /^(?!.*(?:plus|moins|mieux|aussi|même|di[st]|sai[st]|crois) ).*(?:^|\s)(?:l[ea]s?|une?|des) \p{Ll}+ $/iu,
    before: /^['’ ]+(?:je|j['’]|tu|il|elle|on|nous|vous|ils|elles)/,
    word: 'que',
    sense: WHICH,
  },
  {
    token: 'avec',
    before:
      /^ (?:une?|le|la|des|mon|ma|ton|ta) (?:stylo|crayon|couteau|fourchette|cuillère|baguettes|carte|main|éponge)(?!\p{L})/u,
    word: 'avec',
    sense: sense('prep', '用', 'with (a tool)'),
  },
  {
    token: 'avec',
    after: /(?:^|\s)gentil(?:le)?s? $/i,
    word: 'avec',
    sense: sense('prep', '对……', 'to (somebody)'),
  },
  {
    token: 'se',
    before: /^ pass/,
    word: 'se passer',
    sense: sense('pron', '（se passer 的一部分）', '(part of se passer)'),
  },
  {
    token: 'il',
    before:
      /^ (?:(?:va (?:bientôt |encore )?)?(?:pleu|neig)|(?:fait|a fait|faisait) (?:très |trop |plus )?(?:froid|chaud|beau|frais|gris|mauvais|nuit|jour|clair)|(?:est|était) (?:très |déjà |trop )?(?:tard|tôt|midi|minuit|\p{Ll}+ heures?)(?!\p{L}))/u,
    word: 'il',
    sense: WEATHER,
  },
  { token: 'il', after: /(?:heure est|temps fait)-$/, word: 'il', sense: WEATHER },
  {
    token: 'reste',
    after: /(?:^|\s)il (?:n['’]en |m['’]en |(?:me|te|lui|nous|vous|leur|ne|en) )$/iu,
    word: 'rester',
    sense: sense('v', '剩下', 'to be left'),
  },
  {
    token: /^ren(?:dre|ds?|dez|du)$/,
    before: /^ (?:un (?:petit |grand )?|ce )service/,
    word: 'rendre service',
    sense: sense('v', '（rendre service）帮忙', '(rendre service) to do a favor'),
  },
  {
    token: 'entrée',
    before: /^ (?:(?:est |était )?(?:gratuite|payante)|pour|coûte)/,
    word: 'entrée',
    sense: sense('n', '门票；入场', 'admission'),
  },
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
    token: 'il y a',
    before:
      /^ (?:longtemps|(?:une?|deux|trois|quatre|cinq|six|dix|quelques|\d+) (?:ans?|mois|semaines?|jours?|heures?|minutes?))(?!\p{L})/u,
    word: 'il y a',
    sense: sense('phrase', '（多久）以前；已经（多久）', '(some time) ago; for (some time)'),
  },
  {
    token: 'sur',
    after: /(?:^|\s)(?:livres?|films?|articles?|documentaire|reportage|informations?|questions?) $/i,
    before: /^ (?!(?:la|le|les|ma|mon|une?) (?:table|chaise|lit|canapé|bureau|sol|étagère|sac))/,
    word: 'sur',
    sense: sense('prep', '关于', 'about'),
  },
  {
    token: 'chercher',
    after:
      /(?:^|\s)(?:vais|vas?|allons|allez|vont|aller|viens|vient|venir) (?:à la \p{Ll}+ |au \p{Ll}+ )?$/iu,
    word: 'aller chercher',
    sense: sense('v', '（aller chercher）去取；去接', '(aller chercher) to fetch; to pick up'),
  },
  {
    token: /^sor(?:s|t|tez|tir)$/i,
    before: /^ (?:le|mon|ton|son) chien/,
    word: 'sortir',
    sense: sense('v', '遛（狗）', 'to walk (a dog)'),
  },
  { token: 'en', before: /^ pens/, word: 'en', sense: sense('pron', '对这个（怎么看）', 'of it') },
];
