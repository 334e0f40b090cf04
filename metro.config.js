const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Start-up pays for what is evaluated, not for what is bundled: a module runs when it is first used.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});
// The build settings are written into the code, so a build with others must not take it from the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// A start runs most of the page's first script, which a browser compiles faster in one go than function by function.
const serialize = config.serializer.customSerializer;
const hint = '//# allFunctionsCalledOnLoad\n';
const moveDownALine = (map) => JSON.stringify({ ...map, mappings: `;${map.mappings}` });
config.serializer.customSerializer = async (entry, polyfills, graph, options) => {
  const output = await serialize(entry, polyfills, graph, options);
  const isPage = graph.transformOptions.platform === 'web' && output.artifacts;
  for (const file of isPage ? output.artifacts : []) {
    if (file.originFilename !== 'index.ts') continue;
    file.source = file.type === 'map' ? moveDownALine(JSON.parse(file.source)) : hint + file.source;
  }
  return output;
};

const notTheApp = new RegExp(`^${__dirname}/(club-server|journeys|dist)/`);
config.resolver.blockList = [config.resolver.blockList, notTheApp].flat().filter(Boolean);

// Builds of their own that take the app's place: the gallery of kit pieces, and the empty page that the bench knows.
const otherEntries = { gallery: '/gallery/entry', empty: '/gallery/emptyPage' };
const otherEntry = otherEntries[process.env.EXPO_PUBLIC_BUILD];
if (otherEntry) {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name.replace('/foundation/startup/entry', otherEntry), platform);
}

module.exports = config;
