import { parseDocument } from 'htmlparser2';

import type { HtmlNode } from './htmlNode';

type Parsed = ReturnType<typeof parseDocument>['children'][number];

// Deeper nesting has no use, and would exhaust the stack of whoever walks the tree.
const MAX_DEPTH = 100;

function toNodes(nodes: Parsed[], depth: number): HtmlNode[] {
  if (depth > MAX_DEPTH) return [];
  return nodes.flatMap((node): HtmlNode[] => {
    if ('attribs' in node)
      return [{ tag: node.name, attributes: node.attribs, children: toNodes(node.children, depth + 1) }];
    return node.type === 'text' ? [node.data] : [];
  });
}

export const parseHtml = (html: string): HtmlNode[] => toNodes(parseDocument(html).children, 0);
