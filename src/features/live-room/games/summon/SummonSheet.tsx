import type {
  EnabledLiveSummonPanel,
  LiveSummonAnnouncement,
  LiveSummonDrawCount,
} from '@orlavo/shared-types/live-summon';
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import banner from '@/assets/live/games/star-wish-banner.webp';
import { formatCoins } from '@/core/text/format-number';
import { GiftVisual } from '@/features/rooms/public/gift-visual';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { FADE_HEIGHT, FadeAbove } from '@/ui/look/FadeAbove';
import { ROOM_COLORS, ROOM_SHEET } from '@/ui/look/room-look';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BOTTOM_SHEET_HANDLE_HEIGHT, BottomSheet, SheetScrollView } from '@/ui/overlays/BottomSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { ellipsisHorizontal } from '@/ui/pictures/glyphs/ellipsis-horizontal';
import { Pressable } from '@/ui/press/Pressable';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { GameMenu } from '../pages/GameMenu';
import type { SummonNotice } from './create-summon-game';
import { PrizeGrid } from './PrizeGrid';

const BANNER = { width: 375, height: 171 };
/** A tablet's sheet has air at its sides. */
const LARGEST_SCALE = 1.2;
const SHARE_OF_WINDOW = 0.84;
const FOOT_HEIGHT = 120;
/** The last prizes go under the buttons. */
const FADE = ['#1B103300', '#1B1033'];

type Tier = EnabledLiveSummonPanel['tiers'][number];

interface SummonSheetProps {
  visible: boolean;
  roomId: string;
  /** Undefined while it isn't known. */
  panel: EnabledLiveSummonPanel | undefined;
  isLoading: boolean;
  error: unknown;
  latest: LiveSummonAnnouncement | null;
  notice: SummonNotice | null;
  drawing: LiveSummonDrawCount | null;
  lockedTo: LiveSummonDrawCount | null;
  onRetry: () => void;
  onDraw: (tier: Tier) => void;
  onOpen: (page: 'records' | 'introduction') => void;
  onClose: () => void;
}

/** What can be drawn, and for how much. */
export function SummonSheet(props: SummonSheetProps) {
  const { visible, roomId, panel, isLoading, error, latest, notice, onRetry, onOpen, onClose } = props;
  const { t } = useTranslation('liveKit');
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const scale = Math.min(width / BANNER.width, LARGEST_SCALE);
  const bannerHeight = BANNER.height * scale;
  const [isMenuOpen, setMenuOpen] = useState(false);
  if (isMenuOpen && !visible) setMenuOpen(false);

  const menuItem = (page: 'records' | 'introduction', accessibilityLabel: string) => ({
    label: t(`summon.${page}`),
    accessibilityLabel,
    analytics: { name: `live-summon.more.${page}`, params: { roomId } },
    onPress() {
      setMenuOpen(false);
      onOpen(page);
    },
  });

  function renderBody(): ReactNode {
    if (panel) return <PrizeGrid prizes={panel.prizes} scale={scale} />;
    if (isLoading) return <Loading compact message={t('summon.loading')} />;
    return (
      <LoadFailed
        compact
        error={error}
        message={t('summon.notLoaded')}
        analytics="live-summon.panel.retry"
        onRetry={onRetry}
      />
    );
  }

  return (
    <BottomSheet
      onDark
      visible={visible}
      onClose={onClose}
      surface={
        <>
          <Image source={banner} style={{ width: '100%', height: bannerHeight }} />
          <Gradient {...DOWNWARDS} colors={ROOM_SHEET} style={styles.ground} />
        </>
      }
    >
      <View testID="live-summon-sheet">
        <View style={[styles.banner, { height: bannerHeight * 0.8 - BOTTOM_SHEET_HANDLE_HEIGHT }]}>
          <Text accessibilityRole="header" variant="title1" weight="semiBold" style={styles.title}>
            {t('summon.bannerTitle')}
          </Text>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('summon.more')}
            accessibilityState={{ expanded: isMenuOpen }}
            analytics={{ name: 'live-summon.more.toggle', params: { roomId } }}
            hitSlop={8}
            onPress={() => setMenuOpen(!isMenuOpen)}
            style={styles.more}
          >
            <Glyph of={ellipsisHorizontal} size={20} color={PALETTE.white} />
          </Pressable>
        </View>

        {latest && (
          <View style={styles.latest} testID="live-summon-announcement">
            <Text variant="caption1" weight="medium" numberOfLines={1} style={styles.latestText}>
              {t('summon.announcement')}
            </Text>
            <View accessible accessibilityLabel={latest.gift.displayName}>
              <GiftVisual giftId={latest.gift.giftId} iconUrl={latest.gift.iconUrl} size={22} />
            </View>
            <Text
              variant="caption1"
              weight="semiBold"
              style={styles.latestCount}
            >{`×${latest.quantity}!`}</Text>
          </View>
        )}

        <SheetScrollView
          tabIndex={0}
          style={{ maxHeight: height * SHARE_OF_WINDOW - bannerHeight - FOOT_HEIGHT }}
          contentContainerStyle={styles.body}
          showsVerticalScrollIndicator={false}
        >
          {renderBody()}
        </SheetScrollView>

        <View>
          <FadeAbove colors={FADE} />
          {notice && (
            <Text
              role="status"
              variant="footnote"
              weight="medium"
              style={[styles.notice, notice !== 'inFlight' && styles.trouble]}
            >
              {t(notice === 'otherPrice' ? 'common:paying.priceChanged' : `summon.${notice}`)}
            </Text>
          )}
          <View style={[styles.foot, { paddingBottom: Math.max(20, bottom + 12) }]}>
            {panel?.tiers.map((tier) => (
              <DrawButton key={tier.count} {...props} tier={tier} />
            ))}
          </View>
        </View>

        {isMenuOpen && (
          <GameMenu
            items={[menuItem('records', t('summon.records')), menuItem('introduction', t('summon.rules'))]}
            style={styles.menu}
          />
        )}
      </View>
    </BottomSheet>
  );
}

