import { createContext, type RefObject, useMemo, useState } from 'react';
import type { ViewInstance } from 'react-native';

// What a blur blurs unless it names a target of its own.
export const BlurTargetContext = createContext<RefObject<ViewInstance | null> | undefined>(undefined);

// A blur reads its target only when it mounts or gets another one, so a target is handed out once it stands.
export function useStandingTarget() {
  const [view, setView] = useState<ViewInstance | null>(null);
  const target = useMemo(() => (view ? { current: view } : undefined), [view]);
  return [target, setView] as const;
}
