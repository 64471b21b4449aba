import ts from 'typescript';

import { appFiles, checker, fileAt, pathOf, told, walk } from './project';

/** Texts that no screen can show. */
export function unusedTexts() {
  const texts = new Map<string, ts.Node>();
  walk(fileAt('src/data/strings/english.ts'), (node) => {
    if (ts.isPropertyAssignment(node)) texts.set(node.name.getText(), node);
  });
  const [known] = texts.keys();
  const isTable = (node: ts.Node) =>
    /strings$/i.test(node.getText()) || !!checker.getTypeAtLocation(node).getProperty(known);

  /** A key that is put together, as INFO_${grade}. */
  function useBuilt(parts: string[]) {
    if (!/^[A-Z_]{4,}$/.test(parts.join(''))) return;
    const shape = new RegExp(`^${parts.join('.*')}$`);
    for (const name of texts.keys()) if (shape.test(name)) texts.delete(name);
  }

  for (const file of appFiles) {
    if (pathOf(file).startsWith('src/data/strings/')) continue;
    walk(file, (node) => {
      if (ts.isStringLiteralLike(node)) texts.delete(node.text);
      else if (ts.isPropertyAccessExpression(node) && texts.has(node.name.text)) {
        if (isTable(node.expression)) texts.delete(node.name.text);
      } else if (ts.isBindingElement(node)) texts.delete((node.propertyName ?? node.name).getText());
      else if (ts.isTemplateExpression(node) || ts.isTemplateLiteralTypeNode(node))
        useBuilt([node.head.text, ...node.templateSpans.map(({ literal }) => literal.text)]);
    });
  }
  return [...texts].map(([name, node]) => told(node, name));
}
