/** The phone starts the registered application by itself. */
export const startInPage = (_name: string) => {};
