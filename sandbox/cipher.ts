// The cipher of real panels is the backend's own; the panels of the sandbox speak Base64.
export const encipher = (text: string) => Buffer.from(text).toString('base64');
export const decipher = (text: string) => Buffer.from(text, 'base64').toString();
