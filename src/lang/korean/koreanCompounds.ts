/** Words whose sound follows from how they were put together, each spelt so that the general rules lead to it. */
const RESPELT: Record<string, string> = {
  // A ㄴ is added before 이, 야, 여, 요 or 유: 서울역 is [서울력].
  서울역: '서울녁',
  부산역: '부산녁',
  강남역: '강남녁',
  시청역: '시청녁',
  종각역: '종각녁',
  지하철역: '지하철녁',
  담요: '담뇨',
  두통약: '두통냑',
  물약: '물냑',
  알약: '알냑',
  색연필: '색년필',
  한여름: '한녀름',
  신혼여행: '신혼녀행',
  십육: '십뉵',
  꽃잎: '꽃닙',
  나뭇잎: '나뭇닙',
  집안일: '집안닐',
  볼일: '볼닐',
  // The first part keeps the sound that it has alone: 맛없다 is [마덥따].
  맛없: '마덦',
  첫인상: '처딘상',
  겉옷: '거돗',
  윗옷: '위돗',
  // ㄹ turns into ㄴ, not the other way round.
  의견란: '의견난',
  입원료: '입원뇨',
  생산량: '생산냥',
  판단력: '판단녁',
  닭고기: '닥고기',
  밟다: '밥다',
  밟고: '밥고',
  밟는: '밥는',
};

const KNOWN = new RegExp(Object.keys(RESPELT).join('|'), 'g');

export const joinedAsSaid = (word: string): string => word.replace(KNOWN, (part) => RESPELT[part] ?? part);
