/*
 * Gathers the dashboard's data from three separate loads: the counts, the technical report and a
 * ticket list that starts at today's midnight. The counts and the report each follow their own
 * change signal, while the list is keyed by `today`, so moving that state to a new day renews it.
 * The returned `reload` refreshes all three.
 */
import { useEffect, useState } from 'react';
import { useLoad } from '@/components/loading/useLoad';
import { useReloadOnReturn } from '@/components/loading/useReloadOnReturn';
import { useTickets } from '@/components/tickets/useTickets';
import { customerChanges } from '@/core/backend/customers';
import {
  _getCustomerCount,
  _getDeviceCount,
  _getPremiseCount,
  _getTechnicalReport,
} from '@/core/backend/dashboard';
import { deviceChanges } from '@/core/backend/devices';
import { premiseChanges } from '@/core/backend/premises';
import { content, record } from '@/core/backend/results';
import { ticketChanges } from '@/core/backend/tickets';
import { startOfDay } from '@/core/dates';
import { useReturn } from '@/core/navigation/useReturn';
import { sumOf } from '@/core/observable';
import { PermissionStore } from '@/core/session/permissions';
import { useLatest } from '@/core/useLatest';
import { onAppReturn } from '@/platform/appReturn';

export type DashboardCounts = { mycustomers?: number; mypremises?: number; mydevices?: number };

/**
 * The three counts come from one load, so a change to any of these kinds of record has to set it
 * off.
 */
const countedChanges = sumOf(customerChanges, premiseChanges, deviceChanges);

/**
 * A string and not a Date, because equal strings count as the same state: setting `today` twice on
 * one day changes nothing, while a new Date object would differ each time.
 */
const startOfToday = () => startOfDay(new Date()).toISOString();

/** The data of the dashboard. A part that fails to load keeps its old data. */
export function useDashboard() {
  const counts = useLoad(loadCounts, { changes: countedChanges });
  const report = useLoad(loadReport, { changes: ticketChanges });
  useReloadOnReturn(counts);
  useReloadOnReturn(report);

  // All pages of the list must start at the same midnight, so a new day only begins when the user returns or reloads.
  const [today, setToday] = useState(startOfToday);
  const tickets = useTickets(() => ({ startDate: today }), { key: today });
  // What `onAppReturn` returns becomes the effect's cleanup, and the empty dependency list keeps
  // it to one subscription per mount.
  useEffect(() => onAppReturn(() => setToday(startOfToday())), []);

  useReturn(() => setToday(startOfToday()));

  return {
    counts: counts.data,
    report: report.data,
    tickets,
    reload: useLatest(async () => {
      // On the same day setting `today` would change nothing, so the tickets are reloaded
      // directly. After midnight the new value changes their key instead. Neither is awaited: the
      // promise settles with the counts and the report.
      if (today === startOfToday()) tickets.reload();
      else setToday(startOfToday());
      await Promise.all([counts.reload(), report.reload()]);
    }),
  };
}

async function loadCounts(): Promise<DashboardCounts | undefined> {
  // Without the customers tab nothing is requested. The empty object is a successful result
  // without numbers, unlike the undefined below, which stands for a failure.
  if (!PermissionStore.getPermissions('bottomTabActiveState').customersTab) return {};
  const customers = await record(_getCustomerCount());
  const premises = await record(_getPremiseCount());
  const devices = await record(_getDeviceCount());
  // All or nothing: if one of the three requests gives no record, the other counts are dropped as
  // well, so new numbers don't appear beside old ones.
  if (!customers || !premises || !devices) return undefined;
  return { mycustomers: customers.count, mypremises: premises.count, mydevices: devices.count };
}

const loadReport = async () => (await content(_getTechnicalReport()))?.ticket;
