/** “Notre” and “quatre” end like infinitives. */
export const INFINITIVE =
  '(?!(?:notre|votre|autre|quatre|encore|derrière|contre|hier|hiver|cher|premier|dernier|mer|sucre|beurre|verre|livre|lettre|chambre|père|mère|frère|bière|centre|montre)(?!\\p{L}))\\p{Ll}+(?:er|ir|re)(?!\\p{L})';
