import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const SCRIPTS = '_expo/static/js/web';
/** Where nearly all visits begin. */
const FIRST = /^(HomeScreen|ViewCarDetailScreen)-\w+\.js$/;

/**
 * What the bundler does not do itself: the typeface's rules come in the page, the first screens' code comes beside
 * the app's, and browsers compile all of it while it arrives.
 */
export function speedUpStart(folder: string) {
  const page = path.join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const rules = html.match(/<link rel="stylesheet" href="(\S+)" \/>/);
  const app = html.match(/<script src="\S+\/(index-\w+\.js)" defer><\/script>/);
  const first = readdirSync(path.join(folder, SCRIPTS)).filter((name) => FIRST.test(name));
  if (!rules || !app || first.length !== 2) throw new Error("The start's files were not found.");

  // The line is the same in every build: a script's name still tells what is in it.
  for (const name of [...first, app[1]]) {
    const file = path.join(folder, SCRIPTS, name);
    writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`);
  }
  const tags = first.map((name) => `<script src="/${SCRIPTS}/${name}" defer></script>`);
  const style = `<style>${readFileSync(path.join(folder, rules[1]), 'utf8')}</style>`;
  writeFileSync(
    page,
    html.replace(rules[0], () => style).replace(app[0], () => tags.join('') + app[0]),
  );
}
