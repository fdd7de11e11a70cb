import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'KorvaneIntegrator',
  slug: 'korvane-integrator',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'dark',
  backgroundColor: '#2B3137',
  platforms: ['android', 'ios', 'web'],
  android: { package: 'com.korvane.integrator', permissions: ['android.permission.POST_NOTIFICATIONS'] },
  ios: { bundleIdentifier: 'com.korvane.integrator' },
  web: { bundler: 'metro', output: 'single' },
  plugins: ['expo-localization', 'expo-secure-store', ['expo-splash-screen', { backgroundColor: '#2B3137' }]],
  experiments: { reactCompiler: true, tsconfigPaths: true },
};

export default config;
