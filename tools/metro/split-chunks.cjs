// Splits the browser build into files so that a page loads its own code and no other page's.
//
// The bundler's own way puts whatever two pages share into one file, which every first visit loads: in an app of
// a hundred pages, most of the code. Here a page's chunk is its own file and the shared ones it needs, which load
// side by side. What is shared but small is copied into every chunk that needs it; a module counts once, however
// often it is defined.
//
// Its newer way ("granular", switched on by experiments.chunking in app.json) copies nothing. With SDK 58 a first visit
// then loads 491 KB in 29 files, here 424 KB in 4. The home loads 236 files, here 49, and costs the processor a third
// more.
const {
  precomputeChunkFilenames,
} = require('@expo/metro-config/build/serializer/chunking/computeChunkFilenames');
const { Chunk, collectGraphResourcesAsync } = require('@expo/metro-config/build/serializer/serializeChunks');
const { withExpoSerializers } = require('@expo/metro-config/build/serializer/withExpoSerializers');

const MIN_SHARED_CHARACTERS = 6000;
// The entry names every file, and a hash doesn't compress: twelve digits tell versions apart well enough.
const REST_OF_HASH = /(?<=-[0-9a-f]{12})[0-9a-f]{20}(?=\.js$)/;

// Everybody waits for the entry before anything shows. These come with the pages that need them.
const TOO_LARGE_FOR_ENTRY =
  /\/node_modules\/(?:@shopify|libphonenumber-js|marked|react-native-(?:gesture-handler|reanimated)|tyme4ts|zod)\//;

class PageChunk extends Chunk {
  // Must be there before this file runs.
  sharedFiles = [];

  constructor(name, entries, graph, options, ...kind) {
    super(name, entries, graph, options, writing, ...kind);
  }
}

// What a chunk loads on demand: for each import the files that it needs, the page's own last.
function importsOf({ deps }, chunksByPath) {
  const imports = new Map();
  for (const { absolutePath } of dependenciesOf(deps, { async: true })) {
    const page = chunksByPath.get(absolutePath);
    if (page?.isAsync) imports.set(absolutePath, [...page.sharedFiles, page]);
  }
  return imports;
}

const writing = {
  getAsyncChunkTargets: (chunk, chunksByPath) => new Set([...importsOf(chunk, chunksByPath).values()].flat()),

  // An import names all its files. src/start/load-chunk.ts loads them.
  getSerializationOptions(chunk, chunksByPath, filenames) {
    const paths = [...importsOf(chunk, chunksByPath)].map(([path, files]) => [
      path,
      files.map((file) => `/${filenames.get(file)}`).join(' '),
    ]);
    return { computedAsyncModulePaths: Object.fromEntries(paths) };
  },

  getStableSerializationOptions: () => ({}),
  getMetadata: () => ({}),
};

function* dependenciesOf(modules, { async }) {
  for (const module of modules) {
    for (const dependency of module.dependencies.values()) {
      if (dependency.absolutePath && Boolean(dependency.data.data.asyncType) === async) yield dependency;
    }
  }
}

const sizeOf = (modules) =>
  modules.reduce((size, { output }) => size + output.reduce((sum, { data }) => sum + data.code.length, 0), 0);

// For every chunk, the modules that are there already whenever it is asked for, whoever asks.
function findPresentModules(entry, importers, modules) {
  const places = new Map([...modules].map((module, place) => [module, place]));
  const toBits = (chunk) => {
    const bits = new Uint8Array(places.size);
    for (const module of chunk.deps) bits[places.get(module)] = 1;
    return bits;
  };
  const own = new Map([entry, ...importers.keys()].map((chunk) => [chunk, toBits(chunk)]));
  const present = new Map([[entry, new Uint8Array(places.size)]]);

  for (let hasChanged = true; hasChanged; ) {
    hasChanged = false;
    for (const [page, chunks] of importers) {
      const before = present.get(page);
      const now = before?.slice() ?? new Uint8Array(places.size).fill(1);
      for (const chunk of chunks) {
        const there = present.get(chunk);
        const loaded = own.get(chunk);
        if (there)
          for (let place = 0; place < now.length; place += 1) now[place] &= there[place] | loaded[place];
      }
      if (before && Buffer.compare(before, now) === 0) continue;
      present.set(page, now);
      hasChanged = true;
    }
  }
  return (page, module) => present.get(page)[places.get(module)] === 1;
}

function keepEntrySmall(entryFile, graph) {
  const roads = new Map([[entryFile, []]]);
  for (const [path, road] of roads) {
    if (TOO_LARGE_FOR_ENTRY.test(path))
      throw new Error(
        `Every first visit would load this. Import it later, or less:\n${road.join('\n')}\n${path}`,
      );
    const module = graph.dependencies.get(path);
    for (const { absolutePath } of module ? dependenciesOf([module], { async: false }) : []) {
      if (!roads.has(absolutePath)) roads.set(absolutePath, [...road, path]);
    }
  }
}

