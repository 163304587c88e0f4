import { useEffect } from 'react';
import { appI18n } from '@/i18n';
import { onNotStored, whenStorageFull } from '@/platform/key-value-store';
import { showErrorToast } from '@/store/toast.store';

/** Says, once, that the device keeps nothing of what is done from now on, and each time why nobody was charged. */
export function useStorageNotice(isAppInView: boolean): void {
  useEffect(() => {
    if (!isAppInView) return;
    return whenStorageFull(() => void showErrorToast(appI18n.t('common:storageFull')));
  }, [isAppInView]);
  useEffect(() => onNotStored(() => void showErrorToast(appI18n.t('common:notStored'))), []);
}
