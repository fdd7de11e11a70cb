/*
 * Lists the devices of a premise and is the starting point for adding, opening, editing and
 * deleting them. Adding passes the package gate, then hands the wizard the ids, a way to read this
 * list and a new installation. Opening puts the device into `DeviceStore` before it navigates. An
 * edited device is reported back through the route parameter `saved`, which becomes a sheet here,
 * while the list itself is renewed by `deviceChanges`.
 */
import { useEffect } from 'react';
import { addingDevices } from '@/components/devices/addingDevices';
import { newInstallation } from '@/components/installation/installation';
import { StyleSheet, View } from '@/components/kit/kit';
import { AddButton } from '@/components/lists/AddButton';
import { ListTab } from '@/components/lists/ListTab';
import { useLoad } from '@/components/loading/useLoad';
import { SwipeEditDeleteRow } from '@/components/rows/SwipeEditDeleteRow';
import { AlertBottomSheet } from '@/components/sheets/AlertBottomSheet';
import { useConfirmation } from '@/components/sheets/useConfirmation';
import { usePackageGate } from '@/components/packages/usePackageGate';
import { useSheet } from '@/components/sheets/useSheet';
import { destructive } from '@/components/theme/palette';
import { _deleteDevice, _getPremiseDevices, deviceChanges } from '@/core/backend/devices';
import type { Device, Premise } from '@/core/backend/records';
import { failureText, rows } from '@/core/backend/results';
import { deviceDetailsStackFor } from '@/core/devices/deviceTypes';
import type { DetailParams, ScreenProps, TopComponentData } from '@/core/navigation/screen';
import { PermissionStore } from '@/core/session/permissions';
import { useSizes } from '@/core/sizes/sizes';
import { DeviceStore } from '@/core/stores';
import { useAction } from '@/core/useAction';
import { useLatest } from '@/core/useLatest';
import { premiseDevices } from '@/texts/sections';
import { upperCase, useTexts } from '@/texts/texts';
import { listRow } from './listRow';
import { PremiseDeviceCard } from './PremiseDeviceCard';

type Params = DetailParams<Premise> & {
  /** The success message of an edited device, shown when the user returns here. */
  saved?: string;
};

export function ScreenPremiseDevices({ navigation, route }: ScreenProps<Params>) {
  const texts = useTexts(premiseDevices);
  const sizes = useSizes(listRow);
  const allowed = PermissionStore.getPermissions('customerScreens');
  const { topComponentData, saved } = route.params;
  const { id, customer } = topComponentData.payload;
  // The nested customer comes first: with `customer.id` 7 and a `customerId` of 9, the requests
  // and the wizard get 7. The record's own field only serves when there is no nested customer id.
  const customerId = customer?.id ?? topComponentData.payload.customerId ?? '';

  const devices = useLoad(() => rows(_getPremiseDevices(id, customerId)), { changes: deviceChanges });
  const deletion = useConfirmation();
  // Only the function is taken out, as the effect below lists it among its dependencies.
  const { show } = useSheet(AlertBottomSheet);

  const closeText = texts.SuccessfullyDeleteBottomSheetTexts.cancelButtonText;
  // Clearing the parameter makes the effect run once more; that second run ends at the check and
  // shows no other sheet.
  useEffect(() => {
    if (!saved) return;
    // Reset at once: the next edit may set the same message, and this effect only runs if the parameter changes.
    navigation.setParams({ saved: undefined });
    // `saved` still holds the message here, because `setParams` affects a later render and not the
    // value this run has captured.
    show({ description: saved, cancelButtonText: closeText });
  }, [navigation, saved, show, closeText]);

  // A function, as the list may still be loading when the wizard opens.
  const listed = useLatest(() => (devices.state === 'ready' ? devices.data : undefined));
  const hasRoom = usePackageGate(texts.addNewDeviceErrorTexts);
  // `newInstallation()` is called after the gate has agreed, once for each start of the wizard, so
  // a refused attempt creates none. `listed` is passed without being called, which lets the wizard
  // ask for the devices later and get the state of that moment.
  const adding = useAction(async () => {
    if (!(await hasRoom({ customerId, type: 'DEVICE' }))) return;
    navigation.navigate('ScreenDeviceFormWizardStart', {
      premiseId: id,
      customerId,
      customerName: customer?.name,
      addDevice: addingDevices({ premiseId: id, customerId }, listed),
      installation: newInstallation(),
    });
  });

  // The store is filled before navigating, so a screen that reads it on opening finds the pressed
  // device and not an earlier one.
  const open = (device: Device) => {
    DeviceStore.updateDevice(device);
    // `filter(Boolean)` drops a missing vendor or model before joining: vendor `A` with model `B`
    // gives `A B`, and vendor `A` alone gives `A` without a trailing space.
    const description: TopComponentData<Device> = {
      type: 'device',
      titleText: device.name,
      text: [device.vendor, device.model].filter(Boolean).join(' '),
      payload: device,
    };
    navigation.navigate(deviceDetailsStackFor(device.type), { topComponentData: description });
  };

  const askToRemove = (device: Device) => {
    // `delete` is a reserved word and can't name a variable, hence `remove`.
    const { title, description, delete: remove, cancel } = texts.DeleteDeviceBottomSheet;
    const failed = texts.FailDeleteBottomSheetTexts;
    deletion.ask({
      question: {
        title,
        description,
        acceptButtonText: remove,
        acceptButtonStyle: { backgroundColor: destructive.buttonColor },
        cancelButtonText: cancel,
      },
      send: () => _deleteDevice(device.id),
      done: texts.SuccessfullyDeleteBottomSheetTexts,
      // The description has to follow the spread, as it replaces the one in `failed`. That
      // original text isn't lost: it goes to `failureText` as the fallback.
      refused: (failure) => ({
        ...failed,
        description: failureText(failure, failed.description, { serverErrors: true }),
      }),
    });
  };

  // Without the permission this is `false`, which React renders as nothing, so both places below
  // can use it without a check of their own.
  const add = allowed.createDeviceEnabled && (
    <AddButton text={upperCase(texts.addNewDevice)} onPress={adding.run} />
  );

  // In the state `failed` the button also stands outside the list, so that a device can be added
  // although the others couldn't be loaded. `listed` gives undefined in that case. While the gate
  // is being asked, the tab gets the state `loading`, but this condition still looks at the real
  // one.
  return (
    <>
      {devices.state === 'failed' && <View style={styles.add}>{add}</View>}
      <ListTab
        load={adding.busy ? { ...devices, state: 'loading' } : devices}
        failure="Cihazlara Ulaşılamadı."
        header={add}
        renderRow={(device) => (
          <SwipeEditDeleteRow
            style={sizes.rowSize}
            content={() => <PremiseDeviceCard device={device} />}
            onPress={() => open(device)}
            leftComponentDisabled={!allowed.editDeviceEnabled}
            leftButtonOnPress={() => navigation.navigate('ScreenDeviceEditGeneralInfo', { device })}
            rightComponentDisabled={!allowed.deleteDeviceEnabled}
            rightButtonOnPress={() => askToRemove(device)}
          />
        )}
      />
    </>
  );
}

/** The same distance from the tabs as the button has in the list. */
const styles = StyleSheet.create({ add: { paddingTop: 15 } });
