import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';

import { findChromium } from './chromium';
import { buildWeb } from './webBuild';

function run(title: string, command: string, args: string[], env: Record<string, string> = {}) {
  console.log(`\n— ${title}`);
  const started = Date.now();
  const result = spawnSync(command, args, {
    stdio: 'inherit',
    env: { ...process.env, ...env },
    shell: process.platform === 'win32',
  });
  if (result.status !== 0) {
    console.error(`${title} failed.`);
    process.exit(result.status || 1);
  }
  console.log(`${title}: ${((Date.now() - started) / 1000).toFixed(0)} s`);
}

try {
  const chromium = findChromium();
  run('Types', 'npx', ['tsc', '--noEmit']);
  run('Lint', 'npx', ['eslint', '.', '--max-warnings', '0']);
  run('Format', 'npx', ['prettier', '--check', '--log-level', 'warn', '.']);
  run('Unit tests', 'npx', ['jest', '--silent']);
  const webDir = buildWeb();
  const journeys = readdirSync('e2e')
    .filter((file) => file.endsWith('.test.ts'))
    .map((file) => `e2e/${file}`);
  const env = { CHROMIUM: chromium, WEB_DIR: webDir };
  const journeysAtOnce = (count: number) => [
    ...['--import', 'tsx', '--test', `--test-concurrency=${count}`, '--test-reporter=spec'],
    ...journeys,
  ];
  const first = spawnSync(process.execPath, journeysAtOnce(3), {
    stdio: 'inherit',
    env: { ...process.env, ...env },
  });
  // Side by side they may starve each other on a slow machine: then one at a time decides.
  if (first.status !== 0) run('Journeys, one at a time', process.execPath, journeysAtOnce(1), env);
} catch (error) {
  console.error((error as Error).message);
  process.exit(1);
}
