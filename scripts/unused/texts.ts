/*
 * Takes each key of the English table as unused, then deletes those that the app's files mention
 * in a string, a property access, a destructuring or a built key. The nodes left in `texts` give
 * the locations to report.
 */
import ts from 'typescript';

import { appFiles, checker, fileAt, pathOf, told, walk } from './project';

/** Texts that no screen can show. */
export function unusedTexts() {
  const texts = new Map<string, ts.Node>();
  walk(fileAt('src/data/strings/english.ts'), (node) => {
    if (ts.isPropertyAssignment(node)) texts.set(node.name.getText(), node);
  });
  // The first key serves as a probe: an object whose type has it is taken for a table of texts,
  // whatever its variable is called.
  const [known] = texts.keys();
  const isTable = (node: ts.Node) =>
    /strings$/i.test(node.getText()) || !!checker.getTypeAtLocation(node).getProperty(known);

  /** A key that is put together, as INFO_${grade}, can be each of the texts that its type allows. */
  function useBuilt(node: ts.TemplateExpression) {
    const type = checker.getTypeAtLocation(node);
    for (const key of type.isUnion() ? type.types : [type])
      if (key.isStringLiteral()) texts.delete(key.value);
  }

  for (const file of appFiles) {
    if (pathOf(file).startsWith('src/data/strings/')) continue;
    walk(file, (node) => {
      // A plain string equal to a key is enough to keep its text, since keys also travel as
      // values.
      if (ts.isStringLiteralLike(node)) texts.delete(node.text);
      else if (ts.isPropertyAccessExpression(node) && texts.has(node.name.text)) {
        if (isTable(node.expression)) texts.delete(node.name.text);
      } else if (ts.isBindingElement(node)) texts.delete((node.propertyName ?? node.name).getText());
      else if (ts.isTemplateExpression(node) && ts.isElementAccessExpression(node.parent)) useBuilt(node);
    });
  }
  return [...texts].map(([name, node]) => told(node, name));
}
