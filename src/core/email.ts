/**
 * Turkish keyboards write İ for a capital i. Its plain small letter keeps the dot as a second character, and Turkish rules
 * would make an ı of I: servers know neither.
 */
export const lowerCaseEmail = (email: string) => email.replaceAll('İ', 'i').toLowerCase();
