import type { HtmlNode } from './htmlNode';

function toNode(node: Node): HtmlNode[] {
  if (node.nodeType === Node.TEXT_NODE) return [node.nodeValue ?? ''];
  if (node.nodeType !== Node.ELEMENT_NODE) return [];
  const element = node as Element;
  const attributes = Object.fromEntries([...element.attributes].map(({ name, value }) => [name, value]));
  return [{ tag: element.localName, attributes, children: [...element.childNodes].flatMap(toNode) }];
}

/** The browser's own parser, on a document in which nothing runs or loads. */
export const parseHtml = (html: string): HtmlNode[] =>
  [...new DOMParser().parseFromString(html, 'text/html').body.childNodes].flatMap(toNode);
