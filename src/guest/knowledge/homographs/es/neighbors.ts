/** How long something lasts: dos horas, mucho tiempo. “Hace buen tiempo” and “todos los días” tell no length. */
export const TIME = new RegExp(
  `^ (?:(?:ya|casi|solo|más de|menos de) )?(?:${[
    '\\d+|un[oa]?s?|dos|tres|cuatro|cinco|seis|siete|ocho|nueve|diez|once|doce|quince|veinte|treinta',
    'much[oa]s?|poc[oa]s?|vari[oa]s|algun[oa]s|tant[oa]s?|bastantes?|medi[oa]|cuánt[oa]s?',
  ].join('|')}) (?:\\S+ )?(?:años?|mes(?:es)?|semanas?|días?|horas?|minutos?|tiempo|rato|siglos?)(?!\\p{L})`,
  'u',
);
