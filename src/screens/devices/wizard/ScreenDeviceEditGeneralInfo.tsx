/*
 * Loads a device afresh, lets the user correct its name and serial number, and opens the edit
 * route that suits it. Nothing is saved here: goOn passes the record and the form to the next
 * screen. The device from the route fills the fields until the load brings a newer one, and typed
 * changes are laid over whichever of the two is current. A deleted device gets a notice instead of
 * the form.
 */
import { useState } from 'react';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { NothingThere } from '@/components/loading/NothingThere';
import { useLoad } from '@/components/loading/useLoad';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { FormStep } from '@/components/wizard/FormStep';
import { WizardStep } from '@/components/wizard/WizardStep';
import { _getDeviceDetails } from '@/core/backend/devices';
import type { Device } from '@/core/backend/records';
import { isGone, record } from '@/core/backend/results';
import { editRouteOf, getDeviceTypes } from '@/core/devices/deviceTypes';
import type { RouteName } from '@/core/navigation/routes';
import type { ScreenProps } from '@/core/navigation/screen';
import { deviceEdit } from '@/texts/sections';
import { useTexts } from '@/texts/texts';

/** The first step of editing any device. Device types without further steps can't be edited. */
export function ScreenDeviceEditGeneralInfo({ navigation, route }: ScreenProps<{ device: Device }>) {
  const texts = useTexts((table) => deviceEdit(table).ScreenDeviceEditGeneralInfo);
  const { deleted } = useTexts((table) => table.loadFailure);
  const failure = useFailureSheet();
  // Holds only the fields that were touched. If the name is changed while loading, the reply still
  // updates the serial number but leaves the typed name alone.
  const [changes, setChanges] = useState<{ deviceName?: string; serialNo?: string }>({});

  // Loaded again, because the steps save whole lists: an older copy would delete what other users have added since.
  const load = useLoad(
    async (watch) => {
      // The promise is kept so that one request serves both checks. A device that is gone returns
      // before watch gets the reply.
      const reply = _getDeviceDetails({ deviceId: route.params.device.id });
      return isGone(await reply) ? 'deleted' : record(watch(reply));
    },
    { onFailure: failure.show },
  );
  // This must come before the data is used as a device below, since 'deleted' is a string.
  if (load.data === 'deleted')
    return (
      <WizardStep texts={{ title: texts.title, cancel: texts.cancel }}>
        <NothingThere text={deleted} />
      </WizardStep>
    );

  const device = load.data ?? route.params.device;
  const deviceType = device.type ?? '';
  // A smart panel is asked for nothing. The list is then empty, and every() on an empty list is
  // true, so the step counts as complete.
  const asked = deviceType === 'SMART_PANEL' ? [] : (['deviceName', 'serialNo'] as const);
  // The changes come last, so a field that was emptied stays '' instead of falling back to the
  // record, and the step is then incomplete.
  const form = { deviceName: device.name ?? '', serialNo: device.serial ?? '', ...changes };

  // Without a route, onContinue gets false instead of a function.
  const next = editRouteOf(device);
  const goOn = (to: RouteName) => {
    // The reply for a single device may lack its premise.
    const { premiseId, premise = route.params.device.premise } = device;
    // The form holds both fields even for a smart panel, which shows neither, so their stored
    // values still travel on.
    const data = { deviceType, ...form, premiseId, customerId: premise?.customerId };
    navigation.navigate(to, { device, data });
  };

  return (
    <FormStep
      progress={10}
      texts={texts}
      load={load}
      complete={asked.every((field) => form[field].trim())}
      onContinue={!!next && (() => goOn(next))}
    >
      <LabelledDropdown
        title={texts.deviceType}
        placeholder={texts.choose}
        choices={getDeviceTypes(texts.deviceTypes)}
        value={deviceType}
      />
      {asked.map((field) => (
        <LabelledInput
          key={field}
          title={texts[field]}
          placeholder={texts.enter}
          value={form[field]}
          onChangeText={(text) => setChanges((now) => ({ ...now, [field]: text }))}
        />
      ))}
    </FormStep>
  );
}
