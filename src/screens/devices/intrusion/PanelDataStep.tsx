import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { useLoad } from '@/components/loading/useLoad';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { useFieldsWarning } from '@/components/sheets/useFieldsWarning';
import { FormStep } from '@/components/wizard/FormStep';
import { _checkSubNo, _getPremiseGateways, _getSubscriptionNo } from '@/core/backend/intrusion';
import { rows, contentOf } from '@/core/backend/results';
import { useSend } from '@/core/navigation/useSend';
import { useAction } from '@/core/useAction';
import { deviceEdit, deviceForm } from '@/texts/sections';
import type { PanelData } from './panelConfig';
import { PanelFields } from './PanelFields';
import {
  communicatorOf,
  gatewaySerial,
  isPanelComplete,
  isStoredPanelComplete,
  panelFormOf,
  type PanelForm,
} from './panelForm';
import { SubscriberField } from './SubscriberField';

type EditTexts = ReturnType<typeof deviceEdit>['ScreenDeviceIntrusionEditTypeB'];
type AddTexts = ReturnType<typeof deviceForm>['ScreenDeviceIntrusionForm']['ScreenDeviceIntrusionTypeB'];

type Data = { communicationMethod: string; premiseId: string; customerId: string };

/** Asks for the data of a new panel, and checks that a generated subscriber number is still free. */
function NewPanelStep({ texts, data, goOn }: DeviceStepProps<Data, AddTexts, PanelData>) {
  const method = data.communicationMethod;
  const [form, setForm] = useState<PanelForm>({});
  /** A generated number that has yet to be found free. */
  const [generatedNo, setGeneratedNo] = useState<string>();
  const screen = useNavigation();
  const failure = useFailureSheet();
  const warn = useFieldsWarning(texts.fillAllFieldsWarning);

  const gateways = useLoad((watch) => rows(watch(_getPremiseGateways(data))), {
    key: data.premiseId,
    held: method === 'GATEWAY' ? undefined : [],
    onFailure: failure.show,
  });

  const generate = useAction(async () => {
    const result = await _getSubscriptionNo(communicatorOf(form));
    // The installer may have typed a number and gone on to the next step meanwhile.
    if (!screen.isFocused()) return;
    const made = contentOf(result)?.subscriber_no;
    if (!made) {
      failure.showNow(result);
      return;
    }
    const subscriptionNo = String(made);
    setGeneratedNo(subscriptionNo);
    setForm((now) => {
      // The installer may have typed a number meanwhile, or chosen a brand that gets its numbers elsewhere.
      const changed =
        now.deviceBrand !== form.deviceBrand || (now.subscriptionNo || '') !== (form.subscriptionNo || '');
      return changed ? now : { ...now, subscriptionNo };
    });
  });

  const goOnOnceFree = useSend(async () => {
    // Another panel may have been stored with the generated number meanwhile.
    if (generatedNo && form.subscriptionNo === generatedNo) {
      const check = await _checkSubNo(communicatorOf(form), generatedNo);
      if (check.status === 'failed') return failure.showNow(check);
      if (!check.data.free) return warn();
      // If the installer comes back after a lost reply, this very panel may be stored with the number.
      setGeneratedNo(undefined);
    }
    const gateway = gateways.data?.find(({ id }) => id === form.korvaneGateway);
    goOn(gateway ? { ...form, communicationModuleSerial: gatewaySerial(gateway) } : form);
  });

  return (
    <FormStep
      progress={25}
      texts={texts}
      load={gateways}
      busy={goOnOnceFree.busy}
      complete={isPanelComplete(method, form, generatedNo)}
      onContinue={goOnOnceFree.run}
    >
      <PanelFields
        method={method}
        mode="add"
        texts={texts}
        form={form}
        setForm={setForm}
        gateways={gateways.data}
        subscriber={
          <SubscriberField
            key="subscriptionNo"
            title={texts.subscriptionNo}
            placeholder={texts.choose}
            value={form.subscriptionNo}
            onChangeText={(subscriptionNo) => setForm((now) => ({ ...now, subscriptionNo }))}
            generating={generate.busy}
            onGenerate={generate.run}
          />
        }
      />
    </FormStep>
  );
}

/** Edits a stored panel: the same fields, but without a choice of gateways or a generated subscriber number. */
function PlainPanelStep({ texts, data, device, goOn }: DeviceStepProps<Data, EditTexts, PanelData>) {
  const stored = device ? panelFormOf(device) : {};
  const [form, setForm] = useState(stored);
  return (
    <FormStep
      progress={25}
      texts={texts}
      complete={isStoredPanelComplete(data.communicationMethod, form, stored)}
      onContinue={() => goOn(form)}
    >
      <PanelFields
        method={data.communicationMethod}
        mode="edit"
        texts={texts}
        form={form}
        setForm={setForm}
      />
    </FormStep>
  );
}

export const ScreenDeviceIntrusionTypeB = deviceStep(NewPanelStep, {
  texts: (table) => deviceForm(table).ScreenDeviceIntrusionForm.ScreenDeviceIntrusionTypeB,
  next: 'ScreenDeviceIntrusionPartitions',
});
/** Nothing in the application opens it: all panels are added by the step above. */
export const ScreenDeviceIntrusionTypeC = deviceStep(PlainPanelStep, {
  texts: (table) => deviceForm(table).ScreenDeviceIntrusionForm.ScreenDeviceIntrusionTypeB,
  next: 'ScreenDeviceIntrusionPartitions',
});
export const ScreenDeviceIntrusionEditTypeB = deviceStep(PlainPanelStep, {
  texts: (table) => deviceEdit(table).ScreenDeviceIntrusionEditTypeB,
  next: 'ScreenDeviceIntrusionEditPartitions',
});
