import { useTranslation } from '@/i18n';
import { type Choice, ChoiceSheet } from '../screen/ChoiceSheet';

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

/** The ways out of a live room. */
export function ExitSheet({ visible, isHost, onClose, onDisconnect, onMinimize, onLeave }: ExitSheetProps) {
  const { t } = useTranslation('liveKit');
  const ways: Choice[] = [
    [t('common.minimize'), onMinimize],
    [t(isHost ? 'anchor.closeLiveRoom' : 'audience.exitLiveRoom'), onLeave],
  ];
  if (onDisconnect) ways.unshift([t('audience.disconnectCoGuest'), onDisconnect]);
  return <ChoiceSheet visible={visible} choices={ways} onClose={onClose} />;
}
