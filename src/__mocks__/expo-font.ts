/** Every font counts as loaded, so that icons draw at once. */
module.exports = { ...jest.requireActual('expo-font'), isLoaded: () => true, useFonts: () => [true, null] };
