/*
 * Serves today's tasks and marks one of them as done. Both routes work the tasks out anew for the
 * person, mode and day, so an id is accepted only if today's draw contains it. A switch can make
 * the first route answer in the legacy form or refuse with 503, while completing is unaffected.
 */
import {
  fortuneTaskCompleteResponseSchema,
  fortuneTaskModeSchema,
  fortuneTasksTodayResponseSchema,
  fortuneTaskTodayQuerySchema,
  legacyFortuneTasksTodayResponseSchema,
} from '@orlavo/shared-types/fortune-task';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { businessDateOf, completions, taskServing, todaysTasks } from './tasks';

export default function fortuneTaskRoutes({ api, store, signedIn }: Sandbox) {
  api.get('/fortune-tasks/today', (c) => {
    const person = signedIn(c);
    const { mode, locale } = readQuery(c, fortuneTaskTodayQuerySchema);
    const { form } = store.get(taskServing);
    if (form === 'out-of-stock')
      throw new Refusal(503, 'FORTUNE_TASK_INVENTORY_UNAVAILABLE', 'There are no tasks.', {
        statusCode: 503,
      });
    const schema =
      form === 'legacy' ? legacyFortuneTasksTodayResponseSchema : fortuneTasksTodayResponseSchema;
    return reply(c, schema, todaysTasks(store, person, mode, locale));
  });

  api.post('/fortune-tasks/today/:id/complete', (c) => {
    const person = signedIn(c);
    const dailyTaskId = c.req.param('id');
    const [businessDate = '', modeName] = dailyTaskId.split('_');
    const mode = fortuneTaskModeSchema.safeParse(modeName).data;
    // Dates written as YYYY-MM-DD sort correctly as strings. A past day answers 410, while a
    // future one falls through to 404, because today's tasks don't contain it.
    if (mode && businessDate < businessDateOf(store))
      throw new Refusal(410, 'FORTUNE_TASK_EXPIRED', 'The day of this task is over.', { statusCode: 410 });
    const task =
      mode && todaysTasks(store, person, mode, 'en').tasks.find((each) => each.dailyTaskId === dailyTaskId);
    if (!mode || !task) throw new Refusal(404, 'FORTUNE_TASK_NOT_FOUND', 'There is no such task.');

    // Completing a task again keeps its first time. It is stored before the package is built
    // below, so that the total already includes its points.
    const completedAt = task.completedAt ?? store.clock.iso();
    store.get(completions).set(`${person.id}:${dailyTaskId}`, completedAt);
    return reply(c, fortuneTaskCompleteResponseSchema, {
      ...todaysTasks(store, person, mode, 'en'),
      ...task,
      completedAt,
    });
  });
}
