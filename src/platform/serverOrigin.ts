import { TurboModuleRegistry } from 'react-native';

type SourceCode = { getConstants(): { scriptURL: string | null } };

/** The demo server runs on the machine that serves the code to the phone. */
export function serverOrigin(): string {
  const bundleUrl = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL ?? '';
  const bundleHost = /^https?:\/\/([^/:]+)/.exec(bundleUrl)?.[1] ?? 'localhost';
  // An Android phone gets its code from "localhost" through the cable, which forwards no other port.
  const isLocal = ['localhost', '127.0.0.1'].includes(bundleHost);
  return `http://${(isLocal && process.env.EXPO_PUBLIC_DEMO_HOST) || bundleHost}:8090`;
}
