// Written beside the page by tools/set-up.mjs.
const ENGINE_FILE = '/canvaskit.wasm';

let engine: Promise<boolean> | undefined;

/** Whether pictures can be drawn by shaders. Ask before code that imports the canvas is loaded. */
export function loadDrawingEngine(): Promise<boolean> {
  engine ??= load().catch(() => {
    // Tried again by the next who asks: the network may be back.
    engine = undefined;
    return false;
  });
  return engine;
}

async function load(): Promise<boolean> {
  if (!hasGraphics()) return false;
  // Fetched here because the engine reports a failure of its own fetching as an error of the page.
  const [{ default: start }, program] = await Promise.all([
    import('canvaskit-wasm/bin/full/canvaskit'),
    fetchEngine(),
  ]);
  const address = URL.createObjectURL(program);
  globalThis.CanvasKit = await start({ locateFile: () => address });
  URL.revokeObjectURL(address);
  return true;
}

async function fetchEngine(): Promise<Blob> {
  const answer = await fetch(ENGINE_FILE);
  const type = answer.headers.get('content-type') ?? '';
  if (!answer.ok || type.startsWith('text/')) throw new Error(`${ENGINE_FILE} isn't served`);
  return new Blob([await answer.arrayBuffer()], { type: 'application/wasm' });
}

function hasGraphics(): boolean {
  const context = document.createElement('canvas').getContext('webgl2');
  context?.getExtension('WEBGL_lose_context')?.loseContext();
  return context !== null;
}
