import { newShortId } from '@/platform/ids';

export interface AuthFlow {
  id: string;
  provider: string;
}

// Ties the requests of one sign-in attempt together.
let openFlow: { id: string; provider: string | null } | null = null;

export function startAuthFlow(provider: string): AuthFlow {
  const flow = { id: newShortId(), provider };
  openFlow = flow;
  return flow;
}

export const ensureAuthFlow = (provider: string): AuthFlow =>
  openFlow?.provider === provider ? { id: openFlow.id, provider } : startAuthFlow(provider);

export const getCurrentAuthFlowId = (): string | null => openFlow?.id ?? null;

// The flow goes on under this id, but no provider can join it.
export function bindPendingAuthFlow(id: string): void {
  openFlow = { id, provider: null };
}

export function finishAuthFlow(): void {
  openFlow = null;
}
