import ts from 'typescript';

import { appFiles, checker, pathOf, told, walk } from './project';

const propertiesOf = (type: ts.Type): ts.Symbol[] =>
  type.isUnion() ? type.types.flatMap(propertiesOf) : type.getProperties();

/** Where a type's properties are declared, or the one of that name. */
const declarationsOf = (type: ts.Type, name?: string) =>
  propertiesOf(type)
    .filter((property) => name === undefined || property.name === name)
    .flatMap(({ declarations = [] }) => declarations);

/** What a component takes: the first parameter of a function or class. */
const propsOf = (component: ts.Node) =>
  [checker.getTypeAtLocation(component)]
    .flatMap((type) => (type.isUnion() ? type.types : type))
    .flatMap((type) => [...type.getCallSignatures(), ...type.getConstructSignatures()])
    .flatMap(({ parameters: [props] }) => (props ? checker.getTypeOfSymbol(props) : []));

/** What the component around an element takes. */
function propsAround(element: ts.Node) {
  const isOutermost = (node: ts.Node) =>
    ts.isFunctionLike(node) && !ts.findAncestor(node.parent, ts.isFunctionLike);
  const component = ts.findAncestor(element, isOutermost);
  return component ? propsOf(component).flatMap((type) => declarationsOf(type)) : [];
}

/** The property that is handed on by `label={label}` or `label={props.label}`. */
function sourceOf({ initializer }: ts.JsxAttribute) {
  const value = initializer && ts.isJsxExpression(initializer) && initializer.expression;
  const source = value && checker.getSymbolAtLocation(value)?.declarations?.[0];
  if (!source || !ts.isBindingElement(source)) return source ? [source] : [];
  const { parent, propertyName, name } = source;
  return declarationsOf(checker.getTypeAtLocation(parent), (propertyName ?? name).getText());
}

/** Properties of components that the app never passes; tests don't count. */
export function unpassedProps() {
  const taken = new Set<ts.Declaration>();
  const passed = new Set<ts.Declaration>();
  /** A component that hands on its own property to another one of the same type doesn't fill it. */
  function pass(type: ts.Type, name: string, handedOn: ts.Declaration[] = []) {
    for (const node of declarationsOf(type, name)) if (!handedOn.includes(node)) passed.add(node);
  }

  for (const file of appFiles)
    walk(file, (node) => {
      if (!ts.isJsxOpeningLikeElement(node)) return;
      for (const type of propsOf(node.tagName)) {
        declarationsOf(type).forEach((declaration) => taken.add(declaration));
        if (ts.isJsxOpeningElement(node)) pass(type, 'children');
        for (const attribute of node.attributes.properties) {
          if (ts.isJsxAttribute(attribute)) pass(type, attribute.name.getText(), sourceOf(attribute));
          else
            for (const { name } of propertiesOf(checker.getTypeAtLocation(attribute.expression)))
              pass(type, name, propsAround(node));
        }
      }
    });
  const left = [...taken].filter(
    (node): node is ts.PropertySignature =>
      ts.isPropertySignature(node) &&
      !passed.has(node) &&
      // What `src/data` declares comes from navigation or the server.
      /^src\/(?!data\/)/.test(pathOf(node.getSourceFile())),
  );

  // Records that are spread later. Their types take long to find: only those that may fill what is left.
  const names = new Set(left.map(({ name }) => name.getText()));
  for (const file of left.length ? appFiles : [])
    walk(file, (node) => {
      if (!ts.isObjectLiteralExpression(node)) return;
      const filled = node.properties.flatMap(({ name }) => name?.getText() ?? []);
      const type = filled.some((name) => names.has(name)) && checker.getContextualType(node);
      if (type) filled.forEach((name) => pass(type, name));
    });
  return left.flatMap((node) => (passed.has(node) ? [] : told(node, node.name.getText())));
}
