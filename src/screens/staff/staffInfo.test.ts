/*
 * Checks the pure helpers behind the staff form: the order and strictness of the fault checks, the
 * stored language's case, and the dropping of deleted roles.
 */
import { languages, rolesLeft, staffFault, type StaffInfo } from './staffInfo';

/**
 * Has no fault as it stands, so each case below differs only by its changes.
 */
const filled: StaffInfo = {
  name: 'Nehir',
  email: 'nehir@cinarli.example',
  phoneCode: '+90',
  phoneNumber: '5321234567',
  timezone: 'Europe/Istanbul',
  language: 'tr',
  authorized: 'no',
  roles: [],
};

// Two faults at once show the order: with an empty email the blank is reported first, otherwise
// the phone number.
test.each([
  [{}, undefined],
  [{ authorized: '' }, 'fillAllFields'],
  [{ phoneNumber: '53212345 7', email: '' }, 'fillAllFields'],
  [{ phoneNumber: '53212345 7', email: 'nehir' }, 'phoneFormat'],
  [{ email: 'nehir@cinarli' }, 'emailFormat'],
  [{ email: 'nehir.example' }, 'emailFormat'],
] as const)('a new member with %j has the fault %s', (changes, fault) => {
  expect(staffFault({ ...filled, ...changes }, true)).toBe(fault);
});

test('a stored language is offered as it is stored', () => {
  expect(languages('TR').map(({ value }) => value)).toEqual(['TR', 'en']);
  expect(languages('de').map(({ value }) => value)).toEqual(['tr', 'en', 'de']);
});

test('a missing role only counts as deleted if the list of offered roles is complete', () => {
  const roles = (count: number) => Array.from({ length: count }, (_, id) => ({ value: `${id}`, label: '' }));
  const held = [
    { value: '1', label: '' },
    { value: 'old', label: '' },
  ];
  // With 49 offered roles the list is complete and 'old' goes; with 50 it may be cut off, so 'old'
  // stays.
  expect(rolesLeft(held, roles(49))).toEqual([held[0]]);
  expect(rolesLeft(held, [])).toEqual([]);
  for (const offered of [roles(50), undefined]) expect(rolesLeft(held, offered)).toEqual(held);
});
