/*
 * Collects the brand, model and area of a camera and hands them to `goOn` as `cameraDetails`. The
 * area is kept as an id and looked up among the loaded areas of the premise, so what is passed on
 * is the area's record. Continuing opens once all three are present and the caller's `complete`
 * agrees. With an existing `device` the fields start from its values and the delete button is left
 * out.
 */
import { useState, type ReactNode } from 'react';
import { AreaField } from '@/components/devices/AreaField';
import { BrandFields } from '@/components/devices/BrandFields';
import type { DeviceStepProps } from '@/components/devices/deviceStep';
import { usePremiseAreas } from '@/components/devices/premiseAreas';
import { StyleSheet, Text, TouchableOpacity } from '@/components/kit/kit';
import type { StepTexts } from '@/components/packages/PackageStep';
import { palette } from '@/components/theme/palette';
import { WizardFields } from '@/components/wizard/WizardFields';
import { WizardStep } from '@/components/wizard/WizardStep';
import type { Place } from '@/core/backend/premises';
import { useSizes } from '@/core/sizes/sizes';
import { linkedBrands, type CameraDetails } from './cameras';

type Texts = StepTexts &
  Record<'choose' | 'deleteCamera', string> &
  Record<'cameraVendorsDropDown' | 'cameraModelsDropDown' | 'areaDropDown', { title: string }>;

type Props = DeviceStepProps<Place, Texts, { cameraDetails: CameraDetails }> & {
  /** Between the model and the area. */
  children?: ReactNode;
  /**
   * Lets a caller that adds fields through `children` hold back continuing until they are filled.
   * The default suits callers without such fields.
   */
  complete?: boolean;
  /** Runs when the installer discards the chosen camera. */
  onDelete: () => void;
};

/** Asks for the data of a camera at a bridge or the camera server. */
export function CameraDetailsStep({ children, complete = true, onDelete, ...step }: Props) {
  const { data, device, texts, goOn } = step;
  const sizes = useSizes(designValues);
  // Brand and model share one state because `BrandFields` reports them together. `device` is read
  // on the first render only, so a later change of it doesn't alter the fields.
  const [{ vendor, model }, setKind] = useState({ vendor: device?.vendor ?? '', model: device?.model ?? '' });
  const [areaId, setAreaId] = useState<string | undefined>(device?.config?.area_id);
  const areas = usePremiseAreas(data);
  // Undefined while the areas are loading, and also when the stored id is not among them.
  // Continuing then stays closed until a listed area is chosen, even though `areaId` is set.
  const area = areas.data?.find(({ id }) => id === areaId);

  // `onContinue` is a function when everything is filled and `false` otherwise. Without `!!`, an
  // unchosen brand would pass on its empty string instead.
  return (
    <WizardStep
      progress={56}
      texts={texts}
      load={areas}
      onContinue={
        !!(vendor && model && area && complete) && (() => goOn({ cameraDetails: { vendor, model, area } }))
      }
    >
      <WizardFields>
        <BrandFields
          brands={linkedBrands}
          brand={vendor}
          model={model}
          onChoose={(newVendor, newModel) => setKind({ vendor: newVendor, model: newModel })}
          texts={{
            deviceBrand: texts.cameraVendorsDropDown.title,
            deviceModel: texts.cameraModelsDropDown.title,
            choose: texts.choose,
          }}
        />
        {children}
        <AreaField
          title={texts.areaDropDown.title}
          texts={{ choose: texts.choose }}
          areas={areas}
          disabled={!areas.data?.length}
          value={areaId}
          onChoose={({ id }) => setAreaId(id)}
        />
        {!device && (
          <TouchableOpacity
            accessibilityRole="button"
            onPress={onDelete}
            style={[styles.delete, sizes.deleteCameraButtonSize]}
          >
            <Text text={texts.deleteCamera} style={[styles.deleteText, sizes.deleteCameraTextSize]} />
          </TouchableOpacity>
        )}
      </WizardFields>
    </WizardStep>
  );
}

/**
 * The names here are the properties read from `sizes` for the delete button and its text.
 */
const designValues = [
  { variableName: 'deleteCameraButtonSize', values: { modelMarginTop: 60, modelPadding: 10 } },
  { variableName: 'deleteCameraTextSize', values: { modelFontSize: 16 } },
] as const;

const styles = StyleSheet.create({
  delete: { alignSelf: 'center' },
  deleteText: { fontWeight: '600', color: palette.danger },
});
