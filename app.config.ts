// Expo translates this file alone: this lets it load the app's own.
import 'tsx/cjs';

import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withGradleProperties,
  withMainActivity,
  withXcodeProject,
} from 'expo/config-plugins';

import { permissionReasons, phoneLanguages } from './src/config/byMarket/phoneLanguages';
import { CountryAppName, headingFontOf, type Market, marketOf } from './src/config/markets';
import { isRecord } from './src/utils/isRecord';

/** Markets without a name of their own go by the brand that their logo shows. */
const launcherNames: Record<Market, string> = {
  Argentina: 'Quelmar',
  Brazil: 'Ostravel',
  Chile: 'Quelmar',
  Colombia: 'Quelmar',
  DominicanRepublic: 'Quelmar',
  Mexico: 'Ferolanta',
  MexicoWholesaler: 'Ferolanta',
  NewZealand: 'Trisnova',
  ...CountryAppName,
};

const { env } = process;
const market = marketOf(env.EXPO_PUBLIC_API_SITE_ID);

/** What generates a native project, and what Gradle and Xcode call for a release's bundle. */
const phoneCommands = ['prebuild', 'run:android', 'run:ios', 'export:embed'];

function checkSettings() {
  const missing = ['API_SITE_ID', 'API_URL', 'API_URL_V2', 'API_URL_BFF', 'API_KEY']
    .map(name => `EXPO_PUBLIC_${name}`)
    .filter(name => !env[name]);
  if (missing.length > 0) throw new Error(`A build for a phone needs ${missing.join(', ')}: see .env.example.`);
  if (!market) throw new Error(`EXPO_PUBLIC_API_SITE_ID is ${env.EXPO_PUBLIC_API_SITE_ID}, which is no market's.`);
}

if (process.argv.some(word => phoneCommands.includes(word))) checkSettings();

const applicationId = env.APPLICATION_ID || ['com.dalvero.quorvamobile', market?.toLowerCase() ?? []].flat().join('.');

const headingFont = headingFontOf(market);
const faces = { 400: '400Regular', 600: '600SemiBold', 700: '700Bold' };

type Weight = keyof typeof faces;
type Letters = (weight: Weight) => string;

const fontsIn = (path: string) => `node_modules/@expo-google-fonts/${path}`;
const sourceSans: Letters = weight => fontsIn(`source-sans-pro/SourceSansPro_${faces[weight]}.ttf`);
const headings = {
  Domine: (weight: Weight) => fontsIn(`domine/${faces[weight]}/Domine_${faces[weight]}.ttf`),
  Lora: (weight: Weight) => fontsIn(`lora/${faces[weight]}/Lora_${faces[weight]}.ttf`),
  Trirong: (weight: Weight) => fontsIn(`trirong/Trirong_${faces[weight]}.ttf`),
}[headingFont];

const family = (fontFamily: string, letters: Letters, weights: Weight[]) => ({
  fontFamily,
  fontDefinitions: weights.map(weight => ({ path: letters(weight), weight })),
});

const fonts = {
  android: {
    fonts: [
      family('SourceSansPro-Regular', sourceSans, [400, 600, 700]),
      family('SourceSansPro-SemiBold', sourceSans, [600]),
      family('SourceSansPro-Bold', sourceSans, [700]),
      family(`${headingFont}-Regular`, headings, [400, 600, 700]),
      family(`${headingFont}-SemiBold`, headings, [600]),
      family(`${headingFont}-Bold`, headings, [700]),
    ],
  },
  // An iPhone sorts them into families by itself.
  ios: { fonts: [sourceSans, headings].flatMap(letters => [letters(400), letters(600), letters(700)]) },
};

/** From Android 12 on `allowBackup` says nothing about the move to a new phone: these rules do, and leave all out. */
function withoutBackup(project: ExpoConfig): ExpoConfig {
  const everything = ['root', 'file', 'database', 'sharedpref', 'external'].map(
    domain => `    <exclude domain="${domain}" path="." />`,
  );
  const rules = ['cloud-backup', 'device-transfer'].flatMap(way => [`  <${way}>`, ...everything, `  </${way}>`]);
  const withRules = withDangerousMod(project, [
    'android',
    mod => {
      const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      const file = ['<data-extraction-rules>', ...rules, '</data-extraction-rules>', ''].join('\n');
      writeFileSync(join(folder, 'data_extraction_rules.xml'), file);
      return mod;
    },
  ]);
  return withAndroidManifest(withRules, mod => {
    const { $: attributes } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    Object.assign(attributes, { 'android:dataExtractionRules': '@xml/data_extraction_rules' });
    return mod;
  });
}

