const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

function namesRecorder(file) {
  const path = join(__dirname, file);
  return existsSync(path) && /fullstory/i.test(readFileSync(path, 'utf8'));
}

// The recorder's package fails a build that its config plugin has not prepared. Gradle and CocoaPods read this file
// without the build's settings, so it asks the generated project.
module.exports = {
  dependencies: {
    '@fullstory/react-native': {
      platforms: {
        ...(namesRecorder('android/build.gradle') ? {} : { android: null }),
        ...(namesRecorder('ios/Podfile') ? {} : { ios: null }),
      },
    },
  },
};
