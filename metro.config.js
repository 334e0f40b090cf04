const { createHash } = require('node:crypto');
const { mkdirSync } = require('node:fs');
const { tmpdir } = require('node:os');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Start-up pays for what is evaluated, not for what is bundled: a module runs when it is first used.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});
// The build settings are written into the code, so a build with others must not take it from the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());
// Builds that run side by side would write one list of files over each other's.
config.fileMapCacheDirectory = join(
  tmpdir(),
  `kobalune-files-${createHash('md5').update(config.cacheVersion).digest('hex')}`,
);
mkdirSync(config.fileMapCacheDirectory, { recursive: true });

const serialize = config.serializer.customSerializer;
const LONGEST_SCRIPT = 200_000;
/** Into scripts that run in this order: a browser compiles them side by side. Each is named after all that it holds,
 * since browsers keep it for good. */
const cut = (file, firstLine) => {
  const parts = [[]];
  let length = 0;
  for (const line of file.source.split('\n')) {
    if (length + line.length > LONGEST_SCRIPT && line.startsWith('__d(')) {
      parts.push([]);
      length = 0;
    }
    parts.at(-1).push(line);
    length += line.length;
  }
  let { requires } = file.metadata;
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
  if (files.some(({ type }) => type === 'map')) return output; // which tell of whole files
  const cutUp = (file, firstLine) => {
    const parts = cut(file, firstLine);
    files.splice(files.indexOf(file), 1, ...parts);
    return parts;
  };
  const scripts = files.filter(({ type }) => type === 'js');
  const first = scripts.find(({ originFilename }) => originFilename === 'index.ts');
  const common = scripts.find(({ filename }) => filename.includes('/__common-'));

  // What two screens share would be fetched before the first of them is wanted. `sharedCode.web.ts` fetches it in time.
  for (const { metadata } of scripts) metadata.requires = metadata.requires.filter((name) => name !== common?.filename);
  const shared = common ? cutUp(common, '') : [];
  for (const { metadata } of shared) metadata.isAsync = true;
  if (first) {
    first.source = `var __SHARED_CODE__ = ${JSON.stringify(shared.map(({ filename }) => `/${filename}`))};\n${first.source}`;
    // A start runs most of these scripts, which a browser compiles faster in one go than function by function.
    cutUp(first, '//# allFunctionsCalledOnLoad');
  }
  return output;
};

const notTheApp = new RegExp(`^${__dirname}/(club-server|journeys|dist)/`);
config.resolver.blockList = [config.resolver.blockList, notTheApp].flat().filter(Boolean);

// Builds of their own that take the app's place: the gallery of kit pieces, and the empty page that the bench knows.
const otherEntries = { gallery: '/gallery/entry', empty: '/gallery/emptyPage' };
const entry = otherEntries[process.env.EXPO_PUBLIC_BUILD] ?? '/foundation/startup/entry';
// This package has a file for each way of importing it, and the app would carry two.
const immer = `${__dirname}/node_modules/immer/dist/immer.mjs`;
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'immer'
    ? { type: 'sourceFile', filePath: immer }
    : context.resolveRequest(context, name.replace('/foundation/startup/entry', entry), platform);

module.exports = config;
