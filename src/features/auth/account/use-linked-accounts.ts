import type { LinkedAccounts } from '@orlavo/shared-types/auth';
import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { fetchLinkedAccounts } from '@/services/auth';

// Asked for again whenever the page comes into view. Null until the first answer.
export function useLinkedAccounts() {
  const [accounts, setAccounts] = useState<LinkedAccounts | null>(null);

  useFocusEffect(
    useCallback(() => {
      let isInView = true;
      fetchLinkedAccounts().then(
        (answer) => isInView && setAccounts(answer),
        () => {},
      );
      return () => {
        isInView = false;
      };
    }, []),
  );

  return [accounts, setAccounts] as const;
}
