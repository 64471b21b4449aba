/*
 * Runs one table of HTML samples through both cleaning functions, once with the phone's parser and
 * once with the browser's, so that the two platforms have to give the same results. The parser
 * module is mocked, and each suite puts the real parser it needs behind the mock. Every sample is
 * also cleaned twice, as the output has to be stable. The editor's version is checked further
 * inside the page that it is put into.
 */
import { JSDOM } from 'jsdom';

import { API, MAP_ORIGIN } from '@/data/constants';
import { parseHtml } from '@/platform/parseHtml';

import { editorPage } from './editorPage';
import { sanitizeEdited, sanitizeHtml } from './sanitizeHtml';

// The sanitizer gets this mock whenever it asks for the parser, which lets one test run switch
// between two platforms.
jest.mock('@/platform/parseHtml', () => ({ parseHtml: jest.fn() }));

/**
 * Fetched past the mock; an ordinary import would give the mock itself.
 */
const onPhone: typeof parseHtml = jest.requireActual('@/platform/parseHtml').parseHtml;
const { window } = new JSDOM();
// Has to run before the browser's parser is required on the next lines. The tests below also use
// this `DOMParser` to read the editor's page.
Object.assign(globalThis, { DOMParser: window.DOMParser, Node: window.Node, Element: window.Element });
// Looks for the page's classes as soon as it loads.
const inBrowser: typeof parseHtml = jest.requireActual('@/platform/parseHtml.web').parseHtml;

/**
 * The one frame address in the table that is kept when a description is shown. Other rows contain
 * it in a query or a title, or only begin with its origin, and must not pass for it.
 */
const map = `${MAP_ORIGIN}/maps/embed?pb=1`;

/**
 * A string must match exactly, a pattern only in part. Some results follow from how HTML is read:
 * in `<scr<script>ipt>` the tag's name is `scr<script`, so it ends at the first `>` and
 * `ipt>alert(1)` remains as harmless text. Entities are decoded before an address is judged, so a
 * tab written as `&#9;` inside the scheme does not hide it.
 */
