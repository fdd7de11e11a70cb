/*
 * Prepares the app's language and splash while the module loads, then renders the providers, the
 * navigation and the layers above it. Navigation is shared through navigationRef, which the
 * container fills and the back button handler reads.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { StyleSheet, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { followBackButton } from '@/platform/back';
import { frame } from '@/platform/frame';
import { onForegroundMessage } from '@/platform/push';
import { deviceLanguage, setLanguage } from '@/texts/texts';
import { RootStack } from './navigation/RootStack';
import { navigationRef } from './navigationRef';
import { log } from './reporting/log';
import { showSplash } from './splash';
import { SplashOverlay } from './SplashOverlay';
import { Toast } from './Toast';

// Runs on import, before the first render, so the first texts already have the device's language.
setLanguage(deviceLanguage);
showSplash();

/**
 * The default colours are spread again because a bare colors object would replace the whole set,
 * not just the background.
 */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: ColorTheme.background } };

export function AppRoot() {
  useEffect(() => {
    onForegroundMessage(({ title, body }) => log(title, body));
    // The handler reads navigationRef at each press, so registering it once is enough. It returns
    // false when there is no page to go back to.
    followBackButton(() => {
      if (!navigationRef.canGoBack()) return false;
      navigationRef.goBack();
      return true;
    });
  }, []);

  // Toast and SplashOverlay follow the navigation as siblings, which draws them above the pages.
  return (
    <GestureHandlerRootView style={styles.window}>
      <StatusBar barStyle="light-content" />
      <View style={styles.frame}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <BottomSheetModalProvider>
            <NavigationContainer
              ref={navigationRef}
              theme={theme}
              documentTitle={{ formatter: () => 'KorvaneIntegrator' }}
            >
              <RootStack />
            </NavigationContainer>
          </BottomSheetModalProvider>
          <Toast />
          <SplashOverlay />
        </SafeAreaProvider>
      </View>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', backgroundColor: '#1B1F23' },
  frame: { width: frame.width, flex: 1, overflow: 'hidden', backgroundColor: ColorTheme.background },
});
