/*
 * Wraps a WithdrawalClient in React Query hooks and options for the withdrawal screens. Query keys
 * start with the client's queryScope, so clients with different scopes keep separate caches. The
 * read hooks return their data, or an empty default, along with the same four state fields. Adding
 * a bank account or requesting a payout then invalidates the keys it affects, and a fetched
 * history is also used to settle earlier payouts.
 */
import {
  mutationOptions,
  queryOptions,
  skipToken,
  type UseQueryResult,
  useIsMutating,
  useMutation,
  useQuery,
} from '@tanstack/react-query';
import { queryClient } from '@/core/query-client';
import { isPaidRefusal } from '@/services/paid-command';
import { payOut, settleListed, watchOtherWindows } from './payouts';
import type { OwnerId, WithdrawalBody, WithdrawalClient, WithdrawalHistoryParams } from './withdrawal-client';

const SECONDS = 1000;

export const createWithdrawalQueryKeys = (scope: readonly string[]) => ({
  home: [...scope, 'home'],
  banks: [...scope, 'banks'],
  bankAccounts: [...scope, 'bank-accounts'],
  history: [...scope, 'history'],
});

const keysOf = (client: WithdrawalClient) => createWithdrawalQueryKeys(client.queryScope);
/**
 * React Query by default renders again just for the result fields that were read, so naming these
 * four keeps renders down; spreading the whole result would subscribe to the rest.
 */
const stateOf = <Data>({ error, isFetching, isLoading, refetch }: UseQueryResult<Data>) => ({
  error,
  isFetching,
  isLoading,
  refetch,
});

/**
 * Without an owner, a client that requires one gets skipToken: the query stays idle, with home
 * null and isLoading false. Null and undefined owners share one cache entry.
 */
export function useWithdrawalHome(client: WithdrawalClient, ownerId?: OwnerId) {
  const query = useQuery({
    queryKey: [...keysOf(client).home, ownerId ?? null],
    queryFn: ownerId || !client.requiresOwnerId ? () => client.getHome(ownerId) : skipToken,
    staleTime: 15 * SECONDS,
  });
  return { home: query.data?.home ?? null, ...stateOf(query) };
}

export function useWithdrawalBanks(client: WithdrawalClient) {
  const query = useQuery({
    queryKey: keysOf(client).banks,
    queryFn: () => client.getBanks(),
    staleTime: 60 * SECONDS,
  });
  return { banks: query.data?.banks ?? [], ...stateOf(query) };
}

export function useWithdrawalBankAccounts(client: WithdrawalClient) {
  const query = useQuery({
    queryKey: keysOf(client).bankAccounts,
    queryFn: () => client.getBankAccounts(),
    staleTime: 15 * SECONDS,
  });
  return { bankAccounts: query.data?.bankAccounts ?? [], ...stateOf(query) };
}

/**
 * The defaults 1 and 20 go into the key alone, while getHistory gets params as given. {} and {
 * page: 1, pageSize: 20 } thus share an entry, which needs a client whose own defaults are the
 * same.
 */
export const historyPage = (client: WithdrawalClient, params: WithdrawalHistoryParams = {}) =>
  queryOptions({
    queryKey: [...keysOf(client).history, params.page ?? 1, params.pageSize ?? 20],
    async queryFn() {
      const history = await client.getHistory(params);
      // Runs on a fetch, not when cached rows are read. A payout found in the rows gives up its
      // key, so asking for the same amount again makes a new request.
      settleListed(client, history.page.items);
      return history;
    },
    staleTime: 10 * SECONDS,
  });

export function useWithdrawalHistory(client: WithdrawalClient, params?: WithdrawalHistoryParams) {
  const query = useQuery(historyPage(client, params));
  return { historyPage: query.data?.page ?? null, ...stateOf(query) };
}

export const bankAccountCreation = (client: WithdrawalClient) =>
  mutationOptions({
    mutationFn: (body: Parameters<WithdrawalClient['createBankAccount']>[0]) =>
      client.createBankAccount(body),
    // Returning the promise keeps the mutation pending until the active queries are refetched. The
    // home key is a prefix, so it matches the entries of all owners.
    onSuccess: () =>
      Promise.all([
        queryClient.invalidateQueries({ queryKey: keysOf(client).home }),
        queryClient.invalidateQueries({ queryKey: keysOf(client).bankAccounts }),
      ]),
  });

export function requestCreation(client: WithdrawalClient, ownerId?: OwnerId) {
  // A home query without a mounted screen is refetched too, whereas an inactive history is just
  // marked stale until its next use.
  const askAgain = () =>
    Promise.all([
      queryClient.invalidateQueries({ queryKey: keysOf(client).home, refetchType: 'all' }),
      queryClient.invalidateQueries({ queryKey: keysOf(client).history }),
    ]);
  return mutationOptions({
    mutationKey: [...client.queryScope, 'request'],
    mutationFn: (body: WithdrawalBody) => payOut(client, ownerId, body),
    onSuccess: askAgain,
    onError(error) {
      if (isPaidRefusal(error)) return;
      // The history is where the earner is sent to find out: rows from before would read as "not made".
      queryClient.removeQueries({ queryKey: keysOf(client).history, type: 'inactive' });
      // Not awaited, so the error reaches the screen without waiting for the refetch.
      void askAgain();
    },
  });
}

export const useCreateWithdrawalBankAccount = (client: WithdrawalClient) =>
  useMutation(bankAccountCreation(client));

/**
 * Has no invalidation, as a preview leaves the cached data as it is.
 */
export const useCreateWithdrawalPreview = (client: WithdrawalClient, ownerId?: OwnerId) =>
  useMutation({ mutationFn: (body: WithdrawalBody) => client.createPreview(ownerId, body) });

/** Also pending while a request from an earlier visit to the screen is on its way. */
export function useCreateWithdrawalRequest(client: WithdrawalClient, ownerId?: OwnerId) {
  const options = requestCreation(client, ownerId);
  // isPending has to follow the spread to replace the hook's own flag. The mutation key leaves out
  // ownerId, so a request for one owner also counts as pending for another in the same scope.
  return {
    ...useMutation(options),
    isPending: useIsMutating({ mutationKey: options.mutationKey }) > 0,
    watchOthers: watchOtherWindows(client),
  };
}
