import type { FortuneTaskMode } from '@orlavo/shared-types/fortune-task';
import { Image, StyleSheet, View } from 'react-native';
import { trackButtonPress } from '@/core/analytics';
import { useTranslation } from '@/i18n';
import { ModalLayer } from '@/platform/modal';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { close } from '@/ui/pictures/glyphs/close';
import { homeAssets } from '@/ui/pictures/images/home';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

const { accent, background, mascot } = homeAssets.luckyTasksInfo;

interface FortuneTasksInfoModalProps {
  mode: FortuneTaskMode;
  visible: boolean;
  onClose: () => void;
}

export function FortuneTasksInfoModal({ mode, visible, onClose }: FortuneTasksInfoModalProps) {
  const { t } = useTranslation('home');
  if (!visible) return null;
  const analytics = { name: 'home.fortune_insight.close_fortune_tasks_info', params: { mode } };
  return (
    <ModalLayer
      visible
      onRequestClose={() => {
        void trackButtonPress(analytics);
        onClose();
      }}
    >
      <View accessibilityViewIsModal style={styles.backdrop}>
        <View style={styles.popup}>
          <View style={styles.card}>
            <Image source={background} resizeMode="cover" style={styles.paper} />
            <View style={styles.heading}>
              <Image source={accent} resizeMode="stretch" style={styles.accent} />
              <Text role="heading" weight="semiBold" style={styles.title}>
                {t('fortuneInsight.luckyTasks.infoPopup.title')}
              </Text>
            </View>
            <Text variant="subhead" weight="regular" style={styles.body}>
              {t('fortuneInsight.luckyTasks.infoPopup.body')}
            </Text>
          </View>
          <Image source={mascot} resizeMode="contain" style={styles.mascot} />
        </View>
        <Pressable
          analytics={analytics}
          accessibilityRole="button"
          accessibilityLabel={t('fortuneInsight.luckyTasks.infoPopup.closeAccessibilityLabel')}
          hitSlop={8}
          onPress={onClose}
          style={styles.close}
        >
          <Glyph of={close} size={22} color={PALETTE.white} />
        </Pressable>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 33,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  popup: { width: '100%', maxWidth: 400 },
  card: {
    gap: 16,
    padding: 24,
    paddingTop: 36,
    borderRadius: 28,
    backgroundColor: PALETTE.white,
    overflow: 'hidden',
  },
  paper: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  heading: { alignSelf: 'flex-start', marginRight: 64 },
  accent: { position: 'absolute', right: 0, bottom: 0, left: 0, width: 'auto', height: 16 },
  title: { fontSize: 28, lineHeight: 40, color: PALETTE.brandDeep },
  body: { fontSize: 14, color: PALETTE.inkSoft },
  mascot: { position: 'absolute', top: -64, right: -8, width: 116, height: 128 },
  close: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1.5,
    borderColor: PALETTE.white,
  },
});
