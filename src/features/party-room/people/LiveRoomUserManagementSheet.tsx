/*
 * Lists what can be done about one person in a room and carries out the choice. The sheet mounts a
 * menu per person; the menu asks the server how things stand with them and builds its rows from
 * the answer and the media mode. A pressed row runs at once or first waits in a confirmation
 * modal, and both ways end in the same single-flight action. After a success the cached state is
 * changed locally, then fetched again, and the caller is told; a block closes the sheet instead.
 */
import type { VoiceRoomMediaMode } from '@orlavo/shared-types/voice-room';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { showErrorToast, showSuccessToast } from '@/store/toast.store';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet, SheetScrollView } from '@/ui/overlays/BottomSheet';
import { Glyph, type GlyphShapes } from '@/ui/pictures/Glyph';
import { banOutline } from '@/ui/pictures/glyphs/ban-outline';
import { chatbubbleEllipsesOutline } from '@/ui/pictures/glyphs/chatbubble-ellipses-outline';
import { exitOutline } from '@/ui/pictures/glyphs/exit-outline';
import { eyeOff } from '@/ui/pictures/glyphs/eye-off';
import { micOff } from '@/ui/pictures/glyphs/mic-off';
import { Pressable } from '@/ui/press/Pressable';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { Text } from '@/ui/text/Text';
import { logVoiceRoomError } from '../runtime/log';
import type { RoomPerson } from '../screen/use-room-overlays';
import {
  getVoiceRoomManagementUserState,
  setLiveRoomGlobalBlock,
  setVoiceRoomManagementAction,
} from '../server/management';
import { resolveVoiceRoomManagementErrorFeedback } from './error-feedback';
import { LiveRoomManagementConfirmModal } from './LiveRoomManagementConfirmModal';
import {
  listManagementActions,
  type ManagementAction,
  type ManagementActionKind,
} from './management-actions';

interface LiveRoomUserManagementSheetProps {
  visible: boolean;
  roomId: string | null;
  /**
   * Null keeps the sheet closed, even with visible set.
   */
  target: RoomPerson | null;
  mediaMode: VoiceRoomMediaMode;
  onClose: () => void;
  /**
   * Awaited after a successful action, with its endpoint. An error from it is logged and not
   * shown, and a block doesn't call it.
   */
  onActionCompleted?: (endpoint: string) => Promise<void> | void;
}

/**
 * Pause between attempts while the person's state has not arrived. Once there is data, the
 * repeating stops.
 */
const ASK_AGAIN_MS = 3000;

/** What a host can do about one person in the room. */
export function LiveRoomUserManagementSheet({
  visible,
  roomId,
  target,
  ...menu
}: LiveRoomUserManagementSheetProps) {
  // Bottom padding is the inset plus 8 but at least 16, so an inset of 34 gives 42. The menu below
  // is keyed by user id: another person gets a fresh menu, and a confirmation opened for the one
  // before can't be applied to them.
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet onDark visible={visible && target !== null} onClose={menu.onClose}>
      <SheetScrollView
        contentContainerStyle={[styles.page, { paddingBottom: Math.max(16, bottom + 8) }]}
        testID="live-room-user-management-sheet"
      >
        {roomId && target && <ManagementMenu key={target.userId} {...menu} roomId={roomId} target={target} />}
      </SheetScrollView>
    </BottomSheet>
  );
}

/**
 * Room and person are settled by the time the menu mounts, so nothing below has to check for null.
 */
type ManagementMenuProps = Omit<LiveRoomUserManagementSheetProps, 'visible' | 'roomId' | 'target'> & {
  roomId: string;
  target: RoomPerson;
};

