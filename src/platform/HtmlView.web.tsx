import { useId, type MouseEvent } from 'react';
import type { TextStyle } from 'react-native';

import type { HtmlViewProps } from './HtmlView';

const css = (style: TextStyle) =>
  Object.entries(style)
    .map(([name, value]) => {
      const property =
        name === 'writingDirection' ? 'direction' : name.replace(/[A-Z]/g, '-$&').toLowerCase();
      return `${property}:${typeof value === 'number' && name !== 'fontWeight' ? `${value}px` : value}`;
    })
    .join(';');

/** The browser draws cleaned HTML by itself. */
export default function HtmlView({ html, baseStyle, tagStyles, classStyles, onLinkPress }: HtmlViewProps) {
  const name = `html-${useId().replace(/\W/g, '')}`;
  const rules = [
    `.${name}{${css(baseStyle)};line-height:1.55;overflow-wrap:anywhere}`,
    // Each paragraph orders its words by its own language.
    `.${name} :is(p,li,h1,h2,h3,div,td,th){unicode-bidi:plaintext}`,
    ...Object.entries(tagStyles).map(([tag, style]) => `.${name} ${tag}{${css(style)}}`),
    ...Object.entries(classStyles).map(([part, style]) => `.${name} .${part}{${css(style)}}`),
    `.${name} img{max-width:100%;height:auto;vertical-align:middle}`,
    `.${name} iframe{border:0;width:100%;height:200px}`,
    `.${name} table{display:block;max-width:100%;overflow-x:auto;border-collapse:collapse}`,
    `.${name} pre{white-space:pre-wrap}`,
  ];

  function press(event: MouseEvent) {
    const link = (event.target as Element).closest('a');
    if (!link) return;
    event.preventDefault();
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
