const { createHash } = require('node:crypto');
const path = require('node:path');

const folder = '_expo/static/js/web/';
const SMALL = 20_000;

const named = (name, source) =>
  `${folder}${name}-${createHash('md5').update(source).digest('hex').slice(0, 16)}.js`;

/**
 * What nearly every start shows. All shared code that it needs, and no other, comes in one file; the page
 * loads that and the screen's own before the app, which then finds them there.
 */
const FIRST_SCREEN = 'src/Screens/home/HomeScreen.tsx';

const isLibrary = (file) => file.includes('/node_modules/');

/** The package of a library's module, or the folder of one of the app's own. */
function groupOf(file) {
  const library = file.split('node_modules/').pop();
  if (library !== file) return library.match(/^(@[^/]+\/)?[^/]+/)[0];
  return file.split('/').slice(1, 3).join('/');
}

/** Runs in the browser before the app: a lazy chunk arrives together with the shared parts it needs. */
function installLoader(urls, needs) {
  let load;
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    configurable: true,
    get: () => load,
    set: (loadOne) => {
      load = (url) => {
        const parts = (needs[url] || []).map((part) => urls[part]);
        return Promise.all((url.startsWith('/') ? [url, ...parts] : parts).map(loadOne));
      };
    },
  });
}

/**
 * Tells the browser to compile the whole file while it arrives, beside the page's own work. Otherwise each
 * function is compiled when it is first called, which holds up the first screen.
 */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';
/** Files are compiled side by side: the libraries come in several of about this size. */
const LIBRARIES = 300_000;

