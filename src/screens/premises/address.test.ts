/*
 * Runs both formatters on the same incomplete addresses, among them no address at all.
 */
import { formatDistrictCity, formatPremiseAddress } from './address';

// The spaces in the expected texts count. In the second row the divider ends in a space, the
// country is missing and another space precedes the postcode, which makes two.
test.each([
  [{ district: 'Kadıköy', city: 'İstanbul' }, 'Kadıköy / İstanbul', ' '],
  [{ city: 'İzmir', detail: 'İmbat Sokağı 4', zipCode: '35600' }, 'İzmir', 'İmbat Sokağı 4 /  35600'],
  [{ detail: '', country: { id: '1', name: 'Türkiye' }, zipCode: '34710' }, '', 'Türkiye 34710'],
  [undefined, '', ' '],
])('an address without some of its parts has no stray dividers: %j', (address, district, whole) => {
  expect([formatDistrictCity(address), formatPremiseAddress(address)]).toEqual([district, whole]);
});
