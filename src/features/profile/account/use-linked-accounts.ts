/*
 * Loads the linked accounts and keeps the last answer and the last failure apart, so accounts
 * already shown stay while a reload runs or fails. A failure makes the hook wait for the network
 * and load again.
 */
import type { LinkedAccounts } from '@orlavo/shared-types/auth';
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';
import { whenNetworkIsBack } from '@/core/follow-network';
import { fetchLinkedAccounts } from '@/services/auth';

// Asked for again whenever the page comes into view. Null until the first answer.
export function useLinkedAccounts() {
  const [accounts, setAccounts] = useState<LinkedAccounts | null>(null);
  const [error, setError] = useState<unknown>(null);
  // Request 1 answering after request 2 began finds 2 here and is dropped.
  const latestRequest = useRef(0);

  const load = useCallback(() => {
    latestRequest.current += 1;
    const request = latestRequest.current;
    setError(null);
    fetchLinkedAccounts().then(
      (answer) => request === latestRequest.current && setAccounts(answer),
      (failure) => request === latestRequest.current && setError(failure),
    );
    // Leaving the page outdates the request still under way.
    return () => {
      latestRequest.current += 1;
    };
  }, []);
  useFocusEffect(load);
  useEffect(() => (error ? whenNetworkIsBack(load) : undefined), [error, load]);

  return { accounts, setAccounts, error, reload: load };
}
