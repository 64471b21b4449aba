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
  run(
    'Journeys',
    process.execPath,
    ['--import', 'tsx', '--test', '--test-concurrency=3', '--test-reporter=spec', ...journeys],
    { CHROMIUM: chromium, WEB_DIR: webDir },
  );
} catch (error) {
  console.error((error as Error).message);
  process.exit(1);
}
