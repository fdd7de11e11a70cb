/*
 * Offers a dropdown whose choices come from a request. The state of `load` decides what is drawn:
 * a disabled dropdown while it is loading, `NotLoadedField` once it has failed, otherwise the
 * usual dropdown. Pressing the failed field calls `reload`, and the dropdown comes back as soon as
 * the state is no longer 'failed'.
 */
import { useContext, type ComponentProps } from 'react';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import type { Load } from '@/components/loading/useLoad';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { DropdownField, type DropdownLook } from './DropdownField';
import { LabelledDropdown } from './LabelledDropdown';
import { UsualLook } from './look';

/** The request for the choices. */
type Loading = { load: Pick<Load<unknown>, 'state' | 'reload'> };

/** Replaces a field whose choices couldn't be loaded. A press tries again. The `stored` value stays visible. */
export function NotLoadedField({ load, stored, ...field }: DropdownLook & Loading & { stored?: string }) {
  const hint = useTexts((table) => table.loadFailure.fieldHint);
  const usual = useContext(UsualLook);
  const { text: color } = field.look ?? usual;
  const sizes = useSizes(designValues);
  // With a stored value the two lines are drawn as children, and the joined text serves only as
  // the accessibility value. Without one, the hint is the text of the box.
  return (
    <DropdownField {...field} text={stored ? `${stored}, ${hint}` : hint} onPress={load.reload}>
      {stored ? (
        <View style={styles.lines}>
          <Text text={stored} numberOfLines={1} style={[styles.stored, { color }, sizes.storedSize]} />
          <Text text={hint} numberOfLines={1} style={[{ color }, sizes.hintSize]} />
        </View>
      ) : undefined}
    </DropdownField>
  );
}

type Props<Value> = ComponentProps<typeof LabelledDropdown<Value>> & Loading;

/** A titled dropdown whose choices have to be loaded first. It is disabled until then. */
export function LoadedDropdown<Value>({ load, disabled, ...props }: Props<Value>) {
  // Only these go to the failed field. `disabled` isn't among them, so a press can still start the
  // next try.
  const { title, titleInside, look, fieldSize, style, stored } = props;
  if (load.state === 'failed')
    return <NotLoadedField {...{ load, title, titleInside, look, fieldSize, style, stored }} />;
  // While `choices` is still empty, `LabelledDropdown` falls back to the `stored` label.
  return <LabelledDropdown {...props} disabled={disabled || load.state === 'loading'} />;
}

/**
 * The same side margins as the usual text of a field, so that the stored value doesn't move
 * sideways when loading fails.
 */
const aside = { modelMarginLeft: 10, modelMarginRight: 10 };

const designValues = [
  { variableName: 'storedSize', values: { ...aside, modelFontSize: 16 } },
  { variableName: 'hintSize', values: { ...aside, modelFontSize: 11 } },
] as const;

const styles = StyleSheet.create({ lines: { flexShrink: 1 }, stored: { fontWeight: '500' } });
