/** The first characters of a document's Base64 text tell its kind. */
const types = { JVBERi: 'pdf', iVBORw: 'png', '/9j/': 'jpg' };

/** What the record of a document says about its content. */
export const contentFields = (content: string) => ({
  content,
  size: Buffer.byteLength(content, 'base64'),
  type: Object.entries(types).find(([start]) => content.startsWith(start))?.[1],
});
