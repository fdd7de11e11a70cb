import type { ChosenFile, SavedFile } from './files';
import { fileName, photoPart, photoSize } from './fileShape';

function choose(rest: { accept?: string; capture?: string } = {}): Promise<File | undefined> {
  const input = Object.assign(document.createElement('input'), { type: 'file', ...rest });
  return new Promise((resolve) => {
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });
}

const base64Of = (content: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,?/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });

/** Phones open their camera, other machines ask for a picture; its middle becomes the photo. */
export async function takePhoto(): Promise<ChosenFile | undefined> {
  const taken = await choose({ accept: 'image/*', capture: 'environment' });
  if (!taken) return undefined;

  const picture = await createImageBitmap(taken);
  const { originX, originY, width, height } = photoPart(picture);
  const canvas = Object.assign(document.createElement('canvas'), photoSize);
  const frame = [0, 0, photoSize.width, photoSize.height] as const;
  canvas.getContext('2d')!.drawImage(picture, originX, originY, width, height, ...frame);
  const photo = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg'));
  if (!photo) throw new Error('The picture could not be cut');
  return { name: taken.name, size: photo.size, type: photo.type, read: () => base64Of(photo) };
}

export async function pickFile(): Promise<ChosenFile | undefined> {
  const file = await choose();
  return file && { name: file.name, size: file.size, type: file.type, read: () => base64Of(file) };
}

/**
 * What a browser shows by itself. Anything else is downloaded again: a page among the documents would run with the
 * rights of this one.
 */
const shown = new Map([
  ['pdf', 'application/pdf'],
  ['jpg', 'image/jpeg'],
  ['jpeg', 'image/jpeg'],
  ['png', 'image/png'],
  ['bmp', 'image/bmp'],
]);

let latest = '';

export async function saveFile(name: string, type: string | undefined, content: string): Promise<SavedFile> {
  const media = shown.get(type?.toLowerCase() ?? '') ?? 'application/octet-stream';
  const file = await (await fetch(`data:${media};base64,${content}`)).blob();
  // The browser keeps the whole file for as long as it has an address.
  URL.revokeObjectURL(latest);
  const url = (latest = URL.createObjectURL(file));
  Object.assign(document.createElement('a'), { href: url, download: fileName(name, type) }).click();
  return { open: async () => void window.open(url) };
}
