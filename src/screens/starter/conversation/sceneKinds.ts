import type { Bilingual } from '../../../data/schema';
import {
  Briefcase,
  FileText,
  type Icon,
  MessagesSquare,
  Music,
  Plane,
  Sparkles,
  Tv,
  Users,
} from '../../../ui/icons';

interface SceneKind {
  icon: Icon;
  /** Stands where a scene has no line that introduces it. */
  label?: Bilingual;
}

type Kinds = Record<string, SceneKind> & { listening: SceneKind };

const JAPANESE: Kinds = {
  topik1: { icon: FileText, label: { zh: 'JLPT N5 听读', en: 'Listening and reading for JLPT N5' } },
  kpop: { icon: Sparkles, label: { zh: '原创校园语境', en: 'At school' } },
  travel: { icon: Plane, label: { zh: '赴日实战对话', en: 'In Japan' } },
  listening: { icon: Tv, label: { zh: '生活影视对白', en: 'Everyday lines and films' } },
};

const ENGLISH: Kinds = {
  topik1: { icon: FileText, label: { zh: 'A2 Key 听读', en: 'Listening and reading for A2 Key' } },
  kpop: { icon: Briefcase, label: { zh: '工作沟通任务', en: 'At work' } },
  travel: { icon: Plane, label: { zh: '英语旅行实战', en: 'On a journey' } },
  listening: { icon: Tv, label: { zh: '日常英语对白', en: 'Everyday English' } },
};

const OTHERS: Kinds = {
  core: { icon: Users, label: { zh: '生活任务', en: 'Everyday life' } },
  topik1: { icon: FileText, label: { zh: 'TOPIK I 短对话', en: 'Short dialogues for TOPIK I' } },
  kpop: { icon: Music, label: { zh: '原创教学歌语境', en: 'A song for learners' } },
  travel: { icon: Plane, label: { zh: '旅行实战对话', en: 'On a journey' } },
  listening: { icon: Tv, label: { zh: '韩剧·综艺对白', en: 'Dramas and shows' } },
};

/** What kind of scene a goal has. */
export function sceneKind(language: string, track: string): SceneKind {
  if (language === 'th' || language === 'es') return { icon: MessagesSquare };
  const kinds = { ja: JAPANESE, en: ENGLISH }[language] ?? OTHERS;
  return kinds[track] ?? kinds.listening;
}
