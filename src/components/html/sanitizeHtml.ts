/*
 * Turns HTML text into HTML text that holds just the listed elements, attributes and styles.
 * `parseHtml` gives a tree of strings and elements; `write` escapes the strings and hands the
 * elements to `element`, which calls `write` again for their children. There `modern` first
 * rewrites old markup into styles, then `attribute` tests each value and drops what it doesn't
 * know. `isEdited` is passed down with the tree and widens the lists for a text that returns to
 * the web site.
 */
import { isMapAddress } from '@/components/location/mapAddress';
import { API, EDITOR_FONT_SIZES } from '@/data/constants';
import { plainOf } from '@/data/utils/values';
import type { HtmlElement, HtmlNode } from '@/platform/htmlNode';
import { parseHtml } from '@/platform/parseHtml';

const words = (text: string) => new Set(text.split(' '));

/** Allowed elements. Any other is replaced by its content, unless it is in `removed`. */
const allowed = words(
  'a b blockquote br caption code del div em figcaption figure h1 h2 h3 h4 h5 h6 hr i img ins li ' +
    'mark ol p pre s small span strike strong sub sup table tbody td tfoot th thead tr u ul',
);

/** Elements that go together with their content. */
const removed = words(
  'applet audio base button canvas embed frame frameset head iframe input link math meta noembed noframes ' +
    'noscript object option plaintext script select style svg template textarea title video xmp',
);

const empty = words('br hr img');

const plainAttributes: Record<string, RegExp> = {
  colspan: /^\d{1,3}$/,
  dir: /^(ltr|rtl|auto)$/i,
  height: /^\d{1,4}%?$/,
  rowspan: /^\d{1,3}$/,
  start: /^\d{1,4}$/,
  type: /^[1aAiI]$/,
  width: /^\d{1,4}%?$/,
};

