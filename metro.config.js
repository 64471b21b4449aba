const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings are written into the code: other settings must not meet modules kept from before.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

// Arabic as it is written: six times shorter than as escapes.
config.transformer.minifierConfig.output.ascii_only = false;

// Shows another root component in place of the app's, to look at parts alone.
const entry = process.env.SCRATCH_ENTRY;
if (entry) {
  const resolve = config.resolver.resolveRequest;
  config.resolver.resolveRequest = (context, name, platform) =>
    name === '@/app/AppRoot'
      ? { type: 'sourceFile', filePath: require('path').resolve(entry) }
      : (resolve ?? context.resolveRequest)(context, name, platform);
}

module.exports = config;
