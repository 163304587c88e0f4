import { useRef } from 'react';
import { ActionSheet } from '@/features/live-kit/public/dialogs';
import { type KitTextKey, useKitTranslation } from '@/i18n/live-kit';

interface ExitSheetProps {
  visible: boolean;
  /** Whoever leaves their own room ends it. */
  isHost?: boolean;
  onClose: () => void;
  /** For whoever sits beside the host. */
  onDisconnect?: () => void;
  onMinimize: () => void;
  onLeave: () => void;
}

/** The ways out of a live room. What is chosen happens once the sheet has gone. */
export function ExitSheet({ visible, isHost, onClose, onDisconnect, onMinimize, onLeave }: ExitSheetProps) {
  const { t } = useKitTranslation();
  const chosen = useRef<(() => void) | null>(null);
  const ways: [KitTextKey, () => void][] = [
    ['common.minimize', onMinimize],
    [isHost ? 'anchor.closeLiveRoom' : 'audience.exitLiveRoom', onLeave],
  ];
  if (onDisconnect) ways.unshift(['audience.disconnectCoGuest', onDisconnect]);
  return (
    <ActionSheet
      visible={visible}
      itemList={ways.map(([label]) => t(label))}
      onSelect={(index) => {
        chosen.current ??= ways[index]?.[1] ?? null;
        onClose();
      }}
      onCancel={onClose}
      onDismiss={() => {
        const act = chosen.current;
        chosen.current = null;
        act?.();
      }}
    />
  );
}
