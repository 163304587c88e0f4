import { type ReactNode, useEffect } from 'react';
import { syncTencentLiveProfile } from '@/features/communication/public/live-login';
import { LiveDisplayNamesProvider } from '@/features/live-kit/display-names';
import { useTranslation } from '@/i18n';
import { useMe } from '@/services/me';
import { getUserId } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { PeopleInRoom, useLiveNames } from './use-live-names';

interface TencentLiveDisplayNamesProps {
  accountId: string;
  /** The SDK can be asked who is in the room. */
  active: boolean;
  children: ReactNode;
}

/** Gives the SDK's user ids in a live room the names that the app knows. */
export function TencentLiveDisplayNames({ accountId, active, children }: TencentLiveDisplayNamesProps) {
  const { names, liveID, onPeopleChange } = useLiveNames(accountId, active);
  return (
    <LiveDisplayNamesProvider {...names}>
      {liveID !== '' && <PeopleInRoom liveID={liveID} onChange={onPeopleChange} />}
      {children}
    </LiveDisplayNamesProvider>
  );
}

/** Keeps the user's own name and picture in the SDK's profile. */
export function TencentSelfProfileSync({ accountId }: { accountId: string }): null {
  const { t } = useTranslation('tencentLive');
  const { data: me } = useMe();
  const { name, avatarUrl = null } = me?.id === accountId ? me : {};

  useEffect(() => {
    if (!name || getUserId() !== accountId) return;
    let isCurrent = true;
    syncTencentLiveProfile(accountId, name, avatarUrl).catch(() => {
      if (isCurrent) showErrorToast(t('info.unavailable'));
    });
    return () => {
      isCurrent = false;
    };
  }, [accountId, name, avatarUrl, t]);
  return null;
}
