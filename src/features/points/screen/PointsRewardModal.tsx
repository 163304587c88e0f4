import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { OrlavoButton } from '@/ui/buttons/OrlavoButton';
import { PALETTE } from '@/ui/look/colors';
import { ModalLayer } from '@/ui/overlays/Portal';
import { homeAssets } from '@/ui/pictures/images/home';
import { Text } from '@/ui/text/Text';

const ART = { narrowest: 375, heightByWidth: 919 / 1125 };

interface PointsRewardModalProps {
  visible: boolean;
  rewardBeans: number;
  title: string;
  rewardLabel: string;
  buttonLabel: string;
  onConfirm: () => void;
  onRequestClose: () => void;
}

export function PointsRewardModal({
  visible,
  rewardBeans,
  title,
  rewardLabel,
  buttonLabel,
  onConfirm,
  onRequestClose,
}: PointsRewardModalProps) {
  const width = Math.max(useWindowDimensions().width, ART.narrowest);
  // The amount stays while the modal fades out.
  const [beans, setBeans] = useState(rewardBeans);
  if (visible && beans !== rewardBeans) setBeans(rewardBeans);

  return (
    <ModalLayer visible={visible} onRequestClose={onRequestClose}>
      <View style={styles.layer} testID="points-reward">
        <Image
          source={homeAssets.signInCenter.beansRewardBackground}
          style={[styles.art, { width, height: width * ART.heightByWidth }]}
        />
        <Image
          source={homeAssets.heroIllustrations.pointsRewardIp}
          resizeMode="contain"
          style={styles.mascot}
        />
        <View style={styles.card}>
          <Text role="heading" variant="title3" weight="semiBold" style={styles.text}>
            {title}
          </Text>
          <View style={styles.square}>
            <Image source={homeAssets.signInCenter.beanIcon} style={styles.bean} />
          </View>
          <Text variant="callout" weight="regular" style={styles.text}>
            {`${rewardLabel} `}
            <Text variant="title3" weight="bold" style={styles.amount}>{`+${beans}`}</Text>
          </Text>
          <OrlavoButton
            variant="theme"
            size="full"
            onPress={onConfirm}
            tapGroup="reward"
            testID="points-reward-ok"
          >
            {buttonLabel}
          </OrlavoButton>
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: 'rgba(20, 6, 48, 0.66)',
  },
  // Its rays come from behind the mascot.
  art: { position: 'absolute', transform: [{ translateY: -100 }] },
  mascot: { width: 170, height: 170, marginBottom: -24, zIndex: 1 },
  card: {
    width: 272,
    alignItems: 'center',
    gap: 14,
    padding: 20,
    paddingTop: 28,
    borderRadius: 28,
    backgroundColor: PALETTE.white,
  },
  text: { color: PALETTE.ink, textAlign: 'center' },
  square: { padding: 12, borderRadius: 18, backgroundColor: PALETTE.brandTint },
  bean: { width: 44, height: 44 },
  amount: { color: PALETTE.brand },
});
