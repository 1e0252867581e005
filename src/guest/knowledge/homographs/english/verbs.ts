/*
 * Holds context rules that give a verb, or a word that can be mistaken for one, the sense it has
 * in its sentence. The helper patterns come first because the list reads them while the module
 * loads: `apart` builds a pattern for a verb whose object stands before its particle, and the
 * others recognize actions in progress, passives, places and questions. Two rules build a longer
 * pattern from the source of another with slice(1), which cuts off the leading ^. GOING_ON and
 * VERB_AFTER_TO must therefore keep ^ as their first character, and flags added to them would not
 * carry over.
 */
import { type Homograph, sense } from '../homograph';
import { VERB_AFTER_TO } from './afterTo';

/**
 * Used with `apart`, which wants the object between the verb and its particle: "turned the music
 * down" leaves " the music down" and matches, "turned down the music" does not. The object is a
 * pronoun, or a word such as "the" with one or two words after it, so "turn the living room light
 * off" is too long. For "on", the lookahead in ON asks for punctuation, a joining word or the end:
 * "turned it on and left" matches, "turned it on the side" does not. Other uses of the verb, such
 * as "turned twenty" or "turned red", have their own tokens.
 */
const TURN = /^turn(?:s|ed|ing)?$/i;

/** The end of a verb with its object before it: turn the music down. */
const apart = (end: string) =>
  new RegExp(
    `^ (?:it|them|me|you|him|her|us|(?:the|my|your|his|her|that|this) (?:\\w+ ){0,1}\\w+) ${end}\\b`,
  );

/** “Put it on the table” puts nothing on: there, “on” has a noun of its own. */
const ON = 'on(?= (?:and|or|but|so|before|when|if|because|now|again|for)\\b|[.,!?;:]|$)';

/**
 * Leaves out "being", which the passive entry adds in a token of its own. In "is being repaired",
 * "is" sees " being repaired" and counts as be + -ing, while "being" sees " repaired" and counts
 * as passive, so each word gets its own part of the construction. Questions put the subject in
 * between and need separate entries: in "Are you still waiting", " you" is matched first and
 * GOING_ON is then tried on " still waiting". After "where", the same forms mean being somewhere,
 * unless "from" comes later in the sentence, as in "Where are you from?"
 */
const BE = /^(?:am|is|are|was|were|be|been)$/i;

/** “Interesting” tells what something is, not what it does. */
const GOING_ON =
  /^ (?:(?:not|still|already|always|just|all|now) )*(?!(?:interesting|boring|exciting|amazing|surprising|missing|charming|tiring|lasting|willing|evening|morning|nothing|something|anything|everything|going to|king|spring|string|thing|ring|wing|during|freezing|confusing|embarrassing|frightening|encouraging|convincing|misleading|disappointing|annoying|relaxing|comforting|touching|striking|promising|amusing|tempting|sobering|outstanding|understanding|upcoming|fascinating|entertaining|exhausting|challenging|satisfying|depressing|worrying|inspiring|refreshing|stunning|caring|outgoing|terrifying|thrilling|disgusting|overwhelming|rewarding|demanding|shocking)\b)[a-z]{2,}ing\b/;

/** “Is made”, “was never repaired”. But “is tired” tells what somebody is like. */
const PASSIVE =
  /^ (?:(?:not|never|always|often|still|already|also|soon|mostly|only|usually|seldom|once|first|then|now|\w+ly) )*(?:(?!(?:tired|based|ashamed|amused|interested|bored|excited|married|closed|worried|surprised|pleased|scared|frightened|crowded|supposed|used to|relaxed|confused|annoyed|disappointed|satisfied|embarrassed|experienced|talented|skilled|gifted|limited|complicated|advanced|detailed|finished|delighted|amazed|shocked|exhausted|qualified|prepared|determined|convinced|concerned|dressed|located|situated|opposed|retired|justified|organized|depressed|stressed|addicted|committed|engaged|divorced|involved|mixed|red|need|indeed|hundred|naked|wicked|sacred|beloved)\b)[a-z]{2,}ed|made|told|paid|cut|said|given|found|eaten|caught|built|held|kept|taken|written|sold|laid|published|shown|known|seen|sent|spoken|thrown|chosen|driven|bought|brought|taught|stolen|hidden|forgotten|worn|drawn|blown|fed|forbidden)\b/;

