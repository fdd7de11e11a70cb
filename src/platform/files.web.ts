import type { ChosenFile, SavedFile } from './files';
import { fileName, photoPart, photoSize } from './fileShape';

function choose(rest: { accept?: string; capture?: string } = {}): Promise<File | undefined> {
  const input = Object.assign(document.createElement('input'), { type: 'file', hidden: true, ...rest });
  // Safari may discard an input outside the page while its dialog is open. The choice would be lost.
  document.body.append(input);
  return new Promise<File | undefined>((resolve) => {
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  }).finally(() => input.remove());
}

const base64Of = (content: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,?/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });

/** Opens the camera on phones and asks for a picture elsewhere. The photo is cropped from its middle. */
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
 * The file types that open in the browser. Any other is downloaded again: an HTML document would run with this page's
 * origin and could read the session.
 */
const viewable = new Map([
  ['pdf', 'application/pdf'],
  ['jpg', 'image/jpeg'],
  ['jpeg', 'image/jpeg'],
  ['png', 'image/png'],
  ['bmp', 'image/bmp'],
]);

let latest = '';

export async function saveFile(name: string, type: string | undefined, content: string): Promise<SavedFile> {
  const media = viewable.get(type?.toLowerCase() ?? '') ?? 'application/octet-stream';
  const file = await (await fetch(`data:${media};base64,${content}`)).blob();
  // The browser keeps the whole file in memory until its address is revoked.
  URL.revokeObjectURL(latest);
  const url = (latest = URL.createObjectURL(file));
  Object.assign(document.createElement('a'), { href: url, download: fileName(name, type) }).click();
  return { open: async () => void window.open(url) };
}
