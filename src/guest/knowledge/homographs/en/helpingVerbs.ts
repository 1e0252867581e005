/*
 * Sorts forms of “be”, “do” and “have” into helping and full verbs by the words on either side,
 * with a few rules for “could”, “must” and the like. GOING_ON and PASSIVE describe what comes
 * right behind the verb. In questions the subject stands in between, so the table takes their
 * source, cuts off the ^ with slice(1) and sets the rest in a lookahead after a list of subjects.
 * Such a pattern must keep ^ as its first character and do without flags, which source drops.
 * VERB_AFTER_TO is used the same way.
 */
import { type Homograph, sense } from '../homograph';
import { VERB_AFTER_TO } from './neighbors';

/**
 * Token text for seven rules, so a form added here reaches every one of them. “Being” is left out,
 * and the passive rule lists it by itself. In “The road is being repaired”, “is” fits GOING_ON,
 * because “being” ends in -ing, and “being” fits PASSIVE, because “repaired” follows. Rules that
 * need fewer forms write their own list: questions in the passive take “is”, “are”, “was” and
 * “were”, and “there would …” takes “be” and “been”. The short forms with n't have rules of their
 * own further down.
 */
const BE = 'am|is|are|was|were|be|been';

/** “Interesting” tells what something is, not what it does. */
const GOING_ON =
  /^ (?:(?:not|no longer|still|already|always|just|all|now|in fact) )*(?!(?:interesting|boring|exciting|amazing|surprising|missing|charming|tiring|lasting|willing|evening|morning|nothing|something|anything|everything|going to|king|spring|string|thing|ring|wing|during|freezing|confusing|embarrassing|frightening|encouraging|convincing|misleading|disappointing|annoying|relaxing|comforting|touching|striking|promising|amusing|tempting|sobering|outstanding|understanding|upcoming|fascinating|entertaining|exhausting|challenging|satisfying|depressing|worrying|inspiring|refreshing|stunning|caring|outgoing|terrifying|thrilling|disgusting|overwhelming|rewarding|demanding|shocking)\b)[a-z]{2,}ing\b/;

/**
 * Fits in two ways. “Coming”, “leaving”, “arriving”, “moving” and “starting” are enough by
 * themselves; another word in -ing needs a time such as “tomorrow” or “next week” before the next
 * punctuation mark. “We are meeting them tomorrow” fits, “He is reading a book” does not and goes
 * on to GOING_ON. Subjects are allowed in front, so “Are you leaving?” fits without a lookahead:
 * “you” is passed over, then “leaving” is found. The rule has to stand above GOING_ON, which “is
 * coming” would fit as well. In the second way “going to” is barred, as it has its own rule.
 */
const PLANNED =
  /^ (?:(?:not|still|already|you|he|she|it|we|they|\w+one|(?:the|your|my|his|her) \w+) )*(?:(?:com|leav|arriv|mov|start)ing\b|(?!going to\b|evening|morning|nothing|anything|something)[a-z]{2,}ing\b[^.?!,;]* (?:tonight|tomorrow|next (?:week|month|year|summer))\b)/;

/** “Is made”, “was never repaired”. But “is tired” tells what somebody is like. */
const PASSIVE =
  /^ “?(?:(?:not|never|no longer|always|often|still|already|also|soon|mostly|therefore|better|well|badly|only|usually|seldom|once|first|then|now|\w+ly) )*(?:(?!(?:tired|based|ashamed|amused|interested|bored|excited|married|closed|worried|surprised|pleased|scared|frightened|crowded|supposed to|used to|relaxed|confused|annoyed|disappointed|satisfied|embarrassed|experienced|talented|skilled|gifted|limited|complicated|advanced|detailed|finished|delighted|amazed|shocked|exhausted|qualified|prepared|determined|convinced|concerned|dressed|located|situated|opposed|retired|justified|organized|depressed|stressed|addicted|committed|engaged|divorced|involved|mixed|red|need|indeed|hundred|naked|wicked|sacred|beloved)\b)[a-z]{2,}ed|made|told|paid|cut|set|let|said|heard|meant|left(?= (?:in|alone|out|behind|open|by)\b)|given|found|eaten|caught|built|held|kept|(?:over)?taken|written|sold|laid|published|shown|known|(?:fore)?seen|sent|spoken|thrown|chosen|driven|bought|brought|taught|stolen|hidden|forgotten|worn|drawn|blown|fed|forbidden|put|read|sung|won|led|lent|struck|beaten|understood)\b/;

