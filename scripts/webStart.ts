import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const SCRIPTS = '_expo/static/js/web';

/**
 * What the bundler does not do itself: the typeface's rules come with the page, the first screen's code beside the
 * app's, and browsers compile both while they arrive, as a start calls nearly all of it.
 */
export function speedUpStart(folder: string) {
  const names = readdirSync(path.join(folder, SCRIPTS));
  /** The address of a script; the line is the same in every build, so its name still says what is in it. */
  function compiledWhole(script: string) {
    const name = names.find((one) => one.startsWith(`${script}-`));
    if (!name) throw new Error(`The build has no script ${script}.`);
    const file = path.join(folder, SCRIPTS, name);
    writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`);
    return `/${SCRIPTS}/${name}`;
  }
  compiledWhole('index');
  const home = compiledWhole('HomeScreen');
  const car = compiledWhole('ViewCarDetailScreen');

  const page = path.join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const typeface = '<link rel="stylesheet" href="/fonts/almarai.css" />';
  if (!html.includes(typeface)) throw new Error("The page does not name the typeface's rules.");
  writeFileSync(
    page,
    html.replace(
      typeface,
      () => `<script>
      var first = document.createElement('link');
      first.rel = 'preload';
      first.as = 'script';
      first.href = /view-car-details/.test(location.pathname) ? '${car}' : '${home}';
      document.head.appendChild(first);
    </script>
    <style>${readFileSync(path.join(folder, 'fonts/almarai.css'), 'utf8')}</style>`,
    ),
  );
}
