/*
 * Prepares the application while the module loads and draws its outermost frame. Token renewal,
 * the first language and the splash are set up before the first render; an effect then connects
 * push messages, the back button and navigation from the page. The screens lie between the phone's
 * bars, while sheets, toast and splash follow them as siblings and so are drawn above them.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';
import { StatusBar } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { DoublePressGuard, notePress } from '@/components/kit/DoublePressGuard';
import { InsideBars } from '@/components/kit/InsideBars';
import { Platform, StyleSheet, View } from '@/components/kit/kit';
import { SheetHost } from '@/components/sheets/SheetHost';
import { ColorTheme } from '@/components/theme/theme';
import { _getNewToken } from '@/core/backend/auth';
import { renewTokensWith } from '@/core/backend/client';
import { navigationRef } from '@/core/navigation/navigationRef';
import { log } from '@/core/reporting/log';
import { showSplash } from '@/core/splash';
import { followBackButton } from '@/platform/back';
import { appWidth } from '@/platform/appWindow';
import { offerNavigation } from '@/platform/page';
import { onForegroundMessage } from '@/platform/push';
import { windowMetrics } from '@/platform/windowMetrics';
import { deviceLanguage, setLanguage } from '@/texts/texts';
import { RootStack } from './RootStack';
import { SplashOverlay } from './SplashOverlay';
import { ToastOverlay } from './ToastOverlay';

renewTokensWith(() => _getNewToken());
// Holds until an account is applied at sign-in or restore, which sets the language of that user.
setLanguage(deviceLanguage);
showSplash();

const font = (fontWeight: '400' | '500' | '600' | '700') => ({ fontFamily: 'System', fontWeight });
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: ColorTheme.background },
  // In a browser the navigation's default fonts differ from the font of all other texts. Android needs them: there some
  // weights only exist under the names of these fonts.
  ...(Platform.OS === 'web' && {
    fonts: { regular: font('400'), medium: font('500'), bold: font('600'), heavy: font('700') },
  }),
};

export function AppRoot() {
  // The empty dependency list connects these handlers once, after the first mount. They use
  // navigationRef rather than a navigation prop, because this component stands outside the
  // container.
  useEffect(() => {
    onForegroundMessage(({ title, body }) => log(title, body));
    followBackButton(() => {
      // False reports that there is no screen to go back to, so the press was not used here.
      if (!navigationRef.canGoBack()) return false;
      navigationRef.goBack();
      return true;
    });
    offerNavigation((name, params) => navigationRef.navigate(name, params));
  }, []);

  // The capture handler on the outermost view is asked before any view inside it, so notePress
  // learns of a touch even when a button handles it.
  return (
    <GestureHandlerRootView style={styles.window} onStartShouldSetResponderCapture={notePress}>
      <StatusBar barStyle="light-content" />
      <View style={styles.application}>
        <SafeAreaProvider initialMetrics={windowMetrics}>
          <BetweenBars>
            <NavigationContainer
              ref={navigationRef}
              theme={theme}
              documentTitle={{ formatter: () => 'KorvaneIntegrator' }}
            >
              <RootStack />
            </NavigationContainer>
          </BetweenBars>
          {/* Sheets can only measure the keyboard from the whole window. They keep clear of the bars themselves. */}
          <SheetHost />
          <ToastOverlay />
          <SplashOverlay />
        </SafeAreaProvider>
      </View>
      <DoublePressGuard />
    </GestureHandlerRootView>
  );
}

/** Android draws the application beneath the phone's own bars. This keeps the screens between them. */
function BetweenBars({ children }: { children: ReactNode }) {
  // The hook stands before the early return because React needs the same hooks in each render. On
  // iOS the children get no padding here.
  const { top, bottom } = useSafeAreaInsets();
  if (Platform.OS === 'ios') return children;
  return (
    <View style={[styles.between, { paddingTop: top, paddingBottom: bottom }]}>
      <InsideBars top bottom>
        {children}
      </InsideBars>
    </View>
  );
}

/**
 * The window fills the screen and centres the application, so its own colour shows at the sides
 * wherever appWidth keeps the application narrower.
 */
const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', backgroundColor: '#1B1F23' },
  between: { flex: 1 },
  application: { ...appWidth, flex: 1, overflow: 'hidden', backgroundColor: ColorTheme.background },
});
