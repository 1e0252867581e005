import { ENDS, type Homograph, sense } from './homograph';

/** Das Licht ist an. */
const BE =
  /(?:(?:^|\s)(?:ist|sind|war|waren) (?:noch |schon |jetzt |heute |immer )*|^(?:Ist|Sind) [^.,!?]* )$/;

/** “Zu klein” and “zu meinen Eltern” end like verbs. */
const BEFORE_INFINITIVE =
  /^ (?!(?:klein|schön|dünn|grün|braun|fein|selten|offen|trocken|[mdsk]?einen|ihren|ihnen|unseren|euren|den|vielen|allen|diesen|jeden)(?!\p{L}))\p{Ll}+(?:en|ern|eln|tun|sein)(?!\p{L})/u;

export const GERMAN_HOMOGRAPHS: Homograph[] = [
  {
    token: 'weiß',
    after: /\b(?:ist|sind|war|waren|ganz) $/i,
    word: 'weiß',
    sense: sense('adj', '白色的', 'white'),
  },
  {
    token: 'morgen',
    after: /\b(?:am|jeden|diesen|der|den) $/i,
    word: 'Morgen',
    sense: sense('n', '早上', 'morning'),
  },
  {
    token: 'geht',
    // “Es geht los” and “es geht um” ask nobody how he is.
    before: /^ es\b(?! (?:los|um)\b)/,
    after: /(?<!\b(?:worum|darum) )$/i,
    word: 'gehen',
    sense: sense('v', '（情况、身体）怎么样', 'to be (well or not)'),
  },
  { token: 'an', after: BE, before: ENDS, word: 'an', sense: sense('adv', '开着', 'on') },
  {
    token: 'aus',
    after: BE,
    before: ENDS,
    word: 'aus',
    sense: sense('adv', '关着；结束了', 'off; over'),
  },
  { token: 'zu', after: BE, before: ENDS, word: 'zu', sense: sense('adv', '关着', 'closed') },
  {
    token: 'an',
    before:
      /^ (?:de[mnr]|die|das|(?:[mdsk]?ein|ihr|unser)\p{L}*|[mds]ich|ihn|sie|uns|euch|\p{Lu}\p{L}+)(?!\p{L})/u,
    word: 'an',
    sense: sense('prep', '在……边上；（denken an）想着', 'at; on; (denken an) of'),
  },
  {
    token: /^heißen?$/,
    after: /(?:^|\s)(?:eine[nmr]?|de[nmr]|die|diese[nmr]?|etwas|viel) $/i,
    word: 'heiß',
  },
  { token: 'lange', before: /^ (?!Sie )\p{Lu}/u, word: 'lang' },
  { token: 'gehört', after: /(?:^|\s)ha[bst]\p{L}*(?: [^.,!?]*)? $/iu, word: 'hören' },
  { token: 'zu', before: /^ Fuß/, word: 'zu', sense: sense('prep', '（zu Fuß）步行', '(zu Fuß) on foot') },
  { token: 'sein', before: /^ \p{Lu}/u, word: 'sein', sense: sense('det', '他的', 'his') },
  { token: /^tu[nt]$/i, before: /^[^.!?]* weh\b/, word: 'wehtun', sense: sense('v', '疼', 'to hurt') },
  { token: 'morgen', after: /\bguten $/i, word: 'Morgen', sense: sense('n', '早上', 'morning') },
  {
    token: 'auf',
    after: /(?:^|\s)wart\p{L}* (?:[^.,!?]* )?$/iu,
    before: /^ \p{L}/u,
    word: 'auf',
    sense: sense('prep', '（warten auf）等……', '(warten auf) for'),
  },
  {
    token: 'auf',
    after: /(?:^|\s)freu\p{L}* (?:[^.,!?]* )?$/iu,
    before: /^ \p{L}/u,
    word: 'auf',
    sense: sense('prep', '（sich freuen auf）期待……', '(sich freuen auf) to'),
  },
  {
    token: 'zu',
    before: BEFORE_INFINITIVE,
    word: 'zu',
    sense: sense('part', '（放在动词前）', 'goes before a verb'),
  },
  {
    token: /^ihre[nmrs]?$/,
    word: 'ihr',
    sense: sense('det', '她的；他们的', 'her; their'),
  },
];
