/*
 * Loads one customer by the id in the route and shows the details as labelled rows. The loaded
 * record is also put into CustomerStore while this screen has the focus. The rows prefer the
 * store's copy if it has the same id, and otherwise use the loaded record.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { DetailTab } from '@/components/details/DetailTab';
import { FieldRows } from '@/components/details/FieldRows';
import { useLoad } from '@/components/loading/useLoad';
import { useReloadOnReturn } from '@/components/loading/useReloadOnReturn';
import { _getCustomerDetails } from '@/core/backend/customers';
import { record } from '@/core/backend/results';
import type { DetailParams, ScreenProps } from '@/core/navigation/screen';
import { CustomerStore, useCustomer } from '@/core/stores';
import { useTexts } from '@/texts/texts';
import { formatCustomerDetails } from './customerDetails';

export function ScreenCustomerDetails({ route }: ScreenProps<DetailParams>) {
  const texts = useTexts((table) => table.ScreenCustomers.ScreenCustomerDetails);
  const details = useLoad(() => record(_getCustomerDetails(route.params.topComponentData.payload.id)));
  useReloadOnReturn(details);
  const held = useCustomer();

  // Several customers may be open, one above the other: the store holds the one on screen.
  const onScreen = useIsFocused();
  const { data } = details;
  // The cleanup runs when the focus is lost, new data arrive or the screen is closed. If customer
  // B is opened above A, A's cleanup empties the store; on the return to A the effect stores A
  // again.
  useEffect(() => {
    if (!onScreen || !data) return;
    CustomerStore.updateCustomer(data);
    return CustomerStore.removeCustomer;
  }, [onScreen, data]);

  // While this screen slides away, the store may be empty or hold another customer.
  const shown = formatCustomerDetails(held.id === data?.id ? held : (data ?? {}));

  // The first part of each pair is the name of a label in the texts, so a new detail needs a text
  // of that name.
  return (
    <DetailTab load={details} failure="Müşteri Detaylarına Ulaşılamadı.">
      <FieldRows rows={shown.map(([label, value]) => ({ label: texts[label], value }))} />
    </DetailTab>
  );
}
