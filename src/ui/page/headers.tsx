/*
 * Draws a page's title row: a back button, a title in the middle and room for something on the
 * right. `PageHeaderRow` is the bare row, and `InsetPageHeader` wraps it with side padding and
 * keeps it clear of the status bar or notch. Neither holds state, and the back press is left to
 * the caller.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton, type BackButtonProps } from '../buttons/BackButton';
import { PALETTE } from '../look/colors';
import { Text } from '../text/Text';

export const HEADER_HORIZONTAL_PADDING = 16;
export const HEADER_TOP_OFFSET = 8;
export const HEADER_BUTTON_FRAME_SIZE = 40;

export interface PageHeaderRowProps {
  title?: ReactNode;
  /**
   * Replaces the default classes altogether, so size, weight and colour have to be given again.
   */
  titleClassName?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleNumberOfLines?: number;
  /** A site's name loses its front, for its owner stands at the end. */
  titleEllipsizeMode?: 'head' | 'tail';
  onBackPress?: BackButtonProps['onPress'];
  accessibilityLabel?: string;
  backButtonAnalytics?: BackButtonProps['analytics'];
  backButtonTestID?: string;
  backButtonIcon?: ReactNode;
  backButtonIconColor?: string;
  backButtonStyle?: StyleProp<ViewStyle>;
  // On a dark picture or page.
  onDark?: boolean;
  rightSlot?: ReactNode;
  /**
   * The slot's exact width, not a limit. Anything below the back button's 40, such as the default
   * 0, counts as 40.
   */
  rightSlotWidth?: number;
  testID?: string;
}

export function PageHeaderRow({
  title,
  titleClassName = 'text-[16px] font-semibold text-[#212121]',
  titleStyle,
  titleNumberOfLines = 1,
  titleEllipsizeMode = 'tail',
  onBackPress,
  accessibilityLabel,
  backButtonAnalytics,
  backButtonTestID,
  backButtonIcon,
  backButtonIconColor,
  backButtonStyle,
  onDark,
  rightSlot,
  rightSlotWidth = 0,
  testID,
}: PageHeaderRowProps) {
  // Both sides are equally wide, so that the title stays in the middle, until it needs the left one's spare room.
  const width = Math.max(HEADER_BUTTON_FRAME_SIZE, rightSlotWidth);
  return (
    <View style={styles.row} testID={testID}>
      <View style={[styles.side, styles.left, { maxWidth: width }]}>
        <BackButton
          onPress={onBackPress}
          accessibilityLabel={accessibilityLabel}
          analytics={backButtonAnalytics}
          testID={backButtonTestID}
          icon={backButtonIcon}
          iconColor={backButtonIconColor}
          onDark={onDark}
          style={backButtonStyle}
        />
      </View>
      <View style={styles.title}>
        <Text
          accessibilityRole="header"
          className={titleClassName}
          numberOfLines={titleNumberOfLines}
          ellipsizeMode={titleEllipsizeMode}
          style={[styles.titleText, onDark && styles.titleOnDark, titleStyle]}
        >
          {title}
        </Text>
      </View>
      <View style={[styles.side, styles.right, { width }]}>{rightSlot}</View>
    </View>
  );
}

interface InsetPageHeaderProps extends PageHeaderRowProps {
  topOffset?: number;
}

/**
 * The offset comes on top of the safe area: an inset of 47 and the default 8 make a padding of 55.
 */
export function InsetPageHeader({ topOffset = HEADER_TOP_OFFSET, ...row }: InsetPageHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.inset, { paddingTop: top + topOffset }]}>
      <PageHeaderRow {...row} />
    </View>
  );
}

/**
 * The left side starts at 40 and, with a growth of 1000 against the title's 1, takes nearly all
 * spare room until `maxWidth` stops it. With a right slot of 72 in a row of 343, a short title
 * leaves 72 on both sides and gets the 199 between them. A long title leaves no spare room, so the
 * left side stays at 40 and the title gains 32.
 */
const styles = StyleSheet.create({
  inset: { width: '100%', paddingHorizontal: HEADER_HORIZONTAL_PADDING },
  row: {
    width: '100%',
    minHeight: HEADER_BUTTON_FRAME_SIZE,
    marginBottom: 10,
    flexDirection: 'row',
    alignItems: 'center',
  },
  side: { minHeight: HEADER_BUTTON_FRAME_SIZE, justifyContent: 'center', alignItems: 'flex-start' },
  left: { flexGrow: 1000, flexBasis: HEADER_BUTTON_FRAME_SIZE },
  right: { alignItems: 'flex-end' },
  title: { flexGrow: 1, flexShrink: 1, minWidth: 0, paddingHorizontal: 10, alignItems: 'center' },
  titleText: { textAlign: 'center' },
  titleOnDark: { color: PALETTE.white },
});
