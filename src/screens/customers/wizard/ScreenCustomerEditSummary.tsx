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
function customerEditPayload(info: CustomerEditInfo) {
  const name = `${info.firstName} ${info.lastName}`;
  const billing = {
    name: info.name,
    type: 'BILLING',
    city: info.city,
    detail: info.detail,
    zipCode: info.zipCode,
    taxOffice: info.taxOffice,
    taxNumber: info.taxNumber,
    latitude: info.latitude ?? defaultPosition.latitude,
    longitude: info.longitude ?? defaultPosition.longitude,
    district: info.district,
    country: connect(info.countryId),
  };
  return {
    name,
    title: info.title,
    status: 'ACTIVE',
    currency: info.currency,
    owner: {
      update: {
        name,
        phoneNumber: joinPhone(info),
        timezone: info.timezone,
        language: info.language,
        type: 'CUSTOMER',
        status: 'ACTIVE',
      },
    },
    addresses: { update: [{ where: { id: info.addressId }, data: billing }] },
    type: info.accountType,
  };
}

export function ScreenCustomerEditSummary({ route }: ScreenProps<StepParams<CustomerEditInfo>>) {
  const texts = useTexts((table) => table.ScreenCustomers.ScreenCustomerEditWizard.ScreenCustomerEditSummary);
  const { data, refreshCallback } = route.params;
  const { customerInfo, packages } = data;
  const [current] = packages[base].data;

  return (
    <SummaryStep
      texts={texts}
      packages={packages}
      send={async () => {
        const payload = customerEditPayload(customerInfo);
        const result = await _editCustomer({ payload, customerId: customerInfo.id });
        // The edit may have been stored, so the list may be out of date.
        if (result.status === 'failed' && result.unanswered) refreshCallback();
        return result;
      }}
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
