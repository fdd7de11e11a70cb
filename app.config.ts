import type { ConfigPlugin } from 'expo/config-plugins';
import { withAppDelegate, withMainActivity } from 'expo/config-plugins';
import type { ExpoConfig } from 'expo/config';

const name = 'KorvaneIntegrator';

/** The phone projects start whatever is registered as "main" unless they are told our name. */
const withRegisteredName: ConfigPlugin = (config) => {
  const rename = (source: string) => {
    if (!source.includes('"main"')) throw new Error('The phone project names its root component elsewhere');
    return source.replace('"main"', `"${name}"`);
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

const config: ExpoConfig = {
  name,
  slug: 'korvane-integrator',
  version: '0.2.9',
  orientation: 'portrait',
  userInterfaceStyle: 'dark',
  backgroundColor: '#2B3137',
  platforms: ['android', 'ios', 'web'],
  android: {
    package: 'com.korvane.integrator',
    // The push service's own file; without it the application runs and gets no messages.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  ios: { bundleIdentifier: 'com.korvane.integrator' },
  web: { bundler: 'metro', output: 'single' },
  runtimeVersion: { policy: 'appVersion' },
  updates: process.env.UPDATES_URL ? { url: process.env.UPDATES_URL } : { enabled: false },
  plugins: [
    'expo-localization',
    'expo-notifications',
    'expo-secure-store',
    ['expo-splash-screen', { backgroundColor: '#2B3137' }],
    '@react-native-community/datetimepicker',
    [
      'react-native-maps',
      {
        androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_KEY,
        iosGoogleMapsApiKey: process.env.GOOGLE_MAPS_KEY,
      },
    ],
    withRegisteredName as never,
  ],
  experiments: { reactCompiler: true },
};

export default config;
