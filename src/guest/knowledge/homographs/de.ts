/*
 * Tells apart German words that are written alike, or that change their sense in fixed phrases, by
 * what stands beside them. The patterns at the top are built once, when the module loads, and the
 * table shares them. A regex in after has to reach the token with $, and one in before starts with
 * ^, so both spell out the space next to the token; the plain strings leave it out. When the token
 * is an inflected form, word leads to the entry it belongs to. A rule may give word without a
 * sense.
 */
import { ENDS, type Homograph, sense } from './homograph';

/**
 * Three rules for “geht” use this: a person after “es” (“Geht es dir gut?”), “wie” in front, or a
 * person in front (“Mir geht es gut”). They have to stay above the rules with WORKS, because “Wie
 * geht es dir?” fits the first of those too: “es” follows, and neither “los” nor “um” comes next.
 */
const WELL = sense('v', '（情况、身体）怎么样', 'to be (well or not)');
/**
 * Used when “es” follows “geht”, and when “es” or “das” stands in front. In the second case
 * nothing but words like “nicht” or “heute” may come before the end of the clause. So “Das geht
 * nicht.” fits, while “Das geht dich nichts an” does not, because “dich” is not in that list.
 */
const WORKS = sense('v', '行；可以', 'to be possible; to be all right');

/** Das Licht ist an. */
const BE =
  /(?:(?:^|\s)(?:ist|sind|war|waren) (?:noch |schon |jetzt |heute |immer )*|^(?:Ist|Sind) [^.,!?]* )$/;

/** “Zu klein” and “zu meinen Eltern” end like verbs. */
const BEFORE_INFINITIVE =
  /^ (?!(?:klein|schön|dünn|grün|braun|fein|selten|offen|trocken|[mdsk]?einen|ihren|ihnen|unseren|euren|den|vielen|allen|diesen|jeden)(?!\p{L}))\p{Ll}+(?:en|ern|eln|tun|sein)(?!\p{L})/u;

/** A word at the end of its clause, which tells what the verb before it is for. */
const atTheEnd = (word: string) =>
  new RegExp(`^ (?:[^.,!?;]* )?(?:${word})(?=\\s*(?:[.,!?;]|$| (?:und|oder|aber) ))`, 'u');

/** What has been done to something; “aufgehen” and “gewinnen” only look like it. */
const PARTICIPLE =
  '\\p{Ll}*ge(?!(?:ben|hen|hören|fallen|winnen|schehen|nießen|ssen)(?!\\p{L}))\\p{Ll}+(?:t|en)|\\p{Ll}+iert|(?:be|ver|er|ent)\\p{Ll}+t|verboten';

/** These verbs say where somebody went or what became of him: Ich bin nach Hause gegangen. */
const MOVED =
  '\\p{Ll}*ge(?:gangen|kommen|fahren|flogen|laufen|reist|stiegen|fallen|schwommen|landet)|geblieben|gewesen|geworden|gestorben|passiert|aufgestanden|aufgewacht|eingeschlafen|(?:um|ein|aus)gezogen';

/**
 * Source text and not a RegExp, because atTheEnd builds it into a larger pattern. The lookahead
 * bars whole words that merely end like verbs: “Es wird offen.” does not fit, but “zusammenkommen”
 * does, since a letter follows “zusammen”. Nouns stay out because the letters must be small.
 * Participles such as “gefunden” fit as well, so the passive rule, which uses PARTICIPLE, has to
 * stand above the one for “will”. “Es wird regnen.” passes by the passive rule and is caught here.
 */
const INFINITIVE =
  '(?!(?:sieben|morgen|gestern|zusammen|oben|unten|offen|trocken|selten|eben)(?!\\p{L}))\\p{Ll}+(?:en|ern|eln|tun|sein)';

/**
 * Shared by “halb”, “vor” and “nach”. The hour must be spelled out, so “halb 9” does not fit. The
 * last lookahead keeps longer numbers away: in “dreißig” a letter follows “drei”, and in
 * “neunzehn” one follows “neun”. “Viertel vor drei” fits because “ drei” stands behind “vor” and
 * “Viertel” in front. There is no g flag, so one rule’s test leaves no position behind for the
 * next.
 */
