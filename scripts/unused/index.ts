/*
 * Runs four searches for unneeded code as the array is built, then prints what each one found
 * under its advice. A run without findings prints nothing and leaves the exit code alone.
 */
import { unusedExports } from './exports';
import { unpassedProps } from './props';
import { unreadFields } from './storeFields';
import { unusedTexts } from './texts';

const checks: [found: string[], what: string][] = [
  [unusedExports(), 'Nothing needs these exports: take them away, or only the word "export"'],
  [unpassedProps(), 'Nobody passes these properties: take them away, with the code that only they reach'],
  [unusedTexts(), 'No screen shows these texts: take them out of english.ts and arabic.ts'],
  [unreadFields(), 'Nobody reads these fields of the store: take them out of their slices'],
];

for (const [found, what] of checks) {
  if (!found.length) continue;
  console.error(`${what}\n  ${found.join('\n  ')}\n`);
  // Setting the code instead of exiting lets the later checks still print theirs.
  process.exitCode = 1;
}
