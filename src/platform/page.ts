/** The phone starts the registered application by itself. */
export const startInPage = (_name: string) => {};

export const setPageLanguage = (_language: string) => {};
