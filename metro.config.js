const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Start-up pays for what is evaluated, not for what is bundled: a module runs when it is first used.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});
// The build settings are written into the code, so a build with others must not take it from the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

const serialize = config.serializer.customSerializer;
const addLine = (file, line) => {
  file.source =
    file.type === 'map'
      ? JSON.stringify({ ...JSON.parse(file.source), mappings: `;${JSON.parse(file.source).mappings}` })
      : `${line}\n${file.source}`;
};
/** Scripts of about the same size, in the order in which they must run: a browser compiles them side by side. */
const cut = (file, count) => {
  const parts = [[]];
  let length = 0;
  for (const line of file.source.split('\n')) {
    if (length >= file.source.length / count && line.startsWith('__d(')) {
      parts.push([]);
      length = 0;
    }
    parts.at(-1).push(line);
    length += line.length;
  }
  const nameOf = (index) => file.filename.replace(/\.js$/, `.${index + 1}-${parts.length}.js`);
  return parts.map((part, index) => ({
    ...file,
    filename: nameOf(index),
    source: part.join('\n'),
    metadata: { ...file.metadata, requires: index === 0 ? file.metadata.requires : [nameOf(index - 1)] },
  }));
};
config.serializer.customSerializer = async (entry, polyfills, graph, options) => {
  const output = await serialize(entry, polyfills, graph, options);
  if (graph.transformOptions.platform !== 'web' || !output.artifacts) return output;
  const cutUp = (file, count) => {
    if (output.artifacts.some(({ type }) => type === 'map')) return [file]; // which is for the whole file
    const parts = cut(file, count);
    output.artifacts.splice(output.artifacts.indexOf(file), 1, ...parts);
    return parts;
  };
  const scripts = output.artifacts.filter(({ type }) => type === 'js');

  // What two screens share would be fetched before the first of them is wanted. `sharedCode.web.ts` fetches it in time.
  const common = scripts.find(({ filename }) => filename.includes('/__common-'));
  for (const { metadata } of scripts) metadata.requires = metadata.requires.filter((name) => name !== common?.filename);
  const shared = common ? cutUp(common, 3) : [];
  for (const { metadata } of shared) metadata.isAsync = true;

  const first = output.artifacts.filter(({ originFilename }) => originFilename === 'index.ts');
  const names = JSON.stringify(shared.map(({ filename }) => `/${filename}`));
  for (const file of first) addLine(file, `var __SHARED_CODE__ = ${names};`);
  for (const part of first.filter(({ type }) => type === 'js').flatMap((file) => cutUp(file, 3))) {
    // A start runs most of these scripts, which a browser compiles faster in one go than function by function.
    addLine(part, '//# allFunctionsCalledOnLoad');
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