/**
 * The lookaheads take out phrases that begin like a place and are none: “in love”, “at least”, “on
 * sale”, “on the phone”, “above all”, “home to”. So “The keys are on the table” fits and “She is
 * on the phone” does not. “There” needs the end of the clause or a word like “again” behind it,
 * which keeps “Is there a bank?” out. “In use” and “in good condition” are not barred here, so the
 * rule for states has to stay above the one with this pattern, or they would be explained as
 * places.
 */
const PLACE =
  /^ (?:(?:not|still|already|always|just|all|now|right|only) )*(?:in (?!English|Chinese|Spanish|French|German|Japanese|Russian|love|fact|danger|trouble|time|order|doubt)|at (?!(?:first|least|last|risk|odds)\b)|on (?!time\b|sale\b|fire\b|the (?:phone|way)\b)|here\b|there(?=[.,!?]|$| (?:before|twice|again|to|in|now|all)\b)|near\b|next to\b|behind\b|between\b|under\b|above\b(?! all)|below\b|upstairs\b|outside\b|inside\b|in front\b|across\b|home\b(?! to))/;

/** “How long”, “where”: what stands before the “do” of a question. */
const ASKING =
  /(?:^|[.?!,:–—“"] ?|\b(?:wh(?:at|en|ere|y|o|ich)|how)(?: (?:much|many|long|often|far|well|else|time|kind of \w+|\w+s?))? )$/i;

const STANDS_FOR_VERB = sense('part', '（代替前面说过的动词）', '(stands for the verb just said)');

/**
 * Needed twice because the noun can stand on either side of the verb. Behind it, an article or a
 * word like “no” may come first: “It had no effect.” In front of it, as in “the effect that music
 * has on us”, one to five words must lie between the noun and the verb, here “that music”, and
 * “on” must follow. The same rule takes “What effect does it have on sleep?”, with “does it” in
 * between. “Having” is a token of the first rule and not of the second. “Impact” and “influence”
 * work like “effect” in both.
 */
const HAVE_EFFECT = sense('v', '（have an effect）产生（影响）', '(have an effect) to cause a change');

/** “Be”, “do”, “have” and the like, whether they help another verb or not. */
export const HELPING_VERBS: Homograph[] = [
  // A note names “there are” by itself.
  {
    token: BE,
    after: 'there(?: will| has| have| had| may| can| must)?(?: (?:not|still|always|never|only))?',
    before: /^(?: [\w…]|[，。：”]|$)/,
    word: 'be',
    sense: sense('v', '（there + be）有', '(there + be) tells that something exists'),
  },
  // “There would have been a party”, but “life there would be a party”.
  {
    token: 'be|been',
    after:
      /(?:^|[.?!;:,–“"\n] ?|\b(?:and|but|or|so|that|if|because|when) )there (?:would|might|could|should)(?: not)?(?: have)? $/i,
    before: /^ \w/,
    word: 'be',
    sense: sense('v', '（there + be）有', '(there + be) tells that something exists'),
  },
  {
    token: 'is|are|was|were',
    after: /(?:^|[.?!,–“"] ?)$/,
    before: /^ there(?: (?:an?|any|some|\w+s?)\b| …)/,
    word: 'be',
    sense: sense('v', '（be + there）有……吗', '(be + there) asks whether something exists'),
  },
  // “Is he coming?” may ask about tomorrow.
  {
    token: BE,
    before: PLANNED,
    word: 'be',
    sense: sense('part', '（be + -ing）正在；就要', '(be + -ing) is going on; is planned'),
  },
  {
    token: BE,
    before: GOING_ON,
    word: 'be',
    sense: sense('part', '（be + -ing）正在', '(be + -ing) is going on'),
  },
  // A boss may be demanding; workers demand.
  {
    token: 'been',
    after: '(?:staff|workers|employees|citizens|people) (?:have|has|had)',
    before: 'demanding',
    word: 'be',
    sense: sense('part', '（be + -ing）正在', '(be + -ing) is going on'),
  },
  {
    token: BE,
    before:
      /^ (?:(?:not|still|already|always|now|no longer) )*in (?:use|office|power|charge|danger|trouble|pain|motion|need|debt|ruins|a hurry|(?:(?:far|much|very) )?(?:good|bad|better|worse|poor|perfect) (?:condition|shape))(?=[.,;:?!]|$| (?:again|and|or|but|for|of|since|until|when|while|because|than|there|here|now|today|as|at|by|from|with|these)\b)/,
    word: 'be',
    sense: sense('v', '处于（某种状态）', 'to have a certain state'),
  },
  { token: BE, before: PLACE, word: 'be', sense: sense('v', '在', 'to be somewhere') },
  {
    token: 'am|is|are|was|were|be|been|being',
    before: PASSIVE,
    word: 'be',
    sense: sense('part', '（be + 过去分词）被', '(be + past participle) tells what is done to it'),
  },
  {
    token: 'am|is|are|was|were',
    before: new RegExp(
      `^ (?:not )?(?:I|you|he|she|it|we|they|(?:the|your|my|his|her) \\w+) going to(?=${VERB_AFTER_TO.source.slice(1)})`,
    ),
    word: 'be going to',
    sense: sense('phrase', '打算；就要', 'tells what is planned or sure to come'),
  },
  // “Where are you from?” asks what you are, not where.
  {
    token: BE,
    after: 'where',
    before: /^ (?!there\b)(?![^.?!]* from\b)\w/,
    word: 'be',
    sense: sense('v', '在', 'to be somewhere'),
  },
  {
    token: BE,
    before: new RegExp(
      `^ (?:you|he|she|it|we|they|people|(?:some|any|every)(?:one|body)|(?:the|your|my|his|her) \\w+)(?=${GOING_ON.source.slice(1)})`,
    ),
    word: 'be',
    sense: sense('part', '（be + -ing）正在', '(be + -ing) is going on'),
  },
  {
    token: 'is|are|was|were',
    after: ASKING,
    before: new RegExp(
      `^ (?:you|he|she|it|we|they|people|“\\w+”|(?:the|your|my|his|her|this|that|these|those) \\w+|[a-z]{3,}s)(?=${PASSIVE.source.slice(1)})`,
    ),
    word: 'be',
    sense: sense('part', '（be + 过去分词）被', '(be + past participle) tells what is done to it'),
  },
  {
    token: "(?:is|are|was|were)n't",
    after: 'there',
    word: 'be',
    sense: sense('v', '（there + be）没有', '(there + be) tells that something does not exist'),
  },
  {
    token: "(?:is|are|was|were)n't",
    before: PASSIVE,
    word: 'be',
    sense: sense(
      'part',
      '（be + 过去分词）没有被；不被',
      '(be + past participle) tells what is not done to it',
    ),
  },
  {
    token: "can't|cannot|couldn't",
    before: 'help …ing',
    sense: sense('v', '（can’t help）忍不住', '(can’t help) cannot stop'),
  },
  // “They can’t have known.”
  {
    token: "can't|cannot|couldn't",
    before:
      /^ (?:possibly )?have (?:been|come|gone|done|seen|told|left|had|taken|given|known|got|gotten|said|found|won|bought|forgotten|[a-z]{3,}ed)\b/,
    sense: sense('v', '（can’t have + 过去分词）不可能', '(can’t have + past participle) surely did not'),
  },
  {
    token: 'could',
    before:
      /^ (?:(?:never|not|also|easily|just|only) )?have (?:been|come|gone|done|seen|told|made|left|had|taken|given|known|got|gotten|said|found|won|bought|[a-z]{3,}ed)\b/,
    sense: sense(
      'v',
      '（could have + 过去分词）本来可以；可能',
      '(could have + past participle) was able to, but did not; perhaps did',
    ),
  },
  // “They could see it.” At the beginning, it asks politely: “Could you help me?”
  {
    token: 'could',
    after: /[a-z”’] $/i,
    sense: sense('v', '能；可以；会；可能', 'was able to; may; would; perhaps will'),
  },
  {
    token: 'do|does|did|done|doing',
    before: '(?:(?:no|any|little|much|more|great|some|serious|the|a lot of) )?(?:harm|damage)',
    word: 'do',
    sense: sense('v', '造成（伤害）', 'to cause (harm)'),
  },
  // “Yes, I do.” “Nobody did.” But “that is what they do”.
  {
    token: 'do|does|did',
    after:
      /(?:(?:^|[.!?;,–“"\n] ?|\b(?:and|but) )(?:I|you|he|she|it|we|they|(?:no|some|every)(?:body|one))|\bthan (?:\w+ )?\w+|\bfew other \w+)(?: really| always| usually)? $/i,
    before: /^[.,;!]/,
    word: 'do',
    sense: STANDS_FOR_VERB,
  },
  // “So did the others.” “Nor does she.”
  {
    token: 'do|does|did',
    after: /(?:^|[.!?;,“"\n] ?|\band )(?:so|nor|neither)(?:,[^,.?!]+,)? $/i,
    before:
      /^ (?:I|you|he|she|it|we|they|an?|the|my|your|his|her|our|their|all|many|most|some|every\w+)\b[^.?!]*[.!]/,
    word: 'do',
    sense: STANDS_FOR_VERB,
  },
  {
    token: 'do',
    after: 'I|you|we|they',
    before: 'deserve|like|know|want|need|care|believe|understand|remember',
    sense: sense('part', '确实；真的', '(says that it really is so)'),
  },
  // “Something does happen.”
  {
    token: 'does|did',
    after: /\w $/,
    before: 'happen|exist|matter|have|seem|like|know|want|mean|feel|think|believe|remember|understand|see',
    word: 'do',
    sense: sense('part', '确实；真的', '(says that it really is so)'),
  },
  // “Do the shopping and wash the dishes” asks nobody.
  {
    token: 'd(?:o|id)',
    after: ASKING,
    before: /^ (?:(?:you|I|we|they|people) \w|(?:the|your|my|these|those|their) \w+ \w[^.!]*\?)/,
    word: 'do',
    sense: sense('part', '（助动词，用来提问）', '(makes a question)'),
  },
  {
    token: 'd(?:oes|id)',
    after: ASKING,
    before:
      /^ (?:(?:he|she|it) \w|(?:this|that|an?|(?:the|your|my|his|her|its|our|their) \w+|[A-Z]\w+) \w[^.!]*\?)/,
    word: 'do',
    sense: sense('part', '（助动词，用来提问）', '(makes a question)'),
  },
  // “Why do frogs and snails move?” After “what”, it may be the verb: “what does harm”.
  {
    token: 'do|does|did',
    after:
      /(?:^|[\s“,])(?:why|when|where|whom|how(?: (?:much|many) \w+)?|what(?: (?:effect|kind|time|reason|role|language|color|size))?) $/i,
    before: /^ (?!not\b)[^.?!]+ [^.?!]+(?:\?|$)/,
    word: 'do',
    sense: sense('part', '（助动词，用来提问）', '(makes a question)'),
  },
  {
    token: 'do|does|did',
    before: 'not',
    word: 'do',
    sense: sense('part', '（助动词，用来否定）', '(makes a negative)'),
  },
  {
    token: 'd(?:o|id)',
    after: 'I|you|he|she|we|they',
    before: /^ it!/,
    word: 'do',
    sense: sense('v', '做到；成功', 'to succeed'),
  },
  {
    token: 'do',
    after: /\bha(?:ve|s|d|ving) (?:nothing|something|anything|little|less|more) to $/i,
    before: 'with',
    sense: sense('v', '（have … to do with）跟……有关', '(have … to do with) to be about'),
  },
  {
    token: 'have',
    after: "(?:I|we|he|she)(?:'ll| will)(?: just)?",
    before: /^ (?:the|an?|some|two) (?!(?:look|try|baby|party|chance|problem|meeting|day|talk|word)\b)[a-z]/,
    sense: sense('v', '要；点（菜）', 'to order'),
  },
  {
    token: 'have',
    after: 'do you',
    before: /^ the time\?/,
    sense: sense('v', '（have the time）知道（几点）', '(have the time) to know what time it is'),
  },
  { token: 'have', after: '(?:can|could|may) (?:I|we)', sense: sense('v', '要；拿到', 'to get') },
  {
    token: 'have',
    after: /(?:^|[.!,“"] ?)$/,
    before:
      /^ an? (?:good|great|nice|safe|wonderful|lovely) (?!(?:idea|job|reason|view|car|house|room|time|day)\b)/,
    sense: sense('v', '（祝你）过得', '(wishes somebody something good)'),
  },
  {
    token: 'have|has|had|having',
    before: 'a (?:… )?(?:coffee|tea|beer|drink|snack|bite)',
    word: 'have',
    sense: sense('v', '吃；喝', 'to eat or drink'),
  },
  {
    token: 'have|has|had|having',
    before: 'an? (?:… )?(?:chat|talk|look|rest|swim|nap)',
    word: 'have',
    sense: sense('v', '做（一次）', 'to do once'),
  },
  {
    token: 'have|has|had|having',
    before: '(?:(?:an?|the|no|any|some|little|much) )?(?:… )?(?:effect|impact|influence)s?',
    word: 'have',
    sense: HAVE_EFFECT,
  },
  {
    token: 'have|has|had',
    after: /\b(?:what|which|the) (?:\w+ )?(?:effect|impact|influence)s? (?:[\w’']+ ){1,5}$/i,
    before: 'on',
    word: 'have',
    sense: HAVE_EFFECT,
  },
  // “Have the manual written” lets others write it.
  {
    token: 'have|has|had|having',
    before:
      /^ (?:it|them|(?:the|my|your|his|her|our|their) \w+) (?:[a-z]+ed|written|cut|made|done|taken|built|brought|sent)(?=[.,!?]|$| (?:by|for|at|before|today|tomorrow|every|again)\b)/,
    word: 'have',
    sense: sense('v', '让（人做）', 'to let others do it'),
  },
  {
    token: 'have|has|had|having',
    before:
      /^ (?!no |time|money|plans|enough|a (?:table|meeting|reservation))[^.,!?;]*\bfor (?:breakfast|lunch|dinner|dessert)\b/,
    word: 'have',
    sense: sense('v', '吃；喝', 'to eat or drink'),
  },
  {
    token: 'ha(?:ve|s)',
    after: /(?:^|[.?!“"] ?|\bhow long )$/i,
    before:
      '(?:you|he|she|it|they|we|I|anyone|the …) (?:ever |already |just )?(?:been|seen|done|eaten|tried|had|gone|lived|…ed)',
    word: 'have',
    sense: sense('part', '助动词（构成完成时）', '(makes the perfect tense)'),
  },
  // “Had she known, she would have come”: no question.
  {
    token: 'had',
    after: /(?:^|[.?!;“"\n] ?)$/,
    before:
      /^ (?:I|you|he|she|it|we|they|(?:the|my|your|his|her|our|their) \w+) (?:not )?[^.?!]*\b(?:would|could|might)\b[^.?!]*(?:[.!]|$)/,
    word: 'have',
    sense: sense('part', '（had 放在句首）要是（当时）', '(had first) if it had been so'),
  },
  {
    token: 'ha(?:ve|s|d)',
    before: 'never|not|just|already|ever|always|been|seen|done|gone|taken|made|become',
    word: 'have',
    sense: sense('part', '助动词（构成完成时）', '(makes the perfect tense)'),
  },
  {
    token: 'must',
    before:
      'be (?:tired|hungry|thirsty|joking|kidding|wrong|right|sick|happy|proud|cold|lost|crazy|busy|there|here|home|some…|an?|the|your|his|her|my|difficult|hard|expensive|nice|rich|new|very|so)|mean|serve an? (?:… )?purpose|have (?:been|gone|seen|done|left|lost|…ed)',
    sense: sense('v', '一定（是）', 'surely'),
  },
  // “Why it should be so is a mystery” gives no advice.
  {
    token: 'should',
    after: /\bwhy (?:\w+ ){1,4}$/i,
    before: /^ [^.?!,]*\b(?:is|was|remains) [^.?!,]*\b(?:clear|unclear|unknown|uncertain|mystery|puzzle)\b/,
    sense: sense('v', '（why … should）竟然会', '(why … should) does, though nobody would expect it'),
  },
  {
    token: 'supposed',
    after: '(?:might|may|can) be',
    word: 'suppose',
    sense: sense('v', '认为；以为', 'thought'),
  },
];
