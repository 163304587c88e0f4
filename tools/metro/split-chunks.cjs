// Splits the browser build into files so that a page loads its own code and no other page's.
//
// The bundler's own way puts whatever two pages share into one file, which every first visit loads: in an app of
// a hundred pages, most of the code. Here a page's chunk is its own file and the shared ones it needs, which load
// side by side. What is shared but small is copied into every chunk that needs it; a module counts once, however
// often it is defined.
const serializer = require('@expo/metro-config/build/serializer/serializeChunks');
const { precomputeChunkFilenames } = require('@expo/metro-config/build/serializer/computeChunkFilenames');
const { getBaseUrlOption } = require('@expo/metro-config/build/serializer/fork/baseJSBundle');
const { getCssSerialAssets } = require('@expo/metro-config/build/serializer/getCssDeps');
const getAssets = require('@expo/metro-config/build/transform-worker/getAssets').default;

const MIN_SHARED_CHARACTERS = 20_000;

class PageChunk extends serializer.Chunk {
  // Must be there before this file runs.
  sharedFiles = [];

  getAsyncChunkTargets(chunksByPath) {
    return new Set([...super.getAsyncChunkTargets(chunksByPath), ...this.sharedFiles]);
  }

  // An import names every file of its chunk, its own last. src/load-chunk.ts loads them.
  getComputedPathsForAsyncDependencies(chunksByPath, filenames) {
    const base = getBaseUrlOption(this.graph, this.options);
    const paths = {};
    for (const { absolutePath } of dependenciesOf(this.deps, { async: true })) {
      const chunk = chunksByPath.get(absolutePath);
      if (!chunk?.isAsync) continue;
      paths[absolutePath] = [...chunk.sharedFiles, chunk].map((file) => base + filenames.get(file)).join(' ');
    }
    return paths;
  }
}

function* dependenciesOf(modules, { async }) {
  for (const module of modules) {
    for (const dependency of module.dependencies.values()) {
      if (dependency.absolutePath && Boolean(dependency.data.data.asyncType) === async) yield dependency;
    }
  }
}

const sizeOf = (modules) =>
  modules.reduce((size, { output }) => size + output.reduce((sum, { data }) => sum + data.code.length, 0), 0);

function createChunks(entryFile, preModules, graph, options) {
  const moduleAt = (path) => graph.dependencies.get(path);

  // A module with everything that it needs to run, except what the first file brings anyway.
  function gather(module, known = new Set()) {
    const gathered = new Set([module]);
    for (const one of gathered) {
      for (const { absolutePath } of dependenciesOf([one], { async: false })) {
        const next = moduleAt(absolutePath);
        if (next && !known.has(next)) gathered.add(next);
      }
    }
    return gathered;
  }

  const entry = new PageChunk(entryFile, new Set([moduleAt(entryFile)]), graph, options, false, false, true);
  entry.deps = gather(moduleAt(entryFile));
  entry.preModules = new Set(preModules);

  // Every module that is loaded on demand gets a chunk.
  const chunks = new Map();
  const found = new Set([entry]);
  for (const chunk of found) {
    for (const { absolutePath } of dependenciesOf(chunk.deps, { async: true })) {
      const module = moduleAt(absolutePath);
      if (!module || entry.deps.has(module) || chunks.has(module)) continue;
      const target = new PageChunk(absolutePath, new Set([module]), graph, options, true);
      target.deps = gather(module, entry.deps);
      chunks.set(module, target);
      found.add(target);
    }
  }

  // Modules that the same chunks need go together. One that is loaded on demand itself stays in the chunks' own
  // files, which run last: whoever finds it defined may run it.
  const users = new Map();
  for (const chunk of chunks.values()) {
    for (const module of chunk.deps) {
      if (!chunks.has(module)) users.set(module, [...(users.get(module) ?? []), chunk]);
    }
  }
  const groups = new Map();
  for (const [module, chunksOfModule] of users) {
    const key = chunksOfModule.map((chunk) => chunk.name).join();
    groups.set(key, [...(groups.get(key) ?? []), module]);
  }
  const shared = [];
  for (const modules of groups.values()) {
    const chunksOfGroup = users.get(modules[0]);
    if (chunksOfGroup.length === 1 || sizeOf(modules) < MIN_SHARED_CHARACTERS) continue;
    const file = new PageChunk('/shared.js', new Set(modules), graph, options, true, true);
    shared.push(file);
    for (const chunk of chunksOfGroup) {
      chunk.sharedFiles.push(file);
      for (const module of modules) chunk.deps.delete(module);
    }
  }
  return { entry, pages: [...chunks.values()], shared };
}

async function serializeForBrowser(config, chunkOptions, entryFile, preModules, graph, options) {
  const { entry, pages, shared } = createChunks(entryFile, preModules, graph, options);
  const chunks = new Set([entry, ...pages, ...shared]);
  const chunksByPath = new Map(pages.map((page) => [page.name, page]));
  for (const { path } of entry.deps) chunksByPath.set(path, entry);

  const serializerConfig = config.serializer ?? {};
  const filenames = precomputeChunkFilenames({
    chunks,
    chunksByPath,
    serializerConfig,
    recomputeChunkNames: true,
  });
  const scripts = await Promise.all(
    [...chunks].map((chunk) =>
      chunk.serializeToAssetsAsync(serializerConfig, chunksByPath, filenames, chunkOptions),
    ),
  );
  const { projectRoot, processModuleFilter } = options;
  return {
    artifacts: [...scripts.flat(), ...getCssSerialAssets(graph.dependencies, { entryFile, projectRoot })],
    assets: await getAssets(graph.dependencies, {
      processModuleFilter,
      assetPlugins: config.transformer?.assetPlugins ?? [],
      platform: 'web',
      projectRoot,
      publicPath: `/assets?export_path=${getBaseUrlOption(graph, options)}assets`,
      isHosted: true,
    }),
  };
}

const serializeForPhones = serializer.graphToSerialAssetsAsync;

serializer.graphToSerialAssetsAsync = (config, chunkOptions, entryFile, preModules, graph, options) => {
  const isBrowserBuild = graph.transformOptions.platform === 'web' && !graph.transformOptions.dev;
  const serialize = isBrowserBuild ? serializeForBrowser : serializeForPhones;
  return serialize(config, chunkOptions, entryFile, preModules, graph, options);
};
