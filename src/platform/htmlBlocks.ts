/*
 * Lays out a tree of HTML nodes as blocks, one call of `stack` for each level of boxes. Within a
 * level, runs of text gather in `texts` until a block interrupts them or the children end. Inline
 * elements add to the same paragraph, while other containers become a box whose children go
 * through a `stack` of their own. Text style and link pass down from parent to child; the box's
 * own style does not.
 */
import type { TextStyle, ViewStyle } from 'react-native';

import { lookOf, splitLook, type HtmlLooks } from './htmlLooks';
import type { HtmlElement, HtmlNode } from './htmlNode';

/** A run of text in one style. */
export type HtmlText = { text: string; style: TextStyle; link?: string };

/** The blocks that are stacked vertically. */
export type HtmlBlock =
  | { kind: 'text'; texts: HtmlText[]; style: TextStyle }
  | { kind: 'box'; blocks: HtmlBlock[]; style: ViewStyle; marker?: HtmlText }
  | { kind: 'picture'; address: string; width?: number; height?: number; label?: string; link?: string }
  | { kind: 'map'; address: string }
  | { kind: 'rule' };

type Around = {
  style: TextStyle;
  link?: string;
  /** Spaces and lines stay as they are written. */
  isKept?: boolean;
  /** Gives the mark of the next entry of a list. */
  mark?: () => string;
};

/**
 * Any tag that is neither here nor handled by name in `add` becomes a box.
 */
const INLINE = 'a b code del em i ins mark s small span strike strong sub sup u'.split(' ');

/** 1, 2, 3 or a, b, c. */
const counted = (number: number, type = '') =>
  /^a$/i.test(type) && number > 0 && number <= 26
    ? String.fromCharCode(type.charCodeAt(0) + number - 1)
    : String(number);

function marks({ tag, attributes }: HtmlElement) {
  if (tag === 'ul') return () => '•';
  if (tag !== 'ol') return undefined;
  // The counter belongs to the returned function, so each list counts for itself. A start of 3
  // gives "3." and then "4.", or "c." and "d." with type a.
  let next = Number(attributes.start ?? 1);
  return () => `${counted(next++, attributes.type)}.`;
}

/**
 * Takes whole numbers only: "120" gives 120, while "50%" or a missing value leaves the size
 * undefined.
 */
const pixels = (value = '') => (/^\d+$/.test(value) ? Number(value) : undefined);

/** The end of a paragraph: its last space and break show nothing, but a break alone keeps an empty line. */
function ended(texts: HtmlText[]): HtmlText[] {
  const last = texts.at(-1);
  if (!last) return texts;
  const text = last.text.replace(/ $/, '');
  // Just one break goes: A with two breaks after it keeps the first.
  if (text === '\n') return texts.length > 1 ? texts.slice(0, -1) : [{ ...last, text: ' ' }];
  return [...texts.slice(0, -1), ...(text ? [{ ...last, text }] : [])];
}

/** Turns sanitized HTML into blocks that native views can render. */
export function htmlBlocks(nodes: HtmlNode[], looks: HtmlLooks): HtmlBlock[] {
  function stack(children: HtmlNode[], around: Around): HtmlBlock[] {
    const blocks: HtmlBlock[] = [];
    let texts: HtmlText[] = [];

    // Closes the paragraph collected so far before it adds the block, which keeps both in the
    // order of the document. Called without a block, it only saves the remaining text.
    function addBlock(block?: HtmlBlock) {
      const paragraph = around.isKept ? texts : ended(texts);
      if (paragraph.length) blocks.push({ kind: 'text', texts: paragraph, style: around.style });
      texts = [];
      if (block) blocks.push(block);
    }

    function addText(written: string, { style, link }: Around) {
      const isSpaceDone = /^$|[ \n]$/.test(texts.at(-1)?.text ?? '');
      // The class leaves out the non-breaking space, which `\s` would swallow. At the start of a
      // paragraph, or after a space or break, the leading space goes too.
      const plain = written.replace(/[ \t\r\n\f]+/g, ' ').replace(isSpaceDone ? /^ / : /^$/, '');
      const text = around.isKept ? written : plain;
      if (text) texts.push({ text, style, link });
    }

    function add(node: HtmlNode, { style, link }: Around): void {
      if (typeof node === 'string') return addText(node, { style, link });
      const { tag, attributes } = node;
      if (tag === 'br') return void texts.push({ text: '\n', style });
      if (tag === 'hr') return addBlock({ kind: 'rule' });
      if (tag === 'iframe') return addBlock({ kind: 'map', address: attributes.src });
      if (tag === 'img') {
        const { src, alt, width, height } = attributes;
        const size = { width: pixels(width), height: pixels(height) };
        return addBlock({ kind: 'picture', address: src, label: alt, link, ...size });
      }

      const look = lookOf(node, style, looks);
      const [text, box] = splitLook(look);
      const inner = { style: { ...style, ...text }, link: attributes.href ?? link };
      if (INLINE.includes(tag)) {
        // Inline elements have no box, so the background moves to the text and the rest of the box
        // style is dropped.
        const marked = box.backgroundColor ? { backgroundColor: box.backgroundColor } : undefined;
        const inside = { ...inner, style: { ...inner.style, ...marked } };
        return node.children.forEach((child) => add(child, inside));
      }
      if (tag === 'tr' && looks.isRightToLeft) box.flexDirection = 'row-reverse';
      if (attributes.colspan) box.flexGrow = Number(attributes.colspan);
      const isKept = tag === 'pre' || around.isKept;
      // `mark` is set anew for each box, so an `li` gets a marker only if the nearest box around
      // it is a list.
      addBlock({
        kind: 'box',
        style: box,
        blocks: stack(node.children, { ...inner, isKept, mark: marks(node) }),
        marker: tag === 'li' && around.mark ? { text: around.mark(), style: inner.style } : undefined,
      });
    }

    children.forEach((child) => add(child, around));
    addBlock();
    return blocks;
  }
  return stack(nodes, { style: looks.base });
}
