import { type Homograph, sense } from './homograph';

/** After “to” these words tell where to; any other word is a verb, unless it ends like a noun: “to visitors”. */
const VERB_AFTER_TO = new RegExp(
  `^ (?!(?:${[
    'the|an?|me|mine|you|him|her|it|us|them|my|your|his|its|our|their|th[aeio]\\w+|one|oneself|wh\\w+|how|such|new',
    '(?:some|any|every|no)(?:one|body|thing|where|day)?|all|both|each|either|many|most|more|few|(?:an)?other',
    'two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|\\w+teen|\\w+ty|midnight|noon',
    'work|school|class|college|university|church|hospital|town|bed|home|room|breakfast|lunch|dinner|people|music',
    'mom|dad|coffee|tea|milk|gate|platform|night|evening|tomorrow',
    'paragraph|noise|glass|scenery|paper|salt|house|chance|almost|[a-z]+[^su]s|[a-z]*[aeiouy][a-z]*ing',
  ].join('|')})\\b)[a-z]`,
);

const NUMBER =
  /^ (?:an? (?:hundred|thousand|million|year|month|week|hour)|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|\w+teen|\w+ty|half|\d)/;

const TURN = /^turn(?:s|ed|ing)?$/i;

/** The end of a verb with its object before it: turn the music down. */
const apart = (end: string) =>
  new RegExp(
    `^ (?:it|them|me|you|him|her|us|(?:the|my|your|his|her|that|this) (?:\\w+ ){0,1}\\w+) ${end}\\b`,
  );

/** “Put it on the table” puts nothing on: there, “on” has a noun of its own. */
const ON = 'on(?= (?:and|or|but|so|before|when|if|because|now|again|for)\\b|[.,!?;:]|$)';

const BE = /^(?:am|is|are|was|were|be|been)$/i;

/** “Interesting” tells what something is, not what it does. */
const GOING_ON =
  /^ (?:(?:not|still|already|always|just|all|now) )*(?!(?:interesting|boring|exciting|amazing|surprising|missing|charming|tiring|lasting|willing|evening|morning|nothing|something|anything|everything|going to|king|spring|string|thing|ring|wing|during|freezing|confusing|embarrassing|frightening|encouraging|convincing|misleading|disappointing|annoying|relaxing|comforting|touching|striking|promising|amusing|tempting|sobering|outstanding|understanding|upcoming|fascinating|entertaining|exhausting|challenging|satisfying|depressing|worrying|inspiring|refreshing|stunning|caring|outgoing|terrifying|thrilling|disgusting|overwhelming|rewarding|demanding|shocking)\b)[a-z]{2,}ing\b/;

const PLACE =
  /^ (?:(?:not|still|already|always|just|all|now|right|only) )*(?:in (?!English|Chinese|Spanish|French|German|Japanese|Russian|love|fact|danger|trouble|time|order|doubt)|at (?!(?:first|least|last|risk|odds)\b)|on (?!time\b|sale\b|fire\b|the (?:phone|way)\b)|here\b|there(?=[.,!?]|$| (?:before|twice|again|to|in|now|all)\b)|near\b|next to\b|behind\b|between\b|under\b|above\b(?! all)|below\b|upstairs\b|outside\b|inside\b|in front\b|across\b|home\b(?! to))/;

