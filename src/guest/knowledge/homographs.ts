import type { LanguageCode } from '../../core/language';
import { placesOf } from '../../lang/wordPlaces';
import { ENGLISH_HOMOGRAPHS } from './englishHomographs';
import { ENDS, type Homograph, sense } from './homograph';
import { KOREAN_HOMOGRAPHS } from './koreanHomographs';

/** How long something lasts: dos horas, mucho tiempo. “Hace buen tiempo” and “todos los días” tell no length. */
const TIME_ES = new RegExp(
  `^ (?:(?:ya|casi|solo|más de|menos de) )?(?:${[
    '\\d+|un[oa]?s?|dos|tres|cuatro|cinco|seis|siete|ocho|nueve|diez|once|doce|quince|veinte|treinta',
    'much[oa]s?|poc[oa]s?|vari[oa]s|algun[oa]s|tant[oa]s?|bastantes?|medi[oa]|cuánt[oa]s?',
  ].join('|')}) (?:\\S+ )?(?:años?|mes(?:es)?|semanas?|días?|horas?|minutos?|tiempo|rato|siglos?)(?!\\p{L})`,
  'u',
);

const INFINITIVE_ES = /^ \p{Ll}+[aeií]r(?:me|te|se|l[aeo]s?|nos)?(?!\p{L})/u;

/** What stands before a noun: un cuento, but te cuento. */
const NOUN_ES = /(?:^|\s)(?:un|el|del?|este|ese|mi|tu|su|buen|otro|como) $/i;

const WELL_FR = sense('v', '（情况、身体）怎么样', 'to be (well or not)');

/** “Notre” and “quatre” end like infinitives. */
const INFINITIVE_FR =
  '(?!(?:notre|votre|autre|quatre|encore|derrière|contre|hier|hiver|cher|premier|dernier|mer)(?!\\p{L}))\\p{Ll}+(?:er|ir|re)(?!\\p{L})';

/** Das Licht ist an. */
const BE_DE =
  /(?:(?:^|\s)(?:ist|sind|war|waren) (?:noch |schon |jetzt |heute |immer )*|^(?:Ist|Sind) [^.,!?]* )$/;

/** “Zu klein” and “zu meinen Eltern” end like verbs. */
const BEFORE_INFINITIVE =
  /^ (?!(?:klein|schön|dünn|grün|braun|fein|selten|offen|trocken|[mdsk]?einen|ihren|ihnen|unseren|euren|den|vielen|allen|diesen|jeden)(?!\p{L}))\p{Ll}+(?:en|ern|eln|tun|sein)(?!\p{L})/u;

const SO_VI = sense('conj', '所以', 'so');

