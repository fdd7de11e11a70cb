import { createContext, useContext, type ReactNode } from 'react';

export const IsInactive = createContext(false);

type Props = {
  /** Set while a request is about to change or replace what the children show, or is sending it. */
  when: boolean;
  children: ReactNode;
};

/**
 * Its children can be neither pressed nor edited for the time being. Only fields are faded: a list would flicker. Date
 * fields aren't covered.
 */
export function Inactive({ when, children }: Props) {
  const already = useContext(IsInactive);
  return <IsInactive value={when || already}>{children}</IsInactive>;
}
