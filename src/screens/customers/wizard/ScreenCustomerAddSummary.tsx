/*
 * Shows the chosen packages and the total fee, and creates the customer once the user sends the
 * summary. The send function builds the payload from the wizard's data and makes the request;
 * onSent then takes the stored customer to the finish screen. The list's refreshCallback is called
 * here only where no customer came back to continue with; after a success the finish screen calls
 * it.
 */
import { joinPhone } from '@/components/fields/phone';
import { SummaryStep } from '@/components/wizard/SummaryStep';
import { _addCustomerWithSubscription } from '@/core/backend/customers';
import { connect } from '@/core/backend/query';
import { notSent } from '@/core/backend/results';
import type { RouteName } from '@/core/navigation/routes';
import type { ScreenProps } from '@/core/navigation/screen';
import { openWholeList } from '@/core/navigation/ways';
import { SessionStore } from '@/core/session/session';
import { useTexts } from '@/texts/texts';
import { base, type CustomerWizardData, type StepParams } from './data';
import { TotalFee } from './TotalFee';

/**
 * Indexed by the section that change.open receives, so the order matters: 0 leads to the
 * subscription packages, 2 to the digital ones.
 */
const stepOfSection: RouteName[] = [
  'ScreenCustomerAddSubscriptionPackages',
  'ScreenCustomerAddExtensionPackages',
  'ScreenCustomerAddDigitalPackages',
];

/** Only the base package is bought with the customer; the seller is the distributor of the signed-in account. */
function customerCreatePayload({ customerInfo, packages }: CustomerWizardData, distributorId: string) {
  const { firstName, lastName, title, accountType, email, phoneNumber, phoneCode, ...unsent } = customerInfo;
  // Fails to compile when the form asks for a field that isn't sent.
  unsent satisfies Record<string, never>;
  // Sent as the name of both the customer and its owner: "Ayşe" and "Demirci" give "Ayşe Demirci".
  const name = `${firstName} ${lastName}`;
  return {
    name,
    title,
    status: 'ACTIVE',
    subscriptionPackageId: packages[base].data[0].id,
    owner: {
      email,
      name,
      phoneNumber: joinPhone({ phoneNumber, phoneCode }),
      type: 'CUSTOMER',
      status: 'ACTIVE',
    },
    integrator: connect(distributorId),
    type: accountType,
  };
}

export function ScreenCustomerAddSummary({ navigation, route }: ScreenProps<StepParams>) {
  const texts = useTexts((table) => table.ScreenCustomers.ScreenCustomerAddWizard.ScreenCustomerAddSummary);
  const { data, refreshCallback } = route.params;

  return (
    <SummaryStep
      texts={texts}
      packages={data.packages}
      change={{
        text: texts.change,
        open: (section) => navigation.navigate(stepOfSection[section], route.params, { pop: true }),
      }}
      send={async () => {
        const { distributorId } = SessionStore.getUser();
        // Without a distributor there is no integrator to connect, so the request isn't made.
        if (!distributorId) return notSent;
        const payload = customerCreatePayload(data, distributorId);
        const result = await _addCustomerWithSubscription({ payload });
        // The customer may have been stored, as the first row: the list then starts at its top.
        if (result.status === 'failed' && result.unanswered) refreshCallback();
        return result;
      }}
      onSent={(reply) => {
        // The new customer is the first row of the reply. The finish screen can't do without it,
        // so if it is missing the list is refreshed and the wizard stays here.
        const customer = reply.result?.[0];
        if (!customer) {
          refreshCallback();
          return false;
        }
        navigation.navigate('ScreenCustomerAddWizardFinish', { ...route.params, customer });
      }}
      toList={() => openWholeList('customerScreen', 'ScreenCustomers')}
      failure={{
        title: texts.networkingProcessTitles.addCustomer,
        description: texts.pleaseTryAgainLater,
        okay: texts.okay,
      }}
    >
      <TotalFee texts={texts} pack={data.packages[base].data[0]} />
    </SummaryStep>
  );
}
