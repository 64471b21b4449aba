/* global __dirname */
const path = require('node:path');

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

const isAppFile = (file) => !!file?.startsWith(path.join(__dirname, 'src', path.sep));

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: api.env('test') ? [importByRequire] : [],
  // The app's JSX passes through src/platform/jsx, which makes sure that labels are texts.
  overrides: [{ test: isAppFile, presets: [['babel-preset-expo', { jsxImportSource: '@/platform/jsx' }]] }],
});
