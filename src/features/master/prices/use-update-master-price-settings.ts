import { useMutation, useQueryClient } from '@tanstack/react-query';
import { MASTER_DETAIL_QUERY_KEY } from '../queries/keys';
import { updateMasterPriceSettings } from '../queries/master.service';
import { currentMasterUpdate } from '../queries/use-current-master';

export function useUpdateMasterPriceSettings() {
  const queryClient = useQueryClient();
  const update = currentMasterUpdate(queryClient, updateMasterPriceSettings);
  return useMutation({
    ...update,
    onSettled(...outcome) {
      void queryClient.invalidateQueries({ queryKey: MASTER_DETAIL_QUERY_KEY });
      return update.onSettled?.(...outcome);
    },
  });
}
