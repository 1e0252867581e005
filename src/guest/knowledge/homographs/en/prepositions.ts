/*
 * Chooses the sense of a preposition or verb particle from the words around it, and also tells
 * “to” before a verb from “to” before a place or person. Longer patterns are built first as
 * constants, since the table reads them while the module loads; those for “sleep in” and for verbs
 * after “to” are imported. Some entries overlap, with the narrower one placed higher: “solved by
 * giving up” fits the `by` entry that needs `DONE` and also the looser one for -ing words below
 * it. The shared regexes have no `g` or `y` flag, so they keep no match position between uses.
 */
import { ENDS, type Homograph, sense } from '../homograph';
import { SLEEPS_LATE, VERB_AFTER_TO } from './neighbors';

/**
 * Tells “over” as “more than” from “over” as a place: “over a hundred” matches, “over a fence”
 * does not, because an article needs one of the listed words after it. No boundary closes the
 * group, so one digit is enough and “over 350 people” matches on the 3. “It happened over three
 * days” fits this pattern as well as the higher `over` entry for a period, which is why that entry
 * lists words such as “for” and “lasted” that it refuses. “For over five days” is refused there
 * and still matches here.
 */
const NUMBER =
  /^ (?:an? (?:hundred|thousand|million|year|month|week|hour)|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|\w+teen|\w+ty|half|\d)/;

/**
 * Kept as a string, with doubled backslashes, because `HOW_LONG` and the “out of” entry splice it
 * into larger patterns. The outer `(?:…)` must stay, or its alternatives would spill into the
 * pattern around it. `HOW_LONG` can use it twice in a row: in “for two or three weeks” the
 * optional part takes “two or”, the next count takes “three”, and “week” plus `s` ends the match.
 * Figures such as “1,500” and “2.5” count as one number. In “out of 10,” the comma is taken at
 * first, then given back so that the closing `\b` can match.
 */
const COUNT =
  '(?:one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|\\w+teen|\\w+ty(?:-\\w+)?|(?:a |several )?(?:hundred|thousand|million)|\\d[\\d,.]*)';

