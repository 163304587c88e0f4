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
  // Fetched here because the engine's own way reports a failure as an error of the page.
  const [{ default: start }, program] = await Promise.all([
    import('canvaskit-wasm/bin/full/canvaskit'),
    WebAssembly.compileStreaming(fetch(ENGINE_FILE)),
  ]);
  globalThis.CanvasKit = await start({
    instantiateWasm(imports, onReady) {
      void WebAssembly.instantiate(program, imports).then(onReady);
      return {};
    },
  });
  return true;
}

function hasGraphics(): boolean {
  const context = document.createElement('canvas').getContext('webgl2');
  context?.getExtension('WEBGL_lose_context')?.loseContext();
  return context !== null;
}
