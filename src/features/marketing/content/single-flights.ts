/** Work by key: whoever asks while it runs gets the same promise. */
export function singleFlights<Result>() {
  const running = new Map<string, Promise<Result>>();
  return (key: string, start: () => Promise<Result>): Promise<Result> => {
    const flight = running.get(key) ?? start().finally(() => running.delete(key));
    running.set(key, flight);
    return flight;
  };
}
