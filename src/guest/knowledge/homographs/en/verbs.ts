/*
 * Picks the meaning of a verb form, or of a noun or adjective spelled like one, from the words
 * around it. Entries in VERBS pair a token with conditions: `after` describes the text in front of
 * it, `before` the text behind it. Where the form differs from its headword, `word` can name the
 * headword, so “rose” leads to “rise”; it can also name a phrase such as “put off”. The constants
 * above the list spell out verb forms, build patterns for split verbs and hold shared senses.
 * Narrow entries stand above wider ones for the same form: “bore” with “fruit” or “pain” comes
 * before “bore” without conditions.
 */
import { ENDS, type Homograph, sense } from '../homograph';
import { SLEEPS_LATE, VERB_AFTER_TO } from './neighbors';

/**
 * These lists of forms serve as tokens for entries that hold in any tense, with `word` leading
 * back to the base form. For “come”, the words after “to” decide: “came to understand” is a slow
 * beginning, and “came to the conclusion” means reaching one. With a person after “to”, the text
 * in front must help as well: “The idea suddenly came to me” fits, because “idea” may be followed
 * by one more word, but “She came to me” has no such noun and gets nothing from that entry.
 * Entries that suit fewer forms write their own list, as “come|comes” does for “come with fries”.
 */
const COME = 'come|comes|came|coming';
const GET = 'get|gets|got|gotten|getting';
/**
 * “Gone” is in this list, but the entries for “go on” at the end of a sentence and for lights or
 * alarms spell out their own forms. “Went on talking” leads to the headword “go on”; “evening” and
 * “morning” are shut out there because they end in “-ing” too. “Prices went up by ten” fits the
 * entry for rising, while “went up the stairs” has none of the words it wants after “up”. “Going”
 * has entries of its own: one takes the source of VERB_AFTER_TO without its first character and
 * sets it in a lookahead behind “to”. Flags are not carried over with the source.
 */
const GO = 'go|goes|going|gone|went';
/**
 * Blame may have its object between the verb and “against”, or in front of the verb. So the
 * pattern makes that middle word optional and limits it to a few pronouns: “held it against me”
 * fits with “it”, and “what was held against him” fits without it. A noun there, as in “hold the
 * ladder against the wall”, is not on the list, which keeps the plain act of holding out of this
 * sense. Adding nouns to the list would give that up.
 */
const HOLD = 'hold|holds|held|holding';
/**
 * What is made decides the sense, so the entries differ in the noun they look for: room, sense, a
 * noise, a decision, a difference. After “made up”, the next word tells two meanings apart: “made
 * up stories” is inventing, and “made up her mind” is deciding. In the second phrase “mind” has an
 * entry of its own, so the noun is explained as well as the verb. “Make it” is kept for the plain
 * form and needs words such as “can’t” in front: “can’t make it on time” fits, but “can’t make it
 * work” fails, because “work” is not among the words allowed after “it”.
 */
const MAKE = 'make|makes|made|making';
/**
 * Three forms are enough, because the past of “put” looks like its present. The entry for delaying
 * has to refuse moves and switches: “put off the meeting” passes, but “put off the light” is
 * stopped by a lookahead. With a pronoun between, the test is stricter: “put it off until Monday”
 * passes, and “put it off the table” fails on “the”. Writing is recognized by “on paper” or “in
 * writing” after “it down”, or by a name that is put “here”, “down”, “on” or “at” a place. Putting
 * something on is found with `apart(ON)`, in an entry that spells out the same three forms.
 */
const PUT = 'put|puts|putting';
/**
 * Entries with this list accept “taken” too; those for medicine, roads and time spell out the
 * forms without it, and “taken” has separate entries for a seat, a source and a mistake. The
 * pattern for vehicles allows up to three words before the noun but no preposition among them:
 * “take the next fast train” passes, while “take the bag off the train” stops at “off”. It also
 * looks behind the noun, so “take the train ticket” fails. For time, “took two hours” fits and
 * “took two days off” does not, because “off” may not follow. “Took her place at the table” is
 * likewise refused as replacing.
 */
const TAKE = 'take|takes|took|taken|taking';
/**
 * Music and machines are handled by `apart`, which wants an object between the verb and its small
 * word. “Turned the old radio down” fits: “the”, one optional word, a noun, then “down”. “Turn up
 * the music” has no object in between and is not matched by it, and more than two words after
 * “the” are too many. For “on” the pattern is ON, whose lookahead wants punctuation, the end or a
 * listed word next: “turned it on.” passes, but “turned it on its side” does not. These four
 * entries name the whole phrase as headword; the one for “upside down” keeps plain “turn”.
 */
const TURN = 'turn|turns|turned|turning';

/** The end of a verb with its object before it: turn the music down. */
const apart = (end: string) =>
  new RegExp(
    `^ (?:it|them|me|you|him|her|us|(?:the|my|your|his|her|that|this) (?:\\w+ ){0,1}\\w+) ${end}\\b`,
  );

/** “Put it on the table” puts nothing on: there, “on” has a noun of its own. */
const ON = 'on(?= (?:and|or|but|so|before|when|if|because|now|again|for)\\b|[.,!?;:]|$)';

/**
 * Two entries for “follow” share this sense, as either of two clues is enough to show long
 * observation. One is a study or survey in front with people or animals behind: in “the study
 * followed 200 young families”, up to three words may stand before “families”, and a number counts
 * as one. The other is a length of time after a pronoun: “followed her for twenty years” fits with
 * no study named, since one or two words may stand between “for” and the unit. The units are
 * weeks, months and years; “followed her for a minute” stays outside, as it can mean walking
 * behind.
 */
const WATCH = sense('v', '跟踪观察', 'to watch for a long time');

const LEAVE_ALONE = sense('v', '（leave alone）不去打扰', '(leave alone) not to trouble');

