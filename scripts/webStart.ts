import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const SCRIPTS = '_expo/static/js/web';
/** Where nearly all visits begin. */
const FIRST_SCREENS = ['HomeScreen-', 'ViewCarDetailScreen-'];
const PART_SIZE = 160_000;

const address = (name: string) => `/${SCRIPTS}/${name}`;

type Module = { code: string; id?: number; needs: number[] };

/** A script's modules in their order; each stands on lines of its own and ends with its number and those it needs. */
const modulesOf = (script: string): Module[] =>
  script.split(/^(?=__d\()/m).map((code) => {
    const [, id, needs = ''] = code.match(/,(\d+),(\[[\d,]*\]|\{.*?\})\);\s*(?:__r\(\d+\);\s*)*$/) ?? [];
    return {
      code,
      id: id ? Number(id) : undefined,
      needs: (needs.match(/\d+(?=[,\]}])/g) ?? []).map(Number),
    };
  });

function inParts(modules: Module[]) {
  const parts = [''];
  for (const { code } of modules) {
    if (parts.at(-1)!.length > PART_SIZE) parts.push('');
    parts[parts.length - 1] += code;
  }
  return parts;
}

/** Browsers keep a file for good by its name, which says what is in it. */
const nameFor = (name: string, code: string) =>
  name.replace(/\w+(?=\.js$)/, createHash('md5').update(code).digest('hex'));

/** Fetches the rest of the shared code with the first screen that needs it. */
const withRest = (rest: string, alone: string[]) => `(() => {
  const alone = new Set(${JSON.stringify(alone)});
  let load;
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    get: () => load,
    set: (fetchOne) => {
      load = (path) => (alone.has(path) ? fetchOne(path) : Promise.all([fetchOne(${JSON.stringify(rest)}), fetchOne(path)]));
    },
  });
})();
`;

/**
 * Browsers compile several files at a time while they arrive, so all that a start needs comes in small files
 * that are compiled whole. Other shared code comes later and is compiled when it is called.
 */
export function speedUpStart(folder: string) {
  const page = path.join(folder, 'index.html');
  const html = readFileSync(page, 'utf8').replace(
    /<link rel="stylesheet" href="(\S+)" \/>/,
    (_, href) => `<style>${readFileSync(path.join(folder, href), 'utf8')}</style>`,
  );
  const names = readdirSync(path.join(folder, SCRIPTS));
  const read = (name: string) => readFileSync(path.join(folder, SCRIPTS, name), 'utf8');
  const write = (name: string, code: string) => writeFileSync(path.join(folder, SCRIPTS, name), code);
  const writeEager = (name: string, code: string) => write(name, `//# allFunctionsCalledOnLoad\n${code}`);

  const tag = html.match(/<script src="\S+\/(index-\w+\.js)" defer><\/script>/);
  const sharedTag = html.match(/<script src="\S+\/(__common-\w+\.js)" defer><\/script>/);
  const screens = FIRST_SCREENS.map((start) => names.find((name) => name.startsWith(start)));
  if (!tag || !sharedTag || !screens.every((name) => name !== undefined))
    throw new Error("The start's files were not found.");

  const shared = sharedTag[1];
  const app = modulesOf(read(tag[1]));
  const common = modulesOf(read(shared));
  const byID = new Map(common.map((module) => [module.id, module]));
  const early = new Set<Module>();
  const follow = ({ needs }: Module) => {
    for (const id of needs) {
      const module = byID.get(id);
      if (!module || early.has(module)) continue;
      early.add(module);
      follow(module);
    }
  };
  [...app, ...screens.flatMap((name) => modulesOf(read(name)))].forEach(follow);

  const restCode = common.flatMap((module) => (early.has(module) ? [] : module.code)).join('');
  const rest = nameFor(shared, restCode);
  write(rest, restCode);
  const isLater = ({ needs }: Module) => needs.some((id) => byID.has(id) && !early.has(byID.get(id)!));
  const alone = names.filter((name) => name.endsWith('.js') && !modulesOf(read(name)).some(isLater));
  for (const name of screens) writeEager(name, read(name));
  const parts = [...inParts([...early]), ...inParts(app)];
  parts[0] = withRest(address(rest), alone.map(address)) + parts[0];
  for (const whole of [shared, tag[1]]) rmSync(path.join(folder, SCRIPTS, whole));
  // The last part starts the app.
  const tags = parts.map((code) => {
    const name = nameFor(tag[1], code);
    writeEager(name, code);
    return tag[0].replace(tag[1], name);
  });
  // The first screen's code comes beside the app's, and is there when the last part starts the app.
  const [home, car] = screens.map(address);
  const choose = `<script>
    var first = /view-car-details/.test(location.pathname) ? '${car}' : '${home}';
    var hint = document.createElement('link');
    hint.rel = 'preload';
    hint.as = 'script';
    hint.href = first;
    document.head.appendChild(hint);
  </script>`;
  const load = `<script>document.write('<script src="' + first + '" defer><\\/script>');</script>`;
  const last = tags.pop()!;
  writeFileSync(
    page,
    html
      .replace(sharedTag[0], '')
      .replace(tag[0], () => [...tags, load, last].join(''))
      .replace('<style>', () => `${choose}<style>`),
  );
}
