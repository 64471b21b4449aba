// The app's code as a release has it: the bundler drops what it takes for unused.
import { execFile } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { devNull, tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';

const run = promisify(execFile);
const HERMES_FOLDERS: Partial<Record<NodeJS.Platform, string>> = { darwin: 'osx-bin', win32: 'win64-bin' };

/** Without those of Jest and of `.env` files. */
const settings: NodeJS.ProcessEnv = {
  ...process.env,
  NODE_ENV: 'production',
  CI: '1',
  EXPO_NO_DOTENV: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
};

/** Hermes warns of variables that the code uses but doesn't declare. */
async function undeclaredIn(file: string) {
  const folder = HERMES_FOLDERS[process.platform] ?? 'linux64-bin';
  const compiler = `node_modules/hermes-compiler/hermesc/${folder}/hermesc`;
  const { stderr } = await run(compiler, ['-O0', '-emit-binary', '-out', devNull, file], {
    maxBuffer: Infinity,
  });
  return [...stderr.matchAll(/the variable "(.+?)" was not declared/g)].map(([, name]) => name);
}

/** Readable, as the projects for the stores compile it too. */
export async function buildBundle(system: string) {
  const folder = mkdtempSync(path.join(tmpdir(), 'release-'));
  try {
    const command = `node_modules/expo/bin/cli export --no-minify --no-bytecode --max-workers 2 -p ${system}`;
    await run(process.execPath, [...command.split(' '), '--output-dir', folder], { env: settings });
    const { fileMetadata } = JSON.parse(readFileSync(path.join(folder, 'metadata.json'), 'utf8'));
    const file = path.join(folder, fileMetadata[system].bundle);
    return { code: readFileSync(file, 'utf8'), undeclared: await undeclaredIn(file) };
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}
