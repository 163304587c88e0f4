/*
 * Shows a live room's audience in a bottom sheet and asks for the list through useAskOnOpen. A tap
 * on a row closes the sheet and passes the viewer on once it has gone, while the owner's extra
 * button opens an action panel inside the sheet. The list comes from the audience state of liveID;
 * which viewer is being managed is kept here.
 */
import { useRef, useState } from 'react';
import { useTranslation } from '@/i18n';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { ellipsisHorizontal } from '@/ui/pictures/glyphs/ellipsis-horizontal';
import { Pressable } from '@/ui/press/Pressable';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { AudienceActionPanel, type AudienceActionPanelProps } from '../audience/AudienceActionPanel';
import { useLiveAudienceState } from '../audience/audience-state';
import { useAfterSheet } from '../dialogs/use-after-sheet';
import { useAskOnOpen } from '../dialogs/use-ask-on-open';
import type { LiveInfo } from '../live-list/live-list-store';
import { PanelScroll } from '../panels/PanelScroll';
import { PanelTitle } from '../panels/PanelTitle';
import { PersonRow } from '../panels/PersonRow';
import type { LiveUser } from '../session/live-user';
import type { LoginUserInfo } from '../session/login-store';

interface Viewer extends LiveUser {
  /** What they are in the room. */
  tag?: string;
}

interface LiveAudienceListProps extends Pick<AudienceActionPanelProps, 'onRemoveRequest'> {
  visible: boolean;
  liveID: string;
  currentLive?: LiveInfo | null;
  loginUserInfo?: LoginUserInfo;
  onClose?: () => void;
  /** Gets whoever was tapped, when the sheet has gone. */
  onAudiencePress?: (viewer: Viewer) => void;
  /** The host wants to do something about them. */
  onAudienceOperator?: (viewer: Viewer) => void;
}

/** Who watches. The host can act on each of them. */
export function LiveAudienceList(props: LiveAudienceListProps) {
  const { visible, liveID, currentLive, loginUserInfo, onClose, onRemoveRequest } = props;
  const { t } = useTranslation('liveKit');
  const { audienceList, fetchAudienceList } = useLiveAudienceState(liveID);
  const { isAsking, error, refresh } = useAskOnOpen(fetchAudienceList, liveID, visible);
  // Viewer and visibility are kept apart, so that closing hides the action panel without emptying
  // it.
  const [managed, setManaged] = useState<{ viewer?: Viewer; isShown: boolean }>({ isShown: false });
  const ownerID = currentLive?.liveOwner?.userID;
  // Without the Boolean check, a missing owner and a missing login would both be undefined,
  // compare as equal, and give everybody the owner's buttons.
  const isOwner = Boolean(ownerID) && ownerID === loginUserInfo?.userID;

  const afterwards = useAfterSheet(visible, liveID);
  // The tap's callback runs after later renders, so it reads the props through this ref and calls
  // the handler that is current by then.
  const latest = useRef(props);
  latest.current = props;
  // Both are needed: a tap without onClose would leave the sheet open, and the waiting callback
  // would have no dismissal to follow. Otherwise rows get no onPress.
  const isSelectable = Boolean(props.onAudiencePress && onClose);

  function select(viewer: Viewer) {
    // Registered before closing, so the callback is already waiting when the sheet reports its
    // dismissal.
    afterwards.wait(() => latest.current.onAudiencePress?.(viewer));
    onClose?.();
  }

  // The sheet stays open here, unlike in select, because the action panel is rendered inside it.
  function manage(viewer: Viewer) {
    setManaged({ viewer, isShown: true });
    props.onAudienceOperator?.(viewer);
  }

  // Used only for an empty list, so a failed refresh doesn't hide viewers already shown. A running
  // request goes before an old error, which means a retry shows loading. "Nobody" appears only
  // when neither applies.
  function renderNobody() {
    if (isAsking) return <Loading compact />;
    if (error)
      return <LoadFailed compact error={error} analytics="live_kit.audience.retry" onRetry={refresh} />;
    return <Empty compact title={t('audienceListPanel.noAudience')} />;
  }

  return (
    <BottomSheet onDark visible={visible} onClose={() => onClose?.()} onDismiss={afterwards.onDismiss}>
      <PanelTitle>{t('audienceListPanel.title')}</PanelTitle>
      <PanelScroll>
        {audienceList.length === 0 && renderNobody()}
        {audienceList.map((viewer: Viewer) => (
          <PersonRow
            key={viewer.userID}
            userID={viewer.userID}
            name={viewer.userName || viewer.nickname}
            avatarURL={viewer.avatarURL}
            badge={viewer.tag}
            analytics="live_kit.audience.select"
            onPress={isSelectable ? () => select(viewer) : undefined}
          >
            {isOwner && (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={t('anchor.more')}
                analytics="live_kit.audience.manage"
                hitSlop={12}
                onPress={() => manage(viewer)}
              >
                <Glyph of={ellipsisHorizontal} size={22} color={DARK_SHEET.accent} />
              </Pressable>
            )}
          </PersonRow>
        ))}
      </PanelScroll>
      <AudienceActionPanel
        visible={isOwner && managed.isShown}
        liveID={liveID}
        userInfo={managed.viewer}
        onRemoveRequest={onRemoveRequest}
        onClose={() => setManaged(({ viewer }) => ({ viewer, isShown: false }))}
      />
    </BottomSheet>
  );
}
