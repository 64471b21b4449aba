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

/**
 * `import * as React` becomes the names that are used: the bundler would copy all that React exports, anew for
 * each of the many modules that write it so.
 */
const namedReact = ({ types: t }) => ({
  visitor: {
    Program(program) {
      for (const statement of program.get('body')) {
        if (!statement.isImportDeclaration() || statement.node.source.value !== 'react') continue;
        const whole = statement.get('specifiers').find((one) => one.isImportNamespaceSpecifier());
        const uses = whole && program.scope.getBinding(whole.node.local.name).referencePaths;
        const isNamed = ({ parentPath, key }) =>
          key === 'object' &&
          ((parentPath.isMemberExpression() && !parentPath.node.computed) ||
            parentPath.isJSXMemberExpression());
        if (!uses?.every(isNamed)) continue;
        const names = new Map();
        for (const { parentPath } of uses) {
          const { name } = parentPath.node.property;
          if (!names.has(name)) names.set(name, program.scope.generateUid(name));
          const local = names.get(name);
          parentPath.replaceWith(
            parentPath.isJSXMemberExpression() ? t.jsxIdentifier(local) : t.identifier(local),
          );
        }
        whole.replaceWithMultiple(
          [...names].map(([name, local]) => t.importSpecifier(t.identifier(local), t.identifier(name))),
        );
        program.scope.crawl();
      }
    },
  },
});

module.exports = (api) => {
  const isTest = api.env('test');
  return { presets: ['babel-preset-expo'], plugins: isTest ? [importByRequire] : [namedReact] };
};
