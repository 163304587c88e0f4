/*
 * Lays out a finished soulmate portrait as the picture in its frame, with a column of report cards
 * below it. The component keeps no state: all wording about the person comes from `portrait`, all
 * headings and notes from the `reports` translations. The constant lists fix which entries appear
 * and in what order, and each entry name serves both as the translation key and as the key into
 * the portrait's data. A picture that can't be shown is reported through `onImageFailed`, and the
 * parent decides what happens then.
 */
import type { SoulmatePortrait } from '@orlavo/shared-types/soulmate';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Path, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { alertCircle } from '@/ui/pictures/glyphs/alert-circle';
import { Text } from '@/ui/text/Text';
import { FigmaGradient } from '../FigmaGradient';
import { PortraitFrame } from './PortraitFrame';
import { ReportCardSurface, ReportSection } from './ReportSection';

/**
 * Each pair holds a key of `portrait.facialFeatures` and the path of its icon, drawn in a 24 by 24
 * box as strokes without fill. The order here is the order on screen. `as const` keeps the keys as
 * literal types, so a name that the portrait's type lacks fails to compile instead of rendering
 * nothing.
 */
const FEATURES = [
  ['faceShape', 'M12 3c4 0 7 3 7 8s-4 10-7 10-7-5-7-10 3-8 7-8ZM5 10c4 0 7-2 8-4 1 2 3 4 6 4'],
  ['eyebrows', 'M2 13c2-3 5-4 8-2M22 13c-2-3-5-4-8-2'],
  ['eyes', 'M2 12c5-8 15-8 20 0-5 8-15 8-20 0Zm7 0a3 3 0 1 0 6 0 3 3 0 1 0-6 0'],
  ['lips', 'M2 12c4-3 7-6 10-3 3-3 6 0 10 3-5 7-15 7-20 0Zm0 0c7 1 13 1 20 0'],
  ['nose', 'M10 4c0 6-1 8-4 12 0 3 3 2 4 3h4c1-1 4 0 4-3-3-4-4-6-4-12'],
] as const;
/**
 * Keys of `portrait.personality`, in display order. Each also needs a title under
 * `soulmate.sections` in the translations, so a new entry has to be added in both places.
 */
const PERSONALITY = ['romanticPersonality', 'familyBackground', 'careerWealth', 'maritalHappiness'] as const;
/**
 * The same arrangement for `portrait.guidance`; its titles share the `soulmate.sections` group
 * with the personality topics, so a key must not mean two things.
 */
const GUIDANCE = ['loveLocation', 'meetingMethod', 'interactionModel', 'loveAdvice'] as const;
/**
 * The two gradient colours of the badge that lies over the picture.
 */
const BADGE = [PALETTE.brandTint, '#E2CCFF'];

/**
 * Takes a plain string rather than nodes, and is selectable so that readers can copy the text of
 * their report.
 */
const Reading = ({ children }: { children: string }) => (
  <Text selectable variant="subhead" style={styles.reading}>
    {children}
  </Text>
);

/**
 * The title has the header role, which lets screen reader users jump from topic to topic within a
 * card.
 */
const Topic = ({ title, children }: { title: string; children: string }) => (
  <View style={styles.topic}>
    <Text accessibilityRole="header" variant="subhead" weight="semiBold" style={styles.subheading}>
      {title}
    </Text>
    <Reading>{children}</Reading>
  </View>
);

interface SoulmateResultProps {
  portrait: SoulmatePortrait;
  /**
   * Handed straight to the frame as its `onError`, so it concerns the picture alone and not the
   * texts.
   */
  onImageFailed: () => void;
}

export function SoulmateResult({ portrait, onImageFailed }: SoulmateResultProps) {
  const { t } = useTranslation('reports');
  // Keeps the same source object while the address is unchanged. A new object on each render would
  // look like a new picture to anything that compares sources by identity, and the address holds
  // the whole encoded image.
  const source = useMemo(() => ({ uri: portrait.imageDataUri }), [portrait.imageDataUri]);
  return (
    <View style={styles.result} testID="soulmate-result">
      <PortraitFrame
        source={source}
        accessibilityLabel={t('soulmate.resultTitle')}
        onError={onImageFailed}
        testID="soulmate-result-picture"
      >
        <FigmaGradient angle={166.82} colors={BADGE} style={styles.badge}>
          <Text variant="caption2" weight="medium" style={styles.subheading}>
            {t('soulmate.aiGenerated')}
          </Text>
        </FigmaGradient>
      </PortraitFrame>
      <View style={styles.cards}>
        <ReportSection title={t('soulmate.facialFeatures')}>
          {FEATURES.map(([feature, drawing], index) => (
            <View key={feature} style={[styles.row, index > 0 && styles.separated]}>
              <Svg aria-hidden width={24} height={24} viewBox="0 0 24 24">
                <Path
                  d={drawing}
                  fill="none"
                  stroke={PALETTE.brand}
                  strokeWidth={1.5}
                  strokeLinecap="round"
                  strokeLinejoin="round"
                />
              </Svg>
              <View style={styles.beside}>
                <Topic title={t(`soulmate.features.${feature}`)}>{portrait.facialFeatures[feature]}</Topic>
              </View>
            </View>
          ))}
        </ReportSection>
        <ReportCardSurface angle={164.5}>
          <View style={styles.row}>
            <Glyph of={alertCircle} size={20} color={PALETTE.brand} />
            <Text variant="footnote" style={[styles.beside, styles.note]}>
              {t('soulmate.referenceNote')}
            </Text>
          </View>
        </ReportCardSurface>
        <ReportSection title={t('soulmate.figure')} angle={143.92}>
          <Reading>{portrait.bodyDescription}</Reading>
        </ReportSection>
        <ReportSection title={t('soulmate.personalityCode')}>
          {PERSONALITY.map((topic) => (
            <Topic key={topic} title={t(`soulmate.sections.${topic}`)}>
              {portrait.personality[topic]}
            </Topic>
          ))}
        </ReportSection>
        <ReportSection title={t('soulmate.guidance')}>
          {GUIDANCE.map((topic) => (
            <Topic key={topic} title={t(`soulmate.sections.${topic}`)}>
              {portrait.guidance[topic]}
            </Topic>
          ))}
        </ReportSection>
        <ReportSection title={t('soulmate.loveOutlook')}>
          <Reading>{portrait.loveOutlook}</Reading>
        </ReportSection>
      </View>
    </View>
  );
}

/**
 * `separated` is applied from the second feature on (`index > 0`), so five features get four
 * hairlines and none above the first. `beside` lets the text take the width that the icon leaves,
 * and makes it wrap instead of running out of the row.
 */
const styles = StyleSheet.create({
  // The picture stays where it was revealed.
  result: { alignItems: 'center', gap: 20, paddingTop: 58 },
  badge: {
    position: 'absolute',
    left: 10,
    top: 12,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 11,
  },
  cards: { width: '100%', maxWidth: 440, gap: 11, paddingHorizontal: 18 },
  row: { flexDirection: 'row', gap: 12 },
  separated: { paddingTop: 12, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#E2D4F5' },
  beside: { flex: 1 },
  topic: { gap: 2 },
  subheading: { color: PALETTE.brandDeep },
  reading: { color: PALETTE.inkSoft },
  note: { color: PALETTE.inkMuted },
});