/** All verbs but the helping ones. */
export const VERBS: Homograph[] = [
  {
    token: 'answer(?:s|ed|ing)?',
    before: '(?:the|my|your|his|her|our|their) (?:phone|telephone|call|door)',
    word: 'answer',
    sense: sense('v', '接（电话）；应（门）', 'to pick up (the phone); to open (the door)'),
  },
  {
    token: 'age|ages',
    after: 'it|he|she|we|they',
    word: 'age',
    sense: sense('v', '变老；变旧', 'to grow old'),
  },
  { token: 'bearing', before: 'fruit', word: 'bear', sense: sense('v', '结（果实）', 'to produce (fruit)') },
  { token: 'beat', after: 'the|a|slow|fast|faster|steady', sense: sense('n', '拍子；节拍', 'rhythm') },
  {
    token: 'beat|beats',
    after: 'heart',
    word: 'beat',
    sense: sense('v', '（心）跳', 'to move (of a heart)'),
  },
  {
    token: 'bore',
    before: '(?:(?:the|a|his|her|their|much|no) )?(?:fruit|pain|weight|cost|burden|name|loss|witness|it)',
    word: 'bear',
    sense: sense('v', '忍受；承担；结（果实）', 'put up with; carried; had (fruit)'),
  },
  { token: 'bore', sense: sense('v', '使厌烦', 'to make tired with dull things') },
  {
    token: 'br(?:ing|ings|inging|ought)',
    before: /^ [^.,;?!]* into (?:English|Chinese|French|German|Spanish|Russian|Japanese)(?=[.,;?!]|$)/,
    word: 'bring',
    sense: sense('v', '把……译（成）', 'to translate'),
  },
  { token: 'building', before: 'it|them|an?', word: 'build', sense: sense('v', '建造', 'to make a house') },
  { token: 'calm', after: 'to', sense: sense('v', '使平静', 'to make quiet') },
  {
    token: 'calls?',
    after: 'the|an?|this|(?:tele)?phone|missed',
    word: 'call',
    sense: sense('n', '电话；叫声', 'a talk on the phone; a cry'),
  },
  // “What do you call it?” asks for a name.
  {
    token: 'calls?',
    after: /^(?!.*\bwhat (?:do|does|did|can|could|should|shall|will|would)\b[^.?!]*$)/is,
    before:
      /^ (?:me|you|him|her|us|them)(?:[.,!?]|$| (?:in the|at|on|later|tomorrow|tonight|again|when|if)\b)/,
    word: 'call',
    sense: sense('v', '打电话', 'to phone'),
  },
  { token: 'cans', after: 'he|she|it', word: 'can', sense: sense('v', '能（应为 can）', 'should be: can') },
  {
    token: 'can|cans',
    after: 'the|an?|this|empty|trash|garbage|two|three',
    word: 'can',
    sense: sense('n', '罐子；桶', 'a metal box'),
  },
  {
    token: 'care',
    before: 'for',
    sense: sense('v', '（care for）照顾；喜欢', '(care for) to look after; to like'),
  },
  { token: 'care', before: /^ to [a-z]/, sense: sense('v', '愿意', 'to be willing') },
  {
    token: 'charg(?:e|es|ed|ing)',
    before: '(?:(?:my|your|his|her|the|our) )?(?:phone|laptop|battery|computer|car|camera)s?',
    word: 'charge',
    sense: sense('v', '给……充电', 'to fill with electricity'),
  },
  {
    token: 'charg(?:e|es|ed|ing)',
    before: /^ (?:me|us|you|him|her|them|extra|too much|\d|\$)/,
    word: 'charge',
    sense: sense('v', '收（费）', 'to ask for money'),
  },
  {
    token: 'cheers',
    before: /^(?:!|,|$)/,
    word: 'cheer',
    sense: sense('int', '干杯；谢谢', 'said when you drink'),
  },
  { token: 'clear', after: 'to', sense: sense('v', '清空；清除', 'to empty; to take away') },
  // “It is closed”, but “it has closed” and “she closed it”.
  {
    token: 'closed',
    after:
      /\b(?:ha(?:ve|s|d)|(?<!\b(?:am|is|are|was|were|keep|kept) )(?:I|you|he|she|it|we|they|who|which)) (?:just |already )?$/i,
    word: 'close',
    sense: sense('v', '关上；关门；关闭', 'to make not open; to stop being open; to end'),
  },
  {
    token: COME,
    before: 'to an end',
    word: 'come',
    sense: sense('v', '（come to an end）结束', '(come to an end) to end'),
  },
  {
    token: COME,
    before: 'to (?:seem|hear their|see these|realize|believe|understand|like|love|expect|depend|mean|point)',
    word: 'come',
    sense: sense('v', '（come to + 动词）渐渐', '(come to + verb) to begin slowly'),
  },
  {
    token: COME,
    before:
      'to (?:(?:an?|another|the|this|that|no|any|his|her|their|our) )?(?:… )?(?:view|conclusion|decision|agreement)',
    word: 'come',
    sense: sense('v', '（come to）得出；达成', '(come to) to reach (a conclusion)'),
  },
  {
    token: COME,
    after: /\b(?:idea|thought|answer|solution|word)s? (?:\w+ )?$/i,
    before: 'to (?:me|you|him|her|us|them)',
    word: 'come',
    sense: sense('v', '（come to + 人）被……想到', '(come to somebody) to be thought of'),
  },
  {
    token: COME,
    before: 'together',
    word: 'come',
    sense: sense('v', '（come together）合到一起', '(come together) to meet; to become one'),
  },
  {
    token: COME,
    before: 'of (?:it|this|that)',
    word: 'come',
    sense: sense('v', '（come of）由此产生', '(come of) to be the result'),
  },
  {
    token: COME,
    before: /^ (?:mainly |mostly |partly )?from\b/,
    word: 'come',
    sense: sense('v', '来自', 'to have as its beginning or home'),
  },
  {
    token: 'consist(?:s|ed|ing)?',
    before: 'in',
    word: 'consist',
    sense: sense('v', '（consist in）在于', '(consist in) to be, if you look closely'),
  },
  // “Come on!” is said by itself.
  { token: 'come', before: /^ on \w/, sense: sense('v', '来', 'to come') },
  {
    token: 'come|comes',
    before: /^ with(?:”| (?:an? )?(?:drink|fries|rice|salad|soup|breakfast|coffee|tea|bread)\b)/,
    word: 'come',
    sense: sense('v', '（come with）配有；附带', '(come with) to include'),
  },
  {
    token: 'dream',
    after: /\b(?:wouldn['’]t|would not|would never) $/i,
    before: 'of',
    sense: sense('v', '（wouldn’t dream of）绝不会想（做）', '(wouldn’t dream of) would never do'),
  },
  {
    token: 'dr(?:aw|aws|ew|awn|awing)',
    before: /^ on (?!(?:the|a|my|your|his|her) (?:wall|paper|board|table|window|card)|paper)/,
    word: 'draw',
    sense: sense('v', '（draw on）利用', '(draw on) to use'),
  },
  {
    token: 'drawing',
    after: /(?<!\b(?:an?|the|this|that|my|your|his|her) )$/i,
    before: /^(?:\.| (?:an?|the|my|your|his|her|our|their|one|it|this|maps|pictures)\b)/,
    word: 'draw',
    sense: sense('v', '画（图）', 'making pictures'),
  },
  {
    token: 'fail(?:s|ed|ing)?',
    before: '(?:(?:an?|the|my|your|his|her|this|that) )?(?:… )?(?:tests?|exams?|class|course)',
    word: 'fail',
    sense: sense('v', '没通过（考试）', 'not to pass (a test)'),
  },
  {
    token: 'falls?|fell|fallen|falling',
    after: '(?:result|answer|number)s?',
    before: 'out',
    word: 'fall',
    sense: sense('v', '（fall out）得出；冒出来', '(fall out) to appear in the end'),
  },
  {
    token: 'falls',
    after: /(?<!\b(?:the|Niagara) )$/,
    word: 'fall',
    sense: sense('v', '落下；跌倒；下降', 'goes down'),
  },
  {
    token: 'fall',
    after: 'to|rise and|will|may|can|they|trees|leaves|prices',
    before: /^(?! (?:is|in the|starts|semester)\b)/,
    sense: sense('v', '落下；跌倒；下降', 'to go down'),
  },
  {
    token: 'find|finds|found|finding',
    before:
      /^ (?:it (?:\w+ )?(?:easy|hard|difficult|interesting|odd|strange|useful|funny|boring|important|impossible)|odd\b|the (?:\w+ ){1,3}(?:louder|tiring|boring|interesting|funny|too)\b|that (?:I|you|he|she|it|we|they|people|the|most|nobody|everybody)\b)/,
    word: 'find',
    sense: sense('v', '发现；觉得', 'to notice; to think'),
  },
  { token: 'finding', after: 'the', sense: sense('n', '研究结果', 'what research has found') },
  {
    token: 'follow(?:s|ed|ing)?',
    before:
      '(?:(?:the|this|that|his|her|their|our|your|my) )?(?:… )?(?:research|news|story|plot|conversation|discussion|argument|lecture|debate)',
    word: 'follow',
    sense: sense('v', '关注；跟上、听懂', 'to keep up with; to understand'),
  },
  {
    token: 'follow(?:s|ed|ing)?',
    after: 'stud(?:y|ies)|surveys?',
    before:
      /^ (?:\w+ ){0,3}(?:families|couples|children|babies|twins|people|patients|students|workers|adults|women|men|birds|animals)\b/,
    word: 'follow',
    sense: WATCH,
  },
  {
    token: 'follow(?:s|ed|ing)?',
    before: /^ (?:him|her|them|us|me) for (?:\w+ ){1,2}(?:weeks|months|years)\b/,
    word: 'follow',
    sense: WATCH,
  },
  // What is said can be followed without a step.
  {
    token: 'follow(?:s|ed|ing)?',
    after: /\b(?:conversation|discussion|argument|lecture|debate|story|movie|film)\b[^.?!]* $/i,
    before: /^ it(?:[.,;?!]|$)/,
    word: 'follow',
    sense: sense('v', '跟上；听懂', 'to keep up with; to understand'),
  },
  // Who fishes for shoes is no angler.
  {
    token: 'fish(?:es|ed|ing)?',
    before:
      /^ for (?!(?:\w+ )?(?:fish|trout|salmon|cod|tuna|carp|crabs?|shrimp|fun|food|dinner|a living|hours?|days?|weeks?|years?)\b)/,
    word: 'fish',
    sense: sense('v', '（fish for）捞；摸索着找', '(fish for) to try to get out of the water or a bag'),
  },
  {
    token: GET,
    before: 'rid of',
    word: 'get',
    sense: sense('v', '（get rid of）处理掉；摆脱', '(get rid of) to throw away'),
  },
  {
    token: 'get',
    after: 'com(?:e|ing) to',
    before: 'me|you|him|her|us|them',
    sense: sense('v', '接（人）', 'to fetch'),
  },
  {
    token: 'get',
    after: /\bI (?:don['’]t )?$/,
    before: /^ it(?:[.,!?”]|$)/,
    sense: sense('v', '明白', 'to understand'),
  },
  {
    token: 'got',
    after: /['’](?:ve|s) $/i,
    before: /^ to [a-z]/,
    word: 'get',
    sense: sense('v', '（have got to）得；必须', '(have got to) must'),
  },
  {
    token: GET,
    before: '(?:back )?(?:home|here|there|to (?:the|an?|my|your|his|her|our|their|work|school|class|town))',
    word: 'get',
    sense: sense('v', '到达；去', 'to come to a place'),
  },
  // “Get cold drinks” fetches them.
  {
    token: GET,
    before:
      /^ (?:(?:so|too|very|less|more|much|even) )?(?:worse|better|bad|heav(?:y|ier)|old(?:er)?|cold(?:er)?|hot(?:ter)?|warm(?:er)?|dark(?:er)?|late|tired|hungry|sick|angry|bored|big(?:ger)?|wet)(?=[.,;!?”]|$| (?:in|at|on|by|when|if|and|every|again|as|because|before|after|from|here|there|outside|now|today|soon|fast|quickly|with)\b)/,
    word: 'get',
    sense: sense('v', '变得', 'to become'),
  },
  {
    token: GO,
    before: /^ on (?:(?!Monday|evening|morning)[a-z]{2,}ing\b|without\b)/,
    word: 'go on',
    sense: sense('v', '（go on）继续', '(go on) to continue'),
  },
  {
    token: GO,
    before: 'dark|bad|wrong|quiet|silent|crazy|blind|red|white|gray',
    word: 'go',
    sense: sense('v', '变（得）', 'to become'),
  },
  {
    token: 'gone',
    after: 'is|are|was|were|be',
    before: /^(?:[.,!?]| as soon\b| now\b|$)/,
    sense: sense('adj', '不见了；没有了', 'no longer there'),
  },
  {
    token: 'go|goes|went|gone',
    after: /\b(?:lights?|fire|candle|power|electricity) (?:has |have |just )?$/i,
    before: 'out',
    word: 'go',
    sense: sense('v', '（go out）灭了；停了', '(go out) to stop burning or working'),
  },
  {
    token: 'go|goes|went|gone',
    after: "(?:alarm|bell|bomb)(?: has| just| didn't)?",
    before: 'off',
    word: 'go',
    sense: sense('v', '（go off）响；爆炸', '(go off) to make a loud noise'),
  },
  {
    token: 'going',
    before: new RegExp(`^ to(?=${VERB_AFTER_TO.source.slice(1)})`),
    word: 'be going to',
    sense: sense('v', '（be going to）要；打算', '(be going to) tells what will happen'),
  },
  {
    token: GO,
    before: /^ up(?:[.,!?;]|$| (?:by|in price|again|every|this|last)\b)/,
    word: 'go',
    sense: sense('v', '（go up）上去；上涨；立起来', '(go up) to rise; to be put up'),
  },
  {
    token: /^go(?:es|ing)?$|^went$/i,
    before: /^ on(?:[.,!?;]| to [a-z]+ (?!\w*(?:school|work)\b)|$)/,
    word: 'go on',
    sense: sense('v', '（go on）继续；发生', '(go on) to continue; to happen'),
  },
  {
    token: 'going',
    after: "how's it",
    word: 'go',
    sense: sense('v', '（How’s it going?）怎么样', '(How’s it going?) to be (well or not)'),
  },
  // A note names the construction, or a gap follows.
  {
    token: 'going',
    before: /^ to(?: ___| \+| …|[，。：”]|$)/,
    word: 'be going to',
    sense: sense('v', '（be going to）要；打算', '(be going to) tells what will happen'),
  },
  {
    token: 'go',
    after: /(?:^|\bhere or |[.–] ?|\bsandwich |\bcoffee )to $/i,
    before: /^(?:, please|\?)/,
    sense: sense('v', '（to go）带走', '(to go) to take along'),
  },
  {
    token: 'hand|hands|handed',
    before: '(?:it|me|him|her|us|them) …',
    word: 'hand',
    sense: sense('v', '递；交', 'to give'),
  },
  { token: 'handed', word: 'hand', sense: sense('v', '交；递', 'gave') },
  {
    token: 'head',
    after: "should|to|let's|must|I'll|we'll|I|we",
    before: 'home|to|for|back|out|north|south|east|west',
    sense: sense('v', '前往', 'to go towards'),
  },
  {
    token: 'help',
    after: /(?:\bcannot|n['’]t) $/i,
    before: '…ing',
    sense: sense('v', '（can’t help）忍不住', '(can’t help) cannot stop'),
  },
  {
    token: HOLD,
    before: '(?:(?:it|that|this|nothing|anything) )?against',
    word: 'hold',
    sense: sense('v', '（hold against）因……责怪', '(hold against) to blame for'),
  },
  // “Some host families” are no verb.
  {
    token: 'host|hosts|hosted|hosting',
    after: 'to|will|can|would|may|must|some|many|I|you|he|she|it|we|they|who',
    before: /^ (?!(?:famil|countr|cit)(?:y|ies)\b)[a-z]/,
    word: 'host',
    sense: sense('v', '招待；主办；容纳', 'to have as guests; to organize; to give room to'),
  },
  {
    token: 'keep|keeps|kept|keeping',
    before: /^ (?:\w+ ){1,3}off (?:the|my|your|his|her|our|their)\b/,
    word: 'keep',
    sense: sense('v', '（keep off）不让……靠近', '(keep off) not to let near'),
  },
  {
    token: 'keep|keeps|kept|keeping',
    before: '(?:(?:my|your|his|her|its|our|their|an?|the) )?(?:promises?|word|secrets?)',
    word: 'keep',
    sense: sense('v', '遵守（诺言）；保守（秘密）', 'to do as promised; not to tell (a secret)'),
  },
  {
    token: 'kept',
    after: /\b(?:promises?|secrets?) (?:\w+ ){0,3}(?:be|been|is|are|was|were) $/i,
    word: 'keep',
    sense: sense('v', '遵守（诺言）；保守（秘密）', 'done as promised; not told'),
  },
  {
    token: 'kick(?:s|ed|ing)?',
    before: 'off (?:(?:my|your|his|her|our|their|the) )?(?:own )?(?:shoes|boots|sandals|slippers)',
    word: 'kick',
    sense: sense('v', '（kick off）踢掉（鞋）', '(kick off) to throw off (shoes)'),
  },
  {
    token: 'known',
    after: /\b(?:would not|wouldn['’]t) have $/i,
    before: /^ (?:me|you|him|her|us|them)(?:[.,;!?]|$)/,
    word: 'know',
    sense: sense('v', '认出；认识', 'seen who it is; met'),
  },
  {
    token: 'known',
    before: /^ as (?!soon|far|long|well|early)/,
    word: 'know',
    sense: sense('v', '（known as）叫作；被看作', '(known as) called'),
  },
  {
    token: 'last',
    after: "to|can|could|will|would|may|might|must|(?:does|did|do) not|(?:does|did|do)n['’]t",
    before: /^(?:[.,!?]|$| (?:for|until|about|only|long|longer|without|an?|all|two|three|several)\b)/,
    sense: sense('v', '持续', 'to go on'),
  },
  {
    token: 'leav(?:e|es|ing)|left',
    before: '(?:me|you|him|her|it|us|them) alone',
    word: 'leave',
    sense: LEAVE_ALONE,
  },
  // Who leaves alone goes without others.
  {
    token: 'leave',
    after: /\b(?:whom|what|which \w+) (?:do|does|did|to|should|must|can)\b[^.?!]* $/i,
    before: 'alone',
    sense: LEAVE_ALONE,
  },
  {
    token: 'left',
    after: /\bthere(?:['’]s| is| are| was| were) (?:\w+ ){1,3}$/i,
    before: /^(?:[.,!?]| (?:in|for|over)\b|$)/,
    word: 'leave',
    sense: sense('adj', '剩下的', 'still there'),
  },
  {
    token: 'left',
    after: 'I|you|he|she|it|we|they|has|have|had|just|already',
    word: 'leave',
    sense: sense('v', '离开了；留下了；落下了', 'went away; let stay; did not take along'),
  },
  // “Turn left at the corner” goes nowhere else.
  {
    token: 'left',
    after:
      /(?<!\b(?:the|my|your|his|her|its|to|turn(?:s|ed|ing)?|go(?:es|ing)?|went|walk|drive|keep|look|far|top|bottom|upper|lower)) $/i,
    before: 'the|my|his|her|our|their|an?|home|early|without|school|work|town|in peace|alone|behind',
    word: 'leave',
    sense: sense('v', '离开了；留下了；落下了', 'went away; let stay; did not take along'),
  },
  {
    token: 'left',
    after: 'is|are|was|were',
    before: /^(?: over| for you|[.,!?]|$)/,
    word: 'leave',
    sense: sense('adj', '剩下的', 'still there'),
  },
  {
    token: 'left',
    after: '(?:on|to|at) the|(?:on|to) (?:your|my|his|her)|turn(?:s|ed|ing)?',
    sense: sense('n', '左边', 'the side of the heart'),
  },
  {
    token: 'left',
    after:
      '(?:no|any|some|every)thing|(?:no|any) …|(?:is|are|was|were|have|has|had|got) (?:still )?(?:some|much|many) …|minutes?|hours?|days?|money|time',
    word: 'leave',
    sense: sense('adj', '剩下的', 'still there'),
  },
  {
    token: 'lay',
    before: 'in|on|at|across|closer|between|near|under|there|down',
    word: 'lie',
    sense: sense('v', '躺；位于（lie 的过去式）', 'was flat; was somewhere'),
  },
  {
    token: 'let',
    before: 'out by',
    sense: sense('v', '（let out）放大（衣服、鞋）', '(let out) to make (clothes) larger'),
  },
  {
    token: 'let|lets|letting',
    before: '(?:me|us|him|her|them|you|people|everyone|somebody) know',
    word: 'let',
    sense: sense('v', '（let … know）告诉', '(let … know) to tell'),
  },
  { token: 'lied', word: 'lie', sense: sense('v', '说谎', 'did not tell the truth') },
  {
    token: 'light',
    before: '(?:the|an?) (?:candles?|fire|match|cigarette)',
    sense: sense('v', '点燃', 'to make it burn'),
  },
  {
    token: 'lost',
    after: /(?:^|\b(?:am|is|are|was|were|be|get|gets|got|slightly|completely) |['’](?:m|re) )$/i,
    before: /^(?:[.,!?]| (?:in|again)\b|$)/,
    word: 'lose',
    sense: sense('adj', '迷路的；丢了的', 'not knowing where one is; not to be found'),
  },
  {
    token: MAKE,
    before: 'up (?:an?|this|that|stories|excuses)',
    word: 'make',
    sense: sense('v', '（make up）编造', '(make up) to invent'),
  },
  {
    token: MAKE,
    before: '(?:some |more |no )?room',
    word: 'make',
    sense: sense('v', '腾出（地方）', 'to clear (space)'),
  },
  {
    token: MAKE,
    before: 'up (?:my|your|his|her|its|our|their) minds?',
    word: 'make',
    sense: sense('v', '（make up one’s mind）下决心', '(make up one’s mind) to decide'),
  },
  {
    token: MAKE,
    before: '(?:(?:little|no|more|much|perfect|any|good) )?sense',
    word: 'make',
    sense: sense('v', '（make sense）有道理', '(make sense) to be reasonable'),
  },
  {
    token: MAKE,
    before:
      '(?:an?|any|no|some|too much|so much|a lot of|much|the same) (?:… )?(?:sound|noise|trill|call that)',
    word: 'make',
    sense: sense('v', '发出（声音）', 'to produce (a sound)'),
  },
  {
    token: MAKE,
    before:
      '(?:(?:an?|the|no|some|any|many|few|two|three|more|my|your|his|her|our|their) )?(?:… )?(?:choice|decision|mistake|promise|effort|attempt|suggestion)s?',
    word: 'make',
    sense: sense('v', '作出（决定）；犯（错）', 'to do (with a decision, promise or mistake)'),
  },
  {
    token: MAKE,
    before: '(?:(?:an?|any|no|little|much|all the|some|the) )?(?:… )?difference',
    word: 'make',
    sense: sense('v', '（make a difference）有影响；起作用', '(make a difference) to change something'),
  },
  {
    token: 'ma(?:ke|kes|de|king)',
    before: 'an? (?:left|right|turn|U-turn)',
    word: 'make',
    sense: sense('v', '拐（弯）', 'to take (a turn)'),
  },
  {
    token: 'make',
    after: "can(?:'t|not)?|could(?:n't)?|did(?:n't)?(?: you| we| they)?|won't|will you",
    before: /^ it(?:[.,!?]|$| (?:to|on time|in time|tonight|today|tomorrow|there|home|by)\b)/,
    sense: sense('v', '（make it）赶到；能来', '(make it) to be there in time'),
  },
  {
    token: 'meet|meets',
    before: '(?:other |the |our )?(?:demands|needs)',
    word: 'meet',
    sense: sense('v', '满足', 'to be good enough for'),
  },
  // A note tells how the verb is used.
  { token: 'mind', before: /^ (?:后面|是“介意”)/, sense: sense('v', '介意', 'to dislike') },
  { token: 'mind', after: /(?:\b(?:you|not|never)|n['’]t) $/i, sense: sense('v', '介意', 'to dislike') },
  {
    token: 'mind|minds',
    after: '(?:chang(?:e|es|ed|ing)|make up|made up) (?:my|your|his|her|its|our|their)',
    word: 'mind',
    sense: sense('n', '主意', 'what you decide'),
  },
  {
    token: 'mixed',
    before: /^ (?:(?:the|an?|it|them|some|with|in|together)\b|(?!feelings|results|reviews)\w+ with\b)/,
    word: 'mix',
    sense: sense('v', '混合', 'to put together and stir'),
  },
  { token: 'named', word: 'name', sense: sense('v', '叫（名字）；说出（名字）', 'called; said the name of') },
  {
    token: 'needs',
    after: /(?<!\b(?:the|my|your|his|her|their|our|special|basic|of|own|s)) $/i,
    word: 'need',
    sense: sense('v', '需要', 'must have'),
  },
  { token: 'object', after: 'I|you|we|they', sense: sense('v', '反对', 'to be against something') },
  {
    token: 'park',
    after: /(?:\b(?:to|can|could|may|must|not|I|you|we|they)|n['’]t) $/i,
    sense: sense('v', '停车', 'to leave a car'),
  },
  {
    token: 'pass(?:es|ed|ing)?',
    before: /^ (?:(?:it|them|this|that|most of them) )?(?:on(?! (?:the|a|my|your) )|from hand to hand)\b/,
    word: 'pass',
    sense: sense('v', '传（下去）；转交', 'to give to the next one'),
  },
  {
    token: 'pass|passed',
    before: /^ (?:(?:me|us|him|her|them) |the (?:salt|sugar|pepper|butter|bread|ball)\b)/,
    word: 'pass',
    sense: sense('v', '递', 'to hand over'),
  },
  {
    token: 'pa(?:y|ys|id|ying)',
    before: '(?:(?:more|no|close|little|any|much) )?attention',
    word: 'pay',
    sense: sense('v', '（pay attention）注意', '(pay attention) to listen or look with care'),
  },
  { token: 'pay', after: 'full|lower|higher|monthly|good|low', sense: sense('n', '工资', 'what one earns') },
  { token: 'photograph', after: 'to', sense: sense('v', '拍照', 'to take a photo') },
  {
    token: 'pick(?:s|ed|ing)?',
    before: apart('up'),
    word: 'pick up',
    sense: sense('v', '（pick up）接（人）；捡起', '(pick up) to fetch; to lift'),
  },
  {
    token: 'play(?:s|ed|ing)?',
    before: '(?:an?|no|the) (?:… )?(?:part|role)',
    word: 'play',
    sense: sense('v', '起（作用）；扮演', 'to have (a part)'),
  },
  {
    token: 'pouring',
    after: "it's|it (?:is|was)",
    word: 'pour',
    sense: sense('v', '下大雨', 'raining hard'),
  },
  {
    token: PUT,
    before: /^ (?:off\b(?! the (?:light|radio))|(?:it|them|this|that) off\b(?! the\b))/,
    word: 'put off',
    sense: sense('v', '（put off）推迟', '(put off) to do later'),
  },
  {
    token: PUT,
    before:
      'up (?:(?:an?|the|some|your|our) )?(?:… )?(?:signs?|posters?|notices?|tents?|shelves|pictures?|fences?)',
    word: 'put',
    sense: sense('v', '（put up）竖起；贴出', '(put up) to fix where it can be seen'),
  },
  {
    token: PUT,
    before:
      /^ (?:(?:it|this|that) down (?:as well|on paper|in writing)|(?:my|your|his|her|our|their) names? (?:here|down|on|at)\b)/,
    word: 'put',
    sense: sense('v', '写（下）', 'to write'),
  },
  {
    token: PUT,
    before: 'down to',
    word: 'put',
    sense: sense('v', '（put down to）归因于', '(put down to) to explain by'),
  },
  {
    token: PUT,
    before: 'an end to',
    word: 'put',
    sense: sense('v', '（put an end to）结束', '(put an end to) to stop'),
  },
  {
    token: 'put(?:s|ting)?',
    before: apart(ON),
    word: 'put on',
    sense: sense('v', '（put on）穿上；戴上', '(put on) to start to wear'),
  },
  {
    token: 'reach(?:es|ed|ing)?',
    before: '(?:an?|the|their|any|no) (?:… )?(?:decision|agreement|conclusion|compromise|deal)s?',
    word: 'reach',
    sense: sense('v', '达成；作出（决定）', 'to come to (a decision)'),
  },
  {
    token: 'present',
    after: 'to|and|please|can|must|should|will|may|I|you|we|they',
    before: 'the|an?|my|your|his|her|their|it|them',
    sense: sense('v', '出示；提出', 'to show; to give'),
  },
  {
    token: 'play(?:s|ed|ing)?',
    before: 'tennis|soccer|football|basketball|baseball|volleyball|golf|badminton|ping-pong|ball|cards|chess',
    word: 'play',
    sense: sense('v', '打（球、牌）；踢（球）；下（棋）', 'to take part in (a game)'),
  },
  {
    token: 'play(?:s|ed|ing)?',
    before:
      '(?:(?:the|an?|her|his|my) )?(?:… )?(?:piano|guitar|violin|cello|flute|drums|instruments?|notes?)|in an? (?:… )?(?:orchestra|band)',
    word: 'play',
    sense: sense('v', '演奏；弹（琴）', 'to make music'),
  },
  {
    token: 'play(?:s|ed|ing)?',
    before: /^ [^.,;?!]* (?:from|over|through) (?:an?|the) (?:loudspeaker|speaker|phone|radio)s?\b/,
    word: 'play',
    sense: sense('v', '播放', 'to let a recording be heard'),
  },
  {
    token: 'records?',
    after: 'the|an?|no|any|official|world|written|medical',
    word: 'record',
    sense: sense('n', '记录；最好成绩；唱片', 'what is written down; the best result; a disc'),
  },
  { token: 'reasoned', word: 'reason', sense: sense('v', '推断', 'thought') },
  {
    token: 'rest|rests',
    after: 'results?|ideas?|hopes?|plans?',
    before: /^ on (?!\w+days?\b)/,
    word: 'rest',
    sense: sense('v', '（rest on）以……为基础', '(rest on) to be based on'),
  },
  {
    token: 'rose',
    after: /(?<!\b(?:an?|the|red|white|one|this|that) )(?<=\w )$/i,
    word: 'rise',
    sense: sense('v', '上升；升起', 'went up'),
  },
  { token: 'row', before: 'it|a boat|the boat|across|home', sense: sense('v', '划（船）', 'to move a boat') },
  {
    token: 'r[aiu]ng|rings|ringing',
    before: 'the (?:… )?(?:bell|doorbell)s?',
    word: 'ring',
    sense: sense('v', '按（铃）；敲（钟）', 'to make (a bell) sound'),
  },
  {
    token: 'r[aiu]ng|rings|ringing',
    after:
      /\b(?:phone|telephone|bell|doorbell|alarm)s?(?: (?:that|which|is|was|has|had|just|never|always|kept))* $/i,
    word: 'ring',
    sense: sense('v', '响', 'to sound'),
  },
  {
    token: 'r[au]n(?:s|ning)?',
    before: '(?:the )?(?:words|letters|sounds) together',
    word: 'run',
    sense: sense('v', '（run together）连在一起', '(run together) to join'),
  },
  { token: 'run|runs', before: 'the risk', word: 'run', sense: sense('v', '冒（风险）', 'to take (a risk)') },
  {
    token: 'run|runs',
    before: 'for (?:… ){1,3}(?:years|months|kilometers)',
    word: 'run',
    sense: sense('v', '延续；延伸', 'to go on'),
  },
  // “Let’s say four o’clock.”
  {
    token: 'say',
    after: /\blet['’]s $/i,
    sense: sense('v', '（let’s say）就定……吧；比如说', '(let’s say) how about; for example'),
  },
  {
    token: 'say|says|said',
    after: '(?:door|sign|label|card|notice|ticket|letter|menu|map)s?',
    before: /^,? [“"]/,
    word: 'say',
    sense: sense('v', '写着', 'to have written on it'),
  },
  {
    token: 'see',
    after: '(?:can|could|may) (?:I|we)',
    before: '(?:the|your|an?|that|this|some) (?:menu|passport|ticket|ID|list|room|photo|picture|map|bill)s?',
    sense: sense('v', '看一看', 'to look at'),
  },
  { token: 'see', before: 'whether|if', sense: sense('v', '看看（是否）', 'to find out') },
  { token: 'see', after: "let's|let me", before: ENDS, sense: sense('v', '看看；想想', 'to find out') },
  {
    token: 'see|sees|seeing|saw|seen',
    before:
      /^ (?!the same)(?:(?:it|this|that|him|her|them|me|you|us)|(?!(?:it|this|that|him|her|them|me|you|us) )\w+(?: \w+)?) as (?:an?|part|proof)\b(?! (?:child|kid|boy|girl|baby|student|result|whole)\b)|^ (?:these|those) (?:\w+ ){1,2}as (?!(?:always|kids|this|is|was)\b)[a-z]+s\b/,
    word: 'see',
    sense: sense('v', '（see … as）看作', '(see … as) to think that it is'),
  },
  {
    token: 'see|sees|seeing|saw|seen',
    before:
      '(?:(?:an?|the|no|any|some|his|her|your|my) )?(?:… )?(?:differences?|problems?|reasons?|point|need|danger|ending)',
    word: 'see',
    sense: sense('v', '看出；看到', 'to notice; to understand'),
  },
  {
    token: 'see|sees|seeing|saw|seen',
    before: '(?:an?|the|my|your) (?:… )?(?:doctor|dentist|movie|film|play|show)',
    word: 'see',
    sense: sense('v', '看（医生、电影）', 'to visit; to watch'),
  },
  // “I saw you” is no farewell.
  {
    token: 'seeing|saw|seen',
    before: 'you',
    word: 'see',
    sense: sense('v', '看见；见到', 'to see; to meet'),
  },
  {
    token: 'serv(?:e|es|ed|ing)',
    before: '(?:an?|the|no|this|that|its) (?:… )?purpose',
    word: 'serve',
    sense: sense('v', '起（作用）；达到（目的）', 'to be of use'),
  },
  {
    token: 'set|sets',
    after: 'sun',
    word: 'set',
    sense: sense('v', '（太阳）落山', 'to go down (of the sun)'),
  },
  {
    token: 'set(?:s|ting)?',
    before: '(?:(?:it|them|him|her|us|me|you) )?free',
    word: 'set',
    sense: sense('v', '（set free）放走', '(set free) to let go'),
  },
  { token: 'set', after: 'ready,', sense: sense('v', '预备', 'ready') },
  // Who settles in Boston lives there.
  {
    token: 'settl(?:e|es|ed|ing)',
    before: /^ in(?:[.,;!?]|$| (?:and|quickly|well)\b)/,
    word: 'settle',
    sense: sense('v', '（settle in）安顿下来', '(settle in) to begin to feel at home'),
  },
  {
    token: 'shade|shades',
    before: '(?:the|its|our|your) …',
    word: 'shade',
    sense: sense('v', '给……遮阴', 'to keep the sun off'),
  },
  { token: 'show|shows', before: 'through', word: 'show', sense: sense('v', '露出来', 'to be seen') },
  { token: 'ship', before: 'it|them', sense: sense('v', '寄；运送', 'to send') },
  {
    token: 'signal|signals',
    after: 'they|to|it|can|this|that|which',
    word: 'signal',
    sense: sense('v', '表示；发信号', 'to show'),
  },
  { token: 'silenced', word: 'silence', sense: sense('v', '使安静', 'made silent') },
  {
    token: 'sleeps?|slept',
    after: SLEEPS_LATE.verb,
    before: /^ in(?:[.!?]|$)/,
    word: 'sleep in',
    sense: sense('v', '（sleep in）睡懒觉', '(sleep in) to sleep late'),
  },
  {
    token: 'sle(?:ep|eps|pt|eping)',
    before: 'in (?:on …days?|on weekends|today|tomorrow)',
    word: 'sleep in',
    sense: sense('v', '（sleep in）睡懒觉', '(sleep in) to sleep late'),
  },
  {
    token: 'spread(?:s|ing)?',
    before:
      /^ (?:it|them|(?:the|my|your|his|her|our|their) [^.,;?!]+) over (?:\w+ ){1,2}(?:hours|days|weeks|months|years)\b/,
    word: 'spread',
    sense: sense('v', '分摊', 'to divide up (over some time)'),
  },
  {
    token: 'sum(?:s|med|ming)?',
    before: /^ (?:(?:it|them|(?:the|this|that|his|her|my) \w+) )?up\b/,
    word: 'sum',
    sense: sense('v', '（sum up）总结', '(sum up) to say in a few words'),
  },
  { token: 'sprang|sprung', word: 'spring', sense: sense('v', '跳；弹起', 'jumped') },
  {
    token: 'stand',
    after: /(?:n['’]t|\bcannot) $/i,
    before: 'it|him|her|them|the|this|that|my|…ing',
    sense: sense('v', '忍受', 'to bear'),
  },
  {
    token: 'stand|stands',
    before: /^ for(?:[?”]|$)/,
    word: 'stand',
    sense: sense('v', '（stand for）代表', '(stand for) to mean'),
  },
  {
    token: 'stand|stands',
    before: /^(?: on page\b|,? “)/,
    word: 'stand',
    sense: sense('v', '写着', 'to be written somewhere'),
  },
  { token: 'state', after: /(?<!\bstate )\bto $/i, sense: sense('v', '陈述', 'to say clearly') },
  {
    token: 'stay(?:s|ed|ing)?',
    before:
      'warm|cool|cold|dry|calm|awake|alive|healthy|fit|strong|young|fresh|safe|open|closed|quiet|silent|the same|(?:only )?(?:an?|\\w+) degrees?',
    word: 'stay',
    sense: sense('v', '保持', 'to go on being'),
  },
  {
    token: 'stud(?:y|ies|ied|ying)',
    after: '(?:researchers|scientists|economists|biologists)(?: who)?',
    word: 'study',
    sense: sense('v', '研究', 'to find out about'),
  },
  {
    token: 'surprised',
    after: '(?:what|it|this|that|which|who|nothing|results?|news)(?: has| had)?',
    before: /^ (?!by\b|that\b|at\b|to\b)/,
    word: 'surprise',
    sense: sense('v', '使惊讶', 'was not expected by'),
  },
  {
    token: 'suit|suits',
    before: 'me|you|him|her|us|them|your',
    word: 'suit',
    sense: sense('v', '适合', 'to look good on; to be right for'),
  },
  {
    token: TAKE,
    before: /^ (?:the place of|(?:its|his|her|their|my) place)\b(?! at)/,
    word: 'take',
    sense: sense('v', '（take the place of）代替', '(take the place of) to replace'),
  },
  {
    token: TAKE,
    before: '(?:(?:an?|the|some|your|my|his|her|evening|English|driving) ){1,2}(?:tests?|exams?)',
    word: 'take',
    sense: sense('v', '参加（考试）', 'to do (a test)'),
  },
  {
    token: TAKE,
    before: '(?:(?:an?|some|evening|English|driving|piano|dance) ){1,2}(?:class|classes|lessons?|courses?)',
    word: 'take',
    sense: sense('v', '上（课）', 'to have (lessons)'),
  },
  {
    token: TAKE,
    before: '(?:(?:good|better|great|more) )?care',
    word: 'take',
    sense: sense('v', '（take care）照顾；当心', '(take care) to look after; to be careful'),
  },
  {
    token: TAKE,
    before: '(?:(?:the|a|their|your|my|his|her) )(?:phone )?calls?',
    word: 'take',
    sense: sense('v', '接（电话）', 'to answer (a call)'),
  },
  {
    token: TAKE,
    before:
      /^ (?:a seat|(?:your|our|their) seats?)(?=[.,!?]|$| (?:here|there|please|and|at|in|by|next|over)\b)/,
    word: 'take',
    sense: sense('v', '坐下；就座', 'to sit down on'),
  },
  {
    token: TAKE,
    before: 'an? (?:… )?(?:tour|trip)',
    word: 'take',
    sense: sense('v', '去（旅行、游览）', 'to go on (a trip)'),
  },
  {
    token: 'take',
    after: "(?:do|don['’]t|only) (?:you|they|we)|(?:you|they|we) (?:only|don['’]t|also)",
    before: /^ (?:credit )?(?:cards?|cash|dollars|euros)(?=[.,!?]|$| (?:here|or|and)\b)/,
    word: 'take',
    sense: sense('v', '收（卡、现金）', 'to let people pay with'),
  },
  {
    token: TAKE,
    before: 'an? (?:… )?view',
    word: 'take',
    sense: sense('v', '持（看法）', 'to have (an opinion)'),
  },
  {
    token: TAKE,
    before: '(?:a|another) (?:… )?sip',
    word: 'take',
    sense: sense('v', '喝（一口）', 'to drink (a little)'),
  },
  // “Take your bus ticket” and “take the bag off the train” carry something.
  {
    token: TAKE,
    before:
      /^ (?:an?|the|this|that|your|my|another) (?:(?!(?:to|from|on|onto|off|out|in|into|by|for|at|and|with|of)\b)\w+ ){0,3}(?:bus|train|taxi|cab|subway|plane|flight|ferry|boat|tram|elevator)\b(?! (?:tickets?|cards?|pass|map|schedule|keys?|money|seat)\b)/,
    word: 'take',
    sense: sense('v', '坐；乘（车、船、电梯）', 'to travel by'),
  },
  {
    token: TAKE,
    before: 'photos|pictures|selfies',
    word: 'take',
    sense: sense('v', '拍（照）', 'to make (a photo)'),
  },
  {
    token: TAKE,
    before: '(?:milk|sugar) (?:in|with)',
    word: 'take',
    sense: sense('v', '加（糖、奶）', 'to have (sugar or milk) in a drink'),
  },
  {
    token: 't(?:ake|akes|aking|ook)',
    before: '(?:an?|the|some|any|our|my|your|many|more|two|a lot of) (?:… )?(?:photo|picture|selfie)s?',
    word: 'take',
    sense: sense('v', '拍（照）', 'to make (a photo)'),
  },
  {
    token: 't(?:ake|akes|aking|ook)',
    before: '(?:(?:this|the|your|my|some|his|her|an?|two) )?(?:medicine|pills?|tablets?|aspirin)',
    word: 'take',
    sense: sense('v', '吃（药）', 'to swallow (medicine)'),
  },
  {
    token: 't(?:ake|akes|aking|ook)',
    before: 'the (?:… )?(?:street|road|stairs|exit)',
    word: 'take',
    sense: sense('v', '走（哪条路）', 'to go by (a road)'),
  },
  {
    token: TAKE,
    before: /^ a message(?! to\b)/,
    word: 'take',
    sense: sense('v', '记（留言）', 'to write down'),
  },
  // In a shop.
  {
    token: 'take',
    after: /\bI['’]ll $/,
    before:
      /^ (?:it|this|that|these|those|them|one|two|three|both|(?:the|this|that) \w+ one)(?:, please)?(?:[.!?”]|$)/,
    sense: sense('v', '要；买下', 'to buy'),
  },
  {
    token: 'taken',
    after: /\b(?:is|are) (?:this|that|the|these|those) (?:seats?|chairs?|places?|tables?) (?:already )?$/i,
    word: 'take',
    sense: sense('adj', '有人的；被占了', 'not free'),
  },
  {
    token: 't(?:ake|akes|aking|ook)',
    before:
      /^ (?:(?:(?:about|only|many|several|a few|an?|half an|two|three|four|five|six|ten|twenty|thirty|\d+) )?(?:minute|hour|day|week|month|year)s?|patience|courage)\b(?! off)/,
    word: 'take',
    sense: sense('v', '花（时间）；需要', 'to need (time, patience …)'),
  },
  // A car takes you and your family home.
  {
    token: 'take|takes|took|taken',
    after: /\bit (?:will |only |has )?$/i,
    before:
      /^(?! (?:(?:me|you|him|her|us|them) (?:and|home|to|there|away|out|back|into|from)|away|off|out|back|place|part|it)\b)/u,
    word: 'take',
    sense: sense('v', '花（时间）；需要', 'to need (time, patience …)'),
  },
  {
    token: 'taken',
    after: /\b(?:seat|chair|place|table)(?: that)? is (?:already )?$/i,
    word: 'take',
    sense: sense('adj', '有人的；被占了', 'not free'),
  },
  {
    token: 'taken',
    before: '(?:(?:mostly|mainly|partly|directly) )?from',
    word: 'take',
    sense: sense('v', '取（自）；拿走', 'got (from); carried away'),
  },
  {
    token: 'taken',
    before: 'for an?',
    word: 'take',
    sense: sense('v', '（taken for）当作', '(taken for) thought to be'),
  },
  {
    token: 'tell',
    before: /^ (?:\w+ apart\b|(?!(?:the|an?|my|your|his|her|our|their)\b)\w+ \w+ from\b)/,
    sense: sense('v', '（tell apart）区分', '(tell apart) to see the difference'),
  },
  {
    token: 'tell',
    after: "(?:can|could)(?:n?'t)?",
    before: /^(?:[.,]| (?:that|if|whether|beforehand)\b)/,
    sense: sense('v', '看出；知道', 'to see; to know'),
  },
  { token: 'text', before: 'me|him|her|us|them', sense: sense('v', '发短信', 'to send a message') },
  { token: 'trip', after: 'to', sense: sense('v', '绊倒', 'to fall over something') },
  {
    token: 'tr(?:y|ies|ied|ying)',
    before: '(?:(?:hard|again|always|never) )?to …',
    word: 'try',
    sense: sense('v', '试着；努力（做）', 'to do what one can'),
  },
  {
    token: 'turned',
    before: /^ (?:\w+ty|\w+teen|ten|twelve|\d+)\b/,
    word: 'turn',
    sense: sense('v', '满（多少岁）', 'to reach (an age)'),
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
    token: TURN,
    before: '(?:(?:it|them|this|that|everything) )?(?:upside down|inside out)',
    word: 'turn',
    sense: sense('v', '翻（过来）；使颠倒', 'to put the other side up or out'),
  },
  {
    token: 'turn(?:s|ed)?',
    before: 'white|yellow|red|brown|green|black|gray|cold|warm',
    word: 'turn',
    sense: sense('v', '变（成）', 'to become'),
  },
  {
    token: 'turn',
    after: 'my|your|his|her|its|our|their|whose',
    sense: sense('n', '轮到（谁）', 'the time when one may do something'),
  },
  {
    token: 'value|values',
    after: 'I|you|we|they|he|she|it|people|who',
    before: 'my|your|his|her|its|our|their|the',
    word: 'value',
    sense: sense('v', '重视', 'to think important'),
  },
  { token: 'watered', word: 'water', sense: sense('v', '浇水', 'given water') },
  // Fifty games may be won, too.
  {
    token: 'w[io]n(?:s|ning)?',
    before:
      /^ (?:(?:me|you|him|her|us|them|people) )?over\b(?! (?:an? (?:hundred|thousand|million)|\w+ty|\w+teen|ten|\d))/,
    word: 'win',
    sense: sense('v', '（win over）争取过来', '(win over) to bring to your side'),
  },
  // Signs, plans and medicine have no job.
  {
    token: 'work|works|worked',
    after:
      '(?:signs?|ideas?|plans?|tricks?|medicines?|methods?|invitations?|rescue that|part that)(?: seems? to)?',
    before: /^(?:[.,!?]|$| (?:best|better|well|too well|perfectly|in the other direction)\b)/,
    word: 'work',
    sense: sense('v', '起作用；有效', 'to do what it is meant to do'),
  },
  {
    token: 'work|works|worked',
    after: /(?<!\b(?:I|you|he|she|we|they|who|people) )$/i,
    before: /^ (?:in|for|on) [^.,;?!]*\b(?:and|but) not (?:in|for|on)\b/,
    word: 'work',
    sense: sense('v', '起作用；有效', 'to do what it is meant to do'),
  },
  // “Saturday works for me.”
  {
    token: 'works',
    after:
      /(?:^|[.,!?“"] ?)(?:(?:that|this|it|noon|tomorrow|\w+day)(?: (?:morning|afternoon|evening|night))? )?$/i,
    before: 'for (?:me|you|him|her|us|them|everyone)',
    word: 'work',
    sense: sense('v', '合适；可以', 'to be all right'),
  },
  {
    token: 'writing',
    before: 'an?|the|my|your|his|her|our|their|to|it|this|letters|e-?mails',
    word: 'write',
    sense: sense('v', '写', 'putting words on paper'),
  },
];
