/** The first letters of the first and the last word, as capitals. */
export function concateFirstLetters(text = ' ') {
  const words = text.split(' ');
  const letters = [words[0], ...(words.length > 1 ? [words[words.length - 1]] : [])].map(
    (word) => [...word][0] ?? '',
  );
  // Not by the language's rules: a name reads the same on every phone.
  return letters.join('').toUpperCase();
}