function createChunks(entryFile, preModules, graph, options) {
  const moduleAt = (path) => graph.dependencies.get(path);

  // A module with everything that it needs to run.
  function gather(path) {
    const gathered = new Set([moduleAt(path)]);
    for (const module of gathered) {
      for (const { absolutePath } of dependenciesOf([module], { async: false })) {
        const next = moduleAt(absolutePath);
        if (next) gathered.add(next);
      }
    }
    return gathered;
  }

  keepEntrySmall(entryFile, graph);
  const entry = new PageChunk(entryFile, new Set([moduleAt(entryFile)]), graph, options, false, false, true);
  entry.deps = gather(entryFile);
  entry.preModules = new Set(preModules);

  // Every module that is loaded on demand gets a chunk.
  const pages = new Map();
  const importers = new Map();
  const found = new Set([entry]);
  for (const chunk of found) {
    for (const { absolutePath } of dependenciesOf(chunk.deps, { async: true })) {
      const module = moduleAt(absolutePath);
      if (!module || entry.deps.has(module)) continue;
      if (!pages.has(module)) {
        const page = new PageChunk(absolutePath, new Set([module]), graph, options, true);
        page.deps = gather(absolutePath);
        pages.set(module, page);
        importers.set(page, new Set());
        found.add(page);
      }
      importers.get(pages.get(module)).add(chunk);
    }
  }

  const isPresent = findPresentModules(entry, importers, graph.dependencies.values());
  for (const page of pages.values()) {
    page.deps = new Set([...page.deps].filter((module) => !isPresent(page, module)));
  }

  // Modules that the same chunks need go together. One that is loaded on demand itself stays in the chunks' own
  // files, which run last: whoever finds it defined may run it.
  const users = new Map();
  for (const page of pages.values()) {
    for (const module of page.deps) {
      if (!pages.has(module)) users.set(module, [...(users.get(module) ?? []), page]);
    }
  }
  const groups = new Map();
  for (const [module, usersOfModule] of users) {
    const key = usersOfModule.map((page) => page.name).join();
    groups.set(key, [...(groups.get(key) ?? []), module]);
  }
  const shared = [];
  for (const modules of groups.values()) {
    const usersOfGroup = users.get(modules[0]);
    if (usersOfGroup.length === 1 || sizeOf(modules) < MIN_SHARED_CHARACTERS) continue;
    const file = new PageChunk('/shared.js', new Set(modules), graph, options, true, true);
    shared.push(file);
    for (const page of usersOfGroup) {
      page.sharedFiles.push(file);
      for (const module of modules) page.deps.delete(module);
    }
  }
  return { entry, pages: [...pages.values()], shared };
}

async function serializeForBrowser(config, entryFile, preModules, graph, options) {
  const { entry, pages, shared } = createChunks(entryFile, preModules, graph, options);
  const chunks = new Set([entry, ...pages, ...shared]);
  const chunksByPath = new Map(pages.map((page) => [page.name, page]));
  for (const { path } of entry.deps) chunksByPath.set(path, entry);

  // Files list their modules in the order of these numbers, and compress better where neighbours are alike.
  for (const path of [...graph.dependencies.keys()].sort()) options.createModuleId(path);

  const serializerConfig = config.serializer;
  const { filenamesByChunk, debugIdsByChunk } = precomputeChunkFilenames({
    chunks,
    chunksByPath,
    serializerConfig,
    recomputeChunkNames: true,
  });
  for (const [chunk, filename] of filenamesByChunk)
    filenamesByChunk.set(chunk, filename.replace(REST_OF_HASH, ''));
  const scripts = await Promise.all(
    [...chunks].map((chunk) =>
      chunk.serializeToAssetsAsync(serializerConfig, chunksByPath, filenamesByChunk, debugIdsByChunk, {
        includeSourceMaps: Boolean(options.serializerOptions.includeSourceMaps),
      }),
    ),
  );
  const { artifacts, assets } = await collectGraphResourcesAsync(config, entryFile, graph, options);
  return { artifacts: [...scripts.flat(), ...artifacts], assets };
}

const isBrowserBuild = ({ transformOptions: { platform, dev, customTransformOptions } }, options) =>
  platform === 'web' &&
  !dev &&
  (customTransformOptions?.environment ?? 'client') === 'client' &&
  options.serializerOptions?.output === 'static';

exports.splitChunks = (config) => {
  const serialize = config.serializer.customSerializer;
  // The framework hands a build to a serializer of one's own once it has dropped the unused code.
  const { customSerializer: split } = withExpoSerializers({
    serializer: { customSerializer: (...build) => serializeForBrowser(config, ...build) },
  }).serializer;

  config.serializer.customSerializer = (entryFile, preModules, graph, options) => {
    if (!isBrowserBuild(graph, options)) return serialize(entryFile, preModules, graph, options);
    const serializerOptions = { ...options.serializerOptions, output: undefined };
    return split(entryFile, preModules, graph, { ...options, serializerOptions });
  };
  return config;
};
