import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import baziCanopy from '@/assets/chat/ai-talk/bazi-talk-canopy.webp';
import baziSky from '@/assets/chat/ai-talk/bazi-talk-sky.webp';
import orlavoCanopy from '@/assets/chat/ai-talk/orlavo-talk-canopy.webp';
import orlavoSky from '@/assets/chat/ai-talk/orlavo-talk-sky.webp';
import tarotCanopy from '@/assets/chat/ai-talk/tarot-talk-canopy.webp';
import tarotSky from '@/assets/chat/ai-talk/tarot-talk-sky.webp';
import vedicCanopy from '@/assets/chat/ai-talk/vedic-talk-canopy.webp';
import vedicSky from '@/assets/chat/ai-talk/vedic-talk-sky.webp';
import zodiacCanopy from '@/assets/chat/ai-talk/zodiac-talk-canopy.webp';
import zodiacSky from '@/assets/chat/ai-talk/zodiac-talk-sky.webp';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { TALK_PALETTES } from './talk-palettes';

const PICTURES = {
  orlavo: { canopy: orlavoCanopy, sky: orlavoSky },
  tarot: { canopy: tarotCanopy, sky: tarotSky },
  vedic: { canopy: vedicCanopy, sky: vedicSky },
  zodiac: { canopy: zodiacCanopy, sky: zodiacSky },
  bazi: { canopy: baziCanopy, sky: baziSky },
};

interface SceneryProps {
  roleId?: ChatRoleId;
}

/** The page in its character's tone, with nothing on it that could run through a text. */
export const TalkGround = memo(function TalkGround({ roleId = 'orlavo' }: SceneryProps) {
  const { ground, canopy } = TALK_PALETTES[roleId];
  return (
    <Gradient
      colors={[ground, ground, canopy]}
      locations={[0, 0.72, 1]}
      {...DOWNWARDS}
      style={StyleSheet.absoluteFill}
    />
  );
});

/** Fills the header from behind. Its hem hangs over what follows. */
export const TalkCanopy = ({ roleId = 'orlavo' }: SceneryProps) => (
  <View style={styles.canopy}>
    <Image source={PICTURES[roleId].canopy} fadeDuration={0} resizeMode="stretch" style={styles.picture} />
  </View>
);

/** Takes the room that the greeting leaves above itself, and reaches down behind the portrait. */
export const TalkSky = ({ roleId = 'orlavo' }: SceneryProps) => (
  <View style={styles.skyRoom}>
    <View style={styles.sky}>
      <Image source={PICTURES[roleId].sky} resizeMode="stretch" style={styles.picture} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  canopy: { position: 'absolute', left: 0, right: 0, bottom: -20, height: 140, pointerEvents: 'none' },
  skyRoom: {
    flexGrow: 1,
    minHeight: 96,
    marginTop: -16,
    marginBottom: -80,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  sky: { position: 'absolute', left: 0, bottom: 0, width: '100%', aspectRatio: 780 / 1240 },
});
