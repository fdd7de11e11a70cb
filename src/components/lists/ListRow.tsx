import { useContext, type ReactNode } from 'react';
import { TakesPresses } from '@/components/kit/takesPresses';

type Props = {
  /** The record may have been changed since, and is loading again. A press would open or edit it as it was before. */
  outdated: boolean;
  children: ReactNode;
};

const never = () => false;

/** A row of a list. It takes no press while it is outdated. */
export function ListRow({ outdated, children }: Props) {
  const listTakesPresses = useContext(TakesPresses);
  return <TakesPresses value={outdated ? never : listTakesPresses}>{children}</TakesPresses>;
}
