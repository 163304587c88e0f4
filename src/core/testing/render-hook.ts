import { act, createElement, type ReactElement } from 'react';
import { createRoot } from 'test-renderer';
import { onTestFinished, vi } from 'vitest';

interface ProbeProps<Input, Result> {
  useHook: (input: Input) => Result;
  input: Input;
  report: (result: Result) => void;
}

function Probe<Input, Result>({ useHook, input, report }: ProbeProps<Input, Result>) {
  report(useHook(input));
  return null;
}

/** Runs a hook for the length of a test that has fake timers. Each step answers with what the hook then gives. */
export function renderHook<Input, Result>(
  useHook: (input: Input) => Result,
  wrap = (children: ReactElement) => children,
) {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const root = createRoot();
  let result: Result;

  function report(latest: Result) {
    result = latest;
  }

  async function step(work: () => unknown) {
    await act(async () => void (await work()));
    return result;
  }

  const close = () => step(root.unmount);
  onTestFinished(async () => void (await close()));

  return {
    act: step,
    close,
    wait: (ms: number) => step(() => vi.advanceTimersByTimeAsync(ms)),
    render: (input: Input) =>
      step(() => root.render(wrap(createElement(Probe<Input, Result>, { useHook, input, report })))),
  };
}
