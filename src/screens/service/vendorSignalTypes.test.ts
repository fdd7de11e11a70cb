/*
 * Checks for each vendor how many signal types it offers and that one of them carries the expected
 * label.
 */
import { vendorSignalTypes } from './vendorSignalTypes';

test.each([
  ['BOSCH', 25, 'communication_trouble', 'GPRS İletişim Hatası'],
  ['TEKNIM', 10, 'communication_trouble', 'İletişim Hatası'],
  ['HALDEN', 4, 'no_hdd', 'Harddisk'],
  ['UNV', 4, 'video_lost', 'Video Kaybı'],
  ['IVIDEON', 4, 'clip_ready', 'Klip Alma'],
  ['DAHUA', 3, 'video_sabotage', 'Video Sabotaj'],
  ['QUILLO', 3, 'battery_low', 'Batarya Hatası'],
  ['PROSEC', 3, 'abort', 'Event iptal edildi'],
])('%s offers %i signal types with its own labels', (vendor, count, value, label) => {
  // The count matters because a reported type without a matching row is dropped silently and would
  // otherwise go unnoticed.
  const offered = vendorSignalTypes[vendor];
  expect(offered).toHaveLength(count);
  expect(offered).toContainEqual(expect.objectContaining({ value, label }));
});
