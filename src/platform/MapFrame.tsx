import type { ReactElement } from 'react';
import { WebView } from 'react-native-webview';

import { openUrl } from './openUrl';
import { isForOtherApp } from './urlSchemes';

export type MapFrameProps = {
  /** A checked address: it is written into a page. */
  address: string;
  title: string;
  /** The page's scale. */
  zoom: number;
  /** Shown when the map fails to load. */
  instead?: ReactElement;
};

const page = ({ address, title, zoom }: Omit<MapFrameProps, 'instead'>) => `<!doctype html><html><head>
<meta name="viewport" content="width=device-width, initial-scale=${zoom}, maximum-scale=${zoom}, user-scalable=no">
<style>html,body{margin:0;height:100%;overflow:hidden}iframe{border:0;width:100%;height:100%;display:block}</style>
</head><body><iframe title="${title}" src="${address.replace(/&/g, '&amp;')}" allowfullscreen></iframe></body></html>`;

/** An embedded map; the map service only serves it inside an iframe. */
export default function MapFrame(props: MapFrameProps) {
  return (
    <WebView
      source={{ html: page(props) }}
      originWhitelist={['*']}
      renderError={props.instead && (() => props.instead!)}
      scrollEnabled={false}
      javaScriptEnabled
      domStorageEnabled
      contentMode="mobile"
      // Links of the map open outside; the map itself stays.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        const isMap = isTopFrame === false || !url.startsWith('http') || url === props.address;
        if (isMap && !isForOtherApp(url)) return true;
        openUrl(url).catch(() => undefined);
        return false;
      }}
    />
  );
}
