const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Start-up pays for what is evaluated, not for what is bundled: a module runs when it is first used.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});
config.resolver.blockList = [config.resolver.blockList, /\/(club-server|journeys|dist)\/.*/].flat().filter(Boolean);

module.exports = config;
