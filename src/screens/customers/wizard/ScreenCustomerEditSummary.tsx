/*
 * Shows the closing step of the customer edit wizard and, on sending, turns the collected form
 * into one backend update. The form arrives in the route parameters; the payload function drops
 * what an edit leaves alone and nests the owner and the billing address inside the customer. Once
 * sent, the callback from the route runs before navigation returns to the customer list.
 */
import { joinPhone } from '@/components/fields/phone';
import { SummaryStep } from '@/components/wizard/SummaryStep';
import { _editCustomer } from '@/core/backend/customers';
import { connect } from '@/core/backend/query';
import type { ScreenProps } from '@/core/navigation/screen';
import { returnTo } from '@/core/navigation/ways';
import { useTexts } from '@/texts/texts';
import { base, defaultPosition, type CustomerEditInfo, type StepParams } from './data';
import { TotalFee } from './TotalFee';

/** Changes the customer, its owner and its billing address. The package stays as it is. */
function customerEditPayload({
  firstName,
  lastName,
  title,
  accountType,
  currency,
  phoneNumber,
  phoneCode,
  timezone,
  language,
  name: addressName,
  city,
  district,
  detail,
  zipCode,
  taxOffice,
  taxNumber,
  latitude,
  longitude,
  countryId,
  addressId,
  // An edit leaves these as they are.
  id,
  email,
  country,
  ...unsent
}: CustomerEditInfo) {
  // Fails to compile when the form asks for a field that isn't sent.
  unsent satisfies Record<string, never>;
  // Goes to the customer and to its owner alike. The next load splits it at the last blank, so
  // first name `A` with last name `B C` comes back as `A B` and `C`.
  const name = `${firstName} ${lastName}`;
  // `??` replaces only null and undefined, so a stored coordinate of 0 is sent as it is.
  const billing = {
    name: addressName,
    type: 'BILLING',
    city,
    detail,
    zipCode,
    taxOffice,
    taxNumber,
    latitude: latitude ?? defaultPosition.latitude,
    longitude: longitude ?? defaultPosition.longitude,
    district,
    country: connect(countryId),
  };
  // `addressId` picks the address to change; the customer's own id travels beside the payload, not
  // in it.
  return {
    name,
    title,
    status: 'ACTIVE',
    currency,
    owner: {
      update: {
        name,
        phoneNumber: joinPhone({ phoneNumber, phoneCode }),
        timezone,
        language,
        type: 'CUSTOMER',
        status: 'ACTIVE',
      },
    },
    addresses: { update: [{ where: { id: addressId }, data: billing }] },
    type: accountType,
  };
}

export function ScreenCustomerEditSummary({ route }: ScreenProps<StepParams<CustomerEditInfo>>) {
  const texts = useTexts((table) => table.ScreenCustomers.ScreenCustomerEditWizard.ScreenCustomerEditSummary);
  const { data, refreshCallback } = route.params;
  const { customerInfo, packages } = data;
  // Undefined when the base section is empty, as for a customer without a package. The fee box is
  // then left out.
  const [current] = packages[base].data;

  return (
    <SummaryStep
      texts={texts}
      packages={packages}
      send={() => _editCustomer({ payload: customerEditPayload(customerInfo), customerId: customerInfo.id })}
      onSent={() => {
        refreshCallback();
        returnTo('ScreenCustomers');
      }}
      failure={{
        title: texts.networkingProcessTitles.editCustomer,
        description: texts.pleaseTryAgainLater,
        okay: texts.okay,
      }}
    >
      {current && <TotalFee texts={texts} pack={current} />}
    </SummaryStep>
  );
}
