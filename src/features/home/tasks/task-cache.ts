import type {
  FortuneTaskLocale,
  FortuneTaskMode,
  FortuneTaskPackage,
} from '@orlavo/shared-types/fortune-task';
import { queryClient } from '@/core/query-client';
import { getTodayFortuneTasks } from './fortune-tasks.service';
import { isPackageExpired, localizeTaskPackage } from './task-package';

/** Whose tasks, of which school, in which language. */
export interface TaskScope {
  userId: string;
  mode: FortuneTaskMode;
  locale: FortuneTaskLocale;
}

export const FORTUNE_TASKS_QUERY_ROOT = ['fortune-tasks', 'today'] as const;

export const getFortuneTasksQueryKey = (userId: string, mode: FortuneTaskMode, locale: FortuneTaskLocale) =>
  [...FORTUNE_TASKS_QUERY_ROOT, userId, mode, locale] as const;

const keyOf = ({ userId, mode, locale }: TaskScope) => getFortuneTasksQueryKey(userId, mode, locale);
const inEveryLocale = ({ userId, mode }: TaskScope) => ({
  queryKey: [...FORTUNE_TASKS_QUERY_ROOT, userId, mode],
});

export const getHeldPackage = (scope: TaskScope) =>
  queryClient.getQueryData<FortuneTaskPackage>(keyOf(scope));

/** Changes the packages of one business day, in every language that is held. */
export function updateHeldPackages(
  scope: TaskScope,
  businessDate: string,
  update: (held: FortuneTaskPackage) => FortuneTaskPackage | undefined,
): void {
  queryClient.setQueriesData<FortuneTaskPackage>(inEveryLocale(scope), (held) =>
    held?.businessDate === businessDate ? update(held) : undefined,
  );
}

/** A package carries all languages, so another language starts from the newest that is held. */
function findSeed(scope: TaskScope): FortuneTaskPackage | undefined {
  const seed = queryClient
    .getQueryCache()
    .findAll(inEveryLocale(scope))
    .sort((a, b) => b.state.dataUpdatedAt - a.state.dataUpdatedAt)
    .map(({ state }) => state.data as FortuneTaskPackage | undefined)
    .find(
      (held) =>
        held && (held.legacyLocale ?? scope.locale) === scope.locale && !isPackageExpired(held.nextResetAt),
    );
  return localizeTaskPackage(seed, scope.locale);
}

export const fortuneTasksQuery = (scope: TaskScope) => ({
  queryKey: keyOf(scope),
  queryFn: () => getTodayFortuneTasks(scope.locale, scope.mode),
  initialData: () => findSeed(scope),
  staleTime: Number.POSITIVE_INFINITY,
  gcTime: Number.POSITIVE_INFINITY,
});

/** Always asks the server. The query cache lets everybody who asks meanwhile share the request. */
export const fetchLatestTasks = (scope: TaskScope): Promise<FortuneTaskPackage> =>
  queryClient.fetchQuery({ ...fortuneTasksQuery(scope), staleTime: 0 });

/** Asks where nothing is held or its day is over. A failure shows in the query's state. */
export function refreshTasksIfDue(scope: TaskScope): void {
  const held = getHeldPackage(scope);
  if (!held || isPackageExpired(held.nextResetAt)) fetchLatestTasks(scope).catch(() => {});
}
