/*
 * Collects cases where a common verb, or the small word that goes with it, takes its meaning from
 * the phrase around it. An entry pairs a token with patterns for the surrounding text, and gives a
 * headword plus a Chinese and an English gloss. The pattern names are seen from the token:
 * `before` is anchored with ^ and describes what follows the token, `after` is anchored with $ and
 * describes what leads up to it. A phrase that can be split, such as "put it off", has one entry
 * for the verb and one for the small word, so keep the two halves in step when you change either.
 */
import { type Homograph, sense } from '../homograph';

/**
 * Both ends are anchored, so "become" and "comer" do not match. The two entries that use it are
 * told apart by what follows "to": "came to an end" leaves " to an end" and means to end, while
 * "came to realize" leaves " to realize" and means to begin slowly. The second list names its
 * verbs one by one because "came to" plus a verb often means plain movement: "came to visit"
 * matches neither entry. None of these shared patterns has the g flag, so no match position is
 * carried from one entry to the next.
 */
const COME = /^c(?:ome|omes|ame|oming)$/i;
const GET = /^g(?:et|ets|ot|otten|etting)$/i;
/**
 * "Went" shares no letters with the other forms at its start, so it is an alternative of its own,
 * with its own place inside the anchors. After these forms, " on" counts as continuing when an
 * -ing word or "without" comes next: "went on talking" matches, "went on a trip" does not.
 * "Evening" and "morning" are shut out by name because they end in -ing without being verbs. The
 * other use needs an adjective from a fixed list, as in "went quiet", and keeps the headword "go"
 * instead of "go on".
 */
const GO = /^(?:go(?:es|ing|ne)?|went)$/i;
/**
 * The past form "held" changes the vowel, so it is spelled out beside the regular endings. The
 * phrase may have its object in the middle, but just one short word from the list: "held it
 * against him" leaves " it against" and matches, as does "hold nothing against her". "Held his
 * hand against the wall" does not, because "his hand" is not in that list. Widening the list to
 * any noun would turn such physical uses into blame.
 */
const HOLD = /^h(?:old|olds|eld|olding)$/i;
/**
 * Serves four meanings, and the noun after the verb decides between them. Small optional words are
 * listed, so "made some room" clears space while "made the room" matches nothing. For sounds, one
 * free word may stand before the noun: "made a loud noise" fits as "a", "loud", "noise", but "made
 * a very loud noise" has two and fails. "Made a lot of noise" first tries "a" alone, fails at
 * "of", and then succeeds with the longer alternative "a lot of".
 */
const MAKE = /^ma(?:ke|kes|de|king)$/i;
/**
 * The past form is "put" itself, so three spellings are enough. The lookaheads separate delaying
 * from moving: "put off the meeting" matches but "put off the light" does not, and "put it off
 * until Friday" matches but "put it off the table" does not, because with a pronoun in the middle,
 * " the" after "off" is refused. The entries for 'off' and 'down' look back at the same verb
 * through `after`: in "put it off", the text ahead of "off" ends in "put it ", which is what that
 * pattern expects.
 */
const PUT = /^put(?:s|ting)?$/i;
/**
 * The object picks the meaning in eight entries, so each one lists its nouns closely. Tests and
 * lessons need one or two listed words in front: "took an English test" uses up "an" and
 * "English", while "took a long test" fails at "long". "Took its place" means replacing unless "
 * at" follows, which keeps out "took its place at the table". The photo entry here handles the
 * bare plural, as in "take photos"; "take a photo", with a small word in between, is handled in
 * verbs.ts, so a change to the gloss belongs in both places.
 */
const TAKE = /^t(?:ake|akes|ook|aken|aking)$/i;

