import { useEffect, useState } from 'react';
import { waits } from '@/core/waits';

/** A search field's text, and `searchText`, its debounced copy to search for. Emptying the field updates both at once. */
export function useSearch() {
  const [typed, setTyped] = useState('');
  const [searchText, setSearchText] = useState('');

  useEffect(() => {
    const timer = setTimeout(() => setSearchText(typed), waits.typing);
    return () => clearTimeout(timer);
  }, [typed]);

  const type = (text: string) => {
    setTyped(text);
    if (!text) setSearchText('');
  };
  return { typed, setTyped: type, searchText };
}
