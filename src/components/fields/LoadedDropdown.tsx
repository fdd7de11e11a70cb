import type { ComponentProps } from 'react';
import type { Load } from '@/components/loading/useLoad';
import { useTexts } from '@/texts/texts';
import { DropdownField } from './DropdownField';
import { LabelledDropdown } from './LabelledDropdown';

type Props<Value> = ComponentProps<typeof LabelledDropdown<Value>> & {
  /** What the choices are made of. Until it is there the field doesn't open; after a failure a press tries again. */
  load: Pick<Load<unknown>, 'state' | 'reload'>;
};

/** A titled field for one of several values that have to be loaded first. */
export function LoadedDropdown<Value>({ load, disabled, ...props }: Props<Value>) {
  const notLoaded = useTexts((table) => table.loadFailure.fieldHint);
  const { title, titleInside, look, fieldSize, style } = props;
  if (load.state === 'failed') {
    const field = { title, look, fieldSize, style };
    return <DropdownField {...field} titleInside={titleInside} text={notLoaded} onPress={load.reload} />;
  }
  return <LabelledDropdown {...props} disabled={disabled || load.state === 'loading'} />;
}
