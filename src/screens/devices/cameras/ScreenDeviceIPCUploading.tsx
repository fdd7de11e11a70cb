/*
 * Sends the camera's address and login to its bridge, waits for the answer and shows whether the
 * camera was added. The button, its text, the icon and the outcome are all derived from the state
 * of this one request: a failure turns continuing into a retry. After a success the camera's
 * number and its `cam_config` join the wizard's data, from which the summary later builds the new
 * device.
 */
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { useLoad } from '@/components/loading/useLoad';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { palette } from '@/components/theme/palette';
import { WizardStep } from '@/components/wizard/WizardStep';
import { icon } from '@/core/icons/icon';
import { addressOf, type BridgeCameraData } from './cameras';
import { cameraForm, type CameraTexts } from './texts';
import { Waiting } from './Waiting';

/** Has the bridge attach the camera as soon as the screen opens. */
function Uploading({
  data,
  texts,
  goOn,
}: DeviceStepProps<BridgeCameraData, CameraTexts['ScreenDeviceIPCUploading']>) {
  const failure = useFailureSheet();
  const { userName: user, password } = data.login;
  const { host, name, port, use_https } = data.camera;

  // The sheet opens only for a failure that carries no `response`, or no result at all. One with a
  // `response` leaves the screen's own failure text to tell it.
  const upload = useLoad(
    async (watch) => {
      // `attachingOnce` tells requests apart by their JSON text, so a corrected password counts as
      // a new request, while the same values in the same order count as a repeat.
      const request = { bridgeId: data.bridgeId, host, name, port, use_https, user, password };
      const result = await watch(data.installation.attach(request));
      return result.status === 'succeed' ? result.data : undefined;
    },
    { onFailure: (result) => !result?.response && failure.show(result) },
  );

  const { state } = upload;
  const failed = state === 'failed';
  // Offered only when the request is neither running nor failed, so the camera's number is there.
  // `addressOf` turns the port into text, so 554 is passed on as "554", and leaves out a missing
  // host or port.
  const proceed = () => {
    const cam_config = { ...addressOf(data.camera), user, password };
    goOn({ ivideon_camera_no: upload.data, cam_config });
  };

  return (
    <WizardStep
      progress={70}
      texts={{ ...texts, continue: failed ? texts.tryAgain : texts.continue }}
      onContinue={state !== 'loading' && (failed ? upload.reload : proceed)}
      again={failed}
    >
      <Waiting
        busy={state === 'loading' ? { text: texts.cameraUploading, pleaseWait: texts.pleaseWait } : undefined}
        icon={failed ? <CameraAddFailIcon /> : <CameraAddSuccessIcon />}
        outcome={failed ? 'Kamera eklenemedi, lütfen tekrar deneyiniz' : 'Kamera başarıyla eklendi'}
      />
    </WizardStep>
  );
}

export const ScreenDeviceIPCUploading = deviceStep(Uploading, {
  texts: (table) => cameraForm(table).ScreenDeviceIPCUploading,
  next: 'ScreenDeviceIPCSubscriptionPackagesBridge',
});

/**
 * Draws the sign inside a ring. With radius 36 and half the stroke of 5, the ring reaches from 1.5
 * to 78.5 and so just fits the box of 80.
 */
const outcomeIcon = (color: string, sign: string) =>
  icon(`<svg width="80" height="80" viewBox="0 0 80 80" fill="none" xmlns="http://www.w3.org/2000/svg">
<g stroke="${color}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"><circle cx="40" cy="40" r="36"/><path d="${sign}"/></g>
</svg>`);
const CameraAddSuccessIcon = outcomeIcon(palette.success, 'M25 41l11 11 20-23');
const CameraAddFailIcon = outcomeIcon(palette.danger, 'M40 22v23M40 57v.1');
