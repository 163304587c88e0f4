import { type ComponentType, useEffect, useState } from 'react';
import { firstPageInView } from '@/core/first-page-in-view';
import { Boundary } from './Boundary';

// A part that the page doesn't wait for: its code comes once the first page is in view. `load` must not change.
export function LatePart({ load }: { load: () => Promise<ComponentType> }) {
  const [Part, setPart] = useState<ComponentType>();
  useEffect(() => {
    firstPageInView.then(load).then(
      (part) => setPart(() => part),
      (error) => console.warn('A part of the page could not be loaded', error),
    );
  }, [load]);
  return <Boundary>{Part && <Part />}</Boundary>;
}
