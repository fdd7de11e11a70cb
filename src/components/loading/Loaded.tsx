import type { ReactNode } from 'react';
import { StyleSheet, View } from '@/components/kit/kit';
import { LoadFailure } from './LoadFailure';
import { Loading } from './Loading';
import type { Load } from './useLoad';

export type LoadedProps = {
  load: Pick<Load<unknown>, 'state' | 'reload'>;
  /** What a failure says; in the user's language unless given. */
  failure?: { text?: string; hint?: string };
};

/** What was loaded, or the failure in its place. */
export function Loaded({ load, failure, children }: LoadedProps & { children: ReactNode }) {
  return (
    <View style={styles.area}>
      {load.state === 'failed' ? <LoadFailure {...failure} onRetry={load.reload} /> : children}
      {load.state === 'loading' && <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