const HOUR = /^ (?:eins|zwei|drei|vier|fünf|sechs|sieben|acht|neun|zehn|elf|zwölf)(?!\p{L})/u;
/**
 * Three rules for “sein” share this, one for each place of the participle: right behind the verb
 * (“Er ist gekommen”), at the end of the clause (“Er ist nach Hause gegangen”), or in front of it
 * (“weil er nach Hause gegangen ist”). All three take their participles from MOVED, so a verb
 * added there counts in each place. The tokens are present forms; “war” is not among them.
 */
const PAST = sense('part', '助动词（构成过去时）', '(makes the past tense)');
/**
 * The inflected forms, as in “ein gebrauchtes Auto”, need no neighbours. Bare “gebraucht” is also
 * the participle of “brauchen”, so it counts as an adjective only when a comma stands in front and
 * a comma or the end of the text follows, as in “Fahrrad, gebraucht, …”. “Ich habe es gebraucht”
 * therefore does not fit.
 */
const USED = sense('adj', '二手的', 'used');
/**
 * Needs “Frage” or “Fragen” near a form of “stellen”, on either side, since the verb alone says
 * where something is put. “Sie stellt dem Lehrer eine Frage” finds the noun further on in the same
 * clause; a comma or full stop in between ends the search. “Fragen stellen” and “eine Frage
 * gestellt” are found by the rule that looks in front.
 */
const ASK = sense('v', '提（问题）', 'to ask (a question)');
/**
 * “Meint”, “meinst” and “gemeint” can be nothing but the verb and need no neighbours. “Meine” may
 * also be “my”, so “ich” must stand right in front and must itself open the text or follow a
 * punctuation mark and a space. “Ich meine, das stimmt” fits; “ob ich meine Tasche finde” does
 * not, because “ob” comes before “ich”.
 */
const MEAN = sense('v', '认为；意思是', 'to think; to mean');
/**
 * Goes with both “von” and “vom”, because the verb decides and not the article. The verb may come
 * earlier in the clause (“Wir sprechen vom Wetter”) or close it (“Sie hat von dir erzählt.”). The
 * two rules list different forms: the stems with changed vowels serve the first, and participles
 * such as “gesprochen” stand in the second.
 */
const ABOUT = sense('prep', '（sprechen von）谈到；关于', '(sprechen von) about');
/**
 * For “um” with “sich kümmern” and “sich bewerben”, where the preposition has no meaning of its
 * own. “Ich kümmere mich um die Katze” has the verb in front; “Er hat sich um die Stelle
 * beworben.” has it at the end. “Bewerben” changes its vowel, so “bewerb”, “bewirb” and “bewarb”
 * are listed one by one.
 */
const TO_VERB = sense('prep', '（连着动词，不翻译）', '(belongs to the verb)');
/**
 * Both halves of the split verb lead here: “kommt” when “darauf an” follows, with “ganz” allowed
 * in between, and “an” when “darauf” stands in front and ENDS fits behind. Both rules name “darauf
 * ankommen”, so a reader who asks about either word of “Es kommt darauf an.” gets the same answer.
 * Change the two together.
 */
const DEPENDS = sense('v', '（es kommt darauf an）看情况', '(es kommt darauf an) it depends');
/**
 * Both rules want a comma in front. The first is sure once a pronoun follows: “der Mann, den ich
 * kenne”. The second wants a capitalized word before the comma and a clause that closes like a
 * verb: “Das ist die Frau, die hier arbeitet.” fits, as “arbeitet” ends in t before the full stop.
 * “…, die kleine Katze schläft.” does not, because an adjective in -e before a noun marks a plain
 * article. Whatever the form, the word is “der”.
 */
const WHO = sense('pron', '……的（人、东西）', 'who; which');
/**
 * “Ihr” is “to her” after verbs like “geben” and “helfen” or after “mit” and “von”, unless a
 * capital follows: “Ich helfe ihr.” fits. The second rule has a helping verb earlier in the clause
 * and needs a sign that no noun belongs to “ihr”, such as an article: “Ich habe ihr das Buch
 * gegeben” fits, “Er hat ihr Buch” does not.
 */
const TO_HER = sense('pron', '（给）她', '(to) her');
/**
 * Goes with a judgement, which may stand on either side of “für”: “zu schwer für Kinder”, “für
 * mich sehr wichtig”, “gut für dich”. After “zu” and a small word it does not matter who follows.
 * The other two rules need a pronoun, and their lists of adjectives differ: “teuer” is in one,
 * “gut” and “schlecht” are in the other.
 */
const FOR_SOMEBODY = sense('prep', '对……来说', 'as far as somebody is concerned');

