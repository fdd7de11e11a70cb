/** Ignores the phone's language, so that a name has the same initials on every phone. */
const firstLetters = (words: string[]) => words.map(([first = '']) => first.toUpperCase()).join('');

/** The first letter of every word. */
export const initialsOf = (text = '') => firstLetters(text.split(' '));

/** The first letters of the first and the last word. */
export function concateFirstLetters(text = ' ') {
  const words = text.split(' ');
  return firstLetters(words.length > 1 ? [words[0], words[words.length - 1]] : words);
}