const modulesOf = (source) => source.split(/\n(?=__d\()/);
/** A module ends with its number and those of its dependencies. */
const MODULE_END = /},(\d+),(\[[^\]]*\]|\{.*\})\);?\s*(?=$|\n__r|\n\/\/#|__r\(|\/\/#)/;

/** Adds the address from which a lazily imported module comes to those who import it. */
function addAddress(source, id, address) {
  return modulesOf(source)
    .map((code) => {
      const [end, , list] = code.match(MODULE_END) ?? [];
      if (!end || !code.includes('.paths)')) return code;
      const { paths, ...ids } = JSON.parse(list);
      if (!Object.values(ids).includes(id)) return code;
      return code.replace(list, () => JSON.stringify({ ...ids, paths: { ...paths, [id]: address } }));
    })
    .join('\n');
}

/** Takes the libraries out of the app's own file, and gives the sources of their files. */
function takeLibraries(main, isLibrary) {
  const libraries = [''];
  const own = modulesOf(main.source).filter((code) => {
    const [end, id] = code.match(MODULE_END) ?? [];
    // What follows a module runs the app.
    if (!end || !code.endsWith(end) || !isLibrary(Number(id))) return true;
    if (libraries.at(-1).length > LIBRARIES) libraries.push('');
    libraries.push(`${libraries.pop()}${code}\n`);
    return false;
  });
  main.source = own.join('\n');
  return libraries;
}

/**
 * The bundler collects all code that two lazy chunks share in one file, which every start then loads.
 * This takes that file apart by package and folder, and lets each lazy chunk bring the parts it needs.
 */
function splitSharedCode(assets, graph, { projectRoot, createModuleId }) {
  const scripts = assets.filter((asset) => asset.type === 'js');
  const shared = scripts.find((asset) => asset.filename.startsWith(`${folder}__common-`));
  if (!shared) return assets;
  const codes = new Map(
    modulesOf(shared.source)
      .filter((code) => code.startsWith('__d('))
      .map((code) => [Number(code.match(MODULE_END)[1]), code]),
  );
  const files = shared.metadata.modulePaths;
  if (!files.every((file) => codes.has(createModuleId(file))))
    throw new Error('The shared code could not be taken apart.');

  const imports = (file) => [...(graph.dependencies.get(file)?.dependencies.values() ?? [])];
  const lazyChunks = scripts.filter((asset) => asset.metadata.isAsync);
  const lazyFiles = new Set(lazyChunks.map((asset) => path.resolve(projectRoot, asset.originFilename)));

  // Lazily imported, yet all its code is shared: it has no chunk left, only parts to bring.
  const addresses = new Map();
  for (const file of graph.dependencies.keys())
    for (const { absolutePath, data } of imports(file))
      if (data.data.asyncType && !lazyFiles.has(absolutePath) && files.includes(absolutePath))
        addresses.set(absolutePath, path.relative(projectRoot, absolutePath));
  const withAddresses = (source) =>
    [...addresses].reduce((text, [file, address]) => addAddress(text, createModuleId(file), address), source);

  /** The module and all that it imports, but not lazily. */
  const reachedFrom = (entry) => {
    const reached = new Set([entry]);
    for (const file of reached)
      for (const { absolutePath, data } of imports(file))
        if (absolutePath && !data.data.asyncType) reached.add(absolutePath);
    return reached;
  };

  const groups = {};
  const first = reachedFrom(path.resolve(projectRoot, FIRST_SCREEN));
  for (const file of files) {
    const group = first.has(file) ? 'first' : groupOf(path.relative(projectRoot, file));
    groups[group] ??= { files: [], source: '' };
    groups[group].files.push(file);
    groups[group].source += `${withAddresses(codes.get(createModuleId(file)))}\n`;
  }
  const small = { name: 'shared', files: [], source: '' };
  const parts = [small];
  for (const [name, { files, source }] of Object.entries(groups)) {
    if (source.length > SMALL || name === 'first') {
      parts.push({ name: name.replace(/[^\w-]+/g, '-'), files, source });
    } else {
      small.files.push(...files);
      small.source += source;
    }
  }

  const isEarly = (part) => part.name === 'first';
  const partOf = new Map(
    parts.flatMap((part, index) => (isEarly(part) ? [] : part.files.map((file) => [file, index]))),
  );
  const partsNeededBy = (entry) => {
    const needed = [...reachedFrom(entry)].map((file) => partOf.get(file));
    return [...new Set(needed)].filter((part) => part !== undefined);
  };
  const needs = {};
  for (const { filename, originFilename } of lazyChunks)
    needs[`/${filename}`] = partsNeededBy(path.resolve(projectRoot, originFilename));
  for (const [file, address] of addresses) needs[address] = partsNeededBy(file);

  const urls = parts.map((part) => named(part.name, part.source));
  const loader = `(${installLoader})(${JSON.stringify(urls.map((url) => `/${url}`))},${JSON.stringify(needs)});`;
  const loaderName = named('chunks', loader);
  const script = (filename, source, modulePaths, isAsync) => ({
    ...shared,
    filename,
    source,
    metadata: { ...shared.metadata, isAsync, modulePaths, requires: [] },
  });
  const others = assets.filter((asset) => !asset.filename.startsWith(`${folder}__common-`));
  for (const asset of others.filter(({ type }) => type === 'js')) {
    asset.source = withAddresses(asset.source);
    asset.metadata.requires = asset.metadata.requires.map((name) =>
      name === shared.filename ? loaderName : name,
    );
  }
  const chunks = parts.map((part, index) => script(urls[index], part.source, part.files, !isEarly(part)));
  const home = others.find(({ originFilename }) => originFilename === FIRST_SCREEN);
  const main = others.find(
    (asset) => asset.type === 'js' && asset.metadata.requires.includes(loaderName) && !asset.metadata.isAsync,
  );
  if (home && main) {
    home.metadata.isAsync = false;
    home.metadata.requires = [];
    const early = [home, ...chunks.filter((chunk) => !chunk.metadata.isAsync)];
    // A source map describes the whole file.
    if (!assets.some(({ type }) => type === 'map')) {
      const ids = new Set([...graph.dependencies.keys()].filter(isLibrary).map(createModuleId));
      const libraries = takeLibraries(main, (id) => ids.has(id)).map((source, index) =>
        script(named(`libraries-${index + 1}`, source), source, [], false),
      );
      chunks.push(...libraries);
      early.push(...libraries);
      for (const part of [...early, main]) part.source = COMPILE_AHEAD + part.source;
    }
    main.metadata.requires.push(...early.map(({ filename }) => filename));
  }
  return [...others, script(loaderName, loader, [], false), ...chunks];
}

module.exports = { splitSharedCode };
