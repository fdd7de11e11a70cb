/*
 * Adds a smart panel from the choice of its model to the confirmation, while the sandbox breaks
 * the connection at chosen commands. Each fault is ordered just before the press that runs into
 * it, so these lines must keep their order.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { waits } from '../../src/core/waits';
import { expect } from '../app';
import { panelPauses, quick } from '../timers';
import { test } from './phone';

test.use({ pauses: panelPauses });

test('a smart panel with a bad connection is found, set up by cable and added', async ({
  phone,
  sandbox,
}) => {
  const breakOff = (cmd: string, act = 'refuse') => sandbox.post('/panels', { cmd, act });
  await phone.startDevice('Yakamoz Pastanesi Merkez', 'Akıllı Hırsız Alarm Paneli', {});
  await phone.press('Cihaz Markası');
  await phone.press('OSTRA365');
  await phone.press('Cihaz Modeli');
  await phone.press('4G');
  await phone.press('DEVAM');

  // The test presses nothing twice after a refusal, so the application has to connect again by
  // itself.
  await breakOff('connect');
  await phone.press('OS4-10417');
  await phone.type('İsim giriniz', 'Atölye');
  await phone.press('DEVAM');
  await phone.type('Tuş Takımı Şifresi Giriniz', '2468');
  await phone.press('DEVAM');
  // Both steps label their field alike, so the second must be on screen before the code is typed
  // again.
  await phone.see('Şifreyi Tekrar Girin');
  await phone.type('Tuş Takımı Şifresi Giriniz', '2468');
  await phone.press('DEVAM');
  await phone.press('Komşu Kafe');
  // For this long after the last network arrived, the next button would only ask the installer to wait.
  await pause(quick(waits.panelNetworks));
  await phone.press('Ethernet Bağlantısı');
  await phone.see('IP Adresi');
  await breakOff('SetDHCP', 'drop');
  await breakOff('connect');
  await phone.press('DEVAM');
  await phone.press('Akıllı Panel');
  expect((await sandbox.get('/panels')).commands).toContainEqual({ cmd: 'StopBLE' });
  await phone.press('DEVAM');
  await phone.press('ONAYLA');
  await phone.see('Cihaz Eklendi');
});
