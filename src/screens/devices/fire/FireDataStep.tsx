/*
 * Collects the data of a fire panel as one step of the device wizard: brand, model, gateway and
 * panel number. The gateways are loaded for the customer, and the fields appear once that list is
 * there. Continuing with an incomplete form shows a warning. With a complete one, a notice opens
 * first, and its button hands the form and the chosen gateway's data to the next step.
 */
import { useState } from 'react';
import { BrandFields } from '@/components/devices/BrandFields';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { Loaded } from '@/components/loading/Loaded';
import { useLoad } from '@/components/loading/useLoad';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useFieldsWarning } from '@/components/sheets/useFieldsWarning';
import { useSheet } from '@/components/sheets/useSheet';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { primary } from '@/components/theme/palette';
import { WizardFields } from '@/components/wizard/WizardFields';
import { WizardStep } from '@/components/wizard/WizardStep';
import { _getCustomerGateways } from '@/core/backend/devices';
import { rows } from '@/core/backend/results';
import { deviceCatalog } from '@/core/devices/catalogue';
import {
  deviceFireFormDeviceInfoTemplate,
  gatewayChoices,
  gatewayOf,
  type FireConnectionData,
} from './firePanel';
import { fireForm, type FireTexts } from './texts';

type Texts = FireTexts['ScreenDeviceFireFormDeviceInfo'];

/** Asks for the panel's data and its gateway, which may be at any of the customer's premises. */
function FireDataStep({
  texts,
  data,
  goOn,
}: DeviceStepProps<{ customerId: string }, Texts, FireConnectionData>) {
  // Opened by `useLoad` if the gateways can't be loaded.
  const failure = useFailureSheet();
  const notice = useSheet(AlertBottomSheet);
  const warn = useFieldsWarning(texts.fillAllFieldsWarning);
  // The template holds a value for each field, which the check for completeness relies on: it
  // looks at the values of the form and would not notice an absent key.
  const [form, setForm] = useState(deviceFireFormDeviceInfoTemplate);
  // Merges into the latest state, so two changes in a row don't overwrite each other. Choosing
  // another brand passes the whole template and so clears the model, the gateway and the panel
  // number. Choosing a model of the same brand changes the model alone.
  const change = (changes: Partial<typeof form>) => setForm((now) => ({ ...now, ...changes }));
  // `data` comes from the wizard and carries the `customerId` that the request needs.
  const gateways = useLoad((watch) => rows(watch(_getCustomerGateways(data))), {
    onFailure: failure.show,
  });
  // Empty until the gateways are loaded, so the code below can use it without a check.
  const found = gateways.data ?? [];

  // The notice goes on through its cancel button, which is given the text for continuing and the
  // primary colours. The next step is reached from that handler only.
  const goOnInformed = () =>
    notice.show({
      BottomSheetIconKey: BottomSheetIconKeys.informationPurple,
      description: texts.bottomSheetDescription,
      cancelButtonText: texts.continue,
      cancelButtonStyle: { backgroundColor: primary.buttonColor },
      cancelButtonTextStyle: { color: primary.buttonText },
      // The form holds just the choice from the dropdown, and `gatewayOf` looks up the gateway's
      // data for it in the loaded list. That data is spread last, so it wins over a form field of
      // the same name.
      cancelButtonHandler: () => goOn({ ...form, ...gatewayOf(found, form.deviceCommunicationModule) }),
    });

  // Each field has to be truthy before the notice opens, so a single empty string leads to the
  // warning. The fields wait for `gateways.data`, but a customer without gateways still sees them,
  // because an empty array is truthy.
  return (
    <WizardStep
      progress={20}
      texts={texts}
      onContinue={Object.values(form).every(Boolean) ? goOnInformed : warn}
    >
      <Loaded load={gateways}>
        {gateways.data && (
          <WizardFields>
            <BrandFields
              texts={texts}
              brands={deviceCatalog.FIRE}
              brand={form.deviceBrand}
              model={form.deviceModel}
              onChoose={(deviceBrand, deviceModel) =>
                change(
                  deviceBrand === form.deviceBrand
                    ? { deviceModel }
                    : { ...deviceFireFormDeviceInfoTemplate, deviceBrand },
                )
              }
            />
            <LabelledDropdown
              title={texts.communicationModule}
              placeholder={texts.choose}
              choices={gatewayChoices(found)}
              value={form.deviceCommunicationModule}
              onChoose={(deviceCommunicationModule) => change({ deviceCommunicationModule })}
            />
            <LabelledInput
              title={texts.panelNo}
              placeholder={texts.enter}
              value={form.devicePanelNumber}
              onChangeText={(devicePanelNumber) => change({ devicePanelNumber })}
            />
          </WizardFields>
        )}
      </Loaded>
    </WizardStep>
  );
}

/**
 * `deviceStep` turns the component into a screen of the wizard, with its section of the texts and
 * the name of the screen that follows.
 */
export const ScreenDeviceFireFormDeviceInfo = deviceStep(FireDataStep, {
  texts: (table) => fireForm(table).ScreenDeviceFireFormDeviceInfo,
  next: 'ScreenDeviceFireFormNecessaryComponents',
});
