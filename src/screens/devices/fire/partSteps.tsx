/*
 * Walks through two wizard steps that collect a fire panel's loops and then the detectors on them.
 * The loop step creates one observable for the whole panel and hands over the observable itself,
 * so both screens read and write the same value. Edits go through a shared item sheet, whose
 * callbacks apply a helper to the panel's current value and set the result, which redraws the
 * list. Only when the detector step continues does the data get the plain loops value.
 */
import { useState } from 'react';
import { AreaField } from '@/components/devices/AreaField';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { SheetAreas, usePremiseAreas } from '@/components/devices/premiseAreas';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { ItemList } from '@/components/lists/ItemList';
import { WizardStep } from '@/components/wizard/WizardStep';
import { observable, useObservable, type Observable } from '@/core/observable';
import type { FireConnectionData, FireWizardData } from './firePanel';
import {
  deleteDetector,
  deleteLoop,
  detectorsOf,
  detectorTypes,
  freeAddresses,
  freeLoops,
  getModelLoopNumbers,
  saveDetector,
  saveLoop,
  usedLoops,
  type FireDetectorEntry,
  type FireLoopEntry,
  type FireLoops,
} from './loops';
import { fireForm, type FireTexts } from './texts';
import { useItemSheet } from './useItemSheet';

/**
 * Carries the observable rather than its current value: the detector step writes to the object
 * that the loop step still subscribes to.
 */
type DetectorData = FireConnectionData & { panel: Observable<FireLoops> };

/** Asks which loops the panel uses. Also keeps the detectors that the next step adds, so that going back loses none. */
function LoopsStep({
  texts,
  data,
  goOn,
}: DeviceStepProps<FireConnectionData, FireTexts['ScreenDeviceFireFormLoopInfo'], DetectorData>) {
  // The initializer function makes the observable once, on the first render. Created directly in
  // the body, it would be replaced on each render and the entered loops would be lost.
  const [panel] = useState(() => observable(getModelLoopNumbers(data.deviceModel)));
  const loops = useObservable(panel);
  const openSheet = useItemSheet<FireLoopEntry>(['value', 'name']);

  // Called without an argument by the add button, so the sheet starts from an empty item; an
  // opened row passes its loop, which the sheet then edits.
  const edit = (stored?: FireLoopEntry) =>
    openSheet('Loop', texts.bottomSheet, {
      stored,
      item: stored ?? {},
      // Reads the panel when the user saves, not when the sheet opened. The stored loop goes along
      // because another number may have been chosen, so the saved loop alone need not tell which
      // entry it came from.
      onSave: (loop) => panel.set(saveLoop(panel.get(), loop, stored)),
      onDelete: (loop) => panel.set(deleteLoop(panel.get(), loop)),
      // The opened loop is put ahead of the free ones, since its own number is in use. With loops
      // 1 and 2 used and loop 2 opened, the choices start with 2 and go on with the free numbers.
      fields: ({ value, name }, change) => (
        <>
          <LabelledDropdown
            title={texts.bottomSheet.loopNo}
            placeholder={texts.bottomSheet.choose}
            choices={[...(stored ? [stored] : []), ...freeLoops(loops)].map((loop) => ({
              value: loop.value,
              label: `${texts.loop} ${loop.value}`,
            }))}
            value={value}
            onChoose={(chosen) => change({ value: chosen })}
          />
          <LabelledInput
            title={texts.bottomSheet.loopName}
            placeholder={texts.bottomSheet.enter}
            value={name ?? ''}
            onChangeText={(text) => change({ name: text })}
          />
        </>
      ),
    });

  return (
    <WizardStep progress={70} texts={texts} onContinue={() => goOn({ panel })}>
      <ItemList
        items={usedLoops(loops)}
        row={({ value, name }) => ({ title: `${texts.loop} ${value}`, description: name })}
        onOpen={edit}
        add={{ text: texts.addLoop, onPress: () => edit() }}
      />
    </WizardStep>
  );
}

export const ScreenDeviceFireFormLoopInfo = deviceStep(LoopsStep, {
  texts: (table) => fireForm(table).ScreenDeviceFireFormLoopInfo,
  next: 'ScreenDeviceFireFormDetectorInfo',
});

/**
 * Built once when the module loads, since it depends on neither the panel nor the texts. The key
 * becomes the value that is stored, the entry's text its label.
 */
