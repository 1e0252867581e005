/*
 * Lists rules that pick one meaning for a small word from the words around it. An entry names a
 * token, conditions on the text near it, and a sense made of a part of speech, a Chinese gloss and
 * an English one. The condition `after` looks at the text in front of the token and `before` at
 * the text behind it: in “once a day”, “a” stands after “once” and before “day”. Constants above
 * the list hold senses and patterns that the entries use. Some entries can fit the same text, as
 * those for “it” do; there the narrower ones stand higher, so keep that order.
 */
import { ENDS, type Homograph, sense } from '../homograph';

/**
 * “Far” and “much” share this sense, since both strengthen a comparative, and both entries test
 * the text behind them with COMPARATIVE. In “much taller”, that text starts with “ taller”, which
 * passes as a word in “-er”; in “much water”, the ending fits as well, but the lookahead lists
 * “water” and refuses it. A word in “-er” passes unless it stands in that list, so a noun of this
 * shape has to be added there. The entry for “much” also checks the word in front: “how much
 * better” and “so much better” do not get this sense from it.
 */
const MUCH = sense('adv', '（much、far + 比较级）……得多', '(much, far + -er) by a great deal');

/**
 * This sense is for an “it” that points forward or has little meaning of its own, as in “it
 * seems”. Its entries stand below those of IT_OUTSIDE, because they are wider: “it is late” fits
 * both. The longest pattern handles “It became hard for them to sleep” as “became”, one or two
 * words, an optional “for” part and “to” with a verb. “It became clear to me” fails there, since
 * the lookahead after “to” refuses “me”. A separate entry takes “find it hard for her to”, where
 * the verb stands in front and “to” or “that” must follow.
 */
const IT = sense('pron', '它；（指后面说的事）', 'that thing; what is told next');
/**
 * Four entries give this sense, one for each place where “it” can stand. In “it is still cold” the
 * weather follows the verb; in “Is it still cold?” the verb is in front and the weather comes
 * right behind “it”. In “It is cold today, isn’t it?” nothing useful follows the last “it”, so the
 * pattern reads back to the start of the sentence part, and needs its `i` flag for the capital in
 * “It”. The fourth accepts “what time is it” and “how far is it” by their question words alone.
 * These entries must stay above the ones with IT, which also accept “it is cold”.
 */
const IT_OUTSIDE = sense('pron', '它；（指天气、时间等）', 'that thing; the weather, the time or the like');

/**
 * Kept as a string, not a RegExp, so that three patterns for “it” can put different text in front
 * of it; that is why its backslashes are doubled. It begins without a space, which the patterns
 * supply, and its outer groups keep the alternatives together once it is inserted, so new words
 * belong inside them. Leading words may repeat: “not so very cold” passes. “Too early to say” is
 * refused by the lookahead after “early”, and “far better” by the one after “far”, while “far
 * away” and “far from here” pass. The last \b stops “late” from matching in “later”.
 */
const WEATHER_OR_TIME =
  "(?:(?:not|so|too|very|quite|already|still|almost|nearly|about|only|getting|really|just|now) )*(?:cold|hot|warm|cool|dark|late|early(?! to)|sunny|cloudy|windy|rainy|foggy|raining|snowing|far(?= (?:away|from here|to)\\b|[.,?!]|$)|noon|midnight|morning|evening|night|spring|summer|fall|autumn|winter|going to (?:rain|snow)|(?:Mon|Tues|Wednes|Thurs|Fri|Satur|Sun)day|an? (?:\\w+ )?(?:day|night|morning|evening|week|month|winter|summer|spring)|\\w+ o['’]clock|(?:half|a quarter|\\w+) past)\\b";

/**
 * Two entries use this sense, because a second “as” is not always there to prove it. After a plain
 * “as”, the text behind “much” or “many” must hold another “as” before any punctuation: “as much
 * bread as ever” leaves “ bread as ever”, which fits, while “as many people know” has no second
 * one and fails. “As much as” fits too, since nothing need stand between. After “half as”, “twice
 * as”, “times as” or “just as”, the comparison is already clear, so “half as much” is accepted
 * with no check of what follows.
 */
