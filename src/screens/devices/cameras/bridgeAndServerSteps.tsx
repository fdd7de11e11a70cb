/*
 * Covers the steps of a linked camera from its details to saving, for new cameras and for edits.
 * The bridge's details step gathers the login and leads to the upload, which supplies the camera's
 * number, whereas the server's takes the number from the camera picked before. After that both
 * branches use the same package step and summary, registered once per branch with their own texts
 * and routes. The summary then creates or updates the device, depending on whether a `device` is
 * given.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { DevicePackageStep } from '@/components/devices/DevicePackageStep';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { DeviceSummary } from '@/components/devices/DeviceSummary';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { palette } from '@/components/theme/palette';
import { _addDeviceWithCustomerDevice, _editDeviceIpc } from '@/core/backend/cameras';
import { deviceForm } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import { CameraDetailsStep } from './CameraDetailsStep';
import {
  addressOf,
  linkedCreatePayload,
  linkedUpdatePayload,
  type BridgeCameraData,
  type CameraLogin,
  type CameraModule,
  type LinkedCameraData,
  type ServerCameraData,
} from './cameras';
import { cameraForm, type CameraTexts } from './texts';

/**
 * A new camera needs both a user name and a password before the step is complete, and goes on to
 * the upload. For an edit the login fields are left out, the step counts as complete on this side,
 * and the packages follow at once, because the camera is already attached.
 */
function BridgeCameraDetails(
  step: DeviceStepProps<BridgeCameraData, CameraTexts['ScreenDeviceIPCCameraDetails']>,
) {
  const { data, device, texts, goOn } = step;
  const { goBack } = useNavigation();
  const [login, setLogin] = useState<CameraLogin>({ userName: '', password: '' });
  // A camera picked in this run of the wizard comes first, then the address stored with the edited
  // device. The empty object covers a configuration without `cam_config`, which leaves both fields
  // without a value instead of throwing.
  const { host, port } = data.camera ? addressOf(data.camera) : (device?.config?.cam_config ?? {});

  return (
    <CameraDetailsStep
      {...step}
      complete={!!device || (!!login.userName && !!login.password)}
      onDelete={goBack}
      goOn={(gathered) =>
        goOn(
          { ...gathered, login },
          device ? 'ScreenDeviceIPCSubscriptionPackagesBridge' : 'ScreenDeviceIPCUploading',
        )
      }
    >
      <LabelledInput title={texts.cameraIpAddress} value={host} editable={false} />
      <LabelledInput title={texts.cameraPort} value={port} editable={false} />
      {!device && (
        <>
          <LabelledInput
            title={texts.cameraUserName}
            placeholder={texts.enter}
            autoCapitalize="none"
            autoCorrect={false}
            value={login.userName}
            onChangeText={(userName) => setLogin((now) => ({ ...now, userName }))}
          />
          <LabelledInput
            title={texts.cameraPassword}
            placeholder={texts.enter}
            secureTextEntry
            value={login.password}
            onChangeText={(password) => setLogin((now) => ({ ...now, password }))}
          />
        </>
      )}
    </CameraDetailsStep>
  );
}

/**
 * No `next`, because the route differs between a new camera and an edit.
 */
export const ScreenDeviceIPCCameraDetails = deviceStep(BridgeCameraDetails, {
  texts: (table) => cameraForm(table).ScreenDeviceIPCCameraDetails,
});

/**
 * With no upload in this branch, the camera's number is set here. It is undefined if no camera was
 * picked, as can happen in an edit. `linkedUpdatePayload` copes with that, since it starts from
 * the stored configuration and replaces only the area.
 */
