/** A piece of parsed HTML: text, or an element with what it holds. Comments are left out. */
export type HtmlNode = string | HtmlElement;
export type HtmlElement = { tag: string; attributes: Record<string, string>; children: HtmlNode[] };
