/*
 * Keeps `dist/` in step with the sources by way of a fingerprint stored inside it. `buildWeb`
 * compares that mark with a new hash of files and public settings, and returns at once if they
 * agree. Otherwise it exports into a cache folder, tunes the start page there, writes the mark and
 * swaps the folders.
 */
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { speedUpStart } from './webStart';

const root = path.resolve(__dirname, '..');
const sources = [
  'src',
  'public',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'scripts/webBuild.ts',
  'scripts/webStart.ts',
  'package-lock.json',
];

function* files(entry: string): Generator<string> {
  const full = path.join(root, entry);
  if (!existsSync(full)) return;
  const children = entry.includes('.') ? null : readdirSync(full, { withFileTypes: true });
  if (!children) return yield entry;
  // The hash depends on the order of files, so sorting keeps it equal wherever the directory is
  // listed differently.
  for (const child of children.sort((a, b) => (a.name < b.name ? -1 : 1))) {
    const inner = `${entry}/${child.name}`;
    if (child.isDirectory()) yield* files(inner);
    else if (!/\.test\.tsx?$/.test(child.name)) yield inner;
  }
}

function fingerprint() {
  const hash = createHash('sha256');
  for (const entry of sources)
    for (const file of files(entry)) hash.update(file).update(readFileSync(path.join(root, file)));
  // Expo writes these variables into the bundle, so a changed value needs a new build even when no
  // file changed.
  for (const name of Object.keys(process.env).sort())
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${process.env[name]}`);
  return hash.digest('hex');
}

/** Builds the browser app into `dist/`, unless that build is up to date. */
export function buildWeb(): string {
  const out = path.join(root, 'dist');
  const mark = path.join(out, '.sources');
  // Taken before the build: a source edited while it runs gives another hash next time, and so a
  // rebuild.
  const wanted = fingerprint();
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wanted) return out;
  console.log('Building the browser app…');
  // The old build stays in use until the new one is complete.
  const fresh = path.join(root, '.cache', 'web');
  rmSync(fresh, { recursive: true, force: true });
  const result = spawnSync('npx', ['expo', 'export', '-p', 'web', '--output-dir', fresh], {
    cwd: root,
    encoding: 'utf8',
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
    shell: process.platform === 'win32',
  });
  if (result.status !== 0) {
    console.error(result.stdout, result.stderr);
    throw new Error('The browser app could not be built.');
  }
  speedUpStart(fresh);
  // Written after the export and the tuning have succeeded, so a build that failed halfway never
  // carries a mark.
  writeFileSync(path.join(fresh, '.sources'), wanted);
  // A folder can't be renamed onto one that still has files, so the old build has to go first.
  rmSync(out, { recursive: true, force: true });
  mkdirSync(path.dirname(out), { recursive: true });
  renameSync(fresh, out);
  return out;
}

if (require.main === module) buildWeb();
