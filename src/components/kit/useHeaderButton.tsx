import { useNavigation } from '@react-navigation/native';
import { useEffect, type ComponentType } from 'react';
import { useLatest } from '@/core/useLatest';
import { Button, StyleSheet } from './kit';

type HeaderButton = { label: string; Icon: ComponentType; onPress: () => void };

/** The button at the right of the screen's header. `shown` is false if the user may not use it, or can't yet. */
export function useHeaderButton({ label, Icon, onPress }: HeaderButton, shown = true) {
  const navigation = useNavigation();
  const press = useLatest(onPress);

  useEffect(
    () =>
      navigation.setOptions({
        headerRight: () =>
          shown && (
            <Button accessibilityLabel={label} buttonStyle={styles.button} onPress={press}>
              <Icon />
            </Button>
          ),
      }),
    [navigation, label, Icon, press, shown],
  );
}

const styles = StyleSheet.create({ button: { padding: 15 } });
