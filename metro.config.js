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

module.exports = config;
