/*
 * Calls engine methods by name and turns a negative answer into an error that names the call and
 * its code.
 */
import type { RtcEngine } from '@/platform/rtc-engine/types';

/**
 * Methods that don't return a number become `never` and so drop out of the union of names.
 */
type NumericCall = {
  [Name in keyof RtcEngine]: RtcEngine[Name] extends (...details: never[]) => number ? Name : never;
}[keyof RtcEngine];

type Details<Name extends NumericCall> = Parameters<RtcEngine[Name]>;

export type EngineCall = ReturnType<typeof checkedCalls>;

export function assertEngineCall(prefix: string, name: NumericCall, result: number): void {
  // Zero and positive answers pass.
  if (result < 0) throw new Error(`${prefix} ${name} failed with code ${result}`);
}

/** `call('joinChannel', …)` throws where the engine answers with a failure. */
export const checkedCalls =
  (engine: RtcEngine, prefix: string) =>
  <Name extends NumericCall>(name: Name, ...details: Details<Name>): void => {
    const operation = engine[name] as (...details: Details<Name>) => number;
    assertEngineCall(prefix, name, operation(...details));
  };
