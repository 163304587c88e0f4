/*
 * Gives a component the newcomer commands for one user, with a flag for work in progress.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { createNewcomerCommands } from './create-newcomer-commands';

export function useNewcomerConsultationActions(userId?: string | null) {
  const client = useQueryClient();
  // A count lets commands overlap: from 2, a change of -1 leaves 1 and isSubmitting stays true.
  const [running, setRunning] = useState(0);
  const commands = useMemo(
    () => createNewcomerCommands(client, userId, (change) => setRunning((count) => count + change)),
    [client, userId],
  );
  return { ...commands, isSubmitting: running > 0 };
}
