/** A photo is as large as the frame that it is cut to. */
export const photoSize = { width: 300, height: 400 };

/** The largest part around a picture's middle that fills the photo's frame. */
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

// Besides the separators, these are what an address of a file can't hold as they are.
const plain = (text: string) => text.replace(/[\0-\x1f"#%*/:<>?[\\\]^`{|}]/g, '_');

/** Names come from other people: this one names a single file, in whatever folder it is put. */
export function fileName(name: string, type?: string | null) {
  const stem = plain(name).replace(/^[.\s]+/, '') || '_';
  // Storage counts bytes, up to 255, and a letter may take several.
  const short = Array.from(stem).slice(0, 80).join('');
  return type ? `${short}.${plain(type).slice(0, 10)}` : short;
}
