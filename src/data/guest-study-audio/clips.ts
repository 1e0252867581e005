// Written by `node tools/assets/speech.mjs`.

import en_0b7e6cdcdae7 from './en/en_0b7e6cdcdae7.mp3';
import en_0e8fdd06b709 from './en/en_0e8fdd06b709.mp3';
import en_1b8dafbb248c from './en/en_1b8dafbb248c.mp3';
import en_1bdcf67d989c from './en/en_1bdcf67d989c.mp3';
import en_1dffae256519 from './en/en_1dffae256519.mp3';
import en_1eeb87d12cdf from './en/en_1eeb87d12cdf.mp3';
import en_2a1b875b84fa from './en/en_2a1b875b84fa.mp3';
import en_2e87a8e8a7c5 from './en/en_2e87a8e8a7c5.mp3';
import en_3d10d15844f1 from './en/en_3d10d15844f1.mp3';
import en_6ae999552a0d from './en/en_6ae999552a0d.mp3';
import en_6e3f5ad7c109 from './en/en_6e3f5ad7c109.mp3';
import en_6fd78235473a from './en/en_6fd78235473a.mp3';
import en_7a4ead1817bd from './en/en_7a4ead1817bd.mp3';
import en_7da7a431e143 from './en/en_7da7a431e143.mp3';
import en_7f4e02b6eed7 from './en/en_7f4e02b6eed7.mp3';
import en_8b9c4b13a6f2 from './en/en_8b9c4b13a6f2.mp3';
import en_9ce3bd4224c8 from './en/en_9ce3bd4224c8.mp3';
import en_00dca65e40e4 from './en/en_00dca65e40e4.mp3';
import en_07d20d9bb623 from './en/en_07d20d9bb623.mp3';
import en_12fb7d383c2d from './en/en_12fb7d383c2d.mp3';
import en_25b02b6f1b5d from './en/en_25b02b6f1b5d.mp3';
import en_30e5e3683641 from './en/en_30e5e3683641.mp3';
import en_38ddc7135be3 from './en/en_38ddc7135be3.mp3';
import en_48b0e3a347f0 from './en/en_48b0e3a347f0.mp3';
import en_49a93faaf30c from './en/en_49a93faaf30c.mp3';
import en_60d93af2ee3b from './en/en_60d93af2ee3b.mp3';
import en_78c9a53e2f28 from './en/en_78c9a53e2f28.mp3';
import en_82bb2708fd69 from './en/en_82bb2708fd69.mp3';
import en_87bd42027fa2 from './en/en_87bd42027fa2.mp3';
import en_194f997e52ea from './en/en_194f997e52ea.mp3';
import en_392d7871944a from './en/en_392d7871944a.mp3';
import en_897a1c598764 from './en/en_897a1c598764.mp3';
import en_0151df6dd1b8 from './en/en_0151df6dd1b8.mp3';
import en_5929e58a5aa1 from './en/en_5929e58a5aa1.mp3';
import en_7856fcc17ef8 from './en/en_7856fcc17ef8.mp3';
import en_25018d83422a from './en/en_25018d83422a.mp3';
import en_64753c6fe019 from './en/en_64753c6fe019.mp3';
import en_92005ecf3788 from './en/en_92005ecf3788.mp3';
import en_876657ce4159 from './en/en_876657ce4159.mp3';
import en_987992fd7164 from './en/en_987992fd7164.mp3';
import en_202482320fd1 from './en/en_202482320fd1.mp3';
import en_a3ad372c6aa8 from './en/en_a3ad372c6aa8.mp3';
import en_a31a9f3d84ba from './en/en_a31a9f3d84ba.mp3';
import en_a90ec8acfadc from './en/en_a90ec8acfadc.mp3';
import en_a522b9f709f5 from './en/en_a522b9f709f5.mp3';
import en_a0908b83198b from './en/en_a0908b83198b.mp3';
import en_aaf4c61ddcc5 from './en/en_aaf4c61ddcc5.mp3';
import en_ae76a7280d83 from './en/en_ae76a7280d83.mp3';
import en_af3ff8d163f4 from './en/en_af3ff8d163f4.mp3';
import en_b6d739221406 from './en/en_b6d739221406.mp3';
import en_b474693f2798 from './en/en_b474693f2798.mp3';
import en_bd11dc449efd from './en/en_bd11dc449efd.mp3';
import en_bf135557fff2 from './en/en_bf135557fff2.mp3';
import en_c0b137fe2d79 from './en/en_c0b137fe2d79.mp3';
import en_c9c4be3deab5 from './en/en_c9c4be3deab5.mp3';
import en_c22b5f917834 from './en/en_c22b5f917834.mp3';
import en_c88dda5d6ced from './en/en_c88dda5d6ced.mp3';
import en_cae355b615b6 from './en/en_cae355b615b6.mp3';
import en_ce8022333e8c from './en/en_ce8022333e8c.mp3';
import en_d0e589221a6b from './en/en_d0e589221a6b.mp3';
import en_dd7b1d0288f0 from './en/en_dd7b1d0288f0.mp3';
import en_ea9658f23523 from './en/en_ea9658f23523.mp3';
import en_eb394f5ed078 from './en/en_eb394f5ed078.mp3';
import en_ecc2bf4fec60 from './en/en_ecc2bf4fec60.mp3';
import en_ee1214fb5f9d from './en/en_ee1214fb5f9d.mp3';
import en_f1237b824822 from './en/en_f1237b824822.mp3';
import en_f99122476b4d from './en/en_f99122476b4d.mp3';
import en_fb360f9c09ac from './en/en_fb360f9c09ac.mp3';
import en_fbc8fae6b139 from './en/en_fbc8fae6b139.mp3';
import en_fc19318dd131 from './en/en_fc19318dd131.mp3';
import en_fd1286353570 from './en/en_fd1286353570.mp3';

