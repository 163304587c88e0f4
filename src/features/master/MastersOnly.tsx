import { Redirect } from 'expo-router';
import type { ReactNode } from 'react';
import { useCurrentMaster } from './server/use-current-master';

/** Leads whoever isn't a master to their own page, which says how to become one. */
export function MastersOnly({ children }: { children: ReactNode }) {
  const { master, error, isFetching } = useCurrentMaster();
  return master || error || isFetching ? children : <Redirect href="/profile" />;
}
