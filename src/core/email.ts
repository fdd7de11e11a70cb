/**
 * Turkish keyboards type İ for a capital i. `toLowerCase` would keep its dot as a second character, and the rules of
 * Turkish would turn I into ı: mail servers accept neither.
 */
export const lowerCaseEmail = (email: string) => email.replaceAll('İ', 'i').toLowerCase();
