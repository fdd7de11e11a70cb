/*
 * Turns the state of a load into what is drawn: a failure replaces the children, while a running
 * load leaves them in place under a spinner. So the children are also rendered before the first
 * data is there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from '@/components/kit/kit';
import { LoadFailure, type Failure } from './LoadFailure';
import { Loading } from './Loading';
import type { Load } from './useLoad';

export type LoadedProps = {
  load: Pick<Load<unknown>, 'state' | 'reload'>;
  failure?: Failure;
};

/** Shows the loaded content, or the failure in its place. */
export function Loaded({ load, failure, children }: LoadedProps & { children: ReactNode }) {
  return (
    <View style={styles.area}>
      {load.state === 'failed' ? <LoadFailure failure={failure} onRetry={load.reload} /> : children}
      {load.state === 'loading' && <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
