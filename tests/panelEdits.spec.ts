/*
 * Checks that editing a stored alarm panel changes what the user touched and nothing else. The
 * tests take a snapshot of the stored device, walk through the steps of the edit form, and compare
 * the stored result with that snapshot. The first test also changes data through the backend while
 * the application already shows the panel; the second makes loads and the saving fail on the way.
 * The order matters: snapshots come before the edit, and failures are arranged right before the
 * request they are meant for.
 */
import { callBackend, expect, stored, test } from './app';
import { answer, button, fillIn, goOn, openDevices, press, save, sheet, startEditing } from './steps';

test('an edit of a panel keeps changes by other users, and deletes a partition together with its zones', async ({
  openApp,
  page,
}) => {
  // On this small phone, too, the last button of the highest sheet must be in view.
  await page.setViewportSize({ width: 360, height: 640 });
  await openApp();
  await openDevices(page, 'Yakamoz Pastanesi Merkez');
  await expect(page.getByText('Alarm Paneli', { exact: true })).toBeVisible();
  const panelNow = async () => (await stored(page, 'DEVICE', { name: 'Alarm Paneli' }))[0];
  const { id, config } = await panelNow();
  const users = { ...config.panel_users, 3: 'Yeni Usta' };
  // Sent after the device is on screen, so the application's copy is outdated by now. Saving that
  // copy unchanged would undo the new user.
  await callBackend(page, 'PATCH', `/devices/${id}`, { config: { panel_users: users } });
  // A reference into `config`, not a copy: changing it later also changes the snapshot.
  const window = config.partitions[2].zones[3];
  await callBackend(page, 'PATCH', `/areas/${window.area_id}`, { name: 'Teras' });

  await startEditing(page, 'Alarm Paneli');
  await goOn(page, ['İletişim Yöntemi', 'Cihaz Modeli', 'Bölüm Bilgileri']);
  await page.getByText('Zemin Kat').click();
  await press(page, 'SİL');
  await expect(sheet(page)).toContainText('bu bölgeler de silinecektir');
  await press(page, 'BÖLÜMÜ SİL');
  await expect(sheet(page)).toContainText('Bölüm silindi');
  await answer(page, 'KAPAT');
  await goOn(page, ['Bölge Bilgileri']);
  await page.getByText(window.name).click();
  await expect(button(page, 'İPTAL')).toBeInViewport({ ratio: 1 });
  await save(page);
  await goOn(page, ['Çıkış Bilgileri']);
  // Outputs 1 and 3 are stored, so the third one can't be number 3.
  await press(page, 'ÇIKIŞ EKLE');
  await fillIn(page, 'Çıkış Adı', 'Zil');
  await save(page);
  await goOn(page, ['Tuş Takımı Kullanıcıları', 'Cihaz Abonelik Paketi', 'Özet']);
  await press(page, 'ONAYLA');
  await expect(sheet(page)).toContainText('Cihaz bilgileri kaydedildi');

  // Puts the area's new name into the snapshot, which is what the saved zone is expected to
  // contain.
  window.area_name = 'Teras';
  // Numeric keys are listed in ascending order, so this drops partition 1, the deleted one. The
  // rest are numbered from 1 again: the former partition 2 becomes 1, and its zones keep their
  // numbers.
  const [, ...partitions] = Object.values(config.partitions);
  expect((await panelNow()).config).toEqual({
    ...config,
    io: { ...config.io, 4: 'Zil' },
    panel_users: users,
    partitions: Object.fromEntries(partitions.map((each, index) => [index + 1, each])),
  });
});

test('a panel without a package can be edited, also after its areas and packages failed to load', async ({
  openApp,
  page,
  sandbox,
}) => {
  // Fails a single query for the model. It has to be called directly before the step that sends
  // that query; the next attempt gets the normal reply.
  const failOnce = (model: string) =>
    sandbox.replyWith({
      request: { path: '/v1/queries', body: { model } },
      reply: { status: 500 },
      times: 1,
    });
  await openApp();
  await openDevices(page, 'Yakamoz Pastanesi Şube');
  await expect(page.getByText('Depo Girişi')).toBeVisible();
  const [before] = await stored(page, 'DEVICE', { name: 'Depo Girişi' });
  await startEditing(page, 'Depo Girişi');
  await page.getByLabel('Cihaz Adı').fill('Arka Kapı');
  await goOn(page, ['İletişim Yöntemi', 'Cihaz Modeli']);

  await failOnce('AREA');
  await press(page, 'DEVAM');
  await expect(sheet(page)).toContainText('Beklenmeyen hata');
  await answer(page, 'TAMAM');
  // The second failure hits the load that starts when the partition is opened. Its list then
  // offers a retry in place of the areas, and pressing it must bring them.
  await failOnce('AREA');
  await page.getByText('Bölüm 1').click();
  await page.getByRole('combobox').filter({ hasText: 'tekrar deneyin' }).click();
  await expect(page.getByRole('combobox')).toContainText('Giriş');
  await answer(page, 'İPTAL');
  await press(page, 'Yenile');
  await page.getByText('Bölüm 1').click();
  await expect(page.getByRole('combobox')).toContainText('Giriş');
  await answer(page, 'İPTAL');

  await goOn(page, ['Bölge Bilgileri', 'Çıkış Bilgileri', 'Tuş Takımı Kullanıcıları']);
  await failOnce('DEVICEPACKAGE');
  await press(page, 'DEVAM');
  await answer(page, 'TAMAM');
  await press(page, 'Yenile');
  await goOn(page, ['Özet']);
  await expect(page.getByText('Paket Seçilmedi')).toBeVisible();

  // A reply without any sign of success must count as a failure, even though no error status is
  // set. The next confirmation then goes through.
  await sandbox.replyWith({ request: { method: 'PATCH' }, reply: { body: {} }, times: 1 });
  await press(page, 'ONAYLA');
  await expect(sheet(page)).toContainText('İşlem Yapılamadı');
  await answer(page, 'TAMAM');
  await press(page, 'ONAYLA');
  await expect(sheet(page)).toContainText('Cihaz bilgileri kaydedildi');
  const [after] = await stored(page, 'DEVICE', { id: before.id });
  // `updatedAt` is taken from the result because saving changes it. Everything else must equal the
  // snapshot, so the edit adds no package to a panel that had none.
  expect(after).toEqual({ ...before, name: 'Arka Kapı', updatedAt: after.updatedAt });
});
