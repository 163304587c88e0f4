/*
 * Ties a mutation to the sign-in under which it was called. `mutateAsync` captures the auth
 * generation and sends it along with the variables; the generation is checked before sending and
 * again before each callback. Callers pass and receive plain variables and don't see the wrapper.
 */
import { useMutation } from '@tanstack/react-query';
import { useCallback } from 'react';
import type { AuthGeneration } from '@/services/auth/create-auth-generations';
import { captureAuthGeneration } from '@/services/auth/generation';

interface Callbacks<Data, Variables> {
  onSuccess?(data: Data, variables: Variables, generation: AuthGeneration): void;
  /**
   * Gets the generation as well, so that work started from a callback can go on checking it.
   */
  onError?(error: Error, variables: Variables, generation: AuthGeneration): void;
  onSettled?(
    data: Data | undefined,
    error: Error | null,
    variables: Variables,
    generation: AuthGeneration,
  ): void;
}

/**
 * What the underlying mutation takes as its variables.
 */
interface Call<Variables> {
  variables: Variables;
  authGeneration: AuthGeneration;
}

/**
 * Throwing makes the call reject, so the caller learns that nothing was sent.
 */
function assertCurrentAuthGeneration(generation: AuthGeneration) {
  if (!generation.isCurrent()) throw new Error('Follow operation session changed');
}

/**
 * Used for the hook's own steps and for the callbacks of a single call, so both fall silent once
 * the user has changed.
 */
function withAuthGeneration<Data, Variables>({ onSuccess, onError, onSettled }: Callbacks<Data, Variables>) {
  return {
    onSuccess(data: Data, { variables, authGeneration }: Call<Variables>) {
      if (authGeneration.isCurrent()) onSuccess?.(data, variables, authGeneration);
    },
    onError(error: Error, { variables, authGeneration }: Call<Variables>) {
      if (authGeneration.isCurrent()) onError?.(error, variables, authGeneration);
    },
    onSettled(data: Data | undefined, error: Error | null, { variables, authGeneration }: Call<Variables>) {
      if (authGeneration.isCurrent()) onSettled?.(data, error, variables, authGeneration);
    },
  };
}

/** A mutation that belongs to the sign-in under which it was called: after that it sends nothing and calls nobody back. */
export function useFencedMutation<Data, Variables>(
  send: (variables: Variables) => Promise<Data>,
  steps: Callbacks<Data, Variables>,
) {
  const { mutateAsync: run, ...state } = useMutation({
    async mutationFn({ variables, authGeneration }: Call<Variables>) {
      // Checked here because the mutation function doesn't run in the same instant as the call.
      assertCurrentAuthGeneration(authGeneration);
      return send(variables);
    },
    ...withAuthGeneration(steps),
  });

  // The generation must be captured here, at the call; captured inside the mutation function it
  // could already be the next user's.
  const mutateAsync = useCallback(
    (variables: Variables, callbacks: Callbacks<Data, Variables> = {}) =>
      run({ variables, authGeneration: captureAuthGeneration() }, withAuthGeneration(callbacks)),
    [run],
  );
  // Swallows the rejection, so failures are only heard through `onError`. Use `mutateAsync` to
  // catch them.
  const mutate = useCallback(
    (...call: Parameters<typeof mutateAsync>) => void mutateAsync(...call).catch(() => {}),
    [mutateAsync],
  );
  // The spread comes first, because `state` still holds the library's own `mutate`, which expects
  // the wrapped variables.
  return { ...state, variables: state.variables?.variables, mutate, mutateAsync };
}
