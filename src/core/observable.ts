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

export const useObservable = <T>({ subscribe, get }: Observable<T>) =>
  useSyncExternalStore(subscribe, get, get);
