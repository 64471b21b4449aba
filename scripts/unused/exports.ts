import ts from 'typescript';

import { checker, files, isTest, pathOf, told, walk } from './project';

/** Files that nobody imports, or only compiled JSX. */
const STARTS = /^(app\.config|index|src\/platform\/jsx\/(index|jsx-.*))\.ts$/;

/** Platform-specific files count as their common file: an import may resolve to either. */
const commonPath = (file: ts.SourceFile) => pathOf(file).replace(/\.(web|ios|android|native)\./, '.');

function keyOf(symbol: ts.Symbol) {
  const file = symbol.declarations?.[0]?.getSourceFile();
  return file && `${commonPath(file)} ${symbol.name}`;
}

/** Calls `take` for everything that a file imports, under each alias along the way. */
function takeImports(file: ts.SourceFile, take: (symbol: ts.Symbol) => void) {
  function follow(symbol: ts.Symbol | undefined) {
    for (let next = symbol; next;) {
      take(next);
      next = next.flags & ts.SymbolFlags.Alias ? checker.getImmediateAliasedSymbol(next) : undefined;
    }
  }
  const whole: ts.Symbol[] = [];
  const named = new Set<string>();
  walk(file, (node) => {
    if (ts.isIdentifier(node)) named.add(node.text);
    else if (ts.isImportSpecifier(node)) follow(checker.getSymbolAtLocation(node.name));
    else if (ts.isImportClause(node) && node.name) follow(checker.getSymbolAtLocation(node.name));
    else if (
      ts.isStringLiteral(node) &&
      !(ts.isImportDeclaration(node.parent) && !isNamespace(node.parent))
    ) {
      // `import('…')`, `import * as`, `typeof import('…')` and the mocks of tests.
      const module =
        /^(@\/|\.)/.test(node.text) &&
        !ts.isExportDeclaration(node.parent) &&
        checker.getSymbolAtLocation(node);
      if (module) whole.push(module);
    }
  });
  // For a module imported as a whole: the exports that this file mentions.
  for (const module of whole)
    for (const symbol of checker.getExportsOfModule(module)) if (named.has(symbol.name)) follow(symbol);
}

const isNamespace = ({ importClause }: ts.ImportDeclaration) =>
  !!importClause?.namedBindings && ts.isNamespaceImport(importClause.namedBindings);

function isUsedInside(file: ts.SourceFile, name: string) {
  let count = 0;
  walk(file, (node) => void (ts.isIdentifier(node) && node.text === name && count++));
  return count > 1;
}

/** Exports that no other file of the app, the server or the scripts needs; tests may use what its own file uses too. */
export function unusedExports() {
  const used = { byApp: new Set<string>(), byTests: new Set<string>() };
  for (const file of files) {
    const set = isTest(file) ? used.byTests : used.byApp;
    takeImports(file, (symbol) => {
      const key = keyOf(symbol);
      if (key && symbol.declarations![0].getSourceFile() !== file) set.add(key);
    });
  }
  return files.flatMap((file) => {
    const exported = checker.getSymbolAtLocation(file)?.exports;
    if (!exported || isTest(file) || STARTS.test(pathOf(file))) return [];
    return [...exported.values()].flatMap((symbol) => {
      const key = keyOf(symbol);
      if (!key || symbol.name === '__export' || used.byApp.has(key)) return [];
      const isInner = isUsedInside(file, symbol.name);
      if (isInner && used.byTests.has(key)) return [];
      return told(symbol.declarations![0], `${symbol.name}${isInner ? ' (used in its own file only)' : ''}`);
    });
  });
}
