const { createHash } = require('node:crypto');
const path = require('node:path');

const folder = '_expo/static/js/web/';
const SMALL = 20_000;

const named = (name, source) =>
  `${folder}${name}-${createHash('md5').update(source).digest('hex').slice(0, 16)}.js`;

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
      load = (url) => Promise.all([url, ...(needs[url] || []).map((part) => urls[part])].map(loadOne));
    },
  });
}

/**
 * The bundler collects all code that two lazy chunks share in one file, which every start then loads.
 * This takes that file apart by package and folder, and lets each lazy chunk bring the parts it needs.
 */
function splitSharedCode(assets, graph, { projectRoot }) {
  const scripts = assets.filter((asset) => asset.type === 'js');
  const shared = scripts.find((asset) => asset.filename.startsWith(`${folder}__common-`));
  if (!shared) return assets;
  const codes = shared.source.split(/\n(?=__d\()/).filter((code) => code.startsWith('__d('));
  const files = shared.metadata.modulePaths;
  if (codes.length !== files.length) throw new Error('The shared code could not be taken apart.');

  const groups = {};
  files.forEach((file, index) => {
    const group = groupOf(path.relative(projectRoot, file));
    groups[group] ??= { files: [], source: '' };
    groups[group].files.push(file);
    groups[group].source += `${codes[index]}\n`;
  });
  const small = { name: 'shared', files: [], source: '' };
  const parts = [small];
  for (const [name, { files, source }] of Object.entries(groups)) {
    if (source.length > SMALL) {
      parts.push({ name: name.replace(/[^\w-]+/g, '-'), files, source });
    } else {
      small.files.push(...files);
      small.source += source;
    }
  }

  // Lazily imported here, directly there, and left without a chunk of its own: comes with its importer.
  const lazyEntries = new Map(
    scripts.filter((asset) => asset.metadata.isAsync).map((asset) => [asset.originFilename, asset]),
  );
  const hasChunk = (file) => lazyEntries.has(path.relative(projectRoot, file));
  const partOf = new Map(parts.flatMap((part, index) => part.files.map((file) => [file, index])));
  const partsNeededBy = (entry) => {
    const reached = new Set([entry]);
    for (const file of reached)
      for (const { absolutePath, data } of graph.dependencies.get(file)?.dependencies.values() ?? [])
        if (absolutePath && (!data.data.asyncType || !hasChunk(absolutePath))) reached.add(absolutePath);
    return [...new Set([...reached].map((file) => partOf.get(file)).filter((part) => part !== undefined))];
  };

  const urls = parts.map((part) => named(part.name, part.source));
  const needs = {};
  for (const [file, asset] of lazyEntries)
    needs[`/${asset.filename}`] = partsNeededBy(path.resolve(projectRoot, file));
  const start = [...graph.entryPoints].flatMap(partsNeededBy).map((part) => urls[part]);
  const loader = `(${installLoader})(${JSON.stringify(urls.map((url) => `/${url}`))},${JSON.stringify(needs)});`;
  const loaderName = named('chunks', loader);

  for (const { metadata } of scripts)
    metadata.requires = metadata.requires.flatMap((name) =>
      name === shared.filename ? [loaderName, ...start] : [name],
    );
  const script = (filename, source, modulePaths, isAsync) => ({
    ...shared,
    filename,
    source,
    metadata: { ...shared.metadata, isAsync, modulePaths, requires: [] },
  });
  return [
    ...assets.filter((asset) => !asset.filename.startsWith(`${folder}__common-`)),
    script(loaderName, loader, [], false),
    ...parts.map((part, index) => script(urls[index], part.source, part.files, !start.includes(urls[index]))),
  ];
}

module.exports = { splitSharedCode };
