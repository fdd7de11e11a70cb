/** Photos are cropped and scaled to this size, in pixels. */
export const photoSize = { width: 300, height: 400 };

/** The largest part around a picture's middle that has the proportions of a photo. */
export function photoPart({ width, height }: { width: number; height: number }) {
  const scale = Math.min(width / photoSize.width, height / photoSize.height);
  const part = {
    width: Math.floor(photoSize.width * scale),
    height: Math.floor(photoSize.height * scale),
  };
  return {
    ...part,
    originX: Math.floor((width - part.width) / 2),
    originY: Math.floor((height - part.height) / 2),
  };
}

// Path separators, and characters that a file's address can't contain unescaped.
const plain = (text: string) => text.replace(/[\0-\x1f"#%*/:<>?[\\\]^`{|}]/g, '_');

/** A safe file name. Names are typed by other users and could otherwise lead to another folder. */
export function fileName(name: string, type?: string | null) {
  const stem = plain(name).replace(/^[.\s]+/, '') || '_';
  // File systems allow 255 bytes, and a letter may take several.
  const short = Array.from(stem).slice(0, 80).join('');
  return type ? `${short}.${plain(type).slice(0, 10)}` : short;
}