const texts: [html: string, expected: string | RegExp][] = [
  // What descriptions are made of stays.
  [
    '<p class="ql-align-center ql-direction-rtl">سيارة <b>نظيفة</b></p>',
    '<p class="ql-align-center ql-direction-rtl">سيارة <b>نظيفة</b></p>',
  ],
  [
    '<span style="color: rgb(1, 2, 3); font-size:18px">a</span>',
    '<span style="color:rgb(1, 2, 3);font-size:18px">a</span>',
  ],
  ['<font color="#ff0000" size="5">a</font><br>', '<span style="color:#ff0000;font-size:24px">a</span><br>'],
  ['<p align="center" style="color:red">a</p>', '<p style="text-align:center;color:red">a</p>'],
  ['1 &lt; 2 &amp; 3', '1 &lt; 2 &amp; 3'],
  // Scripts, in all their disguises.
  ['a<script>alert(1)</script>b', 'ab'],
  ['<SCRIPT SRC=//x.example/a.js></SCRIPT>a', 'a'],
  ['<scr<script>ipt>alert(1)</script>', 'ipt&gt;alert(1)'],
  ['<img src="https://a.example/b.png" onerror="alert(1)">', '<img src="https://a.example/b.png">'],
  ['<p onclick=alert(1) OnMouseOver="x()">a</p>', '<p>a</p>'],
  ['<svg><a xlink:href="javascript:x()"><text>a</text></a></svg>b', 'b'],
  ['<svg/onload=alert(1)></svg>', ''],
  ['<math><mtext><style><img src=x onerror=alert(1)></style></mtext></math>', ''],
  ['<template><img src=x onerror=alert(1)></template>', ''],
  ['<style>*{display:none}</style><link rel=stylesheet href=x><meta http-equiv=refresh>a', 'a'],
  ['<p title="--><img src=x onerror=alert(1)>">a</p>', '<p>a</p>'],
  ['<img alt="&quot; onerror=&quot;alert(1)" src="https://a.example/">', /alt="&quot; onerror=&quot;alert/],
  // Links and pictures.
  ['<a href="tel:+962790000000">a</a>', '<a href="tel:+962790000000">a</a>'],
  ['<a href="/public/x y">a</a>', `<a href="${API.UI_URL}public/x%20y">a</a>`],
  ['<a href="//evil.example/x">a</a>', '<a href="https://evil.example/x">a</a>'],
  ['<a href="tarvapp://site.example/x">a</a>', '<a href="tarvapp://site.example/x">a</a>'],
  ['<a href="javascript:alert(1)">a</a>', '<a>a</a>'],
  ['<a href=" JaVa&#9;script&colon;alert(1)">a</a>', '<a>a</a>'],
  ['<a href="&#1;javascript:alert(1)">a</a>', '<a>a</a>'],
  ['<a href="data:text/html,<script>alert(1)</script>">a</a>', '<a>a</a>'],
  ['<a href="file:///etc/passwd">a</a>', '<a>a</a>'],
  ['<img src="data:image/png;base64,AAAA">', '<img src="data:image/png;base64,AAAA">'],
  ['<img src="data:image/svg+xml;base64,AAAA">', ''],
  // Nothing may take the app's own looks or lie over it.
  ['<div class="r-position-1 css-view ql-x" id="root">a</div>', '<div class="ql-x">a</div>'],
  ['<p style="position:fixed;top:0;background:url(//x)">a</p>', '<p>a</p>'],
  ['<p style="color:expression(alert(1));color:red">a</p>', '<p style="color:red">a</p>'],
  ['<p constructor="x" __proto__="y">a</p>', '<p>a</p>'],
  ['<p style="constructor:x">a</p>', '<p>a</p>'],
  ['<form action="//x"><input name=password><button>Sign in</button>a</form>', 'a'],
  // Embeds: only the map, and of it only the address.
  [
    `<iframe src="${map}" onload="x()" srcdoc="<b>" style="width:9000px"></iframe>`,
    `<iframe src="${map}" loading="lazy"></iframe>`,
  ],
  ['<iframe src="https://video.example/1"></iframe>a', 'a'],
  [`<iframe src="https://video.example/1" alt=" src="></iframe><p title="${map}">a</p>`, '<p>a</p>'],
  [`<iframe src="https://evil.example/?${map}"></iframe>`, ''],
  [`<iframe src="${MAP_ORIGIN}.evil.example/maps/embed"></iframe>`, ''],
  ['<object data=x></object><embed src=x>a', 'a'],
];

describe.each([
  ['phone', onPhone],
  ['browser', inBrowser],
])('HTML cleaned on a %s', (_, parser) => {
  // Set before each test because both suites share the one mock; setting it while the suites are
  // being declared would leave the last parser in place for all of them.
  beforeEach(() => void jest.mocked(parseHtml).mockImplementation(parser));

  test.each(texts)('%s', (html, expected) => {
    const clean = sanitizeHtml(html);
    if (typeof expected === 'string') expect(clean).toBe(expected);
    else expect(clean).toMatch(expected);
    // A second reading finds nothing new in it.
    expect(sanitizeHtml(clean)).toBe(clean);
  });

  // The editor keeps frames that the shown text drops, so the frames are taken out of both sides
  // before the comparison and are checked on their own.
  test.each(texts)('%s in the editor', (html, expected) => {
    const frame = /<iframe[^>]*><\/iframe>/g;
    const clean = sanitizeEdited(html);
    const text = clean.replace(frame, '');
    if (typeof expected === 'string') expect(text).toBe(expected.replace(frame, ''));
    else expect(text).toMatch(expected);

    // Frames keep no more than their address and looks, and only maps load.
    for (const [kept] of clean.matchAll(frame))
      expect(kept).toMatch(/^<iframe src="https:[^"]+"( (alt|style)="[^"]*")?></);
    // Reads the finished page as a browser would, since it is the page and not the sanitizer that
    // stops foreign frames from loading.
    const page = new DOMParser().parseFromString(editorPage(clean, false, ''), 'text/html');
    // Foreign frames carry `data-src` here, which this selector does not match, so whatever it
    // finds would load and must be the map.
    for (const loaded of page.querySelectorAll('iframe[src]')) expect(loaded.getAttribute('src')).toBe(map);
    // A saved text can be opened and saved again without drifting.
    expect(sanitizeEdited(clean)).toBe(clean);
  });

  // As the web site's editor writes it.
  test.each([
    '<iframe src="https://video.example/embed/1?a=1&amp;b=2" class="ql-video" frameborder="0" allowfullscreen="true"></iframe>',
    '<iframe src="https://a.example/" sandbox=""></iframe>',
    '<p style="font-family:&quot;Times New Roman&quot;, serif;line-height:1.5;margin:0 0 1em">a</p>',
    '<img src="https://a.example/b.png" style="width:120px;float:left">',
    '<ol><li data-list="bullet">a</li></ol>',
    '<a href="https://a.example/" rel="noopener noreferrer" target="_blank">a</a>',
  ])('%s survives the editor', (html) => expect(sanitizeEdited(html)).toBe(html));
});

// Stands outside the suites, so it has to choose its parser itself. With 20000 open tags, a walk
// that followed each level could run out of stack. The pattern checks only the beginning, so the
// depth of the cut may change without breaking this test.
test('nesting without end is cut, not followed', () => {
  jest.mocked(parseHtml).mockImplementation(onPhone);
  expect(sanitizeHtml('a' + '<b>'.repeat(20000))).toMatch(/^a<b>/);
});
