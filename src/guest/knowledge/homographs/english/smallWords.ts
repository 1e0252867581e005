/*
 * Tells the meanings of small English words such as “to”, “so” and “one” apart by the text that
 * touches them, and pairs each meaning with a short Chinese and English gloss. Every entry is
 * plain data: a `token`, a pattern for one or both sides of it, the `word` it belongs to and a
 * `sense`. `after` describes the text that ends just before the token, and `before` the text that
 * starts just behind it. `following` builds the entries that need only the left side; its `words`
 * go into a regular expression as source, so they may hold alternatives and groups, and a literal
 * special character needs escaping. The shared patterns for numbers, comparatives and verbs after
 * “to” feed single entries of the one exported list.
 */
import { type Homograph, sense } from '../homograph';
import { VERB_AFTER_TO } from './afterTo';

/**
 * Looks at the text right behind the token, so the leading space is part of the match. Nothing
 * closes the pattern on the right, so the start of a number is enough: “over 50 people” gives “ 50
 * people”, which matches on the 5 alone, and “ twenty” matches through `\w+ty`. “Hundred”,
 * “thousand” and “million” need “a” in front here, while the small numbers stand alone. Capitals
 * do not match. Like the other patterns it has no `g` flag, so this shared object keeps no
 * position between tests.
 */
const NUMBER =
  /^ (?:an? (?:hundred|thousand|million|year|month|week|hour)|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|\w+teen|\w+ty|half|\d)/;

/** A small word that says something else after one of these words. */
const following = (token: string, words: string, zh: string, en: string): Homograph => ({
  token,
  after: new RegExp(`\\b(?:${words}) $`, 'i'),
  word: token,
  sense: sense('prep', zh, en),
});

/** Small words, which mean what the words beside them make of them. */
const MUCH = sense('adv', '（much、far + 比较级）……得多', '(much, far + -er) by a great deal');

/** “Better”, “more”; “water” only looks like it. */
const COMPARATIVE =
  /^ (?:more|less|fewer|worse|better|(?!(?:water|paper|butter|dinner|after|other|over|ever|under|power|either|never|summer|winter|number|pepper|sugar|beer|rather|further|longer than that)\b)[a-z]+er)\b/;

/**
 * Each pattern must keep its anchor and its space: `after` ends in “ $”, `before` starts with “^
 * ”, or with punctuation where the word closes a phrase. A negative lookbehind before `$` accepts
 * any left side but the listed words, even an empty one; adding `(?<=\w )` demands a word there.
 * Many `before` patterns leave out the `i` flag on purpose of `[A-Z]`, which stands for a name: in
 * “nice to meet you” a flag would let “m” pass as a capital. A `token` may be a phrase or a
 * pattern, so `word` can differ: “after all” carries “after”, and “an” carries “a”.
 */
