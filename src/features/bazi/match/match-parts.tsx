/*
 * Draws the pieces of the match page from a finished view model: a chart panel for one person, a
 * row of stars for one score, and a card that sets two distributions against each other. Nothing
 * is fetched or kept in state here. Texts, colours and percentages arrive ready, and only the star
 * fractions are worked out on the spot, by buildStars. Alignment rests on fixed widths and equal
 * flex columns, so sizes in the styles depend on the font sizes used above them.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { star } from '@/ui/pictures/glyphs/star';
import { starOutline } from '@/ui/pictures/glyphs/star-outline';
import { GlassCard, SectionHeading, shared, Term } from '../parts/page';
import { buildStars, type MatchViewModel } from './match-view-model';

/**
 * Both the size of a glyph and the unit for clipping it, so the two cannot drift apart.
 */
const STAR = 17;
/**
 * Each name is a field of a pillar, and the last three are also copy keys for the strip titles.
 * The order is the order on screen, from top to bottom.
 */
const STRIPS = ['label', 'bazi', 'hiddenStems', 'phase', 'naYin'] as const;

/**
 * Every strip lays its pillars out in equal columns, so a pillar stays in the same column from its
 * label down to the last strip. A cell is a list of lines: bazi has two, the stem above the
 * branch.
 */
export const ProfilePanel = ({ view, side }: { view: MatchViewModel; side: 0 | 1 }) => (
  <View style={[shared.fill, styles.panel, side === 1 && styles.second]}>
    <Term size={14} ink={PALETTE.brandDeep} weight="semiBold" numberOfLines={1}>
      {view.profiles[side].name}
    </Term>
    {STRIPS.map((strip) => (
      <View key={strip} style={styles.strip}>
        {strip !== 'label' && strip !== 'bazi' && (
          <Term size={10} style={styles.stripTitle}>
            {view.copy(strip)}
          </Term>
        )}
        <View style={[shared.row, strip === 'hiddenStems' && styles.hidden]}>
          {view.profiles[side].pillars.map((pillar) => (
            <View key={pillar.key} style={shared.fill}>
              {pillar[strip].map(({ text, color }, line) => (
                <Term
                  // biome-ignore lint/suspicious/noArrayIndexKey: a line is known by its place
                  key={line}
                  ink={color}
                  numberOfLines={1}
                  size={{ label: 11, bazi: 22, hiddenStems: 10, phase: 11, naYin: 11 }[strip]}
                  weight={strip === 'bazi' ? 'semiBold' : undefined}
                >
                  {text}
                </Term>
              ))}
            </View>
          ))}
        </View>
      </View>
    ))}
  </View>
);

/**
 * A filled star lies over an outlined one inside a box that cuts it off: lit 0.5 gives a box 8.5
 * wide. The inner view keeps the full 17, so the star is cut and not squeezed. The row is
 * announced as one image, with the score in its label.
 */
export const ScoreItem = ({ title, score, maxScore, color }: MatchViewModel['scores'][number]) => (
  <View accessible role="img" aria-label={`${title} ${score}/${maxScore}`} style={styles.score}>
    <Term size={13} style={styles.scoreTitle}>
      {title}
    </Term>
    {buildStars(score, maxScore).map(({ place, lit }) => (
      <View key={place}>
        <Glyph of={starOutline} size={STAR} color={lit ? color : '#E5DFF2'} />
        <View style={[styles.lit, { width: lit * STAR }]}>
          <View style={{ width: STAR }}>
            <Glyph of={star} size={STAR} color={color} />
          </View>
        </View>
      </View>
    ))}
  </View>
);

/**
 * The left bar grows from its right edge and the right bar from its left, so both spread outward
 * from the label between them. Rows are keyed by label, so labels within a card must differ.
 */
export const CompareCard = ({
  title,
  items,
  profiles,
}: { title: string; items: MatchViewModel['wuxingItems'] } & Pick<MatchViewModel, 'profiles'>) => (
  <GlassCard>
    <SectionHeading title={title} />
    <View style={shared.row}>
      <Term numberOfLines={1} style={[shared.fill, shared.left]}>
        {profiles[0].name}
      </Term>
      <Term numberOfLines={1} style={[shared.fill, shared.right]}>
        {profiles[1].name}
      </Term>
    </View>
    {items.map(({ label, color, left, right }) => (
      <View key={label} style={styles.compared}>
        <Term size={11} style={[styles.share, shared.left]}>{`${left.hint}${left.percent}%`}</Term>
        <Bar color={color} percent={left.percent} from="flex-end" />
        <Term size={13} style={styles.label}>
          {label}
        </Term>
        <Bar color={color} percent={right.percent} from="flex-start" />
        <Term size={11} style={[styles.share, shared.right]}>{`${right.hint}${right.percent}%`}</Term>
      </View>
    ))}
  </GlassCard>
);

const Bar = ({
  color,
  percent,
  from,
}: {
  /**
   * Must be a six-digit hex colour, because two alpha digits are appended for the track: #FF8B89
   * becomes #FF8B8926, about 15% opaque.
   */
  color: string;
  /**
   * From 0 to 100, used directly as the width within the track; 0 leaves only the pale track.
   */
  percent: number;
  from: 'flex-start' | 'flex-end';
}) => (
  <View style={[shared.fill, styles.bar, { alignItems: from, backgroundColor: `${color}26` }]}>
    <View style={[styles.bar, { width: `${percent}%`, backgroundColor: color }]} />
  </View>
);

/**
 * The minimum of 39 for hidden stems is three lines of size 10, each 13 high. Pillars with one,
 * two or three stems thus take the same height, and the strips below stay level in both panels.
 */
const styles = StyleSheet.create({
  panel: { gap: 6, paddingHorizontal: 6 },
  second: { borderLeftWidth: 1, borderColor: '#E5DFF2' },
  strip: { gap: 4 },
  stripTitle: { paddingVertical: 2, borderRadius: 8, backgroundColor: PALETTE.brandTint },
  hidden: { minHeight: 39 },
  score: { width: '50%', flexDirection: 'row', alignItems: 'center', paddingVertical: 6 },
  scoreTitle: { marginRight: 8 },
  lit: { position: 'absolute', overflow: 'hidden' },
  compared: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 10,
    borderTopWidth: 1,
    borderColor: PALETTE.brandTint,
  },
  share: { width: 54 },
  label: { width: 40 },
  bar: { height: 8, borderRadius: 4 },
});
