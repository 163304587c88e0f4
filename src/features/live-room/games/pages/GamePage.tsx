import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PanelButton } from '@/features/live-kit/panels/PanelButton';
import { PanelTitle } from '@/features/live-kit/panels/PanelTitle';
import { BottomSheet, SheetScrollView } from '@/ui/overlays/BottomSheet';

export const GAME_PAGE_SIDE = 20;
const SHARE_OF_WINDOW = 0.72;

export interface GamePageProps {
  visible: boolean;
  /** Such as `lucky-egg.records`: begins the names of its buttons. */
  name: string;
  /** What its buttons tell the analytics. */
  params?: Record<string, string>;
  title: string;
  closeText: string;
  /** Unless given, the page grows with its content. */
  height?: number;
  onClose: () => void;
  children: ReactNode;
}

/** Lies over a game's panel: how the game goes, or what was won. */
export function GamePage(props: GamePageProps) {
  const { visible, name, params = {}, title, closeText, height, onClose, children } = props;
  const { bottom } = useSafeAreaInsets();
  const window = useWindowDimensions();
  return (
    <BottomSheet onDark visible={visible} onClose={onClose}>
      <View testID={name.replace('.', '-')}>
        <PanelTitle
          action={
            <PanelButton label={closeText} analytics={{ name: `${name}.close`, params }} onPress={onClose} />
          }
        >
          {title}
        </PanelTitle>
        <SheetScrollView
          tabIndex={0}
          style={height ? { height } : { maxHeight: window.height * SHARE_OF_WINDOW }}
          contentContainerStyle={{
            flexGrow: 1,
            paddingHorizontal: GAME_PAGE_SIDE,
            paddingBottom: Math.max(40, bottom),
          }}
        >
          {children}
        </SheetScrollView>
      </View>
    </BottomSheet>
  );
}
