import { getDocumentAsync } from 'expo-document-picker';
import { File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { startActivityAsync } from 'expo-intent-launcher';
import { Platform, Share } from 'react-native';
import { fileName, photoPart, photoSize } from './fileShape';

export type ChosenFile = {
  name: string;
  /** In bytes, if known. */
  size?: number;
  /** The media type, if known. */
  type?: string;
  /** The content as Base64 text. It can be large: look at the size first. */
  read: () => Promise<string>;
};

export type SavedFile = {
  /** Opens the file in another application; rejects if none can show it. */
  open: () => Promise<void>;
};

/** Takes a photo and crops it. Gives nothing if the user cancels, and rejects without permission for the camera. */
export async function takePhoto(): Promise<ChosenFile | undefined> {
  // On Android the camera library itself asks for permission.
  if (Platform.OS === 'ios') await requestCameraPermissionsAsync();
  const { width, height } = photoSize;
  const { assets } = await launchCameraAsync({ allowsEditing: true, aspect: [width, height] });
  if (!assets) return undefined;

  const [taken] = assets;
  const cut = ImageManipulator.manipulate(taken.uri).crop(photoPart(taken)).resize(photoSize);
  const photo = new File((await (await cut.renderAsync()).saveAsync({ format: SaveFormat.JPEG })).uri);
  return { name: photo.name, size: photo.size, type: 'image/jpeg', read: () => photo.base64() };
}

/** Lets the user pick any file. Gives nothing if they cancel. */
export async function pickFile(): Promise<ChosenFile | undefined> {
  // Android can read a file in place. A copy would be made before the size can be checked.
  const { assets } = await getDocumentAsync({ copyToCacheDirectory: Platform.OS === 'ios' });
  if (!assets) return undefined;

  const [{ uri, name, size, mimeType }] = assets;
  return { name, size, type: mimeType, read: () => new File(uri).base64() };
}

/** Writes Base64 content to the application's documents folder. Replaces an older file of the same name. */
export async function saveFile(name: string, type: string | undefined, content: string): Promise<SavedFile> {
  const file = new File(Paths.document, fileName(name, type));
  file.write(content, { encoding: 'base64' });
  return { open: () => show(file) };
}

const grantRead = 1;

async function show(file: File) {
  if (Platform.OS === 'ios') await Share.share({ url: file.uri });
  else {
    // The intent needs no type: Android finds out the file's own.
    await startActivityAsync('android.intent.action.VIEW', { data: file.contentUri, flags: grantRead });
  }
}
