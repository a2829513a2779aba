/*
 * Generates Android and iOS projects with Expo's prebuild and checks the written files as text,
 * along with the packages that autolinking finds. Each call of `generate` works in a new folder
 * below one temporary directory, with a market's settings as its environment, so no test sees the
 * project of another. A failed prebuild does not throw but comes back as `failure`, which is why
 * the tests look at that before they read a file.
 */
import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { settingsFor } from '@sandbox/settings';

import { permissionReasons } from '@/config/byMarket/phoneLanguages';
import { headingFontOf, type Market } from '@/config/markets';

const root = join(__dirname, '../..');
const copies = mkdtempSync(join(tmpdir(), 'quorvamobile-project-'));
// The linked folders inside the copies go as links. What they point to in the repository stays.
afterAll(() => rmSync(copies, { recursive: true, force: true }));

/**
 * Adds the prefix without which Expo does not hand a variable to the app's code: API_URL becomes
 * EXPO_PUBLIC_API_URL.
 */
const settingsOf = (market: Market) =>
  Object.fromEntries(
    Object.entries(settingsFor(market, 'https://shop.test')).map(([name, value]) => [`EXPO_PUBLIC_${name}`, value]),
  );

/** Generates the project in a copy, away from the developer's own project and `.env.local`. */
function generate(settings: Record<string, string>, platform: 'android' | 'ios' = 'android') {
  const folder = mkdtempSync(join(copies, 'app-'));
  for (const file of [
    'package.json',
    'app.config.ts',
    'react-native.config.js',
    'src/config',
    'src/utils',
    'modules',
  ]) {
    cpSync(join(root, file), join(folder, file), { recursive: true });
  }
  // Links spare a copy for each project. The type 'junction' matters on Windows only, where such a
  // link needs no special rights.
  for (const name of ['node_modules', 'assets']) symlinkSync(join(root, name), join(folder, name), 'junction');

  // The program gets these variables in place of the developer's environment, so a setting left in
  // the shell cannot change the result. `CI` keeps Expo from asking questions. The settings are
  // spread last and win over the values before them.
  const run = (program: string, ...words: string[]) =>
    spawnSync(process.execPath, [join(root, 'node_modules/expo/bin', program), ...words], {
      cwd: folder,
      encoding: 'utf8',
      env: { NODE_ENV: 'development', PATH: process.env.PATH, CI: '1', EXPO_OFFLINE: '1', ...settings },
    });
  const { status, stderr } = run('cli', 'prebuild', '--platform', platform, '--no-install');
  // A process ended by a signal has the status null, which counts as a failure too.
  return {
    failure: status === 0 ? undefined : stderr,
    // Paths begin below the platform's folder, and a missing file throws.
    read: (file: string) => readFileSync(join(folder, platform, file), 'utf8'),
    /** The packages that Gradle or CocoaPods is told to build. */
    linked: () =>
      Object.keys(JSON.parse(run('autolinking', 'react-native-config', '-p', platform, '--json').stdout).dependencies),
    /** The native modules of Expo and of the app itself, as the build reads them. */
    modules: () => run('autolinking', 'resolve', '-p', platform, '--json').stdout,
  };
}

