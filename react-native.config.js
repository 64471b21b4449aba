/* global __dirname */
const { existsSync } = require('node:fs');

// The generated project counts too: `pod install` may run in a shell without the setting.
const hasIosPush =
  !!process.env.GOOGLE_SERVICES_IOS_FILE || existsSync(`${__dirname}/ios/Tarv/GoogleService-Info.plist`);

// Only iOS needs these, for its push token. On Android their service would take the messages from Expo's.
const pushLibrary = { platforms: { android: null, ...(!hasIosPush && { ios: null }) } };

module.exports = {
  dependencies: {
    '@react-native-firebase/app': pushLibrary,
    '@react-native-firebase/messaging': pushLibrary,
  },
};