/**
 * Narrow rules go above wide ones for the same token, because their patterns overlap. “Ich komme
 * zum Essen” fits both rules for “zum”, and the one that looks for a verb of coming has to win.
 * “An dem Kurs teilnehmen” also fits the general “an”, since “dem” follows. “Das hat mir gehört”
 * fits both “gehören” and “hören”; the first stands higher because “mir” right in front decides
 * it, while “Ich habe das gehört” is left to the second. Before moving a rule, look at the others
 * with its token.
 */
export const HOMOGRAPHS: Homograph[] = [
  { token: 'weiß', after: 'ist|sind|war|waren|ganz', sense: sense('adj', '白色的', 'white') },
  {
    token: 'morgen',
    after: 'am|jeden|diesen|der|den|heute|gestern|…tag|Mittwoch|guten',
    word: 'Morgen',
    sense: sense('n', '早上', 'morning'),
  },

  // Who comes is told later: Es kommt gleich jemand.
  {
    token: 'es',
    after: /(?:^|[.!?:„] ?)$/,
    before: /^ \p{Ll}+ (?:\p{Ll}+ )?(?:niemand|jemand|viele|einige|(?:nichts|etwas) \p{Ll}+)(?!\p{L})/u,
    sense: sense('pron', '（占句首的位置，不翻译）', '(stands for what is told later)'),
  },
  {
    token: 'geht',
    before: 'es (?:dir|euch|ihm|ihr|ihnen|uns|de[mnr]|(?:[mds]ein|ihr|unser)e[mnr]?)',
    word: 'gehen',
    sense: WELL,
  },
  { token: 'geht', after: 'wie', before: 'es', word: 'gehen', sense: WELL },
  { token: 'geht', after: 'mir|dir|ihm|ihr|ihnen|uns|euch', before: 'es', word: 'gehen', sense: WELL },
  // “Es geht los” and “es geht um” speak of something else.
  {
    token: 'geht',
    after: /(?<!\b(?:worum|darum) )$/i,
    before: /^ es\b(?! (?:los|um)\b)/,
    word: 'gehen',
    sense: WORKS,
  },
  {
    token: 'geht',
    after: 'es|das',
    before: /^(?: (?:nicht|auch|heute|morgen|schon))*\s*(?:[.,!?]|$)/,
    word: 'gehen',
    sense: WORKS,
  },
  { token: 'an', after: BE, before: ENDS, sense: sense('adv', '开着', 'on') },
  {
    token: /^a[nm]$/,
    before: atTheEnd('teil|teil(?:zu|ge)?n[aeo]hm\\p{Ll}*'),
    word: 'an',
    sense: sense('prep', '（teilnehmen an）参加……', '(teilnehmen an) in'),
  },
  {
    token: 'an',
    before:
      /^ (?:de[mnr]|die|das|(?:[mdsk]?ein|ihr|unser)\p{L}*|[mds]ich|ihn|sie|uns|euch|\p{Lu}\p{L}+)(?!\p{L})/u,
    sense: sense('prep', '在……边上；（denken an）想着', 'at; on; (denken an) of'),
  },
  {
    token: 'am',
    before: 'Ende|Anfang',
    word: 'an',
    sense: sense('prep', '在（结尾、开头）', 'at (the end, the beginning)'),
  },
  { token: 'an', after: 'darauf', before: ENDS, word: 'darauf ankommen', sense: DEPENDS },
  { token: 'aus', after: BE, before: ENDS, sense: sense('adv', '关着；结束了', 'off; over') },
  {
    token: 'aus',
    before: 'de[mnr]|(?:[mds]ein|ihr|unser)e[mr]',
    sense: sense('prep', '从……（里、出来）；来自', 'out of; from'),
  },
  { token: 'zu', after: BE, before: ENDS, sense: sense('adv', '关着', 'closed') },
  { token: 'zu', before: /^ Fuß/, sense: sense('prep', '（zu Fuß）步行', '(zu Fuß) on foot') },
  { token: 'zu', before: BEFORE_INFINITIVE, sense: sense('part', '（放在动词前）', 'goes before a verb') },
  { token: /^heißen?$/, after: 'eine[nmr]?|de[nmr]|die|diese[nmr]?|etwas|viel', word: 'heiß' },
  // A lesson shows what nobody says: “Die Suppe ist heiße.”
  { token: /^heißen?$/, after: 'Suppe ist', word: 'heiß', sense: sense('adj', '热；烫', 'hot') },
  { token: 'lange', before: /^ (?!Sie )\p{Lu}/u, word: 'lang' },
  { token: 'lange', after: 'wie', sense: sense('adv', '（wie lange）多久', '(wie lange) how long') },
  { token: 'gehört', after: /\b(?:mir|dir|ihm|uns|\p{Ll}+em \p{Lu}\p{Ll}+) $/u, word: 'gehören' },
  { token: 'gehört', after: /(?:^|\s)ha[bst]\p{L}*(?: [^.,!?]*)? $/iu, word: 'hören' },
  { token: 'sein', before: /^ \p{Lu}/u, sense: sense('det', '他的', 'his') },
  { token: 'tun|tut', before: /^[^.!?]* weh\b/, word: 'wehtun', sense: sense('v', '疼', 'to hurt') },
  {
    token: 'tut|tat',
    before: atTheEnd('leid'),
    word: 'leidtun',
    sense: sense('v', '（es tut mir leid）抱歉', '(es tut mir leid) to be sorry'),
  },
  {
    token: 'auf',
    after: /(?:^|\s)wart\p{L}* (?:[^.,!?]* )?$/iu,
    before: /^ \p{L}/u,
    sense: sense('prep', '（warten auf）等……', '(warten auf) for'),
  },
  {
    token: 'auf',
    after: /(?:^|\s)freu\p{L}* (?:[^.,!?]* )?$/iu,
    before: /^ \p{L}/u,
    sense: sense('prep', '（sich freuen auf）期待……', '(sich freuen auf) to'),
  },
  { token: 'auf', before: /^ Rezept/, sense: sense('prep', '凭', 'on (prescription)') },
  {
    token: 'auf',
    after: /\bantwort\p{L}* (?:[^.,!?]* )?$/iu,
    before: 'die|diese|meine|deine|Ihre|den',
    sense: sense('prep', '（antworten auf）回答……', '(antworten auf) tells what is answered'),
  },
  // Learners put the part too early: Ich stehe auf um acht Uhr.
  { token: 'auf', after: 'stehe', before: /^ um /, word: 'aufstehen' },
  { token: /^ihre[nmrs]?$/, word: 'ihr', sense: sense('det', '她的；他们的', 'her; their') },
  // “Ein Mensch, den man mag” and “der Mann, der dort steht”, but “ja, der Tisch ist frei”.
  {
    token: /^(?:der|die|das|den|dem)$/,
    after: /, $/,
    before: 'man|ich|du|er|sie|wir|ihr',
    word: 'der',
    sense: WHO,
  },
  {
    token: /^(?:der|die|das|den|dem)$/,
    after: /^(?!(?:Ja|Nein|Danke|Gut|Entschuldigung|Oh|Ah),).*\p{Lu}\p{Ll}+, $/u,
    before:
      /^ (?!(?:ist|war|sind|hat|habe|kommt|macht)(?!\p{L})|\p{Ll}+e[nr]? \p{Lu})\p{Ll}[^.,!?]*(?:t|en|ist|war)(?=[,.])/u,
    word: 'der',
    sense: WHO,
  },
  {
    token: 'das',
    before:
      /^ (?:(?!(?:wäre|hätte|würde|habe|machte|sagte|kostete|(?:woll|soll|konn|muss|durf)te) )\p{Ll}+e )?\p{Lu}/u,
    word: 'der',
    sense: sense('det', '这；那（定冠词）', 'the'),
  },
  { token: 'halbe[rsnm]?', word: 'halb', sense: sense('adj', '半（个、公斤、小时）', 'half (a)') },
  {
    token: 'halb',
    before: HOUR,
    sense: sense(
      'num',
      '差半小时到……点（halb neun 是八点半）',
      'half an hour before (halb neun is half past eight)',
    ),
  },
  { token: 'vor', after: 'Angst', sense: sense('prep', '（Angst vor）怕……', '(Angst vor) of') },
  {
    token: 'vor',
    after: 'Viertel|fünf|zehn|zwanzig|Minuten|kurz',
    before: HOUR,
    sense: sense('prep', '（几点）差', 'before (the hour)'),
  },
  {
    token: 'zum',
    after: '(?:komm|geh|lad|lud)…(?: …){0,3}',
    before: '(?:Frühstück|Mittagessen|Abendessen|Essen)',
    word: 'zu',
    sense: sense('prep', '来；去（吃饭）', 'to (a meal)'),
  },
  {
    token: 'zum',
    before: /^ (?:Geburtstag|Frühstück|Mittagessen|Abendessen|Essen|Nachtisch|Abschied)/,
    word: 'zu',
    sense: sense('prep', '（生日、吃饭）的时候', 'for; at'),
  },
  {
    token: 'einfach|einfache',
    before: /^(?:, bitte| oder hin| Fahr(?:t|karte))/,
    word: 'einfach',
    sense: sense('adj', '单程', 'one-way'),
  },
  { token: 'frei', after: /\bEintritt\b[^.]* $/, sense: sense('adj', '免费', 'free of charge') },
  {
    token: 'frei',
    after:
      /(?:\b(?:hab\p{L}*|hat|hast) (?:(?:ich|du|er|sie|wir|ihr) )?(?:heute |morgen |am \p{L}+ )?|\b(?:Mai|\p{L}+tag) ist )$/u,
    sense: sense('adj', '放假；有空', 'free from work'),
  },
  { token: 'gebraucht', after: /, $/, before: /^(?:,|$)/, sense: USED },
  { token: /^gebrauchte[nrs]?$/, word: 'gebraucht', sense: USED },
  {
    token: /^Lieber?$/,
    after: /^\s*$/,
    before: /^ \p{Lu}[\p{L} ]+,/u,
    word: 'lieb',
    sense: sense('adj', '亲爱的', 'dear'),
  },
  { token: /^Liebe$/, before: /^ Grüße/, word: 'lieb', sense: sense('adj', '亲切的', 'kind') },
  {
    token: /^mach(?:en?|s?t|te[nt]?)?$|^gemacht$/i,
    after:
      /(?:^|\s)(?:lauter|leiser|größer|kleiner|wärmer|kälter|heller|dunkler|schneller|kürzer|länger|sauber|kaputt|warm|leer|voll|nass|müde|traurig|glücklich|krank|satt|wach) $/i,
    word: 'machen',
    sense: sense('v', '弄；使……变得', 'to make (louder, clean …)'),
  },
  {
    token: /^mach(?:en?|s?t|te[nt]?)?$/i,
    before:
      /^ (?:[^.,!?]* )?(?:lauter|leiser|größer|kleiner|wärmer|kälter|heller|dunkler|schneller|kürzer|länger|sauber|kaputt|warm|leer|voll|nass|müde|traurig|glücklich|krank|satt|wach)(?=\s*(?:[.,!?]|$))/i,
    word: 'machen',
    sense: sense('v', '弄；使……变得', 'to make (louder, clean …)'),
  },
  {
    token: 'macht',
    before: /^ (?:\S+ ){1,2}Euro\b/,
    word: 'machen',
    sense: sense('v', '一共是（多少钱）', 'to come to (a price)'),
  },
  {
    token: /^mach(?:t|en|te)$/,
    before: atTheEnd('Spaß'),
    word: 'Spaß machen',
    sense: sense('v', '（Spaß machen）好玩；有意思', '(Spaß machen) to be fun'),
  },
  { token: '(?:ge)?stell…', before: /^ [^.,!?]*\bFragen?\b/, word: 'stellen', sense: ASK },
  { token: '(?:ge)?stell…', after: 'Fragen?', word: 'stellen', sense: ASK },
  {
    token: 'um',
    before: atTheEnd('zu \\p{Ll}+n|\\p{Ll}+zu\\p{Ll}+en'),
    sense: sense('conj', '（um … zu）为了', '(um … zu) in order to'),
  },
  {
    token: 'um',
    after: /\b(?:es geht|geht es) (?:\p{Ll}+ )?$/iu,
    sense: sense('prep', '（es geht um）关于', '(es geht um) about'),
  },
  {
    token: 'um',
    before: 'die (?:Ecke|Welt|Stadt)|den (?:See|Tisch|Park|Hals)|das Haus',
    sense: sense('prep', '绕着；围着', 'around'),
  },
  { token: 'um', after: /\b(?:kümmer|bewerb|bewirb|bewarb)\p{L}* (?:[^.,!?]* )?$/iu, sense: TO_VERB },
  { token: 'um', before: atTheEnd('kümmer\\p{Ll}*|gekümmert|bewerben|beworben'), sense: TO_VERB },
  {
    token: 'spät',
    after: 'wie',
    sense: sense('adj', '（Wie spät ist es?）几点', '(Wie spät ist es?) what time'),
  },
  {
    token: 'wird|werden|wurde|wurden',
    before: atTheEnd(PARTICIPLE),
    word: 'werden',
    sense: sense('part', '被', '(makes the passive)'),
  },
  {
    token: 'werde|werden|wirst|wird|werdet',
    before: atTheEnd(INFINITIVE),
    word: 'werden',
    sense: sense('v', '将要；会', 'will'),
  },
  {
    token: 'bin|bist|ist|sind|seid',
    before: new RegExp(`^ (?:${MOVED})(?!\\p{L})`, 'u'),
    word: 'sein',
    sense: PAST,
  },
  { token: 'bin|bist|ist|sind|seid', before: atTheEnd(MOVED), word: 'sein', sense: PAST },
  { token: 'bin|bist|ist|sind|seid', after: new RegExp(`\\s(?:${MOVED}) $`, 'u'), word: 'sein', sense: PAST },
  {
    token: 'ihr',
    after: 'gib…|geben?|gab…|hilf…|helfen?|danken?|schreiben?|zeigen?|sagen?|schenken?|mit|von|bei|zu',
    before: /^(?! \p{Lu})/u,
    word: 'sie',
    sense: TO_HER,
  },
  // “Habt ihr Zeit?” asks several people.
  {
    token: /^ihr$/,
    after: /(?:^|\b(?:ist|war|das|für|ohne) )$/i,
    before: /^ \p{Lu}/u,
    word: 'ihr',
    sense: sense('det', '她的；他们的', 'her; their'),
  },
  // “Habt ihr das?” asks several people.
  {
    token: 'ihr',
    after: /\b(?:habe|hat|haben|will|kann|möchte|soll|muss|darf|wird|werde) (?:[^.,!?]* )?$/iu,
    before:
      /^ (?:ein|eine[nm]?|das|den|die|etwas|alles|nichts|nicht|ge\p{Ll}+(?:t|en)|helfen|sagen|zeigen|geben)(?!\p{L})/u,
    word: 'sie',
    sense: TO_HER,
  },
  { token: /^(?:meint|meinst|gemeint)$/, word: 'meinen', sense: MEAN },
  // “Weil ich meine Mutter besuche” is no opinion.
  { token: 'meine', after: /(?:^|[,.!?:] )ich $/i, word: 'meinen', sense: MEAN },
  { token: 'für', after: /\bzu \p{Ll}+ $/u, sense: FOR_SOMEBODY },
  {
    token: 'für',
    after: /\binteress\p{L}* (?:[^.,!?]* )?$/iu,
    sense: sense('prep', '（sich interessieren für）对……', '(sich interessieren für) in'),
  },
  {
    token: 'für',
    before: /^ (?:heute|morgen|(?:das )?Wochenende|Mittwoch|\p{Lu}\p{Ll}+tag)(?!\p{L})/u,
    sense: sense('prep', '（在某个时间）用的', 'for (a time)'),
  },
  {
    token: 'für',
    before: /^ (?:Samstag|Sonntag|Freitag)(?:abend|morgen|nachmittag)/,
    sense: sense('prep', '（在某个时间）用的', 'for (a time)'),
  },
  {
    token: 'für',
    before: '(?:mich|dich|ihn|sie|uns|euch) (?:(?:sehr|zu|nicht) )?(?:leicht|schwer|wichtig|neu|teuer)',
    sense: FOR_SOMEBODY,
  },
  {
    token: 'für',
    after: 'leicht|schwer|wichtig|neu|gut|schlecht',
    before: 'mich|dich|ihn|sie|uns|euch',
    sense: FOR_SOMEBODY,
  },
  // “In den Bergen” and “in den Städten” are where somebody already is.
  {
    token: 'in',
    before:
      /^ (?:(?:die|das|einen) \p{L}|den (?:\p{Ll}+en )?(?:(?:Kinderg|G)arten|Laden|Norden|Süden|Westen|Osten|Wagen|Hafen|\p{Lu}\p{Ll}*[a-mo-zäöüß])(?!\p{L}))/u,
    sense: sense('prep', '到……里；去', 'into; to'),
  },
  {
    token: 'kurz',
    before: /^ (?!schneiden|halten)(?:\p{L}+ )?\p{Ll}+en\s*(?:[.?!]|$)/u,
    sense: sense('adv', '一下；很快地', 'for a moment'),
  },
  {
    token: 'nach',
    after: 'Viertel|fünf|zehn|zwanzig|Minuten|kurz',
    before: HOUR,
    sense: sense('prep', '（几点）过', 'after (the hour)'),
  },
  {
    token: 'nach',
    after: /\bfrag\w* (?:man )?$/i,
    sense: sense('prep', '（fragen nach）问……', '(fragen nach) tells what you ask for'),
  },
  { token: 'nach', after: 'riech…', sense: sense('prep', '（riechen nach）有……的气味', '(riechen nach) of') },
  {
    token: 'nach',
    before: /^ \+ N \+ riechen/,
    sense: sense('prep', '（riechen nach）有……的气味', '(riechen nach) of'),
  },
  // Kaffee mit Milch.
  {
    token: 'mit',
    after:
      /(?:Zimmer|Wohnung|Haus|Kaffee|Tee|Brot|Brötchen|Salat|Fisch|Fleisch|Hähnchen|Pizza|Nudeln|Reis|Suppe|Teller|Eis|Kuchen|Wasser|Pommes|Glas|Tasse|Flasche|Topf|Tasche) $/i,
    before: /^ \p{Lu}/u,
    sense: sense('prep', '加；带；配', 'with (something in it)'),
  },
  {
    token: 'mit',
    after: /\b(?:beginn|fäng|fang)\p{L}* (?:[^.,!?]* )?$/iu,
    before: /^ \p{L}/u,
    sense: sense('prep', '以……；从……（开始）', 'with (what comes first)'),
  },
  {
    token: 'schön',
    before: 'warm|kühl|ruhig|hell|groß|weich|sauber|frisch',
    sense: sense('adv', '挺；很', 'nice and'),
  },
  {
    token: 'wie',
    after: /(?:^|[.?!,] ?)$/,
    before: 'oft|lange|alt|spät|hoch|groß|weit|lang|teuer|schwer|tief|breit|schnell',
    sense: sense('adv', '多（久、大、远……）', 'how (long, big, far)'),
  },
  {
    token: 'wie',
    before:
      /^ (?:ist|war|lautet) \p{L}+ (?:Name|Vorname|Nachname|Adresse|E-Mail|(?:Telefon|Handy|Zimmer)?nummer|Nummer|Passwort)(?!\p{L})/u,
    sense: sense('adv', '什么', 'what'),
  },
  { token: 'wie viel', before: 'Uhr', sense: sense('phrase', '几（点）', 'what (time)') },
  {
    token: 'immer',
    before: 'geradeaus|weiter|der Straße nach|die Straße entlang',
    sense: sense('adv', '一直', 'all the way, on and on'),
  },
  { token: 'scharf', before: /^ an(?:braten|gebraten)/, sense: sense('adv', '用大火', 'on high heat') },
  { token: 'sieben', after: 'Mehl|Zucker|Kakao', sense: sense('v', '过筛', 'to sift') },
  {
    token: /^(?:zieh\p{Ll}*|zog(?:en)?)$/iu,
    before: /^ [^.,!?]*\bnach \p{Lu}/u,
    word: 'ziehen',
    sense: sense('v', '搬（到……）', 'to move (to a town)'),
  },
  {
    token: 'einem',
    before: /^ (?:gehör|gefäll|gefall|passier|hilf|helf|fehl|schmeck)\p{Ll}+/u,
    word: 'man',
    sense: sense('pron', '一个人；自己（man 的第三格）', 'one; oneself'),
  },
  {
    token: /^Klein$/,
    after: 'Frau|Herrn?',
    word: 'Klein',
    sense: sense('n', '克莱因（姓）', 'Klein (a last name)'),
  },
  {
    token: /^komm(?:e|en|t)$/,
    after: 'wie',
    before: 'ich|man|wir',
    word: 'kommen',
    sense: sense('v', '去；到（某处）', 'to get to'),
  },
  {
    token: /^kommt$/,
    after: 'wohin|Müll',
    before: 'das|der|die|in',
    word: 'kommen',
    sense: sense('v', '（该）放在……', 'to belong somewhere'),
  },
  { token: 'kommt', before: /^ (?:ganz )?darauf an/, word: 'darauf ankommen', sense: DEPENDS },
  {
    token: 'mir',
    after: 'von|mit|bei|zu|hinter|vor|neben',
    word: 'ich',
    sense: sense('pron', '我（介词后面）', 'me'),
  },
  {
    token: 'dir',
    after: 'von|mit|bei|zu|hinter|vor|neben',
    word: 'du',
    sense: sense('pron', '你（介词后面）', 'you'),
  },
  {
    token: /^hab(?:en?|t)$|^hast$|^hat(?:te[nt]?|test)?$/i,
    before:
      /^ (?:(?:ich|du|er|sie|es|wir|ihr|so|großen|große|keinen|keine|schon|noch|immer|jetzt|heute|auch|ein bisschen) )*(?:Hunger|Durst|Angst)(?! gehabt)(?!\p{L})/iu,
    word: 'haben',
    sense: sense('v', '觉得（饿、渴、怕）', 'to be; to feel (hungry, thirsty, afraid)'),
  },
  {
    token: /^hab(?:en?|t)$|^hast$|^hat(?:te[nt]?|test)?$/,
    after: 'Hunger|Durst|Angst',
    before: /^\s*(?:[.,!?]|$)/,
    word: 'haben',
    sense: sense('v', '觉得（饿、渴、怕）', 'to be; to feel (hungry, thirsty, afraid)'),
  },
  {
    token: /^(?:habe|hast|hat|haben|habt)$/,
    after: 'gern',
    word: 'gern haben',
    sense: sense('v', '（gern haben）喜欢', 'to like'),
  },
  {
    token: 'heißt',
    after: /(?:\bwas|(?:^|[.,] )das) $/i,
    word: 'heißen',
    sense: sense('v', '意思是', 'to mean'),
  },
  {
    token: /^vo[nm]$/,
    after: /\b(?:sprech|sprich|sprach|erzähl|träum|handel)\p{L}* (?:[^.,!?]* )?$/iu,
    word: 'von',
    sense: ABOUT,
  },
  {
    token: /^vo[nm]$/,
    before: atTheEnd('spr[aei]ch\\p{Ll}*|gesprochen|(?:ge)?träumt|erzählt'),
    word: 'von',
    sense: ABOUT,
  },
  {
    token: 'von',
    after: 'nett|lieb|freundlich',
    sense: sense('prep', '（夸某人时，指出是谁）', 'of (somebody to do so)'),
  },
  {
    token: 'beim',
    before:
      /^ (?:\p{Ll}+en Mal|(?:Mittag|Abend)?[Ee]ssen|Frühstück|Kochen|Lernen|Lesen|Spielen|Einkaufen|Sport|Umzug)(?!\p{L})/u,
    word: 'bei',
    sense: sense('prep', '（某次、做某事）的时候', 'at; while'),
  },
  {
    token: 'dabei',
    after: 'gerade',
    sense: sense('adv', '（gerade dabei sein）正在（做）', '(gerade dabei sein) to be doing'),
  },
  {
    token: /^lieg(?:t|en)$/,
    after: 'Wohnung|Haus|Hotel|Stadt|Dorf|Schule|Insel|Zimmer',
    word: 'liegen',
    sense: sense('v', '位于；在', 'to be (in a place)'),
  },
  { token: 'noch', after: /\bweder [^.!?]+$/i, sense: sense('conj', '也不', 'nor') },
  {
    token: /^steh(?:t|en)$/,
    before: /^ (?:dir|mir|ihm|ihr|Ihnen|uns) (?:sehr |wirklich |nicht )?(?:gut|super|schlecht)/,
    word: 'stehen',
    sense: sense('v', '（穿着）好看；合适', 'to suit'),
  },
  {
    token: 'schon',
    after: '(?:ich )?glaube',
    before: ENDS,
    sense: sense('adv', '（ich glaube schon）我想是的', '(ich glaube schon) so'),
  },
  {
    token: 'doch',
    after: /\p{L} $/u,
    sense: sense('part', '（加强语气）……嘛；……吧', '(stresses what is said)'),
  },
  // “Etwas Neues” is something.
  {
    token: 'etwas',
    before: /^ (?:\p{Ll}{2,}er(?!\p{L})|\p{Lu}\p{Ll}+(?<!es)(?!\p{L}))/u,
    sense: sense('adv', '一点儿；一些', 'a little; some'),
  },
  {
    token: /^(?:halte|hältst|hält|halten|haltet)$/,
    before: /^ [^.,!?]*\b(?:davon|von)\b/,
    word: 'halten',
    sense: sense('v', '（halten von）觉得（怎么样）', '(halten von) to think of'),
  },
];
