/** How long a flow waits for one thing. Only a flow that fails spends it, so it is set for a slow, busy machine. */
export const PATIENCE_MS = 30_000;
