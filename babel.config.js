/** Tests run without real modules: there a lazy import is a promised `require`. */
const importByRequire = ({ template }) => {
  const promise = template.expression('Promise.resolve().then(() => require(SOURCE))');
  return {
    visitor: {
      CallExpression(call) {
        if (call.node.callee.type === 'Import') call.replaceWith(promise({ SOURCE: call.node.arguments[0] }));
      },
    },
  };
};

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: api.env('test') ? [importByRequire] : [],
});
