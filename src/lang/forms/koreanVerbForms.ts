import { FINAL, lastSyllable, type Syllable, VOWEL, withLastSyllable } from '../hangulSyllables';

const FINAL_TIEUT = 7;
const FINAL_SIOT = 19;
const FINAL_HIEUT = 27;
const INITIAL_RIEUL = 5;

const MELTED = new Map<number, number>([
  [VOWEL.o, VOWEL.wa],
  [VOWEL.oe, VOWEL.wae],
  [VOWEL.u, VOWEL.wo],
  [VOWEL.i, VOWEL.yeo],
]);

const isBright = (syllable: Syllable | null) => syllable?.vowel === VOWEL.a || syllable?.vowel === VOWEL.o;
const a = (syllable: Syllable | null) => (isBright(syllable) ? '아' : '어');
const withFinal = (form: string, final: number): string => {
  const last = lastSyllable(form);
  return last ? withLastSyllable(form, { ...last, final }) : form;
};

/** 바쁘 becomes 바빠, 쓰 becomes 써, 모르 becomes 몰라. */
function withoutEu(stem: string, last: Syllable): string[] {
  const rest = stem.slice(0, -1);
  const before = lastSyllable(rest);
  const vowel = isBright(before) ? VOWEL.a : VOWEL.eo;
  if (last.initial === INITIAL_RIEUL && before?.final === FINAL.none && !/[따치들]르$/.test(stem)) {
    return [withFinal(rest, FINAL.rieul) + (isBright(before) ? '라' : '러')];
  }
  return [withLastSyllable(stem, { ...last, vowel })];
}

/** Regular verbs whose stems look like irregular ones: 입어요, 받아요, 웃어요, 좋아요. */
const REGULAR = /(?:[입잡뽑씹집접좁넓굽꼽]|[받닫믿얻쏟뜯]|[웃씻벗빼앗솟]|[좋넣놓낳쌓닿])$/;

/** What irregular stems become before a vowel: 덥 더워, 듣 들어, 짓 지어, 빨갛 빨개. */
function irregular(stem: string, last: Syllable): string[] {
  const open = withFinal(stem, FINAL.none);
  if (last.final === FINAL.bieup) return [open + (/^[돕곱]$/.test(stem) ? '와' : '워')];
  if (last.final === FINAL_TIEUT) return [withFinal(stem, FINAL.rieul) + a(last)];
  if (last.final === FINAL_SIOT) return [open + a(last)];
  return last.final === FINAL_HIEUT
    ? [withLastSyllable(stem, { ...last, vowel: VOWEL.ae, final: FINAL.none })]
    : [];
}

/** The stem as it stands before 요 and in the past. */
function softStems(stem: string): string[] {
  const last = lastSyllable(stem);
  if (!last) return [];
  if (stem.endsWith('하')) return [`${stem.slice(0, -1)}해`, `${stem}여`];
  if (last.final !== FINAL.none) {
    const changed = REGULAR.test(stem) ? [] : irregular(stem, last);
    return changed.length > 0 ? changed : [stem + a(last)];
  }
  if (last.vowel === VOWEL.eu) return withoutEu(stem, last);
  const melted = MELTED.get(last.vowel);
  if (melted === undefined) return [stem, `${stem}어`];
  return [withLastSyllable(stem, { ...last, vowel: melted }), stem + a(last)];
}

/** The stem as it stands before 면 and 세요: 먹으, 가, 더우, 들으, 빨가. */
function linkedStem(stem: string, last: Syllable): string {
  if (last.final === FINAL.none) return stem;
  const open = withFinal(stem, FINAL.none);
  if (!REGULAR.test(stem)) {
    if (last.final === FINAL.bieup) return `${open}우`;
    if (last.final === FINAL_TIEUT) return `${withFinal(stem, FINAL.rieul)}으`;
    if (last.final === FINAL_SIOT) return `${open}으`;
    if (last.final === FINAL_HIEUT) return open;
  }
  return `${stem}으`;
}

const AFTER = {
  /** The stem as the dictionary has it: 먹고, 살지만. */
  stem: /^(?:고요?|고는|고서|지만?요?|지[는도를]|죠|기[가는도를에]?|긴|게|거나|거든요?|자|자고|자마자|던|던데요|도록|다|다가|다고|잖아요?|겠.+)$/,
  closedStem: /^습니[다까]$/,
  /** ㄹ goes before these: 사는. */
  n: /^(?:네요?|는|는데요?|는지|는군요|군요|나요|니)$/,
  /** And stays before these: 살면. */
  m: /^(?:면|면서|며|려고요?|려면|러)$/,
  s: /^(?:니까|세요|셔요|십시오|십니[다까]|시.*|신.*|실.*|셨.*)$/,
  soft: /^(?:요|서요?|도요?|야|야만|라|라고|줘요?|주세요|보세요|봐요?|졌.*|져요?|지.*|하는|해요?)?$/,
  past: /^.+$/,
  /** 간, 갈게요, 갑니다. */
  finalN: /^(?:데요?|가요|지|다|다고)?$/,
  finalL: /^(?:게요?|까요?|래요?|지|지도|수록|거예요)?$/,
  finalB: /^(?:니다|니까|시다)$/,
};

/** Each shape that a stem takes, with what may follow it. */
function shapesOf(stem: string): [shape: string, ending: RegExp][] {
  const last = lastSyllable(stem);
  if (!last) return [];
  const linked = linkedStem(stem, last);
  const losesL = last.final === FINAL.rieul;
  const short = losesL ? withFinal(stem, FINAL.none) : linked;
  const soft = softStems(stem);
  return [
    [stem, AFTER.stem],
    ...(last.final === FINAL.none || losesL ? [] : [[stem, AFTER.closedStem] as [string, RegExp]]),
    [losesL ? short : stem, AFTER.n],
    [losesL ? stem : linked, AFTER.m],
    [short, AFTER.s],
    [withFinal(short, FINAL.nieun), AFTER.finalN],
    [withFinal(short, FINAL.rieul), AFTER.finalL],
    [withFinal(short, FINAL.bieup), AFTER.finalB],
    ...soft.map((shape): [string, RegExp] => [shape, AFTER.soft]),
    ...soft.map((shape): [string, RegExp] => [withFinal(shape, FINAL.ssangSiot), AFTER.past]),
  ];
}

/** Whether a text is a form of a verb or an adjective, which the dictionary gives with 다. */
export const isKoreanVerbForm = (text: string, word: string): boolean =>
  /.다$/.test(word) &&
  shapesOf(word.slice(0, -1)).some(
    ([shape, ending]) => text.startsWith(shape) && ending.test(text.slice(shape.length)),
  );
