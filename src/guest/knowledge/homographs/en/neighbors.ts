/** After “to” these words tell where to; any other word is a verb, unless it ends like a noun: “to visitors”. */
export const VERB_AFTER_TO = new RegExp(
  `^ (?!(?:${[
    'the|an?|me|mine|you|him|her|it|us|them|my|your|his|its|our|their|th(?!(?:ink|ank)\\b)[aeio]\\w+|one|oneself|wh\\w+|how|such|new',
    '(?:some|any|every|no)(?:one|body|thing|where|day)?|all|both|each|either|many|most|more|few|several|certain|various|different|(?:an)?other',
    'two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|\\w+teen|\\w+ty|midnight|noon',
    'work|school|class|college|university|church|hospital|town|bed|home|room|breakfast|lunch|dinner|people|music',
    'mom|dad|coffee|tea|milk|gate|platform|night|evening|tomorrow',
    'paragraph|noise|glass|scenery|paper|salt|house|chance|almost|[a-z]+[^su]s|[a-z]*[aeiouy][a-z]*ing',
  ].join('|')})\\b)[a-z]`,
);

/** Who sleeps in sleeps late; “the bed I sleep in” is only a bed. */
const SLEEPER =
  "(?:^|[^a-z' ] ?|\\b(?:\\w+days?|weekends?|mornings?|when|if|because|and|so|then|today|tomorrow) )(?:i|we|you|they|he|she|let me)(?:'ll)?(?: (?:always|usually|often|sometimes|never|just|can|could|will|(?:want|like|love)s? to))* ";

export const SLEEPS_LATE = {
  verb: new RegExp(`${SLEEPER}$`, 'i'),
  end: new RegExp(`${SLEEPER}(?:sleeps?|slept) $`, 'i'),
};
