/*
 * Puts an error boundary around a screen and draws the page that stands in for it after a render
 * error. The route's name goes to the boundary, which logs and reports it with the error. Pressing
 * the first button clears the boundary's failed state, so the children are mounted anew; if they
 * throw again, this page returns.
 */
import type { ReactNode } from 'react';
import { FilledButton } from '@/components/kit/FilledButton';
import { SafeAreaView, StyleSheet, Text } from '@/components/kit/kit';
import { palette, secondary } from '@/components/theme/palette';
import { useTexts } from '@/texts/texts';
import { ErrorBoundary } from './ErrorBoundary';

type Props = {
  route: { name: string };
  navigation: { canGoBack: () => boolean; goBack: () => void };
  children: ReactNode;
};

/** Wraps every screen. If one fails, the user can try again or go back. */
export function ScreenBoundary({ route, navigation, children }: Props) {
  // Read here because `instead` runs inside the render of a class component, where a hook can't be
  // called.
  const texts = useTexts((table) => table.screenFailure);
  return (
    <ErrorBoundary
      name={route.name}
      instead={(again) => (
        <SafeAreaView style={styles.page}>
          <Text text={texts.text} style={styles.text} />
          <FilledButton buttonStyle={styles.button} buttonText={texts.again} onPress={again} />
          {navigation.canGoBack() && (
            <FilledButton
              colors={secondary}
              buttonStyle={styles.button}
              buttonText={texts.back}
              onPress={navigation.goBack}
            />
          )}
        </SafeAreaView>
      )}
    >
      {children}
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: 15,
    paddingHorizontal: 28,
    backgroundColor: palette.page,
  },
  text: { marginBottom: 15, fontSize: 20, textAlign: 'center', color: palette.white },
  button: { padding: 17 },
});
