/** Lets the sandbox wait for the flow: `nextAnswer({ until: seen })`, and later `seen.give()`. */
export function cue() {
  let give = () => {};
  const given = new Promise<void>((resolve) => {
    give = resolve;
  });
  return Object.assign(given, { give });
}
