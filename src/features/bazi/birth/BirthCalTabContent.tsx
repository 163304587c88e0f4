/*
 * Lays out the birth tab from a single view model, from the headline through the pattern, the
 * constitution, the ten gods and the notice down to the expandable readings. The view model has
 * already put loading texts and fallbacks in place of missing data, so the markup places what it
 * gets and leaves out only a missing summary or trigram. The figures take their geometry from the
 * same model, and both tag banners share one small component.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { ExpandableText } from '../parts/ExpandableText';
import { GlassCard, renderChevron, SectionHeading, shared, TabPage, Term } from '../parts/page';
import { chineseT } from '../terms/chinese';
import { colorForElementToken } from '../terms/elements';
import { type BirthInputs, buildBirthViewModel } from './birth-view-model';
import { FiveElementsBoard, TenGodBar, TrigramGlyph } from './figures';

export function BirthCalTabContent(inputs: BirthInputs) {
  const { t: uiT } = useTranslation('bazi');
  // Two translators go in. Headings, facts and the notice's fallback use t, which is the Chinese
  // one here, while the pattern's copy, the readings' titles and fallbacks and the toggle labels
  // use uiT, from the translation hook.
  const view = buildBirthViewModel({ ...inputs, t: chineseT, uiT });
  // The small facts are keyed by their translated titles, so the three titles must differ. The
  // readings are keyed by fixed names, which also end up in the test ids, as in
  // bazi-reading-marriage. A summary may be an empty string, hence the explicit null: React Native
  // doesn't take bare strings outside a Text. A trigram's name is either one character or
  // undefined, so a plain && is enough there.
  return (
    <TabPage testID="birth-cal-tab-content">
      <Term size={20} ink={PALETTE.brandDeep} weight="semiBold">
        {view.title}
      </Term>
      <Term>{view.subtitle}</Term>
      <GlassCard>
        <SectionHeading title={view.patternTitle} />
        <Text weight="semiBold" style={styles.summary}>
          {view.patternSummary}
        </Text>
        <Text style={shared.prose}>{view.patternDetail}</Text>
      </GlassCard>
      <GlassCard>
        <SectionHeading title={view.constitutionTitle} />
        <FiveElementsBoard {...view} />
        <View style={shared.row}>
          <ConstitutionBanner title={chineseT('birth.favorableLabel')} tags={view.likes} />
          <ConstitutionBanner title={chineseT('birth.unfavorableLabel')} tags={view.dislikes} />
        </View>
        <Term size={13} style={styles.detail}>
          {view.constitutionDetail}
        </Term>
        <View style={shared.row}>
          {view.smallFacts.map(({ title, summary, detail, guaName }) => (
            <View key={title} style={[shared.fill, styles.column]}>
              <Term numberOfLines={1}>{title}</Term>
              <View style={[shared.line, styles.column]}>
                <Term size={15} ink={PALETTE.brandDeep} weight="semiBold" numberOfLines={2}>
                  {summary}
                </Term>
                {guaName && <TrigramGlyph name={guaName} />}
              </View>
              <Term size={11} numberOfLines={2}>
                {detail}
              </Term>
            </View>
          ))}
        </View>
      </GlassCard>
      <GlassCard>
        <SectionHeading title={view.tenGodsTitle} />
        <View style={shared.row}>
          {view.tenGodBars.map((bar) => (
            <TenGodBar key={bar.key} bar={bar} />
          ))}
        </View>
      </GlassCard>
      <GlassCard>
        <Term>{view.notice}</Term>
      </GlassCard>
      {view.analysisCards.map(({ key, title, summary, detail }) => (
        <GlassCard key={key}>
          <SectionHeading title={title} />
          {summary ? (
            <Text weight="semiBold" style={styles.summary}>
              {summary}
            </Text>
          ) : null}
          <ExpandableText
            text={detail}
            expandLabel={view.expandLabel}
            collapseLabel={view.collapseLabel}
            renderToggleIcon={renderChevron}
            testID={`bazi-reading-${key}`}
          />
        </GlassCard>
      ))}
    </TabPage>
  );
}

/**
 * Each tag takes its colour from its own text. A loading or empty text arrives as an ordinary tag
 * too, so it is drawn in the same brackets.
 */
const ConstitutionBanner = ({ title, tags }: { title: string; tags: string[] }) => (
  <View style={[shared.fill, styles.column]}>
    <View style={[shared.line, styles.column]}>
      <View style={styles.rule} />
      <Term size={14} weight="semiBold">
        {title}
      </Term>
      <View style={styles.rule} />
    </View>
    <View style={styles.tags}>
      {tags.map((tag) => (
        <Term key={tag} size={13} ink={colorForElementToken(tag)}>{`【${tag}】`}</Term>
      ))}
    </View>
  </View>
);

/**
 * The rule is a box 4 high with borders only above and below, which gives the double line on
 * either side of a banner's title.
 */
const styles = StyleSheet.create({
  summary: { fontSize: 15, lineHeight: 22, color: PALETTE.brand },
  column: { alignItems: 'center', gap: 5 },
  detail: { paddingTop: 10, lineHeight: 20, borderTopWidth: 1, borderColor: PALETTE.brandTint },
  rule: { width: 30, height: 4, borderTopWidth: 1, borderBottomWidth: 1, borderColor: PALETTE.brandLight },
  tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