/**
 * Tells "is in the kitchen" from "is in love": a preposition alone does not prove a place, so
 * "in", "at" and "on" each refuse the set phrases listed behind them. Adverbs may come first, and
 * "was still at home" matches by passing over "still". "There" counts only before punctuation, the
 * end or a few listed words, so "is there a bank" is left to the question rule with "there" after
 * the verb. "Is home" matches, but "is home to many birds" does not. When you add a preposition,
 * list its phrases that name no place as well.
 */
const PLACE =
  /^ (?:(?:not|still|already|always|just|all|now|right|only) )*(?:in (?!English|Chinese|Spanish|French|German|Japanese|Russian|love|fact|danger|trouble|time|order|doubt)|at (?!(?:first|least|last|risk|odds)\b)|on (?!time\b|sale\b|fire\b|the (?:phone|way)\b)|here\b|there(?=[.,!?]|$| (?:before|twice|again|to|in|now|all)\b)|near\b|next to\b|behind\b|between\b|under\b|above\b(?! all)|below\b|upstairs\b|outside\b|inside\b|in front\b|across\b|home\b(?! to))/;

/** “How long”, “where”: what stands before the “do” of a question. */
const ASKING =
  /(?:^|[.?!,:–—“"] ?|\b(?:wh(?:at|en|ere|y|o|ich)|how)(?: (?:much|many|long|often|far|well|else|time|kind of \w+|\w+s?))? )$/i;

/** Verbs with several meanings, and verbs that look like a noun: a room is left, and left is a side. */
export const VERBS: Homograph[] = [
  {
    token: BE,
    after: /\bthere(?: will| has| have| had| may| can| must)?(?: (?:not|still|always|never|only))? $/i,
    // A note names “there are” by itself.
    before: /^(?: [\w…]|[，。：”]|$)/,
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
    token: /^(?:am|is|are|was|were|be|been|being)$/i,
    before: PASSIVE,
    word: 'be',
    sense: sense('part', '（be + 过去分词）被', '(be + past participle) tells what is done to it'),
  },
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
    token: /^ha(?:ve|s|d)$/i,
    before: /^ (?:never|not|just|already|ever|always|been|seen|done|gone|taken|made|become)\b/,
    word: 'have',
    sense: sense('part', '助动词（构成完成时）', '(makes the perfect tense)'),
  },
  {
    token: 'come',
    // “Come on!” is said by itself.
    before: /^ on \w/,
    word: 'come',
    sense: sense('v', '来', 'to come'),
  },
  { token: 'see you', after: /\bto $/i, word: 'see', sense: sense('phrase', '见到你', 'to meet you') },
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
    token: /^(?:see|sees|seeing|saw|seen)$/i,
    before: /^ (?:an?|the|my|your) (?:\w+ )?(?:doctor|dentist|movie|film|play|show)\b/,
    word: 'see',
    sense: sense('v', '看（医生、电影）', 'to visit; to watch'),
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
    token: 'got',
    after: /['’](?:ve|s) $/i,
    before: /^ to [a-z]/,
    word: 'get',
    sense: sense('v', '（have got to）得；必须', '(have got to) must'),
  },
  {
    token: 'left',
    after: /\bthere(?:['’]s| is| are| was| were) (?:\w+ ){1,3}$/i,
    before: /^(?:[.,!?]| (?:in|for|over)\b|$)/,
    word: 'leave',
    sense: sense('adj', '剩下的', 'still there'),
  },
  {
    token: /^ma(?:ke|kes|de|king)$/i,
    before: /^ an? (?:left|right|turn|U-turn)\b/,
    word: 'make',
    sense: sense('v', '拐（弯）', 'to take (a turn)'),
  },
  {
    token: 'make',
    after: /\b(?:can(?:['’]t|not)?|could(?:n['’]t)?|did(?:n['’]t)?(?: you| we| they)?|won['’]t|will you) $/i,
    before: /^ it(?:[.,!?]|$| (?:to|on time|in time|tonight|today|tomorrow|there|home|by)\b)/,
    word: 'make',
    sense: sense('v', '（make it）赶到；能来', '(make it) to be there in time'),
  },
  {
    token: /^Miss$/,
    before: /^ [A-Z]/,
    word: 'miss',
    sense: sense('n', '小姐（放在姓前面）', 'before the last name of an unmarried woman'),
  },
  {
    token: 'broke',
    after: /\b(?:I['’]m|am|is|are|was|were) (?:completely )?$/i,
    word: 'broke',
    sense: sense('adj', '没钱的', 'without money'),
  },
  {
    token: /^(?:go|goes|went|gone)$/i,
    after: /\b(?:lights?|fire|candle|power|electricity) (?:has |have |just )?$/i,
    before: /^ out\b/,
    word: 'go',
    sense: sense('v', '（go out）灭了；停了', '(go out) to stop burning or working'),
  },
  {
    token: /^(?:go|goes|went|gone)$/i,
    after: /\b(?:alarm|bell|bomb) (?:has |just )?$/i,
    before: /^ off\b/,
    word: 'go',
    sense: sense('v', '（go off）响；爆炸', '(go off) to make a loud noise'),
  },
  {
    token: /^pass(?:ed)?$/i,
    before: /^ (?:(?:me|us|him|her|them) |the (?:salt|sugar|pepper|butter|bread|ball)\b)/,
    word: 'pass',
    sense: sense('v', '递', 'to hand over'),
  },
  {
    token: /^fail(?:s|ed|ing)?$/i,
    before: /^ (?:(?:an?|the|my|your|his|her|this|that) )?(?:\w+ )?(?:tests?|exams?|class|course)\b/,
    word: 'fail',
    sense: sense('v', '没通过（考试）', 'not to pass (a test)'),
  },
  {
    token: 'light',
    before: /^ (?:the|an?) (?:candles?|fire|match|cigarette)\b/,
    word: 'light',
    sense: sense('v', '点燃', 'to make it burn'),
  },
  {
    token: 'mean',
    after: /\b(?:is|was|are|were|be|so|very|['’]s|['’]re) $/i,
    before: /^(?:[.,!?]|$| to (?:me|you|him|her|us|them)\b)/,
    word: 'mean',
    sense: sense('adj', '刻薄；小气', 'not kind'),
  },
  {
    token: 'ship',
    before: /^ (?:it|them)\b/,
    word: 'ship',
    sense: sense('v', '寄；运送', 'to send'),
  },
  {
    token: 'sick',
    before: /^ of\b/,
    word: 'sick',
    sense: sense('adj', '（sick of）厌烦', '(sick of) tired of'),
  },
  {
    token: /^charg(?:e|es|ed|ing)$/i,
    before: /^ (?:me|us|you|him|her|them|extra|too much|\d|\$)/,
    word: 'charge',
    sense: sense('v', '收（费）', 'to ask for money'),
  },
  {
    token: 'taken',
    after: /\b(?:is|are) (?:this|that|the|these|those) (?:seats?|chairs?|places?|tables?) (?:already )?$/i,
    word: 'take',
    sense: sense('adj', '有人的；被占了', 'not free'),
  },
  {
    token: 'must',
    before:
      /^ be (?:tired|hungry|thirsty|joking|kidding|wrong|right|sick|happy|proud|cold|lost|crazy|busy|there|here|home|some\w*|an?|the|your|his|her|my|difficult|hard|expensive|nice|rich|new|very|so)\b/,
    word: 'must',
    sense: sense('v', '一定（是）', 'surely'),
  },
  {
    token: 'turned',
    before: /^ (?:\w+ty|\w+teen|ten|twelve|\d+)\b/,
    word: 'turn',
    sense: sense('v', '满（多少岁）', 'to reach (an age)'),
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
    token: /^sle(?:ep|eps|pt|eping)$/i,
    before: /^ in (?:on \w+days?|on weekends|today|tomorrow)\b/,
    word: 'sleep in',
    sense: sense('v', '（sleep in）睡懒觉', '(sleep in) to sleep late'),
  },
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
    token: /^(?:have|has|had|having)$/i,
    before: /^ for (?:breakfast|lunch|dinner|dessert)\b/,
    word: 'have',
    sense: sense('v', '吃；喝', 'to eat or drink'),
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
    // A car takes you and your family home.
    before:
      /^(?! (?:(?:me|you|him|her|us|them) (?:and|home|to|there|away|out|back|into|from)|away|off|out|back|place|part|it)\b)/u,
    word: 'take',
    sense: sense('v', '花（时间）；需要', 'to need (time)'),
  },
  {
    token: 'needs',
    after: /(?<!\b(?:the|my|your|his|her|their|our|special|basic|of|own|s)) $/i,
    word: 'need',
    sense: sense('v', '需要', 'must have'),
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
    token: 'row',
    before: /^ (?:it|a boat|the boat|across|home)\b/,
    word: 'row',
    sense: sense('v', '划（船）', 'to move a boat'),
  },
  {
    token: /^go(?:es|ing)?$|^went$/i,
    before: /^ on(?:[.,!?;]| to [a-z]+ (?!\w*(?:school|work)\b)|$)/,
    word: 'go on',
    sense: sense('v', '（go on）继续；发生', '(go on) to continue; to happen'),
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
    before: /^ to(?: ___| \+| …|[，。：”]|$)/,
    word: 'be going to',
    sense: sense('v', '（be going to）要；打算', '(be going to) tells what will happen'),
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
    after: /\b(?:results?|ideas?|hopes?|plans?) $/i,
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
    after: /(?<!\bstate )\bto $/i,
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
    token: /^spr[au]ng$/i,
    word: 'spring',
    sense: sense('v', '跳；弹起', 'jumped'),
  },
  {
    token: /^ages?$/i,
    after: /\b(?:it|he|she|we|they) $/i,
    word: 'age',
    sense: sense('v', '变老；变旧', 'to grow old'),
  },
  {
    token: /^comes?$/i,
    before: /^ with(?:”| (?:an? )?(?:drink|fries|rice|salad|soup|breakfast|coffee|tea|bread)\b)/,
    word: 'come',
    sense: sense('v', '（come with）配有；附带', '(come with) to include'),
  },
  {
    token: 'reasoned',
    word: 'reason',
    sense: sense('v', '推断', 'thought'),
  },
  {
    token: 'must',
    before: /^ have (?:been|gone|seen|done|left|lost|\w+ed)\b/,
    word: 'must',
    sense: sense('v', '一定（是）', 'surely'),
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
    token: 'object',
    after: /\b(?:I|you|we|they) $/i,
    word: 'object',
    sense: sense('v', '反对', 'to be against something'),
  },
  {
    token: /^meets?$/i,
    before: /^ (?:other |the |our )?(?:demands|needs)\b/,
    word: 'meet',
    sense: sense('v', '满足', 'to be good enough for'),
  },
  {
    token: /^(?:is|are|was|were)n['’]t$/i,
    after: /\bthere $/i,
    word: 'be',
    sense: sense('v', '（there + be）没有', '(there + be) tells that something does not exist'),
  },
  {
    token: 'cans',
    after: /\b(?:he|she|it) $/i,
    word: 'can',
    sense: sense('v', '能（应为 can）', 'should be: can'),
  },
  {
    token: 'trip',
    after: /\bto $/i,
    word: 'trip',
    sense: sense('v', '绊倒', 'to fall over something'),
  },
  {
    token: 'set',
    after: /\bready, $/i,
    word: 'set',
    sense: sense('v', '预备', 'ready'),
  },
  {
    token: /^play(?:s|ed|ing)?$/i,
    before: /^ (?:an?|no|the) (?:\w+ )?(?:part|role)\b/,
    word: 'play',
    sense: sense('v', '起（作用）；扮演', 'to have (a part)'),
  },
];
