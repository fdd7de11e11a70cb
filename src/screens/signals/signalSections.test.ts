/*
 * Checks which rows `signalSections` produces for a signal, and with which Turkish texts. Each
 * case adds a few fields to a bare signal and compares the resulting lines, including their order.
 */
import type { Signal } from '@/core/backend/signals';
import { tr } from '@/texts/tr/table';
import { signalSections } from './signalSections';

/**
 * None of these fields has a row of its own, so every line in a result comes from the case's
 * fields.
 */
const signal: Signal = { id: 's1', type: 'ping', createdAt: '2022-04-07T12:23:52.890Z' };

/**
 * Flattens the sections into "label: value" lines; the section titles are dropped.
 */
const shown = (fields: Partial<Signal>) =>
  signalSections({ ...signal, ...fields }, tr.ScreenSignals.ScreenSignalDetail)
    .flatMap(({ rows }) => rows)
    .map(({ label, value }) => `${label}: ${value}`);

test.each<[string, Partial<Signal>, string[]]>([
  ['no rows without details', {}, []],
  ['false is shown', { isRestore: false, disk_error: false }, ['Nitelik: OLAY', 'Disk Durumu: Normal']],
  ['no empty rows', { hddMax: 0, signalDate: null, premise: null, data: { port: '', channel: 0 } }, []],
  [
    'disks are numbered from 1',
    { data: { disks: { 0: { status: 'A' }, 1: { status: 'B' } } } },
    ['Disk Durumu 1: B'],
  ],
  ['no row without a text', { device: { id: 'd', type: 'NEXLANE', name: 'Kapı' } }, ['Cihaz Adı: Kapı']],
])('the details of a signal: %s', (_, fields, rows) => {
  expect(shown(fields)).toEqual(rows);
});
