/*
 * Welcomes the user above the first question with a picture, a title and a description. The
 * fortune mode changes only one thing here: the free badge appears on the picture for the vedic
 * mode.
 */
import type { ChatFortuneMode } from '@orlavo/shared-types/chat';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Text } from '@/ui/text/Text';
import { FreeBadge } from './FreeBadge';

export function Greeting({ fortuneMode }: { fortuneMode: ChatFortuneMode }) {
  const { t } = useTranslation('chat');
  return (
    <View style={styles.greeting}>
      <View>
        <Image source={sharedAssets.avatar} style={styles.avatar} />
        {fortuneMode === 'vedic' && <FreeBadge style={styles.badge} testID="chat-free-label" />}
      </View>
      <Text style={styles.title}>{t('greetingTitle')}</Text>
      <Text style={styles.description}>{t('greetingDescription')}</Text>
    </View>
  );
}

/**
 * The picture's radius is half its side of 100, which makes it a circle. The badge is placed
 * against the inner view that holds just the picture, and hangs 4 points over its lower edge.
 * Moved out of that view, it would sit at the bottom of the whole greeting.
 */
const styles = StyleSheet.create({
  greeting: { alignItems: 'center', gap: 8 },
  avatar: { width: 100, height: 100, borderRadius: 50 },
  badge: { position: 'absolute', bottom: -4, alignSelf: 'center' },
  title: {
    marginTop: 8,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 18,
    lineHeight: 28,
    textAlign: 'center',
  },
  description: {
    maxWidth: 320,
    marginBottom: 12,
    color: PALETTE.greyDark,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 22,
    textAlign: 'center',
  },
});
