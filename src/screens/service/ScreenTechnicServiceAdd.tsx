/*
 * Builds a form for a new service ticket in which one choice uncovers the next: the customer
 * brings up the premises, the premise a device or a device type, and that the description. All
 * answers sit in the single `ticket` state; the two loads read it to fetch premises and devices,
 * and `ticketBody` turns it into the request. Pressing the button checks the form, asks the
 * package gate and only then sends. The sheet after a success leads to the customer's page or back
 * to where the user came from.
 */
import { useState } from 'react';
import { CustomerDropdown } from '@/components/fields/CustomerDropdown';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { LoadedDropdown } from '@/components/fields/LoadedDropdown';
import { useLoad } from '@/components/loading/useLoad';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { choicesOf } from '@/components/sheets/ChoiceParts';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { usePackageGate } from '@/components/packages/usePackageGate';
import { useSheet } from '@/components/sheets/useSheet';
import { FormButton, FormPage } from '@/components/wizard/FormPage';
import { _getCustomerPremises } from '@/core/backend/premises';
import type { Customer } from '@/core/backend/records';
import { rows, recordOf } from '@/core/backend/results';
import { _addService, _getTicketDevices, ticketCategories } from '@/core/backend/tickets';
import type { ScreenProps } from '@/core/navigation/screen';
import { useSend } from '@/core/navigation/useSend';
import { openCustomer, openWholeList } from '@/core/navigation/ways';
import { PermissionStore } from '@/core/session/permissions';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { InformationRow } from './InformationRow';
import { ticketBody, type NewTicket } from './newTicket';

/** The wizard for new devices opens this screen too, and has no list to reload. */
type Params = { refreshCallback?: () => void };

