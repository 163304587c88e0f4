// The schema library finds its settings here, whenever it comes. Most schemas read a handful of answers: to compile
// them first would cost more than it saves.
Object.assign(globalThis, { __zod_globalConfig: { jitless: true } });
