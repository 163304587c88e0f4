/*
 * Lays a page over a picture that fills it, and reports when that picture is up to whoever waits
 * for it through the context. Loading only sets a state, and an effect passes it on, provided the
 * variant that is waited for is the one shown here.
 */
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { BlurScene } from '@/platform/blur-target';
import { sharedAssets } from '../pictures/shared-assets';

export type AppBackgroundVariant = 'default' | 'shining';

interface AppBackgroundRequest {
  variant: AppBackgroundVariant;
  onReady: () => void;
}

/** Set while the launch picture waits for the first screen's background. */
export const AppBackgroundReadyContext = createContext<AppBackgroundRequest | null>(null);

const PICTURES = { default: sharedAssets.appBackground, shining: sharedAssets.appBackgroundShining };

interface AppBackgroundProps {
  children?: ReactNode;
  variant?: AppBackgroundVariant;
  // Lies over the picture, and is what blurs on this page see.
  cover?: ReactNode;
}

export function AppBackground({ children, variant = 'default', cover }: AppBackgroundProps) {
  const request = useContext(AppBackgroundReadyContext);
  // Undefined if nobody waits or another variant is meant, and then nothing is reported.
  const onReady = request?.variant === variant ? request.onReady : undefined;
  // The picture may be up before anybody waits for it.
  const [isSettled, setSettled] = useState(false);
  // A failure counts too, or a picture that can't be loaded would leave the request unanswered.
  const settle = () => setSettled(true);

  // Works in either order, picture first or request first. A new `onReady` is called as well, even
  // long after loading.
  useEffect(() => {
    if (isSettled) onReady?.();
  }, [isSettled, onReady]);

  return (
    <View style={styles.container}>
      <BlurScene
        backdrop={
          <>
            <Image
              source={PICTURES[variant]}
              resizeMode="cover"
              fadeDuration={0}
              onLoad={settle}
              onError={settle}
              style={styles.picture}
            />
            {cover}
          </>
        }
      >
        {children}
      </BlurScene>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden', backgroundColor: '#F3ECFF' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