/** Verbs that mean something else together with certain words: one takes a test and carries nothing away. */
export const VERB_PHRASES: Homograph[] = [
  {
    token: COME,
    before: /^ to an end\b/,
    word: 'come',
    sense: sense('v', '（come to an end）结束', '(come to an end) to end'),
  },
  {
    token: COME,
    before: /^ to (?:seem|hear their|see these|realize|believe|understand|like|love|expect|depend)\b/,
    word: 'come',
    sense: sense('v', '（come to + 动词）渐渐', '(come to + verb) to begin slowly'),
  },
  {
    token: GET,
    before: /^ rid of\b/,
    word: 'get',
    sense: sense('v', '（get rid of）处理掉；摆脱', '(get rid of) to throw away'),
  },
  {
    token: 'get',
    after: /\bcom(?:e|ing) to $/i,
    before: /^ (?:me|you|him|her|us|them)\b/,
    word: 'get',
    sense: sense('v', '接（人）', 'to fetch'),
  },
  {
    token: GO,
    before: /^ on (?:(?!Monday|evening|morning)[a-z]{2,}ing\b|without\b)/,
    word: 'go on',
    sense: sense('v', '（go on）继续', '(go on) to continue'),
  },
  {
    token: GO,
    before: /^ (?:dark|bad|wrong|quiet|silent|crazy|blind|red|white|gray)\b/,
    word: 'go',
    sense: sense('v', '变（得）', 'to become'),
  },
  {
    token: HOLD,
    before: /^ (?:(?:it|that|this|nothing|anything) )?against\b/,
    word: 'hold',
    sense: sense('v', '（hold against）因……责怪', '(hold against) to blame for'),
  },
  {
    token: MAKE,
    before: /^ (?:some |more |no )?room\b/,
    word: 'make',
    sense: sense('v', '腾出（地方）', 'to clear (space)'),
  },
  {
    token: MAKE,
    before: /^ up (?:my|your|his|her|its|our|their) minds?\b/,
    word: 'make',
    sense: sense('v', '（make up one’s mind）下决心', '(make up one’s mind) to decide'),
  },
  {
    token: MAKE,
    before: /^ (?:(?:little|no|more|much|perfect|any|good) )?sense\b/,
    word: 'make',
    sense: sense('v', '（make sense）有道理', '(make sense) to be reasonable'),
  },
  {
    token: MAKE,
    before:
      /^ (?:an?|any|no|some|too much|so much|a lot of|much|the same) (?:\w+ )?(?:sound|noise|trill|call that)\b/,
    word: 'make',
    sense: sense('v', '发出（声音）', 'to produce (a sound)'),
  },
  {
    token: PUT,
    before: /^ (?:off\b(?! the (?:light|radio))|(?:it|them|this|that) off\b(?! the\b))/,
    word: 'put off',
    sense: sense('v', '（put off）推迟', '(put off) to do later'),
  },
  {
    token: 'off',
    after: /\bput(?:s|ting)? (?:(?:it|them|this|that) )?$/i,
    word: 'off',
    sense: sense('adv', '（put off）推迟', '(put off) later'),
  },
  {
    token: PUT,
    before: /^ down to\b/,
    word: 'put',
    sense: sense('v', '（put down to）归因于', '(put down to) to explain by'),
  },
  {
    token: 'down',
    after: /\bput $/i,
    before: /^ to\b/,
    word: 'down',
    sense: sense('adv', '（put down to）归因于', '(put down to) explained by'),
  },
  {
    token: PUT,
    before: /^ an end to\b/,
    word: 'put',
    sense: sense('v', '（put an end to）结束', '(put an end to) to stop'),
  },
  {
    token: TAKE,
    before: /^ (?:the place of|(?:its|his|her|their|my) place)\b(?! at)/,
    word: 'take',
    sense: sense('v', '（take the place of）代替', '(take the place of) to replace'),
  },
  {
    token: TAKE,
    before: /^ (?:(?:an?|the|some|your|my|his|her|evening|English|driving) ){1,2}(?:tests?|exams?)\b/,
    word: 'take',
    sense: sense('v', '参加（考试）', 'to do (a test)'),
  },
  {
    token: TAKE,
    before:
      /^ (?:(?:an?|some|evening|English|driving|piano|dance) ){1,2}(?:class|classes|lessons?|courses?)\b/,
    word: 'take',
    sense: sense('v', '上（课）', 'to have (lessons)'),
  },
  {
    token: TAKE,
    before: /^ (?:(?:good|better|great|more) )?care\b/,
    word: 'take',
    sense: sense('v', '（take care）照顾；当心', '(take care) to look after; to be careful'),
  },
  {
    token: TAKE,
    before: /^ (?:(?:the|a|their|your|my|his|her) )(?:phone )?calls?\b/,
    word: 'take',
    sense: sense('v', '接（电话）', 'to answer (a call)'),
  },
  {
    token: TAKE,
    before: /^ (?:a|another) (?:\w+ )?sip\b/,
    word: 'take',
    sense: sense('v', '喝（一口）', 'to drink (a little)'),
  },
  {
    token: TAKE,
    before: /^ (?:photos|pictures|selfies)\b/,
    word: 'take',
    sense: sense('v', '拍（照）', 'to make (a photo)'),
  },
  {
    token: TAKE,
    before: /^ (?:milk|sugar) (?:in|with)\b/,
    word: 'take',
    sense: sense('v', '加（糖、奶）', 'to have (sugar or milk) in a drink'),
  },
  {
    token: /^dr(?:aw|aws|ew|awn|awing)$/i,
    before: /^ on (?!(?:the|a|my|your|his|her) (?:wall|paper|board|table|window|card)|paper)/,
    word: 'draw',
    sense: sense('v', '（draw on）利用', '(draw on) to use'),
  },
  {
    token: /^pass(?:es|ed|ing)?$/i,
    before: /^ (?:(?:it|them|this|that|most of them) )?(?:on(?! (?:the|a|my|your) )|from hand to hand)\b/,
    word: 'pass',
    sense: sense('v', '传（下去）；转交', 'to give to the next one'),
  },
  {
    token: 'on',
    after: /\bpass(?:es|ed|ing)? (?:(?:it|them|this|that|most of them) )?$/i,
    before: /^(?! (?:the|a|my|your) )/,
    word: 'on',
    sense: sense('adv', '（pass on）传下去', '(pass on) to the next one'),
  },
  {
    token: /^pa(?:y|ys|id|ying)$/i,
    before: /^ (?:(?:more|no|close|little|any|much) )?attention\b/,
    word: 'pay',
    sense: sense('v', '（pay attention）注意', '(pay attention) to listen or look with care'),
  },
  {
    token: /^serv(?:e|es|ed|ing)$/i,
    before: /^ (?:an?|the|no|this|that|its) (?:\w+ )?purpose\b/,
    word: 'serve',
    sense: sense('v', '起（作用）；达到（目的）', 'to be of use'),
  },
  {
    token: /^set(?:s|ting)?$/i,
    before: /^ (?:(?:it|them|him|her|us|me|you) )?free\b/,
    word: 'set',
    sense: sense('v', '（set free）放走', '(set free) to let go'),
  },
  {
    token: /^(?:find|finds|found|finding)$/i,
    before:
      /^ (?:it (?:\w+ )?(?:easy|hard|difficult|interesting|odd|strange|useful|funny|boring|important|impossible)|odd\b|the (?:\w+ ){1,3}(?:louder|tiring|boring|interesting|funny|too)\b|that (?:I|you|he|she|it|we|they|people|the|most|nobody|everybody)\b)/,
    word: 'find',
    sense: sense('v', '发现；觉得', 'to notice; to think'),
  },
  {
    token: 'over',
    after: /\btimes $/i,
    before: /^(?:[.,:;!?”]|$)/,
    word: 'over',
    sense: sense('adv', '（times over）……遍', '(times over) again and again'),
  },
  {
    token: 'over',
    after: /\b(?:hand(?:ed|ing) (?:(?:it|them) )?|hand (?:it|them) )$/i,
    word: 'over',
    sense: sense('adv', '（hand over）交出', '(hand over) to somebody else'),
  },
  {
    token: 'on',
    after: /\bfrom now $/i,
    word: 'on',
    sense: sense('adv', '（from now on）以后', '(from now on) after this'),
  },
  {
    token: 'out',
    after: /\b(?:leave|leaves|leaving|left) (?:it|them|him|her|this|that|me|us) $/i,
    word: 'out',
    sense: sense('adv', '（leave out）去掉；不算', '(leave out) not among the others'),
  },
  {
    token: 'by',
    before: /^ (?:myself|yourself|himself|herself|itself|ourselves|yourselves|themselves)\b/,
    word: 'by',
    sense: sense('prep', '（by oneself）独自；靠自己', '(by oneself) alone'),
  },
  {
    token: 'away',
    after: /\b(?:throw|throws|threw|thrown|throwing) (?:(?:\w+ ){0,3})$/i,
    word: 'away',
    sense: sense('adv', '（throw away）掉', '(throw away) into the garbage'),
  },
  {
    token: 'away',
    after: /\bput (?:(?:it|them|your \w+) )?$/i,
    word: 'away',
    sense: sense('adv', '（put away）收起来', '(put away) to its place'),
  },
  {
    token: 'to',
    after: /\b(?:close|closer|closest|next|near|nearer) $/i,
    before: /^ (?:an?|the|my|your|his|her|our|their|it|them|me|you|him|us)\b/,
    word: 'to',
    sense: sense('prep', '（close to、next to）离……（近）', '(close to, next to) at'),
  },
  {
    token: 'gone',
    after: /\b(?:is|are|was|were|be) $/i,
    before: /^(?:[.,!?]| as soon\b| now\b|$)/,
    word: 'gone',
    sense: sense('adj', '不见了；没有了', 'no longer there'),
  },
  {
    token: 'over',
    after: /\b(?:hesitat|argu|quarrel|worr|fight|cr)(?:e|es|ed|ing|s|y|ies|ied)? $/i,
    word: 'over',
    sense: sense('prep', '因为；对于', 'because of'),
  },
  {
    token: 'get',
    after: /\bI (?:don['’]t )?$/,
    before: /^ it(?:[.,!?”]|$)/,
    word: 'get',
    sense: sense('v', '明白', 'to understand'),
  },
  {
    token: /^r[au]n(?:s|ning)?$/i,
    before: /^ (?:the )?(?:words|letters|sounds) together\b/,
    word: 'run',
    sense: sense('v', '（run together）连在一起', '(run together) to join'),
  },
  {
    token: /^stud(?:y|ies|ied|ying)$/i,
    after: /\b(?:researchers|scientists|economists|biologists)(?: who)? $/i,
    word: 'study',
    sense: sense('v', '研究', 'to find out about'),
  },
  {
    token: 'fall',
    after: /\b(?:to|rise and|will|may|can|they|trees|leaves|prices) $/i,
    before: /^(?! (?:is|in the|starts|semester)\b)/,
    word: 'fall',
    sense: sense('v', '落下；跌倒；下降', 'to go down'),
  },
  {
    // A note tells how the verb is used.
    token: 'mind',
    before: /^ (?:后面|是“介意”)/,
    word: 'mind',
    sense: sense('v', '介意', 'to dislike'),
  },
];
