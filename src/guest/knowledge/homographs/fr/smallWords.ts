/*
 * Chooses glosses for French function words, whose meaning hangs on the words around them: “le”
 * may be an article or “him”, and “de” may need no translation at all. As in the other lists,
 * `after` looks at the text in front of the token and `before` at the text behind it. SUBJECT,
 * MODAL and VERB_AFTER_OBJECT hold the shared evidence, and `objects` turns them into entries for
 * the object pronouns. Contracted forms such as “du” are often sent to “de” through `word`.
 * Conditions given as regular expressions spell out the space next to the token themselves, so it
 * must not be dropped.
 */
import { type Homograph, sense } from '../homograph';
import { INFINITIVE } from './neighbors';

/**
 * Used where “du”, “des”, “de la” or “de l'” links two nouns, rather than meaning “some” as in “je
 * mange du pain”. One entry needs only a telling word behind “du”, such as “jour”, “wifi” or an
 * ordinal in “-ième”. The other looks in front for an article or possessive with at most one word
 * after it: in “la porte de la maison” the text “la porte ” passes as “la ” + “porte ”. Joining
 * words such as “côté” or “autour” pass without a noun, as in “à côté du”. “Je mange ” has
 * neither.
 */
const OF_THE = sense('prep', '……的（de + 定冠词）', 'of the');
/**
 * Three `de` entries share this. The first goes by the verb in front, such as “oublier” or
 * “essayer”; the second by VERB_AFTER_OBJECT behind; the third by pronouns before an infinitive,
 * or by one of a few named infinitives. “De ne pas le perdre” passes the third as “ne pas ” + “le
 * ” + “perdre”. The last two refuse a form of venir or revenir directly in front, because “il
 * vient de manger” means “has just eaten” and has a gloss of its own.
 */
const BEFORE_VERB = sense('prep', '（放在动词前，不翻译）', '(before a verb)');
/**
 * “De” stands here where a positive sentence would have “du” or “des”: “du pain” turns into “pas
 * de pain”. The usual entry wants “pas”, “plus” or “jamais” directly in front. “Pas faire” has a
 * separate entry because the infinitive comes between the two, as in “ne pas faire de bruit”.
 * Amounts such as “beaucoup de” are also left untranslated, but they carry a different note.
 */
const AFTER_NOT = sense('prep', '（用在否定后面，不翻译）', '(after “not”)');
/**
 * Marks “que” as pointing back to a noun or pronoun. “Ce que” and “quelqu'un que” are settled by
 * the word in front. Otherwise an article and one lowercase word must stand in front and a subject
 * pronoun behind: “le livre que tu lis” gives “le livre ” and “ tu”, and both pass. The lookahead
 * scans the whole text in front, so a “plus ” or “dit ” anywhere earlier rules the entry out. The
 * pattern behind the token takes an apostrophe as well as a space, for “qu'il”.
 */
const WHICH = sense('pron', '……的（人、东西）', 'which; whom');
/**
 * For an “il” that stands for nobody. Behind it may come rain or snow, matched by the stems “pleu”
 * and “neig” so that “il va bientôt pleuvoir” passes too, or “fait” with the weather, or “est”
 * with the time. The hour is a word written out, as in “il est huit heures”, whereas “il est
 * grand” fails and keeps its person. Questions turn the order round, so a second entry looks for
 * “heure est-” or “temps fait-” in front. “Il y a” and “il reste” have glosses of their own.
 */
const WEATHER = sense('pron', '（谈天气、时间，不翻译）', 'it (of weather and time)');

/** Who does something; “avez-vous la clé” asks for the key. */
const SUBJECT =
  '(?<!-)(?:je|tu|il|on|ils|qui|ne|me|te|(?<!(?:^|\\s)(?:chez|avec|pour|sans|contre|de|à|entre|devant|derrière|comme|que) )(?:elle|nous|vous|elles))';

/** Verbs that others follow: je veux le voir. */
const MODAL =
  '(?:peu[xt]|pouvez|pouvons|veu[xt]|voulez|doi[st]|devez|faut|vai?s|vas?|allez|allons|vont|voudrais|aimerais|sai[st]|pour|sans)(?: pas)?';

