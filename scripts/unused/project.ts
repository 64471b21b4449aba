import { relative } from 'node:path';
import ts from 'typescript';

const root = process.cwd();
const { config } = ts.readConfigFile('tsconfig.json', ts.sys.readFile);
const { options, fileNames } = ts.parseJsonConfigFileContent(config, ts.sys, root);
/** The types of the store and of components need these packages; the others would take most of the time. */
const TYPED = /^(react$|react-native$|@reduxjs|redux|react-redux|immer|reselect)/;
const host = ts.createCompilerHost(options);
host.resolveModuleNameLiterals = (literals, from, redirected, settings) =>
  literals.map(({ text }) =>
    /^(@\/|\.)/.test(text) || TYPED.test(text)
      ? ts.resolveModuleName(text, from, settings, host, undefined, redirected)
      : { resolvedModule: undefined },
  );
const program = ts.createProgram(fileNames, { ...options, types: [] }, host);

export const checker = program.getTypeChecker();
export const files = fileNames.flatMap((name) => program.getSourceFile(name) ?? []);
export const pathOf = (file: ts.SourceFile) => relative(root, file.fileName).replaceAll('\\', '/');
export const fileAt = (path: string) => files.find((file) => pathOf(file) === path)!;

/** Tests and what only they need. */
export const isTest = (file: ts.SourceFile) =>
  /\.test\.tsx?$|^(src\/testing|e2e)\/|^server\/testServer/.test(pathOf(file));
export const appFiles = files.filter((file) => /^(src\/|index\.ts)/.test(pathOf(file)) && !isTest(file));

/** Visits a node and all below it. */
export function walk(node: ts.Node, visit: (node: ts.Node) => void) {
  visit(node);
  ts.forEachChild(node, (child) => walk(child, visit));
}

/** Formats a finding as its location and name. */
export function told(node: ts.Node, name: string) {
  const file = node.getSourceFile();
  return `${pathOf(file)}:${file.getLineAndCharacterOfPosition(node.getStart()).line + 1} ${name}`;
}
