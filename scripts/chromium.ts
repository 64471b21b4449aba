import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import path from 'node:path';

/** Chromium without a window or browser UI: its pages start in half the time. */
const HEADLESS = 'chromium-headless-shell';
const names = [HEADLESS, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

function onPath(wanted = names): string | undefined {
  for (const name of wanted)
    for (const folder of (process.env.PATH ?? '').split(path.delimiter)) {
      const file = path.join(folder, process.platform === 'win32' ? `${name}.exe` : name);
      try {
        accessSync(file, constants.X_OK);
        return file;
      } catch {
        // Not here.
      }
    }
}

/** Installs the Debian package, where that is permitted. */
function install(name: string) {
  if (process.platform !== 'linux' || process.getuid?.() !== 0) return;
  console.log(`Installing ${name}…`);
  const apt = (...args: string[]) =>
    spawnSync('apt-get', args, {
      stdio: 'ignore',
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
  apt('update');
  apt('install', '-y', '--no-install-recommends', name);
}

/** The browser of the journeys: the setting CHROMIUM, the PATH, or a package installed now. */
export function findChromium(): string {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  if (!onPath([HEADLESS])) install(HEADLESS);
  if (!onPath()) install('chromium');
  const found = onPath();
  if (found) return found;
  throw new Error(
    'The journeys need Chromium: install it, or set CHROMIUM to the full path of a Chromium or Chrome.',
  );
}
