/*
 * Fills in the form of a new bridge, then plays the bridge's part by publishing a success message
 * under the MAC address typed earlier.
 */
import { expect } from '../app';
import { test } from './phone';

test('a new bridge, up to its report that it has reached the platform', async ({ phone, sandbox }) => {
  await phone.startDevice('Yakamoz Pastanesi Merkez', 'Korvane Bridge');
  await phone.press('Cihaz Markası');
  await phone.press('KORVANE');
  await phone.press('Cihaz Modeli');
  await phone.press('Bridge');
  await phone.type('Cihaz MAC Adresi', '4c11ae905be2');
  await phone.press('Alan');
  await phone.press('Salon');
  await phone.press('DEVAM');
  await phone.press('TAMAM');
  for (let phase = 1; phase < 4; phase++) await phone.press('DEVAM');
  // Waits for one entry, so that nothing is published before the application has made contact.
  await expect.poll(async () => (await sandbox.get('/realtime')).heard).toHaveLength(1);
  await sandbox.post('/realtime/publish', { channel: '4c11ae905be2', data: { success: true } });
  await phone.see('Cihazınız başarılı bir şekilde bağlandı.');
});
