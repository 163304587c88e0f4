/*
 * Holds the state of the share sheet and lets one share run at a time. A successful share closes
 * the sheet, and a failed one leaves it open for another try.
 */
import { useCallback, useRef, useState } from 'react';
import { isMainlandChinaRegion } from '@/core/device-region';
import type { ShareChannel } from '../share/share-channels';
import { shareInvitation } from './share-invitation';

export function useProfileInvitationShare({ locale }: { locale: string }) {
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [isSharing, setSharing] = useState(false);
  // A ref is set at once, while isSharing waits for a render. A second tap before that render
  // joins the running share, and its own channel is ignored.
  const running = useRef<Promise<void> | null>(null);

  async function run(channel: ShareChannel) {
    setSharing(true);
    if (await shareInvitation(channel, locale)) setSheetOpen(false);
    running.current = null;
    setSharing(false);
  }

  return {
    isSheetOpen,
    isSharing,
    open: useCallback(async () => setSheetOpen(!isMainlandChinaRegion()), []),
    cancel() {
      if (!running.current) setSheetOpen(false);
    },
    async share(channel: ShareChannel) {
      if (isMainlandChinaRegion()) return;
      running.current ??= run(channel);
      await running.current;
    },
  };
}
