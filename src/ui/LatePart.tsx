import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { firstPageInView } from '@/core/first-page-in-view';
import { Boundary } from './Boundary';

interface LatePartProps {
  // Must not change.
  load: () => Promise<ComponentType>;
  // Stands in the part's place until its code is there.
  children?: ReactNode;
}

// A part that the page doesn't wait for: its code comes once the first page is in view.
export function LatePart({ load, children }: LatePartProps) {
  const [Part, setPart] = useState<ComponentType>();
  useEffect(() => {
    firstPageInView.then(load).then(
      (part) => setPart(() => part),
      (error) => console.warn('A part of the page could not be loaded', error),
    );
  }, [load]);
  return <Boundary>{Part ? <Part /> : children}</Boundary>;
}
