/*
 * Shows the people whom the user has blocked and lets each be unblocked, or blocked again, in
 * place. The query supplies the list, while the screen separately remembers who was unblocked
 * during this visit. Each row sends its own change and passes the server's answer up, and the
 * screen derives the row's state and the heading's count from it.
 */
import {
  VOICE_ROOM_MANAGEMENT_MAX_BLACKLIST_SIZE,
  type VoiceRoomManagementBlacklistItem,
} from '@orlavo/shared-types/voice-room-management';
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { showErrorToast, showSuccessToast } from '@/store/toast.store';
import { PALETTE } from '@/ui/look/colors';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Pressable } from '@/ui/press/Pressable';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { getLiveRoomManagementBlacklist, setLiveRoomGlobalBlock } from '../../server/management';
import { ManagementList } from './ManagementList';
import { formatRecordTime } from './moderation-records';

export function BlockedPeopleScreen() {
  const { t } = useTranslation('profile');
  const { data, error, refetch } = useQuery({
    queryKey: ['party', 'management', 'blacklist'],
    queryFn: getLiveRoomManagementBlacklist,
    // Kept, it would show people as blocked whom the last visit has unblocked.
    gcTime: 0,
  });
  // They stay in the list during this visit, so that a slip can be undone.
  const [unblockedIds, setUnblockedIds] = useState<string[]>([]);
  const people = data?.items;
  // Counts those still blocked: with 5 loaded and 2 of them unblocked the heading says 3. It is
  // undefined until the list has loaded, when no heading is drawn either.
  const count = people?.filter(({ userId }) => !unblockedIds.includes(userId)).length;

  // The list component is given the number of loaded rows, not the reduced count, so unblocking
  // the last person doesn't make the page count as empty. On a change the person's id is first
  // taken out and then added again only if unblocked, so it can't occur twice.
  return (
    <ManagementList
      title="liveRoomManagement.titles.blacklist"
      count={people?.length}
      error={error}
      onRetry={refetch}
      emptyText={t('liveRoomManagement.blacklist.empty')}
      footer={t('liveRoomManagement.blacklist.noMore')}
    >
      {people && (
        <Text accessibilityRole="header" variant="subhead" weight="semiBold" style={styles.name}>
          {t('liveRoomManagement.blacklist.heading', {
            count,
            max: `${VOICE_ROOM_MANAGEMENT_MAX_BLACKLIST_SIZE}`,
          })}
        </Text>
      )}
      {people?.map((person) => (
        <BlockedPerson
          key={person.userId}
          person={person}
          isBlocked={!unblockedIds.includes(person.userId)}
          onChange={(isBlocked) =>
            setUnblockedIds((held) => [
              ...held.filter((id) => id !== person.userId),
              ...(isBlocked ? [] : [person.userId]),
            ])
          }
        />
      ))}
    </ManagementList>
  );
}

interface BlockedPersonProps {
  person: VoiceRoomManagementBlacklistItem;
  /**
   * Derived by the screen from its unblocked ids; the row keeps no copy that could drift from the
   * heading's count.
   */
  isBlocked: boolean;
  /**
   * Receives the state after the change, as the server reported it.
   */
  onChange: (isBlocked: boolean) => void;
}

function BlockedPerson({ person, isBlocked, onChange }: BlockedPersonProps) {
  const { t, i18n } = useTranslation('profile');
  // While the request runs, isRunning disables the button and shows the spinner, so a second press
  // can't send the opposite change before the first is answered.
  const { isRunning, run: toggle } = useAsyncSingleFlight(async () => {
    try {
      // Asks for the opposite of the present state, but passes on what the server answers. If that
      // differs from the request, the row shows the real outcome.
      const { blocked } = await setLiveRoomGlobalBlock(null, person.userId, !isBlocked);
      onChange(blocked);
      // Blocking again shows no toast; the changed button is the only sign.
      if (!blocked) showSuccessToast(t('liveRoomManagement.blacklist.unblockSuccess'));
    } catch {
      // A failed request never reaches onChange, so the row and the count stay as they were and
      // the button can be tried again.
      showErrorToast(t('liveRoomManagement.errors.updateBlacklistFailed'));
    }
  });
  // Names what a press will do, not how things stand. It also serves as the accessibility label,
  // so the button keeps its name while the spinner replaces the text.
  const label = t(`liveRoomManagement.actions.${isBlocked ? 'unblock' : 'block'}`);
  return (
    <View style={styles.card} testID={`blocked-${person.userId}`}>
      <RemotePicture url={person.avatarUrl} fallback={sharedAssets.avatar} style={styles.avatar} />
      <View style={styles.words}>
        <Text variant="subhead" weight="semiBold" numberOfLines={1} style={styles.name}>
          {person.displayName}
        </Text>
        <Text variant="caption1" weight="regular" style={styles.soft}>
          {formatRecordTime(person.blockedAt, i18n.language)}
        </Text>
      </View>
      <Pressable
        analytics="profile.live_room_management.unblock"
        accessibilityLabel={label}
        accessibilityRole="button"
        accessibilityState={{ busy: isRunning, disabled: isRunning }}
        disabled={isRunning}
        hitSlop={6}
        onPress={() => void toggle()}
        style={[styles.button, !isBlocked && styles.block]}
      >
        {isRunning ? (
          <ActivityIndicator size="small" color={isBlocked ? PALETTE.brand : PALETTE.white} />
        ) : (
          <Text
            variant="footnote"
            weight="medium"
            style={isBlocked ? styles.unblockLabel : styles.blockLabel}
          >
            {label}
          </Text>
        )}
      </Pressable>
    </View>
  );
}

/**
 * An unblocked row lays block over button, which fills it and changes its border; the spinner and
 * label switch to white to stay visible on it. The button's minimum size keeps it from collapsing
 * around the spinner, and minWidth 0 lets a long name shrink instead of pushing the button out.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  words: { flex: 1, minWidth: 0 },
  name: { color: PALETTE.ink },
  soft: { color: PALETTE.inkMuted },
  button: {
    minWidth: 84,
    minHeight: 34,
    paddingHorizontal: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: PALETTE.brand,
    borderRadius: 17,
  },
  block: { borderColor: PALETTE.danger, backgroundColor: PALETTE.danger },
  unblockLabel: { color: PALETTE.brand },
  blockLabel: { color: PALETTE.white },
});
