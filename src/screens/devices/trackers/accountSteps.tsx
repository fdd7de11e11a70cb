import { useState } from 'react';
import { BrandFields } from '@/components/devices/BrandFields';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { fadedLook, UsualLook } from '@/components/fields/look';
import { FlatList, StyleSheet, Text, View } from '@/components/kit/kit';
import { Loading } from '@/components/loading/Loading';
import { useLoad } from '@/components/loading/useLoad';
import { ChoiceRow } from '@/components/rows/ChoiceRow';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { useFieldsWarning } from '@/components/sheets/useFieldsWarning';
import { palette } from '@/components/theme/palette';
import { FormStep } from '@/components/wizard/FormStep';
import { WizardStep } from '@/components/wizard/WizardStep';
import {
  _getMeridexAccountInfo,
  _getMobileDevices,
  type MobileTrackingVehicle,
} from '@/core/backend/tracking';
import { deviceCatalog } from '@/core/devices/catalogue';
import { lowerCaseEmail } from '@/core/email';
import { useSend } from '@/core/navigation/useSend';
import { useTexts } from '@/texts/texts';
import { trackerForm, type TrackerTexts } from './texts';
import { vehicleTitle, type TrackerData } from './tracker';

function BrandStep({
  texts,
  goOn,
}: DeviceStepProps<unknown, TrackerTexts['ScreenDeviceMobileTrackingGeneralInfo'], TrackerData>) {
  const [form, setForm] = useState({ deviceBrand: '', deviceModel: '' });
  const { deviceBrand, deviceModel, choose } = texts;
  return (
    <UsualLook value={fadedLook}>
      <FormStep
        progress={25}
        texts={texts}
        complete={Object.values(form).every(Boolean)}
        onContinue={() => goOn(form)}
      >
        <BrandFields
          texts={{ deviceBrand, deviceModel, choose }}
          brands={deviceCatalog.MOBILE_TRACKING}
          brand={form.deviceBrand}
          model={form.deviceModel}
          onChoose={(brand, model) => setForm({ deviceBrand: brand, deviceModel: model })}
        />
      </FormStep>
    </UsualLook>
  );
}

export const ScreenDeviceMobileTrackingGeneralInfo = deviceStep(BrandStep, {
  texts: (table) => trackerForm(table).ScreenDeviceMobileTrackingGeneralInfo,
  next: 'ScreenDeviceMobileTrackingSelectAccount',
});

type Account = { customerId: string };

/** Links the customer to an account at the provider. The reply may contain an access token, so it isn't passed on. */
function AccountStep({
  texts,
  data,
  goOn,
}: DeviceStepProps<Account, TrackerTexts['ScreenDeviceMobileTrackingSelectAccount']>) {
  const [typed, setTyped] = useState('');
  // Phones add a space after an address that they autocomplete.
  const email = typed.trim();
  const fail = useFieldsWarning(texts.failedWarning);
  const link = useSend(async () => {
    const result = await _getMeridexAccountInfo({ email, customer_id: data.customerId });
    if (result.status === 'succeed') goOn();
    else fail();
  });

  return (
    <UsualLook value={fadedLook}>
      <FormStep progress={40} texts={texts} busy={link.busy} complete={!!email} onContinue={link.run}>
        <LabelledInput
          title={texts.mailAdress}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          value={typed}
          onChangeText={(text) => setTyped(lowerCaseEmail(text))}
        />
        <Text text={texts.descriptionBottom} style={styles.hint} />
      </FormStep>
    </UsualLook>
  );
}

export const ScreenDeviceMobileTrackingSelectAccount = deviceStep(AccountStep, {
  texts: (table) => trackerForm(table).ScreenDeviceMobileTrackingSelectAccount,
  next: 'ScreenDeviceMobileTrackingSelectVehicle',
});

function VehicleStep({
  texts,
  data,
  goOn,
}: DeviceStepProps<Account, TrackerTexts['ScreenDeviceMobileTrackingSelectVehicle'], TrackerData>) {
  const failure = useFailureSheet();
  const failureText = useTexts((table) => table.loadFailure.text);
  const warn = useFieldsWarning(texts.fillAllFieldsWarning);
  const [vehicleInfo, setVehicle] = useState<MobileTrackingVehicle>();
  const vehicles = useLoad(
    async (watch) => {
      const result = await watch(_getMobileDevices({ customer_id: data.customerId }));
      return result.status === 'succeed' ? (result.data.result ?? []) : undefined;
    },
    { onFailure: failure.show },
  );
  const loading = vehicles.state === 'loading';
  const nothing = !loading && !vehicles.data?.length;

  return (
    <WizardStep
      progress={55}
      texts={{ ...texts, continue: nothing ? texts.tryAgain : texts.continue }}
      onContinue={() => {
        if (nothing) vehicles.reload();
        else if (vehicleInfo) goOn({ vehicleInfo });
        else warn();
      }}
    >
      {loading && <Loading />}
      {nothing ? (
        <View style={styles.middle}>
          <Text
            text={vehicles.state === 'failed' ? failureText : texts.tryAgainDescription}
            style={[styles.hint, styles.nothing]}
          />
        </View>
      ) : (
        <FlatList
          data={vehicles.data}
          extraData={vehicleInfo}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => (
            <ChoiceRow
              title={vehicleTitle(item)}
              description={`IMEI: ${item.commId ?? ''}`}
              isSelected={item === vehicleInfo}
              onPress={() => setVehicle(item)}
            />
          )}
          showsVerticalScrollIndicator={false}
        />
      )}
    </WizardStep>
  );
}

export const ScreenDeviceMobileTrackingSelectVehicle = deviceStep(VehicleStep, {
  texts: (table) => trackerForm(table).ScreenDeviceMobileTrackingSelectVehicle,
  next: 'ScreenDeviceMobileTrackingValidateInfo',
});

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  nothing: { width: '60%' },
  hint: { width: '85%', marginTop: 20, alignSelf: 'center', textAlign: 'center', color: palette.white },
});
