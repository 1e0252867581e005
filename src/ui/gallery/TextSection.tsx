import { Card } from '../Card';
import { Num } from '../Num';
import { SectionTitle } from '../SectionTitle';
import { Text } from '../Text';
import { useAppTheme } from '../theme/useAppTheme';

const WEIGHTS = ['400', '500', '700', '900'] as const;

/** Which file draws what: weights, learning languages, and scripts that meet in one line. */
export function TextSection() {
  const { colors, fonts } = useAppTheme();
  const samples = [
    { family: fonts.ui, lang: 'zh-CN', text: '学一门语言，多一个世界 Aa 0123' },
    { family: 'NotoSansKR-Regular', lang: 'ko', text: '안녕하세요 单词 问候 Aa 0123' },
    { family: 'NotoSansJP-Regular', lang: 'ja', text: 'こんにちは 今日は良い天気' },
    { family: 'NotoSansHK-Regular', lang: 'zh-HK', text: '你食咗飯未呀？嘅喺唔' },
    { family: fonts.grotesk, lang: 'en', text: 'Learn a word, keep a world 0123' },
  ];
  return (
    <>
      {samples.map(({ family, lang, text }) => (
        <Card key={family}>
          <SectionTitle label={family} />
          {WEIGHTS.map((fontWeight) => (
            <Text
              key={fontWeight}
              lang={lang}
              style={{ fontFamily: family, fontWeight, fontSize: 17, lineHeight: 26, color: colors.ink }}
            >
              {text}
            </Text>
          ))}
        </Card>
      ))}
      <Card>
        <SectionTitle label="hand, Num, sans-serif" />
        <Text lang="ko" style={{ fontFamily: 'NanumPen-Regular', fontSize: 26, color: colors.ink }}>
          오늘도 한 걸음
        </Text>
        <Text lang="ja" style={{ fontFamily: 'Yomogi-Regular', fontSize: 20, color: colors.ink }}>
          今日も一歩ずつ
        </Text>
        <Num style={{ fontSize: 22 }}>{1284}</Num>
        <Text lang="th" style={{ fontFamily: 'sans-serif', fontSize: 18, color: colors.ink2 }}>
          สวัสดี · Xin chào · Привет · ¡Hola!
        </Text>
      </Card>
    </>
  );
}
