/*
 * Builds the browser app, serves it from the demo server on the first free port from `PORT` or
 * 8090, and ends when that server does.
 */
import { freePort, startServer } from './serve';
import { buildWeb } from './webBuild';

async function start() {
  const wanted = Number(process.env.PORT ?? 8090);
  const port = await freePort(wanted);
  if (port !== wanted) console.log(`Port ${wanted} is taken, using ${port}.`);
  const webDir = buildWeb();
  const server = await startServer(port, { WEB_DIR: webDir });
  console.log(`Tarv is ready: ${server.url}`);
  server.process.once('exit', (code) => process.exit(code ?? 0));
  // `process.exit` fires the `exit` event, on which `startServer` kills the server; a signal's
  // default end would not.
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => process.exit(0));
}

start().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
