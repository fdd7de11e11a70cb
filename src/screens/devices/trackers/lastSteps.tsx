/*
 * Lets the user check a tracker's name and driver, choose packages and confirm the device, one
 * screen for each. Every screen is built by deviceStep from a component, a function that picks its
 * texts and, except for the last, the name of the route that follows. The first step hands its two
 * answers to goOn, and the summary reads them from data together with the packages. In these steps
 * the backend is called only from the summary's send, so leaving earlier creates nothing here.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { DevicePackageStep } from '@/components/devices/DevicePackageStep';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { DeviceSummary } from '@/components/devices/DeviceSummary';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { fadedLook, UsualLook } from '@/components/fields/look';
import { StyleSheet, Text } from '@/components/kit/kit';
import { palette } from '@/components/theme/records';
import { WizardFields } from '@/components/wizard/WizardFields';
import { WizardStep } from '@/components/wizard/WizardStep';
import { _addConfirmedDevice } from '@/core/backend/devices';
import type { DevicePackageSection } from '@/core/devices/payloads';
import { trackerForm, type TrackerTexts } from './texts';
import { createPayload, summaryRows, type TrackerData } from './tracker';

function VehicleDataStep({
  texts,
  data: { vehicleInfo },
  goOn,
}: DeviceStepProps<TrackerData, TrackerTexts['ScreenDeviceMobileTrackingValidateInfo']>) {
  const { goBack } = useNavigation();
  // The alias only seeds the field: useState ignores its argument after the first render, so a
  // later render can't overwrite what was typed. A missing alias starts as ''.
  const [deviceName, setName] = useState(vehicleInfo.alias ?? '');
  const [deviceUser, setUser] = useState(vehicleInfo.driverInfo ?? '');
  return (
    <UsualLook value={fadedLook}>
      <WizardStep progress={70} texts={texts} onContinue={() => goOn({ deviceName, deviceUser })}>
        <WizardFields>
          <LabelledInput title={texts.deviceName} value={deviceName} onChangeText={setName} />
          <LabelledInput title={texts.deviceUser} value={deviceUser} onChangeText={setUser} />
          <LabelledInput title={texts.idNumber} value={vehicleInfo.commId ?? ''} editable={false} />
          <Text text={texts.deleteDevice} style={styles.leave} onPress={goBack} />
        </WizardFields>
      </WizardStep>
    </UsualLook>
  );
}

export const ScreenDeviceMobileTrackingValidateInfo = deviceStep(VehicleDataStep, {
  texts: (table) => trackerForm(table).ScreenDeviceMobileTrackingValidateInfo,
  next: 'ScreenDeviceMobileTrackingSubscriptionPackages',
});

/**
 * The data is typed as unknown because this step reads none of it. It spreads all its props on, so
 * DevicePackageStep gets data and goOn unchanged.
 */
export const ScreenDeviceMobileTrackingSubscriptionPackages = deviceStep(
  (step: DeviceStepProps<unknown, TrackerTexts['ScreenDeviceMobileTrackingSubscriptionPackages']>) => (
    <DevicePackageStep {...step} progress={90} type="MOBILE_TRACKING" />
  ),
  {
    texts: (table) => trackerForm(table).ScreenDeviceMobileTrackingSubscriptionPackages,
    next: 'ScreenDeviceMobileTrackingSummary',
  },
);

/**
 * createPayload needs the packages as well, which TrackerData alone doesn't have.
 */
type Chosen = TrackerData & { packages: DevicePackageSection[] };

/**
 * The rows and the payload come from the same data, so the user confirms what is sent. The one
 * difference is capitals: a brand 'abc' is shown as typed, but createPayload sends 'ABC'.
 */
const TrackerSummary = (step: DeviceStepProps<Chosen, TrackerTexts['ScreenDeviceMobileTrackingSummary']>) => {
  const { data, texts } = step;
  return (
    <DeviceSummary
      {...step}
      rows={summaryRows(data, texts.deviceType, texts.generalInformationsArray)}
      send={() => _addConfirmedDevice(createPayload(data))}
    />
  );
};

/**
 * There is no next here, because the flow ends with send.
 */
export const ScreenDeviceMobileTrackingSummary = deviceStep(TrackerSummary, {
  texts: (table) => trackerForm(table).ScreenDeviceMobileTrackingSummary,
});

const styles = StyleSheet.create({
  leave: {
    width: '85%',
    marginTop: 30,
    alignSelf: 'center',
    textAlign: 'center',
    fontSize: 16,
    fontWeight: '600',
    color: palette.danger,
  },
});
