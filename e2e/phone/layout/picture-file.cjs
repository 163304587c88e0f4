/** A picture is a number, as on a phone, and that leads to its file. */
module.exports = {
  getCacheKey: (_text, file) => `picture-file ${file}`,
  process: (_text, file) => ({
    code: `globalThis.files ??= [null]; module.exports = files.push(${JSON.stringify(file)}) - 1;`,
  }),
};
