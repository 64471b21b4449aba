/*
 * Inserts the HTML into the page and styles it with a generated sheet whose rules are limited to
 * this instance by a class name. Presses on links are caught on the container and handed to
 * `onLinkPress`.
 */
import { useId, type MouseEvent } from 'react';

import { cssRules } from './cssRules';
import { LINE } from './htmlLooks';
import type { HtmlViewProps } from './HtmlView';

/** The browser draws cleaned HTML by itself. */
export default function HtmlView({ html, baseStyle, tagStyles, classStyles, onLinkPress }: HtmlViewProps) {
  // `useId` may return characters such as colons, which would break the selector.
  const name = `html-${useId().replace(/\W/g, '')}`;
  const scope = `.${name}`;
  // The dot keeps a class apart from a tag of the same name when both are merged below.
  const classes = Object.fromEntries(Object.entries(classStyles).map(([key, style]) => [`.${key}`, style]));
  const rules = [
    cssRules('', { [scope]: baseStyle }),
    `${scope}{line-height:${LINE};overflow-wrap:anywhere}`,
    // Each line takes its alignment and direction from its own language.
    `${scope},${scope} :is(p,li,h1,h2,h3,div,td,th){unicode-bidi:plaintext;text-align:start}`,
    cssRules(scope, { ...tagStyles, ...classes }),
    `${scope} img{max-width:100%;height:auto;vertical-align:middle}`,
    `${scope} iframe{border:0;width:100%;height:200px}`,
    `${scope} table{display:block;max-width:100%;overflow-x:auto;border-collapse:collapse}`,
    `${scope} pre{white-space:pre-wrap}`,
  ];

  function press(event: MouseEvent) {
    // The press may land on an element inside the link, such as a picture.
    const link = (event.target as Element).closest('a');
    if (!link) return;
    event.preventDefault();
    // The address as written; `link.href` would resolve it against the page.
    const address = link.getAttribute('href');
    if (address) onLinkPress(address);
  }

  return (
    <>
      <style>{rules.join('\n')}</style>
      <div className={name} onClick={press} dangerouslySetInnerHTML={{ __html: html }} />
    </>
  );
}
