/* Where a sentence rises and falls: what the engine, which joins words by their class alone, gets wrong. */
#include "accents.h"

#include <string.h>

int begins(const NJDNode *word, const char *letters) {
  return word && word->string && !strncmp(word->string, letters, strlen(letters));
}

static int is(const char *value, const char *other) { return value && !strcmp(value, other); }
static int isForm(const NJDNode *word, const char *form) {
  return word->cform && !strncmp(word->cform, form, strlen(form));
}
static int isNumber(const NJDNode *word) { return is(word->pos_group1, "数"); }

/** Belongs to the word before: particles, endings. */
static int isLittle(const NJDNode *word) { return is(word->pos, "助詞") || is(word->pos, "助動詞"); }

static int beginsWithNumber(const NJDNode *word) {
  const char *numbers[] = {"一", "二", "三", "四", "五", "六", "七", "八", "九", "十"};
  for (int i = 0; i < 10; i++)
    if (begins(word, numbers[i])) return 1;
  return 0;
}

/** 二つ, or 時間 in 二時間. */
static int isCount(const NJDNode *word) {
  return beginsWithNumber(word) || (word->prev && isNumber(word->prev));
}

/** How a word changes the accent of those before it. */
void mendRules(NJD *words) {
  for (NJDNode *word = words->head; word; word = word->next) {
    NJDNode *next = word->next;
    if (!next) break;
    /* 名前 and お名前 are both flat. */
    if (is(word->pos, "接頭詞") && (is(word->string, "お") || is(word->string, "ご")) && is(next->pos, "名詞"))
      NJDNode_set_chain_rule(next, next->acc == next->mora_size ? "P6" : "P1");
    /* 七人 is one word, and 十七人 falls where it does. */
    if (isNumber(word) && !isNumber(next) && beginsWithNumber(next)) NJDNode_set_chain_rule(next, "C1");
    /* 食べる falls behind ベ, but 食べて, 食べた and 食べに behind タ. */
    if (!is(word->pos, "動詞") || !isForm(word, "連用形")) continue;
    int toDo = is(next->string, "に") && is(next->pos, "助詞");
    int done = word->ctype && !strncmp(word->ctype, "一段", 6) &&
               (is(next->pos, "助詞") ? begins(next, "て") || begins(next, "た") || begins(next, "ちゃ")
                                      : is(next->ctype, "特殊・タ"));
    if (toDo) NJDNode_set_chain_rule(next, "動詞%F1");
    if ((toDo || done) && word->mora_size > 1 && word->acc == word->mora_size) word->acc--;
  }
}

/** Whether a word is said in one breath with the one before it; -1 leaves that to the engine. */
static int isJoined(const NJDNode *word) {
  const NJDNode *before = word->prev;
  /* 痛いんです, 大きいのは */
  if (is(word->pos_group1, "非自立") && (is(word->string, "の") || is(word->string, "ん"))) return 1;
  /* おいしそう is a look, おいしいそう hearsay. */
  if (is(word->string, "そう") && is(word->pos_group1, "特殊"))
    return is(before->pos, "名詞") || isForm(before, "連用") || isForm(before, "ガル接続");
  /* すみませんが */
  if (is(word->string, "が") && is(before->pos, "感動詞")) return 1;
  /* 学生じゃ ありません */
  if (is(word->string, "あり") && is(word->pos, "助動詞")) return 0;
  /* 図書館でしましょう has no です. */
  if (is(word->string, "でし") && word->next && is(word->next->ctype, "特殊・マス")) return 0;
  if (isLittle(word)) return -1;
  /* 一番 好き, おかわり お願いします */
  if (is(word->string, "好き") || is(word->string, "お願い")) return 0;
  /* 三年前 */
  if (is(word->string, "前") && is(before->pos_group1, "接尾") && isCount(before)) return 1;
  /* 一緒に 映画を; あの 高い山 */
  if (is(word->pos, "感動詞") || is(before->pos, "感動詞") || is(before->string, "あの")) return 0;
  /* 早く 寝る, すごく 難しい */
  if (is(before->pos, "形容詞") && is(word->pos_group1, "自立")) return 0;
  /* タオル 一枚, 二つ お願いします */
  if (is(word->pos, "名詞") && is(before->pos, "名詞") && !is(word->pos_group1, "接尾"))
    if (!isNumber(before) && (isNumber(word) || isCount(before))) return 0;
  return -1;
}

void mendPhrases(NJD *words) {
  for (NJDNode *word = words->head ? words->head->next : NULL; word; word = word->next) {
    const int joined = isJoined(word);
    if (joined >= 0) word->chain_flag = joined;
  }
}

/** 行かない is flat, and so is 行かないと思う, but 行かなかった, 行かなければ, 行かなくて and 行かないから fall behind ナ. */
static int isFallingNot(const NJDNode *word) {
  const NJDNode *next = word->next;
  if (!is(word->pos, "助動詞") || !next) return 0;
  if (is(word->string, "なかっ") || is(word->string, "なけれ")) return 1;
  if (is(word->string, "なく")) return begins(next, "て");
  if (!is(word->string, "ない") || is(next->pos_group1, "格助詞")) return 0;
  return isLittle(next) || is(next->pos_group1, "非自立");
}

/** No accent rests on ン, ッ or the second half of a long vowel: it moves to the mora before, as in 千円, セ＼ンエン. */
static int settled(const NJDNode *first) {
  int mora = 0, light = 0;
  for (const NJDNode *word = first; word && (word == first || word->chain_flag == 1); word = word->next) {
    /* Each kana takes three bytes, and so does the mark of a silent vowel. */
    for (const char *kana = word->pron; kana && strlen(kana) >= 3; kana += 3) {
      const char one[] = {kana[0], kana[1], kana[2], 0};
      if (!strcmp(one, "’") || strstr("ァィゥェォャュョヮ", one)) continue;
      mora++;
      if (!strstr("ンッー", one)) light = mora;
      if (mora == first->acc && light) return light;
    }
  }
  return first->acc;
}

void mendAccents(NJD *words) {
  int before = 0;
  for (NJDNode *first = words->head, *word = first; word; before += word->mora_size, word = word->next) {
    if (word->chain_flag != 1) {
      /* 十 一時 is one phrase. */
      if (isNumber(word) && word->prev && isNumber(word->prev) && first->acc == 0) {
        word->chain_flag = 1;
        first->acc = word->acc ? before + word->acc : 0;
      } else {
        first = word;
        before = 0;
      }
    } else if (isFallingNot(word) && (first->acc == 0 || first->acc > before)) {
      first->acc = before + 1;
    }
  }
  for (NJDNode *first = words->head; first; first = first->next)
    if (first->chain_flag != 1 && first->acc) first->acc = settled(first);
}
