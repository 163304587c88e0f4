/*
 * Draws the figures of the birth tab: the board of five elements, the glyph of a trigram and the
 * bar of one god. Scores, colours, positions and heights arrive finished from the view model, and
 * only the paths are made here. On the board, ordinary views lie over a drawing of the same size,
 * so node offsets and path coordinates count from the same corner.
 */
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';
import { shared, Term } from '../parts/page';
import { type BirthViewModel, TRACK_HEIGHT } from './birth-view-model';

const BOARD_SIZE = 293;
/**
 * Tag boxes are as high as a node, so tags whose box shares its node's top are centred beside it.
 */
const NODE = 50;
// Each element feeds the next around the ring, and checks the next but one across the star.
const FEEDING =
  'M96 88Q106 77 118 71M176 71Q188 77 198 88M226 146Q224 166 214 184M167 223Q147 229 127 223M80 184Q70 166 68 146';
/**
 * The first line joins wood and earth, whose centres lie at (69, 115) and (225, 115). It runs from
 * x 99 to 195, stopping 30 from each centre and so 5 outside the circles.
 */
const CHECKING = 'M99 115H195M201 133L121 193M107 183L137 90M157 90L187 183M173 193L93 133';

/**
 * The 29 added to a node's colour is an opacity, which needs that colour as six hex digits. Tags
 * are drawn in a second pass, placed on the board itself and not inside their nodes, and therefore
 * lie over them.
 */
export const FiveElementsBoard = ({ wuxingItems, dayMasterBadge }: BirthViewModel) => (
  <View style={styles.board}>
    <Svg width={BOARD_SIZE} height={BOARD_SIZE}>
      <Path d={FEEDING} fill="none" stroke={PALETTE.brandLight} strokeWidth={2.5} strokeLinecap="round" />
      <Path d={CHECKING} fill="none" stroke={PALETTE.brandLight} strokeDasharray="3 4" />
    </Svg>
    {wuxingItems.map(({ key, label, score, color, isPrimary, position }) => (
      <View key={key} style={[styles.node, position, { borderColor: color, backgroundColor: `${color}29` }]}>
        <Term size={15} ink={color} weight="semiBold">
          {label}
        </Term>
        <Term size={11} ink={color}>
          {score}
        </Term>
        {isPrimary && (
          <View style={[styles.badge, { backgroundColor: color }]}>
            <Term size={10} ink={PALETTE.white}>
              {dayMasterBadge}
            </Term>
          </View>
        )}
      </View>
    ))}
    {wuxingItems.map(({ key, color, tags, tagsPosition }) => (
      <View key={key} style={[styles.tags, tagsPosition]}>
        {tags.map((tag) => (
          <Term key={tag} ink={color}>
            {tag}
          </Term>
        ))}
      </View>
    ))}
  </View>
);

// From the top line down; 1 is a whole line.
const TRIGRAMS: Record<string, string> = {
  乾: '111',
  兑: '011',
  离: '101',
  震: '001',
  巽: '110',
  坎: '010',
  艮: '100',
  坤: '000',
};

export function TrigramGlyph({ name }: { name: string }) {
  // The rows lie at heights 2, 7 and 12. A whole line is 14 wide, and a broken one is 6, a gap of
  // 2, and 6 again. 离 is 101 and gives "M0 2h14M0 7h6m2 0h6M0 12h14". An unknown name gives no
  // lines and an empty drawing.
  const lines = [...(TRIGRAMS[name] ?? '')].map(
    (line, row) => `M0 ${2 + 5 * row}${line === '1' ? 'h14' : 'h6m2 0h6'}`,
  );
  return (
    <Svg width={14} height={14}>
      <Path d={lines.join('')} stroke={PALETTE.brandDeep} strokeWidth={2.5} />
    </Svg>
  );
}

/**
 * The track aligns its content to the bottom, so the fill grows upwards. The view model caps its
 * height at that of the track.
 */
export const TenGodBar = ({ bar }: { bar: BirthViewModel['tenGodBars'][number] }) => (
  <View style={[shared.fill, styles.bar]}>
    <Term size={10}>{`${bar.percent}%`}</Term>
    <View style={[styles.track, { backgroundColor: bar.trackColor }]}>
      <View style={{ height: bar.fillHeight, borderRadius: 7, backgroundColor: bar.color }} />
    </View>
    <Term size={11} numberOfLines={2}>
      {bar.key}
    </Term>
  </View>
);

/**
 * The lowest nodes end at 186 + 50 = 236 of the board's 293, and the negative margin gives part of
 * the empty strip below them to the next content. The badge starts 5 above its node's lower edge
 * and hangs over it.
 */
const styles = StyleSheet.create({
  board: { width: BOARD_SIZE, height: BOARD_SIZE, alignSelf: 'center', marginBottom: -30 },
  node: {
    position: 'absolute',
    width: NODE,
    height: NODE,
    borderRadius: NODE / 2,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: { position: 'absolute', top: NODE - 5, paddingHorizontal: 7, paddingVertical: 1, borderRadius: 8 },
  tags: { position: 'absolute', height: NODE, justifyContent: 'center' },
  bar: { alignItems: 'center', gap: 6 },
  track: { width: 14, height: TRACK_HEIGHT, borderRadius: 7, justifyContent: 'flex-end' },
});
