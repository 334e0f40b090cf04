const { createHash } = require('node:crypto');
const { mkdirSync } = require('node:fs');
const { tmpdir } = require('node:os');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The app starts faster if less code runs at startup. So each module runs only when it is first used.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});
// The build settings become part of the transformed code, so builds with different settings must not share a cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());
// Builds with different settings can run at the same time, and would overwrite each other's list of files.
config.fileMapCacheDirectory = join(
  tmpdir(),
  `kobalune-files-${createHash('md5').update(config.cacheVersion).digest('hex')}`,
);
mkdirSync(config.fileMapCacheDirectory, { recursive: true });

const serialize = config.serializer.customSerializer;

const MAX_SCRIPT_LENGTH = 200_000;
/** Splits a script into several, because browsers compile scripts in parallel. The parts still run one after another.
 *
 * Each part begins with `firstLine`. Its file name contains a hash of the content, because browsers cache the files
 * forever. */
const splitScript = (file, firstLine) => {
  const parts = [[]];
  let length = 0;
  for (const line of file.source.split('\n')) {
    if (length + line.length > MAX_SCRIPT_LENGTH && line.startsWith('__d(')) {
      parts.push([]);
      length = 0;
    }
    parts.at(-1).push(line);
    length += line.length;
  }
  let { requires } = file.metadata; // each part requires the previous one
  return parts.map((lines) => {
    const source = [firstLine, ...lines].join('\n');
    const hash = createHash('md5').update(source).digest('hex');
    const part = {
      ...file,
      filename: file.filename.replace(/-[^-]*$/, `-${hash}.js`),
      source,
      metadata: { ...file.metadata, requires },
    };
    requires = [part.filename];
    return part;
  });
};
config.serializer.customSerializer = async (entry, polyfills, graph, options) => {
  const output = await serialize(entry, polyfills, graph, options);
  const files = (graph.transformOptions.platform === 'web' && output.artifacts) || [];
  if (files.some(({ type }) => type === 'map')) return output; // source maps describe whole scripts
  const replaceWithParts = (file, firstLine) => {
    const parts = splitScript(file, firstLine);
    files.splice(files.indexOf(file), 1, ...parts);
    return parts;
  };
  const scripts = files.filter(({ type }) => type === 'js');
  const entryScript = scripts.find(({ originFilename }) => originFilename === 'index.ts');
  const commonScript = scripts.find(({ filename }) => filename.includes('/__common-'));

  // The common script contains the code that several screens share. Expo would load it at the start, but
  // `sharedCode.web.ts` loads it together with the first screen.
  for (const { metadata } of scripts)
    metadata.requires = metadata.requires.filter((name) => name !== commonScript?.filename);
  const sharedParts = commonScript ? replaceWithParts(commonScript, '') : [];
  for (const { metadata } of sharedParts) metadata.isAsync = true;
  if (entryScript) {
    entryScript.source = `var __SHARED_CODE__ = ${JSON.stringify(sharedParts.map(({ filename }) => `/${filename}`))};\n${entryScript.source}`;
    // Most functions in these scripts run at the start, and the browser compiles them faster all at once than one by
    // one.
    replaceWithParts(entryScript, '//# allFunctionsCalledOnLoad');
  }
  return output;
};

const otherFolders = new RegExp(`^${__dirname}/(club-server|journeys|dist)/`);
config.resolver.blockList = [config.resolver.blockList, otherFolders].flat().filter(Boolean);

// `EXPO_PUBLIC_BUILD` replaces the app with the component gallery, or with the empty page that `npm run bench`
// measures.
const otherEntries = { gallery: '/gallery/entry', empty: '/gallery/emptyPage' };
const entry = otherEntries[process.env.EXPO_PUBLIC_BUILD] ?? '/foundation/startup/entry';
// Uses the same file of `immer` everywhere. Otherwise the app would contain it twice, once for `import` and once for
// `require`.
const immerPath = `${__dirname}/node_modules/immer/dist/immer.mjs`;
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'immer'
    ? { type: 'sourceFile', filePath: immerPath }
    : context.resolveRequest(context, name.replace('/foundation/startup/entry', entry), platform);

module.exports = config;
