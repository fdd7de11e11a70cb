import { getDocumentAsync } from 'expo-document-picker';
import { File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { startActivityAsync } from 'expo-intent-launcher';
import { Platform, Share } from 'react-native';
import { fileName, photoPart, photoSize } from './fileShape';

export type ChosenFile = {
  name: string;
  /** In bytes, where the source tells it. */
  size?: number;
  /** The media type, where the source tells it. */
  type?: string;
  /** The content as Base64 text. It can be large: look at the size first. */
  read: () => Promise<string>;
};

export type SavedFile = {
  /** Shows the file in another application; rejects when there is none for it. */
  open: () => Promise<void>;
};

/** A new photo, cut to its frame; nothing when the user changes their mind. Rejects without the camera's permission. */
export async function takePhoto(): Promise<ChosenFile | undefined> {
  // Android's camera asks by itself.
  if (Platform.OS === 'ios') await requestCameraPermissionsAsync();
  const { width, height } = photoSize;
  const { assets } = await launchCameraAsync({ allowsEditing: true, aspect: [width, height] });
  if (!assets) return undefined;

  const [taken] = assets;
  const cut = ImageManipulator.manipulate(taken.uri).crop(photoPart(taken)).resize(photoSize);
  const photo = new File((await (await cut.renderAsync()).saveAsync({ format: SaveFormat.JPEG })).uri);
  return { name: photo.name, size: photo.size, type: 'image/jpeg', read: () => photo.base64() };
}

/** Any file that the user picks; nothing when they change their mind. */
export async function pickFile(): Promise<ChosenFile | undefined> {
  // Android can read a file where it lies: a copy would be made before anybody knows how large it is.
  const { assets } = await getDocumentAsync({ copyToCacheDirectory: Platform.OS === 'ios' });
  if (!assets) return undefined;

  const [{ uri, name, size, mimeType }] = assets;
  return { name, size, type: mimeType, read: () => new File(uri).base64() };
}

/** Writes Base64 content to the documents of the application, over an older file of the same name. */
export async function saveFile(name: string, type: string | undefined, content: string): Promise<SavedFile> {
  const file = new File(Paths.document, fileName(name, type));
  file.write(content, { encoding: 'base64' });
  return { open: () => show(file) };
}

const mayReadIt = 1;

async function show(file: File) {
  if (Platform.OS === 'ios') await Share.share({ url: file.uri });
  else {
    // Without a type Android asks for the file's own.
    await startActivityAsync('android.intent.action.VIEW', { data: file.contentUri, flags: mayReadIt });
  }
}
