/*
 * Lets the user pick what a linked camera hangs on: first a bridge and then one of its cameras, or
 * directly a camera in the customer's server account. The chosen `bridgeId` joins the wizard's
 * data, which the bridge's camera search receives whole, so the bridge has to be chosen first. In
 * the same way the server's search receives the data with the `userId` found by the account check.
 * Both camera steps use `CameraPicker` and differ in the search and options they hand it.
 */
import { useState } from 'react';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { useLoad } from '@/components/loading/useLoad';
import { choicesOf } from '@/components/sheets/ChoiceParts';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { WizardFields } from '@/components/wizard/WizardFields';
import { WizardStep } from '@/components/wizard/WizardStep';
import {
  _getBridgesCommunicationDevices,
  _getCameras,
  _getCamerasForIPCServer,
} from '@/core/backend/cameras';
import type { Place } from '@/core/backend/premises';
import { rows } from '@/core/backend/results';
import { CameraPicker } from './CameraPicker';
import { addressOf, type BridgeCameraData, type ServerCameraData } from './cameras';
import { cameraForm, type CameraTexts } from './texts';

type BridgeTexts = CameraTexts['ScreenDeviceIPCSelectCommunicationDevice'];

/**
 * Starts from the data of a place alone and adds the `bridgeId` that the later bridge steps
 * require.
 */
function BridgeChoice(step: DeviceStepProps<Place, BridgeTexts, BridgeCameraData>) {
  const { data, texts, goOn } = step;
  const failure = useFailureSheet();
  const [bridgeId, setBridgeId] = useState<string>();
  // One load serves two purposes: `WizardStep` follows its progress, and the dropdown takes its
  // choices from its data.
  const bridges = useLoad((watch) => rows(watch(_getBridgesCommunicationDevices(data))), {
    onFailure: failure.show,
  });

  return (
    <WizardStep
      progress={28}
      texts={{ ...texts, cancel: texts.goBack }}
      load={bridges}
      onContinue={!!bridgeId && (() => goOn({ bridgeId }))}
    >
      <WizardFields>
        <LabelledDropdown
          title={texts.communicationDevicesDropDown.title}
          placeholder={texts.choose}
          choices={choicesOf(bridges.data)}
          value={bridgeId}
          onChoose={setBridgeId}
        />
      </WizardFields>
    </WizardStep>
  );
}

export const ScreenDeviceIPCSelectCommunicationDevice = deviceStep(BridgeChoice, {
  texts: (table) => cameraForm(table).ScreenDeviceIPCSelectCommunicationDevice,
  next: 'ScreenDeviceIPCSelectCamera',
});

/**
 * The address joins whatever `addressOf` found, host first: "cam" and 80 become "cam / 80", while
 * a missing port gives just "cam" with no stray separator.
 */
export const ScreenDeviceIPCSelectCamera = deviceStep(
  (step: DeviceStepProps<BridgeCameraData>) => (
    <CameraPicker
      {...step}
      search={() => _getCameras(step.data)}
      address={(camera) => Object.values(addressOf(camera)).join(' / ')}
    />
  ),
  {
    texts: (table) => cameraForm(table).ScreenDeviceIPCSelectCamera,
    next: 'ScreenDeviceIPCCameraDetails',
  },
);

/**
 * Passes no `address`, so only the bridge's picker is told how to write one.
 */
export const ScreenDeviceIPCServerSelectCamera = deviceStep(
  (step: DeviceStepProps<ServerCameraData>) => (
    <CameraPicker
      {...step}
      // Cameras can be added to the account, or removed, outside the application.
      searchesAgain
      search={() => _getCamerasForIPCServer(step.data)}
    />
  ),
  {
    texts: (table) => cameraForm(table).ScreenDeviceIPCServerSelectCamera,
    next: 'ScreenDeviceIPCServerCameraDetails',
  },
);
