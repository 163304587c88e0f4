/*
 * Shows the title of a conversation as a pill between two icons and reports a press on it. Which
 * conversation that is, and how it opens, is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { ArrowIcon, TopicIcon } from './home-icons';

interface LastTopicProps {
  title: string;
  isOnDark: boolean;
  /**
   * Blocks the press and also dims the pill to an opacity of 0.4.
   */
  disabled: boolean;
  onPress: () => void;
}

/** Leads back into the newest conversation with this character. */
export function LastTopic({ title, isOnDark, disabled, onPress }: LastTopicProps) {
  const { t } = useTranslation('chat');
  const color = isOnDark ? PALETTE.white : PALETTE.slate;
  // The title is cut to one line on screen, but the accessibility label carries it whole, after
  // the translated words for the last topic.
  return (
    <Pressable
      analytics="chat.talk.home.resume"
      testID="talk-home-last-topic"
      accessibilityRole="button"
      accessibilityLabel={`${t('talk.lastTopic')}: ${title}`}
      disabled={disabled}
      onPress={onPress}
      style={styles.button}
    >
      <View style={[styles.pill, isOnDark && styles.pillOnDark, disabled && styles.off]}>
        <TopicIcon size={24} color={color} />
        <Text numberOfLines={1} style={[styles.title, { color }]}>
          {title}
        </Text>
        <ArrowIcon size={20} color={color} />
      </View>
    </Pressable>
  );
}

/**
 * The title may shrink while the pill is held to the width of its parent, so a long one is
 * shortened instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  button: { maxWidth: '100%', alignSelf: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingLeft: 10,
    paddingRight: 8,
    borderRadius: 18,
    backgroundColor: 'rgba(255,255,255,0.4)',
  },
  pillOnDark: { backgroundColor: 'rgba(255,255,255,0.14)' },
  off: { opacity: 0.4 },
  title: { flexShrink: 1, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 13, lineHeight: 20 },
});
