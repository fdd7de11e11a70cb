// Real panels use a cipher that only the backend knows. Those of the sandbox use Base64 instead.
export const encipher = (text: string) => Buffer.from(text).toString('base64');
export const decipher = (text: string) => Buffer.from(text, 'base64').toString();
