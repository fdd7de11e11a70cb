/*
 * Connects the fire panel through the chosen gateway and then shows how that went. The first step
 * sends the request whenever it gets the focus and passes the wizard's data on with `isConnected`
 * added. The second step reads that flag to pick its texts, and offers to continue, to try again
 * or to remove the device. Trying again returns to an earlier step, so a new request is sent only
 * when the installer reaches the first step again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { FramedPicture, PictureText } from '@/components/installation/FramedPicture';
import { ResultStep } from '@/components/installation/ResultStep';
import { ActivityIndicator } from '@/components/kit/kit';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { palette } from '@/components/theme/palette';
import { WizardStep } from '@/components/wizard/WizardStep';
import { _addDevice, _removeDevice } from '@/core/backend/fire';
import { failureText } from '@/core/backend/results';
import { useBack } from '@/core/navigation/useBack';
import { useLongSend } from '@/core/navigation/useLongSend';
import { returnTo } from '@/core/navigation/ways';
import { useLatest } from '@/core/useLatest';
import { useTexts } from '@/texts/texts';
import { DeviceConnectionSvg, FireConnectingSvg } from './connectionPictures';
import type { FireConnectionData } from './firePanel';
import { fireForm, type FireTexts } from './texts';

type Outcome = FireConnectionData & { isConnected: boolean };

/**
 * `Screen` selects the texts and `Data` is what the step receives. Both steps hand on an
 * `Outcome`, so the connection step has to supply `isConnected`, while the result step already has
 * it.
 */
type Step<Screen extends keyof FireTexts, Data = FireConnectionData> = DeviceStepProps<
  Data,
  FireTexts[Screen],
  Outcome
>;

function ConnectionStep({ texts, data, goOn }: Step<'ScreenDeviceFireFormConnection'>) {
  // Each visit to this screen starts an attempt. Its reply is ignored once the installer has left the screen.
  const attempt = useLatest(() => {
    // Belongs to this one visit. If the installer leaves and comes back, the late reply of the
    // first visit finds its own flag false and can't move the second visit on.
    let isHere = true;
    const { deviceType, deviceBrand, deviceModel, devicePanelNumber, selectedGatewayId } = data;
    // The reply is handled in `then`, because a focus effect has to return its cleanup at once and
    // so can't be async. Any status other than 'succeed' counts as not connected, and the wizard
    // still goes on, to show the failure.
    void _addDevice({
      payload: {
        device_type: deviceType,
        brand: deviceBrand,
        model: deviceModel,
        panel_number: devicePanelNumber,
      },
      selectedGatewayId,
    }).then(({ status }) => isHere && goOn({ isConnected: status === 'succeed' }));
    // Runs when the screen loses the focus. The request itself isn't cancelled, so the device may
    // still be added. `void` makes the cleanup return undefined instead of the assigned false.
    return () => void (isHere = false);
  });
  // This hook runs its effect again if the callback changes while the screen has the focus. The
  // callback therefore has to stay the same between renders, or a render would send the device
  // once more.
  useFocusEffect(attempt);

  return (
    <WizardStep progress={50} texts={texts}>
      <FramedPicture picture={<FireConnectingSvg />}>
        <PictureText text={texts.phaseDescription} />
      </FramedPicture>
    </WizardStep>
  );
}

export const ScreenDeviceFireFormConnection = deviceStep(ConnectionStep, {
  texts: (table) => fireForm(table).ScreenDeviceFireFormConnection,
  next: 'ScreenDeviceFireFormConnectionResult',
});

const leaveWizard = () => returnTo('ScreenCustomerDetailsStack');

function OutcomeStep({ texts, data, goOn }: Step<'ScreenDeviceFireFormConnectionResult', Outcome>) {
  const { isConnected, deviceType, deviceBrand, selectedGatewayId } = data;
  const notice = useSheet(AlertBottomSheet);
  const failure = useTexts((table) => table.failure);

  // Success leaves the wizard at once. A failure is explained first, and closing that notice
  // leaves the wizard too.
  const remove = useLongSend(async (wait) => {
    const payload = { device_type: deviceType, brand: deviceBrand };
    const result = await wait(_removeDevice({ payload, selectedGatewayId }));
    if (result.status === 'succeed') return leaveWizard();
    notice.show({
      BottomSheetIconKey: BottomSheetIconKeys.warning,
      description: failureText(result, failure.operationNotPerformed, { serverErrors: true }),
      cancelButtonText: failure.okay,
      onClosed: leaveWizard,
    });
  }, leaveWizard);

  // The step before connects the panel as soon as it is shown, and then opens this page again.
  useBack(() => returnTo('ScreenDeviceFireFormConnectionDiagram'), !remove.busy);

  // The question and a later failure notice share one sheet. Nothing is sent until the installer
  // accepts, which starts `remove.run`.
  const askToRemove = () => {
    const { description, confirm, removeDevice, cancel } = texts.removeDeviceConnectionBottomSheet;
    notice.show({
      BottomSheetIconKey: BottomSheetIconKeys.warning,
      description: `${description}\n\n${confirm}`,
      acceptButtonText: removeDevice,
      acceptButtonStyle: { backgroundColor: palette.danger },
      acceptCloses: true,
      acceptHandler: remove.run,
      cancelButtonText: cancel,
    });
  };

  // While the removal is running, continuing is switched off and the spinner replaces the text
  // that starts it, so it can't be started twice from here. The flag becomes the key 'true' or
  // 'false' to find the description.
  return (
    <ResultStep
      progress={60}
      isConnected={isConnected}
      texts={{ ...texts, description: texts.descriptions[`${isConnected}`] }}
      failure={texts.error}
      picture={<DeviceConnectionSvg width="100%" height="100%" />}
      onContinue={!remove.busy && (() => goOn())}
      onTryAgain={() => returnTo('ScreenDeviceFireFormNecessaryComponents')}
    >
      {remove.busy ? (
        <ActivityIndicator show />
      ) : (
        <PictureText text={texts.removeDeviceConnection} bold color={palette.danger} onPress={askToRemove} />
      )}
    </ResultStep>
  );
}

export const ScreenDeviceFireFormConnectionResult = deviceStep(OutcomeStep, {
  texts: (table) => fireForm(table).ScreenDeviceFireFormConnectionResult,
  next: 'ScreenDeviceFireFormLoopInfo',
});
