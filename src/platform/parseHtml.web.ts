import type { HtmlNode } from './htmlNode';

/**
 * Reads a property safely from DOM clobbering: `<form><input name="attributes"></form>` puts the input in
 * place of the form's own `attributes`.
 */
function own<Holder extends object, Name extends keyof Holder>(holder: Holder, name: Name) {
  const { get } = Object.getOwnPropertyDescriptor(holder, name)!;
  return (node: Node): Holder[Name] => get!.call(node);
}

const nodeType = own(Node.prototype, 'nodeType');
const nodeValue = own(Node.prototype, 'nodeValue');
const childNodes = own(Node.prototype, 'childNodes');
const localName = own(Element.prototype, 'localName');
const attributesOf = own(Element.prototype, 'attributes');

function toNode(node: Node): HtmlNode[] {
  if (nodeType(node) === Node.TEXT_NODE) return [nodeValue(node) ?? ''];
  if (nodeType(node) !== Node.ELEMENT_NODE) return [];
  const attributes = Object.fromEntries([...attributesOf(node)].map(({ name, value }) => [name, value]));
  return [{ tag: localName(node), attributes, children: [...childNodes(node)].flatMap(toNode) }];
}

/** The browser's own parser, on a document in which nothing runs or loads. */
export const parseHtml = (html: string): HtmlNode[] =>
  [...new DOMParser().parseFromString(html, 'text/html').body.childNodes].flatMap(toNode);