test("a market's project is that market's app, and asks for no more than it needs", () => {
  const { failure, read, linked, modules } = generate({ ...settingsOf('Poland'), EXPO_PUBLIC_VERSION_NAME: '2.3.4' });
  expect(failure).toBeUndefined();

  expect(read('app/src/main/res/values/strings.xml')).toContain('"app_name">Tarnix<');
  expect(read('app/build.gradle')).toContain("applicationId 'com.dalvero.quorvamobile.poland'");
  expect(read('app/build.gradle')).toContain('versionName "2.3.4"');
  expect(read('app/src/main/res/values/styles.xml')).toContain('windowSplashScreenAnimatedIcon');

  const activity = read('app/src/main/java/com/dalvero/quorvamobile/poland/MainActivity.kt');
  // `[^}]+` lets no closing brace lie between the two parts, so the call has to come before the
  // first block in the function ends.
  expect(activity).toMatch(/fun onNewIntent[^}]+setIntent\(newIntent\)/);
  // The order matters: the intent's data has to be gone before `super.onCreate` can see it.
  expect(activity).toMatch(/fun onCreate[^}]+intent\.data = null[^}]+super\.onCreate/);
  expect(activity).toMatch(/fun onActivityResult[^}]+== 204[^}]+"unusablePicture"[^}]+RESULT_CANCELED/);

  const manifest = read('app/src/main/AndroidManifest.xml');
  expect(manifest).toContain('android:allowBackup="false"');
  expect(manifest).toContain('android:dataExtractionRules="@xml/data_extraction_rules"');
  expect(read('app/src/main/res/xml/data_extraction_rules.xml')).toMatch(/<device-transfer>\s*<exclude domain="root"/);
  // Only the icon's presence is checked, as reading a missing file throws.
  expect(() => read('app/src/main/res/drawable-hdpi/ic_launcher.png')).not.toThrow();
  expect(manifest).toContain('android:screenOrientation="portrait"');
  // Directly before the closing tag, the property belongs to the application and not to one
  // activity.
  expect(manifest).toMatch(/PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY" android:value="true"\/>\s*<\/application>/);
  // Merely leaving a permission out would not do: a library's manifest can bring it back when the
  // manifests are merged, and this mark removes it there.
  expect(manifest).toContain('RECORD_AUDIO" tools:node="remove"');
  expect(manifest).toContain('SYSTEM_ALERT_WINDOW" tools:node="remove"');

  // The template's own changes, and ours behind them.
  expect(manifest).toMatch(/configChanges="keyboard\|[^"]+\|fontScale\|density\|locale\|[^"]+\|fontWeightAdjustment"/);

  const properties = read('gradle.properties');
  // Comparing all matches, not just one, also fails if the template's own line is still there
  // beside the new one.
  expect(properties.match(/^org\.gradle\.jvmargs=.*/gm)).toEqual([
    'org.gradle.jvmargs=-Xmx4096m -XX:MaxMetaspaceSize=1024m',
  ]);
  expect(properties).toContain('android.packagingOptions.excludes=**/libadeum.so');

  expect(read('build.gradle')).not.toContain('fullstory');
  const packages = linked();
  expect(packages).toContain('react-native-screens');
  expect(packages).not.toContain('@fullstory/react-native');
  // The lookbehind takes a name only where a quote opens it. The comparison is strict about order
  // and number, so a module listed twice would fail.
  const ours = modules().match(/(?<=")expo\.modules\.(httpclient|callstate|monitoring)\.\w+/g);
  expect(ours).toEqual([
    'expo.modules.callstate.CallStateModule',
    'expo.modules.httpclient.HttpClientPackage',
    'expo.modules.monitoring.MonitoringModule',
  ]);
});

test('settings name another id, and bring the recorder with its Gradle plugin', () => {
  // The names without the public prefix are read while the project is generated. Expo by itself
  // does not put them in the app's code.
  const { failure, read, linked } = generate({
    ...settingsOf('Brazil'),
    APPLICATION_ID: 'br.shop.orders',
    EXPO_PUBLIC_RECORDER_ORG: 'o-1',
    RECORDER_VERSION: '1.60.0',
  });
  expect(failure).toBeUndefined();
  expect(read('app/src/main/res/values/strings.xml')).toContain('"app_name">Ostravel<');
  expect(read('app/build.gradle')).toContain("applicationId 'br.shop.orders'");
  expect(read('app/build.gradle')).toContain("org 'o-1'");
  expect(read('build.gradle')).toContain('com.fullstory:gradle-plugin-local:1.60.0');
  expect(linked()).toContain('@fullstory/react-native');
});

test("an iPhone's project has the settings, links and packages of the market's app", () => {
  const settings = { EXPO_PUBLIC_VERSION_NAME: '2.3.4', VERSION_CODE: '57', APP_STORE_ID: '1234' };
  const { failure, read, linked, modules } = generate({ ...settingsOf('Poland'), ...settings }, 'ios');
  expect(failure).toBeUndefined();

  const project = read('Tarnix.xcodeproj/project.pbxproj');
  expect(project).toMatch(/PRODUCT_BUNDLE_IDENTIFIER = "?com\.dalvero\.quorvamobile\.poland/);
  // The pattern runs from the setting to the end of its block and on to the name behind it, which
  // ties the value to that one build configuration.
  expect(project).toMatch(/APS_ENVIRONMENT = development;[^}]+\};\s+name = Debug;/);
  expect(project).toMatch(/APS_ENVIRONMENT = production;[^}]+\};\s+name = Release;/);
  // The entitlement holds the variable and not a value, so each build configuration fills in its
  // own.
  expect(read('Tarnix/Tarnix.entitlements')).toContain('<string>$(APS_ENVIRONMENT)</string>');

  // White space between tags is dropped, so that a key and its value can be looked for as one
  // string.
  const info = read('Tarnix/Info.plist').replace(/>\s+</g, '><');
  // The array of URL schemes is left open, so more may follow the first. The one of background
  // modes is closed and has to hold exactly one.
  for (const [key, value] of Object.entries({
    CFBundleDisplayName: '<string>Tarnix</string>',
    CFBundleShortVersionString: '<string>2.3.4</string>',
    CFBundleVersion: '<string>57</string>',
    AppStoreID: '<string>1234</string>',
    CFBundleURLSchemes: '<array><string>dalveroconsumer</string>',
    UIBackgroundModes: '<array><string>remote-notification</string></array>',
    EXDefaultScreenOrientationMask: '<string>UIInterfaceOrientationMaskPortrait</string>',
    UISceneDelegateClassName: '<string>EXExpoAppSceneDelegate</string>',
  })) {
    expect(info).toContain(`<key>${key}</key>${value}`);
  }

  // The window is the scene's, which passes on links; a second one would start the app twice.
  const delegate = read('Tarnix/AppDelegate.swift');
  expect(delegate).toContain('class AppDelegate: ExpoAppDelegate, ExpoReactNativeFactoryProvider');
  expect(delegate).toMatch(/open url: URL[^}]+RCTLinkingManager/);
  expect(delegate).not.toContain('startReactNative');
  // Whatever connects before that would keep what it is answered.
  expect(delegate).toMatch(
    /URLCache\.shared = URLCache\(memoryCapacity: 0, diskCapacity: 0\)[^}]+ExpoReactNativeFactory\(/,
  );

  // The list has to be exactly these three, in this order. A permission that is not listed gets no
  // handler in the build.
  expect(read('Podfile')).toMatch(/setup_permissions\(\[\s+'Camera',\s+'PhotoLibrary',\s+'Notifications',\s+\]\)/);
  const packages = linked();
  expect(packages).toContain('@ua/react-native-airship');
  expect(packages).not.toContain('@fullstory/react-native');
  expect(modules()).toContain('"CallStateModule"');
});

