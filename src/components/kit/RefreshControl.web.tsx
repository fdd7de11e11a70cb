/*
 * Draws a pressable icon above the wrapped list and calls `onRefresh` on a press. While
 * `refreshing` is true, a spinner takes the icon's place and the button is disabled, so another
 * press can't start a second reload.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, TouchableOpacity, View, type RefreshControlProps } from 'react-native';
import { SvgIconRefreshLight } from '@/core/icons/icons';
import { useTexts } from '@/texts/texts';

/**
 * `ItemList` looks up its failure text with this key, so both platform variants must export it
 * under the same name.
 */
export const refreshHint = 'buttonHint';

/** A list can't be pulled down in a browser, so a button above it reloads. The list passes itself as `children`. */
export function RefreshControl(props: RefreshControlProps & { children?: ReactNode }) {
  const { refreshing, onRefresh, enabled = true, style, children } = props;
  const label = useTexts((texts) => texts.iconLabels.refresh);
  return (
    <View style={style}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-busy={refreshing}
        disabled={refreshing || !enabled}
        onPress={onRefresh}
        style={{ height: 28, alignItems: 'center', justifyContent: 'center' }}
      >
        {refreshing ? (
          <ActivityIndicator size={16} color="#999999" />
        ) : (
          <SvgIconRefreshLight width={16} height={16} style={{ opacity: 0.5 }} />
        )}
      </TouchableOpacity>
      {children}
    </View>
  );
}
