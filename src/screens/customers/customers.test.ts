/*
 * Tests the plain functions behind the customer screens, without rendering or requests: the
 * address line, the split of a full name, the check of the form and the shown payment status.
 * Cases spread their changes over shared fixtures, so no test alters what another one sees.
 */
import type { Customer } from '@/core/backend/records';
import { formatCustomerDetails } from './customerDetails';
import { paymentStatus } from './subscriptions';
import { formatCustomerInfo } from './wizard/customerInfo';
import type { CustomerInfo } from './wizard/data';
import { formFault, owner, phone, type FormRow } from './wizard/form';

const billing = { id: 'a1', type: 'billing', district: 'Kadıköy', city: 'İstanbul', zipCode: '34710' };
const customer: Customer = {
  id: 'c1',
  name: 'Nehir Otel',
  owner: { name: 'Ayşe Nur Demirci' },
  addresses: [{ id: 'a0', type: 'LOCATION', city: 'Bursa' }, billing],
};

test('the details show the billing address, of which any part may be missing', () => {
  const addressOf = (part: object) =>
    Object.fromEntries(formatCustomerDetails({ addresses: [{ ...billing, ...part }] })).address;
  expect(addressOf({ country: { id: 'tr', name: 'Türkiye' } })).toBe('Kadıköy / İstanbul Türkiye 34710');
  expect(addressOf({ district: undefined })).toBe('İstanbul 34710');
  // Without addresses there is no billing address, and the joined parts give an empty text, not
  // undefined.
  expect(Object.fromEntries(formatCustomerDetails({})).address).toBe('');
});

// The last word becomes the last name, so a single word leaves the first name empty. Extra blanks
// are dropped.
test.each([
  ['Ayşe Nur Demirci', 'Ayşe Nur', 'Demirci'],
  ['Demirci', '', 'Demirci'],
  ['Ayşe  Demirci ', 'Ayşe', 'Demirci'],
  [undefined, '', ''],
])('the full name %s is split into %s and %s', (name, firstName, lastName) => {
  const form = formatCustomerInfo({ ...customer, owner: { name } }, billing, 'Türkiye');
  expect([form.firstName, form.lastName]).toEqual([firstName, lastName]);
});

const rows: FormRow<CustomerInfo>[] = [
  ...owner,
  { field: 'email', caption: 'email' },
  { field: 'emailAgain', caption: 'emailAgain' },
  phone,
];
const filled = {
  accountType: 'CORPORATE',
  firstName: 'Ayşe',
  lastName: 'Demirci',
  title: 'Nehir Otel',
  email: 'ayse@nehir.example',
  emailAgain: 'ayse@nehir.example',
  phoneCode: '+90',
  phoneNumber: '5321234567',
};

// The third case has two faults and expects the one of the email, which fixes the order of the
// checks. With +90 nine digits are too few, and ten characters with a letter fail by format; +1
// allows brackets, blanks and a hyphen.
test.each([
  [{}, undefined],
  [{ emailAgain: '' }, 'fillAllFields'],
  [{ emailAgain: 'Ayse@nehir.example', phoneNumber: '1' }, 'emailCheck'],
  [{ phoneNumber: '532123456' }, 'phoneLength'],
  [{ phoneNumber: '53212345a7' }, 'phoneFormat'],
  [{ phoneCode: '+1', phoneNumber: '(212) 555-0100' }, undefined],
  [{ phoneCode: '+1', phoneNumber: '212 555 O100' }, 'phoneFormat'],
])('a form with %j has the fault %s', (changes, fault) => {
  expect(formFault(rows, { ...filled, ...changes })).toBe(fault);
});

// Cancelling changes a pending status, but a passive package stays PASSIVE.
test.each([
  ['ACTIVE', false, 'ACTIVE'],
  ['PENDING', true, 'CANCEL'],
  ['PASSIVE', true, 'PASSIVE'],
])('a package with the status %s and cancelled: %s is shown as %s', (status, cancelled, shown) => {
  expect(paymentStatus({ id: 'p', customerId: 'c', status, cancelled })).toBe(shown);
});
