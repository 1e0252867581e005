#include <stdio.h>

#include "njd.h"

/** Whether a word is written with these letters in front. */
int begins(const NJDNode *word, const char *letters);

/* Between the engine's own steps, in this order. */
void mendRules(NJD *words);
void mendPhrases(NJD *words);
void mendAccents(NJD *words);
