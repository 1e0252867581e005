import { type Homograph, sense } from '../homograph';

/** Nouns, adjectives and numbers. */
export const NOUNS: Homograph[] = [
  // “Call her back” and “her back hurts” differ in what stands before.
  {
    token: 'back',
    after: /(?:\b(?:my|your|his|their|the)|(?:^|\b(?:on|in|behind|hurts?|and|that|because) )her) $/i,
    sense: sense('n', '背；后面', 'the rear side, of a body too'),
  },
  {
    token: 'bank|banks',
    before: 'of the river',
    word: 'bank',
    sense: sense('n', '河岸', 'the side of a river'),
  },
  { token: 'born', sense: sense('adj', '出生', 'come into the world') },
  {
    token: 'broke',
    after: /\b(?:I['’]m|am|is|are|was|were) (?:completely )?$/i,
    sense: sense('adj', '没钱的', 'without money'),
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
    token: 'forgiving',
    after: 'more|very|less|so|is|are',
    sense: sense('adj', '宽容的', 'ready to forgive'),
  },
  {
    token: 'form|forms',
    after: 'wooden|steel|baking',
    word: 'form',
    sense: sense('n', '模具；模子', 'what gives a mixture its shape'),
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
  // Somebody has written in the margin.
  { token: 'hand', after: '(?:young|old)er|neat|shaky', sense: sense('n', '字迹', 'a way of writing') },
  {
    token: 'hands',
    before: '(?:are|were) (?:cheap|scarce|needed)',
    word: 'hand',
    sense: sense('n', '人手', 'workers'),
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
  { token: 'lot', after: 'the|parking|this', sense: sense('n', '停车场', 'a place to leave cars') },
  {
    token: 'may',
    after: 'in|since|until|next|last|of',
    word: 'May',
    sense: sense('n', '五月', 'the fifth month'),
  },
  { token: 'may', before: /^ \d/, word: 'May', sense: sense('n', '五月', 'the fifth month') },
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
    token: 'official',
    before: '(?:language|name|website|visit)s?',
    sense: sense('adj', '官方的', 'of a government'),
  },
  { token: 'old', after: 'year', sense: sense('adj', '……岁', 'of an age') },
  {
    token: 'opening',
    before: 'day|hours|times?|night|party',
    sense: sense('n', '开业；开放', 'when a place is open or opens'),
  },
  {
    token: 'outside',
    after: 'an|the|their|our',
    before: /^ (?!of\b)[a-z]/,
    sense: sense('adj', '外面的；外部的', 'from another place'),
  },
  { token: 'parties', after: 'both', word: 'party', sense: sense('n', '（双）方', 'sides') },
  {
    token: 'point',
    after: '(?:have|has|had|got) an?',
    before: /^(?:[.,!?”]|$| (?:there|about|when|but|and)\b)/,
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
    token: 'spells',
    after: 'brief|short|long|cold|warm|dry',
    word: 'spell',
    sense: sense('n', '一段时间', 'a time'),
  },
  {
    token: 'uses',
    after: 'new|many|more|other|its|their',
    word: 'use',
    sense: sense('n', '用途', 'what it is good for'),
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