test("an iPhone's project speaks the market's language, and has the letters that its texts ask for", () => {
  const { failure, read } = generate(settingsOf('Thailand'), 'ios');
  expect(failure).toBeUndefined();

  const info = read('Pradelune/Info.plist').replace(/>\s+</g, '><');
  expect(info).toContain('<key>CFBundleDevelopmentRegion</key><string>th</string>');
  expect(info).toContain('<key>CFBundleLocalizations</key><array><string>th</string><string>en</string></array>');
  expect(info).toContain('<key>ITSAppUsesNonExemptEncryption</key><false/>');
  for (const [key, reason] of Object.entries(permissionReasons.th)) {
    expect(info).toContain(`<key>${key}</key><string>${reason}</string>`);
  }
  // The Thai reasons stand in `Info.plist` itself, the English ones in a file for that language.
  expect(read('Pradelune/Supporting/en.lproj/InfoPlist.strings')).toContain(
    `NSPhotoLibraryAddUsageDescription = "${permissionReasons.en.NSPhotoLibraryAddUsageDescription}";`,
  );

  // An iPhone finds a font by the name in its file, which is written in two bytes for each letter.
  const files = [...read('Pradelune.xcodeproj/project.pbxproj').matchAll(/path = "\.\.\/(\S+\.ttf)"/g)];
  // The project's paths start in its `ios` folder, so what follows `../` is read from the
  // repository's root.
  const fonts = files.map(([, file = '']) => readFileSync(join(root, file)));
  // Two families with three faces each make six names, such as SourceSansPro-Bold.
  const names = ['SourceSansPro', headingFontOf('Thailand')].flatMap(font =>
    ['Regular', 'SemiBold', 'Bold'].map(face => `${font}-${face}`),
  );
  // `swap16` turns Node's little-endian text into the big-endian one of a font file: the letter S
  // is 53 00 before and 00 53 after. Names found in no font stay in the list, so a failure tells
  // which they are.
  expect(names.filter(name => !fonts.some(font => font.includes(Buffer.from(name, 'utf16le').swap16())))).toEqual([]);
  // As many entries as names, so a font listed beyond those six fails as well.
  expect(info.match(/[^>]+\.ttf/g)).toHaveLength(names.length);
});

test.each<{ wrong: Record<string, string>; says: string }>([
  {
    wrong: { EXPO_PUBLIC_API_URL: '', EXPO_PUBLIC_API_KEY: '' },
    says: 'needs EXPO_PUBLIC_API_URL, EXPO_PUBLIC_API_KEY:',
  },
  { wrong: { EXPO_PUBLIC_API_SITE_ID: '99' }, says: "99, which is no market's" },
])('no project with $wrong', ({ wrong, says }) => {
  // The wrong values come last and replace the market's own. If a project were generated after
  // all, `failure` would be undefined and the check would fail.
  expect(generate({ ...settingsOf('Poland'), ...wrong }).failure).toContain(says);
});

test('the example names every setting', () => {
  const example = readFileSync(join(root, '.env.example'), 'utf8');
  // The line break in front counts a name only at the beginning of a line, so one behind a # does
  // not do. Names that are missing stay in the list and show in the failure.
  expect(Object.keys(settingsOf('Poland')).filter(name => !example.includes(`\n${name}=`))).toEqual([]);
});
