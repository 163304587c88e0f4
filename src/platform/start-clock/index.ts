import { Platform } from 'react-native';

interface StartupTiming {
  startTime?: number | null;
  initializeRuntimeStart?: number | null;
}

// When the script runtime started, on the clock of performance.now(). iOS notes it on another one, which stands still
// while the phone sleeps.
export function getRuntimeStartTime(): number | undefined {
  if (Platform.OS === 'ios') return undefined;
  const timing = (performance as { rnStartupTiming?: StartupTiming }).rnStartupTiming;
  return timing?.startTime ?? timing?.initializeRuntimeStart ?? undefined;
}
