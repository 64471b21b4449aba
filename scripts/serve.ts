/*
 * Finds free ports and runs the demo server in a child process for other scripts. `startServer`
 * resolves once the server answers a request, and hands back its address, the child and a way to
 * stop it.
 */
import { spawn, type ChildProcess } from 'node:child_process';
import { createServer } from 'node:net';
import path from 'node:path';

const root = path.resolve(__dirname, '..');

const isFree = (port: number) =>
  new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    // Resolves only after closing, so that the port is free again for the caller.
    probe.listen(port, () => probe.close(() => resolve(true)));
  });

export async function freePort(first: number) {
  for (let port = first; port < first + 200; port += 1) if (await isFree(port)) return port;
  throw new Error(`No free port from ${first} on.`);
}

export type RunningServer = { url: string; process: ChildProcess; stop: () => void };

/** Runs the demo server as its own process and waits until it answers. */
export async function startServer(
  port: number,
  settings: Record<string, string> = {},
): Promise<RunningServer> {
  const child = spawn(process.execPath, ['--import', 'tsx', 'server/index.ts'], {
    cwd: root,
    env: { ...process.env, ...settings, PORT: String(port) },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  let ended = false;
  child.once('exit', () => (ended = true));
  const stop = () => void child.kill();
  // Without this the server could outlive the script that started it.
  process.once('exit', stop);
  const url = `http://localhost:${port}`;
  // 300 tries with 100 ms between them wait at least 30 seconds.
  for (let tries = 0; tries < 300; tries += 1) {
    if (ended) throw new Error('The demo server ended at its start.');
    try {
      // `fetch` resolves for error statuses too, so any response counts as an answer.
      await fetch(url);
      return { url, process: child, stop };
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
  }
  stop();
  throw new Error('The demo server did not answer.');
}