const color = /^(#[\da-f]{3,8}|[a-z]+|(rgb|hsl)a?\([\d\s.,%/]+\))$/i;
const plainStyles: Record<string, RegExp> = {
  color,
  'background-color': color,
  direction: /^(ltr|rtl)$/i,
  'font-size': /^([\d.]+(px|pt|em|rem|%)|(xx?-)?(small|large)|medium|xxx-large)$/i,
  'font-style': /^(normal|italic)$/i,
  'font-weight': /^(normal|bold|[1-9]00)$/i,
  'text-align': /^(left|right|center|justify|start|end)$/i,
  'text-decoration': /^[a-z\s-]+$/i,
  'text-decoration-line': /^[a-z\s-]+$/i,
};

/** The web site's looks that the app itself doesn't draw. Without other functions than colours no value loads anything. */
const siteStyle =
  /^(background|border|clear|display|float|font|height|letter|line|list|margin|max|min|padding|text|vertical|white|width|word)(-[a-z-]+)?$/i;
/**
 * Brackets pass only as part of `rgb` or `hsl`: `1px solid rgb(0,0,0)` is accepted, `url(x.png)`
 * fails at its bracket. A backslash is refused because CSS can spell a name with it.
 */
const siteValue = /^([^\\()<>{}@]|(rgb|hsl)a?\([\d\s.,%/]+\))+$/i;
const siteAttributes: Record<string, RegExp> = {
  'data-list': /^[a-z]+$/,
  frameborder: /^\d$/,
  loading: /^(eager|lazy)$/i,
  referrerpolicy: /^[a-z-]+$/i,
  rel: /^[a-z\s]+$/i,
  sandbox: /^[a-z\s-]*$/i,
  target: /^_blank$/i,
};

const linkSchemes = words('http https tel mailto sms whatsapp geo maps tarvapp');
const embeddedPicture = /^data:image\/(png|jpe?g|gif|webp);base64,[a-z\d+/=]+$/i;

/** The full address, or nothing when its scheme isn't one of `schemes`. */
function address(value: string, schemes: Set<string>) {
  // Tabs and line breaks go first, since URL parsers ignore them: a tab between the two slashes of
  // `//host` would otherwise make it look like a path.
  const link = value
    .replace(/[\t\r\n]/g, '')
    .trim()
    .replace(/ /g, '%20');
  if (!link || link.startsWith('#')) return undefined;
  // The scheme is what stands before the first colon, unless `/`, `?` or `#` comes earlier:
  // `cars/a:b` has none and counts as a path of the web site. `JavaScript:x` gives `javascript`,
  // which isn't in the set, so the result is undefined.
  const scheme = /^([^/?#]*?):/.exec(link)?.[1].toLowerCase();
  if (scheme !== undefined) return schemes.has(scheme) ? link : undefined;
  if (/^[/\\]{2}/.test(link)) return `https://${link.slice(2)}`;
  return API.UI_URL + link.replace(/^[/\\]+/, '');
}

const pictureSchemes = words('http https');
/**
 * Relative addresses, which `address` would complete, are refused here: a frame must name its host
 * itself.
 */
const frame = (value: string) =>
  /^(https:)?\/\//i.test(value.trim()) ? address(value, words('https')) : undefined;
const picture = (value: string) =>
  embeddedPicture.test(value.trim()) ? value.trim() : address(value, pictureSchemes);

/**
 * An edited text gets a second chance: `font-size:2vw` fails the plain pattern but passes the
 * wider pair. `Object.hasOwn` keeps inherited names such as `constructor` out of the lookup.
 */
const isStyle = (name: string, text: string, isEdited: boolean) =>
  (Object.hasOwn(plainStyles, name) && plainStyles[name].test(text)) ||
  (isEdited && siteStyle.test(name) && siteValue.test(text));

/**
 * An entry must split into exactly a name and a value, so one with a second colon is dropped.
 * `COLOR: Red; position:fixed` gives `color:Red`. When nothing passes, the result is empty and
 * `element` leaves the attribute out.
 */
function styles(value: string, isEdited: boolean) {
  return value
    .split(';')
    .map((entry) => entry.split(':').map((part) => part.trim()))
    .filter(([name, text, ...more]) => !more.length && text && isStyle(name.toLowerCase(), text, isEdited))
    .map(([name, text]) => `${name.toLowerCase()}:${text}`)
    .join(';');
}

/**
 * Undefined or an empty string leaves the attribute out, apart from an empty `sandbox`. The `src`
 * of a frame gets undefined because `element` checks and writes it itself.
 */
function attribute(tag: string, name: string, value: string, isEdited: boolean): string | undefined {
  if (name === 'href') return tag === 'a' ? address(value, linkSchemes) : undefined;
  if (name === 'src') return tag === 'img' ? picture(value) : undefined;
  if (name === 'allowfullscreen') return tag === 'iframe' ? 'true' : undefined;
  if (name === 'alt') return value;
  if (name === 'style') return styles(value, isEdited);
  // The text editor of the web site marks directions, sizes and indents by classes; others could catch the app's own.
  if (name === 'class')
    return value
      .split(/\s+/)
      .filter((part) => /^ql-[\w-]+$/.test(part))
      .join(' ');
  const known = isEdited ? { ...plainAttributes, ...siteAttributes } : plainAttributes;
  return Object.hasOwn(known, name) && known[name].test(value) ? value : undefined;
}

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
const escape = (text: string) => text.replace(/[&<>"]/g, (character) => entities[character]);

/** Old ways to write a style, which not every renderer knows. */
function modern({ tag, attributes, children }: HtmlElement): HtmlElement {
  const size = EDITOR_FONT_SIZES.find((entry) => String(entry.editorSize) === attributes.size);
  const old = [
    tag === 'center' && 'text-align:center',
    attributes.align && `text-align:${attributes.align}`,
    tag === 'font' && attributes.color && `color:${attributes.color}`,
    tag === 'font' && size && `font-size:${size.pixelSize}px`,
  ].filter(Boolean);
  if (!old.length && tag !== 'font') return { tag, attributes, children };
  // The old styles come first, so the element's own `style` wins where both set a property. The
  // values are still raw here; `styles` tests them afterwards like any other.
  return {
    tag: tag === 'font' ? 'span' : tag === 'center' ? 'div' : tag,
    attributes: { ...attributes, style: [...old, attributes.style].filter(Boolean).join(';') },
    children,
  };
}

function element(source: HtmlElement, isEdited: boolean): string {
  const { tag, attributes, children } = modern(source);
  const kept = Object.entries(attributes)
    .map(([name, value]) => [name, attribute(tag, name, value, isEdited)])
    // An empty one forbids everything.
    .filter(([name, value]) => value || (name === 'sandbox' && value === ''))
    .map(([name, value]) => ` ${name}="${escape(value!)}"`)
    .join('');
  // Both frame cases must come before the check of `removed`, which lists `iframe` and would drop
  // them. An edited frame keeps its accepted attributes, but vanishes without an accepted address.
  if (tag === 'iframe' && isEdited) {
    const src = frame(attributes.src ?? '');
    return src ? `<iframe src="${escape(src)}"${kept}></iframe>` : '';
  }
  if (tag === 'iframe') {
    const map = attributes.src?.trim().replaceAll("'", '%27') ?? '';
    return isMapAddress(map) ? `<iframe src="${escape(map)}" loading="lazy"></iframe>` : '';
  }
  if (removed.has(tag)) return '';
  if (!allowed.has(tag)) return write(children, isEdited);
  if (empty.has(tag)) return tag === 'img' && !kept.includes(' src=') ? '' : `<${tag}${kept}>`;
  return `<${tag}${kept}>${write(children, isEdited)}</${tag}>`;
}

const write = (nodes: HtmlNode[], isEdited: boolean): string =>
  nodes.map((node) => (typeof node === 'string' ? escape(node) : element(node, isEdited))).join('');

/** HTML from outside, reduced to what descriptions need: nothing in it runs, loads a foreign page or covers the app. */
export const sanitizeHtml = (html: string) => write(parseHtml(String(plainOf(html) ?? '')), false);

/** The same for a text that goes back to the web site: its videos and looks stay. */
export const sanitizeEdited = (html: string) => write(parseHtml(String(plainOf(html) ?? '')), true);
