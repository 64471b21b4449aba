import { useImperativeHandle, useRef, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

import { openUrl } from './openUrl';
import { APP_SCHEMES, isForOtherApp } from './urlSchemes';

export type WebPageHandle = {
  /** Makes the page report its height as {"height": n}. */
  measure: () => void;
  /** Calls a function that a page of the app's own declares. */
  call: (name: string, ...args: (string | undefined)[]) => void;
  reload: () => void;
};

export type WebPageProps = {
  ref?: Ref<WebPageHandle>;
  source: { uri: string } | { html: string };
  /** What screen readers call the page. */
  title: string;
  /** Not called again once the address has loaded. */
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  onError?: () => void;
  /** A text that the page itself sent. */
  onMessage?: (text: string) => void;
  /** Intercepts tapped links; never called in browsers. */
  onLinkPress?: (address: string) => void;
  style?: StyleProp<ViewStyle>;
};

// The library opens all other addresses itself, but only after `canOpenURL`, which Android 11 and newer deny.
const HANDLED_HERE = ['http://*', 'https://*', ...APP_SCHEMES.map((scheme) => `${scheme}:*`)];

/** A page of the web inside the app. */
export default function WebPage({ ref, source, title, ...props }: WebPageProps) {
  const view = useRef<WebView>(null);
  const address = 'uri' in source ? source.uri : source.html;
  const loaded = useRef<string>(undefined);
  useImperativeHandle(ref, () => ({
    measure: () =>
      view.current?.injectJavaScript(
        'window.ReactNativeWebView.postMessage(JSON.stringify({height:document.body.scrollHeight}));true;',
      ),
    call: (name, ...args) =>
      view.current?.injectJavaScript(
        `window.${name}(${args.map((value) => JSON.stringify(value)).join()});true;`,
      ),
    reload: () => view.current?.reload(),
  }));
  return (
    <WebView
      ref={view}
      source={source}
      originWhitelist={'html' in source ? ['*'] : HANDLED_HERE}
      accessibilityLabel={title}
      javaScriptEnabled
      domStorageEnabled
      cacheEnabled={false}
      bounces={false}
      overScrollMode="never"
      nestedScrollEnabled={false}
      contentMode="recommended"
      hideKeyboardAccessoryView
      keyboardDisplayRequiresUserAction={false}
      onLoadStart={() => {
        // A page that changes its address by script reports a start without an end.
        if (loaded.current !== address) props.onLoadStart?.();
      }}
      onLoad={() => void (loaded.current = address)}
      onLoadEnd={props.onLoadEnd}
      onError={() => {
        // On Android a failed load has reported its end first.
        loaded.current = undefined;
        props.onError?.();
      }}
      onMessage={({ nativeEvent }) => props.onMessage?.(nativeEvent.data)}
      onShouldStartLoadWithRequest={({ navigationType, url }) => {
        if (isForOtherApp(url)) {
          openUrl(url).catch(() => {});
          return false;
        }
        if (navigationType !== 'click' || !props.onLinkPress) return true;
        props.onLinkPress(url);
        return false;
      }}
      style={[{ backgroundColor: 'transparent' }, props.style]}
    />
  );
}