/** The clip of each text by language; an empty one is still to be spoken. */
export const clips = {
  kr: {
    감사합니다: '',
    고마워요: '',
    괜찮아요: '',
    '괜찮아요? 안 아파요?': '',
    네: '',
    '네, 맞아요.': '',
    '네, 알겠습니다.': '',
    '네, 저는 괜찮아요.': '',
    '늦어서 미안해요.': '',
    '늦어서 죄송합니다.': '',
    '다음 주에 또 만나요.': '',
    '도와주셔서 감사합니다.': '',
    '또 만나요': '',
    '만나서 반갑습니다.': '',
    미안해요: '',
    '미안해요, 잘 모르겠어요.': '',
    반갑습니다: '',
    '생일 축하해요!': '',
    '선물 감사합니다.': '',
    '선생님, 안녕하세요?': '',
    '선생님께 인사하세요.': '',
    '손님, 안녕히 가세요.': '',
    '시험 합격 축하해요.': '',
    실례합니다: '',
    '실례합니다. 역이 어디예요?': '',
    아니요: '',
    '아니요, 괜찮아요.': '',
    '아니요, 저는 학생이 아니에요.': '',
    '아침마다 웃으면서 인사해요.': '',
    안녕: '',
    '안녕, 내일 봐.': '',
    '안녕, 지우야!': '',
    안녕하세요: '',
    '안녕하세요, 저는 민수예요.': '',
    '안녕하세요, 저는 학생이에요.': '',
    '안녕히 가세요': '',
    '안녕히 가세요. 내일 봐요.': '',
    '안녕히 계세요': '',
    '어서 오세요': '',
    '어서 오세요, 밖이 춥죠?': '',
    '어서 오세요. 몇 분이세요?': '',
    '여기 앉아도 괜찮아요?': '',
    '여러분, 정말 반갑습니다.': '',
    여보세요: '',
    '여보세요, 지금 통화 괜찮아요?': '',
    '여보세요? 민수 씨예요?': '',
    '오늘 즐거웠어요. 또 만나요!': '',
    '와 주셔서 감사합니다.': '',
    '와 줘서 고마워요.': '',
    이름: '',
    '이름이 뭐예요?': '',
    인사: '',
    '잠깐 실례합니다.': '',
    '저 먼저 갈게요. 안녕히 계세요.': '',
    '저는 의사가 아니에요.': '',
    '전화 못 해서 미안해요.': '',
    '정말 고마워요!': '',
    '제 이름은 왕리예요.': '',
    '제 이름은 지우예요.': '',
    죄송합니다: '',
    '죄송합니다, 다시 말씀해 주세요.': '',
    '처음 뵙겠습니다': '',
    '처음 뵙겠습니다. 저는 왕리입니다.': '',
    축하해요: '',
    '할머니, 안녕히 계세요.': '',
  },
  ja: {
    'あ、どうも。': '',
    ありがとう: '',
    いいえ: '',
    'いいえ、大丈夫です。': '',
    'いいえ、学生じゃありません。': '',
    おはよう: '',
    'おはよう、ゆき。': '',
    おやすみ: '',
    'お元気ですか。': '',
    'お名前は何ですか。': '',
    'お母さん、おやすみ。': '',
    'お茶をどうぞ。': '',
    お願いします: '',
    ください: '',
    'ここに座っても大丈夫ですか。': '',
    こんにちは: '',
    'こんにちは、いい天気ですね。': '',
    こんばんは: '',
    'こんばんは、田中です。': '',
    'こんばんは。寒いですね。': '',
    ごめんなさい: '',
    'ごめんなさい、忘れました。': '',
    さようなら: '',
    'さようなら、お元気で。': '',
    'じゃあ、またね。': '',
    すみません: '',
    'すみません、駅はどこですか。': '',
    どうぞ: '',
    'どうぞ、入ってください。': '',
    どうも: '',
    'どうもありがとう。': '',
    はい: '',
    'はい、そうです。': '',
    'はい、どうぞ。': '',
    'はい、元気です。': '',
    はじめまして: '',
    'はじめまして、王です。': '',
    'はじめまして。どうぞよろしく。': '',
    またね: '',
    'またね、ゆき。': '',
    'もう寝ます。おやすみなさい。': '',
    もしもし: '',
    'もしもし、田中です。': '',
    'もしもし、聞こえますか。': '',
    'ゆき、ありがとう。': '',
    'ゆっくり話してください。': '',
    'よろしくお願いします。': '',
    'コーヒーをお願いします。': '',
    'コーヒーをください。': '',
    'プレゼント、ありがとうございます。': '',
    元気: '',
    '元気な子どもですね。': '',
    '先生、おはようございます。': '',
    '先生、さようなら。': '',
    名前: '',
    大丈夫: '',
    '大丈夫、まだ時間があります。': '',
    '大丈夫ですか。': '',
    '待ってください。': '',
    '本当にごめんなさい。': '',
    '来てくれてありがとう。': '',
    '水をください。': '',
    '田中さん、こんにちは。': '',
    '私の名前はゆきです。': '',
    '私の名前は王麗です。': '',
    '遅れてすみません。': '',
  },
  en: {
    'Are you OK?': en_12fb7d383c2d,
    'Bye, Lucy!': en_0b7e6cdcdae7,
    'Bye, see you tomorrow.': en_3d10d15844f1,
    'Can you help me with my bags?': en_6fd78235473a,
    'Can you help me?': en_bf135557fff2,
    'Excuse me, are you Anna?': en_c9c4be3deab5,
    'Excuse me, where is the bus?': en_ce8022333e8c,
    'Good idea!': en_30e5e3683641,
    "Hello, I'm Anna.": en_bd11dc449efd,
    'Hello, Mr. Brown.': en_87bd42027fa2,
    'Hi, Anna!': en_a90ec8acfadc,
    "Hi, I'm Lucy.": en_0151df6dd1b8,
    "Hi, I'm Tom.": en_2e87a8e8a7c5,
    'I can help you.': en_1b8dafbb248c,
    'I want to meet her.': en_a31a9f3d84ba,
    "I'm fine, thanks.": en_ae76a7280d83,
    "I'm sorry.": en_00dca65e40e4,
    'Is it OK to sit here?': en_7a4ead1817bd,
    "Let's meet at ten.": en_eb394f5ed078,
    'My name is Li Ming.': en_d0e589221a6b,
    'My name is Lucy.': en_ecc2bf4fec60,
    'Nice to meet you.': en_64753c6fe019,
    'Nice to see you again.': en_f1237b824822,
    "No, I'm not Tom.": en_49a93faaf30c,
    'No, thanks.': en_ee1214fb5f9d,
    OK: en_9ce3bd4224c8,
    "OK, let's go!": en_1bdcf67d989c,
    'Please help me.': en_b6d739221406,
    'See you next week!': en_07d20d9bb623,
    'See you on Monday.': en_1dffae256519,
    'See you, Jack!': en_7da7a431e143,
    'Sorry about the noise.': en_b474693f2798,
    "Sorry, I'm late.": en_0e8fdd06b709,
    'Tea, please.': en_876657ce4159,
    'Thank you for coming.': en_7856fcc17ef8,
    'Thank you for your time.': en_f99122476b4d,
    'Thank you very much.': en_a0908b83198b,
    'Thanks for the coffee.': en_60d93af2ee3b,
    'Thanks for your help.': en_38ddc7135be3,
    'Thanks, Tom!': en_987992fd7164,
    "That's fine.": en_1eeb87d12cdf,
    "That's great!": en_82bb2708fd69,
    'This tea is good.': en_af3ff8d163f4,
    'Two tickets, please.': en_48b0e3a347f0,
    'Welcome to China!': en_7f4e02b6eed7,
    'Welcome to our school!': en_ea9658f23523,
    "What's your name?": en_c88dda5d6ced,
    'Yes, please.': en_202482320fd1,
    "Yes, that's right.": en_a522b9f709f5,
    'You are very nice.': en_194f997e52ea,
    'You look great today.': en_a3ad372c6aa8,
    "You're welcome.": en_25b02b6f1b5d,
    bye: en_78c9a53e2f28,
    'excuse me': en_25018d83422a,
    fine: en_2a1b875b84fa,
    good: en_fc19318dd131,
    great: en_fbc8fae6b139,
    hello: en_aaf4c61ddcc5,
    help: en_92005ecf3788,
    hi: en_c22b5f917834,
    meet: en_392d7871944a,
    name: en_6ae999552a0d,
    nice: en_5929e58a5aa1,
    no: en_fd1286353570,
    please: en_cae355b615b6,
    'see you': en_8b9c4b13a6f2,
    sorry: en_dd7b1d0288f0,
    'thank you': en_897a1c598764,
    thanks: en_6e3f5ad7c109,
    welcome: en_c0b137fe2d79,
    yes: en_fb360f9c09ac,
  },
  th: {
    กินอะไรดี: '',
    ขอ: '',
    ขอช้อนหน่อยครับ: '',
    ขอดูหน่อยค่ะ: '',
    ขอน้ำหนึ่งแก้วครับ: '',
    ขอบคุณ: '',
    ขอบคุณค่ะ: '',
    ขอบคุณที่ช่วยนะคะ: '',
    ขอบคุณที่มาค่ะ: '',
    ขอบคุณนะ: '',
    ขอบคุณมากครับ: '',
    ขอเมนูหน่อยค่ะ: '',
    ขอโทษ: '',
    'ขอโทษครับ ห้องน้ำอยู่ที่ไหน': '',
    'ขอโทษค่ะ ฉันมาสาย': '',
    ขอโทษที่รบกวนค่ะ: '',
    ครับ: '',
    คุณ: '',
    คุณชื่ออะไรคะ: '',
    คุณทำอะไร: '',
    คุณมาลีอยู่ไหมครับ: '',
    คุณสบายดีไหมครับ: '',
    คุณเป็นคนไทยใช่ไหม: '',
    ค่ะ: '',
    ฉันชื่อมาลีค่ะ: '',
    ฉันพูดภาษาไทยได้นิดหน่อย: '',
    ฉันไม่กินหมู: '',
    ชื่อ: '',
    ช่วย: '',
    'ช่วยด้วย!': '',
    ช่วยถ่ายรูปหน่อยค่ะ: '',
    'ช่วยพูดช้าๆ หน่อยครับ': '',
    ดี: '',
    ดีครับ: '',
    ถ่ายรูปได้ไหมครับ: '',
    นะ: '',
    นี่อะไรครับ: '',
    ผมชื่อสมชายครับ: '',
    ผมไปไม่ได้: '',
    ผมไม่รู้ครับ: '',
    พูด: '',
    พูดภาษาไทยได้ไหมคะ: '',
    พูดอีกครั้งได้ไหมครับ: '',
    รอฉันนะคะ: '',
    วันนี้อากาศดี: '',
    สบายดี: '',
    'สบายดีค่ะ ขอบคุณ': '',
    สบายดีไหมคะ: '',
    สวัสดี: '',
    สวัสดีครับ: '',
    'สวัสดีครับ ครู': '',
    'สวัสดีค่ะ คุณสมชาย': '',
    อะไร: '',
    เขาชื่ออะไรคะ: '',
    เชิญ: '',
    เชิญข้างในครับ: '',
    เชิญทานค่ะ: '',
    เชิญนั่งค่ะ: '',
    เผ็ดไหมครับ: '',
    ใช่: '',
    'ใช่ค่ะ ฉันเป็นคนจีน': '',
    ได้: '',
    ได้ครับ: '',
    ไปครับ: '',
    ไปไหนคะ: '',
    ไปไหนดี: '',
    ไปไหม: '',
    ไม่: '',
    ไม่เป็นไร: '',
    'ไม่เป็นไร ผมรอได้': '',
    ไม่เป็นไรค่ะ: '',
    ไม่เผ็ดค่ะ: '',
    ไม่ใช่ครับ: '',
    ไหม: '',
  },
  yue: {
    '件衫好靚。': '',
    '你係唔係香港人？': '',
    '你去唔去？': '',
    '你幾時嚟香港？': '',
    '你想食咩？': '',
    '你想飲咩？': '',
    '你鍾唔鍾意香港？': '',
    '你食咗飯未呀？': '',
    佢: '',
    '佢係我朋友。': '',
    '佢叫阿明。': '',
    '佢喺度食飯。': '',
    係: '',
    冇: '',
    呢度: '',
    '呢度好靚。': '',
    '呢本書係我嘅。': '',
    咩: '',
    唔: '',
    唔該: '',
    '唔該借借。': '',
    喺: '',
    嘅: '',
    嘢: '',
    嚟: '',
    多謝: '',
    '多謝你份禮物。': '',
    '我冇時間。': '',
    我哋: '',
    '我哋去睇戲。': '',
    '我哋去飲茶。': '',
    '我唔食辣。': '',
    '我喺屋企。': '',
    '我好鍾意食點心。': '',
    '我想買嘢。': '',
    早晨: '',
    '早晨，陳生！': '',
    '有冇奶茶？': '',
    '洗手間喺邊度？': '',
    睇: '',
    邊度: '',
    鍾意: '',
    靚: '',
    食: '',
    飲: '',
  },
};