const AS_MUCH = sense('det', '（as much、as many）一样多；那么多', '(as much, as many) the same amount');

/** “Better”, “more”; “water” only looks like it. */
const COMPARATIVE =
  /^ (?:more|less|fewer|worse|better|(?!(?:water|paper|butter|dinner|after|other|over|ever|under|power|either|never|summer|winter|number|pepper|sugar|beer|rather|further|longer than that)\b)[a-z]+er)\b/;

/** “A day or so”; but “or so it seems”. */
const OR_SO = /^ so\b(?! (?:I|you|he|she|it|we|they|people)\b)/;

/** Small words, which mean what the words beside them make of them. */
export const SMALL_WORDS: Homograph[] = [
  {
    token: 'a|an',
    after: /\b(?:once|twice|times|hours?|days?|dollars?|euros?|cents?|miles?|cups?|much|\d+) $/i,
    before: 'day|week|month|year|hour|night|person|minute|kilo|pound',
    word: 'a',
    sense: sense('det', '每', 'each'),
  },
  // Forty loaves a day, an apple a day.
  {
    token: 'a|an',
    after: /\b(?:one|two|three|four|five|six|seven|eight|nine|ten|an|\w+teen|\w+ty|hundred|\d+) [a-z]+ $/,
    before: 'day|week|month|year',
    word: 'a',
    sense: sense('det', '每', 'each'),
  },
  // “Paragraph A”, “an A” on the piano, and “A.” before a part of a text.
  {
    token: /^A$/,
    after: 'paragraph|section|grade|plan|an|the',
    sense: sense('n', '（字母、音名）A', 'the letter or the note'),
  },
  { token: /^A$/, before: /^\.\s/, sense: sense('n', '（字母）A', 'the letter') },
  {
    token: 'after all',
    before: 'the|my|your|his|her|our|their|this|that|these|those|of',
    word: 'after',
    sense: sense('phrase', '在所有……以后', 'when all of it is over'),
  },
  // “A little milk”, but “a little girl”.
  {
    token: 'a little',
    before:
      'girl|boy|child|baby|brother|sister|man|woman|dog|cat|bird|fish|house|room|garden|town|village|island|shop|store|box|bag|book|story|song|way',
    sense: sense('phrase', '一个小……；一小段（路）', 'one that is small; a short (way)'),
  },
  {
    token: 'all',
    before: 'morning|afternoon|evening|day|night|week|month|year|summer|winter',
    sense: sense('det', '整（个）', 'the whole of'),
  },
  {
    token: 'all',
    before: 'over (?:the|my|your|his|her|this|our|their|town)',
    sense: sense('adv', '（all over）到处；遍', '(all over) everywhere in'),
  },
  {
    token: 'all',
    before: 'right',
    word: 'all right',
    sense: sense('adv', '（all right）好', '(all right) OK'),
  },
  {
    token: 'alone',
    after: /\bleav(?:e|es|ing) (?:(?:me|you|him|her|it|us|them|that) )?$/i,
    before: ENDS,
    sense: sense('adj', '（leave alone）不去打扰；独自', '(leave alone) not disturbed; without others'),
  },
  // “As there is no bus, we walk.”
  {
    token: 'as',
    after: /(?:^|[.!?;“"\n] ?)$/,
    before: 'there (?:is|are|was|were)',
    sense: sense('conj', '因为；由于', 'because'),
  },
  {
    token: 'as well',
    after: 'might',
    sense: sense('phrase', '（might as well）还不如', '(might as well) it would be no worse to'),
  },
  {
    token: 'at home',
    after: 'feel|feels|felt|feeling',
    sense: sense('phrase', '（feel at home）自在', '(feel at home) well, as in your own home'),
  },
  {
    token: 'best',
    after: /(?<!\b(?:the|my|your|his|her|its|our|their|is|are|was|at|very|second) )(?<=\w )$/i,
    before: /^(?:[.,?!]| (?:when|about|everywhere|sums|forgotten|in the|at)\b)/,
    sense: sense('adv', '最（好、喜欢）', 'better or more than all others'),
  },
  {
    token: 'better',
    after: /\blike[sd]? (?:\w+ ){1,3}$/i,
    before: /^(?:[.,!?]| than\b|$)/,
    sense: sense('adv', '更（喜欢）', 'more'),
  },
  {
    token: 'bus stop',
    after: '(?:do|does) (?:this|the|that)',
    word: 'stop',
    sense: sense('phrase', '公交车……停', 'the bus stops'),
  },
  // “I know nothing, but I try” is often written without its comma.
  {
    token: 'but',
    after: '(?:nothing|anything)(?: to …(?: for it)?)?|all|everything|nobody',
    before: /^ (?!(?:I|you|he|she|it|we|they|there|not|still|now|then)\b)/i,
    sense: sense('prep', '除了', 'except'),
  },
  {
    token: 'but',
    after: /\bnot only [^.?!;]*$/i,
    sense: sense('conj', '（not only … but）而且', '(not only … but) and too'),
  },
  {
    token: 'either',
    after: 'on|at',
    before: 'side|end',
    sense: sense('det', '（两边）每一', 'each of the two'),
  },
  {
    token: 'either',
    before: /^ [^.!?;]* or\b/,
    sense: sense('conj', '（either … or）或者……或者', '(either … or) one of two'),
  },
  {
    token: 'either',
    after: /(?:n['’]t|\bnot) [^.]*$/i,
    before: /^(?:[.,!?]|$)/,
    sense: sense('adv', '也（不）', 'also (not)'),
  },
  { token: 'ever', after: 'as', sense: sense('adv', '（as ever）跟往常一样', '(as ever) as always') },
  { token: 'far', before: COMPARATIVE, sense: MUCH },
  {
    token: 'fe(?:el|els|lt) like',
    before: /^ \w{2,}ing\b/,
    word: 'feel like',
    sense: sense('phrase', '（feel like + -ing）想（做）', '(feel like + -ing) to want to'),
  },
  {
    token: 'for good',
    before: /^ [a-z]/,
    word: 'for',
    sense: sense('phrase', '为了好的……', 'for something good'),
  },
  {
    token: 'grown up',
    after: 'am|is|are|was|were|be',
    word: 'grow up',
    sense: sense('phrase', '成年了；长大了', 'no longer a child'),
  },
  {
    token: 'how',
    before: 'old|long|far|big|tall|high|deep|wide|large|heavy|fast|often|late|soon',
    sense: sense('adv', '多（大、长、远……）', 'to what degree'),
  },
  {
    token: 'how',
    before: /^ (?!(?:do|does|did|is|are|was|were|can|could|about|to|much|many)\b)\w+!/,
    sense: sense('adv', '多么；真', '(tells how strong a feeling is)'),
  },
  // “It is late”, “it takes time to learn”: where it could be a thing, too, the card tells both.
  {
    token: 'it',
    before: new RegExp(
      `^ (?:(?:will|would|may|might|can|could|must|should|has|had|often|still|already|always|also) )*(?:(?:rain|snow)(?:s|ed)?\\b|(?:is|was|be|been|isn['’]t|wasn['’]t|gets?|got|grows?|grew) ${WEATHER_OR_TIME})`,
    ),
    sense: IT_OUTSIDE,
  },
  {
    token: 'it',
    after: /(?:^|[^a-z])(?:is|was|isn['’]t|wasn['’]t) $/i,
    before: new RegExp(`^ ${WEATHER_OR_TIME}`),
    sense: IT_OUTSIDE,
  },
  {
    token: 'it',
    after: new RegExp(`\\bit(?: is| was|['’]s) ${WEATHER_OR_TIME}[^.?!]*, (?:is|was)n['’]t $`, 'i'),
    sense: IT_OUTSIDE,
  },
  { token: 'it', after: '(?:what time|how (?:far|late|hot|cold)) (?:is|was)', sense: IT_OUTSIDE },
  {
    token: 'it',
    before:
      /^ (?:(?:often|usually|always|still|also|just|only) )?(?:(?:(?:will|would|may|might|can|could|must|should|has|had)(?: not| never)? )?(?:is|was|be|been|isn['’]t|wasn['’]t|gets?|got|takes?|took|seems?|seemed|follows|matters|helps?|rains?|rained|snows?|snowed)|makes? (?:little |no )?sense|turn(?:s|ed) out|bec(?:ame|omes) (?:\w+ ){1,2}(?:for (?:\w+ ){1,5})?to (?!(?:the|an?|me|us|him|her|them)\b)[a-z]+)\b/,
    sense: IT,
  },
  { token: 'it', after: /(?:^|[^a-z])(?:is|was|isn['’]t|wasn['’]t|how['’]s) $/i, sense: IT },
  {
    token: 'it',
    after: 'find|finds|found|make|makes|made|making|think|thinks|thought|consider|considers|considered',
    before: /^ \w+(?: for \w+(?: \w+)?)? (?:to|that)\b/,
    sense: IT,
  },
  // “At just this point”, but “at just the age of ten”.
  {
    token: 'just',
    after: 'at',
    before: 'this|that|the (?:right|wrong|same|moment|point|time)',
    sense: sense('adv', '正好；正（像）', 'exactly'),
  },
  {
    token: 'just',
    before: 'when|what|where|as (?:an?|the|I|you|he|she|it|we|they|my|your|his|her|our|their)',
    sense: sense('adv', '正好；正（像）', 'exactly'),
  },
  { token: 'just', before: 'before|after', sense: sense('adv', '就（在）', 'a very short time') },
  {
    token: 'last',
    after: 'I|you|he|she|we|they',
    before: 'saw|see|met|meet|spoke|speak|heard|hear|talked|talk|used|use|had|have|ate|eat|went|go',
    sense: sense('adv', '上一次（最近一次）', 'the time nearest to now'),
  },
  {
    token: 'least',
    after: 'the',
    before: 'of (?:it|(?:my|your|his|her|our|their) (?:worries|problems))',
    sense: sense('adj', '最不要紧的', 'what matters less than all others'),
  },
  {
    token: 'like',
    after: /\b(?:what|how)(?:'s| is| was| are| were) [^?]*$/i,
    before: /^\?/,
    sense: sense('prep', '（what … like）怎么样', '(what … like) asks how something is'),
  },
  {
    token: 'like',
    after: /(?:\b(?:we|you|he|she|they)['’]d|\bwould(?: (?:you|we|he|she|they))?) $/i,
    before: /^ (?!(?:him|her|them|it)\b)/,
    sense: sense('v', '（would like）想要', '(would like) to want'),
  },
  // “How long before it starts?” wants to know the time.
  {
    token: 'long',
    after: /(?<!\b(?:how|as|so|too|not|be) )$/i,
    before: 'before|after|ago|since',
    sense: sense('adv', '很久', 'by much time'),
  },
  {
    token: 'more',
    after: 'what is|what was',
    before: /^,/,
    sense: sense('adv', '（what is more）而且', '(what is more) besides'),
  },
  {
    token: 'morning',
    after: /(?:^|[.!?“"] ?)$/,
    before: /^(?:!|, (?:[A-Z]|everyone|all\b))/,
    sense: sense('int', '早；早上好', 'good morning'),
  },
  // “As much bread as ever”, “half as much”; but “as many people know”.
  { token: 'much|many', after: 'as', before: /^ [^.,;:?!]*\bas\b/, sense: AS_MUCH },
  { token: 'much|many', after: '(?:half|twice|times|just) as', sense: AS_MUCH },
  { token: 'much', after: /(?<!\b(?:how|that|so|as|too|very) )$/i, before: COMPARATIVE, sense: MUCH },
  {
    token: 'much',
    after: /, $/,
    before: /^ as (?:an?|the|my|your|his|her|we|you|they|he|she|it)\b/,
    sense: sense('adv', '（much as）就像', '(much as) nearly in the way that'),
  },
  {
    token: 'much',
    after: '(?:thank you|thanks|like …|love …) (?:very|so)|matters?|mattered',
    sense: sense('adv', '非常', 'to a high degree'),
  },
  {
    token: 'nothing',
    before: /^ but (?!(?:I|you|he|she|it|we|they|there|not|still|now|then)\b)/i,
    sense: sense('pron', '（nothing but）只有；只不过', '(nothing but) only'),
  },
  // “On the whole planet” is a place.
  {
    token: 'on the whole',
    before: /^ (?!(?:it|he|she|we|you|they|the|this|that|these|those|a|an|my|most|people)\b)[a-z]/,
    word: 'on',
    sense: sense('phrase', '在整个……上', 'on all of'),
  },
  {
    token: 'one',
    after:
      /(?<!\b(?:in|for|only|than|just|within|after|per|takes?|lasts?|is|was|least|every|this|that|the) )$/i,
    before:
      /^ (?:day|morning|evening|night|afternoon)\b(?!, please| (?:a|per|off|of|at|is|later|before|ago|after)\b)/,
    sense: sense('det', '某（天）', 'not said which'),
  },
  {
    token: 'one',
    after:
      /\b(?:(?:the|this|another|which|an?)(?: (?!\w*(?:one|day)\b)\w+)?|(?:than|like|is|take|want|to) that) $/i,
    before: /^(?: (?:is|that|with|in|on|for|please|over|here|there|from)\b|[.,!?]|$)/,
    sense: sense('pron', '……的（那个）；个', 'the thing spoken of'),
  },
  {
    token: 'one',
    after: /(?:^|[.,;:] ?|\b(?:what|that|if|how|where|whether|and|as|than|when|which) )$/i,
    before: 'can|cannot|might|must|should|could|may|has|needs|would|honestly',
    sense: sense('pron', '人们；一个人（泛指）', 'people in general'),
  },
  {
    token: 'one',
    after: /(?:\b(?:whom|than|where|forests)|\bshows that|, and that) $/i,
    before: /^ (?:can|has|was|is \w+ing|does(?:n['’]t)?)\b/,
    sense: sense('pron', '人们；一个人（泛指）', 'people in general'),
  },
  // A thing may not work, but it neither knows nor expects anything.
  {
    token: 'one',
    after: /[a-z]{3,},? that $/i,
    before:
      /^ (?:doesn['’]t|does not|never) (?:expect|know|understand|notice|remember|believe|want|see|hear)/,
    sense: sense('pron', '人们；一个人（泛指）', 'people in general'),
  },
  // A question that its answers complete.
  {
    token: 'one',
    after: /\brefers? to (?:\w+ ){1,2}that $/i,
    before: /^$/,
    sense: sense('pron', '人们；一个人（泛指）', 'people in general'),
  },
  // “Last one home cooks!”
  {
    token: 'one',
    after: /(?:^|[.!?“"] ?)last $/i,
    before: 'barefoot|home|out|up|there|standing|to',
    sense: sense('pron', '一个（人）', 'the person'),
  },
  {
    token: 'only',
    after: 'the|an|my|your|his|its|our|their',
    sense: sense('adj', '唯一的', 'with no other like it'),
  },
  { token: 'or', before: OR_SO, sense: sense('conj', '（or so）左右', '(or so) about') },
  { token: 'provided', before: 'that', sense: sense('conj', '只要', 'if') },
  // “Every second word”, but “every second counts”.
  {
    token: 'second',
    after: 'every',
    before: /^ (?:day|week|month|year|time|person|house|child|student|word|line|page|\w+day)\b/,
    sense: sense('adj', '（every second）每隔一个', '(every second) one of two'),
  },
  { token: 'see you', after: 'to', word: 'see', sense: sense('phrase', '见到你', 'to meet you') },
  {
    token: 'simply',
    after: /(?:^|[.,–] ?)quite $/i,
    sense: sense('adv', '（quite simply）说白了', '(quite simply) to say it plainly'),
  },
  {
    token: 'so',
    after: 'hope|think|thought|suppose',
    before: /^(?:[.,!?]|$| (?:when|than|before|again)\b)/,
    sense: sense('adv', '这样', 'what was said before'),
  },
  // “Do so”, but “do so many things” and “did so well”.
  {
    token: 'so',
    after: 'do|does|did|done|doing|remains?|remained',
    before: /^(?! (?:much|many|few|little|well|badly|good|\w+ly)\b)/,
    sense: sense('adv', '这样', 'what was said before'),
  },
  { token: 'so', after: 'or', sense: sense('adv', '（or so）左右', '(or so) about') },
  { token: 'so', after: 'if', before: /^,/, sense: sense('adv', '这样', 'what was said before') },
  {
    token: 'so',
    after: /(?:^|[.!?,–“"] ?|\band )$/i,
    before:
      /^ (?:do|does|did|am|is|are|was|were|have|has|can|will|would) (?:I|we|he|she|they|you|my \w+)[.,!?]/,
    sense: sense('adv', '也', 'too'),
  },
  // “So did all the others.” But “So is it true?” asks.
  {
    token: 'so',
    after: /(?:^|[.!?“"\n] ?|\band )$/i,
    before:
      /^(?:,[^,.?!]+,)? (?:does|did|is|are|was|were|has|had|can|will|would) (?:an?|the|my|your|his|her|our|their|all|many|most|some|every\w+) [^.?!]*[.!]/,
    sense: sense('adv', '也', 'too'),
  },
  { token: 'so', after: 'that', before: /^\?/, sense: sense('adv', '这样', 'what was said before') },
  {
    token: 'so that',
    before: 'is|was|day|night|time',
    word: 'so',
    sense: sense('phrase', '所以那……', 'therefore that'),
  },
  // “Some other day”, but “some other people”.
  {
    token: 'some',
    before: /^ other (?!people\b|children\b|men\b|women\b)[a-z]*[a-rt-z]\b/,
    sense: sense('det', '某个', 'not said which'),
  },
  { token: 'some', before: '(?:… )?(?:hundred|thousand|million)', sense: sense('adv', '大约', 'about') },
  // It needs no guilt: “Sorry, I’m not from here.”
  {
    token: 'sorry',
    after: /(?:^|[.!?–“"] ?)$/,
    before: /^,/,
    sense: sense('int', '对不起；不好意思', 'a polite word, for what is not as others wish'),
  },
  {
    token: 'there',
    after: /(?<!\b(?:people|every\w+|nobody|who|weather|food|live|go|went|was|were) )$/i,
    before: /^ (?:are|was|were|will be|isn|aren|wasn|weren|has been|have been)(?![a-z])/,
    sense: sense('pron', '（there + be）有', '(there + be) tells that something exists'),
  },
  // “There would be trouble”, but “life there would be easy”.
  {
    token: 'there',
    after:
      /(?:^|[.!?;:,–“"\n] ?|\b(?:and|but|or|so|that|if|because|when|says?|said|thinks?|thought|hopes?|sure) )$/i,
    before: /^ (?:will|would|can|could|may|might|must|should)(?: not|n['’]t)? (?:\w+ )?(?:be|have been)\b/,
    sense: sense('pron', '（there + be）有', '(there + be) tells that something exists'),
  },
  {
    token: 'there',
    after: /(?:^|[.!?,“"] ?)(?:is|are|was|were) $/i,
    sense: sense('pron', '（be + there）有……吗', '(be + there) asks whether something exists'),
  },
  {
    token: 'this',
    before: 'morning|afternoon|evening',
    sense: sense('det', '今天（上午、下午……）', 'of today'),
  },
  {
    token: 'this',
    before: 'week|weekend|month|year|spring|summer|fall|winter|century',
    sense: sense('det', '这（个星期、年……）', 'the one that is now'),
  },
  // The books know it as a form of “this”, whose meaning is a single thing.
  { token: 'these', word: 'this', sense: sense('det', '这些', 'the ones that are near') },
  {
    token: 'twice',
    before: 'as|the (?:size|price|number|length|amount|speed)',
    sense: sense('adv', '两倍', 'two times'),
  },
  {
    token: 'well',
    after: 'may|might|could',
    sense: sense('adv', '（may well）很可能', '(may well) probably'),
  },
  {
    token: 'well',
    after: /(?:^|[“"] ?|[.?!] )$/,
    before: /^,/,
    sense: sense('int', '嗯；那么', 'said before you answer'),
  },
  {
    token: 'what',
    before: /^ an? [^.?]*!/,
    sense: sense('det', '多么；真', '(tells how strong a feeling is)'),
  },
  {
    token: 'why',
    before: /^ don['’]t we\b/,
    sense: sense(
      'adv',
      '（why don’t we）不如……吧；为什么',
      '(why don’t we) makes a suggestion; asks for the reason',
    ),
  },
];
