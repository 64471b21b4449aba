import { spawn } from 'node:child_process';
import { createSocket } from 'node:dgram';
import { networkInterfaces } from 'node:os';

import { startServer } from './serve';

/** The address of the default route. Connecting a UDP socket picks that route and sends nothing. */
function routedAddress() {
  const socket = createSocket('udp4');
  return new Promise<string | undefined>((resolve) => {
    socket.once('error', () => resolve(undefined));
    socket.once('connect', () => resolve(socket.address().address));
    socket.connect(9, '198.51.100.1');
  }).finally(() => socket.close());
}

/** This machine in the local network. The first adapter is only a fallback: it may be a virtual one. */
async function networkAddress() {
  const adapters = Object.values(networkInterfaces()).flatMap((addresses) => addresses ?? []);
  const first = adapters.find(({ family, internal }) => family === 'IPv4' && !internal);
  return (await routedAddress()) ?? first?.address ?? 'localhost';
}

// `expo run:android` and `run:ios` use this bundler while it runs, so its settings reach their builds.
async function dev() {
  const host = process.env.EXPO_PUBLIC_DEMO_HOST || (await networkAddress());
  const server = await startServer(8090);
  console.log(`Demo server: ${server.url}, for phones http://${host}:8090`);
  const expo = spawn('npx', ['expo', 'start', ...process.argv.slice(2)], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { ...process.env, EXPO_PUBLIC_DEMO_HOST: host },
  });
  expo.once('exit', (code) => process.exit(code ?? 0));
}

dev().catch((error: Error) => {
  console.error(error.message, 'Is port 8090 taken?');
  process.exit(1);
});