/** Adds lines of our own to a generated file, before the one that the anchor finds. */
function addLines(file: { contents: string }, tag: string, newSrc: string, anchor: RegExp) {
  const merged = CodeGenerator.mergeContents({ src: file.contents, tag, newSrc, anchor, offset: 0, comment: '//' });
  file.contents = merged.contents;
}

// An activity that is opened again, also from the recent apps, still has the link that once started it.
const forgetOldLink = `    val fromRecentApps = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || fromRecentApps) intent.data = null`;

// React Native drops a link that comes before it runs, and looks for it here later.
const keepNewLink = `  override fun onNewIntent(newIntent: android.content.Intent) {
    setIntent(newIntent)
    super.onNewIntent(newIntent)
  }
`;

/** An Android follows each link once. */
const withLinksFollowedOnce = (project: ExpoConfig): ExpoConfig =>
  withMainActivity(project, mod => {
    addLines(mod.modResults, 'old-link', forgetOldLink, /super\.onCreate\(/);
    addLines(mod.modResults, 'new-link', keepNewLink, /override fun onCreate\(/);
    return mod;
  });

// 204 is the cropper's error, on which the picker's package throws where nobody can catch it. So the picker hears that
// the user has cancelled, and `platform/imagePicker` what has happened. Remove with a package that answers by itself:
// https://github.com/expo/expo/issues/48011
const hearOfUnusablePicture = `  override fun onActivityResult(requestCode: Int, resultCode: Int, data: android.content.Intent?) {
    val isUnusable = resultCode == 204
    if (isUnusable) reactHost?.currentReactContext?.emitDeviceEvent("unusablePicture")
    super.onActivityResult(requestCode, if (isUnusable) RESULT_CANCELED else resultCode, data)
  }
`;

/** A picture that an Android can't read or hold doesn't end the app. */
const withAnyPicture = (project: ExpoConfig): ExpoConfig =>
  withMainActivity(project, mod => {
    addLines(mod.modResults, 'unusable-picture', hearOfUnusablePicture, /override fun onCreate\(/);
    return mod;
  });

/** For any other change the system makes the activity anew, after which camera and gallery no longer open. */
const followedChanges = [
  'fontScale',
  'density',
  'locale',
  'layoutDirection',
  'navigation',
  'touchscreen',
  'colorMode',
  'fontWeightAdjustment',
];

/** The app goes on while the phone's settings change; `followDisplaySize` draws it anew where that is needed. */
const withOneActivity = (project: ExpoConfig): ExpoConfig =>
  withAndroidManifest(project, mod => {
    const { $: attributes } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const known = attributes['android:configChanges']?.split('|') ?? [];
    attributes['android:configChanges'] = [...new Set([...known, ...followedChanges])].join('|');
    return mod;
  });

/** Without it Android 16 turns the app with a tablet, whatever orientation it asks for. */
const withAskedOrientation = (project: ExpoConfig): ExpoConfig =>
  withAndroidManifest(project, mod => {
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    const property = [{ $: { 'android:name': name, 'android:value': 'true' } }];
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults), { property });
    return mod;
  });

/** A release's build checks each package, for which the template's memory is too small. */
const withMemoryForReleases = (project: ExpoConfig): ExpoConfig =>
  withGradleProperties(project, mod => {
    for (const line of mod.modResults) {
      if (line.type !== 'property' || line.key !== 'org.gradle.jvmargs') continue;
      line.value = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';
    }
    return mod;
  });

const APS_ENVIRONMENT = 'APS_ENVIRONMENT';

/** A debug build is signed for the push service's test side. Xcode reads the variable in the entitlements. */
const withPushEnvironments = (project: ExpoConfig): ExpoConfig =>
  withXcodeProject(project, mod => {
    for (const build of Object.values(mod.modResults.pbxXCBuildConfigurationSection())) {
      if (!isRecord(build) || !isRecord(build.buildSettings)) continue;
      Object.assign(build.buildSettings, { [APS_ENVIRONMENT]: build.name === 'Debug' ? 'development' : 'production' });
    }
    return mod;
  });

/** An iPhone keeps answers on its disk, a user's own too, and would give them to the next user. */
const withoutKeptAnswers = (project: ExpoConfig): ExpoConfig =>
  withAppDelegate(project, mod => {
    const noCache = '    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)';
    addLines(mod.modResults, 'no-cache', noCache, /let delegate = ReactNativeDelegate\(\)/);
    return mod;
  });

/** `react-native.config.js` links the recorder's package only where this has prepared the project for it. */
const recorder: ExpoConfig['plugins'] = env.EXPO_PUBLIC_RECORDER_ORG
  ? [['@fullstory/react-native', { org: env.EXPO_PUBLIC_RECORDER_ORG, version: env.RECORDER_VERSION }]]
  : [];

const buildNumber = env.VERSION_CODE || '1';

const languages = market ? phoneLanguages[market] : (['en'] as const);

const config: ExpoConfig = {
  name: market ? launcherNames[market] : 'quorvamobile',
  slug: 'quorvamobile',
  scheme: 'dalveroconsumer',
  version: env.EXPO_PUBLIC_VERSION_NAME || '1.0.0',
  icon: './assets/icon.png',
  orientation: 'portrait',
  // The app has no dark colours: a phone in dark mode must not open it with a dark window.
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  locales: Object.fromEntries(languages.map(language => [language, { ios: permissionReasons[language] }])),
  android: {
    package: applicationId,
    versionCode: Number(buildNumber),
    googleServicesFile: env.GOOGLE_SERVICES_FILE || undefined,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#0073DA' },
    // Account, stores and basket stay on the phone.
    allowBackup: false,
    permissions: ['READ_PHONE_STATE'],
    blockedPermissions: ['android.permission.RECORD_AUDIO', 'android.permission.SYSTEM_ALERT_WINDOW'],
  },
  ios: {
    bundleIdentifier: applicationId,
    buildNumber,
    supportsTablet: true,
    // Games and videos lock landscape: iOS allows that only among the listed orientations, and not in a split view.
    requireFullScreen: true,
    // Beside the system's own the app has only standard encryption, for reports that wait on the phone.
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      CFBundleDevelopmentRegion: languages[0],
      CFBundleLocalizations: languages,
      ...permissionReasons[languages[0]],
      UISupportedInterfaceOrientations: [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationLandscapeLeft',
        'UIInterfaceOrientationLandscapeRight',
      ],
      ...(env.APP_STORE_ID && { AppStoreID: env.APP_STORE_ID, AppStoreCountry: env.APP_STORE_COUNTRY || undefined }),
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
    ['expo-font', fonts],
    ['expo-splash-screen', { image: './assets/icon.png', imageWidth: 120, backgroundColor: '#FFFFFF' }],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    ['expo-video', { supportsBackgroundPlayback: false, supportsPictureInPicture: false }],
    ['react-native-permissions', { iosPermissions: ['Camera', 'PhotoLibrary', 'Notifications'] }],
    // The icon's file name is its resource's, and that is what the push kit asks for.
    ['airship-expo-plugin', { android: { icon: './assets/ic_launcher.png' }, ios: { mode: `$(${APS_ENVIRONMENT})` } }],
    ...recorder,
    [
      'expo-build-properties',
      {
        // The monitoring agent's native library: the app doesn't use it, and Google refuses it.
        android: { packagingOptions: { exclude: ['**/libadeum.so'] } },
        // iOS 27 ends an app without it at its launch. Remove with Expo 58, which always has it.
        ios: { enableSceneSupport: true },
      },
    ],
  ],
};

const withAndroidProject = (project: ExpoConfig): ExpoConfig =>
  [
    withoutBackup,
    withLinksFollowedOnce,
    withAnyPicture,
    withOneActivity,
    withAskedOrientation,
    withMemoryForReleases,
  ].reduce((changed, change) => change(changed), project);

export default withPushEnvironments(withoutKeptAnswers(withAndroidProject(config)));
