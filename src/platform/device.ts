/*
 * Gives the device's identifier, model and brand, with an empty text for whatever is unknown; only
 * iOS looks up the identifier asynchronously.
 */
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export async function deviceInformation() {
  const id = Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId();
  return { id: id ?? '', model: Device.modelName ?? '', brand: Device.brand ?? '' };
}
