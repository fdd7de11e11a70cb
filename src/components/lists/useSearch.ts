import { useEffect, useState } from 'react';

/** A search field's text, and `wanted`, its debounced copy to search for. Emptying the field updates both at once. */
export function useSearch() {
  const [typed, setTyped] = useState('');
  const [wanted, setWanted] = useState('');

  useEffect(() => {
    const timer = setTimeout(() => setWanted(typed), 1000);
    return () => clearTimeout(timer);
  }, [typed]);

  const type = (text: string) => {
    setTyped(text);
    if (!text) setWanted('');
  };
  return { typed, setTyped: type, wanted };
}
