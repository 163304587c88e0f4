import { expect, it } from 'vitest';
import { asksForOwnChart } from './own-chart-question';

it.each([
  ['帮我看看我的八字', true],
  ['给我看一下 我的命盘', true],
  ['能分析一下明年我自己的感情和八字吗', true],
  ['不用看八字，随便聊聊', false],
  ['先别分析我的八字', false],
  ['八字是什么？', false],
  ['Can you read my birth chart?', true],
  ['LOOK AT MY BAZI', true],
  ["please don't analyze my ba zi, just chat", false],
  ['I spread my birth chart on the table', false],
])('%s', (question, isAsked) => {
  expect(asksForOwnChart(question)).toBe(isAsked);
});
