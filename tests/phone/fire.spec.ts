/*
 * Adds a fire panel step by step and ends when its first loop appears under the name typed for it.
 */
import { test } from './phone';

test('a new fire panel, up to its first loop', async ({ phone }) => {
  await phone.startDevice('Yakamoz Pastanesi Merkez', 'Yangın Alarm Sistemi');
  await phone.press('Cihaz Markası');
  await phone.press('GLOBAL');
  await phone.press('Cihaz Modeli');
  await phone.press('Juno-Net');
  await phone.press('İletişim Modülü');
  await phone.press('Santral');
  await phone.type('Panel No', '12');
  await phone.press('DEVAM');
  await phone.press('DEVAM');
  // The next step has a button with the same label, so the test waits for these instructions to
  // vanish before it presses again.
  await phone.gone(/belirtilen adımları/);
  await phone.press('DEVAM');
  await phone.see('Bağlantı Şekli');
  await phone.press('DEVAM');
  await phone.see('CİHAZ BAĞLANTISINI SİL');
  await phone.press('DEVAM');
  await phone.press('LOOP EKLE');
  await phone.press('Loop No');
  await phone.press('Loop 2');
  await phone.type('Loop Adı', 'Bodrum');
  await phone.press('KAYDET');
  await phone.press('KAPAT');
  await phone.see('Bodrum');
});
