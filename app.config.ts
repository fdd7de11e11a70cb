import type { ConfigPlugin, Mod } from 'expo/config-plugins';
import {
  CodeGenerator,
  withAndroidManifest,
  withAppBuildGradle,
  withAppDelegate,
  withMainActivity,
  withMainApplication,
  withProjectBuildGradle,
} from 'expo/config-plugins';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const name = 'KorvaneIntegrator';
const background = '#2B3137';
/** Has a margin around the logo: phones crop icons to different shapes. */
const icon = './src/core/icons/application.png';
/** Without any key, a map crashes the application; with a wrong key the map stays empty. */
const mapKey = process.env.GOOGLE_MAPS_KEY || 'none';

/** The generated phone projects start a component named "main", but ours is registered under the application's name. */
const withRegisteredName: ConfigPlugin = (config) => {
  const rename = (source: string) => {
    const renamed = source.replace('"main"', `"${name}"`);
    if (!renamed.includes(`"${name}"`))
      throw new Error('The phone project names its root component elsewhere');
    return renamed;
  };
  const android = withMainActivity(config, (mod) => {
    mod.modResults.contents = rename(mod.modResults.contents);
    return mod;
  });
  return withAppDelegate(android, (mod) => {
    mod.modResults.contents = rename(mod.modResults.contents);
    return mod;
  });
};

/** Up to Android 9 the camera takes no picture without this permission; later phones aren't asked for it. */
const withStorageForOldCameras: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const name = 'android.permission.WRITE_EXTERNAL_STORAGE';
    const others = (manifest['uses-permission'] ?? []).filter(({ $ }) => $['android:name'] !== name);
    const limit = { 'android:maxSdkVersion': '28', 'tools:replace': 'android:maxSdkVersion' };
    manifest['uses-permission'] = [...others, { $: { 'android:name': name, ...limit } }];
    return mod;
  });

type Lines = { tag: string; anchor: RegExp; offset: number; newSrc: string };

/** Adds lines to a generated file, or replaces them if an earlier run has added them. */
const withLines =
  <File extends { contents: string }>(withFile: ConfigPlugin<Mod<File>>, lines: Lines): ConfigPlugin =>
  (config) =>
    withFile(config, (mod) => {
      const src = mod.modResults.contents;
      mod.modResults.contents = CodeGenerator.mergeContents({ src, comment: '//', ...lines }).contents;
      return mod;
    });

/** The Bluetooth library reads the SDK version to compile against from another property than all others. */
const withOneAndroid = withLines(withProjectBuildGradle, {
  tag: 'one-android',
  anchor: /^apply plugin: "expo-root-project"/,
  offset: 1,
  newSrc: 'ext.compileSdk = ext.compileSdkVersion',
});

/** Gradle reads the password itself, so that no file contains it. Without a keystore it signs with the debug key. */
const withSignature = withLines(withAppBuildGradle, {
  tag: 'signature',
  anchor: /^dependencies {/,
  offset: 0,
  newSrc: `if (System.getenv('ANDROID_KEYSTORE')) {
    android.signingConfigs.create('release') {
        storeFile file(System.getenv('ANDROID_KEYSTORE'))
        storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
        keyAlias System.getenv('ANDROID_KEY_ALIAS')
        keyPassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
    }
    android.buildTypes.release.signingConfig = android.signingConfigs.release
}`,
});

const beforeReactNative = { anchor: /^ *loadReactNative\(this\)/, offset: 0 };

/** Android's navigation bar takes its colour from the system's mode before the application sets its own mode. */
const withDarkStart = withLines(withMainApplication, {
  tag: 'dark-start',
  ...beforeReactNative,
  newSrc: `    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_YES
    )`,
});

/**
 * When a connection breaks, Android's HTTP client retries even a POST that creates a record, and React Native takes a
 * truncated reply for a complete one. Replies are never streamed, and web sockets don't pass through this interceptor.
 * Only a phone build compiles these lines.
 */
const withWholeReplies = withLines(withMainApplication, {
  tag: 'whole-replies',
  ...beforeReactNative,
  newSrc: `    com.facebook.react.modules.network.OkHttpClientProvider.run {
      setOkHttpClientFactory {
        // Drops idle connections before servers do, so that no request uses a dead one.
        val kept = okhttp3.ConnectionPool(5, 4, java.util.concurrent.TimeUnit.SECONDS)
        createClientBuilder().connectionPool(kept).addNetworkInterceptor { chain ->
          val request = chain.request()
          try {
            chain.proceed(request).also { it.body?.source()?.request(Long.MAX_VALUE) }
          } catch (broken: java.io.IOException) {
            // The client doesn't retry after a ProtocolException.
            val creates = request.method == "POST" && !request.url.encodedPath.endsWith("/queries")
            throw if (creates) java.net.ProtocolException(broken.toString()) else broken
          }
        }.build()
      }
    }`,
});

/** Grows with the version: a phone refuses a build with a lower code than the installed one. */
const versionCode = version.split('.').reduce((code, part) => code * 1000 + parseInt(part, 10), 0);

const config: ExpoConfig = {
  name,
  slug: 'korvane-integrator',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'dark',
  backgroundColor: background,
  icon,
  platforms: ['android', 'ios', 'web'],
  android: {
    package: 'com.korvane.integrator',
    versionCode,
    adaptiveIcon: { foregroundImage: icon, backgroundColor: background },
    // The push service's own file; without it the application runs and gets no messages.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      // The system's dialog listens, not the application.
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  ios: {
    bundleIdentifier: 'com.korvane.integrator',
    infoPlist: {
      NSSpeechRecognitionUsageDescription: 'Allow $(PRODUCT_NAME) to write down what you say',
      // Keeps a panel connected while the installer looks up the Wi-Fi password in another application.
      UIBackgroundModes: ['bluetooth-central'],
    },
  },
  web: { bundler: 'metro', output: 'single' },
  runtimeVersion: { policy: 'appVersion' },
  updates: process.env.UPDATES_URL ? { url: process.env.UPDATES_URL } : { enabled: false },
  plugins: [
    'expo-localization',
    // Android shows only the silhouette of this picture.
    ['expo-notifications', { icon: './src/core/icons/notification.png' }],
    'expo-location',
    ['expo-image-picker', { photosPermission: false }],
    'expo-secure-store',
    // Otherwise Android finds no Bluetooth device while the phone's location is switched off.
    ['react-native-ble-manager', { neverForLocation: true }],
    // The same size as the logo of the splash that the application then draws in its place.
    ['expo-splash-screen', { backgroundColor: background, image: icon, imageWidth: 172 }],
    '@react-native-community/datetimepicker',
    ['react-native-maps', { androidGoogleMapsApiKey: mapKey, iosGoogleMapsApiKey: mapKey }],
    withRegisteredName as never,
    withStorageForOldCameras as never,
    withOneAndroid as never,
    withSignature as never,
    withDarkStart as never,
    withWholeReplies as never,
  ],
  experiments: { reactCompiler: true },
};

export default config;
