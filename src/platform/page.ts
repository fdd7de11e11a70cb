/** The phone starts the registered application by itself. */
export const startInPage = (_name: string) => {};

export const setPageLanguage = (_language: string) => {};

export const offerNavigation = (_openScreen: (name: string, params: object) => void) => {};
