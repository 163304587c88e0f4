import { useIsOffline } from '@/platform/network-state';
import { useMarketingContent, useMarketingPreferences } from '../content/marketing-queries';
import { marketingPreference } from '../content/marketing-rules';

/** The inbox's items, and why there may be none: they are asked for only once the preferences are known. */
export function useMarketingInbox(enabled = true) {
  const isOffline = useIsOffline();
  const choices = useMarketingPreferences();
  const content = useMarketingContent('in_app', enabled);
  const isMuted = choices.isSuccess && !marketingPreference(choices.data.preferences, 'in_app').enabled;
  const isUnknown = enabled && !isMuted && !(choices.isSuccess && content.fresh);
  const error = choices.error ?? content.error;
  const hasFailed = isUnknown && (isOffline || error !== null);
  return {
    items: content.data,
    isLoading: isUnknown && !hasFailed,
    hasFailed,
    error,
    retry() {
      if (choices.isError) void choices.refetch();
      else if (hasFailed) void content.refetch();
    },
  };
}