/** “How long”, “where”: what stands before the “do” of a question. */
const ASKING =
  /(?:^|[.?!,:–—“"] ?|\b(?:wh(?:at|en|ere|y|o|ich)|how)(?: (?:much|many|long|often|far|well|else|time|kind of \w+|\w+s?))? )$/i;

export const ENGLISH_HOMOGRAPHS: Homograph[] = [
  {
    token: BE,
    after: /\bthere(?: will| has| have| had| may| can| must)?(?: (?:not|still|always|never|only))? $/i,
    // A note names “there are” by itself.
    before: /^(?: [\w…]|[，。：]|$)/,
    word: 'be',
    sense: sense('v', '（there + be）有', '(there + be) tells that something exists'),
  },
  {
    token: /^(?:is|are|was|were)$/i,
    after: /(?:^|[.?!,–“"] ?)$/,
    before: /^ there(?: (?:an?|any|some|\w+s?)\b| …)/,
    word: 'be',
    sense: sense('v', '（be + there）有……吗', '(be + there) asks whether something exists'),
  },
  {
    token: BE,
    before: GOING_ON,
    word: 'be',
    sense: sense('part', '（be + -ing）正在', '(be + -ing) is going on'),
  },
  { token: BE, before: PLACE, word: 'be', sense: sense('v', '在', 'to be somewhere') },
  {
    token: /^d(?:o|id)$/i,
    after: ASKING,
    // “Do the shopping and wash the dishes” asks nobody.
    before: /^ (?:(?:you|I|we|they|people) \w|(?:the|your|my|these|those|their) \w+ \w[^.!]*\?)/,
    word: 'do',
    sense: sense('part', '（助动词，用来提问）', '(makes a question)'),
  },
  {
    token: /^d(?:oes|id)$/i,
    after: ASKING,
    before: /^ (?:he|she|it|this|that|an?|(?:the|your|my|his|her|its|our|their) \w+|[A-Z]\w+) \w/,
    word: 'do',
    sense: sense('part', '（助动词，用来提问）', '(makes a question)'),
  },
  {
    token: 'have',
    after: /\b(?:can|could|may) (?:I|we) $/i,
    word: 'have',
    sense: sense('v', '要；拿到', 'to get'),
  },
  {
    token: 'have',
    before:
      /^ an? (?:good|great|nice|safe|wonderful|lovely) (?!(?:idea|job|reason|view|car|house|room|time|day)\b)/,
    after: /(?:^|[.!,“"] ?)$/,
    word: 'have',
    sense: sense('v', '（祝你）过得', '(wishes somebody something good)'),
  },
  {
    token: /^(?:have|has|had|having)$/i,
    before:
      /^ (?!no |time|money|plans|enough|a (?:table|meeting|reservation))[^.,!?;]*\bfor (?:breakfast|lunch|dinner|dessert)\b/,
    word: 'have',
    sense: sense('v', '吃；喝', 'to eat or drink'),
  },
  {
    token: /^ha(?:ve|s)$/i,
    after: /(?:^|[.?!“"] ?|\bhow long )$/i,
    before:
      /^ (?:you|he|she|it|they|we|I|anyone|the \w+) (?:ever |already |just )?(?:been|seen|done|eaten|tried|had|gone|lived|\w+ed)\b/,
    word: 'have',
    sense: sense('part', '助动词（构成完成时）', '(makes the perfect tense)'),
  },
  {
    token: /^an?$/i,
    after: /\b(?:once|twice|times|hours?|days?|dollars?|euros?|cents?|miles?|cups?|much|\d+) $/i,
    before: /^ (?:day|week|month|year|hour|night|person|minute|kilo|pound)\b/,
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
    token: /^t(?:ake|akes|aking|ook)$/i,
    before: /^ (?:an?|the|some|any|our|my|your) (?:\w+ )?(?:photo|picture|selfie)s?\b/,
    word: 'take',
    sense: sense('v', '拍（照）', 'to make (a photo)'),
  },
  {
    token: /^t(?:ake|akes|aking|ook)$/i,
    before: /^ (?:(?:this|the|your|my|some|his|her|an?|two) )?(?:medicine|pills?|tablets?|aspirin)\b/,
    word: 'take',
    sense: sense('v', '吃（药）', 'to swallow (medicine)'),
  },
  {
    token: /^t(?:ake|akes|aking|ook)$/i,
    before: /^ the (?:\w+ )?(?:street|road|stairs|exit)\b/,
    word: 'take',
    sense: sense('v', '走（哪条路）', 'to go by (a road)'),
  },
  {
    token: 'in',
    after: /\b(?:come|comes|came|coming|let (?:me|him|her|us|them)) $/i,
    before: /^(?:[.,!?]|$| (?:and|please|now)\b)/,
    word: 'in',
    sense: sense('adv', '进来；进去', 'to the inside'),
  },
  {
    token: BE,
    after: /\bwhere $/i,
    // “Where are you from?” asks what you are, not where.
    before: /^ (?!there\b)(?![^.?!]* from\b)\w/,
    word: 'be',
    sense: sense('v', '在', 'to be somewhere'),
  },
  {
    token: BE,
    before: new RegExp(
      `^ (?:you|he|she|it|we|they|people|(?:the|your|my|his|her) \\w+)(?=${GOING_ON.source.slice(1)})`,
    ),
    word: 'be',
    sense: sense('part', '（be + -ing）正在', '(be + -ing) is going on'),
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
    token: /^drinks?$/i,
    after: /\b(?:an?|the|some|soft|cold|hot|favorite|sweet|my|your) $/i,
    word: 'drink',
    sense: sense('n', '饮料', 'something to drink'),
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
    token: 'heavy',
    before: /^ (?:rain|snow)\b/,
    word: 'heavy',
    sense: sense('adj', '（雨、雪）大', 'a lot of'),
  },
  {
    token: 'to',
    before: VERB_AFTER_TO,
    word: 'to',
    sense: sense('part', '（放在动词前）', 'goes before a verb'),
  },
  {
    token: /^ha(?:ve|s|d)$/i,
    before: /^ (?:never|not|just|already|ever|always|been|seen|done|gone|taken|made|become)\b/,
    word: 'have',
    sense: sense('part', '助动词（构成完成时）', '(makes the perfect tense)'),
  },
  {
    token: 'right',
    after: /\b(?:that['’]s|that is|you['’]re) $/i,
    word: 'right',
    sense: sense('adj', '对', 'correct'),
  },
  {
    token: 'right',
    after: /\ball $/i,
    word: 'right',
    sense: sense('adj', '（all right）好', '(all right) OK'),
  },
  {
    token: 'later',
    after: /\b(?:see|talk to|call) (?:you|me|him|her|them) $/i,
    word: 'later',
    sense: sense('adv', '以后；待会儿', 'after some time'),
  },
  {
    token: 'come',
    // “Come on!” is said by itself.
    before: /^ on \w/,
    word: 'come',
    sense: sense('v', '来', 'to come'),
  },
  {
    token: 'kind of',
    before: /^ (?:you|him|her|them|your?|his|everyone)\b/,
    word: 'kind',
    sense: sense('adj', '（kind of + 人）好心', '(kind of somebody) good to others'),
  },
  { token: 'born', word: 'born', sense: sense('adj', '出生', 'come into the world') },
  { token: 'see you', after: /\bto $/i, word: 'see', sense: sense('phrase', '见到你', 'to meet you') },
  {
    token: 'by',
    before: /^ (?:bus|train|car|plane|taxi|bike|boat|subway)\b/,
    word: 'by',
    sense: sense('prep', '坐（车）', 'tells how you travel'),
  },
  {
    token: 'left',
    after: /\b(?:I|you|he|she|it|we|they|has|have|had|just|already) $/i,
    word: 'leave',
    sense: sense('v', '离开了；落下了', 'went away; did not take along'),
  },
  {
    token: 'left',
    // “Turn left at the corner” goes nowhere else.
    after:
      /(?<!\b(?:the|my|your|his|her|its|to|turn(?:s|ed|ing)?|go(?:es|ing)?|went|walk|drive|keep|look|far|top|bottom|upper|lower)) $/i,
    before: /^ (?:the|my|his|her|our|their|an?|home|early|without|school|work|town)\b/,
    word: 'leave',
    sense: sense('v', '离开了；落下了', 'went away; did not take along'),
  },
  {
    token: 'left',
    after: /\b(?:is|are|was|were) $/i,
    before: /^(?: over| for you|[.,!?]|$)/,
    word: 'leave',
    sense: sense('adj', '剩下的', 'still there'),
  },
  {
    token: 'left',
    after: /\b(?:(?:on|to|at) the|(?:on|to) (?:your|my|his|her)|turn(?:s|ed|ing)?) $/i,
    word: 'left',
    sense: sense('n', '左边', 'the side of the heart'),
  },
  {
    token: 'right',
    after: /\b(?:(?:on|to) the|(?:on|to) (?:your|my|his|her)|turn(?:s|ed|ing)?) $/i,
    before: /^(?: (?:at|of|and|when|after|side)\b|[.,!?;]|$)/,
    word: 'right',
    sense: sense('n', '右边', 'the other side than left'),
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
    token: 'right',
    before: /^ (?:in front|behind|after|before|next to|above|under|below|here|there|beside)\b/,
    after: /(?<!\b(?:the|my|your|his|her|turn(?:s|ed|ing)?|go|keep|all|or)) $/i,
    word: 'right',
    sense: sense('adv', '正好；就', 'exactly'),
  },
  {
    token: /^charg(?:e|es|ed|ing)$/i,
    before: /^ (?:(?:my|your|his|her|the|our) )?(?:phone|laptop|battery|computer|car|camera)s?\b/,
    word: 'charge',
    sense: sense('v', '给……充电', 'to fill with electricity'),
  },
  {
    token: 'park',
    after: /(?:\b(?:to|can|could|may|must|not|I|you|we|they)|n['’]t) $/i,
    word: 'park',
    sense: sense('v', '停车', 'to leave a car'),
  },
  {
    token: 'text',
    before: /^ (?:me|him|her|us|them)\b/,
    word: 'text',
    sense: sense('v', '发短信', 'to send a message'),
  },
  {
    token: 'stand',
    after: /(?:n['’]t|\bcannot) $/i,
    before: /^ (?:it|him|her|them|the|this|that|my|\w+ing)\b/,
    word: 'stand',
    sense: sense('v', '忍受', 'to bear'),
  },
  {
    token: /^fe(?:el|els|lt) like$/i,
    before: /^ \w{2,}ing\b/,
    word: 'feel like',
    sense: sense('phrase', '（feel like + -ing）想（做）', '(feel like + -ing) to want to'),
  },
  {
    token: 'after all',
    before: /^ (?:the|my|your|his|her|our|their|this|that|these|those|of)\b/,
    word: 'after',
    sense: sense('phrase', '在所有……以后', 'when all of it is over'),
  },
  {
    token: /^sle(?:ep|eps|pt|eping)$/i,
    before: /^ in (?:on \w+days?|on weekends|today|tomorrow)\b/,
    word: 'sleep in',
    sense: sense('v', '（sleep in）睡懒觉', '(sleep in) to sleep late'),
  },
  {
    token: 'may',
    after: /\b(?:in|since|until|next|last|of) $/i,
    word: 'May',
    sense: sense('n', '五月', 'the fifth month'),
  },
  { token: 'may', before: /^ \d/, word: 'May', sense: sense('n', '五月', 'the fifth month') },

  { token: 'over', before: NUMBER, word: 'over', sense: sense('prep', '超过；多', 'more than') },
  {
    token: 'mind',
    after: /(?:\b(?:you|not|never)|n['’]t) $/i,
    word: 'mind',
    sense: sense('v', '介意', 'to dislike'),
  },
  {
    token: 'mind',
    after: /\b(?:chang(?:e|es|ed|ing)|make up|made up) (?:my|your|his|her|its|our|their) $/i,
    word: 'mind',
    sense: sense('n', '主意', 'what you decide'),
  },
  // “I saw you” is no farewell.
  {
    token: /^(?:seeing|saw|seen)$/i,
    before: /^ you\b/,
    word: 'see',
    sense: sense('v', '看见；见到', 'to see; to meet'),
  },
  {
    token: TURN,
    before: apart('up'),
    word: 'turn up',
    sense: sense('v', '（turn up）开大', '(turn up) to make louder'),
  },
  {
    token: TURN,
    before: apart('down'),
    word: 'turn down',
    sense: sense('v', '（turn down）调小', '(turn down) to make less loud'),
  },
  {
    token: TURN,
    before: apart(ON),
    word: 'turn on',
    sense: sense('v', '（turn on）打开', '(turn on) to start'),
  },
  {
    token: TURN,
    before: apart('off'),
    word: 'turn off',
    sense: sense('v', '（turn off）关掉', '(turn off) to stop'),
  },
  {
    token: 'going',
    before: new RegExp(`^ to(?=${VERB_AFTER_TO.source.slice(1)})`),
    word: 'be going to',
    sense: sense('v', '（be going to）要；打算', '(be going to) tells what will happen'),
  },
  {
    token: /^put(?:s|ting)?$/i,
    before: apart(ON),
    word: 'put on',
    sense: sense('v', '（put on）穿上；戴上', '(put on) to start to wear'),
  },
  {
    token: 'present',
    after: /\b(?:birthday|christmas|wedding|an?|little|nice) $/i,
    before: /^(?: (?:for|from|to|and|is|was)\b|[.,!?]|$)/,
    word: 'present',
    sense: sense('n', '礼物', 'gift'),
  },
  {
    token: /^(?:have|has|had|having)$/i,
    before: /^ for (?:breakfast|lunch|dinner|dessert)\b/,
    word: 'have',
    sense: sense('v', '吃；喝', 'to eat or drink'),
  },
  {
    token: 'left',
    after:
      /\b(?:(?:no|any|some|every)thing|(?:no|any) \w+|(?:is|are|was|were|have|has|had|got) (?:still )?(?:some|much|many) \w+|minutes?|hours?|days?|money|time) $/i,
    word: 'leave',
    sense: sense('adj', '剩下的', 'still there'),
  },
  {
    token: /^pick(?:s|ed|ing)?$/i,
    before: apart('up'),
    word: 'pick up',
    sense: sense('v', '（pick up）接（人）；捡起', '(pick up) to fetch; to lift'),
  },
  {
    token: /^(?:takes?|took|taken)$/i,
    after: /\bit (?:will |only |has )?$/i,
    word: 'take',
    sense: sense('v', '花（时间）；需要', 'to need (time)'),
  },
  {
    token: 'cold',
    after: /\b(?:ha(?:ve|s|d|ving)|['’]ve|g[eo]t(?:ting)?|catch(?:ing)?|caught|with|just|from) a (?:bad )?$/i,
    before: /^(?: (?:and (?:an?|I|he|she|my)|so|but|last|again)\b|[.,!?]|$)/,
    word: 'cold',
    sense: sense('n', '感冒', 'a light illness'),
  },
  {
    token: 'back',
    // “Call her back” and “her back hurts” differ in what stands before.
    after: /(?:\b(?:my|your|his|their|the)|(?:^|\b(?:on|in|behind|hurts?|and|that|because) )her) $/i,
    word: 'back',
    sense: sense('n', '背；后面', 'the rear side, of a body too'),
  },
  {
    token: 'there',
    after: /(?<!\b(?:people|every\w+|nobody|who|weather|food|live|go|went|was|were) )$/i,
    before: /^ (?:are|was|were|will be|isn|aren|wasn|weren|has been|have been)(?![a-z])/,
    word: 'there',
    sense: sense('pron', '（there + be）有', '(there + be) tells that something exists'),
  },
  {
    token: 'needs',
    after: /(?<!\b(?:the|my|your|his|her|their|our|special|basic|of|own|s)) $/i,
    word: 'need',
    sense: sense('v', '需要', 'must have'),
  },
  {
    token: 'glasses',
    after: /\b(?:my|your|his|her|their|wears?|wearing|wore|reading|worn|without|new|pair of) $/i,
    word: 'glasses',
    sense: sense('n', '眼镜', 'they help you see'),
  },
  {
    token: 'there',
    after: /(?:^|[.!?,“"] ?)(?:is|are|was|were) $/i,
    word: 'there',
    sense: sense('pron', '（be + there）有……吗', '(be + there) asks whether something exists'),
  },
  {
    token: 'beat',
    after: /\b(?:the|a|slow|fast|faster|steady) $/i,
    word: 'beat',
    sense: sense('n', '拍子；节拍', 'rhythm'),
  },
  {
    token: 'bearing',
    before: /^ fruit\b/,
    word: 'bear',
    sense: sense('v', '结（果实）', 'to produce (fruit)'),
  },
  {
    token: 'lay',
    before: /^ (?:in|on|at|across|closer|between|near|under|there|down)\b/,
    word: 'lie',
    sense: sense('v', '躺；位于（lie 的过去式）', 'was flat; was somewhere'),
  },
  {
    token: 'leaves',
    // “What it leaves out” has nothing to do with trees.
    after: /\b(?:its|their|the|fallen|green|dry|of) $/i,
    word: 'leaf',
    sense: sense('n', '树叶', 'the green parts of a plant'),
  },
  {
    token: 'leaves',
    before: /^ and (?:roots|flowers|branches)\b/,
    word: 'leaf',
    sense: sense('n', '树叶', 'the green parts of a plant'),
  },
  {
    token: 'might',
    after: /\b(?:all|with) (?:my|his|her|their|its) $/i,
    word: 'might',
    sense: sense('n', '力气', 'strength'),
  },
  {
    token: 'will',
    after: /\b(?:my|your|his|her|their|free|good|strong) $/i,
    before: /^(?: to\b|[.,;!?]|$)/,
    word: 'will',
    sense: sense('n', '意愿；意志', 'what somebody wants'),
  },
  {
    token: 'row',
    before: /^ (?:it|a boat|the boat|across|home)\b/,
    word: 'row',
    sense: sense('v', '划（船）', 'to move a boat'),
  },
  {
    token: 'spells',
    after: /\b(?:brief|short|long|cold|warm|dry) $/i,
    word: 'spell',
    sense: sense('n', '一段时间', 'a time'),
  },
  {
    token: /^go(?:es|ing)?$|^went$/i,
    before: /^ on(?:[.,!?;]| to [a-z]+ (?!\w*(?:school|work)\b)|$)/,
    word: 'go on',
    sense: sense('v', '（go on）继续；发生', '(go on) to continue; to happen'),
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
  { token: 'old', after: /\byear $/i, word: 'old', sense: sense('adj', '……岁', 'of an age') },
  {
    token: 'but',
    after: /\b(?:nothing|all|anything|everything|nobody) $/i,
    word: 'but',
    sense: sense('prep', '除了', 'except'),
  },
  {
    token: /^(?:good|great)$/i,
    after: /\ba $/i,
    before: /^ (?:deal|many)\b/,
    word: 'good',
    sense: sense('adj', '（a good deal）很多', '(a good deal) a lot'),
  },
  {
    token: 'going',
    after: /\bhow['’]s it $/i,
    word: 'go',
    sense: sense('v', '（How’s it going?）怎么样', '(How’s it going?) to be (well or not)'),
  },
  {
    // A note names the construction, or a gap follows.
    token: 'going',
    before: /^ to(?: ___| \+| …|[，。”]|$)/,
    word: 'be going to',
    sense: sense('v', '（be going to）要；打算', '(be going to) tells what will happen'),
  },
  {
    token: 'to',
    after: /\bgoing $/i,
    before: /^(?: ___| \+| …|[，。”]|$)/,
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
    token: 'go',
    after: /(?:^|\bhere or |[.–] ?|\bsandwich |\bcoffee )to $/i,
    before: /^(?:, please|\?)/,
    word: 'go',
    sense: sense('v', '（to go）带走', '(to go) to take along'),
  },
  {
    token: 'handed',
    word: 'hand',
    sense: sense('v', '交；递', 'gave'),
  },
  {
    token: 'help',
    after: /(?:\bcannot|n['’]t) $/i,
    before: /^ \w+ing\b/,
    word: 'help',
    sense: sense('v', '（can’t help）忍不住', '(can’t help) cannot stop'),
  },
  {
    token: 'room',
    after: /\b(?:make|made|making|more|any|much|little|no|enough) $/i,
    word: 'room',
    sense: sense('n', '空间；地方', 'space'),
  },
  {
    token: 'round',
    after: /\b(?:first|second|third|next|last|final) $/i,
    word: 'round',
    sense: sense('n', '轮；圈', 'one turn of a game'),
  },
  {
    token: /^runs?$/i,
    before: /^ the risk\b/,
    word: 'run',
    sense: sense('v', '冒（风险）', 'to take (a risk)'),
  },
  {
    token: /^runs?$/i,
    before: /^ for (?:\w+ ){1,3}(?:years|months|kilometers)\b/,
    word: 'run',
    sense: sense('v', '延续；延伸', 'to go on'),
  },
  {
    token: /^rests?$/i,
    after: /(?<!\b(?:the|to|I|we|you)) $/i,
    before: /^ on (?!\w+days?\b)/,
    word: 'rest',
    sense: sense('v', '（rest on）以……为基础', '(rest on) to be based on'),
  },
  {
    token: 'taken',
    after: /\b(?:seat|chair|place|table)(?: that)? is (?:already )?$/i,
    word: 'take',
    sense: sense('adj', '有人的；被占了', 'not free'),
  },
  {
    token: 'taken',
    before: /^ for an?\b/,
    word: 'take',
    sense: sense('v', '（taken for）当作', '(taken for) thought to be'),
  },
  {
    token: 'tell',
    before: /^ (?:\w+ apart\b|(?!(?:the|an?|my|your|his|her|our|their)\b)\w+ \w+ from\b)/,
    word: 'tell',
    sense: sense('v', '（tell apart）区分', '(tell apart) to see the difference'),
  },
  {
    token: 'tell',
    after: /\b(?:can|could)(?:n?['’]t)? $/i,
    before: /^(?:[.,]| (?:that|if|whether|beforehand)\b)/,
    word: 'tell',
    sense: sense('v', '看出；知道', 'to see; to know'),
  },
  {
    token: /^turn(?:s|ed)?$/i,
    before: /^ (?:white|yellow|red|brown|green|black|gray|cold|warm)\b/,
    word: 'turn',
    sense: sense('v', '变（成）', 'to become'),
  },
  {
    token: 'up',
    after: /\btime (?:is|was) $/i,
    word: 'up',
    sense: sense('adv', '到了；完了', 'over'),
  },
  {
    token: 'up',
    before: /^ to (?:an? (?:third|quarter|half)|half|\d)/,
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
    token: 'building',
    before: /^ (?:it|them|an?)\b/,
    word: 'build',
    sense: sense('v', '建造', 'to make a house'),
  },
  {
    token: /^beats?$/i,
    after: /\bheart $/i,
    word: 'beat',
    sense: sense('v', '（心）跳', 'to move (of a heart)'),
  },
  {
    token: 'care',
    before: /^ to [a-z]/,
    word: 'care',
    sense: sense('v', '愿意', 'to be willing'),
  },
  {
    token: 'state',
    after: /\bto $/i,
    word: 'state',
    sense: sense('v', '陈述', 'to say clearly'),
  },
  {
    token: 'supposed',
    after: /\b(?:might|may|can) be $/i,
    word: 'suppose',
    sense: sense('v', '认为；以为', 'thought'),
  },
  {
    token: 'provided',
    before: /^ that\b/,
    word: 'provided',
    sense: sense('conj', '只要', 'if'),
  },
  {
    token: /^spr[au]ng$/i,
    word: 'spring',
    sense: sense('v', '跳；弹起', 'jumped'),
  },
  {
    token: 'parties',
    after: /\bboth $/i,
    word: 'party',
    sense: sense('n', '（双）方', 'sides'),
  },
  {
    token: /^ages?$/i,
    after: /\b(?:it|he|she|we|they) $/i,
    word: 'age',
    sense: sense('v', '变老；变旧', 'to grow old'),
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
    before: /^ (?:only )?(?:an? (?:third|quarter|fifth|half|single|few)|\w+ (?:sizes|degrees|percent))\b/,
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
    after: /\b(?:that|whom|than|where|forests) $/i,
    before: /^ (?:can|has|was|is \w+ing|does)\b/,
    word: 'one',
    sense: sense('pron', '人们；一个人（泛指）', 'people in general'),
  },
  {
    token: /^comes?$/i,
    before: /^ with(?! (?:me|you|him|her|us|them|my|your)\b)/,
    word: 'come',
    sense: sense('v', '（come with）配有；附带', '(come with) to include'),
  },
  {
    // What notes tell of other words with these letters.
    token: 'lift',
    after: /英国说“$/,
    word: 'lift',
    sense: sense('n', '电梯', 'elevator'),
  },
  {
    token: 'can',
    after: /罐也叫“$/,
    word: 'can',
    sense: sense('n', '罐子', 'a metal box for food'),
  },
  {
    token: 'china',
    after: /小写的“$/,
    word: 'china',
    sense: sense('n', '瓷器', 'fine white cups and plates'),
  },
  {
    token: 'march',
    after: /小写的“$/,
    word: 'march',
    sense: sense('v', '行军', 'to walk like soldiers'),
  },
  {
    token: 'bank',
    after: /河岸也叫“$/,
    word: 'bank',
    sense: sense('n', '河岸', 'the side of a river'),
  },
  {
    token: 'reasoned',
    word: 'reason',
    sense: sense('v', '推断', 'thought'),
  },
  {
    token: 'pay',
    after: /\b(?:full|lower|higher|monthly|good|low) $/i,
    word: 'pay',
    sense: sense('n', '工资', 'what one earns'),
  },
  {
    token: 'to',
    after: /\b(?:want|need|would like|love|nice|hope|decide|able) $/i,
    before: /^(?: …|[。，”]|$)/,
    word: 'to',
    sense: sense('part', '（放在动词前）', 'goes before a verb'),
  },
  {
    token: 'business',
    after: /\bunfinished $/i,
    word: 'business',
    sense: sense('n', '事情', 'things to do'),
  },
  {
    token: 'chance',
    after: /\b(?:due to|by|and) $/i,
    before: /^(?: alone\b|[.,!?]|$)/,
    word: 'chance',
    sense: sense('n', '偶然；巧合', 'luck'),
  },
  {
    token: 'either',
    after: /(?:n['’]t|\bnot) [^.]*$/i,
    before: /^(?:[.,!?]|$)/,
    word: 'either',
    sense: sense('adv', '也（不）', 'also (not)'),
  },
  {
    token: 'must',
    before: /^ have \w+(?:ed|en|n|t)\b/,
    word: 'must',
    sense: sense('v', '一定（是）', 'surely'),
  },
  {
    token: 'very',
    after: /\bthe $/i,
    before: /^ (?:problem|thing|moment|same|person|word)\b/,
    word: 'very',
    sense: sense('adj', '正是那个', 'exactly that'),
  },
  {
    token: 'work',
    after: /\bthe $/i,
    before: /^ of an? (?:\S+ )?(?:master|artist|painter)\b/,
    word: 'work',
    sense: sense('n', '作品', 'what an artist has made'),
  },
  {
    // A lesson that names the word may mean either.
    token: 'to',
    after: /(?:\p{Script=Han} ?“?|“)$/u,
    before: /^(?:”| ?[\p{Script=Han}，。、])/u,
    word: 'to',
    sense: sense('prep', '到；往；向；（放在动词前）', 'in the direction of; goes before a verb'),
  },
  {
    token: 'park',
    after: /停车也叫“$/,
    word: 'park',
    sense: sense('v', '停车', 'to leave a car'),
  },
  {
    token: /^stands?$/i,
    before: /^ for(?:[?”]|$)/,
    word: 'stand',
    sense: sense('v', '（stand for）代表', '(stand for) to mean'),
  },
  {
    token: /^stands?$/i,
    before: /^(?: on page\b|,? “)/,
    word: 'stand',
    sense: sense('v', '写着', 'to be written somewhere'),
  },
  {
    token: 'clear',
    after: /\bto $/i,
    word: 'clear',
    sense: sense('v', '清空；清除', 'to empty; to take away'),
  },
  {
    token: 'calm',
    after: /\bto $/i,
    word: 'calm',
    sense: sense('v', '使平静', 'to make quiet'),
  },
  {
    token: 'photograph',
    after: /\bto $/i,
    word: 'photograph',
    sense: sense('v', '拍照', 'to take a photo'),
  },
  {
    token: 'share',
    after: /\ba $/i,
    word: 'share',
    sense: sense('n', '一份', 'a part'),
  },
  {
    token: 'object',
    after: /\b(?:I|you|we|they) $/i,
    word: 'object',
    sense: sense('v', '反对', 'to be against something'),
  },
  {
    token: 'finding',
    after: /\bthe $/i,
    word: 'finding',
    sense: sense('n', '研究结果', 'what research has found'),
  },
  {
    token: 'promising',
    after: /\b(?:more|most|very) $/i,
    word: 'promising',
    sense: sense('adj', '有希望的', 'likely to become good'),
  },
  {
    token: 'hand',
    after: /\byounger $/i,
    word: 'hand',
    sense: sense('n', '字迹', 'a way of writing'),
  },
  {
    token: 'hands',
    before: /^ were cheap\b/,
    word: 'hand',
    sense: sense('n', '人手', 'workers'),
  },
  {
    token: 'key',
    after: /\bstruck a $/i,
    word: 'key',
    sense: sense('n', '琴键', 'a part of a piano'),
  },
  {
    token: 'official',
    before: /^ (?:language|name|website|visit)s?\b/,
    word: 'official',
    sense: sense('adj', '官方的', 'of a government'),
  },
  {
    token: /^meets?$/i,
    before: /^ (?:other |the |our )?(?:demands|needs)\b/,
    word: 'meet',
    sense: sense('v', '满足', 'to be good enough for'),
  },
  {
    token: 'will',
    after: /遗嘱也叫“$/,
    word: 'will',
    sense: sense('n', '遗嘱', 'it says who gets what after a death'),
  },
  {
    token: 'turn',
    after: /轮到谁也叫“$/,
    word: 'turn',
    sense: sense('n', '轮到（谁）', 'the time when one may do something'),
  },
  {
    token: 'check',
    after: /“✓”也叫“$/,
    word: 'check',
    sense: sense('n', '勾号（✓）', 'the sign ✓'),
  },
];
