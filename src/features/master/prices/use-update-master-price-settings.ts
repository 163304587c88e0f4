/*
 * Saves prices through the mutation options that currentMasterUpdate builds, and marks the cached
 * master details stale once the request has ended, failed or not.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { MASTER_DETAIL_QUERY_KEY } from '../server/keys';
import { updateMasterPriceSettings } from '../server/master.service';
import { currentMasterUpdate } from '../server/use-current-master';

export function useUpdateMasterPriceSettings() {
  const queryClient = useQueryClient();
  const update = currentMasterUpdate(queryClient, updateMasterPriceSettings);
  return useMutation({
    ...update,
    // Written after the spread, this replaces the onSettled of update, which therefore has to be
    // called from here.
    onSettled(...outcome) {
      void queryClient.invalidateQueries({ queryKey: MASTER_DETAIL_QUERY_KEY });
      return update.onSettled?.(...outcome);
    },
  });
}
