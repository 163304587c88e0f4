interface StartupTiming {
  startTime?: number | null;
  initializeRuntimeStart?: number | null;
}

// When the script runtime started, on the clock of performance.now().
export function getRuntimeStartTime(): number | undefined {
  const timing = (performance as { rnStartupTiming?: StartupTiming }).rnStartupTiming;
  return timing?.startTime ?? timing?.initializeRuntimeStart ?? undefined;
}
