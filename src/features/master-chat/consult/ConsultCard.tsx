/*
 * Draws the card on which the user switches between text and voice consultation, with the price of
 * the chosen one in its tab and that mode's content beneath. It holds no state: the mode comes in
 * through props, and a press on the other tab goes out through onSelect, so the parent decides
 * whether the switch happens. Prices come from the consulted master.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { FreeNowLabel } from '@/features/newcomer-consultation/public/free-now-label';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { masterImages } from '@/ui/pictures/images/master-images';
import { Pressable } from '@/ui/press/Pressable';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import type { PartProps } from './ConsultPage';
import type { ConsultMode } from './consult-params';

const MODES = {
  text: { title: 'detail.methods.textChat', background: masterImages.consultCardTextBackground },
  voice: { title: 'detail.methods.voiceCall', background: masterImages.consultCardVoiceBackground },
} as const;

interface ConsultCardProps extends PartProps {
  mode: ConsultMode;
  /** The newcomer's free call applies. */
  isFree: boolean;
  /**
   * Locks both tabs at once, so the mode can't be switched from here meanwhile.
   */
  disabled: boolean;
  onSelect: (mode: ConsultMode) => void;
  children: ReactNode;
}

/**
 * A press on the chosen tab stops at tab !== mode and never reaches onSelect. Just the chosen tab
 * gets a Price. With isFree set, the voice tab strikes its price through, while in text mode the
 * same isFree is dropped, because the free offer is for a call.
 */
export function ConsultCard({ area, master, mode, isFree, disabled, onSelect, children }: ConsultCardProps) {
  const { t } = useTranslation('party');
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Image
          source={MODES[mode].background}
          resizeMode="cover"
          style={[styles.background, mode === 'text' && styles.mirrored]}
        />
        <View role="tablist" style={styles.tabs}>
          {(['text', 'voice'] as const).map((tab) => (
            <Pressable
              key={tab}
              role="tab"
              aria-selected={tab === mode}
              analytics={`${area}.select_${tab}_mode`}
              testID={`master-chat-consult-${tab}-tab`}
              disabled={disabled}
              onPress={() => tab !== mode && onSelect(tab)}
              style={[styles.tab, tab === mode ? styles.activeTab : styles.otherTab]}
            >
              <Text variant="subhead" weight="semiBold" style={tab === mode ? styles.active : styles.other}>
                {t(MODES[tab].title)}
              </Text>
              {tab === mode && <Price master={master} mode={mode} isFree={isFree && tab === 'voice'} />}
            </Pressable>
          ))}
        </View>
      </View>
      <View style={styles.body}>{children}</View>
    </View>
  );
}

/**
 * Voice sets its unit after the sum, whereas text lets the translation place the sum within its
 * sentence. Where the call is free the price stays in sight, struck through, with the free label
 * beside it.
 */
function Price({ master, mode, isFree }: Pick<ConsultCardProps, 'master' | 'mode' | 'isFree'>) {
  const { t } = useTranslation('party');
  return (
    <View style={styles.price} testID={`master-chat-consult-${mode}-price`}>
      <CoinAmount
        variant="footnote"
        numberOfLines={2}
        coinSize={16}
        amount={mode === 'voice' ? master.voicePrice : master.textPrice}
        sayAround={(price) =>
          mode === 'voice'
            ? `${price} ${master.voiceUnit}`
            : t('detail.textChat.consult.pricePerSession', { price })
        }
        style={styles.sum}
        textStyle={[styles.active, isFree && styles.struck]}
        testID={isFree ? 'master-chat-consult-newcomer-price-strike' : undefined}
      />
      {isFree && (
        <View testID="master-chat-consult-newcomer-free-now">
          <FreeNowLabel />
        </View>
      )}
    </View>
  );
}

/**
 * The background is 112% wide, and the card's hidden overflow cuts off the surplus. Unmirrored it
 * starts at 0 and spills over on the right; mirrored it starts at -12% and ends flush there, as
 * -12 + 112 = 100. The tabs share the width 3 to 2, so the chosen one gets 60%. Both have the
 * bottom border, transparent on the other tab, so the labels keep their height when the mode
 * changes.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 20, overflow: 'hidden', backgroundColor: 'rgba(255, 255, 255, 0.8)' },
  head: { backgroundColor: PALETTE.brandTint },
  // Its motif stands at the edge behind the chosen tab, beside the words.
  background: { position: 'absolute', top: 0, left: 0, width: '112%', height: '100%', opacity: 0.3 },
  mirrored: { left: '-12%', transform: [{ scaleX: -1 }] },
  tabs: { flexDirection: 'row' },
  tab: {
    minHeight: 68,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    padding: 6,
    borderBottomWidth: 3,
  },
  activeTab: { flex: 3, borderColor: PALETTE.brand, backgroundColor: 'rgba(255, 255, 255, 0.55)' },
  otherTab: { flex: 2, borderColor: 'transparent' },
  active: { color: PALETTE.brandDeep, textAlign: 'center' },
  other: { color: PALETTE.inkSoft, textAlign: 'center' },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 4 },
  sum: { flexShrink: 1, gap: 4 },
  struck: { textDecorationLine: 'line-through' },
  body: { gap: 10, padding: 16 },
});
