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
config.serializer.customSerializer = async (entry, polyfills, graph, options) => {
  const output = await serialize(entry, polyfills, graph, options);
  const files = (graph.transformOptions.platform === 'web' && output.artifacts) || [];

  // What two screens share would be fetched before the first of them is wanted. `sharedCode.web.ts` fetches it in time.
  const shared = files.find(({ filename, type }) => type === 'js' && filename.includes('/__common-'));
  if (shared) shared.metadata.isAsync = true;

  for (const file of files.filter(({ originFilename }) => originFilename === 'index.ts')) {
    if (shared) addLine(file, `var __SHARED_CODE__ = ${JSON.stringify(`/${shared.filename}`)};`);
    // A start runs most of this script, which a browser compiles faster in one go than function by function.
    addLine(file, '//# allFunctionsCalledOnLoad');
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
