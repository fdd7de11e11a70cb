import { useEffect, useState } from 'react';
import type { ColorValue } from 'react-native';
import { AreaField } from '@/components/devices/AreaField';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { fadedLook, UsualLook } from '@/components/fields/look';
import { StyleSheet, Text } from '@/components/kit/kit';
import { SaveButton } from '@/components/kit/SaveButton';
import type { Load } from '@/components/loading/useLoad';
import { BottomSheetIconKeys, type BottomSheetProps } from '@/components/sheets/AlertBottomSheet';
import type { Choice } from '@/components/sheets/ChoiceParts';
import { FormPage } from '@/components/wizard/FormPage';
import { _changePanel } from '@/core/backend/devices';
import type { Area, Device, IntrusionDeviceConfig } from '@/core/backend/records';
import { failureText } from '@/core/backend/results';
import { changesOf, type PanelChange, type PanelPart } from '@/core/devices/panelChanges';
import type { Navigation } from '@/core/navigation/screen';
import { useAction } from '@/core/useAction';

export type PanelPartFormParams = {
  device: Device<IntrusionDeviceConfig>;
  refreshCallback: () => void;
  /** Shows a sheet on the page that opened the form: the form closes before the user has read the message. */
  setBottomSheetProps: (sheet: BottomSheetProps) => void;
};

type Field = 'number' | 'name' | 'hardwareType' | 'partition' | 'area';
export type PanelEntry = Record<Field, string>;

/** A text field, unless it has `choices` or `areas`. */
type PanelField = {
  field: Field;
  title: string;
  choices?: Choice[];
  areas?: Load<Area[]>;
  /** The name of the stored area. */
  name?: string;
};

type Texts = Record<
  | 'add'
  | 'edit'
  | 'save'
  | 'enter'
  | 'choose'
  | 'fillAllFields'
  | 'question'
  | 'areYouSureSaveChanges'
  | 'yes'
  | 'added'
  | 'saved'
  | 'operationNotPerformed'
  | 'okay',
  string
>;

type Props = {
  navigation: Navigation;
  params: PanelPartFormParams;
  texts: Texts;
  part: PanelPart;
  /** The stored entry to edit. Without it, the form adds a new one. */
  stored?: Partial<PanelEntry>;
  fields: (config: IntrusionDeviceConfig) => PanelField[];
  change: (entry: PanelEntry) => PanelChange;
};

const nothing: PanelEntry = { number: '', name: '', hardwareType: '', partition: '', area: '' };

/** Adds one entry to a panel's configuration, or changes one. */
export function PanelPartForm({ navigation, params, texts, part, stored, fields, change }: Props) {
  const { device, refreshCallback, setBottomSheetProps: say } = params;
  const [config, setConfig] = useState(device.config ?? {});
  const [entry, setEntry] = useState<PanelEntry>({ ...nothing, ...stored });
  const [safeToRetry] = useState(() => changesOf(part, stored?.number));
  const shown = fields(config);
  const title = stored ? texts.edit : texts.add;

  useEffect(() => navigation.setOptions({ title, headerTitle: LongTitle }), [navigation, title]);

  const askForMissingFields = () =>
    say({ BottomSheetIconKey: BottomSheetIconKeys.error, description: texts.fillAllFields });

  const save = useAction(async () => {
    const result = await _changePanel(device.id, safeToRetry(change(entry)));
    if (result.status === 'invalid' && result.outdated) {
      const { outdated } = result;
      setConfig(result.device.config ?? {});
      setEntry((now) => ({ ...now, [outdated]: '' }));
      askForMissingFields();
      return;
    }
    if (result.status !== 'succeed') {
      const reason =
        result.status === 'failed' &&
        failureText(result, texts.operationNotPerformed, { serverErrors: true });
      say({
        BottomSheetIconKey: BottomSheetIconKeys.warning,
        description: reason || texts.operationNotPerformed,
        cancelButtonText: texts.okay,
      });
      return;
    }
    say({
      BottomSheetIconKey: BottomSheetIconKeys.success,
      description: stored ? texts.saved : texts.added,
    });
    refreshCallback();
    if (navigation.isFocused()) navigation.goBack();
  });

  const press = () => {
    if (!shown.every(({ field }) => entry[field])) askForMissingFields();
    else if (!stored) save.run();
    else
      say({
        BottomSheetIconKey: BottomSheetIconKeys.publish,
        title: texts.question,
        description: texts.areYouSureSaveChanges,
        acceptButtonText: texts.yes,
        acceptHandler: save.run,
      });
  };

  return (
    <FormPage saving={save.busy}>
      <UsualLook value={fadedLook}>
        {shown.map(({ field, choices, areas, name, ...look }) => {
          const set = (value: string) => setEntry((now) => ({ ...now, [field]: value }));
          if (areas)
            return (
              <AreaField
                key={field}
                {...look}
                texts={{ choose: texts.choose }}
                areas={areas}
                value={entry[field]}
                name={name}
                onChoose={({ id }) => set(id)}
              />
            );
          return choices ? (
            <LabelledDropdown
              key={field}
              {...look}
              placeholder={texts.choose}
              choices={choices}
              value={entry[field]}
              onChoose={set}
            />
          ) : (
            <LabelledInput
              key={field}
              {...look}
              placeholder={texts.enter}
              value={entry[field]}
              onChangeText={set}
            />
          );
        })}
      </UsualLook>
      <SaveButton text={stored ? texts.save : texts.add} busy={save.busy} onPress={press} />
    </FormPage>
  );
}

type TitleProps = { children: string; tintColor?: ColorValue };

/** Some titles need two lines. The header's default title has only one. */
const LongTitle = ({ children, tintColor: color }: TitleProps) => (
  <Text text={children} role="heading" aria-level={1} numberOfLines={2} style={[styles.title, { color }]} />
);

const styles = StyleSheet.create({ title: { fontSize: 18, fontWeight: '500' } });
