/*
 * Gives a component a mutation that saves a channel's choice for the owner seen at render. That
 * owner goes to both the save and the request, so a change of account makes the save leave the
 * cache alone and the request fail or abort.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useAuthStore, useUserId } from '@/store/auth.store';
import { updateMarketingPreference } from '../content/marketing.service';
import {
  accountChanged,
  bearing,
  currentMarketingOwner,
  getAccessToken,
  useMarketingOwner,
} from '../content/owner';
import { type PreferenceSave, saveMarketingPreference } from './save-preference';

const updateAs =
  (owner: string): PreferenceSave['update'] =>
  async (channel, change) => {
    // No await separates reading the token from checking the owner, so both belong to the same
    // moment.
    const token = getAccessToken();
    if (!token || owner !== currentMarketingOwner()) throw accountChanged();
    const request = new AbortController();
    // Aborts a running request as soon as a store change brings another owner. The finally below
    // removes the listener on success and failure alike, or one would stay behind for each save.
    const unsubscribe = useAuthStore.subscribe(() => owner !== currentMarketingOwner() && request.abort());
    const options = { headers: bearing(token), signal: request.signal };
    return updateMarketingPreference(channel, change, options).finally(unsubscribe);
  };

export function useUpdateMarketingPreference() {
  const client = useQueryClient();
  const userId = useUserId() ?? '';
  const owner = useMarketingOwner();
  return useMutation({
    mutationFn: (choice: Pick<PreferenceSave, 'channel' | 'enabled'>) =>
      saveMarketingPreference({
        ...choice,
        client,
        userId,
        owner,
        getOwner: currentMarketingOwner,
        update: updateAs(owner),
      }),
  });
}
