import { useEffect, useState } from 'react';

/** A search field's text, and what to search for: it follows one second after the last key, an emptied field at once. */
export function useSearch() {
  const [typed, setTyped] = useState('');
  const [settled, setSettled] = useState('');

  useEffect(() => {
    const timer = setTimeout(() => setSettled(typed), 1000);
    return () => clearTimeout(timer);
  }, [typed]);

  return { typed, setTyped, wanted: typed && settled };
}