/** “For a week”, “for most of my life”, “for less than a mile”; but “for a day trip”. */
const HOW_LONG = new RegExp(
  `^ (?:(?:at least|up to|less than|more than|all but|just|only|about|almost|nearly|over|around|quite) )*(?:${[
    `(?:an?|another|half an?|some|several|many|(?:a )?few|a couple of|\\w+s of|(?:${COUNT} (?:or|to) )?${COUNT})(?: (?:${COUNT}|very|long|short|whole|good|full|more))* (?:second(?=s\\b|[.,;!?]|$| (?:and|or|before|to)\\b)|minute|moment|hour|day|morning|night|week|month|year|decade|century|centurie|generation|while|mile|kilometer|meter|yard|page|block)s?\\b(?!['’]| (?:trip|out|at|off)\\b)`,
    '(?:a (?:very )?(?:long |short )?|some )time\\b',
    '(?:(?:hour|day|week|month|year|decade|generation|mile)s|centuries|ages)\\b(?! of\\b)',
    '(?:most|much|the rest) of (?:\\w+ ){0,2}?(?:history|life|lives|time|day|night|week|year|century|way)\\b',
    `the (?:first|last|next|past) (?:(?:few|several|${COUNT}) (?:hour|day|week|month|year|mile)s|(?:hour|week|month|year))\\b`,
    'the (?:whole|entire) (?:day|night|week|month|year|summer|winter|time|morning|afternoon|evening|trip|way)\\b',
    '(?:(?:so|as|too|very|how) long\\b|long(?=[.,;:!?]|$))',
  ].join('|')})`,
  'i',
);

/** “On Fridays”, “on a clear night”; but “on a night train”. */
const DAY = new RegExp(
  `^ (?:${[
    '(?:Mon|Tues|Wednes|Thurs|Fri|Satur|Sun)day',
    '(?:(?:an?|the|that|this|those|these|most|every|some|many|any|all|my|your|his|her|our|their|which|what) )(?:(?!(?:at|in|on|of|by|for|from|to|with|th[aeio]\\w*|my|your|his|her|our|all|last|next|every|yesterday|tomorrow|and|or|until)\\b)\\w+ ){0,2}(?:weekday|(?:Mon|Tues|Wednes|Thurs|Fri|Satur|Sun)?day|morning|afternoon|evening|night|weekend|birthday|anniversary)s?\\b(?! (?:train|trip|bus|shift|cake|card|flight|sky|school|care)s?\\b)',
    '(?:January|February|March|April|May|June|July|August|September|October|November|December) (?:\\d|the|\\w+(?:st|nd|rd|th)\\b)',
    '(?:\\w+ )?(?:weekday|\\w+day|morning|afternoon|evening|night|weekend)s\\b',
  ].join('|')})`,
);

/** What is done to somebody stands before “by”. */
const DONE =
  /(?:(?<!\b(?:di|work|pass|walk|stopp?|dropp?|liv|stay|arriv|travel|hurri|need|ne|se|fe|bre|spe))(?<=[a-z]{2})ed|\b(?:made|told|paid|cut|set|said|heard|given|found|eaten|caught|built|held|kept|(?:over)?taken|written|sold|shown|known|(?:fore)?seen|sent|spoken|thrown|chosen|driven|bought|brought|taught|stolen|hidden|forgotten|worn|drawn|blown|fed|read|sung|won|led|lent|struck|beaten|(?:mis)?understood|woken|broken|bitten|run|done))(?:,[^,.?!]+,)?(?: \w+ly)? $/i;

/** Whom or what something is about: no verb. */
const SOMEBODY =
  /^ (?:(?:me|you|him|her|us|them|it|my|your|his|her|our|their|the|an?|people|students|somebody|other|others|each|every\w*|nobody|experts|visitors|nuts|milk|fish|how|what|corals)\b|[A-Z])/;

/** What “the … the” joins. */
const MORE =
  'more|less|fewer|better|worse|sooner|longer|older|bigger|harder|faster|higher|closer|earlier|later|greater|larger|smaller|easier|louder|warmer|colder';
/**
 * Both halves of the pair get this sense, each through its own `the` entry. In “The more we read,
 * the better we write” the first “The” sees “more we” next and finds “the better” further on; the
 * second “the” looks back to “The more we read, ” and has “better” after it. `[^.?!]*` keeps the
 * two halves within one sentence, and the second entry also needs the comma right before it. “The
 * more expensive one” fails the first pattern, since neither a comma nor one of the listed
 * subjects follows. A comparative added to `MORE` reaches both entries.
 */
const THE_MORE = sense('adv', '（the more … the more）越……越', '(the more … the more) by so much');

const SLEPT_LATE = sense('adv', '（sleep in）睡懒觉', '(sleep in) late');

/** Prepositions, and the ends of verbs: “turn it off”. */
export const PREPOSITIONS: Homograph[] = [
  {
    token: 'across',
    after: 'meters|miles|feet|…meters|inches',
    sense: sense('adv', '宽；直径', 'from side to side'),
  },
  {
    token: 'after',
    after: /\bone (?:[a-z]+ )?$/i,
    before: 'another|the other',
    sense: sense('prep', '（one after another）一个接一个', '(one after another) each behind the last'),
  },
  {
    token: 'apart',
    after: 'years|months|weeks|days|hours|miles|kilometers|meters',
    sense: sense('adv', '相隔', 'from one to the other'),
  },
  {
    token: 'apart',
    after: /\b(?:tell(?:s|ing)?|told) (?:\w+ ){1,4}$/i,
    sense: sense('adv', '（tell apart）区分开', '(tell apart) so that the difference is seen'),
  },
  {
    token: 'around',
    after: 'see you',
    before: ENDS,
    sense: sense('adv', '（see you around）回头（见）', '(see you around) some time soon'),
  },
  {
    token: 'around',
    after: /\bturn(?:s|ed|ing)? [^.,?!]*$/i,
    before: /^(?:[.,!?]|$| and\b)/,
    sense: sense('adv', '（turn around）转过来；倒过来', '(turn around) to the other side'),
  },
  {
    token: 'around',
    after: /(?<!\b(?:way|year) )$/i,
    before: /^(?:[.,;!?]|$)/,
    sense: sense('adv', '附近；四处', 'near here; here and there'),
  },
  {
    token: 'at',
    after: 'good|bad|poor|better|best|terrible|slow',
    sense: sense('prep', '在……方面', 'tells what one can do well or badly'),
  },
  {
    token: 'at',
    after:
      /(?<!\b(?:an?|the|this|that) )\b(?:(?:look|bark|laugh|shout|yell|scream|point|aim|nodd?|throw)(?:s|ed|ing)?|threw|(?:glanc|star|smil|gaz|wav)(?:e|es|ed|ing))(?: (?:up|down|back|out|straight))? $/i,
    before:
      /^ (?!(?:night|noon|midnight|lunch|dinner|home|school|work|first|last|least|once|one|\d|the (?:same|end|beginning|time|party|station)))/,
    sense: sense('prep', '朝着；对着', 'towards'),
  },
  {
    token: 'at',
    before:
      /^ (?:(?:an?|the|this|that|half|full|what|any|its|their) )?(?:(?:\w+ )?(?:price|cost|speed|rate|pace|temperature|discount)s?|(?:half|third|quarter|fraction) (?:of )?(?:the|its) (?:price|cost))\b/,
    sense: sense('prep', '以（价格、速度、温度）', 'tells the price, the speed or the like'),
  },
  {
    token: 'away',
    after: /\b(?:throw|throws|threw|thrown|throwing) (?:(?:\w+ ){0,3})$/i,
    sense: sense('adv', '（扔）掉', '(throw away) into the garbage'),
  },
  {
    token: 'away',
    after: /\bput (?:(?:it|them|your \w+) )?$/i,
    sense: sense('adv', '（put away）收起来', '(put away) to its place'),
  },
  {
    token: 'by',
    before: 'myself|yourself|himself|herself|itself|ourselves|yourselves|themselves',
    sense: sense('prep', '（by oneself）独自；靠自己', '(by oneself) alone'),
  },
  {
    token: 'by',
    after: 'mean',
    sense: sense('prep', '用……（指什么）', '(mean by) tells which words are meant'),
  },
  {
    token: 'by',
    after: /\bjudg(?:e|es|ed|ing) (?:\w+ ){0,3}$/i,
    sense: sense('prep', '根据；由', 'according to; done by'),
  },
  // Nobody pays a watchman by the thief.
  {
    token: 'by',
    after: /\b(?:pa(?:y|ys|id|ying)|charg\w+|rent\w*|sells?|sold) [^.,?!]*$/i,
    before: /^ the (?:hour|day|week|month|dozen|pound|kilo|piece|page|fire)(?:[.,]|$)/,
    sense: sense('prep', '按（小时、件……）', 'tells what is counted'),
  },
  {
    token: 'by',
    before: 'card|credit card|phone|e-?mail|mail|hand',
    sense: sense('prep', '用', 'by means of'),
  },
  {
    token: 'by',
    before: 'bus|train|car|plane|taxi|bike|boat|subway',
    sense: sense('prep', '坐（车）', 'tells how you travel'),
  },
  {
    token: 'by',
    before:
      /^ (?:an? (?:third|quarter|fifth|half)(?= and|[.,!?]|$)|a single yard|(?:only )?(?:a few|\w+) (?:sizes|degrees|percent))/,
    sense: sense('prep', '（相差）多少', 'tells how large a difference is'),
  },
  // But “one by one” and “it rose by ten.”
  {
    token: 'by',
    after:
      /(?<!\b(?:one|two|three|four|five|ten|increased|reduced|multiplied|divided|rose|risen|fell|fallen|grew|grown|cut) )$/i,
    before:
      /^ (?:then|now|noon|midnight|tomorrow|tonight|the (?:time|end|age|middle|beginning)|next|(?:Mon|Tues|Wednes|Thurs|Fri|Satur|Sun)day|(?:January|February|March|April|May|June|July|August|September|October|November|December)|(?:1\d|20)\d\d|(?:one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve)(?=[.,!?]|$| (?:o['’]clock|thirty|fifteen|tonight|tomorrow)\b))\b/,
    sense: sense('prep', '不迟于；到（……时）', 'not later than'),
  },
  // “Woken by barking dogs”, “solved by giving up”.
  {
    token: 'by',
    after: DONE,
    before: /^ (?!(?:morning|evening|spring|nothing|anything|everything|king)\b)[a-z]{2,}ing\b/,
    sense: sense('prep', '通过；被', 'by means of; done by'),
  },
  {
    token: 'by',
    before: /^ (?!(?:morning|evening|spring|nothing|anything|everything|king|falling)\b)[a-z]{2,}ing\b/,
    sense: sense('prep', '通过（做……）', 'tells how it is done'),
  },
  // A house may be built by the river, too.
  {
    token: 'by',
    after: DONE,
    before:
      /^ (?!(?:the|an?|this|my|your|our) (?:\w+ )?(?:river|lake|sea|window|door|road|roadside|fire|bed|wall|pool)\b|(?:night|day|heart|ear|chance|mistake|accident|law|nature|name|sight|far)\b|\d)/,
    sense: sense('prep', '被；由', 'tells who or what does it'),
  },
  {
    token: 'down',
    after: 'put',
    before: 'to',
    sense: sense('adv', '（put down to）归因于', '(put down to) explained by'),
  },
  {
    token: 'down',
    after: 'put (?:it|this|that)',
    before: 'as well|on paper|in writing',
    sense: sense('adv', '（写）下来', '(put down) on paper'),
  },
  {
    token: 'down',
    after:
      'wr(?:ite|ites|ote|itten|iting)(?: (?:it|this|that|them|me|you|him|her|us|(?:the|my|your|his|her) …))?',
    sense: sense('adv', '（写）下来', '(write down) on paper'),
  },
  // A flat street leads down nowhere.
  {
    token: 'up|down',
    after:
      '(?:go|walk|run|drive|ride|com)(?:es|s|e|ing)?|went|ran|drove|rode|came|walked|straight|just|further',
    before: /^ (?:the|this|that|my|your|our) (?:\w+ )?(?:street|road|hall|path|aisle|block)\b/,
    sense: sense('prep', '沿着', 'along'),
  },
  {
    token: 'down',
    after: /\b(?:describ|know|knew|cop(?:y|ied)|plan)\w* [^.?!]*$/i,
    before: /^ to (?:its|his|her|the (?:last|smallest))\b/,
    sense: sense('adv', '（down to）细到；连……都', '(down to) even the smallest part'),
  },
  {
    token: 'down',
    after: 'turn(?:s|ed|ing)? (?:it|them|this|that|(?:the|your|my) …)',
    before: /^(?:[.,!?]|$| (?:and|or|but|please|a little|when|before|for)\b)/,
    sense: sense('adv', '（turn down）调小', '(turn down) less loud'),
  },
  {
    token: 'for',
    after:
      '(?:the|an?|no|any|little|growing) need|weakness|love|passion|respect|sympathy|admiration|(?:my|your|his|her|our|their|no) concern',
    sense: sense('prep', '对', 'towards'),
  },
  {
    token: 'for',
    before: 'here or to go',
    sense: sense('prep', '在（这儿吃）', '(for here) to eat here'),
  },
  {
    token: 'for',
    after: 'pay|pays|paid|paying|pay (?:more|less|a lot)',
    sense: sense('prep', '（pay for）付……的钱', '(pay for) tells what you get for your money'),
  },
  {
    token: 'for',
    after: 'care|cares|cared|caring',
    sense: sense('prep', '（care for）照顾；喜欢', '(care for) tells whom you look after or what you like'),
  },
  {
    token: 'for',
    after: 'go|goes|went|going|gone|out',
    before: 'an? (?:… )?(?:walk|run|swim|ride|drive|drink|coffee|hike)',
    sense: sense('prep', '（go for）去（做）', '(go for) tells what you go to do'),
  },
  {
    token: 'for',
    after: 'responsible|responsibility',
    sense: sense('prep', '对……（负责）', '(responsible for) tells what one causes or looks after'),
  },
  {
    token: 'for',
    after: 'taken',
    before: 'an?|granted',
    sense: sense('prep', '（taken for）当作', '(taken for) tells what it is thought to be'),
  },
  {
    token: 'for',
    after: 'stand|stands|stood',
    before: /^(?:[?”]|$)/,
    sense: sense('prep', '（stand for）代表', '(stand for) tells what is meant'),
  },
  {
    token: 'for',
    before: 'breakfast|lunch|dinner|dessert',
    sense: sense('prep', '当（早饭、午饭……）', 'as (a meal)'),
  },
  {
    token: 'for',
    after: /\btoo (?!much |many )\w+ $/i,
    sense: sense('prep', '对……来说', 'as far as … is concerned'),
  },
  {
    token: 'for',
    after: 'wait(?:s|ed|ing)?',
    before:
      /^ (?!an? (?:second|hour|minute|moment|while|day|week|(?:very )?long)|\w+ (?:hours|minutes|days|weeks|months|years))/,
    sense: sense('prep', '（wait for）等……', '(wait for) until somebody or something comes'),
  },
  {
    token: 'for',
    after: 'leave|leaves|left|leaving|train|bus|flight|ticket|tickets',
    before: /^ [A-Z]/,
    sense: sense('prep', '往；去（某地）', 'to (a place)'),
  },
  {
    token: 'for',
    after: 'look(?:s|ed|ing)?',
    sense: sense('prep', '（look for）找……', '(look for) tells what you want to find'),
  },
  {
    token: 'for',
    after: '(?:hunt|search)(?:s|es|ed|ing)?',
    sense: sense(
      'prep',
      '（hunt for、search for）找……',
      '(hunt for, search for) tells what you want to find',
    ),
  },
  {
    token: 'for',
    after: /\bask(?:s|ed|ing)? (?:(?:(?:an?|the|my|your|his|her|our|their) )?\w+ )?$/i,
    before:
      /^ (?!an? (?:moment|minute|hour|while|long)|(?:\w+ )?(?:minutes|hours|days|weeks|months|years)\b)/,
    sense: sense('prep', '（ask for）要……', '(ask for) tells what you want'),
  },
  {
    token: 'for',
    after: 'appl(?:y|ies|ied|ying)',
    sense: sense('prep', '（apply for）申请……', '(apply for) tells what you want to get'),
  },
  {
    token: 'for',
    after: 'leave|leaves|left|leaving',
    before: 'college|school|work|the (?:airport|station|office)',
    sense: sense('prep', '往；去（某地）', 'to (a place)'),
  },
  {
    token: 'for',
    after: 'substitutes?|replacements?',
    sense: sense('prep', '代替', 'in the place of'),
  },
  {
    token: 'for',
    after: 'except',
    sense: sense('prep', '（except for）除了', '(except for) tells what is left out'),
  },
  {
    token: 'for',
    after: /\bvot(?:e|es|ed|ing) (?:with (?:\w+ ){2})?$/i,
    sense: sense('prep', '（vote for）投票支持', '(vote for) tells whom or what you choose'),
  },
  {
    token: 'for',
    after:
      /(?<!\b(?:plans?|planned|ready|prepar\w+|schedule|budget|forecast|hopes?|goals?|thanks?|thank you|sorry|reward|famous|known) )$/i,
    before: HOW_LONG,
    sense: sense('prep', '（多久、多远）', 'tells how long'),
  },
  // “Roots are useful, for they loosen the soil.”
  {
    token: 'for',
    after: /, $/,
    before:
      /^ (?:I|he|she|we|they|there|nobody|when|if|it (?:is|was|has|had|will|would|can|could|does|did|may|might|must))\b/,
    sense: sense('conj', '因为', 'because'),
  },
  {
    token: 'for',
    after:
      'easy|easier|easiest|hard|harder|hardest|difficult|important|useful|suitable|expensive|necessary|impossible|possible|dangerous|good|bad|better|best|worse|healthy|healthier|natural|normal|essential|makes? (?:little |no |more )?sense',
    sense: sense('prep', '对……来说', 'as far as … is concerned'),
  },
  {
    token: 'from',
    after:
      /\b(?:keep|keeps|kept|keeping|stop|stops|stopped|prevent|prevents|prevented|save|saves|saved) (?:\w+ ){1,3}$/i,
    before: /^ (?!morning|evening|spring|beijing)[a-z]+ing\b/i,
    sense: sense('prep', '（keep / stop … from）使……不', '(keep / stop … from) so that it does not happen'),
  },
  {
    token: 'from',
    after: /\b(?:divid|separat|distinguish)(?:e|es|ed|ing) (?:\w+ ){0,2}$/i,
    sense: sense('prep', '跟……（分开、区别）', 'tells what it is kept apart from'),
  },
  {
    token: 'from',
    after: 'suffer(?:s|ed|ing)?',
    sense: sense('prep', '（suffer from）受……的苦', '(suffer from) tells what hurts or harms'),
  },
  {
    token: 'from',
    after: 'safe|protected',
    sense: sense('prep', '（safe from）不受……的害', '(safe from) tells what cannot do harm'),
  },
  {
    token: 'from',
    after: 'made(?: (?:mostly|mainly|partly|only))?',
    sense: sense('prep', '用……（做的）', '(made from) tells what was used'),
  },
  {
    token: 'from',
    after: 'differ(?:s|ed|ing|ent|ently)?(?: [a-z]+)?',
    sense: sense('prep', '跟……（不同）', '(different from) compared with'),
  },
  {
    token: 'from',
    after: 'far|away|minutes|hours|miles|kilometers|blocks',
    sense: sense('prep', '离', 'tells how far away'),
  },
  {
    token: 'in',
    before:
      'meaning|size|color|number|length|weight|shape|age|quality|relation|(?:an?|one|this|that|what|some|many|every) (?:respect|sense)s?',
    sense: sense('prep', '在……方面', 'as far as something is concerned'),
  },
  {
    token: 'in',
    before:
      '(?:this|that|the same|another|a different|some|many) ways?|a way (?:that|which|we|you|I|they)|(?:these|those|such|simple|clear) (?:terms|words)',
    sense: sense('prep', '以（……方式）', 'tells how'),
  },
  {
    token: 'in',
    after: 'one|two|three',
    before:
      /^ (?:two|three|four|five|six|ten|twenty|a hundred|\d{1,2})\b(?! (?:days|weeks|months|years|hours|minutes))/,
    sense: sense('prep', '（one in five）每……当中', '(one in five) out of'),
  },
  {
    token: 'in',
    after: 'arriv(?:e|es|ed|ing)|come|came|travel|traveled|go|went',
    before: '(?:(?:an?|the|their|my|his|her|our) )?(?:cars?|taxis?)',
    sense: sense('prep', '坐（车）', 'tells how you travel'),
  },
  {
    token: 'in',
    before: '(?:the|this|that|both|all|every|which|what)(?: …)? directions?',
    sense: sense('prep', '朝；往', 'towards'),
  },
  { token: 'in', after: 'directions?', before: 'which', sense: sense('prep', '朝；往', 'towards') },
  {
    token: 'in',
    before: 'doing (?:so|this|that)',
    sense: sense('prep', '在（做……）的时候', 'while one does it'),
  },
  {
    token: 'in',
    after: '(?:an?|the|no|any) (?:… )?(?:change|rise|increase|difference)',
    before: /^ (?!(?:my|your|his|her|an?|the (?:pocket|bag|box))\b)/,
    sense: sense('prep', '在……方面', 'as far as something is concerned'),
  },
  {
    token: 'in',
    after: 'ways?|conditions?',
    before: 'which',
    sense: sense('prep', '以（……方式）', 'tells how'),
  },
  // Lessons may be in Spanish or in Boston.
  {
    token: 'in',
    after: 'class|classes|courses?|lessons?|degree',
    before: /^ [A-Z]/,
    sense: sense('prep', '（学）……的；在……里', 'about (a subject); inside'),
  },
  {
    token: 'in',
    after: 'interest|interested',
    sense: sense('prep', '对……（感兴趣）', 'tells what somebody likes to know or do'),
  },
  {
    token: 'in',
    after: 'consist(?:s|ed|ing)?',
    sense: sense('prep', '（consist in）在于', '(consist in) tells what it really is'),
  },
  {
    token: 'in',
    before: '(?:(?:black|red|blue|green|different) )?(?:ink|pencil|chalk)',
    sense: sense('prep', '用', 'by means of'),
  },
  // There may be a hole in the socks, too.
  {
    token: 'in',
    after: /(?<!\b(?:holes?|is|are|was|were|it|them|money) )$/i,
    before:
      '(?:(?:an?|the|this|that|other|my|your|his|her|their) )?(?:… )?(?:masks?|uniforms?|suits?|socks|jeans|coats)',
    sense: sense('prep', '穿着；戴着', 'wearing'),
  },
  // “In hats or in none.”
  {
    token: 'in',
    after: /\bin (?:\w+ )?(?:masks?|uniforms?|suits?|socks|jeans|coats|hats?),? (?:and|or) $/i,
    sense: sense('prep', '穿着；戴着', 'wearing'),
  },
  {
    token: 'in',
    before:
      'danger|trouble|use|office(?=[.,;?!])|debt|ruins|peace|motion|silence|secret|pain|need|doubt|a hurry|(?:(?:far|much|very) )?(?:good|bad|better|worse|poor|perfect) (?:condition|shape)',
    sense: sense('prep', '处于……（之中）', 'tells in what state'),
  },
  {
    token: 'in',
    after: 'sa(?:y|id)|speak|spoken|writ(?:e|ten)|written|sing|read|is|it|them',
    before: '(?:… ){0,4}languages?',
    sense: sense('prep', '用（语言）', 'by means of (a language)'),
  },
  {
    token: 'in',
    before:
      /^ (?:English|Chinese|Spanish|French|German|Japanese|Korean|Russian|Latin)\b(?!-| [a-z]*(?:town|cit))/,
    sense: sense('prep', '用（语言）', 'by means of (a language)'),
  },
  { token: 'in', after: SLEEPS_LATE.end, before: ENDS, sense: SLEPT_LATE },
  {
    token: 'in',
    after: 'sle(?:ep|eps|pt|eping)',
    before: 'on (?:…days?|weekends)|today|tomorrow',
    sense: SLEPT_LATE,
  },
  {
    token: 'in',
    after: 'settl(?:e|es|ed|ing)',
    before: /^(?:[.,;!?]|$| (?:and|quickly|well)\b)/,
    sense: sense('adv', '（settle in）安顿下来', '(settle in) so that it feels like home'),
  },
  {
    token: 'in',
    after:
      'come|comes|came|coming|go|goes|went|sinks?|moved?|moving|settles?|squeezed|ways?|let (?:me|him|her|us|them)',
    before: /^(?:[.,!?”]|$| (?:and|please|now)\b)/,
    sense: sense('adv', '进来；进去', 'to the inside'),
  },
  {
    token: 'in',
    before:
      /^ (?:half an hour|(?:an?|one|two|three|four|five|six|ten|fifteen|twenty|thirty|\d+|a few|a couple of) (?:second|moment|minute|hour|day|week|month|year)s?)\b(?! of)/,
    sense: sense('prep', '（多久）以后；之内', 'after (some time); within'),
  },
  // “Back in five!”
  {
    token: 'in',
    after: /(?<!\b(?:one|two|three|out|times|room|page|grade) )$/i,
    before: /^ (?:five|ten|fifteen|twenty|thirty)(?:[.,!?]|$)/,
    sense: sense('prep', '（多久）以后；之内', 'after (some time); within'),
  },
  {
    token: 'in',
    after: 'ends?|ended',
    before: 'an?',
    sense: sense('prep', '以……（结尾）', '(end in) with, as the last thing'),
  },
  {
    token: 'into',
    after: /(?:'(?:m|s|re)|\b(?:am|is|are)) (?:really |so |very |not )?$/i,
    sense: sense('prep', '（be into）迷上；喜欢', '(be into) to like very much'),
  },
  {
    token: 'of',
    after: /(?:\bopinions?|\bt(?:ak(?:e|es|en|ing)|ook) an? (?:\w+ )?view) $/i,
    sense: sense('prep', '对……（的看法）', '(opinion of) tells what it is about'),
  },
  {
    token: 'of',
    after: 'need',
    sense: sense('prep', '对……（的需要）', '(need of) tells what is needed'),
  },
  {
    token: 'of',
    after: 'm[ae]n|wom[ae]n|boys?|girls?|child|children|lady',
    before: /^ (?:ten|eleven|twelve|\w+teen|\w+ty(?:-\w+)?|\d+)(?=[.,!?]|$| (?:who|with|and)\b)/,
    sense: sense('prep', '……岁的', 'tells the age'),
  },
  {
    token: 'of',
    after:
      /\bwithin (?:[\w-]+ ){0,3}(?:minutes?|hours?|days?|weeks?|months?|years?|meters|miles?|kilometers?) $/i,
    sense: sense('prep', '离……（不超过）', '(within … of) tells from when or where'),
  },
  {
    token: 'of',
    after: 'free',
    sense: sense('prep', '（free of）没有……', '(free of) tells what is not there'),
  },
  {
    token: 'of',
    after: 'full',
    sense: sense('prep', '（full of）满是……', '(full of) tells what it is filled with'),
  },
  {
    token: 'of',
    after:
      'ashamed|proud|tired|sick|fond|jealous|sure|certain|how (?:sure|proud|certain) … (?:am|is|are|was|were)',
    sense: sense('prep', '对；因为', 'tells what the feeling is about'),
  },
  {
    token: 'of',
    after: 'made|built|consists?|consisted|consisting|composed',
    sense: sense('prep', '由；用', 'tells what it is made from'),
  },
  {
    token: 'of',
    after: '(?:think|thinks|thought|thinking|hear|heard|aware|dream|speaks?|told|sa(?:y|ys|id))(?: it)?',
    sense: sense('prep', '关于；到', 'about'),
  },
  {
    token: 'of',
    after: /\b(?:warn|remind|inform)(?:s|ed|ing)? (?:\w+ ){1,2}$/i,
    sense: sense('prep', '（warn … of）关于', '(warn … of) about'),
  },
  {
    token: 'of',
    after: /\bexpect(?:s|ed|ing)? (?:(?:much|more|less|little|nothing|better|this|that) )?$/i,
    sense: sense('prep', '（expect of）对', '(expect of) from'),
  },
  {
    token: 'of',
    after: /\bt(?:ak(?:e|es|en|ing)|ook) (?:\w+ )?care $/i,
    sense: sense('prep', '（take care of）照顾……', '(take care of) tells whom or what'),
  },
  {
    token: 'of',
    after: 'smells|smelled|tastes|tasted',
    sense: sense('prep', '有……的（味道）', '(smell of) like'),
  },
  {
    token: 'of',
    after: 'smell|taste',
    before: /^\?/,
    sense: sense('prep', '有……的（味道）', '(smell of) like'),
  },
  // “Of use” is useful.
  {
    token: 'of',
    after: 'is|are|was|were|be|been',
    before: '(?:(?:no|any|some|great|little|limited|much|real) )?(?:use|help|interest|importance|value)',
    sense: sense('prep', '有（用、价值……）', '(of use) having (use, value …)'),
  },
  {
    token: 'of',
    before: '(?:no|limited|little|great) (?:use|help|interest|importance|value)',
    sense: sense('prep', '有（用、价值……）', '(of use) having (use, value …)'),
  },
  {
    token: 'of',
    after: /\b(?:clear|rid|rob|cure)\w* (?:\w+ ){1,3}$/i,
    sense: sense('prep', '（clear … of）除去；夺走', '(clear … of) tells what is taken away'),
  },
  {
    token: 'of',
    after: 'come|comes|came',
    sense: sense('prep', '（come of）由……产生', '(come of) as its result'),
  },
  { token: 'of', after: 'true', sense: sense('prep', '对……来说', 'as far as something is concerned') },
  {
    token: 'of',
    after: 'afraid',
    sense: sense('prep', '（afraid of）怕……', '(afraid of) tells what frightens'),
  },
  {
    token: 'of',
    after: '(?:cup|bowl|plate)s?',
    before: 'limestone|stone|clay|wood|glass|gold|silver|steel|plastic',
    sense: sense('prep', '由；用', 'tells what it is made from'),
  },
  {
    token: 'of',
    after: '(?:age|distance|difference|height|length|depth|width|speed|weight|magazine|book)',
    before:
      /^ (?:(?:about|only|almost|over) )?(?:several|two|three|four|five|six|seven|eight|nine|ten|\w+teen|\w+ty(?:-\w+)?|an? (?:hundred|thousand|million)|\d+)\b/,
    sense: sense('prep', '……的（多大、多远）', 'tells how much it is'),
  },
  {
    token: 'of',
    after:
      '(?:hundred|thousand|million|dozen|ton|liter|meter|gram|hour|row|line|group|team|list)s?|(?:number|amount|lot|deal)s?',
    before: /^ (?!(?:it|them|us|you|these|those|this|that|his|her|my|your|our|their|the) ?)/,
    sense: sense('prep', '（多少、一群、一排）……', 'tells what is counted or measured'),
  },
  {
    token: 'of',
    after: 'city|town|village|island|state|kingdom|port',
    before: /^ [A-Z]/,
    sense: sense('prep', '（名叫）……的', 'tells its name'),
  },
  {
    token: 'of',
    after: '(?:photograph|photo|picture|painting|drawing|map|image|recording|video|film)s?',
    sense: sense('prep', '……的（照片、地图）', 'tells what it shows'),
  },
  // The habit of reading.
  {
    token: 'of',
    after:
      'ideas?|habits?|pleasures?|dangers?|ways?|arts?|hopes?|risks?|chances?|intentions?|air|means|cost|purpose',
    before:
      /^ (?:not )?(?!(?:morning|evening|spring|nothing|something|anything|everything|king)\b)[a-z]+ing\b/,
    sense: sense('prep', '……（这件事）的', 'tells which one is meant'),
  },
  {
    token: 'of',
    after: '(?:glass|cup|bottle|piece|slice|box|pair|bag|bowl|plate|layer|coat|kilo|pound|loaf)(?:e?s)?',
    sense: sense('prep', '（一杯、一片、一箱）……', 'tells what there is in it'),
  },
  {
    token: 'off',
    after: "(?:alarm|bell|bomb)(?: has| just| didn't)? (?:go|goes|went|gone)",
    sense: sense('adv', '（go off）响；爆炸', '(go off) making a loud noise'),
  },
  {
    token: 'off',
    after: /\bput(?:s|ting)? (?:(?:it|them|this|that) )?$/i,
    sense: sense('adv', '（put off）推迟', '(put off) later'),
  },
  {
    token: 'off',
    after: /\b(?:is|are|was|were|['’]s|['’]m|day|days|week) (?:still )?$/i,
    before: /^(?:[.,!?]|$| (?:today|tomorrow|on|next|this)\b)/,
    sense: sense('adv', '休息；取消了；关着', 'free from work; not taking place; not working'),
  },
  { token: 'off', after: 'long way|miles', sense: sense('adv', '（离这儿）远', 'away from here') },
  { token: 'off', after: 'percent|%|dollars|euros', sense: sense('prep', '（便宜）掉', '(so much) cheaper') },
  {
    token: 'on',
    after: /\bpass(?:es|ed|ing)? (?:(?:it|them|this|that|most of them) )?$/i,
    before: /^(?! (?:the|a|my|your) )/,
    sense: sense('adv', '（pass on）传下去', '(pass on) to the next one'),
  },
  {
    token: 'on',
    before: 'the (?:high|low|safe|heavy|light|small|expensive) side',
    sense: sense('prep', '偏（高、低……）', 'rather too (high, low …)'),
  },
  { token: 'on', after: 'from now', sense: sense('adv', '（from now on）以后', '(from now on) after this') },
  {
    token: 'on',
    after: 'turn(?:s|ed|ing)? (?:it|them|this|that|(?:the|your|my) …)',
    before: /^(?:[.,!?]|$| (?:and|or|but|please|a little|when|before|for)\b)/,
    sense: sense('adv', '（turn on）打开', '(turn on) so that it works'),
  },
  {
    token: 'on',
    after: /\b(?:is|are|was|were|['’]s) (?:still |always )?$/i,
    before: /^(?:[.,!?]|$| (?:all|again)\b)/,
    sense: sense('adv', '开着', 'working'),
  },
  {
    token: 'on',
    before: /^ (?:(?:\w+|\w+['’]s?) )?behalf\b/,
    sense: sense('prep', '（on … behalf）代表；替', '(on … behalf) for somebody, in their place'),
  },
  {
    token: 'on',
    after: 'based',
    sense: sense('prep', '以……为基础', '(based on) tells what it comes from'),
  },
  {
    token: 'on',
    after: 'come',
    before: /^[,.!]/,
    sense: sense('adv', '（come on）快点；加油', '(come on) hurry up; try hard'),
  },
  {
    token: 'on',
    after:
      '(?:try|tried|trying|put|puts|putting) (?:it|them|this|that|these|those|(?:the|my|your|his|her) …)',
    before: /^(?:[.,!?]|$| (?:and|before|first)\b)/,
    sense: sense('adv', '（穿、戴）上', '(to have clothes) on the body'),
  },
  {
    token: 'on',
    after: '(?:looks?|looked) (?:so |very |really )?(?:good|great|nice|better|beautiful|best)',
    before: 'me|you|him|her|us|them|everybody|everyone',
    sense: sense('prep', '（穿、戴）在……身上', 'worn by'),
  },
  {
    token: 'on',
    after: 'draw|draws|drew|drawn',
    before: /^ (?!(?:the|a|my|your|his|her) (?:wall|paper|board|table|window|card)|paper)/,
    sense: sense('prep', '（draw on）利用', '(draw on) tells what is used'),
  },
  {
    token: 'on',
    after: /\bdepend(?:s|ed|ing)? (?:mainly )?$/i,
    sense: sense('prep', '（depend on）看……；靠……', '(depend on) tells what decides or what one needs'),
  },
  // Money may be spent on Monday, too.
  {
    token: 'on',
    after:
      /\bspen(?:d|ds|t|ding) (?:(?:(?:\w+ ){0,4}(?:it|money|dollars|euros|time|much|more|less|nothing|seconds|minutes|hours|an hour|days?|weeks?|months?|years?) )?|[^.,?!]* on [^.,?!]* and \w+ )$/i,
    before:
      /^ (?!\w+days?\b|(?:the|an?) (?:\w+ )?(?:phone|beach|bus|train|island|farm|ship|boat|road|coast)\b)/,
    sense: sense('prep', '（花）在……上', '(spend on) tells what the money or time is for'),
  },
  {
    token: 'on',
    after: '(?:results?|ideas?|hopes?|plans?) rests?',
    before: /^ (?!\w+days?\b)/,
    sense: sense('prep', '以……为基础', '(rest on) tells what it is based on'),
  },
  {
    token: 'on',
    after: '(?:two|three|four|five|ten|many|\\d+) (?:years|months|weeks|decades)',
    before: /^[.,]/,
    sense: sense('adv', '（two years on）……之后', '(two years on) later'),
  },
  {
    token: 'on',
    after: 'go|goes|went|going|keep|kept|walked|farther|decades|lives',
    before: /^(?:[.,!?]| (?:because|and|without|to find|\w{2,}ing)\b)/,
    sense: sense('adv', '继续；往前', 'further'),
  },
  { token: 'on', after: /^(?:Is|Are) [^?]* $/, before: /^\?/, sense: sense('adv', '开着', 'working') },
  { token: 'on', before: DAY, sense: sense('prep', '在（某天）', 'tells the day') },
  // A report on the table need not be about the table.
  {
    token: 'on',
    after:
      '(?:(?:hand)?book|lecture|talk|report|article|paper|essay|course|class|expert|view|opinion|text|debate|lesson|speech)(?:e?s)?|research|study|studies|information|advice|data',
    before:
      /^ (?!(?:the|my|your|his|her|our|their|this|that) (?:\w+ )?(?:table|desk|floor|shelf|bed|chair|sofa|wall|counter|left|right|top|phone|screen)\b)/,
    sense: sense('prep', '关于；在……上', 'about; tells the place'),
  },
  {
    token: 'out',
    after: '(?:leave|leaves|leaving|left) (?:it|them|him|her|this|that|me|us)',
    sense: sense('adv', '（leave out）去掉；不算', '(leave out) not among the others'),
  },
  {
    token: 'out',
    after: 'let',
    before: 'by',
    sense: sense('adv', '（let out）放大（衣服、鞋）', '(let out) larger (of clothes)'),
  },
  {
    token: 'out',
    after: 'read|reads|reading',
    sense: sense('adv', '（read out）念出来', '(read out) so that others hear it'),
  },
  {
    token: 'out',
    after: '(?:lights?|fire|candle|power|electricity) (?:has |have |just )?(?:go|goes|went|gone)',
    sense: sense('adv', '（go out）灭了；停了', '(go out) no longer burning or working'),
  },
  {
    token: 'out of',
    before: new RegExp(`^ (?:the |every )?(?!one\\b)${COUNT}\\b`),
    sense: sense('phrase', '……当中', 'from among'),
  },
  {
    token: 'over',
    after: /(?:\b(?:is|are|was|were|be)|'s) (?:almost |all |already )?$/i,
    before: /^(?:[.,!?]|$| (?:now|and|at)\b)/,
    sense: sense('adv', '结束了', 'finished'),
  },
  {
    token: 'over',
    after: 'times',
    before: /^(?:[.,:;!?”]|$)/,
    sense: sense('adv', '（times over）……遍', '(times over) again and again'),
  },
  {
    token: 'over',
    after: /\b(?:hand(?:ed|ing) (?:(?:it|them) )?|hand (?:it|them) )$/i,
    sense: sense('adv', '（hand over）交出', '(hand over) to somebody else'),
  },
  {
    token: 'over',
    after: '(?:hesitat|argu|quarrel|worr|fight|cr)(?:e|es|ed|ing|s|y|ies|ied)?',
    sense: sense('prep', '因为；对于', 'because of'),
  },
  // “For over five days” is more than five.
  {
    token: 'over',
    after:
      /(?<!\b(?:for|lasts?|lasted|tak(?:e|es|en|ing)|took|after|is|was|are|were|and|of|than|by|with|to|just) )(?<=\w )$/i,
    before:
      /^ (?:(?:the (?:next|last|past)|two|three|four|five|six|seven|eight|nine|ten|\d+|several|many) )+(?:minutes|hours|days|weeks|months|years|centuries)\b/,
    sense: sense('prep', '在……期间', 'during'),
  },
  {
    token: 'over',
    before: '(?:(?:an?|the|such|any) )?(?:… )?distances?',
    sense: sense('prep', '（多远的距离）之内', 'through (a length of way)'),
  },
  { token: 'over', before: NUMBER, sense: sense('prep', '超过；多', 'more than') },
  {
    token: 'over',
    before: '(?:my|your|his|her|its|our|their) (?:ears?|eyes?|mouths?|nose|faces?)',
    sense: sense('prep', '捂住；盖着', 'covering'),
  },
  {
    token: 'over',
    before: 'there',
    sense: sense('adv', '（over there）在那边', '(over there) at that place'),
  },
  {
    token: 'over',
    after: 'all',
    before: 'the|my|your|this|our',
    sense: sense('prep', '到处；遍', 'everywhere in'),
  },
  {
    token: 'over',
    after: /\bw[io]n (?:\w+ )?$/i,
    sense: sense('adv', '（win over）争取过来', '(win over) to your side'),
  },
  {
    token: 'past',
    after: 'half|quarter|five|ten|twenty|minutes?',
    sense: sense('prep', '（几点）过', 'after (the hour)'),
  },
  {
    token: 'past',
    after: 'go|goes|going|went|walk|walked|drive|drove|run|ran|right|just',
    sense: sense('prep', '经过', 'by and on'),
  },
  { token: 'since', after: 'has|have|had', sense: sense('adv', '从那以后', 'from then until now') },
  { token: 'since', before: ENDS, sense: sense('adv', '从那以后', 'from then until now') },
  {
    token: 'since',
    before:
      /^ (?:last|yesterday|this morning|then|noon|childhood|\d|(?:Mon|Tues|Wednes|Thurs|Fri|Satur|Sun)day|(?:Jan|Feb|Mar|Apr|May|Jun|Jul|Aug|Sep|Oct|Nov|Dec)|(?:one|two|three|four|five|six|seven|eight|nine|ten) )/,
    sense: sense('prep', '自从', 'from then until now'),
  },
  // The more we read, the better we write.
  {
    token: 'the',
    before: new RegExp(
      `^ (?:${MORE})\\b(?: \\w+)?(?:,| (?:I|we|you|they|he|she|it|people|the|your|my|an?)\\b)[^.?!]*\\bthe (?:${MORE})\\b`,
    ),
    sense: THE_MORE,
  },
  {
    token: 'the',
    after: new RegExp(`\\bthe (?:${MORE})\\b[^.?!]*, $`, 'i'),
    before: MORE,
    sense: THE_MORE,
  },
  {
    token: 'to',
    after: /(?<!\bfrom )\b(?:quarter|five|ten|twenty|minutes) $/i,
    before: '(?:one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve)',
    sense: sense('prep', '差（几分）到（几点）', 'before (the hour)'),
  },
  {
    token: 'to',
    after: 'up',
    before: /^ (?:an? (?:third|quarter|half)|half|\d)/,
    sense: sense('prep', '（up to）多达', '(up to) as much as'),
  },
  {
    token: 'to',
    after: 'close|closer|closest|next|near|nearer',
    before: 'an?|the|my|your|his|her|our|their|it|them|me|you|him|us',
    sense: sense('prep', '离……（近）；接近', '(close to, next to) tells what it is near or like'),
  },
  {
    token: 'to',
    after: 'belong(?:s|ed|ing)?',
    sense: sense('prep', '（belong to）属于', '(belong to) tells whose it is'),
  },
  // “I happened to see her”: a verb may follow, too.
  {
    token: 'to',
    after: 'happen(?:s|ed|ing)?',
    before: SOMEBODY,
    sense: sense('prep', '（happen to）发生在……身上', '(happen to) tells whose life it changes'),
  },
  {
    token: 'to',
    after:
      'allergic|appl(?:y|ies|ied)|appeal(?:s|ed)?|attention|nice|kind|rude|polite|cruel|important|useful|use only|foreign|new|open|reacts?|answers?',
    before: SOMEBODY,
    sense: sense('prep', '对', 'tells whom or what it is about'),
  },
  {
    token: 'to',
    after: 'in meaning|close in …',
    sense: sense('prep', '跟……（意思最近）', '(closest in meaning to) tells what it is like'),
  },
  {
    token: 'to',
    before:
      /^ (?:my|your|his|her|our|their|everyone['’]s) (?:\w+ )?(?:surprise|horror|delight|relief|disappointment)\b/,
    sense: sense('prep', '让……（惊讶）的是', 'tells what somebody felt about it'),
  },
  {
    token: 'to',
    after: 'put down',
    sense: sense('prep', '（put down to）归因于', '(put down to) tells why it is so'),
  },
  {
    token: 'to',
    after: "there(?:'s| is| was) more",
    sense: sense('prep', '……不只是（这样）', '(there is more to) tells what is not so simple'),
  },
  { token: 'to', after: 'due', sense: sense('prep', '（due to）由于', '(due to) because of') },
  {
    token: 'to',
    after: 'an end',
    sense: sense('prep', '使……（结束）', '(put an end to) tells what is ended'),
  },
  {
    token: 'to',
    after: 'in relation',
    sense: sense('prep', '（in relation to）相对于', '(in relation to) compared with'),
  },
  {
    token: 'to',
    after: 'injur(?:y|ies)|harm|damage|danger|threat|sensitive|harmful',
    sense: sense('prep', '对', 'tells who suffers'),
  },
  {
    token: 'to',
    after: 'exposed',
    sense: sense('prep', '（exposed to）接触到……', '(exposed to) tells what reaches it'),
  },
  {
    token: 'to',
    after: 'listen(?:s|ed|ing)?',
    sense: sense('prep', '（listen to）听……', '(listen to) tells what you hear'),
  },
  {
    token: 'to',
    after: '(?:talk|speak|spoke|say|said|nice|kind|rude|polite)(?:s|ed|ing)?',
    before: /^ (?:(?:me|you|him|her|us|them|my|your|his|their|the|a|people)\b|[A-Z])/,
    sense: sense('prep', '对；跟', 'tells who hears it'),
  },
  // From hand to hand.
  {
    token: 'to',
    after:
      'from (?:hand|door|house|place|town|city|person|head|top|start|day|year|time|midnight|noon|one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve)|from (?:an?|\\w+) (?:second|minute|hour|day|week|month|year|mile|meter|kilometer|dollar|degree)s?',
    sense: sense('prep', '到', 'tells where it ends'),
  },
  {
    token: 'to',
    after: 'talk(?:s|ed|ing)?|sp(?:eak|eaks|oke|oken|eaking)',
    sense: sense('prep', '对；跟', 'tells who hears it'),
  },
  { token: 'to', before: VERB_AFTER_TO, sense: sense('part', '（放在动词前）', 'goes before a verb') },
  {
    token: 'to',
    after: 'asked|told',
    before: /^ “[a-z]/,
    sense: sense('part', '（放在动词前）', 'goes before a verb'),
  },
  // “She asked me to”: the verb is known.
  {
    token: 'to',
    after:
      'told|asked (?:me|you|him|her|us|them)|wants?|wanted|need(?:s|ed)?|able|allowed|supposed|tr(?:y|ied)|ha(?:ve|s|d)|refused|forgot|means?',
    before: ENDS,
    sense: sense('part', '（放在动词前）', 'goes before a verb'),
  },
  {
    token: 'to',
    after:
      /\bprefer(?:s|red)? (?!to )[^.?!]*(?<!\b(?:go|going|come|coming|travel\w*|listen\w*|driv\w+|mov\w+) )$/i,
    before: /^ (?!school|work|bed)/,
    sense: sense('prep', '（prefer … to）比起', '(prefer … to) more than'),
  },
  {
    token: 'to',
    after: 'going',
    before: /^(?: ___| \+| …|[，。：”]|$)/,
    sense: sense('part', '（放在动词前）', 'goes before a verb'),
  },
  {
    token: 'to',
    after: /(?:\b(?:how|hard) |\b(?:seem|begin|like|want|need|have|forget)s? |\b(?:began|wanted) )$/i,
    before: /^ (?:[A-Z][a-z]+ (?:an?|your|the|Old)\b|Find\b|thank\b|whistle\b|work\b)/,
    sense: sense('part', '（放在动词前）', 'goes before a verb'),
  },
  {
    token: 'to',
    after: 'want|need|would like|love|nice|hope|decide|able',
    before: /^(?: …|[。，”]|$)/,
    sense: sense('part', '（放在动词前）', 'goes before a verb'),
  },
  // A lesson that names the word may mean either.
  {
    token: 'to',
    after: /(?:^|[\p{Script=Han}、] ?“?|“)$/u,
    before: /^(?:”| ?[\p{Script=Han}，。、])/u,
    sense: sense('prep', '到；往；（放在动词前）', 'in the direction of; goes before a verb'),
  },
  {
    token: 'up',
    after: 'make|makes|made|making',
    before: '(?:my|your|his|her|its|our|their) minds?',
    sense: sense('adv', '（make up one’s mind）下决心', '(make up one’s mind) decided'),
  },
  {
    token: 'up',
    after: 'make|makes|made|making',
    before: 'an?|this|that|stories|excuses',
    sense: sense('adv', '（make up）编造', '(make up) invented'),
  },
  {
    token: 'up',
    after: 'turn(?:s|ed|ing)? (?:it|them|this|that|(?:the|your|my) …)',
    before: /^(?:[.,!?]|$| (?:and|or|but|please|a little|when|before|for)\b)/,
    sense: sense('adv', '（turn up）开大', '(turn up) louder'),
  },
  {
    token: 'up',
    after: '(?:speak|spoke)(?:s|ing)?',
    sense: sense('adv', '（speak up）大声点说', '(speak up) louder'),
  },
  { token: 'up', after: "time's|time (?:is|was)", sense: sense('adv', '到了；完了', 'over') },
  {
    token: 'up',
    before: /^ to(?:$| (?:an? (?:third|quarter|half)|half|\d))/,
    sense: sense('adv', '（up to）多达', '(up to) as much as'),
  },
  {
    token: 'with',
    after: 'beg[iau]n(?:s|ning)?|start(?:s|ed|ing)?|end(?:s|ed|ing)?',
    sense: sense('prep', '以……（开始、结束）', '(begin with, end with) tells what is first or last'),
  },
  {
    token: 'with',
    after: '(?:dis)?agree(?:s|d|ing)?',
    sense: sense('prep', '跟……（看法一致）', '(agree with) tells whose opinion it is'),
  },
  {
    token: 'with',
    after: 'wrong',
    sense: sense('prep', '……（有问题）', '(wrong with) tells what is not all right'),
  },
  {
    token: 'with',
    after:
      '(?:eat|pay|write|cut|clean|wash|open|draw|pays|paid|written|wrote|made)(?: (?:it|them|rice|noodles))?',
    before:
      /^ (?!(?:me|you|him|her|us|them|friends|family|others|people|everyone|(?:my|your|his|her|our|their|the|an?) (?:mom|dad|parents|family|friends?|wife|husband|kids|colleagues?))\b|[A-Z])/,
    sense: sense('prep', '用', 'by means of'),
  },
  {
    token: 'with',
    after: 'concerned',
    sense: sense('prep', '（concerned with）关于', '(concerned with) about'),
  },
  { token: 'within', after: 'from', before: ENDS, sense: sense('adv', '里面；内部', 'the inside') },
];