/**
 * Decides whether the word behind is an infinitive, so that “je veux le voir” is told from “je
 * veux le pain”. Verbs in -ir, -re and -oir are named one by one; those in -er are matched by
 * shape, with at least five letters: “manger” is “man” + “g” + “er”. That length leaves out “mer”
 * and “cher”, and refusing “i” before “er” leaves out nouns like “papier”. Nouns with a verb's
 * shape, such as “dîner”, are barred by name, so “pour le dîner” keeps its article. It is stricter
 * than the imported INFINITIVE and also serves a `de` entry.
 */
const VERB_AFTER_OBJECT =
  /^ (?:voir|savoir|faire|dire|lire|écrire|prendre|mettre|rendre|vendre|attendre|connaître|boire|finir|choisir|ouvrir|(?!dîner|déjeuner|loyer|foyer|danger|boulanger)\p{Ll}{2,}[^i\s]er)(?!\p{L})/u;

/**
 * Gives one pronoun three entries with the same meaning, one for each place where it is an object
 * and not an article or possessive. It follows a subject in “je le vois”, hangs on a verb by a
 * hyphen in “donne-le”, or stands between a modal or “pour” and an infinitive in “pour le voir”.
 * Only the last also checks what follows, because “pour le pain” begins the same way. SUBJECT
 * refuses a hyphen before it, so “avez-vous la clé” gives no object. Callers must spread the
 * result, since it is an array.
 */
const objects = (token: string, meaning: Homograph['sense']): Homograph[] => [
  { token, after: SUBJECT, sense: meaning },
  { token, after: /\p{L}-$/u, sense: meaning },
  { token, after: MODAL, before: VERB_AFTER_OBJECT, sense: meaning },
];