export function ScreenTechnicServiceAdd({ navigation, route }: ScreenProps<Params>) {
  const texts = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServiceAdd);
  const sizes = useSizes(designValues);
  // Both permissions concern only where the user can go afterwards: `customersTab` decides whether
  // the success sheet gets a button text for the customer's page, `technicTab` whether the failure
  // sheet gets a way to the ticket list.
  const { customersTab, technicTab } = PermissionStore.getPermissions('bottomTabActiveState');

  // Only the description has a value from the start. The other answers are undefined until chosen,
  // and the conditions that show or hide the fields rely on that.
  const [ticket, setTicket] = useState<NewTicket>({ description: '' });
  const { serviceType, customer, premiseId, deviceId, deviceType } = ticket;
  // Merges into the newest state, not into the `ticket` of this render, so two calls before the
  // next render both count. Keys left out keep their value, while a key given as undefined is
  // emptied: `{ premiseId: 'b', deviceId: undefined }` changes the premise, drops the device and
  // keeps the customer.
  const choose = (chosen: Partial<NewTicket>) => setTicket((now) => ({ ...now, ...chosen }));

  const notice = useSheet(AlertBottomSheet);
  const failure = useFailureSheet({ texts });
  const allows = usePackageGate(texts.serviceLimitBottomSheet);

  // Failed loads get a sheet of their own, without this screen's texts, which speak about creating
  // a ticket.
  const loadFailure = useFailureSheet();
  // Without a customer the load ends with an empty list and sends no request. The key is the
  // customer's id, because that is the only value the request depends on.
  const premises = useLoad(
    async (watch) => (customer ? rows(watch(_getCustomerPremises(customer.id))) : []),
    { key: customer?.id, onFailure: loadFailure.show },
  );
  // The request needs customer and premise, but the key names just the premise. That is enough
  // because choosing a customer also sets `premiseId` to undefined, so the key can't stay the same
  // while the customer changes.
  const devices = useLoad(
    async (watch) =>
      customer && premiseId ? rows(watch(_getTicketDevices({ customerId: customer.id, premiseId }))) : [],
    { key: premiseId, onFailure: loadFailure.show },
  );
  // A field waits until its load has left the `loading` state. A failed load still shows its
  // field, since `LoadedDropdown` gets the load itself and not just the data. The second condition
  // builds on the first, so without a customer neither field appears.
  const premiseShown = customer && premises.state !== 'loading';
  const deviceShown = premiseShown && premiseId && devices.state !== 'loading';

  // The callback runs before the screen is left. Without one, going back is all that happens.
  const backToList = () => {
    route.params.refreshCallback?.();
    navigation.goBack();
  };
  const openList = () => openWholeList('technicServiceScreen', 'ScreenTechnicService');

  // The customer comes in as a parameter because the form has been asked to empty itself before
  // this runs, and the sheet's button must still open the right one.
  const showCreated = (owner: Customer) =>
    notice.show({
      BottomSheetIconKey: BottomSheetIconKeys.success,
      title: texts.successBottomSheet.title,
      description: texts.successBottomSheet.description,
      acceptButtonText: customersTab ? texts.successBottomSheet.blueButtonText : undefined,
      acceptCloses: true,
      acceptHandler: () => openCustomer(owner),
      cancelButtonText: texts.successBottomSheet.greyButtonText,
      cancelButtonHandler: backToList,
    });

  // The order matters: an incomplete form must not reach the package gate, and nothing may be
  // created before the gate has agreed. `ticket` and `customer` are those of the render in which
  // the button was pressed, throughout all the awaits.
  const create = useSend(async () => {
    const body = ticketBody(ticket);
    // A form that `ticketBody` can't turn into a request counts as incomplete. The test for the
    // customer also lets the compiler treat `customer` as present in the lines below.
    if (!customer || !body) {
      notice.show({
        BottomSheetIconKey: BottomSheetIconKeys.error,
        description: texts.fillAllFields,
        cancelButtonText: texts.close,
      });
      return;
    }

    // A refusal ends here without a notice from this screen, and the filled-in form stays as it
    // is.
    if (!(await allows({ customerId: customer.id, type: 'TECHNICAL_SERVICE' }))) return;

    const created = await _addService(body);
    // An answer without a record counts as a failure. The form isn't emptied then, so the user can
    // press again without typing everything anew.
    if (!recordOf(created)) {
      failure.showNow(created, technicTab ? openList : undefined);
      return;
    }
    // The user may close the sheet and press again: a form still filled in would create a second ticket.
    setTicket({ description: '' });
    // `customer` is a constant of this render, so emptying the form just before doesn't change it.
    showCreated(customer);
  });

  // The service type decides what follows the premise. With `EXPLORATION`, or before a type is
  // chosen, the user picks a device type from the texts; with another type they pick one of the
  // loaded devices. Changing the service type clears neither answer, so `ticketBody` may receive
  // both.
  return (
    <FormPage
      busy={create.busy}
      loading={premises.state === 'loading' || devices.state === 'loading'}
      footer={
        <>
          {customer && premiseId && deviceId && <InformationRow text={texts.information} />}
          <FormButton text={texts.create} onPress={create.run} />
        </>
      }
    >
      <LabelledDropdown
        title={texts.serviceType}
        placeholder={texts.choose}
        choices={ticketCategories.map((value) => ({ value, label: texts.technicServiceTypes[value] }))}
        value={serviceType}
        onChoose={(value) => choose({ serviceType: value })}
      />
      <CustomerDropdown
        title={texts.customer}
        placeholder={texts.choose}
        search={texts.search}
        empty={texts.dropDownPicker.customer.NOTHING_TO_SHOW}
        customer={customer}
        onChoose={(chosen) => choose({ customer: chosen, premiseId: undefined, deviceId: undefined })}
      />
      {premiseShown && (
        <LoadedDropdown
          load={premises}
          title={texts.premise}
          placeholder={texts.choose}
          search={texts.search}
          empty={texts.dropDownPicker.premise.NOTHING_TO_SHOW}
          choices={choicesOf(premises.data)}
          value={premiseId}
          onChoose={(id) => choose({ premiseId: id, deviceId: undefined })}
        />
      )}
      {deviceShown &&
        (serviceType && serviceType !== 'EXPLORATION' ? (
          <LoadedDropdown
            load={devices}
            title={texts.device}
            placeholder={texts.choose}
            search={texts.search}
            empty={texts.dropDownPicker.device.NOTHING_TO_SHOW}
            choices={choicesOf(devices.data)}
            value={deviceId}
            onChoose={(value) => choose({ deviceId: value })}
          />
        ) : (
          <LabelledDropdown
            title={texts.deviceType}
            placeholder={texts.choose}
            choices={Object.entries(texts.deviceTypes).map(([value, label]) => ({ value, label }))}
            value={deviceType}
            onChoose={(value) => choose({ deviceType: value })}
          />
        ))}
      {customer && premiseId && (deviceId || deviceType) && (
        <LabelledInput
          title={texts.desription}
          placeholder={texts.enter}
          multiline
          fieldSize={sizes.descriptionSize}
          value={ticket.description}
          onChangeText={(description) => choose({ description })}
        />
      )}
    </FormPage>
  );
}

/**
 * Stands outside the component, so that `useSizes` gets the same array at each render. `as const`
 * keeps `descriptionSize` as a literal type instead of a plain string.
 */
const designValues = [{ variableName: 'descriptionSize', values: { modelHeight: 130 } }] as const;
