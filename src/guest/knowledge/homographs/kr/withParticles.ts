const PARTICLES =
  '이|가|을|를|은|는|도|에|에서|으로|로|만|하고|한테|의|이에요|예요|입니다|이나|나|씩|쯤|까지\\S*|부터|밖에|에도|에는|께|께는|이면|이고|이다|이라고|이세요|이야|이잖아요?|이었\\S*';

/** A noun with a particle. By itself it may be another word: “이 버스”. */
export const noun = (word: string) => new RegExp(`^${word}(?:${PARTICLES})$`);

/** A number stands before it: “개” is none of 개월. */
export const counter = (word: string) => new RegExp(`^${word}(?:${PARTICLES})?$`);
