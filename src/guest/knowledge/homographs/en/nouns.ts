/*
 * Holds context rules that choose a Chinese and an English gloss for a word spelled alike in
 * several senses, judged by the text on either side of it. There is no logic here, only data:
 * `after` tests what stands before the token and `before` what follows it. Regexes spell out their
 * own anchors and spaces, while string patterns are written as bare words. Neighboring entries
 * divide the cases between them: “last week” fits the first `last` entry, “the last page” the
 * second, and “the last few years” neither. `word` gives the base form, and the two `lives`
 * entries carry that alone, without a sense.
 */
import { ENDS, type Homograph, sense } from '../homograph';

/**
 * Both `day` entries point at this one value, so a change of wording reaches “day and night” and
 * “night and day” together. In the first phrase `day` is caught by the “and night” that follows
 * it, in the second by the “night and” that precedes it. A plain “a sunny day” meets neither
 * condition, so the gloss about light stays out of ordinary uses. The constant has to stand above
 * `NOUNS`, because the array reads it while the module loads.
 */
const DAYLIGHT = sense('n', '白天', 'the time when it is light');

/**
 * Two `sad` entries share this sense, for things that cause the feeling and not for people who
 * have it. One looks back for a work or news, a form of “be” and at most one more word: in “The
 * ending was very sad” it takes “ending”, “was” and “very”. The other looks ahead for the noun, as
 * in “a sad song” or “sad stories”, where `stor(?:y|ie)` plus `s` gives the plural. “He was sad”
 * fits neither. Like the constant above, it must be set before the array that reads it.
 */
const MAKES_SAD = sense('adj', '悲伤的；让人难过的', 'making people unhappy');

