/*
 * Takes a camera with the platform's firmware from registration through connecting and choosing a
 * package to the summary. The first step picks the cable or the Wi-Fi route, and the two meet
 * again at the packages. An edit skips connecting and goes from the first step straight to the
 * packages. At the end an edit sends its own update, while a new camera leaves the request to
 * `RegisteredSummary` and only handles what follows it.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { DevicePackageStep } from '@/components/devices/DevicePackageStep';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { ConnectionResult } from '@/components/installation/ConnectionResult';
import type { RegisteredDeviceData, RegistrationData } from '@/components/installation/installation';
import { InstallPhases } from '@/components/installation/InstallPhases';
import { cameraPictures } from '@/components/installation/pictures';
import { RegisteredSummary } from '@/components/installation/RegisteredSummary';
import { RegistrationStep } from '@/components/installation/RegistrationStep';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { _editDeviceIpc } from '@/core/backend/cameras';
import type { Navigation } from '@/core/navigation/screen';
import { firmwareBrands, updatePayload } from './cameras';
import { cameraForm, type CameraTexts } from './texts';

/**
 * `CameraInfo` compares against the value 'Wifi'. Changing it only here would send wireless
 * cameras to the Ethernet phases.
 */
const connectionMethods = [
  { label: 'Kablosuz Bağlantı (WiFi)', value: 'Wifi' },
  { label: 'Kablolu Bağlantı (Ethernet)', value: 'Ethernet' },
];

type InfoTexts = CameraTexts['ScreenDeviceIPCInfoPartTwo'];

/**
 * Wraps `goOn` to add the route to what the registration gathers. The connection method stays in
 * this component's state: it selects the next screen and isn't added to the wizard's data.
 */
function CameraInfo({ goOn, ...step }: DeviceStepProps<RegistrationData, InfoTexts, RegisteredDeviceData>) {
  const { texts, device } = step;
  const [connectionMethod, setConnectionMethod] = useState('');

  return (
    <RegistrationStep
      {...step}
      brands={firmwareBrands}
      goOn={(gathered) => {
        // The method matters only for a new camera. With a `device`, the route worked out here is
        // ignored in favour of the packages.
        const firstPhase = connectionMethod === 'Wifi' ? 'ScreenDeviceIPCWifi' : 'ScreenDeviceIPCEthernet';
        goOn(gathered, device ? 'ScreenDeviceIPCSubscriptionPackages' : firstPhase);
      }}
    >
      <LabelledDropdown
        title={texts.connectionMethod}
        placeholder={texts.choose}
        choices={connectionMethods}
        value={connectionMethod}
        onChoose={setConnectionMethod}
      />
    </RegistrationStep>
  );
}

/**
 * No `next`, as the wrapped `goOn` names one of three routes.
 */
export const ScreenDeviceIPCInfoPartTwo = deviceStep(CameraInfo, {
  texts: (table) => cameraForm(table).ScreenDeviceIPCInfoPartTwo,
});

/**
 * Passes no phases of its own, unlike the Wi-Fi step, because a cable needs neither a form nor a
 * QR code.
 */
export const ScreenDeviceIPCEthernet = deviceStep(
  (step: DeviceStepProps<RegisteredDeviceData>) => <InstallPhases {...step} pictures={cameraPictures} />,
  {
    texts: (table) => cameraForm(table).ScreenDeviceIPCEthernet,
    next: 'ScreenDeviceIPCEthernetResult',
  },
);

/**
 * Serves both ways of connecting. They are registered separately because their texts differ,
 * though both lead to the same package step.
 */
const Result = (step: DeviceStepProps<RegisteredDeviceData>) => (
  <ConnectionResult {...step} pictures={cameraPictures} />
);

export const ScreenDeviceIPCEthernetResult = deviceStep(Result, {
  texts: (table) => cameraForm(table).ScreenDeviceIPCEthernetResult,
  next: 'ScreenDeviceIPCSubscriptionPackages',
});

export const ScreenDeviceIPCWifiResult = deviceStep(Result, {
  texts: (table) => cameraForm(table).ScreenDeviceIPCWifiResult,
  next: 'ScreenDeviceIPCSubscriptionPackages',
});

export const ScreenDeviceIPCSubscriptionPackages = deviceStep(
  (step: DeviceStepProps<RegisteredDeviceData>) => <DevicePackageStep {...step} progress={81} type="IPC" />,
  {
    texts: (table) => cameraForm(table).ScreenDeviceIPCSubscriptionPackages,
    next: 'ScreenDeviceIPCSummary',
  },
);

function Summary(step: DeviceStepProps<RegisteredDeviceData, CameraTexts['ScreenDeviceIPCSummary']>) {
  const { data, device, texts } = step;
  // Both hooks stand above the branch on `device`, since React requires the same hooks in the same
  // order at each render, even though only a new camera uses them.
  const navigation = useNavigation<Navigation>();
  const saved = useSheet(AlertBottomSheet);

  // The overrides follow the spread of `texts`, so they win: an edit gets its own error title and
  // no success description. `updatePayload` keeps the stored configuration apart from its area.
  if (device)
    return (
      <RegisteredSummary
        {...step}
        status="PENDING"
        texts={{ ...texts, errorTitle: texts.errorTitleEdit, successDescription: undefined }}
        send={() => _editDeviceIpc({ payload: updatePayload(data, device), deviceId: device.id })}
      />
    );
  return (
    <RegisteredSummary
      {...step}
      status="PENDING"
      onSent={() => {
        // The success text is shown in a sheet from here, because this step is left in the same
        // handler.
        saved.show({
          BottomSheetIconKey: BottomSheetIconKeys.success,
          description: texts.successDescription,
          cancelButtonText: texts.close,
        });
        // Follows `show` directly, without waiting for the sheet to be closed. The premise's id
        // tells the finish screen which premise the camera was added to.
        navigation.navigate('ScreenDeviceFormWizardFinish', { premiseId: data.premiseId });
      }}
    />
  );
}

/**
 * The last step, so it has no `next`.
 */
export const ScreenDeviceIPCSummary = deviceStep(Summary, {
  texts: (table) => cameraForm(table).ScreenDeviceIPCSummary,
});
