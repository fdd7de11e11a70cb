import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { fadedLook, UsualLook } from '@/components/fields/look';
import { StyleSheet, Text } from '@/components/kit/kit';
import { palette } from '@/components/theme/palette';
import { WizardFields } from '@/components/wizard/WizardFields';
import { WizardStep } from '@/components/wizard/WizardStep';
import { trackerForm, type TrackerTexts } from './texts';
import type { TrackerData } from './tracker';

function VehicleDataStep({
  texts,
  data: { vehicleInfo },
  goOn,
}: DeviceStepProps<TrackerData, TrackerTexts['ScreenDeviceMobileTrackingValidateInfo']>) {
  const { goBack } = useNavigation();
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
