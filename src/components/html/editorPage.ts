/*
 * Builds the document in which a description is edited, as one string with its styles and script.
 * Toolbar commands enter through `run`, which reports the active switches itself because a command
 * need not move the selection; typing reports the HTML. The HTML passed in must come from
 * `sanitizeEdited`: it goes into the markup as it stands, and a frame is recognised only when
 * `src` is its first attribute. The list of switches is written into the script, so the page and
 * the app use the same names.
 */
import { isMapAddress } from '@/components/location/mapAddress';
import { COLORS, EDITOR_FONT_SIZES } from '@/data/constants';
import { cssRules } from '@/platform/cssRules';

import { backendStyles, editorClasses } from './backendStyles';

/** What the editor can switch on and off, by the browsers' names for it. */
const SWITCHES = [
  'bold',
  'italic',
  'underline',
  'strikeThrough',
  'insertUnorderedList',
  'insertOrderedList',
  'justifyLeft',
  'justifyCenter',
  'justifyRight',
] as const;
/**
 * Taken from the list that the script asks the browser about, so a name added there is reported
 * and typed at once.
 */
export type Switch = (typeof SWITCHES)[number];
/**
 * The names go to `execCommand` unchanged. Those with `Color` or `justify` in them write inline
 * styles; the others write elements, which is why `fontSize` ends up as a `font` tag that the size
 * rules in the page can match.
 */
export type EditorCommand = Switch | 'undo' | 'redo' | 'foreColor' | 'hiliteColor' | 'fontSize';

/**
 * Travels as JSON text, and the reader tells the two kinds apart by whether `html` is there.
 * Before the HTML is posted, `data-src` of a frame becomes `src` again, so the idle frames of the
 * editor do not reach the saved text.
 */
export type EditorMessage = { html: string } | { active: Switch[] };

/** Frames of other pages than maps stand empty: no foreign page runs beside the text. */
const withoutPages = (html: string) =>
  html.replace(/<iframe src="([^"]*)"/g, (start, address: string) =>
    isMapAddress(address) ? start : `<iframe data-src="${address}"`,
  );

/**
 * A triangle pointing right, from (14,9) over (40,24) to (14,39) in a 48 by 48 box. It sits inside
 * a double-quoted CSS `url`, so its own quotes must stay single, and its angle brackets are
 * percent-encoded for the address.
 */
const PLAY =
  "%3Csvg xmlns='http://www.w3.org/2000/svg' width='48' height='48'%3E%3Cpath d='M14 9l26 15-26 15z'/%3E%3C/svg%3E";

/**
 * The page that is edited, the same in a phone's web view and in a browser's frame.
 * It reports each change and the looks at the cursor, and offers `run` and `toggleKeyboard`.
 */
export const editorPage = (html: string, isRightToLeft: boolean, placeholder: string) => `<!doctype html>
<html dir="${isRightToLeft ? 'rtl' : 'ltr'}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1,maximum-scale=1">
<style>
  html, body { height: 100%; margin: 0 }
  #text { box-sizing: border-box; min-height: 100%; padding: 12px; outline: none; color: black;
    font: 16px/1.55 Almarai_400Regular, system-ui, sans-serif; overflow-wrap: anywhere;
    text-align: ${isRightToLeft ? 'right' : 'left'} }
  #text:is(:empty, .empty)::before { content: '${placeholder}'; color: ${COLORS.GRAY}; float: inline-start; height: 0 }
  p, li, h1, h2, h3, div { unicode-bidi: plaintext }
  ${cssRules('', backendStyles())}
  ${cssRules('', Object.fromEntries(Object.entries(editorClasses(isRightToLeft)).map(([name, style]) => [`.${name}`, style])))}
  /* Bold by weight too: that is what tells the browser that it is on, and other typefaces how to draw it. */
  b, strong { font-weight: 700; font-synthesis-weight: none }
  /* The text keeps the web site's widths, but phones would shrink a page that is wider than the screen. */
  #text * { max-width: 100% }
  img { height: auto }
  iframe[data-src] { border: 0; pointer-events: none;
    background: ${COLORS.LINE} url("data:image/svg+xml,${PLAY}") center no-repeat }
  ${EDITOR_FONT_SIZES.map(({ editorSize, pixelSize }) => `font[size="${editorSize}"] { font-size: ${pixelSize}px }`).join(' ')}
</style>
<div id="text" contenteditable="true" role="textbox" aria-multiline="true" aria-label="${placeholder}">${withoutPages(html)}</div>
<script>
  const text = document.getElementById('text');
  const post = (message) => {
    const data = JSON.stringify(message);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(data);
    else parent.postMessage(data, '*');
  };
  const changed = () => {
    text.classList.toggle('empty', !text.textContent && !text.querySelector('img, iframe, li'));
    post({ html: text.innerHTML.replace(/(<iframe[^>]*) data-src=/g, '$1 src=') });
  };
  const report = () => post({ active: ${JSON.stringify(SWITCHES)}.filter((name) => document.queryCommandState(name)) });

  document.execCommand('defaultParagraphSeparator', false, 'p');
  text.addEventListener('input', changed);
  document.addEventListener('selectionchange', report);

  function run(command, value) {
    text.focus();
    // Elements where there is one for the look, styles for the rest.
    document.execCommand('styleWithCSS', false, /Color|justify/.test(command));
    document.execCommand(command, false, value);
    report();
  }
  function toggleKeyboard() {
    if (document.activeElement === text && document.hasFocus()) text.blur();
    else text.focus();
  }
</script>
</html>`;
