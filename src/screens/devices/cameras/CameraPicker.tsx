/*
 * Runs a camera search through `useLoad` and shows either a waiting view or a list from which one
 * camera can be selected. The outcome also decides what the buttons of the step say and do: with
 * cameras found, continuing passes the selected one to `goOn`, and with none found the same button
 * searches again.
 */
import { useState } from 'react';
import type { DeviceStepProps } from '@/components/devices/deviceStep';
import { ScrollView } from '@/components/kit/kit';
import { useLoad } from '@/components/loading/useLoad';
import type { StepTexts } from '@/components/packages/PackageStep';
import { ChoiceRow } from '@/components/rows/ChoiceRow';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { WizardStep } from '@/components/wizard/WizardStep';
import type { ServiceResult } from '@/core/backend/results';
import { useReturn } from '@/core/navigation/useReturn';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { Waiting } from './Waiting';

type Texts = StepTexts &
  Record<'goBack' | 'tryAgain' | 'camerasFinding' | 'pleaseWait' | 'emptyListDescription', string>;

type Props<Camera> = Pick<DeviceStepProps<unknown, Texts, { camera: Camera }>, 'texts' | 'goOn'> & {
  search: () => Promise<ServiceResult<Camera[]>>;
  /** Searches again each time the installer comes back. */
  searchesAgain?: boolean;
  /**
   * Gives the description of a row; without it, the rows show just the name.
   */
  address?: (camera: Camera) => string;
};

/** Searches for cameras, and lets the installer choose one. */
export function CameraPicker<Camera extends { name: string }>(props: Props<Camera>) {
  const { texts, goOn, search, searchesAgain, address } = props;
  const sizes = useSizes(designValues);
  const failure = useFailureSheet();
  const failureText = useTexts((table) => table.loadFailure.text);
  const [camera, setCamera] = useState<Camera>();

  const {
    data: found = [],
    state,
    reload,
  } = useLoad(
    async (watch) => {
      // An unsuccessful search becomes undefined and not an empty list, which keeps a failure
      // apart from a search that found nothing. The two have different texts in the waiting view.
      const result = await watch(search());
      return result.status === 'succeed' ? result.data : undefined;
    },
    { onFailure: failure.show },
  );
  useReturn(() => {
    if (!searchesAgain) return;
    // The old choice has to go along with the old list. The camera object need not be in the new
    // results, so no row might show it as selected while it still allowed continuing.
    setCamera(undefined);
    void reload();
  });

  const searching = state === 'loading';
  const nothing = !searching && found.length === 0;

  // `onContinue` is `reload` when nothing was found, `false` while searching or without a
  // selection, and otherwise passes on the camera. Rows compare objects and not names, so of two
  // cameras with the same name only the pressed one is marked; pressing it again clears the
  // selection.
  return (
    <WizardStep
      progress={42}
      texts={{
        ...texts,
        cancel: nothing ? texts.cancel : texts.goBack,
        continue: nothing ? texts.tryAgain : texts.continue,
      }}
      onContinue={nothing ? reload : !searching && !!camera && (() => goOn({ camera }))}
      again={nothing}
    >
      {searching || nothing ? (
        <Waiting
          busy={searching ? { text: texts.camerasFinding, pleaseWait: texts.pleaseWait } : undefined}
          outcome={state === 'failed' ? failureText : texts.emptyListDescription}
        />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={sizes.listSize}>
          {found.map((one, index) => (
            <ChoiceRow
              key={index}
              title={one.name}
              description={address?.(one)}
              isSelected={one === camera}
              onPress={() => setCamera(one === camera ? undefined : one)}
            />
          ))}
        </ScrollView>
      )}
    </WizardStep>
  );
}

const designValues = [{ variableName: 'listSize', values: { modelPaddingTop: 17 } }] as const;