export const SMALL_WORDS: Homograph[] = [
  {
    token: 'much',
    after: /(?<!\b(?:how|that|so|as|too|very) )$/i,
    before: COMPARATIVE,
    word: 'much',
    sense: MUCH,
  },
  { token: 'far', before: COMPARATIVE, word: 'far', sense: MUCH },
  {
    token: 'so',
    after: /\b(?:hope|think|thought|suppose|do|does|did|done) $/i,
    before: /^(?:[.,!?]|$| (?:when|than|before|again|more radically|elsewhere)\b)/,
    word: 'so',
    sense: sense('adv', '这样', 'what was said before'),
  },
  { token: 'so', after: /\bor $/i, word: 'so', sense: sense('adv', '（or so）左右', '(or so) about') },
  {
    token: 'to',
    after: /\bbelong(?:s|ed|ing)? $/i,
    word: 'to',
    sense: sense('prep', '（belong to）属于', '(belong to) tells whose it is'),
  },
  {
    token: 'to',
    after:
      /\b(?:allergic|appl(?:y|ies|ied)|appeal(?:s|ed)?|attention|happen(?:s|ed|ing)?|nice|kind|rude|polite|cruel|important|useful|use only|foreign|new|open|reacts?|answers?) $/i,
    before:
      /^ (?:(?:me|you|him|her|us|them|it|my|your|his|her|our|their|the|an?|people|students|somebody|other|others|each|every\w*|nobody|experts|visitors|nuts|milk|fish|how|what|corals)\b|[A-Z])/,
    word: 'to',
    sense: sense('prep', '对', 'tells whom or what it is about'),
  },
  {
    token: 'from',
    after:
      /\b(?:keep|keeps|kept|keeping|stop|stops|stopped|prevent|prevents|prevented|save|saves|saved) (?:\w+ ){1,3}$/i,
    before: /^ (?!morning|evening|spring|beijing)[a-z]+ing\b/i,
    word: 'from',
    sense: sense('prep', '（keep / stop … from）使……不', '(keep / stop … from) so that it does not happen'),
  },
  following(
    'from',
    'differ(?:s|ed|ing|ent|ently)?(?: [a-z]+)?',
    '跟……（不同）',
    '(different from) compared with',
  ),
  following('from', 'far|away|minutes|hours|miles|kilometers|blocks', '离', 'tells how far away'),
  following(
    'to',
    'in meaning|close in \\w+',
    '跟……（意思最近）',
    '(closest in meaning to) tells what it is like',
  ),
  following('to', 'due', '（due to）由于', '(due to) because of'),
  following('to', 'an end', '（put an end to）使……（结束）', '(put an end to) tells what is ended'),
  following('to', 'in relation', '（in relation to）相对于', '(in relation to) compared with'),
  following(
    'to',
    'injur(?:y|ies)|harm|damage|danger|threat|exposed|sensitive|harmful',
    '对',
    'tells who suffers',
  ),
  following(
    'at',
    'good|bad|poor|better|best|terrible|slow',
    '在……方面',
    'tells what one can do well or badly',
  ),
  following('by', 'mean', '（mean by）用……（指什么）', '(mean by) tells which words are meant'),
  following('of', 'full', '（full of）满是……', '(full of) tells what it is filled with'),
  following(
    'of',
    'ashamed|proud|tired|sick|fond|jealous|sure|certain',
    '对；因为',
    'tells what the feeling is about',
  ),
  following(
    'of',
    'made|built|consists?|consisted|consisting|composed',
    '由；用',
    'tells what it is made from',
  ),
  following('of', 'think|thinks|thought|thinking|hear|heard|aware|dream|speaks?|told', '关于；到', 'about'),
  following('for', 'ask(?:s|ed|ing)?(?: it)?', '（ask for）要……', '(ask for) tells what you want'),
  {
    token: 'in',
    before: /^ (?:meaning|size|color|number|length|weight|shape|age|quality|relation)\b/,
    word: 'in',
    sense: sense('prep', '在……方面', 'as far as something is concerned'),
  },
  {
    token: 'in',
    before: /^ (?:danger|trouble|use|peace|motion|silence|secret|pain|need|doubt|a hurry)\b/,
    word: 'in',
    sense: sense('prep', '处于……（之中）', 'tells in what state'),
  },
  {
    token: 'in',
    before: /^ (?:\w+ ){0,4}languages?\b/,
    after: /\b(?:sa(?:y|id)|speak|spoken|writ(?:e|ten)|written|sing|read|is|it|them) $/i,
    word: 'in',
    sense: sense('prep', '用（语言）', 'by means of (a language)'),
  },
  {
    token: 'one',
    after:
      /(?<!\b(?:in|for|only|than|just|within|after|per|takes?|lasts?|is|was|least|every|this|that|the) )$/i,
    before:
      /^ (?:day|morning|evening|night|afternoon)\b(?!, please| (?:a|per|off|of|at|is|later|before|ago|after)\b)/,
    word: 'one',
    sense: sense('det', '某（天）', 'not said which'),
  },
  {
    token: 'so',
    after: /\b(?:doing|if) $/i,
    before: /^,/,
    word: 'so',
    sense: sense('adv', '这样', 'what was said before'),
  },
  {
    token: 'much',
    after: /\b(?:thank you|thanks|like \w+|love \w+) (?:very|so) $/i,
    word: 'much',
    sense: sense('adv', '非常', 'to a high degree'),
  },
  {
    token: 'since',
    after: /\b(?:has|have|had) $/i,
    word: 'since',
    sense: sense('adv', '从那以后', 'from then until now'),
  },
  {
    // “For over five days” is more than five.
    token: 'over',
    after:
      /(?<!\b(?:for|lasts?|lasted|tak(?:e|es|en|ing)|took|after|is|was|are|were|and|of|than|by|with|to|just) )(?<=\w )$/i,
    before:
      /^ (?:(?:the (?:next|last|past)|two|three|four|five|six|seven|eight|nine|ten|\d+|several|many) )+(?:minutes|hours|days|weeks|months|years|centuries)\b/,
    word: 'over',
    sense: sense('prep', '在……期间', 'during'),
  },
  ...(
    [
      ['up', '（turn up）开大', '(turn up) louder'],
      ['down', '（turn down）调小', '(turn down) less loud'],
      ['on', '（turn on）打开', '(turn on) so that it works'],
    ] as const
  ).map(
    ([token, zh, en]): Homograph => ({
      token,
      after: /\bturn(?:s|ed|ing)? (?:it|them|this|that|(?:the|your|my) \w+) $/i,
      before: /^(?:[.,!?]|$| (?:and|or|but|please|a little|when|before|for)\b)/,
      word: token,
      sense: sense('adv', zh, en),
    }),
  ),
  {
    token: 'up',
    after: /\btime['’]s $/i,
    word: 'up',
    sense: sense('adv', '到了；完了', 'over'),
  },
  {
    token: 'on',
    after: /\b(?:is|are|was|were|['’]s) (?:still |always )?$/i,
    before: /^(?:[.,!?]|$| (?:all|again)\b)/,
    word: 'on',
    sense: sense('adv', '开着', 'working'),
  },
  {
    token: 'off',
    after: /\b(?:is|are|was|were|['’]s|['’]m|day|days|week) (?:still )?$/i,
    before: /^(?:[.,!?]|$| (?:today|tomorrow|on|next|this)\b)/,
    word: 'off',
    sense: sense('adv', '休息；取消了；关着', 'free from work; not taking place; not working'),
  },
  following('on', 'based', '（based on）以……（为基础）', '(based on) tells what it comes from'),
  {
    token: 'on',
    after: /\bcome $/i,
    before: /^[,.!]/,
    word: 'on',
    sense: sense('adv', '（come on）快点；加油', '(come on) hurry up; try hard'),
  },
  {
    token: 'out',
    after: /\b(?:lights?|fire|candle|power|electricity) (?:has |have |just )?(?:go|goes|went|gone) $/i,
    word: 'out',
    sense: sense('adv', '（go out）灭了；停了', '(go out) no longer burning or working'),
  },
  {
    token: 'so',
    after: /(?:^|[.!?,–“"] ?|\band )$/i,
    before:
      /^ (?:do|does|did|am|is|are|was|were|have|has|can|will|would) (?:I|we|he|she|they|you|my \w+)[.,!?]/,
    word: 'so',
    sense: sense('adv', '也', 'too'),
  },
  {
    token: 'so',
    after: /\bthat $/i,
    before: /^\?/,
    word: 'so',
    sense: sense('adv', '这样', 'what was said before'),
  },
  following('off', 'percent|%|dollars|euros', '（便宜）掉', '(so much) cheaper'),
  {
    token: 'best',
    after: /(?<!\b(?:the|my|your|his|her|its|our|their|is|are|was|at|very|second) )(?<=\w )$/i,
    before: /^(?:[.,?!]| (?:when|about|everywhere|sums|forgotten|in the|at)\b)/,
    word: 'best',
    sense: sense('adv', '最（好、喜欢）', 'more than all others'),
  },
  {
    token: 'outside',
    after: /\b(?:an|the|their|our) $/i,
    before: /^ (?!of\b)[a-z]/,
    word: 'outside',
    sense: sense('adj', '外面的；外部的', 'from another place'),
  },
  {
    token: /^an?$/i,
    after: /\b(?:once|twice|times|hours?|days?|dollars?|euros?|cents?|miles?|cups?|much|\d+) $/i,
    before: /^ (?:day|week|month|year|hour|night|person|minute|kilo|pound)\b/,
    word: 'a',
    sense: sense('det', '每', 'each'),
  },
  {
    token: /^an?$/i,
    // Forty loaves a day, an apple a day.
    after: /\b(?:one|two|three|four|five|six|seven|eight|nine|ten|an|\w+teen|\w+ty|hundred|\d+) [a-z]+ $/,
    before: /^ (?:day|week|month|year)\b/,
    word: 'a',
    sense: sense('det', '每', 'each'),
  },
  {
    token: 'for',
    before: /^ (?:breakfast|lunch|dinner|dessert)\b/,
    word: 'for',
    sense: sense('prep', '当（早饭、午饭……）', 'as (a meal)'),
  },
  {
    token: 'for',
    after: /\btoo (?!much |many )\w+ $/i,
    word: 'for',
    sense: sense('prep', '对……来说', 'as far as somebody is concerned'),
  },
  {
    token: 'for',
    after: /\bwait(?:s|ed|ing)? $/i,
    before:
      /^ (?!an? (?:hour|minute|moment|while|day|week|long)|\w+ (?:hours|minutes|days|weeks|months|years))/,
    word: 'for',
    sense: sense('prep', '（wait for）等……', '(wait for) until somebody comes'),
  },
  {
    token: 'how',
    before: /^ (?:old|long|far|big|tall|high|deep|wide|large|heavy|fast|often|late|soon)\b/,
    word: 'how',
    sense: sense('adv', '多（大、长、远……）', 'to what degree'),
  },
  {
    token: 'in',
    before:
      /^ (?:English|Chinese|Spanish|French|German|Japanese|Korean|Russian|Latin)\b(?!-| [a-z]*(?:town|cit))/,
    word: 'in',
    sense: sense('prep', '用（语言）', 'by means of (a language)'),
  },
  {
    token: 'on',
    after:
      /\b(?:try|tried|trying|put|puts|putting) (?:it|them|this|that|these|those|(?:the|my|your|his|her) \w+) $/i,
    before: /^(?:[.,!?]|$| (?:and|before|first)\b)/,
    word: 'on',
    sense: sense('adv', '（穿、戴）上', '(to have clothes) on the body'),
  },
  {
    token: 'one',
    after:
      /\b(?:(?:the|this|another|which|an?)(?: (?!\w*(?:one|day)\b)\w+)?|(?:than|like|is|take|want|to) that) $/i,
    before: /^(?: (?:is|that|with|in|on|for|please|over|here|there|from)\b|[.,!?]|$)/,
    word: 'one',
    sense: sense('pron', '……的（那个）；个（说过的东西）', 'the thing spoken of'),
  },
  {
    token: 'what',
    before: /^ an? [^.?]*!/,
    word: 'what',
    sense: sense('det', '多么；真', '(tells how strong a feeling is)'),
  },
  {
    token: 'how',
    before: /^ (?!(?:do|does|did|is|are|was|were|can|could|about|to|much|many)\b)\w+!/,
    word: 'how',
    sense: sense('adv', '多么；真', '(tells how strong a feeling is)'),
  },
  {
    token: 'with',
    after:
      /\b(?:eat|pay|write|cut|clean|wash|open|draw|pays|paid|written|wrote|made)(?: (?:it|them|rice|noodles))? $/i,
    before:
      /^ (?!(?:me|you|him|her|us|them|friends|family|others|people|everyone|(?:my|your|his|her|our|their|the|an?) (?:mom|dad|parents|family|friends?|wife|husband|kids|colleagues?))\b|[A-Z])/,
    word: 'with',
    sense: sense('prep', '用', 'by means of'),
  },
  {
    token: 'to',
    after: /\blisten(?:s|ed|ing)? $/i,
    word: 'to',
    sense: sense('prep', '（listen to）听……', '(listen to) tells what you hear'),
  },
  {
    token: 'to',
    after: /\b(?:talk|speak|spoke|say|said|nice|kind|rude|polite)(?:s|ed|ing)? $/i,
    before: /^ (?:(?:me|you|him|her|us|them|my|your|his|their|the|a|people)\b|[A-Z])/,
    word: 'to',
    sense: sense('prep', '对；跟', 'tells who hears it'),
  },
  {
    token: 'in',
    after:
      /\b(?:come|comes|came|coming|go|goes|went|sinks?|moved?|moving|settles?|squeezed|let (?:me|him|her|us|them)) $/i,
    before: /^(?:[.,!?”]|$| (?:and|please|now)\b)/,
    word: 'in',
    sense: sense('adv', '进来；进去', 'to the inside'),
  },
  {
    token: 'for',
    after: /\b(?:leave|leaves|left|leaving|train|bus|flight|ticket|tickets) $/i,
    before: /^ [A-Z]/,
    word: 'for',
    sense: sense('prep', '往；去（某地）', 'to (a place)'),
  },
  {
    token: 'by',
    before: /^ (?:card|credit card|phone|e-?mail|mail|hand)\b/,
    word: 'by',
    sense: sense('prep', '用', 'by means of'),
  },
  {
    token: 'of',
    after: /\bafraid $/i,
    word: 'of',
    sense: sense('prep', '（afraid of）怕……', '(afraid of) tells what frightens'),
  },
  {
    token: 'of',
    after: /\b(?:glass|cup|bottle|piece|slice|box|pair|bag|bowl|kilo|pound|loaf)(?:e?s)? $/i,
    word: 'of',
    sense: sense('prep', '（一杯、一片、一箱）……', 'tells what there is in it'),
  },
  {
    token: 'to',
    before: VERB_AFTER_TO,
    word: 'to',
    sense: sense('part', '（放在动词前）', 'goes before a verb'),
  },
  {
    token: 'later',
    after: /\b(?:see|talk to|call) (?:you|me|him|her|them) $/i,
    word: 'later',
    sense: sense('adv', '以后；待会儿', 'after some time'),
  },
  {
    token: 'by',
    before: /^ (?:bus|train|car|plane|taxi|bike|boat|subway)\b/,
    word: 'by',
    sense: sense('prep', '坐（车）', 'tells how you travel'),
  },
  {
    token: 'since',
    after: /\bever $/i,
    word: 'since',
    sense: sense('adv', '从那以后一直', 'from then until now'),
  },
  {
    token: 'since',
    before:
      /^ (?:last|yesterday|this morning|then|noon|childhood|\d|(?:Mon|Tues|Wednes|Thurs|Fri|Satur|Sun)day|(?:Jan|Feb|Mar|Apr|May|Jun|Jul|Aug|Sep|Oct|Nov|Dec)|(?:one|two|three|four|five|six|seven|eight|nine|ten) )/,
    word: 'since',
    sense: sense('prep', '自从', 'from then until now'),
  },
  {
    token: 'in',
    before:
      /^ (?:half an hour|(?:an?|one|two|three|four|five|six|ten|fifteen|twenty|thirty|\d+|a few|a couple of) (?:second|moment|minute|hour|day|week|month|year)s?)\b(?! of)/,
    word: 'in',
    sense: sense('prep', '（多久）以后；（多久）之内', 'after (some time); within'),
  },
  {
    token: 'past',
    after: /\b(?:half|quarter|five|ten|twenty|minutes?) $/i,
    word: 'past',
    sense: sense('prep', '（几点）过', 'after (the hour)'),
  },
  {
    token: 'past',
    after: /\b(?:go|goes|going|went|walk|walked|drive|drove|run|ran|right|just) $/i,
    word: 'past',
    sense: sense('prep', '经过', 'by and on'),
  },
  {
    token: 'after all',
    before: /^ (?:the|my|your|his|her|our|their|this|that|these|those|of)\b/,
    word: 'after',
    sense: sense('phrase', '在所有……以后', 'when all of it is over'),
  },
  { token: 'over', before: NUMBER, word: 'over', sense: sense('prep', '超过；多', 'more than') },
  {
    token: 'there',
    after: /(?<!\b(?:people|every\w+|nobody|who|weather|food|live|go|went|was|were) )$/i,
    before: /^ (?:are|was|were|will be|isn|aren|wasn|weren|has been|have been)(?![a-z])/,
    word: 'there',
    sense: sense('pron', '（there + be）有', '(there + be) tells that something exists'),
  },
  {
    token: 'there',
    after: /(?:^|[.!?,“"] ?)(?:is|are|was|were) $/i,
    word: 'there',
    sense: sense('pron', '（be + there）有……吗', '(be + there) asks whether something exists'),
  },
  {
    token: 'one',
    after: /(?:^|[.,;:] ?|\b(?:what|that|if|how|where|whether|and|as|than|when|which) )$/i,
    before: /^ (?:can|cannot|might|must|should|could|may|has|needs|would|honestly)\b/,
    word: 'one',
    sense: sense('pron', '人们；一个人（泛指）', 'people in general'),
  },
  {
    token: 'for good',
    before: /^ [a-z]/,
    word: 'for',
    sense: sense('phrase', '为了好的……', 'for something good'),
  },
  {
    token: 'so that',
    before: /^ (?:is|was|day|night|time)\b/,
    word: 'so',
    sense: sense('phrase', '所以那……', 'therefore that'),
  },
  {
    token: 'but',
    after: /\b(?:nothing|all|anything|everything|nobody) $/i,
    // “I know nothing, but I try” is often written without its comma.
    before: /^ (?!(?:I|you|he|she|it|we|they|there|not|still|now|then)\b)/i,
    word: 'but',
    sense: sense('prep', '除了', 'except'),
  },
  {
    token: 'to',
    after: /\bgoing $/i,
    before: /^(?: ___| \+| …|[，。：”]|$)/,
    word: 'to',
    sense: sense('part', '（放在动词前）', 'goes before a verb'),
  },
  {
    token: 'to',
    after: /(?:\b(?:how|hard) |\b(?:seem|begin|like|want|need|have|forget)s? |\b(?:began|wanted) )$/i,
    before: /^ (?:[A-Z][a-z]+ (?:an?|your|the|Old)\b|Find\b|thank\b|whistle\b|work\b)/,
    word: 'to',
    sense: sense('part', '（放在动词前）', 'goes before a verb'),
  },
  {
    token: 'up',
    after: /\btime (?:is|was) $/i,
    word: 'up',
    sense: sense('adv', '到了；完了', 'over'),
  },
  {
    token: 'up',
    before: /^ to(?:$| (?:an? (?:third|quarter|half)|half|\d))/,
    word: 'up',
    sense: sense('adv', '（up to）多达', '(up to) as much as'),
  },
  {
    token: 'well',
    after: /\b(?:may|might|could) $/i,
    word: 'well',
    sense: sense('adv', '（may well）很可能', '(may well) probably'),
  },
  {
    token: 'well',
    after: /(?:^|[“"] ?|[.?!] )$/,
    before: /^,/,
    word: 'well',
    sense: sense('int', '嗯；那么', 'said before you answer'),
  },
  {
    token: 'as well',
    after: /\bmight $/i,
    word: 'as well',
    sense: sense('phrase', '（might as well）还不如', '(might as well) it would be no worse to'),
  },
  {
    token: 'while',
    after: /\b(?:a|little|long|short) $/i,
    word: 'while',
    sense: sense('n', '一会儿', 'some time'),
  },
  {
    token: 'over',
    before: /^ there\b/,
    word: 'over',
    sense: sense('adv', '（over there）在那边', '(over there) at that place'),
  },
  {
    token: 'over',
    after: /\ball $/i,
    before: /^ (?:the|my|your|this|our)\b/,
    word: 'over',
    sense: sense('prep', '到处；遍', 'everywhere in'),
  },
  {
    token: 'over',
    after: /\bw[io]n (?:\w+ )?$/i,
    word: 'over',
    sense: sense('adv', '（win over）争取过来', '(win over) to your side'),
  },
  {
    token: 'on',
    after: /\bdepend(?:s|ed|ing)? (?:mainly )?$/i,
    word: 'on',
    sense: sense('prep', '（depend on）看……；靠……', '(depend on) tells what decides'),
  },
  {
    token: 'on',
    after: /\b(?:go|goes|went|going|keep|kept|walked|farther|decades|lives) $/i,
    before: /^(?:[.,!?]| (?:because|and|without|to find|\w{2,}ing)\b)/,
    word: 'on',
    sense: sense('adv', '继续；往前', 'further'),
  },
  {
    token: 'on',
    after: /^(?:Is|Are) [^?]* $/,
    before: /^\?/,
    word: 'on',
    sense: sense('adv', '开着', 'working'),
  },
  {
    token: 'provided',
    before: /^ that\b/,
    word: 'provided',
    sense: sense('conj', '只要', 'if'),
  },
  {
    token: 'across',
    after: /\b(?:meters|miles|feet|\w+meters|inches) $/i,
    word: 'across',
    sense: sense('adv', '宽；直径', 'from side to side'),
  },
  {
    token: 'some',
    before: /^ (?:\w+ )?(?:hundred|thousand|million)\b/,
    word: 'some',
    sense: sense('adv', '大约', 'about'),
  },
  {
    token: 'by',
    before:
      /^ (?:an? (?:third|quarter|fifth|half)(?= and|[.,!?]|$)|a single yard|(?:only )?(?:a few|\w+) (?:sizes|degrees|percent))/,
    word: 'by',
    sense: sense('prep', '（相差）多少', 'tells how large a difference is'),
  },
  {
    token: 'for',
    after: /\blook(?:s|ed|ing)? $/i,
    word: 'for',
    sense: sense('prep', '（look for）找……', '(look for) tells what you want to find'),
  },
  {
    token: 'for',
    after: /\bexcept $/i,
    word: 'for',
    sense: sense('prep', '（except for）除了', '(except for) tells what is left out'),
  },
  {
    token: 'all',
    before: /^ right\b/,
    word: 'all right',
    sense: sense('adv', '（all right）好', '(all right) OK'),
  },
  {
    token: 'one',
    after: /(?:\b(?:whom|than|where|forests)|\bshows that|, and that) $/i,
    before: /^ (?:can|has|was|is \w+ing|does)\b/,
    word: 'one',
    sense: sense('pron', '人们；一个人（泛指）', 'people in general'),
  },
  {
    token: 'to',
    after: /\b(?:want|need|would like|love|nice|hope|decide|able) $/i,
    before: /^(?: …|[。，”]|$)/,
    word: 'to',
    sense: sense('part', '（放在动词前）', 'goes before a verb'),
  },
  {
    token: 'either',
    before: /^ [^.!?;]* or\b/,
    word: 'either',
    sense: sense('conj', '（either … or）或者……或者', '(either … or) one of two'),
  },
  {
    token: 'either',
    after: /(?:n['’]t|\bnot) [^.]*$/i,
    before: /^(?:[.,!?]|$)/,
    word: 'either',
    sense: sense('adv', '也（不）', 'also (not)'),
  },
  {
    token: 'very',
    after: /\bthe $/i,
    before: /^ (?:problem|thing|moment|same|person|word)\b/,
    word: 'very',
    sense: sense('adj', '正是那个', 'exactly that'),
  },
  {
    // A lesson that names the word may mean either.
    token: 'to',
    after: /(?:^|[\p{Script=Han}、] ?“?|“)$/u,
    before: /^(?:”| ?[\p{Script=Han}，。、])/u,
    word: 'to',
    sense: sense('prep', '到；往；向；（放在动词前）', 'in the direction of; goes before a verb'),
  },
];