const HOMOGRAPHS: Partial<Record<LanguageCode, Homograph[]>> = {
  en: ENGLISH_HOMOGRAPHS,
  es: [
    {
      token: 'como',
      after: /(?:^|\s)trabaj\p{L}+ $/iu,
      word: 'como',
      sense: sense('conj', '作为；像', 'as; like'),
    },
    {
      token: 'como',
      before: /^ siempre(?: ?[.,!?]|$)/,
      word: 'como',
      sense: sense('conj', '像；跟……一样', 'like; as'),
    },
    {
      token: 'como',
      // “Yo como una manzana” tells of a meal.
      after:
        /(?<!(?:^|[\s¿¡])(?:yo|no|ya|y|me|hoy|solo|siempre|nunca|también|normalmente|mañana|mediodía|tarde|noche|días?|casa|veces),?) $/i,
      before: /^ (?:yo|tú|él|ella|un|una|siempre)(?!\p{L})/u,
      word: 'como',
      sense: sense('conj', '像；跟……一样', 'like; as'),
    },
    {
      token: 'vino',
      after: /\b(?:el|un|de|del|este|más) $/i,
      word: 'vino',
      sense: sense('n', '葡萄酒', 'wine'),
    },
    {
      token: 'mañana',
      after: /\b(?:la|esta|toda la) $/i,
      word: 'mañana',
      sense: sense('n', '早上；上午', 'morning'),
    },
    {
      token: 'hombre',
      after: /(?:^|[¡,.!?] ?)$/,
      before: /^[,!]/,
      word: 'hombre',
      sense: sense('int', '哎呀（惊喜、强调）', 'well!'),
    },
    {
      token: 'derecho',
      after: /\b(?:sigue|siga|sigan|seguir|todo) $/i,
      word: 'derecho',
      sense: sense('adv', '一直（往前）', 'straight ahead'),
    },
    {
      token: 'vino',
      after: /(?:^|\s)¿?(?:él|ella|quién|que|no|me|nos|ayer|usted|nadie) $/i,
      word: 'venir',
      sense: sense('v', '来了', 'came'),
    },
    {
      token: 'vino',
      before: /^ (?:ayer|a|aquí|conmigo|tarde|temprano)(?!\p{L})/u,
      word: 'venir',
      sense: sense('v', '来了', 'came'),
    },
    {
      token: 'siento',
      after: /(?:^|\s)me $/i,
      before: /^ (?:en (?:el|la|un|una)|al|aquí|ahí|allí|junto|delante|cerca)(?!\p{L})/u,
      word: 'sentarse',
    },
    {
      token: /^vienen?$/i,
      after: /(?:^|\s)(?:me|te|le|nos|os|les) $/i,
      before: /^ (?:muy )?(?:bien|mal|mejor|fatal)(?!\p{L})/u,
      word: 'venir',
      sense: sense('v', '（时间）合适', 'to suit'),
    },
    { token: 'vaya', before: /^ ?!/, word: 'vaya', sense: sense('int', '哎呀；真是的', 'oh dear') },
    { token: 'cenas', word: 'cenar' },
    { token: 'cocinas', word: 'cocinar' },
    { token: 'entre', before: /^[,.!]/, word: 'entrar' },
    { token: 'bajo', before: /^ (?:en|al?) /, word: 'bajar' },
    { token: 'baja', before: /^ (?:en|al?|el|las?|los) /, word: 'bajar' },
    {
      token: 'bajo',
      before: /^ (?:el|las?|los|una?) /,
      word: 'bajo',
      sense: sense('prep', '在……下面', 'under'),
    },
    { token: 'suelo', before: INFINITIVE_ES, word: 'soler' },
    { token: 'corta', before: /^ (?:el|la|los|las|un|una)(?!\p{L})/u, word: 'cortar' },
    { token: 'ganas', after: /(?:^|\s|¿)(?:cuánto|tú|siempre|si) $/i, word: 'ganar' },
    { token: 'cuento', after: NOUN_ES, word: 'cuento', sense: sense('n', '故事', 'story') },
    {
      token: 'recuerdo',
      after: NOUN_ES,
      word: 'recuerdo',
      sense: sense('n', '纪念品；回忆', 'souvenir; memory'),
    },
    {
      token: /^sol[oa]$/i,
      after: /(?:^|\s)(?:est(?:oy|ás?)|viv[oe]s?|viaj(?:o|as?)|me siento) $/i,
      word: 'solo',
      sense: sense('adj', '独自；一个人', 'alone'),
    },
    {
      token: 'solo',
      before: /^ (?:el|la|los|las|un|una|quiero|hablo|tengo|hay|son|es)\b/,
      word: 'solo',
      sense: sense('adv', '只', 'only'),
    },
    {
      token: /^llev(?:o|as|a|amos|an)$/i,
      before: TIME_ES,
      word: 'llevar',
      sense: sense('v', '已经（多久）', 'to have been (for some time)'),
    },
    {
      token: 'hace',
      before: TIME_ES,
      word: 'hacer',
      sense: sense('v', '（多久）以前；已经（多久）', '(some time) ago; for (some time)'),
    },
    {
      token: /^(?:voy|vas|va|vamos|vais|van|iba|iban)$/i,
      before: new RegExp(`^ a${INFINITIVE_ES.source.slice(1)}`, 'u'),
      word: 'ir',
      sense: sense('v', '（ir a + 动词）要；去（做）', '(ir a + verb) going to'),
    },
    {
      token: 'cuenta',
      before: /^ (?:(?:una|un|la|el|muchas|muchos) )?(?:historias?|chistes?|cuentos?|que)(?!\p{L})/u,
      word: 'contar',
      sense: sense('v', '讲；讲述', 'to tell'),
    },
  ],
  fr: [
    {
      token: 'été',
      after: /(?:l['’]|d['’]|\b(?:en|cet) )$/i,
      word: 'été',
      sense: sense('n', '夏天', 'summer'),
    },
    { token: /^[ld]'été$/i, word: 'été', sense: sense('n', '夏天', 'summer') },
    {
      token: 'personne',
      after: /(?:\bne |n['’])(?:(?! (?:pas|une|la|cette|chaque) )[^.!?])*$/i,
      word: 'personne',
      sense: sense('pron', '没有人', 'nobody'),
    },
    {
      token: 'personne',
      before: /^ n(?:e |['’])/,
      word: 'personne',
      sense: sense('pron', '没有人', 'nobody'),
    },
    {
      token: 'plus',
      after: /(?:\bne |n['’])(?:(?!(?<= )pas )[^.!?])*(?<! (?:le|la|les) )$/i,
      word: 'plus',
      sense: sense('adv', '不再', 'no longer'),
    },
    {
      token: 'lit',
      after: /\b(?:mon|ton|son|un|le|au|du|grand|petit) $/i,
      word: 'lit',
      sense: sense('n', '床', 'bed'),
    },
    {
      token: /^portes?$/i,
      after: /\b(?:il|elle|je|tu|on|qui) $/i,
      word: 'porter',
      sense: sense('v', '穿；戴；拿', 'to wear; to carry'),
    },
    {
      token: 'si',
      before: /^\s*(?:[!.,]|$)/,
      word: 'si',
      sense: sense('adv', '（反驳否定）不，是的', 'yes, after “not”'),
    },
    {
      token: 'français',
      after: /(?:^|[\s’])(?:suis|es|est|sommes|êtes|sont) $/i,
      word: 'français',
      sense: sense('adj', '法国人；法国的', 'French (person)'),
    },
    {
      token: /^(?:[jnt]['’])?arriv\p{L}+$/iu,
      before: new RegExp(`^(?: pas| plus| jamais| enfin)? à ${INFINITIVE_FR}`, 'u'),
      word: 'arriver',
      sense: sense('v', '（arriver à + 动词）能做到', '(arriver à + verb) to manage to'),
    },
    {
      token: /^arriv\p{L}+$/iu,
      after: /(?:^|\s)(?:j['’])?y $/i,
      word: 'arriver',
      sense: sense('v', '（y arriver）做得到；到（那里）', '(y arriver) to manage; to get there'),
    },
    {
      token: 'le',
      before:
        /^ (?:(?:lun|mar|mercre|jeu|vendre|same)di|dimanche|week-end|matin|soir)(?! (?:\d|prochain|dernier|suivant))/,
      word: 'le',
      sense: sense('det', '每（星期几、天）', 'every (day of the week)'),
    },
    {
      token: /^d(?:u|es)$/,
      after:
        /(?:(?:^|\s)(?:l[ea]s?|une?|mon|ma|ton|ta|son|sa|cette|ce|au|près|loin|face|côté|droite|gauche|autour|centre) |l['’])(?:\p{L}+ )?$/iu,
      word: 'de',
      sense: sense('prep', '……的（de + 定冠词）', 'of the'),
    },
    {
      token: /^(?:vais|vas|va|allons|allez|vont)$/i,
      before: new RegExp(`^ (?:(?:pas|me|te|se|nous|vous|y|le|la|les|lui) |[mts]['’])*${INFINITIVE_FR}`, 'u'),
      word: 'aller',
      sense: sense('v', '（aller + 动词）要；去（做）', '(aller + verb) going to'),
    },
    {
      token: /^(?:viens|vient|venons|venez|viennent)$/i,
      before: new RegExp(`^ (?:de |d['’])(?:(?:me|te|se|le|la|les) )?${INFINITIVE_FR}`, 'u'),
      word: 'venir',
      sense: sense('v', '（venir de + 动词）刚刚', '(venir de + verb) to have just'),
    },
    {
      token: /^d(?:u|es)$/,
      after: /(?:^|\s)(?:re)?(?:vien|ven(?!d)|sor|parl|part(?!ag)|descend|ntr)\p{L}* $/iu,
      word: 'de',
      sense: sense('prep', '从……；……的（de + 定冠词）', 'from the; of the'),
    },
    { token: 'personnes', word: 'personne', sense: sense('n', '人', 'people') },
    {
      token: 'courses',
      after: /(?:^|\s)f(?:ai|er|on|ît)\p{L}* \p{L}+ $/iu,
      word: 'courses',
      sense: sense('n', '（faire les courses）买东西', '(faire les courses) shopping'),
    },
    {
      token: /^(?:vas|va|allez|vont)$/i,
      after: /(?:^|\s)comment $/i,
      word: 'aller',
      sense: WELL_FR,
    },
    {
      token: /^(?:vais|vas|va|allons|allez|vont)$/i,
      before: /^ (?:très )?(?:bien|mieux|mal)(?!\p{L})/u,
      word: 'aller',
      sense: WELL_FR,
    },
    {
      token: 'bois',
      after: /(?:^|\s)(?:(?<!je )le|du|un|en|de|ce) $/i,
      word: 'bois',
      sense: sense('n', '木头；树林', 'wood'),
    },
    {
      token: 'va',
      after: /(?:^|\s)ça (?:me|te|vous|lui) $/i,
      word: 'aller',
      sense: sense('v', '合适；可以', 'to suit'),
    },
    { token: /^Marie$/, word: 'Marie', sense: sense('n', '玛丽（人名）', 'a name') },
    { token: 'avions', after: /(?:^|\s)nous (?:n['’]|en |y )?$/i, word: 'avoir' },
    { token: 'avions', word: 'avion' },
    { token: 'cours', after: /(?:^|\s)(?:je|tu) $/i, word: 'courir' },
    { token: 'entre', after: /(?:^|\s)(?:il|elle|on|qui) $/i, word: 'entrer' },
    {
      token: 'partie',
      after: /(?:^|\s)(?:la|une|cette|première|deuxième|dernière|grande|fai\p{L}+) $/iu,
      word: 'partie',
      sense: sense('n', '部分', 'part'),
    },
    {
      token: 'vue',
      after: /(?:^|\s)(?:la|une|belle|avec) $/i,
      word: 'vue',
      sense: sense('n', '风景；视野', 'view'),
    },
    {
      token: 'sens',
      after: /(?:^|\s)(?:ce|le|un|du|de|bon|quel) $/i,
      word: 'sens',
      sense: sense('n', '意思；方向', 'meaning; direction'),
    },
    { token: 'neige', after: /(?:^|\s)(?:la|de|cette) $/i, word: 'neige', sense: sense('n', '雪', 'snow') },
  ],
  de: [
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
    { token: 'an', after: BE_DE, before: ENDS, word: 'an', sense: sense('adv', '开着', 'on') },
    {
      token: 'aus',
      after: BE_DE,
      before: ENDS,
      word: 'aus',
      sense: sense('adv', '关着；结束了', 'off; over'),
    },
    { token: 'zu', after: BE_DE, before: ENDS, word: 'zu', sense: sense('adv', '关着', 'closed') },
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
  ],
  kr: KOREAN_HOMOGRAPHS,
  ja: [
    {
      token: '本',
      after: /[0-9０-９一二三四五六七八九十何]$/,
      // 一本书 is Chinese.
      before: /^(?!书)/,
      word: '本',
      sense: sense('count', '（细长物）根，支', 'counts long things'),
    },
    {
      token: '年',
      after: /(?:^|[^0-9０-９一二三四五六七八九十何])$/,
      before: /^(?:のせい|を[取と])/,
      word: '年',
      sense: sense('n', '年龄', 'one’s age'),
    },
    { token: 'み', after: /の$/, word: 'のみ', sense: sense('part', '只，仅', 'only') },
    {
      token: 'そう',
      after: /[うくぐすつぬぶむるただい]$/,
      before: /^[でだ]/,
      word: 'そう',
      sense: sense('part', '听说', 'I hear'),
    },
    {
      token: 'うち',
      after: /[うくぐすつぬぶむるいた]$/,
      before: /^[にはの]/,
      word: 'うち',
      sense: sense('n', '趁着……的时候', 'while'),
    },
    { token: /^降りそう/, word: '降る' },
    { token: 'いえ', after: /と(?:は)?$/, word: 'いう' },
    { token: 'とって', after: /に$/, word: 'にとって' },
    { token: /^降り/, after: /[をで]$/, word: '降りる' },
    { token: 'いたい', after: /が$/, word: '痛い' },
    { token: /^いって/, word: '行く' },
    {
      token: /^き(?:ます|ました|て|る|た)/,
      after: /(?:セーター|シャツ|コート|ふく|きもの)を$/,
      word: '着る',
    },
    { token: 'はな', before: /^が(?:高|たか|いた|痛)/, word: '鼻' },
    { token: 'はな', before: /^[がをは](?:さ|咲|きれ)/, word: '花' },
    { token: 'はし', before: /^を(?:わた|渡)/, word: '橋' },
    { token: 'はし', before: /^で/, word: '箸' },
    { token: 'かみ', before: /^が(?:なが|長|みじか|短)/, word: '髪' },
    { token: 'かぜ', before: /^(?:を(?:ひ|引)|で)/, word: '風邪' },
    { token: /^とま/, after: /ホテルに$/, word: '泊まる' },
    { token: /^取/, after: /年を$/, word: '取る', sense: sense('v', '上（年纪）', 'to get (old)') },
    { token: /^かけ/, after: /電話を$/, word: 'かける', sense: sense('v', '打（电话）', 'to make (a call)') },
    { token: /^かけ/, after: /[鍵カギ]を$/, word: 'かける', sense: sense('v', '锁上', 'to lock') },
    { token: '間', before: /^に合/, word: '間に合う' },
    { token: '見', before: /^に/, word: '見る' },
    {
      token: 'でした',
      after: /ません$/,
      word: 'でした',
      sense: sense('part', '（否定的过去）', '(past of ません)'),
    },
    {
      token: '目',
      after: /[0-9０-９一二三四五六七八九十何][つ回本番人年日枚冊杯個軒階台匹度週]$/,
      word: '目',
      sense: sense('count', '第……（个、次）', 'tells the order: first, second'),
    },
    {
      token: 'だから',
      after: /[\p{L}]$/u,
      word: 'だから',
      sense: sense('part', '因为（放在后面）', 'because (stands at the end)'),
    },
    {
      token: '時',
      after: /[のるいただ]$/,
      before: /^(?![間計代刻])/,
      word: '時',
      sense: sense('n', '……的时候', 'when'),
    },
  ],
  th: [
    {
      token: 'สาย',
      after: /(?:รถ|รถเมล์|รถไฟ|กี่)$/,
      word: 'สาย',
      sense: sense('count', '（公交、地铁）路；线', 'line (of a bus or train)'),
    },
  ],
  ru: [
    {
      token: 'дома',
      after: /(?:^|\s)(?:эти|все|новые|старые|большие|высокие) $/i,
      word: 'дом',
      sense: sense('n', '房子（复数）', 'houses'),
    },
    {
      token: 'стоит',
      before: /^ (?:здесь|там|тут|на|в|у|перед|около)(?![а-яё])/,
      word: 'стоять',
      sense: sense('v', '站着；停着', 'to stand'),
    },
    {
      token: 'есть',
      after: /(?:^|\s)у\s+\S+\s+$/i,
      word: 'есть',
      sense: sense('v', '有', 'there is; to have'),
    },
  ],
  yue: [
    {
      token: '得',
      after: /[講讲食行瞓做寫写唱跑玩睇聽听煮學学著着開开過过飲饮瘦]$/,
      before: /^(?:好|幾|几|太|快|慢|唔(?![得到]))/,
      word: '得',
      sense: sense('part', '得（怎么样）', 'tells how it is done'),
    },
    { token: '唔好', after: /得$/, word: '唔好', sense: sense('adj', '不好', 'not well') },
    {
      token: '唔好睇',
      before: /^(?![㗎架嘅喎啦喇呀啊])\p{L}/u,
      word: '唔好睇',
      sense: sense('phrase', '不要看', 'don’t watch'),
    },
    {
      token: '住',
      after: /[着著揸拎睇等帶带戴坐企望跟攬揽]$/,
      word: '住',
      sense: sense('part', '着（正在这样）', 'tells that it goes on'),
    },
  ],
  vi: [
    { token: 'ba', before: /^ (?:tôi|mẹ|ơi)/, word: 'ba', sense: sense('n', '爸爸', 'father') },
    { token: 'đá', before: /^ bóng/, word: 'đá', sense: sense('v', '踢', 'to kick') },
    { token: 'họ', before: /^ (?:của|và tên)\b/, word: 'họ', sense: sense('n', '姓', 'family name') },
    {
      token: 'không',
      before: ENDS,
      word: 'không',
      sense: sense('part', '……吗（放句尾）', '(makes a question)'),
    },
    {
      token: 'có',
      before: /^.+không\s*(?:\?|$)/,
      word: 'có',
      sense: sense('v', '有；（与 không 合用）……吗', 'to have; (with không) makes a question'),
    },
    {
      token: 'nên',
      after: /(?:^|\s)(?:vì|do|bởi) [^,.]+,? $|(?: quá| rồi| lắm|,) $/i,
      word: 'nên',
      sense: SO_VI,
    },
    {
      token: 'nên',
      after: /\S \S+ $/,
      before:
        /^ (?:tôi|em|anh|chị|mình|bạn|chúng|họ|nó|cô|ông|bà|con|mẹ|bố|các|không|phải|muốn|đã|sẽ|rất|bị|hôm|mọi|ai)(?![\p{L}\p{M}])/u,
      word: 'nên',
      sense: SO_VI,
    },
    {
      token: 'được',
      before:
        /^ (?:\d+|một|hai|ba|bốn|năm|sáu|bảy|tám|chín|mười|mấy|nửa) (?:\S+ )?(?:năm|tháng|tuần|ngày|tiếng|giờ|phút)/,
      word: 'được',
      sense: sense('v', '已经（多久）', 'for (some time)'),
    },
  ],
};

/**
 * What a word is in its sentence, as far as a rule tells; undefined where none does. There are several answers when it
 * is not known which “left” of “She left it on the left” was pressed.
 */
export function homographsOf(
  language: LanguageCode,
  token: string,
  sentence: string,
  place?: number,
): (Homograph | undefined)[] {
  const rules = HOMOGRAPHS[language]?.filter(({ token: form }) =>
    typeof form === 'string' ? form === token.toLowerCase() : form.test(token),
  );
  if (!rules?.length) return [];
  const places = place === undefined ? placesOf(token, sentence, language) : [place];
  const found = places.map((at) =>
    rules.find(
      ({ after, before }) =>
        (after?.test(sentence.slice(0, at)) ?? true) &&
        (before?.test(sentence.slice(at + token.length)) ?? true),
    ),
  );
  return [...new Set(found)];
}
