/*
 * Shows an address or the app's own HTML in an iframe and offers the same handle as on phones. For
 * an address, a separate request runs beside the frame to find failures, while the frame itself
 * reports the end of loading. Raising `visit` restarts both, and texts from the frame arrive
 * through a listener on the window.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

import type { WebPageProps } from './WebPage';

/** Gives the app's own embedded pages its font. */
function lendTypeface(page: Document) {
  // Rules of other kinds become empty lists, which `flatMap` drops.
  const faces = [...document.styleSheets].flatMap((sheet) =>
    [...sheet.cssRules].flatMap((rule) => (rule instanceof CSSFontFaceRule ? rule.cssText : [])),
  );
  page.head.append(Object.assign(page.createElement('style'), { textContent: faces.join('\n') }));
}

export default function WebPage({ ref, source, title, style, ...props }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [visit, setVisit] = useState(0);
  const onMessage = useEffectEvent((data: string) => props.onMessage?.(data));
  const onLoadStart = useEffectEvent(() => props.onLoadStart?.());
  const onError = useEffectEvent(() => props.onError?.());
  const address = 'uri' in source ? source.uri : undefined;

  useEffect(() => {
    const listen = (event: MessageEvent) => {
      // The window also receives messages from other sources, and ones that aren't text.
      if (event.source !== frame.current?.contentWindow || typeof event.data !== 'string') return;
      onMessage(event.data);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  // An iframe fires "load" even when its server is unreachable: only a request of our own detects that.
  useEffect(() => {
    if (!address) return;
    const request = new AbortController();
    onLoadStart();
    fetch(address, { mode: 'no-cors', signal: request.signal })
      .then((answer) => {
        // An answer from another origin is opaque, and its `ok` is false even on success. So a
        // status such as 404 counts only where it can be read.
        if (answer.type !== 'opaque' && !answer.ok) onError();
      })
      .catch(() => {
        // The cleanup's abort rejects the request too, which is no failure of the page.
        if (!request.signal.aborted) onError();
      });
    return () => request.abort();
  }, [address, visit]);

  useImperativeHandle(ref, () => ({
    measure: () => {
      // Pages of other origins send their height themselves.
      const height = frame.current?.contentDocument?.body?.scrollHeight;
      if (height) props.onMessage?.(JSON.stringify({ height }));
    },
    call: (name, ...args) => {
      const page = frame.current?.contentWindow as unknown as Record<string, (...values: unknown[]) => void>;
      page?.[name]?.(...args);
    },
    // The new count is the iframe's key, so React replaces the element, and the effect above asks
    // for the address again.
    reload: () => setVisit((count) => count + 1),
  }));

  return (
    <iframe
      key={visit}
      ref={frame}
      title={title}
      src={address}
      srcDoc={'html' in source ? source.html : undefined}
      onLoad={() => {
        if (!address && frame.current?.contentDocument) lendTypeface(frame.current.contentDocument);
        props.onLoadEnd?.();
      }}
      style={{ border: 0, width: '100%', height: '100%', ...(StyleSheet.flatten(style) as CSSProperties) }}
    />
  );
}
