/*
 * Starts from the field declarations of each slice in `RootState` and strikes out those that the
 * app's files read: by property access, by destructuring or by a computed key. A read counts only
 * if it stands in another file than the declaration. What is left is reported as `slice.field`.
 */
import ts from 'typescript';

import { appFiles, checker, fileAt, told, walk } from './project';

/** Fields of the store's slices that no file but the slice's own reads. */
export function unreadFields() {
  const store = checker.getSymbolAtLocation(fileAt('src/data/store/index.ts'))!;
  const state = checker.getDeclaredTypeOfSymbol(store.exports!.get('RootState' as ts.__String)!);
  const unread = new Map<ts.Declaration, string>();
  for (const slice of state.getProperties())
    for (const field of checker.getTypeOfSymbol(slice).getProperties())
      for (const declaration of field.declarations ?? [])
        unread.set(declaration, `${slice.name}.${field.name}`);

  const namesLeft = () => new Set([...unread.values()].map((name) => name.split('.')[1]));
  let names = namesLeft();

  /** `owner` is what has the field: code that reads another record's field of that name changes nothing. */
  function read(owner: ts.Node, name: string) {
    // This cheap test by name spares a type lookup for most nodes; `names` shrinks along with
    // `unread`, so the walk gets cheaper as fields are found.
    if (!names.has(name)) return;
    for (const declaration of checker.getTypeAtLocation(owner).getProperty(name)?.declarations ?? [])
      if (declaration.getSourceFile() !== owner.getSourceFile() && unread.delete(declaration))
        names = namesLeft();
  }

  for (const file of appFiles)
    walk(file, (node) => {
      if (ts.isPropertyAccessExpression(node)) read(node.expression, node.name.text);
      else if (ts.isBindingElement(node)) read(node.parent, (node.propertyName ?? node.name).getText());
      else if (ts.isElementAccessExpression(node) && !ts.isNumericLiteral(node.argumentExpression)) {
        const key = checker.getTypeAtLocation(node.argumentExpression);
        // A generic key, as `K extends 'a' | 'b'`, is no union itself but its constraint is, so
        // both `a` and `b` count as read.
        const keys = checker.getBaseConstraintOfType(key) ?? key;
        for (const type of keys.isUnion() ? keys.types : [keys])
          if (type.isStringLiteral()) read(node.expression, type.value);
      }
    });
  return [...unread].map(([node, name]) => told(node, name));
}
