import { webLoginTicketIdSchema } from '@orlavo/shared-types/web-login';
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useCountdown } from '@/core/time/countdown';
import { toDeviceClock } from '@/core/time/server-time';
import { useUserId } from '@/store/auth.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { cancelWebLoginTicket, confirmWebLoginTicket, scanWebLoginTicket } from './web-login.service';

const STEPS = {
  confirm: { send: confirmWebLoginTicket, outcome: 'confirmed' },
  cancel: { send: cancelWebLoginTicket, outcome: 'cancelled' },
} as const;

type Action = keyof typeof STEPS;

interface Result {
  /** The user and the ticket that it came of. For any other pair it doesn't count. */
  pair: string;
  outcome?: 'confirmed' | 'cancelled';
  error?: unknown;
}

const INVALID_TICKET = { code: 'WEB_LOGIN_TICKET_EXPIRED' };

/** Tells the server that the code was scanned, and takes the user's answer to it. */
export function useWebLoginTicket(ticketId: string) {
  const userId = useUserId() ?? null;
  const isValid = webLoginTicketIdSchema.safeParse(ticketId).success;
  const pair = `${userId} ${ticketId}`;
  const [latest, setLatest] = useState<Result | null>(null);
  const result = latest?.pair === pair ? latest : null;

  // The function leaves the signal alone: a request that was called off would be sent a second time.
  const scan = useQuery({
    queryKey: ['web-login-ticket', userId, ticketId],
    queryFn: () => scanWebLoginTicket(ticketId),
    enabled: isValid && userId !== null,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
    retry: false,
    refetchOnMount: false,
    refetchOnReconnect: false,
    refetchOnWindowFocus: false,
  });
  const ticket = scan.data;
  const remainingSeconds = useCountdown(ticket && toDeviceClock(ticket.expiresAt));

  const sending = useAsyncSingleFlight(async (action: Action) => {
    const { send, outcome } = STEPS[action];
    try {
      await send(ticketId);
      setLatest({ pair, outcome });
    } catch (error) {
      setLatest({ pair, error });
    }
  });

  return {
    ticket,
    isLoading: scan.isLoading,
    isSubmitting: sending.isRunning,
    error: isValid ? (result?.error ?? scan.error) : INVALID_TICKET,
    remainingSeconds,
    outcome: result?.outcome,
    submit(action: Action) {
      if (ticket && remainingSeconds > 0 && !result?.outcome) void sending.run(action);
    },
  };
}
