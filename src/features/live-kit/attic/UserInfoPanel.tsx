/*
 * Shows one person's picture and name in a bottom sheet, with either the room's ID or their own
 * beneath. It keeps no state; the caller decides who is shown and when it closes.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { Text } from '@/ui/text/Text';
import { Avatar } from '../images/Avatar';

interface UserInfoPanelProps {
  visible: boolean;
  userInfo?: {
    userID?: string;
    userName?: string;
    avatarURL?: string;
    /** The room, under either name. */
    liveID?: string;
    roomId?: string;
  };
  /** The room is theirs. */
  isShowAnchor?: boolean;
  onClose: () => void;
}

/** Who somebody in a live room is. */
export function UserInfoPanel({ visible, userInfo, isShowAnchor = true, onClose }: UserInfoPanelProps) {
  const { t } = useTranslation('liveKit');
  // Sets the bottom padding, which never falls below 36: an inset of 20 gives 32 and so 36.
  const { bottom } = useSafeAreaInsets();
  // With no userInfo the sheet stays closed even if visible is true, but this line still runs and
  // needs the empty object. An empty userName gives way to userID, and an empty liveID to roomId,
  // since both are chosen with ||.
  const { userID = '', userName, avatarURL, liveID, roomId } = userInfo ?? {};
  return (
    <BottomSheet onDark visible={visible && userInfo !== undefined} onClose={onClose}>
      <View style={[styles.content, { paddingBottom: Math.max(36, bottom + 12) }]}>
        <Avatar url={avatarURL} size={72} />
        <Text variant="heading" style={styles.name}>
          {userName || userID}
        </Text>
        <Text variant="footnote" style={styles.id}>
          {isShowAnchor
            ? `${t('userInfoPanel.liveRoomId')}：${liveID || roomId || ''}`
            : `${t('userInfoPanel.userId')}：${userID}`}
        </Text>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 6, paddingHorizontal: 20 },
  name: { color: DARK_SHEET.text, textAlign: 'center' },
  id: { color: DARK_SHEET.soft, textAlign: 'center' },
});
