import type { ComponentProps } from 'react';
import type { Load } from '@/components/loading/useLoad';
import { useTexts } from '@/texts/texts';
import { DropdownField, type DropdownLook } from './DropdownField';
import { LabelledDropdown } from './LabelledDropdown';

/** What the choices are made of. */
type Loading = { load: Pick<Load<unknown>, 'state' | 'reload'> };

/** Stands in for a field whose choices couldn't be loaded: a press tries again. */
export function NotLoadedField({ load, ...field }: DropdownLook & Loading) {
  const text = useTexts((table) => table.loadFailure.fieldHint);
  return <DropdownField {...field} text={text} onPress={load.reload} />;
}

type Props<Value> = ComponentProps<typeof LabelledDropdown<Value>> & Loading;

/** A titled field for one of several values that have to be loaded first. Until they are there it doesn't open. */
export function LoadedDropdown<Value>({ load, disabled, ...props }: Props<Value>) {
  const { title, titleInside, look, fieldSize, style } = props;
  if (load.state === 'failed')
    return <NotLoadedField {...{ load, title, titleInside, look, fieldSize, style }} />;
  return <LabelledDropdown {...props} disabled={disabled || load.state === 'loading'} />;
}