function ManagementMenu({ roomId, target, mediaMode, onClose, onActionCompleted }: ManagementMenuProps) {
  const { t } = useTranslation('party');
  const queryClient = useQueryClient();
  // Used for the query, the local change and the refetch alike; the three must agree, or a
  // finished action wouldn't show in the menu.
  const queryKey = ['voice-room', 'managed-user', roomId, target.userId];
  // Undefined until the first answer. Rows whose action changes this state stay disabled until
  // then, the others can be used right away. With both times at 0 the state is asked for anew on
  // each opening and isn't kept after the menu is gone.
  const { data: held } = useQuery({
    queryKey,
    queryFn: () => getVoiceRoomManagementUserState(roomId, target.userId),
    staleTime: 0,
    gcTime: 0,
    // Half of the menu waits for it.
    refetchInterval: ({ state }) => (state.data ? false : ASK_AGAIN_MS),
  });
  // The action waiting for a yes. Null means that no question is open.
  const [asked, setAsked] = useState<ManagementAction | null>(null);

  // Rejects when the server call fails, before the success toast and with the cached state
  // untouched.
  async function perform({ endpoint, success, becomes }: ManagementAction) {
    // A block has its own request; the other endpoints share one.
    if (endpoint === 'block') await setLiveRoomGlobalBlock(roomId, target.userId, true);
    else await setVoiceRoomManagementAction(roomId, endpoint, target.userId);
    showSuccessToast(t(success));
    // No refresh follows, since the menu goes away with the sheet.
    if (endpoint === 'block') return onClose();
    // Shows the new state without waiting for the server. If nothing has been loaded, the value is
    // undefined and the cache stays as it is.
    queryClient.setQueryData(queryKey, held && { ...held, ...becomes });
    // It is done by now, whatever becomes of the look at how things stand.
    try {
      // Replaces the local guess by the server's answer, before the caller refreshes its own data.
      await queryClient.invalidateQueries({ queryKey });
      await onActionCompleted?.(endpoint);
    } catch (error) {
      logVoiceRoomError('management:refresh:failure', error, { roomId, endpoint });
    }
  }

  // Shared by direct and confirmed presses, so one action runs at a time and the rows are disabled
  // meanwhile. Errors end here as a toast; those of the refresh are already caught in perform.
  const action = useAsyncSingleFlight(async (wanted: ManagementAction) => {
    try {
      await perform(wanted);
    } catch (error) {
      // Gives a translation key with its values, which are copied into a new object for the
      // translation.
      const { key, values } = resolveVoiceRoomManagementErrorFeedback(error, 'action');
      showErrorToast(t(key, { ...values }));
    }
  });

  function confirm() {
    // Closes the question at once. The line below still sees the chosen action, because asked
    // keeps the value of this render.
    setAsked(null);
    if (asked) void action.run(asked);
  }

  return (
    <>
      <Text
        accessibilityRole="header"
        variant="title3"
        weight="semiBold"
        numberOfLines={1}
        style={styles.title}
      >
        {t('voiceRoom.userManagement.title', { name: target.name })}
      </Text>
      {listManagementActions(held, mediaMode).map((each, index) => (
        <ManagementActionRow
          key={each.kind}
          kind={each.kind}
          label={t(each.label)}
          description={t(each.description)}
          disabled={action.isRunning || (each.becomes !== undefined && !held)}
          isFirst={index === 0}
          onPress={() => (each.confirmation ? setAsked(each) : void action.run(each))}
        />
      ))}
      <LiveRoomManagementConfirmModal
        visible={asked !== null}
        title={asked?.confirmation?.title && t(asked.confirmation.title)}
        body={asked?.confirmation ? t(asked.confirmation.body) : ''}
        cancelLabel={t('voiceRoom.userManagement.actions.cancel')}
        confirmLabel={t('voiceRoom.userManagement.actions.confirm')}
        disabled={action.isRunning}
        onCancel={() => setAsked(null)}
        onConfirm={confirm}
        analyticsPrefix="party.live_room.user_management"
        testIDPrefix="live-room-user-management"
      />
    </>
  );
}

/**
 * Typed by kind, so a new kind of action doesn't compile until it has a picture. The two fields
 * are spread onto the glyph as props.
 */
const ICONS: Record<ManagementActionKind, { of: GlyphShapes; color: string }> = {
  mute: { of: chatbubbleEllipsesOutline, color: '#CBA6FF' },
  hide: { of: eyeOff, color: '#9CC4FF' },
  'mic-ban': { of: micOff, color: '#FFC58A' },
  remove: { of: exitOutline, color: '#FF9CCB' },
  block: { of: banOutline, color: DARK_SHEET.danger },
};

interface ManagementActionRowProps {
  kind: ManagementActionKind;
  label: string;
  description: string;
  disabled: boolean;
  /**
   * The first row has no line above it, so lines appear only between rows.
   */
  isFirst: boolean;
  onPress: () => void;
}

/**
 * Two kinds look different: the badge of remove is mirrored left to right, and the label of block
 * is in the danger colour. The kind also ends the analytics name, so renaming one changes what is
 * recorded.
 */
const ManagementActionRow = ({
  kind,
  label,
  description,
  disabled,
  isFirst,
  onPress,
}: ManagementActionRowProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    analytics={`party.live_room.user_management.${kind}`}
    disabled={disabled}
    onPress={onPress}
    style={[styles.row, !isFirst && styles.divided, disabled && styles.disabled]}
  >
    <View style={[styles.badge, kind === 'remove' && styles.mirrored]}>
      <Glyph {...ICONS[kind]} size={20} />
    </View>
    <View style={styles.texts}>
      <Text variant="callout" weight="medium" style={kind === 'block' ? styles.danger : styles.label}>
        {label}
      </Text>
      <Text variant="footnote" style={styles.description}>
        {description}
      </Text>
    </View>
  </Pressable>
);

/**
 * The touch area is at least 60 high, with the 40 by 40 badge centred beside the two texts.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 20 },
  title: { marginBottom: 8, color: DARK_SHEET.text, textAlign: 'center' },
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  divided: { borderTopWidth: 1, borderTopColor: 'rgba(255, 255, 255, 0.14)' },
  disabled: { opacity: 0.5 },
  badge: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: DARK_SHEET.raised,
  },
  mirrored: { transform: [{ scaleX: -1 }] },
  texts: { flex: 1 },
  label: { color: DARK_SHEET.text },
  danger: { color: DARK_SHEET.danger },
  description: { color: DARK_SHEET.soft },
});
