/*
 * Draws the sheet where a host sets how strongly their picture is whitened, smoothed and reddened,
 * or puts in its place a panel handed down through context. The usual panel follows the device's
 * levels, and its tiles pick which of the three the level control works on. Changes go straight to
 * the beauty state's setters, and the control shows what that state holds.
 */
import {
  type ComponentType,
  createContext,
  type ReactElement,
  type ReactNode,
  useContext,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type LiveTextKey, useTranslation } from '@/i18n';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { StaticImages } from '../images/static-images';
import { PanelTile, PanelTiles } from '../panels/PanelTile';
import { sayFailed } from '../toasts';
import { useBaseBeautyState } from './beauty-state';
import { LevelControl } from './LevelControl';

/**
 * Must not exceed the limit in the beauty state, whose check throws on a higher level.
 */
const HIGHEST_LEVEL = 9;

interface BeautyPanelProps {
  visible: boolean;
  liveID: string | undefined;
  onClose: () => void;
}

/** Takes the panel's place. It gets the usual one too, for as long as it can't do better. */
export type BeautyPanelExtension = ComponentType<BeautyPanelProps & { fallback: ReactElement }>;

/**
 * Null, which is also the value without a provider, means the usual panel.
 */
const ExtensionContext = createContext<BeautyPanelExtension | null>(null);

interface BeautyPanelExtensionProviderProps {
  value: BeautyPanelExtension | null | undefined;
  children: ReactNode;
}

/**
 * An undefined value becomes null, so a caller can pass an extension that it doesn't have yet.
 */
export const BeautyPanelExtensionProvider = ({ value, children }: BeautyPanelExtensionProviderProps) => (
  <ExtensionContext value={value ?? null}>{children}</ExtensionContext>
);

/** How much the host's picture is touched up. */
export function BeautyPanel(props: BeautyPanelProps) {
  const Extension = useContext(ExtensionContext);
  // Creating the element doesn't run the panel. Its hooks start only where it is rendered, so an
  // extension that leaves out its fallback doesn't pay for it.
  const usual = <DefaultBeautyPanel {...props} />;
  return Extension ? <Extension {...props} fallback={usual} /> : usual;
}

/**
 * "close" is no level: it stands for the tile that switches the other three off.
 */
type Item = 'close' | 'whitening' | 'smooth' | 'ruddy';

const ITEMS = [
  ['close', 'beauty.close', StaticImages['beauty-close']],
  ['whitening', 'beauty.whitening', StaticImages.whiteness],
  ['smooth', 'beauty.smooth', StaticImages.smooth],
  ['ruddy', 'beauty.ruddy', StaticImages['live-ruddy']],
] as const satisfies [Item, LiveTextKey, unknown][];

function DefaultBeautyPanel({ visible, liveID, onClose }: BeautyPanelProps) {
  // Followed while the sheet is away too: the levels are the device's, and come only when they change.
  const beauty = useBaseBeautyState(liveID);
  return (
    <BottomSheet onDark visible={visible} onClose={onClose} showsPage>
      <Levels beauty={beauty} />
    </BottomSheet>
  );
}

function Levels({ beauty }: { beauty: ReturnType<typeof useBaseBeautyState> }) {
  const { t } = useTranslation('liveKit');
  const { bottom } = useSafeAreaInsets();
  const levels = {
    whitening: beauty.whitenessLevel,
    ruddy: beauty.ruddyLevel,
    smooth: beauty.smoothLevel,
  };
  // The first level above 0 decides which tile is open at the start. With whitening 0, ruddy 4 and
  // smooth 6 it is ruddy; with three zeros it is "close".
  const inUse = (['whitening', 'ruddy', 'smooth'] as const).find((item) => levels[item] > 0);
  // Read only when this component mounts. Levels that the device reports later move the slider but
  // not the choice.
  const [chosen, setChosen] = useState<Item>(inUse ?? 'close');

  // Unlike in the audio panel, no wish is shown ahead of the state, so a refusal has nothing to
  // take back and just raises a toast.
  const set = {
    smooth: (smoothLevel: number) => beauty.setSmoothLevel({ smoothLevel, onError: sayFailed }),
    whitening: (whitenessLevel: number) => beauty.setWhitenessLevel({ whitenessLevel, onError: sayFailed }),
    ruddy: (ruddyLevel: number) => beauty.setRuddyLevel({ ruddyLevel, onError: sayFailed }),
  };

  function choose(item: Item) {
    // Sends 0 for each of the three levels, whatever they stand at, without waiting for the
    // answers. Picking another tile sends nothing: the levels set before stay and add up.
    if (item === 'close') for (const switchOff of Object.values(set)) void switchOff(0);
    setChosen(item);
  }

  return (
    <View style={[styles.panel, { paddingBottom: bottom + 20 }]}>
      {chosen !== 'close' && (
        <LevelControl
          label={t(`beauty.${chosen}`)}
          value={levels[chosen]}
          highest={HIGHEST_LEVEL}
          step={1}
          analytics="live_kit.beauty"
          onChange={(level) => void set[chosen](level)}
        />
      )}
      <PanelTiles>
        {ITEMS.map(([item, label, image]) => (
          <PanelTile
            key={item}
            label={t(label)}
            image={image}
            isChosen={item === chosen}
            analytics={`live_kit.beauty.${item}`}
            onPress={() => choose(item)}
          />
        ))}
      </PanelTiles>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16, paddingHorizontal: 20 },
});
