/** File types by the first characters of the Base64 text. */
const types = { JVBERi: 'pdf', iVBORw: 'png', '/9j/': 'jpg' };

/** The fields of a document's record that depend on its content. */
export const contentFields = (content: string) => ({
  content,
  size: Buffer.byteLength(content, 'base64'),
  type: Object.entries(types).find(([start]) => content.startsWith(start))?.[1],
});