/** Nouns, adjectives and numbers. */
export const NOUNS: Homograph[] = [
  {
    token: 'afraid',
    after: /\b(?:I['’]m|I am|we['’]re|we are) $/i,
    before: 'that|so|not|I|you|he|she|it|we|they|there|the|your|my|this',
    sense: sense('adj', '恐怕', 'sorry to say'),
  },
  {
    token: /^Arctic$/,
    after: 'the',
    before: /^(?:[.,;!?]|$| (?:and|for|in|is|was|has|to|by|from|during|where)\b)/,
    sense: sense('n', '北极地区', 'the far north'),
  },
  // “Call her back” and “her back hurts” differ in what stands before.
  {
    token: 'back',
    after: /(?:\b(?:my|your|his|its|our|their|the)|(?:^|\b(?:on|in|behind|hurts?|and|that|because) )her) $/i,
    sense: sense('n', '背；后面', 'the rear side, of a body too'),
  },
  {
    token: 'back',
    after:
      '(?:call|write|pay|text|smile|wave)(?:s|d|ed|ing)?(?: (?:me|you|him|her|us|them|it))?|(?:wrote|paid)(?: (?:me|you|him|her|us|them|it))?',
    before: /^(?:[.,!?]|$| (?:later|tomorrow|today|soon|at|in|when|to)\b)/,
    sense: sense('adv', '回（电话、信……）；还', 'in return'),
  },
  {
    token: 'bad',
    after: "(?:that's|that is|it's) too",
    before: /^(?:[.,!?]|$| (?:that|I|you|he|she|we|they)\b)/,
    sense: sense('adj', '（too bad）可惜', '(too bad) a pity'),
  },
  {
    token: 'bank|banks',
    before: 'of the river',
    word: 'bank',
    sense: sense('n', '河岸', 'the side of a river'),
  },
  {
    token: 'air',
    before: 'of (?:having|being|mystery|importance|authority)',
    sense: sense('n', '样子；神气', 'what somebody or something looks like'),
  },
  { token: 'born', sense: sense('adj', '出生', 'come into the world') },
  {
    token: 'bright',
    before: 'red|yellow|green|blue|orange|pink|purple|colors?',
    sense: sense('adj', '鲜艳的', 'strong (of a color)'),
  },
  {
    token: 'broke',
    after: /\b(?:I['’]m|am|is|are|was|were) (?:completely )?$/i,
    sense: sense('adj', '没钱的', 'without money'),
  },
  // “Broken by the wind” and “has broken it” tell what happened.
  {
    token: 'broken',
    after: /(?:^|\b(?:am|is|are|was|were|looks?|an?|the|my|your|his|her|this|that) |['’]s )$/i,
    before: /^(?! (?:by|down|into|off|out|up|an?|the|my|your|his|her|our|their)\b)/,
    sense: sense('adj', '坏了的；破了的', 'not working; in pieces'),
  },
  { token: 'business', after: 'unfinished', sense: sense('n', '事情', 'things to do') },
  {
    token: 'chance',
    after: 'due to|by|and',
    before: /^(?: alone\b|[.,!?]|$)/,
    sense: sense('n', '偶然；巧合', 'luck'),
  },
  {
    token: 'cold',
    after: /\b(?:ha(?:ve|s|d|ving)|['’]ve|g[eo]t(?:ting)?|catch(?:ing)?|caught|with|just|from) a (?:bad )?$/i,
    before: /^(?: (?:and (?:an?|I|he|she|my)|so|but|last|again)\b|[.,!?]|$)/,
    sense: sense('n', '感冒', 'a light illness'),
  },
  { token: 'cook', after: 'an?|the|good|great|bad|my|our', sense: sense('n', '厨师', 'who makes the food') },
  // “My wife’s cooking” may be what she does, too.
  {
    token: 'cooking',
    after:
      /\b(?:of|about|than|loves?|likes?|miss(?:es|ed)?) (?:(?:my|your|his|her|our|their) )?(?:my|your|his|her|our|their|\w+['’]s) $/i,
    before: ENDS,
    sense: sense('n', '做的饭菜', 'food that somebody has made'),
  },
  // Nobody drinks from wax.
  {
    token: 'cups?',
    before: 'of (?:limestone|rock|wax|mud|moss|petals)',
    word: 'cup',
    sense: sense('n', '杯状的东西', 'something hollow, like a cup'),
  },
  { token: 'day', before: 'and night', sense: DAYLIGHT },
  { token: 'day', after: 'night and', sense: DAYLIGHT },
  {
    token: 'deep',
    before: 'in (?:conversation|thought|sleep|prayer)',
    sense: sense('adj', '（deep in）沉浸在……中的', '(deep in) with no mind for anything else'),
  },
  {
    token: 'done',
    after:
      /\b(?:am|is|are|was|were|be|get|(?:are|were) (?:you|we|they)|I['’]m|we['’]re|you['’]re) (?:almost |nearly |all )?$/i,
    before: /^(?:[.,!?]|$| (?:with|yet|for today|now)\b)/,
    word: 'do',
    sense: sense('adj', '做完了；好了', 'finished'),
  },
  {
    token: 'drink|drinks',
    after: 'an?|the|some|soft|cold|hot|favorite|sweet|my|your',
    word: 'drink',
    sense: sense('n', '饮料', 'something to drink'),
  },
  {
    token: 'eggs?',
    after: /\b(?:lay|lays|laid|laying) (?:\w+ ){0,2}$/i,
    word: 'egg',
    sense: sense('n', '蛋；卵', 'what birds, fish and insects lay'),
  },
  {
    token: 'fair',
    after: 'the|an?|book|job|trade',
    before: /^(?:[.,!?]|$| (?:is|was|in|at|opens|next|on)\b)/,
    sense: sense('n', '集市；博览会', 'a market or a show'),
  },
  {
    token: 'fl(?:y|ies)',
    after: 'an?|the|this|that|these',
    word: 'fly',
    sense: sense('n', '苍蝇', 'a small insect'),
  },
  {
    token: 'free',
    before: 'of|from',
    sense: sense('adj', '（free of）没有……的', '(free of) without'),
  },
  {
    token: 'free',
    after: /\b(?:I|you|he|she|we)(?:['’](?:m|re|s)| am| are| is)?(?: (?:not|never|always))? $/i,
    before:
      /^(?:\?| (?:on|today|tonight|tomorrow|this|next|at (?!last)|after \w+|in (?:the (?:morning|afternoon|evening)|[A-Z]\w+))\b)/,
    sense: sense('adj', '有空', 'with nothing to do'),
  },
  {
    token: 'forgiving',
    after: 'more|very|less|so|is|are',
    sense: sense('adj', '宽容的', 'not angry about mistakes'),
  },
  {
    token: 'form|forms',
    after: 'wooden|steel|baking',
    word: 'form',
    sense: sense('n', '模具；模子', 'what gives a mixture its shape'),
  },
  // A test paper asks for what a text tells.
  {
    token: 'given',
    after: 'not',
    before: ENDS,
    word: 'give',
    sense: sense('adj', '（not given）（没有）提到', '(not given) told'),
  },
  {
    token: 'glasses',
    after: 'my|your|his|her|their|wears?|wearing|wore|reading|worn|without|new|pair of',
    sense: sense('n', '眼镜', 'they help you see'),
  },
  // “That’s a good deal!” is a price.
  {
    token: 'good|great',
    after: 'a',
    before: 'deal (?:of|in|more|less|better)|many',
    word: 'good',
    sense: sense('adj', '（a good deal）很多', '(a good deal) a lot'),
  },
  // “The danger is great” is no praise.
  {
    token: 'great',
    after:
      /(?:^|[.!?–“] ?|\b(?:that|this|it|you|I|we|he|she|everything|movie|film|book|food|soup|breakfast|lunch|dinner|weather|hotel|party|trip|music|idea|band|game|show)(?:['’]s| is| was| are| were| looks?| looked| sounds?| feels?| feel| felt| tastes?) )(?:really )?$/i,
    before: /^(?:[.,!?]|$| (?:today|tonight|now|to (?:meet|see|hear|be|have))\b)/,
    sense: sense('adj', '太好了；很棒', 'very, very good'),
  },
  {
    token: 'great',
    after: 'a',
    before: 'time|idea|job|day|weekend|movie|film|book|song|place|party|meal|trip|view',
    sense: sense('adj', '很棒的', 'very, very good'),
  },
  // Somebody has written in the margin.
  { token: 'hand', after: '(?:young|old)er|neat|shaky', sense: sense('n', '字迹', 'a way of writing') },
  {
    token: 'hands',
    before: '(?:are|were) (?:cheap|scarce|needed)',
    word: 'hand',
    sense: sense('n', '人手', 'workers'),
  },
  // Songs are in one’s head, pains too.
  {
    token: 'heads?',
    after: /\b(?:in|into|out of|through|leav(?:e|es|ing)|left) (?:my|your|his|her|our|their|\w+['’]s) $/i,
    word: 'head',
    sense: sense('n', '脑子；头', 'the mind; the top part of your body'),
  },
  {
    token: 'heat',
    after: 'the|your|our|my',
    before:
      /^ (?:in (?:my|the|our|your) (?:room|apartment|house|office)|is(?:n't)? (?:on|off|working|broken)|on\b)/,
    sense: sense('n', '暖气', 'what keeps a home warm'),
  },
  { token: 'heavy', before: 'rain|snow', sense: sense('adj', '（雨、雪）大', 'a lot of') },
  { token: 'heavy', before: 'traffic', sense: sense('adj', '（车）多；拥挤', 'with many cars') },
  { token: 'key', after: 'struck a', sense: sense('n', '琴键', 'a part of a piano') },
  {
    token: 'kind of',
    before: 'you|him|her|them|your?|his|everyone',
    word: 'kind',
    sense: sense('adj', '（kind of + 人）好心', '(kind of somebody) good to others'),
  },
  // “What it leaves out” has nothing to do with trees.
  {
    token: 'leaves',
    after: 'its|their|the|fallen|green|dry|of',
    word: 'leaf',
    sense: sense('n', '树叶', 'the green parts of a plant'),
  },
  {
    token: 'leaves',
    before: 'and (?:roots|flowers|branches)',
    word: 'leaf',
    sense: sense('n', '树叶', 'the green parts of a plant'),
  },
  {
    token: 'lift',
    after: 'the|our|your|by|no',
    before: /^(?! of\b)/,
    sense: sense('n', '（英国）电梯', '(British) an elevator'),
  },
  {
    token: 'lift',
    after: 'an?',
    sense: sense('n', '搭便车；（英国）电梯', 'a ride in somebody’s car; (British) an elevator'),
  },
  {
    token: 'last',
    after: /(?<!\b(?:the|one|my|your|his|her|its|our|their) )$/i,
    before:
      'week|month|year|night|weekend|spring|summer|fall|autumn|winter|time|…day|January|February|March|April|May|June|July|August|September|October|November|December',
    sense: sense('adj', '上一个（最近的）', 'the one before now'),
  },
  // “The last few years” are the latest, not the end.
  {
    token: 'last',
    after: 'the|this',
    before:
      /^ (?!(?:few|couple|week|month|year|night|time|decade|century|\w+ (?:days|weeks|months|years|decades))\b)[a-z]/,
    sense: sense('adj', '最后的', 'after all others'),
  },
  {
    token: 'light',
    after: 'the|an?|this|that|(?:red|green|street|traffic)',
    before: /^(?:[.,;!?]|$| (?:is|was|of|from|only)\b)/,
    sense: sense('n', '灯；光', 'a lamp; what it or the sun gives'),
  },
  {
    token: 'lost',
    after: 'the|an?|my|your|his|her|our|their',
    before: '…',
    word: 'lose',
    sense: sense('adj', '丢失的；失去的', 'not to be found; no longer there'),
  },
  {
    token: 'lives',
    after:
      "(?:my|your|his|her|its|our|their|whose|human|people[’']s|many|two|three|sav(?:e|es|ed|ing)|lost|cost)(?: (?:own|whole|daily|everyday|private))?",
    word: 'life',
  },
  {
    token: 'lives',
    after: 'he|she|it|who|that|which|nobody|somebody|everybody',
    before: /^(?! (?:were|are|have|had|can|could|will|would|may|might)\b)/,
    word: 'live',
  },
  { token: 'lot', after: 'the|parking|this', sense: sense('n', '停车场', 'a place to leave cars') },
  {
    token: 'may',
    after: 'in|since|until|next|last|of',
    word: 'May',
    sense: sense('n', '五月', 'the fifth month'),
  },
  { token: 'may', before: /^ \d/, word: 'May', sense: sense('n', '五月', 'the fifth month') },
  {
    token: 'home',
    after: /(?:\b(?:am|is|are|was|were|be|stay(?:s|ed|ing)?)|['’](?:m|s|re)) $/i,
    before: /^(?:[.,!?]|$| (?:on|at|in|all|today|tonight|tomorrow|and|by|until|with)\b)/,
    sense: sense('adv', '在家', 'in the place where you live'),
  },
  {
    token: 'mean',
    after: "is|was|are|were|be|so|very|'s|'re",
    before: /^(?:[.,!?]|$| to (?:me|you|him|her|us|them)\b)/,
    sense: sense('adj', '刻薄；小气', 'not kind'),
  },
  { token: 'might', after: '(?:all|with) (?:my|his|her|their|its)', sense: sense('n', '力气', 'strength') },
  {
    token: /^Miss$/,
    before: /^ [A-Z]/,
    word: 'miss',
    sense: sense('n', '小姐（放在姓前面）', 'before the last name of an unmarried woman'),
  },
  {
    token: 'mountains?',
    after: 'an?|the|this|that|whole|his|her',
    before: 'less|of (?:work|paper|papers|debt|waste|garbage|trash|dishes|laundry|homework|letters|e-?mails)',
    word: 'mountain',
    sense: sense('n', '一大堆', 'a very large amount'),
  },
  {
    token: 'number',
    after: 'a',
    before: 'of',
    sense: sense('n', '（a number of）一些', '(a number of) several'),
  },
  {
    token: 'offer|offers',
    after: 'the|an?|this|that|my|your|his|her|their|our|good|better|special|job',
    word: 'offer',
    sense: sense('n', '提议；报价', 'what somebody says they will give or do'),
  },
  {
    token: 'official',
    before: '(?:language|name|website|visit)s?',
    sense: sense('adj', '官方的', 'of a government'),
  },
  { token: 'old', after: 'how', sense: sense('adj', '（how old）多大；多少年', '(how old) of what age') },
  {
    token: 'old',
    before: '(?:friend|neighbor|colleague|classmate)s?',
    sense: sense('adj', '老（认识很久的）', 'known for a long time'),
  },
  { token: 'old', after: 'year', sense: sense('adj', '……岁', 'of an age') },
  {
    token: 'open',
    before: 'spaces?|sea|country|air',
    sense: sense('adj', '开阔的；开放的', 'with nothing around it'),
  },
  {
    token: 'open',
    after: 'of|in|an|the',
    before: 'offices?',
    sense: sense('adj', '开放式的', 'without walls between'),
  },
  { token: 'open', before: 'questions?', sense: sense('adj', '没有解决的', 'not yet answered') },
  { token: 'open', after: 'an|the', before: 'fire', sense: sense('adj', '露天的；明（火）', 'not covered') },
  {
    token: 'opening',
    before: 'day|hours|times?|night|party',
    sense: sense('n', '开业；开放', 'when people can come in'),
  },
  {
    token: 'outside',
    after: 'an|the|their|our',
    before: /^ (?!of\b)[a-z]/,
    sense: sense('adj', '外面的；外部的', 'from another place'),
  },
  { token: 'parties', after: 'both', word: 'party', sense: sense('n', '（双）方', 'sides') },
  {
    token: 'place',
    after: '(?:to|at) (?:my|your|his|her|our|their)',
    sense: sense('n', '（某人的）家', 'the home of somebody'),
  },
  {
    token: 'play|plays',
    after: 'the|an?|school|this|new|his|her|their',
    before: /^(?:[.,!?]|$| (?:is|was|about|at|in|begins|starts|tonight)\b)/,
    word: 'play',
    sense: sense('n', '戏剧', 'a story told on a stage'),
  },
  {
    token: 'point',
    after: '(?:have|has|had|got) an?|a good',
    before: /^(?:[.,!?”、\n]|$| (?:there|about|when|but|and)\b)/,
    sense: sense('n', '道理', 'something true'),
  },
  {
    token: 'present',
    after: 'birthday|christmas|wedding|an?|little|nice',
    before: /^(?: (?:for|from|to|and|is|was)\b|[.,!?]|$)/,
    sense: sense('n', '礼物', 'gift'),
  },
  { token: 'promising', after: 'more|most|very', sense: sense('adj', '有希望的', 'likely to become good') },
  { token: 'right', after: "that's|that is|you're", sense: sense('adj', '对', 'correct') },
  {
    token: 'right',
    after: '(?:I|you|he|she|we|they|people) (?:am|are|is|was|were|may be|may have been|might be)',
    before: /^(?:[.,!?]|$| about\b)/,
    sense: sense('adj', '对', 'correct'),
  },
  {
    token: 'right',
    before: 'moment|time|answer|place|person|people|word|choice|size',
    sense: sense('adj', '对的；合适的', 'correct; good for it'),
  },
  { token: 'right', after: 'all', sense: sense('adj', '（all right）好', '(all right) OK') },
  {
    token: 'right',
    after: '(?:on|to) the|(?:on|to) (?:your|my|his|her)|turn(?:s|ed|ing)?',
    before: /^(?: (?:at|of|and|when|after|side)\b|[.,!?;]|$)/,
    sense: sense('n', '右边', 'the other side than left'),
  },
  {
    token: 'right',
    after: /(?<!\b(?:the|my|your|his|her|turn(?:s|ed|ing)?|go|keep|all|or) )$/i,
    before: 'in front|behind|after|before|next to|above|under|below|here|there|beside|outside',
    sense: sense('adv', '正好；就', 'exactly'),
  },
  {
    token: 'right|rights',
    after: /(?:\b(?:an?|the|no|your|my|his|her|their) |“)$/i,
    before: /^ to (?!left\b)[a-z]/,
    word: 'right',
    sense: sense('n', '权利', 'what one is allowed to do'),
  },

  // “Give me a ring” asks for a call.
  {
    token: 'rings?',
    after:
      /(?<!\bgive (?:me|you|him|her|us|them) )\b(?:the|an?|my|your|his|her|wedding|gold|silver|engagement|tree|key) $/i,
    before: /^(?! (?:of the (?:phone|telephone|bell)|at the door|the|me|you|him|her|us|them)\b)/,
    word: 'ring',
    sense: sense('n', '戒指；圆圈', 'a band for a finger; a circle'),
  },
  {
    token: 'room',
    after: 'make|made|making|more|any|much|little|no|enough',
    sense: sense('n', '空间；地方', 'space'),
  },
  {
    token: 'round',
    after: 'first|second|third|next|last|final',
    sense: sense('n', '轮；圈', 'one turn of a game'),
  },
  {
    token: 'sad',
    after: /\b(?:movie|film|story|song|book|ending|news|music)s? (?:is|was|are|were) (?:\w+ )?$/i,
    sense: MAKES_SAD,
  },
  { token: 'sad', before: '(?:movie|film|stor(?:y|ie)|song|book|ending|news|music|day)s?', sense: MAKES_SAD },
  {
    token: 'set',
    after: 'an?|new|complete|whole',
    before: 'of',
    sense: sense('n', '一套', 'things that belong together'),
  },
  { token: 'share', after: 'a', sense: sense('n', '一份', 'a part') },
  {
    token: 'show|shows',
    after: '(?:the|an?|this|that|your|my|his|her|favorite|TV|talk|game)',
    word: 'show',
    sense: sense('n', '节目；演出', 'what people watch'),
  },
  { token: 'sick', before: 'of', sense: sense('adj', '（sick of）厌烦', '(sick of) tired of') },
  {
    token: 'side',
    after: 'on the (?:high|low|expensive|small|short|long|cold|heavy|slow)',
    before: ENDS,
    sense: sense('n', '（on the high side）偏（高）', '(on the high side) rather (high)'),
  },
  {
    token: 'spells',
    after: 'brief|short|long|cold|warm|dry',
    word: 'spell',
    sense: sense('n', '一段时间', 'a time'),
  },
  {
    token: 'times',
    after: 'earlier|ancient|modern|medieval|recent|hard|difficult',
    word: 'time',
    sense: sense('n', '时代；时期', 'a part of history or of a life'),
  },
  {
    token: 'used',
    after: 'an?|my|his|her|buys?|sells?|sold|bought|these|those|cheap',
    before: 'books?|cars?|clothes|furniture|bikes?|phones?',
    sense: sense('adj', '二手的', 'not new'),
  },
  {
    token: 'used',
    after: /\b(?:buys?|bought|sells?|sold) (?:\w+ ){1,2}$/i,
    before: /^[.,]/,
    sense: sense('adj', '二手的', 'not new'),
  },
  {
    token: 'uses',
    after: 'new|many|more|other|its|their',
    word: 'use',
    sense: sense('n', '用途', 'what it is good for'),
  },
  {
    token: 'use',
    after: 'of(?: (?:no|any|some|great|little|limited|much))?',
    before: /^(?:[.,;?!]| (?:to|in|only|again|for|when|even)\b|$)/,
    sense: sense('n', '用处', 'the good that it does'),
  },
  {
    token: 'very',
    after: 'the',
    before: 'problem|thing|moment|same|person|word',
    sense: sense('adj', '正是那个', 'exactly that'),
  },
  { token: 'while', after: 'a|little|long|short', sense: sense('n', '一会儿', 'some time') },
  {
    token: 'will',
    after: 'an?|my|your|his|her|their|free|good|strong',
    before: /^(?: to\b|[.,;!?]|$)/,
    sense: sense('n', '意愿；意志', 'what somebody wants'),
  },
  // “A good way” may be how to do it.
  {
    token: 'way',
    after: 'an? (?:very )?(?:long|little|short)',
    sense: sense('n', '（一段）路；距离', 'a distance'),
  },
  {
    token: 'work',
    after: '(?:is|are|was|were) the',
    before: 'of',
    sense: sense('n', '作品；成果', 'what somebody has made'),
  },
  {
    token: 'work',
    after: 'the',
    before: /^ of an? (?:\S+ )?(?:master|artist|painter)\b/,
    sense: sense('n', '作品', 'what an artist has made'),
  },
];
