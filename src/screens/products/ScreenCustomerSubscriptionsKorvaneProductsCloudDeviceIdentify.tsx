/*
 * Lets the user pick a premise and then one of its IP cameras, and passes the camera on to the
 * summary step. The premises load with the screen, and the cameras are loaded for the chosen
 * premise. The state holds just the two ids, and the records are looked up in the loaded lists.
 * Continuing is possible once the chosen camera is found in its list.
 */
import { useState } from 'react';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { LoadedDropdown } from '@/components/fields/LoadedDropdown';
import { useLoad } from '@/components/loading/useLoad';
import { choicesOf } from '@/components/sheets/ChoiceParts';
import { WizardFields } from '@/components/wizard/WizardFields';
import { WizardStep } from '@/components/wizard/WizardStep';
import { _getCustomerIPC } from '@/core/backend/devices';
import { _getCustomerPremises } from '@/core/backend/premises';
import { rows } from '@/core/backend/results';
import type { ScreenProps } from '@/core/navigation/screen';
import { productTypes } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import type { ChosenPackageParams, DeviceInfo } from './data';

/** Asks which camera to record. */
export function ScreenCustomerSubscriptionsKorvaneProductsCloudDeviceIdentify({
  navigation,
  route,
}: ScreenProps<ChosenPackageParams>) {
  const { data } = route.params;
  const { customerId } = data;
  const types = useTexts(productTypes);
  const texts =
    types.ScreenCustomerSubscriptionsKorvaneProductsCloud
      .ScreenCustomerSubscriptionsKorvaneProductsCloudDeviceIdentify;
  // The text for a customer without premises is borrowed from the device sheet of another product.
  // It is renamed because premise is used below for the chosen record.
  const { premise: noPremise } =
    types.ScreenCustomerSubscriptionsKorvaneProductsWorkingTime
      .ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeDeviceDescribing.describeBottomSheet
      .dropDownPicker;

  // Both ids share one state and are replaced together, so no render combines a new premise with
  // the camera of the previous one.
  const [{ premiseId, cameraId }, choose] = useState<{ premiseId?: string; cameraId?: string }>({});
  const premises = useLoad(() => rows(_getCustomerPremises(customerId)));
  // Before a premise is chosen this gives an empty list without a request. The key ties the
  // cameras to the premise.
  const cameras = useLoad(async () => (premiseId ? rows(_getCustomerIPC({ customerId, premiseId })) : []), {
    key: premiseId,
  });
  // Undefined until the list has loaded and an id in it is chosen. The camera dropdown is shown
  // only when this record exists.
  const premise = premises.data?.find(({ id }) => id === premiseId);
  // An id alone isn't enough to continue: the camera must also be in the list that is loaded now.
  const camera = cameras.data?.find(({ id }) => id === cameraId);

  // Handed to the step only if camera is set, and a camera can be picked only under a found
  // premise. The assertions below rely on both conditions.
  const goOn = () => {
    // The next step gets plain texts, not the records. A missing name becomes an empty string.
    const deviceInfo: DeviceInfo = {
      id: camera!.id,
      name: camera!.name ?? '',
      premiseName: premise!.name ?? '',
      deviceTypeName: 'Ip Kamera',
    };
    // Keeps the params and data of the earlier steps and adds the camera, without changing the
    // objects in this screen's route.
    navigation.navigate('ScreenCustomerSubscriptionsKorvaneProductsCloudSummary', {
      ...route.params,
      data: { ...data, deviceInfo },
    });
  };

  // Choosing the same premise again keeps the camera, while a different one clears it and turns
  // continuing off until another camera is chosen.
  return (
    <WizardStep
      progress={100}
      texts={{ ...texts, cancel: texts.back }}
      load={premises}
      onContinue={camera ? goOn : false}
    >
      <WizardFields>
        <LabelledDropdown
          title={texts.premise}
          placeholder={texts.choose}
          empty={noPremise.NOTHING_TO_SHOW}
          choices={choicesOf(premises.data)}
          value={premiseId}
          onChoose={(id) => choose({ premiseId: id, cameraId: id === premiseId ? cameraId : undefined })}
        />
        {premise && (
          <LoadedDropdown
            load={cameras}
            title={texts.device}
            placeholder={texts.choose}
            empty="Seçilen mekana ait ipc kamera bulunmamaktadır"
            choices={choicesOf(cameras.data)}
            value={cameraId}
            onChoose={(id) => choose({ premiseId, cameraId: id })}
          />
        )}
      </WizardFields>
    </WizardStep>
  );
}
