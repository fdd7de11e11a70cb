import { useSyncExternalStore } from 'react';

/** A value that lives outside the screens. A component that reads it re-renders when it changes. */
export type Observable<T> = {
  get: () => T;
  set: (next: T) => void;
  subscribe: (listener: () => void) => () => void;
};

export function observable<T>(initial: T): Observable<T> {
  let value = initial;
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next) {
      value = next;
      listeners.forEach((listener) => listener());
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** For a value that counts something, such as changes. */
export const increase = (count: Observable<number>) => count.set(count.get() + 1);

type ReadOnly<T> = Omit<Observable<T>, 'set'>;
export type Count = ReadOnly<number>;

export const sumOf = (...counts: Count[]): Count => ({
  get: () => counts.reduce((sum, { get }) => sum + get(), 0),
  subscribe(listener) {
    const stops = counts.map(({ subscribe }) => subscribe(listener));
    return () => stops.forEach((stop) => stop());
  },
});

export const useObservable = <T>({ subscribe, get }: ReadOnly<T>) =>
  useSyncExternalStore(subscribe, get, get);
