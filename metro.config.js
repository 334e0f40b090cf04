const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Start-up pays for what is evaluated, not for what is bundled: a module runs when it is first used.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});
// The build settings are written into the code, so a build with others must not take it from the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

const notTheApp = new RegExp(`^${__dirname}/(club-server|journeys|dist)/`);
config.resolver.blockList = [config.resolver.blockList, notTheApp].flat().filter(Boolean);

// The gallery of kit pieces takes the app's place in a build of its own.
if (process.env.EXPO_PUBLIC_GALLERY === 'true') {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name.replace('/foundation/startup/entry', '/gallery/entry'), platform);
}

module.exports = config;