function ServerCameraDetails(
  step: DeviceStepProps<ServerCameraData, CameraTexts['ScreenDeviceIPCServerCameraDetails']>,
) {
  const { data, texts, goOn } = step;
  const { goBack } = useNavigation();
  // Asks before leaving, unlike the bridge's step, which goes back at once. Accepting only goes
  // back, and no request is sent from here. The order of the properties matters: `BSprops` may
  // replace the icon, but not the styles or handlers listed after it.
  const question = useSheet(AlertBottomSheet);

  return (
    <CameraDetailsStep
      {...step}
      goOn={(gathered) => goOn({ ...gathered, ivideon_camera_no: data.camera?.id })}
      onDelete={() =>
        question.show({
          BottomSheetIconKey: BottomSheetIconKeys.warning,
          ...texts.deleteCameraBSContent.BSprops,
          titleStyle: { fontSize: 18 },
          acceptButtonStyle: { backgroundColor: palette.danger },
          acceptCloses: true,
          acceptHandler: goBack,
        })
      }
    />
  );
}

export const ScreenDeviceIPCServerCameraDetails = deviceStep(ServerCameraDetails, {
  texts: (table) => cameraForm(table).ScreenDeviceIPCServerCameraDetails,
  next: 'ScreenDeviceIPCSubscriptionPackagesServer',
});

/**
 * Shared by both branches, so the route that follows has to come from each registration below.
 */
const Packages = (step: DeviceStepProps<LinkedCameraData>) => (
  <DevicePackageStep {...step} progress={84} type="IPC" />
);

export const ScreenDeviceIPCSubscriptionPackagesBridge = deviceStep(Packages, {
  texts: (table) => cameraForm(table).ScreenDeviceIPCSubscriptionPackagesBridge,
  next: 'ScreenDeviceIPCSummaryBridge',
});

export const ScreenDeviceIPCSubscriptionPackagesServer = deviceStep(Packages, {
  texts: (table) => cameraForm(table).ScreenDeviceIPCSubscriptionPackagesServer,
  next: 'ScreenDeviceIPCSummaryServer',
});

type SummaryTexts = CameraTexts['ScreenDeviceIPCSummaryBridge'];
type SummaryProps = DeviceStepProps<LinkedCameraData, SummaryTexts> & {
  /**
   * Decides which fields `linkedCreatePayload` puts into the configuration. An edit doesn't use
   * it.
   */
  module: CameraModule;
  /** How the camera reaches the platform, the same in every language. */
  name: string;
};

function Summary({ module, name, ...step }: SummaryProps) {
  const { data, device, texts } = step;
  // Values and labels in the rows are matched by position alone: the serial number, at index 2,
  // gets the label at index 2 of `generalInformationsArray`. A row added or moved here needs the
  // same change in the texts of each language.
  const { vendor, model } = data.cameraDetails;
  const { IPC } = useTexts((table) => deviceForm(table).ScreenDeviceFormGeneralInfo.deviceTypes);
  return (
    <DeviceSummary
      {...step}
      texts={device ? { ...texts, errorTitle: texts.errorTitleEdit } : texts}
      rows={[IPC, data.deviceName, data.serialNo, vendor, model, name].map((value, index) => ({
        label: texts.generalInformationsArray[index],
        value,
      }))}
      send={() =>
        device
          ? _editDeviceIpc({ payload: linkedUpdatePayload(data, device), deviceId: device.id })
          : _addDeviceWithCustomerDevice(linkedCreatePayload(data, module))
      }
    />
  );
}

/**
 * As a "BRIDGE", a camera numbered "100-bridge:1" is saved with "100-bridge" as
 * `ivideon_bridge_no`, together with `bridge_id` and `cam_config`.
 */
export const ScreenDeviceIPCSummaryBridge = deviceStep(
  (step: DeviceStepProps<LinkedCameraData>) => <Summary {...step} module="BRIDGE" name="Bridge" />,
  { texts: (table) => cameraForm(table).ScreenDeviceIPCSummaryBridge },
);

/**
 * As a "SERVER", the part before the colon is saved as `ivideon_server_no`, and the configuration
 * gets no `cam_config`.
 */
export const ScreenDeviceIPCSummaryServer = deviceStep(
  (step: DeviceStepProps<LinkedCameraData>) => <Summary {...step} module="SERVER" name="Korvane Server" />,
  { texts: (table) => cameraForm(table).ScreenDeviceIPCSummaryServer },
);
