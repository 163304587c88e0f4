import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { firstPageInView } from '@/core/first-page-in-view';
import { Boundary } from './Boundary';

interface LatePartProps<Props> {
  // Must not change.
  load: () => Promise<ComponentType<Props>>;
  props?: Props;
  // Stands in the part's place until its code is there.
  children?: ReactNode;
}

/** A part that the page doesn't wait for: its code comes once the first page is in view. */
export function LatePart<Props extends object>({ load, props, children }: LatePartProps<Props>) {
  const [Part, setPart] = useState<ComponentType<Props>>();
  useEffect(() => {
    firstPageInView.then(load).then(
      (part) => setPart(() => part),
      (error) => console.warn('A part of the page could not be loaded', error),
    );
  }, [load]);
  return <Boundary>{Part ? <Part {...(props as Props)} /> : children}</Boundary>;
}
