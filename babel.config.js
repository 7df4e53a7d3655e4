/** Jest runs the code as CommonJS, which knows no `import()`. */
const importByRequire = ({ template }) => {
  // A module that throws while loading rejects the promise, as with a real import(). One without
  // __esModule gets its whole export as default too.
  const build = template.expression(`
    Promise.resolve().then(() => {
      const loaded = require(SOURCE);
      return loaded && loaded.__esModule ? loaded : { ...loaded, default: loaded };
    })
  `);
  return {
    visitor: {
      // The visited node is only the word import, so the call around it is replaced.
      Import({ parentPath }) {
        parentPath.replaceWith(build({ SOURCE: parentPath.node.arguments[0] }));
      },
    },
  };
};

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: api.env('test') ? [importByRequire] : [],
});
