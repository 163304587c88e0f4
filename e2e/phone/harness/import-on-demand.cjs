/** Jest has no import(). Each becomes a require that `on-demand.ts` knows of as soon as its file is loaded. */
module.exports = ({ template }) => ({
  visitor: {
    Program(program, { filename }) {
      if (filename.includes('node_modules')) return;
      program.traverse({
        CallExpression(call) {
          if (!call.get('callee').isImport()) return;
          const load = program.scope.generateUidIdentifier('load');
          const [path] = call.node.arguments;
          program.unshiftContainer('body', template.ast`var ${load} = onDemand(() => require(${path}))`);
          call.replaceWith(template.expression.ast`${load.name}()`);
        },
      });
    },
  },
});
