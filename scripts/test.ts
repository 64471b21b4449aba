import { spawn } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { run as runTests } from 'node:test';
import { spec } from 'node:test/reporters';

import { findChromium } from './chromium';

const seconds = (since: number) => `${((Date.now() - since) / 1000).toFixed(0)} s`;

/** Runs beside others, so its output comes in one piece when it ends. */
function run(title: string, command: string, args: string[]) {
  const started = Date.now();
  const child = spawn(command, args, { shell: process.platform === 'win32' });
  let output = '';
  for (const stream of [child.stdout, child.stderr])
    stream.setEncoding('utf8').on('data', (text: string) => (output += text));
  return new Promise<boolean>((resolve) =>
    child.once('close', (code) => {
      console.log(`\n— ${title}: ${code === 0 ? '' : 'failed, '}${seconds(started)}\n${output}`.trimEnd());
      resolve(code === 0);
    }),
  );
}

/** Estimates run time: a file that visits all pages takes longest, then the largest. */
function lengthOf(file: string) {
  const code = readFileSync(file, 'utf8');
  return code.length * (code.includes('allPages') ? 100 : 1);
}

/** As many files at a time as there are cores, the longest first, so that none is left running alone. */
function journeys() {
  const started = Date.now();
  const files = readdirSync('e2e')
    .filter((file) => file.endsWith('.test.ts'))
    .map((file) => `e2e/${file}`)
    .sort((a, b) => lengthOf(b) - lengthOf(a));
  console.log(`\n— Journeys`);
  return new Promise<boolean>((resolve) => {
    let isWhole = true;
    runTests({ files, concurrency: availableParallelism() })
      .on('test:fail', () => (isWhole = false))
      .compose(new spec())
      .on('end', () => {
        console.log(`Journeys: ${isWhole ? '' : 'failed, '}${seconds(started)}`);
        resolve(isWhole);
      })
      .pipe(process.stdout, { end: false });
  });
}

async function test() {
  process.env.CHROMIUM = findChromium();
  // Lint takes as long on one core as the other checks together, so the journeys start alongside it.
  const lint = run('Lint', 'npx', ['eslint', '.', '--max-warnings', '0']);
  const checks = await Promise.all([
    run('Types', 'npx', ['tsc', '--noEmit']),
    run('Unused code', 'npx', ['tsx', 'scripts/unused']),
    run('Format', 'npx', ['prettier', '--check', '--log-level', 'warn', '.']),
    run('Browser app', 'npx', ['tsx', 'scripts/webBuild.ts']),
    run('Unit tests', 'npx', ['jest', '--silent', '--ignoreProjects', 'android', 'ios']),
    run('Phones', 'npx', ['jest', '--silent', '--selectProjects', 'android', 'ios']),
  ]);
  const hasPassed = checks.every(Boolean) && (await journeys());
  const isClean = await lint;
  if (!isClean) console.log('Lint failed: what it found stands above.');
  process.exit(hasPassed && isClean ? 0 : 1);
}

test().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