const types = Object.entries(detectorTypes).map(([value, label]) => ({ value, label }));

/**
 * Adds detectors to the loops of the step before. Detectors are kept within their loop, so there
 * is no separate list: rows are derived from the loops, and changes go back into the shared panel.
 */
function DetectorsStep({
  texts,
  data,
  goOn,
}: DeviceStepProps<DetectorData, FireTexts['ScreenDeviceFireFormDetectorInfo'], FireWizardData>) {
  const { panel } = data;
  const loops = useObservable(panel);
  const areas = usePremiseAreas(data);
  // The sheet can't be completed until these are filled. The area's name is not among them, as it
  // is set together with the id and may be empty.
  const openSheet = useItemSheet<FireDetectorEntry>([
    'loopNo',
    'detectorNo',
    'detectorName',
    'detectorType',
    'areaId',
  ]);
  const words = texts.bottomSheet;
  // Pads the address to three digits: 7 is shown as 007, 42 as 042, and 120 stays as it is.
  const addressText = (address: number) => `${texts.detector} ${String(address).padStart(3, '0')}`;

  const edit = (stored?: FireDetectorEntry) =>
    openSheet('Detector', words, {
      stored,
      item: stored ?? {},
      onSave: (detector) => panel.set(saveDetector(panel.get(), detector, stored)),
      onDelete: (detector) => panel.set(deleteDetector(panel.get(), detector)),
      fields: (detector, change) => {
        // Until a loop is chosen, the fields below the loop are disabled.
        const { loopNo } = detector;
        // Choosing a loop clears the address, because addresses belong to a loop: 5 may be free on
        // one and taken on another. The sheet is then incomplete until an address is chosen again.
        // The stored detector is passed to the address helper along with the chosen loop.
        return (
          <>
            <LabelledDropdown
              title={words.connectedLoop}
              placeholder={words.choose}
              choices={usedLoops(loops).map(({ value }) => ({ value, label: `${texts.loop} ${value}` }))}
              value={loopNo}
              onChoose={(chosen) => change({ loopNo: chosen, detectorNo: undefined })}
            />
            <LabelledDropdown
              title={words.detectorAddress}
              placeholder={words.choose}
              disabled={!loopNo}
              choices={freeAddresses(loopNo ? loops[loopNo] : undefined, stored).map((address) => ({
                value: address,
                label: addressText(address),
              }))}
              value={detector.detectorNo}
              onChoose={(detectorNo) => change({ detectorNo })}
            />
            <LabelledInput
              title={words.detectorName}
              placeholder={words.enter}
              editable={!!loopNo}
              value={detector.detectorName ?? ''}
              onChangeText={(detectorName) => change({ detectorName })}
            />
            <LabelledDropdown
              title={words.detectorType}
              placeholder={words.choose}
              disabled={!loopNo}
              choices={types}
              value={detector.detectorType}
              onChoose={(detectorType) => change({ detectorType })}
            />
            <SheetAreas place={data} known={areas.known}>
              {(now) => (
                <AreaField
                  title={words.associatedArea}
                  texts={words}
                  disabled={!loopNo}
                  areas={now}
                  value={detector.areaId}
                  name={detector.areaName}
                  onChoose={({ id, name = '' }) => change({ areaId: id, areaName: name })}
                />
              )}
            </SheetAreas>
          </>
        );
      },
    });

  // The wizard step gets the areas as its load only while they are loading; in other states just
  // the list receives them. A row's description skips a missing area name: "Lobby" on loop 2 gives
  // the name, a dash and the loop, without a name only the loop remains.
  return (
    <WizardStep
      progress={80}
      texts={texts}
      load={areas.state === 'loading' ? areas : undefined}
      onContinue={() => goOn({ loops })}
    >
      <ItemList
        items={detectorsOf(loops)}
        row={({ detectorNo, areaName, loopNo }) => ({
          title: addressText(detectorNo),
          description: [areaName, `${texts.loop} ${loopNo}`].filter(Boolean).join(' - '),
        })}
        onOpen={edit}
        add={{ text: texts.addDetector, onPress: () => edit() }}
        needs={areas}
      />
    </WizardStep>
  );
}

export const ScreenDeviceFireFormDetectorInfo = deviceStep(DetectorsStep, {
  texts: (table) => fireForm(table).ScreenDeviceFireFormDetectorInfo,
  next: 'ScreenDeviceFireFormSubscriptionPackages',
});
