let loading: Promise<unknown> | undefined;

/** A failure is left to the visit itself, which loads the screen again. */
export function preloadFortuneInsightScreen(): Promise<unknown> {
  loading ??= import('./FortuneInsightScreen').catch(() => {});
  return loading;
}
