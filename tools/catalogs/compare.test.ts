import { expect, test } from 'vitest';
import { compareCatalogs } from './compare';

test('names the texts that differ in their keys or placeholders', () => {
  const english = { greeting: 'Hello, {{name}}', actions: { back: 'Back', retry: 'Retry' } };
  const chinese = { greeting: '你好，{{user}}', actions: { back: '返回', close: '关闭' } };

  const problems = (complete: boolean) =>
    compareCatalogs(english, chinese, { complete }).map((problem) => problem.split(' ')[0]);

  expect(problems(false)).toEqual(['greeting', 'actions.close']);
  expect(problems(true)).toEqual(['greeting', 'actions.close', 'actions.retry']);
});
