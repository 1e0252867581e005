type Id = string | number;

const readingKey =
  <Name extends string>(name: Name) =>
  (id: Id) =>
    ['reading', name, id] as const;

/**
 * The keys of server reads that several features share. Answers are marked stale by the beginning of their key,
 * so the order of the elements decides what such a mark reaches.
 */
export const qk = {
  // Account and progress. `user` is the learner's id, the empty text when nobody is signed in.
  bookOverview: (user: string, language: string) => ['me', 'book-overview', user, language] as const,
  activeBook: (user: string, language: string) => ['me', 'active-book', user, language] as const,
  userBooks: (user: string, language: string) => ['me', 'books', user, language] as const,
  profile: (user: string) => ['me', 'profile', user] as const,
  experience: (user: string) => ['me', 'experience', user] as const,
  streak: (user: string) => ['me', 'streak', user] as const,
  achievements: (user: string) => ['me', 'achievements', user] as const,
  stickers: (user: string) => ['me', 'stickers', user] as const,
  dailyQuests: (user: string) => ['me', 'daily-quests', user] as const,
  levelTitle: (level: number) => ['me', 'level-title', level] as const,
  learningHub: (user: string, bookId: string) => ['learning-hub', user, bookId] as const,
  bookStats: (user: string, language: string) => ['wb', 'stats', user, language] as const,
  reportSummary: (user: string, language: string, period: string) =>
    ['learning-report', 'summary', user, language, period] as const,
  grammar: (language: string) => ['learn', 'grammar', language] as const,
  /** The language first, the other way round than the arguments. */
  grammarProgress: (user: string, language: string) =>
    ['learn', 'grammar', 'progress', language, user] as const,

  // Search. Script and dialect are filled in the Cantonese edition only.
  search: (language: string, text: string, script = '', dialect = '') =>
    ['learn', 'search', language, script, dialect, text] as const,
  unifiedSearch: (language: string, text: string, types: string) =>
    ['learn', 'search', 'unified', language, text, types] as const,
  searchTrending: (language: string, limit: number, script = '', dialect = '') =>
    ['learn', 'search', 'trending', language, limit, script, dialect] as const,
  searchDailyPick: (language: string, script = '', dialect = '') =>
    ['learn', 'search', 'daily-pick', language, script, dialect] as const,

  // Words and study
  vocabularyBooks: (language: string) => ['vocabulary', 'books', language] as const,
  wordsSettings: (user: string) => ['words', 'settings', user] as const,
  starterReview: (user: string, language: string) => ['words', 'starter-review', user, language] as const,
  eliminateWords: (user: string, language: string, count: number, order: string) =>
    ['eliminate', 'words', user, language, count, order] as const,
  mixedWords: (user: string, bookId: string, newLimit: number, order: string, reviewLimit = -1) =>
    ['mixed', 'words', user, bookId, newLimit, order, reviewLimit] as const,
  /** `order` names the learner, the book and, behind the last bar, the order of its words. */
  radioBookPage: (order: string, page: number) => ['radio-book-page', order, page] as const,
  wordAiContent: (wordId: string) => ['classroom', 'ai-content', wordId] as const,
  learningPlan: (user: string, bookId: string) => ['learning-plan', user, bookId] as const,
  planWords: (user: string, bookId: string, wordIds: string) =>
    ['learning-plan', 'words', user, bookId, wordIds] as const,

  // Exam
  examCatalog: (language: string) => ['exam', 'catalog', language] as const,
  examPapers: (language: string, family: string, level: string) =>
    ['exam', 'papers', language, family, level] as const,
  examDashboard: (language: string, family: string, level: string) =>
    ['exam', 'dashboard', language, family, level] as const,
  examAttempts: (language: string, page: number, pageSize: number) =>
    ['exam', 'attempts', language, page, pageSize] as const,
  examPaper: (paperId: string) => ['exam', 'paper', paperId] as const,
  examPaperQuestions: (paperId: string) => ['exam', 'paper-questions', paperId] as const,
  examMockSets: (paperId: string) => ['exam', 'mock-sets', paperId] as const,
  examVariations: (paperId: string) => ['exam', 'variations', paperId] as const,
  examLessonPacks: (paperId: string) => ['exam', 'lesson-packs', paperId] as const,
  examTrainingPacks: (paperId: string) => ['exam', 'training-packs', paperId] as const,
  examMockSet: (mockSetId: string) => ['exam', 'mock-set', mockSetId] as const,
  examLessonPack: (packId: string) => ['exam', 'lesson-pack', packId] as const,
  examTrainingPack: (packId: string) => ['exam', 'training-pack', packId] as const,
  examAttemptReview: (attemptId: string) => ['exam', 'attempt-review', attemptId] as const,
  examTree: (language: string, family: string, level: string) =>
    ['exam', 'knowledge-tree', language, family, level] as const,
  examStudy: (pointId: string) => ['exam', 'study', pointId] as const,
  examReviewQueue: (language: string) => ['exam', 'review-queue', language] as const,
  examWeakVocab: (language: string) => ['exam', 'weak-vocabulary', language] as const,

  // Reading
  readingBooks: readingKey('books'),
  readingAuthors: readingKey('authors'),
  readingSessionStats: readingKey('session-stats'),
  readingLearningStats: readingKey('stats'),
  readingBook: readingKey('book'),
  readingBookProgress: readingKey('book-progress'),
  readingBookVocabulary: readingKey('book-vocabulary'),
  readingBookGrammar: readingKey('book-grammar'),
  readingBookEntities: readingKey('book-entities'),
  readingBookGlossary: readingKey('book-glossary'),
  readingCollections: readingKey('collections'),
  readingCollection: readingKey('collection'),
  readingVocabulary: readingKey('vocabulary'),
  readingHighlights: readingKey('highlights'),
  readingChapter: readingKey('chapter'),
  readingChapterGrammar: readingKey('chapter-grammar'),
  readingChapterQuestions: readingKey('chapter-questions'),
  readingChapterTranslations: readingKey('chapter-translations'),
  readingParagraphPerspectives: readingKey('paragraph-perspectives'),
  readingChapterReflection: readingKey('chapter-reflection'),
  readingDiscover: (filter = 'all') => ['reading', 'discover', filter] as const,
  readingBooksFiltered: (a: Id, b: Id) => ['reading', 'books', a, b] as const,
  readingProfile: () => ['reading', 'profile'] as const,
  readingShelf: () => ['reading', 'shelf'] as const,
  readingChapterParagraphs: (chapter: Id, a: Id = '', b: Id = '') =>
    ['reading', 'chapter-paragraphs', chapter, a, b] as const,
};