interface DrawButtonProps extends Pick<SummonSheetProps, 'roomId' | 'drawing' | 'lockedTo' | 'onDraw'> {
  tier: Tier;
}

function DrawButton({ tier, roomId, drawing, lockedTo, onDraw }: DrawButtonProps) {
  const { t } = useTranslation('liveKit');
  const { count, priceCoins } = tier;
  const title = drawing === count ? t('summon.summoning') : `${t('summon.open')} ×${count}`;
  const price = `${formatCoins(priceCoins)} ${t('summon.coins')}`;
  return (
    <GradientActionButton
      accessibilityState={{ busy: drawing === count }}
      analytics={{ name: `live-summon.draw.${count}`, params: { roomId } }}
      disabled={drawing !== null || (lockedTo !== null && lockedTo !== count)}
      tapGroup="live-summon.draw"
      onPress={() => onDraw(tier)}
      style={styles.draw}
      gradientStyle={styles.drawSurface}
    >
      <View style={styles.drawWords}>
        <Text
          variant="footnote"
          weight="semiBold"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.drawTitle}
        >
          {title}
        </Text>
        <Text variant="caption2" weight="regular" numberOfLines={2} style={styles.drawPrice}>
          {price}
        </Text>
      </View>
    </GradientActionButton>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1 },
  banner: { paddingHorizontal: 20 },
  title: {
    color: PALETTE.white,
    textShadowColor: 'rgba(43, 12, 85, 0.9)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 6,
  },
  more: {
    position: 'absolute',
    top: 0,
    right: 16,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: 'rgba(43, 12, 85, 0.6)',
  },
  menu: { top: 42, right: 16 },
  latest: {
    alignSelf: 'center',
    maxWidth: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginBottom: 8,
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: '#FFD868',
    backgroundColor: 'rgba(36, 8, 76, 0.86)',
  },
  latestText: { flexShrink: 1, color: PALETTE.white },
  latestCount: { color: ROOM_COLORS.gold },
  body: { paddingTop: 2, paddingBottom: FADE_HEIGHT },
  notice: { paddingHorizontal: 20, paddingBottom: 10, color: PALETTE.white, textAlign: 'center' },
  trouble: { color: DARK_SHEET.danger },
  foot: { flexDirection: 'row', gap: 8, paddingHorizontal: 14 },
  draw: { flex: 1 },
  drawSurface: { minHeight: 58, paddingHorizontal: 4, borderRadius: 18 },
  drawWords: { flexShrink: 1, alignItems: 'center' },
  drawTitle: { color: PALETTE.white },
  drawPrice: { color: PALETTE.white, lineHeight: 14, textAlign: 'center' },
});
