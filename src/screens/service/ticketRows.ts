/*
 * Turns a ticket record into label and value rows for the detail pages: one function each for the
 * ticket, its premise and its device. They only read the record and look up texts, so the caller
 * passes the label table for the current language. Nested parts of the record may be absent.
 */
import type { FieldRow } from '@/components/details/FieldRows';
import type { TicketRecord } from '@/core/backend/tickets';
import { toDateTimeParts } from '@/core/dates';
import { textFor, type TextTable } from '@/texts/texts';

type Texts = TextTable['ScreenTechnicService'];

const none = '-';

/**
 * Without a date the result is the falsy date itself, not a lone comma, so callers can filter it
 * out or replace it.
 */
function dayAndTime(time?: string) {
  const at = toDateTimeParts(time);
  return at.date && `${at.date}, ${at.time}`;
}

export function getServiceDetailItems(
  { description, category, created, customer, assignee, planned }: TicketRecord,
  { serviceDetailItems: labels, demandTypes }: Texts['ScreenTechnicServiceDetails'],
): FieldRow[] {
  // A visit from 09:30 to 11:00 on 3 June 2024 reads "03.06.2024, 09:30 - 11:00". The end shows no
  // day. If one of the two is absent, the filter drops it together with the separator; without
  // both, the dash remains.
  return [
    { label: labels.description, value: description },
    { label: labels.demandType, value: textFor(demandTypes, category) },
    { label: labels.creator, value: created?.by?.name },
    { label: labels.creationTime, value: dayAndTime(created?.at) },
    { label: labels.customer, value: customer?.name },
    { label: labels.employee, value: assignee?.name || none },
    {
      label: labels.serviceTime,
      value:
        [dayAndTime(planned?.visit?.start), toDateTimeParts(planned?.visit?.end).time]
          .filter(Boolean)
          .join(' - ') || none,
    },
  ];
}

export function getTicketPremiseRows(
  premise: TicketRecord['premise'],
  labels: Texts['ScreenTechnicServicePremise']['premiseDetailItems'],
): FieldRow[] {
  const address = premise?.address;
  // Agency, neighbourhood and street are fixed dashes, not read from the record. Of the values
  // that are read, only the district falls back to a dash here.
  return [
    { label: labels.addressType.title, value: textFor(labels.addressType.options, premise?.type) },
    { label: labels.addressName, value: address?.name },
    { label: labels.lawEnforcementAgency.title, value: none },
    { label: labels.country, value: address?.country?.name },
    { label: labels.city, value: address?.city },
    { label: labels.district, value: address?.district || none },
    { label: labels.neighborhood, value: none },
    { label: labels.street, value: none },
  ];
}

export function getTicketDeviceRows(
  device: TicketRecord['device'],
  labels: Texts['ScreenTechnicServiceDevice']['deviceDetailItems'],
): FieldRow[] {
  const { deviceType, communicationModule } = labels;
  const rows = [
    { label: labels.deviceName, value: device?.name },
    { label: deviceType.title, value: textFor(deviceType.options, device?.type) },
    { label: labels.brand, value: device?.vendor },
    { label: labels.model, value: device?.model },
    { label: labels.deviceSerialNo, value: device?.serial },
    { label: communicationModule.title, value: textFor(communicationModule.options, device?.config?.module) },
    { label: labels.communicationModuleSerialNo, value: device?.config?.module_serial },
  ];
  // Here each empty value becomes a dash, unlike in the other two functions, which pass some on as
  // undefined.
  return rows.map(({ label, value }) => ({ label, value: value || none }));
}
