/*
 * Offers a host the actions on one viewer in a bottom sheet: remove, mute or unmute, and one
 * optional extra. The outer component keeps the sheet filled while it closes and holds back the
 * extra action until the sheet is dismissed. The inner menu runs removal and muting through one
 * single-flight runner, so they can't overlap. Success closes the panel, failure shows a toast,
 * and neither happens once the panel has been closed.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appI18n, useTranslation } from '@/i18n';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { chatbubbleEllipsesOutline } from '@/ui/pictures/glyphs/chatbubble-ellipses-outline';
import { exitOutline } from '@/ui/pictures/glyphs/exit-outline';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { Text } from '@/ui/text/Text';
import { ConfirmDialog } from '../dialogs/ConfirmDialog';
import { useAfterSheet } from '../dialogs/use-after-sheet';
import { useLiveDisplayNames } from '../display-names';
import { Avatar } from '../images/Avatar';
import { PanelTile, PanelTiles } from '../panels/PanelTile';
import type { LiveUser } from '../session/live-user';
import { showToast } from '../toasts';
import { useIsShown } from '../use-is-shown';
import { useLiveAudienceState } from './audience-state';
import { type Member, muteMember } from './mute-member';

export interface AudienceActionPanelProps {
  visible: boolean;
  liveID: string;
  userInfo: LiveUser | undefined;
  onClose?: () => void;
  /** Asks the server to remove them, and answers whether it has. */
  onRemoveRequest?: (member: Member) => Promise<boolean> | boolean;
  /** Runs when the panel has gone. */
  additionalAction?: { label: string; icon: ReactNode; testID: string; onPress: () => void };
  /** "display": they are not in the SDK's room, so only the server can remove them. */
  removalMode?: 'sdk' | 'display';
  /** Whether they are muted now. */
  muted?: boolean;
  /**
   * Replaces the translated mute or unmute label when it isn't empty.
   */
  muteLabel?: string;
  onMuteCompleted?: (mute: Member & { muted: boolean }) => Promise<unknown>;
}

/** What a host can do about one viewer. */
export function AudienceActionPanel({ visible, userInfo, ...menu }: AudienceActionPanelProps) {
  const { liveID, onClose } = menu;
  // Callers may clear userInfo at the moment they close the panel. The last viewer is kept so that
  // the sheet doesn't go blank while it slides away.
  const lastShown = useRef(userInfo);
  if (userInfo) lastShown.current = userInfo;
  const member = userInfo ?? lastShown.current;

  // A ref and not the prop, because the menu asks after a wait, when the value from its own render
  // may be out of date.
  const isOpen = useRef(visible);
  isOpen.current = visible;
  const afterwards = useAfterSheet(visible, liveID);

  return (
    <BottomSheet
      onDark
      visible={visible && userInfo !== undefined}
      onClose={() => onClose?.()}
      onDismiss={afterwards.onDismiss}
    >
      {member && (
        <MemberMenu
          {...menu}
          key={`${liveID}:${member.userID}`}
          member={member}
          isOpen={() => isOpen.current}
          onLeave={(action) => {
            // Handed over before closing is requested, so that the action is already waiting when
            // the dismissal arrives.
            afterwards.wait(action);
            onClose?.();
          }}
        />
      )}
    </BottomSheet>
  );
}

interface MemberMenuProps extends Omit<AudienceActionPanelProps, 'visible' | 'userInfo'> {
  member: LiveUser;
  isOpen: () => boolean;
  onLeave: (action: () => void) => void;
}

/**
 * Keyed by live and user where it is rendered, so an open confirmation or a running action doesn't
 * carry over to another viewer.
 */
function MemberMenu({ liveID, member, isOpen, onLeave, onClose, ...options }: MemberMenuProps) {
  const { onRemoveRequest, additionalAction, removalMode = 'sdk', muted = false, onMuteCompleted } = options;
  const { t } = useTranslation('liveKit');
  const { bottom } = useSafeAreaInsets();
  const { kickUserOutOfRoom } = useLiveAudienceState(liveID);
  const { userID } = member;
  // The first name that isn't empty wins, beginning with the display name held for this user.
  const name =
    useLiveDisplayNames()[userID] || member.userName || member.nickname || t('liveCard.unknownUser');
  const [isRemoving, setRemoving] = useState(false);
  const isShown = useIsShown();

  const kick = () =>
    new Promise<boolean>((resolve) => {
      const onError = () => resolve(false);
      void kickUserOutOfRoom({ liveID, userID, onSuccess: () => resolve(true), onError });
    });

  async function remove() {
    // Starts at once, without waiting for the kick. The inner async function turns an exception
    // thrown directly into a rejection, so the catch covers both, and a missing handler counts as
    // false.
    const removal = (async () => (await onRemoveRequest?.({ liveID, userID })) ?? false)().catch(() => false);
    // Either success is enough. In "sdk" mode a kick that works answers true without waiting for
    // the server; if it fails, the server's answer decides. In "display" mode the kick is skipped
    // and only the server's answer counts.
    return (removalMode === 'sdk' && (await kick())) || removal;
  }

  // Sends the opposite of the present state: a viewer with muted true is sent muted false. A
  // timeout and a failed onMuteCompleted both end as false.
  const mute = () =>
    muteMember({ liveID, userID, muted: !muted, onMuteCompleted }).then(
      () => true,
      () => false,
    );

  // The change itself isn't undone when the panel closes early; only its closing call and its
  // toast are dropped.
  const work = useAsyncSingleFlight(async (change: () => Promise<boolean>) => {
    const isDone = await change();
    if (!isShown() || !isOpen()) return;
    if (isDone) onClose?.();
    else showToast(appI18n.t('liveKit:toast.operationFailed'), 2500, { priority: 2 });
  });

  // Shared by the tiles, so while one action runs they are all disabled and shown as busy.
  const tile = { disabled: work.isRunning, isBusy: work.isRunning };
  return (
    <View style={[styles.panel, { paddingBottom: bottom + 20 }]}>
      <View style={styles.person}>
        <Avatar url={member.avatarURL} size={56} />
        <Text variant="heading" accessibilityRole="header" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </View>
      <PanelTiles>
        <PanelTile
          {...tile}
          label={t('audienceList.RemoveOut')}
          icon={<Glyph of={exitOutline} size={26} color={DARK_SHEET.danger} />}
          analytics="live_kit.audience_action.remove"
          onPress={() => setRemoving(true)}
        />
        {additionalAction && (
          <PanelTile
            {...tile}
            label={additionalAction.label}
            icon={additionalAction.icon}
            analytics="live_kit.audience_action.additional"
            testID={additionalAction.testID}
            onPress={() => onLeave(additionalAction.onPress)}
          />
        )}
        {removalMode === 'sdk' && (
          <PanelTile
            {...tile}
            label={options.muteLabel || t(muted ? 'audienceList.unmuteUser' : 'audienceList.muteUser')}
            icon={<Glyph of={chatbubbleEllipsesOutline} size={26} color={DARK_SHEET.danger} />}
            analytics="live_kit.audience_action.mute"
            testID="live-audience-action-mute"
            onPress={() => void work.run(mute)}
          />
        )}
      </PanelTiles>
      <ConfirmDialog
        visible={isRemoving}
        message={t('audienceList.confirmKickOut', { name })}
        onConfirm={() => {
          // The dialog goes first, so the busy tiles are visible while the removal runs.
          setRemoving(false);
          void work.run(remove);
        }}
        onCancel={() => setRemoving(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 20, paddingHorizontal: 20 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, minWidth: 0, color: DARK_SHEET.text },
});
