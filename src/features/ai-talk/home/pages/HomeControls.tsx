/*
 * Shows the history and close buttons at the two ends of a row below the status bar. It keeps no
 * state: the parent says whether the page beneath is dark and handles both presses.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { GlassIconButton } from '@/ui/buttons/GlassIconButton';
import { PALETTE } from '@/ui/look/colors';
import { CloseIcon, MenuIcon } from './home-icons';

interface HomeControlsProps {
  isOnDark: boolean;
  onHistory: () => void;
  onClose: () => void;
}

export function HomeControls({ isOnDark, onHistory, onClose }: HomeControlsProps) {
  const { t } = useTranslation('chat');
  const { top } = useSafeAreaInsets();
  // Surface and icon colour are chosen by the same flag, or the icons could lose their contrast:
  // white goes with the dark page, slate with the light one.
  const surface = isOnDark ? 'homeDark' : 'homeLight';
  const color = isOnDark ? PALETTE.white : PALETTE.slate;
  return (
    <View style={[styles.row, { marginTop: top + 12 }]}>
      <GlassIconButton
        surface={surface}
        analytics="chat.talk.home.history"
        testID="talk-home-history"
        tapGroup="back"
        accessibilityLabel={t('talk.history')}
        onPress={onHistory}
      >
        <MenuIcon size={24} color={color} />
      </GlassIconButton>
      <GlassIconButton
        surface={surface}
        analytics="chat.talk.home.close"
        testID="talk-home-close"
        tapGroup="back"
        accessibilityLabel={t('talk.close')}
        onPress={onClose}
      >
        <CloseIcon size={20} color={color} />
      </GlassIconButton>
    </View>
  );
}

/**
 * These margins add to the height of the controls, for which AiTalkRolePage reserves a fixed 171.
 * A change here may need one there.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: 17,
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
});
