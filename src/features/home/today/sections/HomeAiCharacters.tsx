/*
 * Shows a strip of character cards, each opening the AI talk with its role already chosen. One
 * list of role ids drives it all: the id picks the colors, picture, translated name, analytics
 * parameter and route parameter.
 */
import { router } from 'expo-router';
import { memo } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Text } from '@/ui/text/Text';
import { luckyCharacters } from '../../pictures';
import { Strip } from '../Strip';

/**
 * The order here is the order on screen. A new id also needs a theme, a picture and a translation,
 * since all three are looked up by it.
 */
const homeAiCharacterRoleIds = ['orlavo', 'tarot', 'vedic', 'zodiac', 'bazi'] as const;

/**
 * The ground tints the whole card; the band fades in behind the name. Each band starts from its
 * own end color at zero alpha, so rgba(175,136,216,0) is #AF88D8 made transparent, and the fade
 * keeps its hue throughout.
 */
const THEMES = {
  orlavo: { ground: ['rgba(240,232,255,0.6)', '#D8C0F2'], band: ['rgba(175,136,216,0)', '#AF88D8'] },
  tarot: { ground: ['rgba(240,232,255,0.6)', '#D8C0F2'], band: ['rgba(164,119,208,0)', '#A477D0'] },
  vedic: { ground: ['rgba(232,243,236,0.6)', '#BED9CB'], band: ['rgba(102,156,135,0)', '#669C87'] },
  zodiac: { ground: ['rgba(233,237,252,0.6)', '#C2CDEB'], band: ['rgba(101,127,179,0)', '#657FB3'] },
  bazi: { ground: ['rgba(237,245,240,0.6)', '#CBDDD6'], band: ['rgba(124,156,142,0)', '#7C9C8E'] },
};

/**
 * Without props, memo keeps renders of the parent from reaching the strip; its own hooks can still
 * redraw it.
 */
export const HomeAiCharacters = memo(function HomeAiCharacters() {
  const { t } = useTranslation('home');
  const guard = useNavigationSingleFlight();
  return (
    <Strip>
      {homeAiCharacterRoleIds.map((roleId) => (
        <Pressable
          key={roleId}
          analytics={{ name: 'new_home.ai_character.open', params: { roleId } }}
          testID={`new-home-character-${roleId}`}
          accessibilityRole="button"
          onPress={() =>
            guard(() => router.navigate({ pathname: '/ai-talk', params: { initialRoleId: roleId } }))
          }
          style={styles.card}
        >
          <Gradient
            {...DOWNWARDS}
            colors={THEMES[roleId].ground}
            style={[styles.ground, roleId === 'bazi' && styles.middlePart]}
          />
          <Image
            accessibilityIgnoresInvertColors
            source={luckyCharacters[roleId]}
            resizeMode="contain"
            style={styles.picture}
          />
          <Gradient {...DOWNWARDS} colors={THEMES[roleId].band} locations={[0, 0.6]} style={styles.band}>
            <Text weight="semiBold" numberOfLines={2} style={styles.name}>
              {t(`newHome.aiCharacters.${roleId}`)}
            </Text>
          </Gradient>
        </Pressable>
      ))}
    </Strip>
  );
});

/**
 * The middle part stretches the ground by 17.82% of the 108 card height, about 19, at both ends.
 * The card clips the excess, so only the gradient from about 13% to 87% shows. The picture is 100
 * tall from the top and the band at least 35 from the bottom, so they overlap by at least 27 and
 * the name lies over the picture's lower edge.
 */
const styles = StyleSheet.create({
  card: { width: 100, height: 108, borderRadius: 16, overflow: 'hidden', justifyContent: 'flex-end' },
  ground: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
  middlePart: { top: '-17.82%', bottom: '-17.82%' },
  picture: { position: 'absolute', top: 0, width: 100, height: 100 },
  band: { minHeight: 35, justifyContent: 'flex-end', padding: 4 },
  name: {
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: PALETTE.white,
    textShadowColor: '#2B0C55B3',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
});
