import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const SCRIPTS = '_expo/static/js/web';

/** Puts something new in place of a part that must be there. */
function replaceOnce(text: string, part: RegExp, change: (...match: string[]) => string) {
  if (!part.test(text)) throw new Error(`The built page lacks ${part}.`);
  return text.replace(part, change);
}

/**
 * What the bundler does not do itself: the typeface's rules come in the page, the code of the screens where nearly
 * all visits begin comes beside the app's, and browsers compile all of it while it arrives.
 */
export function speedUpStart(folder: string) {
  const names = readdirSync(path.join(folder, SCRIPTS));
  /** The line is the same in every build, so a script's name still tells what is in it. */
  function compiledWhole(start: string) {
    const name = names.find((one) => one.startsWith(`${start}-`));
    if (!name) throw new Error(`The build has no script ${start}.`);
    const file = path.join(folder, SCRIPTS, name);
    writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`);
    return name;
  }
  compiledWhole('index');
  const first = ['HomeScreen', 'ViewCarDetailScreen'].map(compiledWhole);

  const page = path.join(folder, 'index.html');
  const html = replaceOnce(
    readFileSync(page, 'utf8'),
    /<link rel="stylesheet" href="(\S+)" \/>/,
    (_, rules) => `<style>${readFileSync(path.join(folder, rules), 'utf8')}</style>`,
  );
  const tags = first.map((name) => `<script src="/${SCRIPTS}/${name}" defer></script>`).join('');
  writeFileSync(
    page,
    replaceOnce(html, /<script src="[^"]*\/index-/, (app) => tags + app),
  );
}
