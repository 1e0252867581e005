/** The Chinese font draws ’ as wide as a character, which would tear “l’hôtel” and “I’m” apart. No letter changes its place. */
export const keepTogether = (text: string): string => text.replace(/([a-zà-öø-ÿœ])’/gi, "$1'");
