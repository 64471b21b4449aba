import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const SCRIPTS = '_expo/static/js/web';
/** Where nearly all visits begin. */
const FIRST = /^(HomeScreen|ViewCarDetailScreen)-\w+\.js$/;

/**
 * Start-up tuning that the bundler lacks: inlines the font's CSS, loads the first screens' code alongside the
 * app's, and has browsers compile it eagerly.
 */
export function speedUpStart(folder: string) {
  const page = path.join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const rules = html.match(/<link rel="stylesheet" href="(\S+)" \/>/);
  const app = html.match(/<script src="\S+\/(index-\w+\.js)" defer><\/script>/);
  const first = readdirSync(path.join(folder, SCRIPTS)).filter((name) => FIRST.test(name));
  if (!rules || !app || first.length !== 2) throw new Error("The start's files were not found.");

  // The added line is the same in every build, so a script's hashed name still identifies its content.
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