/** Prepositions, pronouns and whatever else goes with other words. */
export const SMALL_WORDS: Homograph[] = [
  {
    token: 'au|aux',
    after: /(?<!(?:^|\s)(?:pense|goûte|allergique) )$/i,
    before:
      'fromage|lait|jambon|poulet|chocolat|citron|thon|beurre|miel|fruits|légumes|fraises|pommes|œufs|vinaigre',
    word: 'au',
    sense: sense('prep', '加（……的）', 'with (something in it)'),
  },
  {
    token: 'au|aux',
    after: 'allergique',
    word: 'à',
    sense: sense('prep', '（allergique à）对……', '(allergique à) to'),
  },
  {
    token: 'au|aux',
    after: '(?:donn|demand|offr|montr|parl|expliqu|écri|di[st])…(?: (?:du|des|une?|l[ea]s?) …)?',
    before: /^ (?!restaurant|café|téléphone|marché|travail)/,
    word: 'à',
    sense: sense('prep', '给；向；跟', 'to (somebody)'),
  },
  {
    token: 'au|aux',
    after: 'jou…',
    word: 'à',
    sense: sense('prep', '（jouer à）玩……', '(jouer à) tells the game'),
  },
  { token: 'avant', before: /^(?:,|\s?[.?!])/, sense: sense('adv', '以前', 'in the past') },
  {
    token: 'avec',
    before:
      '(?:une?|le|la|des|mon|ma|ton|ta) (?:stylo|crayon|couteau|fourchette|cuillère|baguettes|carte|main|éponge)',
    sense: sense('prep', '用', 'with (a tool)'),
  },
  { token: 'avec', after: 'gentil(?:le)?s?', sense: sense('prep', '对……', 'to (somebody)') },
  {
    token: 'beaucoup',
    after: 'merci|plaît|aim…|ri…|chang…|ressembl…|manqu…',
    sense: sense('adv', '非常；很', 'very much'),
  },
  {
    token: 'bien',
    after: "c'est",
    before: /^ (?:l[ea] |l'|ici|ça|mon|ton|votre)/,
    sense: sense('adv', '确实；就是', 'really; indeed'),
  },
  {
    token: 'dans',
    before: '(?:la|ma|cette|les|une) (?:… )?rues?',
    sense: sense('prep', '在……上；到……上', 'in; on'),
  },
  {
    token: /^d(?:u|es|e la|e l')$/,
    after: 'peur',
    word: 'de',
    sense: sense('prep', '（avoir peur de）怕……', '(avoir peur de) of'),
  },
  {
    token: /^d(?:e|u|es|e la|e l')$/,
    after: 'près|loin',
    word: 'de',
    sense: sense('prep', '（près、loin de）离……', '(près, loin de) from; to'),
  },
  {
    token: /^d(?:e|u|es|e la|e l')$/,
    after: 'parl…',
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
    token: 'de',
    after: 'viens|vient|venons|venez|viennent',
    before: new RegExp(`^ (?:(?:me|te|se|le|la|les) )?${INFINITIVE}`, 'u'),
    sense: sense('prep', '（venir de + 动词）刚刚', '(venir de + verb) just'),
  },
  {
    token: /^d(?:u|es|e la|e l')$/,
    after: /(?:^|\s)(?:re)?(?:vien|ven(?!d)|sor|part(?!ag)|descend|ntr|tomb)\p{L}* $/iu,
    word: 'de',
    sense: sense('prep', '从……；……的（de + 定冠词）', 'from the; of the'),
  },
  {
    token: "d(?:u|e la|e l')",
    after: 'jou…',
    word: 'de',
    sense: sense('prep', '（jouer de）弹……', '(jouer de) tells the instrument'),
  },
  {
    token: 'de',
    after: /(?:^|[\s'’])(?:oubli|arrêt|essa|décid|demand|promet)\p{L}+ (?:pas |plus |jamais )?$/iu,
    before: new RegExp(`^ ${INFINITIVE}`, 'u'),
    sense: BEFORE_VERB,
  },
  {
    token: /^d(?:e|u|es|e la|e l')$/,
    after: 'dépend…',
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
    after: 'chang…',
    sense: sense('prep', '（changer de）换……', '(changer de) tells what is changed'),
  },
  { token: 'de', after: 'pas|plus|jamais', sense: AFTER_NOT },
  {
    token: 'de',
    after:
      'beaucoup|peu|trop|assez|combien|tant|verres?|bouteilles?|kilos?|tasses?|litres?|morceaux?|tranches?|grammes|moins',
    sense: sense('prep', '（放在数量后面，不翻译）', '(after an amount)'),
  },
  {
    token: 'de',
    after: /(?<!(?:^|\s)(?:re)?v(?:ien|en)\p{L}+ )$/iu,
    before: VERB_AFTER_OBJECT,
    sense: BEFORE_VERB,
  },
  {
    token: 'de',
    after: /(?<!(?:^|\s)(?:re)?v(?:ien|en)\p{L}+ )$/iu,
    before: new RegExp(
      `^ (?:(?:(?:ne pas|me|te|se|nous|vous|le|la|les|lui) |[mts]['’])+${INFINITIVE}|(?:venir|partir|sortir|dormir|rire|être|avoir|aller)(?!\\p{L}))`,
      'u',
    ),
    sense: BEFORE_VERB,
  },
  {
    token: /^d(?:e|u|es|e la|e l')$/,
    after: 'contente?s?',
    word: 'de',
    sense: sense('prep', '（content de）对……', '(content de) with'),
  },
  { token: 'de', after: 'rêv…', sense: sense('prep', '（rêver de）梦见……；梦想……', '(rêver de) of') },
  {
    token: /^d(?:e|u|es|e la|e l')$/,
    after: 'pens…',
    word: 'de',
    sense: sense('prep', '（penser de）对……（怎么看）', '(penser de) of'),
  },
  {
    token: 'de',
    after: 'ai|as?|avons|avez|ont|sont',
    before: 'long(?:ue)?s|petite?s|grande?s|bon(?:ne)?s|beaux|belles|nouve(?:aux|lles)|jolie?s',
    word: 'des',
    sense: sense('det', '一些', 'some'),
  },
  { token: 'de', before: /^ (?:quel|ce|l['’]autre) côté/, sense: sense('prep', '在（哪边）', 'on (a side)') },
  {
    token: 'de',
    after: 'au-dess(?:us|ous)',
    sense: sense('prep', '（连着前面的词，不翻译）', '(belongs to the word before)'),
  },
  { token: 'de', after: 'pas faire', sense: AFTER_NOT },
  { token: 'de', before: /^ fièvre/, sense: sense('prep', '（放在数量后面，不翻译）', '(after an amount)') },
  {
    token: 'de',
    after: 'quelque chose|rien',
    sense: sense('prep', '（放在形容词前，不翻译）', '(before an adjective)'),
  },
  {
    token: 'en',
    before: 'français|anglais|chinois|espagnol|allemand|japonais|italien|russe',
    sense: sense('prep', '用（语言）', 'in (a language)'),
  },
  {
    token: 'en',
    before: 'bleu|noir|blanc|rouge|vert|gris|jaune|rose|marron|taille',
    sense: sense('prep', '（颜色、尺码）的', 'in (a color or size)'),
  },
  {
    token: 'en',
    after: /(?:^|\s)(?:[jmts]['’]|(?:il )?n?['’]?y )$/i,
    sense: sense('pron', '它（们）；其中的', 'of it; of them'),
  },
  {
    token: 'en',
    after: SUBJECT,
    before: 'ai|as?|av…|ont|veu…|voul…|prend…|pren…|parl…|reste…|faut|achèt…',
    sense: sense('pron', '它（们）；其中的', 'of it; of them'),
  },
  { token: 'en', before: /^ pens/, sense: sense('pron', '对这个（怎么看）', 'of it') },
  {
    token: 'il',
    before:
      /^ (?:(?:va (?:bientôt |encore )?)?(?:pleu|neig)|(?:fait|a fait|faisait) (?:très |trop |plus )?(?:froid|chaud|beau|frais|gris|mauvais|nuit|jour|clair)|(?:est|était) (?:très |déjà |trop )?(?:tard|tôt|midi|minuit|\p{Ll}+ heures?)(?!\p{L}))/u,
    sense: WEATHER,
  },
  { token: 'il', before: 'en (?:reste|manque)', sense: sense('pron', '（不指谁，不翻译）', 'there') },
  { token: 'il', after: /(?:heure est|temps fait)-$/, sense: WEATHER },
  {
    token: 'il',
    before: /^ (?:n')?y (?:en )?(?:a|avait|aura|aurait|ait)(?!\p{L})/u,
    sense: sense('pron', '（il y a）有（某处有）', '(il y a) there is; there are'),
  },
  // “Merci d’avoir attendu” thanks for what is done already.
  {
    token: 'merci',
    before: /^ d(?:e |')(?!avoir|être)(?:ne pas )?\p{Ll}+(?:er|ir|re)(?!\p{L})/u,
    sense: sense('phrase', '（merci de + 动词）请……', '(merci de + verb) please'),
  },
  {
    token: 'il y a',
    before:
      /^ (?:longtemps|(?:une?|deux|trois|quatre|cinq|six|dix|quelques|\d+) (?:ans?|mois|semaines?|jours?|heures?|minutes?))(?!\p{L})/u,
    sense: sense('phrase', '（多久）以前；已经（多久）', '(some time) ago; for (some time)'),
  },
  ...objects('la', sense('pron', '她；它（宾语）', 'her; it')),
  ...objects('le', sense('pron', '他；它（宾语）', 'him; it')),
  {
    token: 'le',
    before:
      /^ (?:(?:lun|mar|mercre|jeu|vendre|same)di|dimanche|week-end|matin|soir)(?! (?:\d|prochain|dernier|suivant))/,
    sense: sense('det', '在（星期几、早上、晚上）；每', 'on; in the (day, part of the day); every'),
  },
  ...objects('les', sense('pron', '他们；她们；它们（宾语）', 'them')),
  ...objects('leur', sense('pron', '给他们；给她们', 'to them')),
  {
    token: 'pas mal',
    after: /(?:\bne |n')(?:ai|as|a|avons|avez|ont|fait|font) $/i,
    word: 'mal',
    sense: sense('phrase', '不疼', 'no pain'),
  },
  {
    token: 'ça marche',
    after: 'comment',
    word: 'marcher',
    sense: sense('phrase', '怎么用；怎么运转', 'it works'),
  },
  { token: 'moi', after: /\p{L}-$/u, sense: sense('pron', '我；给我', 'me; to me') },
  { token: 'toi', after: /\p{L}-$/u, sense: sense('pron', '你自己', 'yourself') },
  {
    token: 'où',
    after: 'endroit|ville|pays|maison|rue|restaurant|magasin|temps|jour|moment',
    sense: sense('pron', '……的（地方、时候）', 'where; when'),
  },
  { token: 'pardon', before: /^\s*\?/, sense: sense('int', '什么？请再说一遍', 'pardon? say that again') },
  { token: 'par', before: 'la main|le bras', sense: sense('prep', '拉着；抓着（哪儿）', 'by (the hand)') },
  {
    token: 'personne',
    after: /(?:\bne |n['’])(?:(?! (?:pas|une|la|cette|chaque) )[^.!?])*$/i,
    sense: sense('pron', '没有人', 'nobody'),
  },
  { token: 'personne', before: /^ n(?:e |['’])/, sense: sense('pron', '没有人', 'nobody') },
  {
    token: 'plus',
    after: /(?:\bne |n['’])(?:(?!(?<= )pas )[^.!?])*(?<! (?:le|la|les) )$/i,
    sense: sense('adv', '不再', 'no longer'),
  },
  {
    token: 'pour',
    after: 'billets?|train|bus|avion|vol|allers?-retours?|aller simple|part…',
    before: /^ \p{Lu}/u,
    sense: sense('prep', '去（某地）', 'to (a place)'),
  },
  { token: 'pour', after: 'merci', sense: sense('prep', '（merci pour）谢谢……', '(merci pour) for') },
  {
    token: 'pour',
    before:
      /^ (?:une?|deux|trois|quatre|cinq|dix|\d+) (?:nuits?|jours?|heures?|semaines?|mois|ans?)(?!\p{L})/u,
    sense: sense('prep', '（多久）', 'for (so long)'),
  },
  { token: 'pour', after: 'trop …', sense: sense('prep', '对……来说', 'as far as somebody is concerned') },
  { token: 'que', after: /^$/, before: /^ [^.!]*\?/, sense: sense('pron', '什么（提问）', 'what') },
  { token: /^qu[e']?$/, after: "ce|personne|quelqu'un|quelque chose", word: 'que', sense: WHICH },
  // “Plus cher que” compares, and “il dit que” goes on with what is said.
  {
    token: /^qu[e']?$/,
    after:
      /^(?!.*(?:plus|moins|mieux|aussi|même|di[st]|sai[st]|crois) ).*(?:^|\s)(?:l[ea]s?|une?|des) \p{Ll}+ $/iu,
    before: /^['’ ]+(?:je|j['’]|tu|il|elle|on|nous|vous|ils|elles)/,
    word: 'que',
    sense: WHICH,
  },
  {
    token: 'quel|quels|quelle|quelles',
    after: /(?:^|[.!,] ?)$/,
    before: /^ (?!est |sont )[^.?]*!/,
    word: 'quel',
    sense: sense('det', '多么；真', 'what a'),
  },
  {
    token: 'il reste',
    before: "chez|ici|là|dans|au|avec|seul|à (?:la|Paris|l')",
    word: 'rester',
    sense: sense('phrase', '他待在', 'he stays'),
  },
  {
    token: 'de rien',
    after: /(?:\bne |n')[^.!?]+$/i,
    word: 'rien',
    sense: sense('phrase', '什么也（不）', '(not) of anything'),
  },
  {
    token: 'se',
    before: /^ pass/,
    word: 'se passer',
    sense: sense('pron', '（se passer）发生', '(se passer) to happen'),
  },
  { token: 'si', before: /^\s*[!.,]/, sense: sense('adv', '（反驳否定）不，是的', 'yes, after “not”') },
  {
    token: 'si',
    after: /(?:^|\s|['’])(?:suis|es|est|sommes|êtes|sont|était|étais) (?:pas )?$/iu,
    before: /^ (?!(?:je|tu|il|elle|on|nous|vous|ils|elles)(?!\p{L}))\p{Ll}{2}/u,
    sense: sense('adv', '这么；那么', 'so'),
  },
  { token: 'sur', after: 'vue', sense: sense('prep', '朝着；对着', 'of; over') },
  {
    token: 'sur',
    after: 'livres?|films?|articles?|documentaire|reportage|informations?|questions?',
    before: /^ (?!(?:la|le|les|ma|mon|une?) (?:table|chaise|lit|canapé|bureau|sol|étagère|sac))/,
    sense: sense('prep', '关于', 'about'),
  },
];
