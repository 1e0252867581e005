// The finals of Hong Kong Cantonese as tracks of their first two formants in hertz, for a man's voice. Each point names
// the engine's sound whose peaks it borrows, both formants, and its place in the final from 0 to 100.

const [A, SHORT_A, E, I, SHORT_I] = ['a_3', 'V_2', 'e_5', 'i', 'ii_2'].map((name) => `vowel/${name}`);
const [O, U, SHORT_U, OE, EO, YU] = ['oo_3', 'u_bck', 'uu_bck', 'oe_4', '8_3', 'y'].map(
  (name) => `vowel/${name}`,
);
const NASALS = { m: ['m/m_', 250, 1120], n: ['n/n_', 260, 1480], ng: ['n/n_', 270, 1200] };

const final = (ms, from, to, ...track) => ({ ms, from, to, track });
const still = (ms, type, sound) => final(ms, type, type, [...sound, 0], [...sound, 50], [...sound, 100]);
const glide = (ms, [from, to], sound, last, begin, end) =>
  final(ms, from, to, [...sound, 0], [...sound, begin], [...last, end], [...last, 100]);

/** A vowel that closes into a nasal. After a short vowel the nasal is the longer part. */
function nasal(ms, type, [sound, first, second], end, near) {
  const closes = ms > 350 ? 72 : 40;
  return final(
    ms,
    type,
    '@',
    [sound, first, second, 0],
    [sound, first, second, closes * 0.6],
    [sound, first, near, closes],
    [...NASALS[end], closes + 5],
    [...NASALS[end], 100],
  );
}

/** Before the mouth closes, the formants already turn to where it will. */
function stop(ms, type, [sound, first, second], end) {
  const near = {
    p: second * 0.72,
    t: second + 0.45 * (1750 - second),
    k: second * (second < 1000 ? 0.95 : 1.12),
  }[end];
  const open = [sound, first, second];
  return final(
    ms,
    type,
    type,
    [...open, 0],
    [...open, 55],
    [sound, first * (end === 'p' ? 0.74 : 0.82), near, 100],
  );
}

export const FINALS = {
  // 唔 and 五
  Xm: still(260, '@', NASALS.m),
  Xn: still(300, '@', NASALS.ng),
  aa: still(250, 'a', [A, 720, 1180]),
  e: still(250, 'e', [E, 550, 1930]),
  i: still(250, 'i', [I, 300, 2280]),
  o: still(250, 'o', [O, 530, 810]),
  u: still(250, 'u', [U, 345, 740]),
  oe: still(250, '@', [OE, 575, 1440]),
  yu: still(250, 'u', [YU, 310, 1790]),
  aai: glide(320, 'ai', [A, 720, 1180], [I, 320, 2200], 58, 88),
  aau: glide(320, 'au', [A, 780, 1190], [U, 360, 780], 52, 84),
  ai: glide(230, 'ai', [SHORT_A, 660, 1380], [I, 310, 2280], 30, 60),
  au: glide(230, 'au', [SHORT_A, 680, 1040], [U, 370, 700], 30, 64),
  ei: glide(230, 'ei', [E, 480, 2080], [I, 300, 2350], 28, 60),
  eu: glide(250, 'eu', [E, 550, 1950], [U, 370, 800], 42, 75),
  iu: glide(250, 'iu', [I, 310, 2300], [U, 320, 790], 32, 58),
  oi: glide(250, 'oi', [O, 540, 880], [I, 330, 1980], 42, 78),
  ou: glide(240, 'ou', [O, 470, 760], [U, 335, 670], 26, 66),
  ui: glide(250, 'ui', [U, 350, 740], [I, 310, 1980], 40, 78),
  eoi: glide(240, '@i', [EO, 490, 1190], [YU, 300, 2000], 28, 60),
  aam: nasal(390, 'a', [A, 720, 1180], 'm', 1100),
  aan: nasal(390, 'a', [A, 720, 1180], 'n', 1400),
  aang: nasal(390, 'a', [A, 720, 1180], 'ng', 1300),
  am: nasal(330, 'a', [SHORT_A, 640, 1240], 'm', 1100),
  an: nasal(330, 'a', [SHORT_A, 640, 1240], 'n', 1450),
  ang: nasal(330, 'a', [SHORT_A, 640, 1240], 'ng', 1350),
  em: nasal(390, 'e', [E, 580, 1900], 'm', 1600),
  eng: nasal(390, 'e', [E, 600, 1900], 'ng', 2050),
  im: nasal(390, 'i', [I, 300, 2280], 'm', 2000),
  in: nasal(390, 'i', [I, 300, 2280], 'n', 2150),
  ing: nasal(330, 'i', [SHORT_I, 420, 2000], 'ng', 2150),
  on: nasal(390, 'o', [O, 530, 820], 'n', 1050),
  ong: nasal(390, 'o', [O, 530, 820], 'ng', 850),
  un: nasal(390, 'u', [U, 345, 740], 'n', 1050),
  ung: nasal(330, 'u', [SHORT_U, 430, 860], 'ng', 850),
  oeng: nasal(390, '@', [OE, 575, 1440], 'ng', 1550),
  eon: nasal(330, '@', [EO, 480, 1180], 'n', 1400),
  yun: nasal(390, 'u', [YU, 310, 1790], 'n', 1780),
  aap: stop(215, 'a', [A, 720, 1180], 'p'),
  aat: stop(215, 'a', [A, 720, 1180], 't'),
  aak: stop(215, 'a', [A, 720, 1180], 'k'),
  ap: stop(150, 'a', [SHORT_A, 650, 1240], 'p'),
  at: stop(150, 'a', [SHORT_A, 650, 1240], 't'),
  ak: stop(150, 'a', [SHORT_A, 650, 1240], 'k'),
  ep: stop(215, 'e', [E, 580, 1900], 'p'),
  et: stop(215, 'e', [E, 580, 1900], 't'),
  ek: stop(215, 'e', [E, 620, 1920], 'k'),
  ip: stop(215, 'i', [I, 310, 2280], 'p'),
  it: stop(215, 'i', [I, 310, 2280], 't'),
  ik: stop(150, 'i', [SHORT_I, 430, 2000], 'k'),
  ot: stop(215, 'o', [O, 530, 820], 't'),
  ok: stop(215, 'o', [O, 540, 840], 'k'),
  ut: stop(215, 'u', [U, 350, 750], 't'),
  uk: stop(150, 'u', [SHORT_U, 440, 800], 'k'),
  oek: stop(215, '@', [OE, 590, 1450], 'k'),
  eot: stop(150, '@', [EO, 500, 1150], 't'),
  yut: stop(215, 'u', [YU, 310, 1810], 't'),
};
