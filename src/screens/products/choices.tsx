/*
 * Draws the cards for tracking centres and devices, and the summary sections that repeat what was
 * chosen. The wizard steps use the cards with a press handler or a button inside, while the
 * summary sections show them plain. Both cards share one base style and one table of sizes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { PackagesHeader } from '@/components/packages/WizardPackageItem';
import { palette } from '@/components/theme/palette';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';
import { productTypes } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import type { ProductWizardData, TrackingCenter } from './data';

/**
 * Leaving out `onPress` makes the card a mere display.
 */
type CenterProps = { center: TrackingCenter; onPress?: () => void; children?: ReactNode };

/**
 * With `onPress` the card is a button; without it the card is disabled and has no role, so a
 * screen reader doesn't announce a button that does nothing. The children follow the title, which
 * takes up the free width and so pushes them to the right edge.
 */
export function TrackingCenterCard({ center: { title, svg: Logo }, onPress, children }: CenterProps) {
  const sizes = useSizes(designValues);
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={title}
      disabled={!onPress}
      style={[styles.card, styles.center, sizes.centerSize]}
      onPress={onPress}
    >
      <View style={[styles.logo, sizes.logoSize]}>
        <Logo width="80%" height="80%" />
      </View>
      <Text text={title} style={[styles.centerTitle, sizes.centerTitleSize]} />
      {children}
    </TouchableOpacity>
  );
}

/**
 * Without a `place` its line is dropped, while the lines for `name` and `about` are drawn in any
 * case.
 */
type DeviceProps = { place?: string; name?: string; about: string; children?: ReactNode };

/**
 * The text lines may shrink, so a long name wraps and doesn't push the children, such as a delete
 * button, out of the card.
 */
export function DeviceCard({ place, name, about, children }: DeviceProps) {
  const sizes = useSizes(designValues);
  return (
    <View style={[styles.card, styles.device, sizes.deviceSize]}>
      <View style={styles.lines}>
        {place && <Text text={place} style={[styles.place, sizes.smallSize]} />}
        <Text text={name} style={[styles.name, sizes.nameSize]} />
        <Text text={about} style={[styles.about, sizes.smallSize]} />
      </View>
      {children}
    </View>
  );
}

/**
 * Only the heading comes from the texts, since the chosen centre already carries its title. If no
 * centre is set, the heading stands alone.
 */
export function ChosenTrackingCenter({ data: { selectedTrackingCenter } }: { data: ProductWizardData }) {
  const { dataTrackingCenter } = useTexts(
    (table) =>
      productTypes(table).ScreenCustomerSubscriptionsKorvaneProductsDMC
        .ScreenCustomerSubscriptionsKorvaneProductsDMCSummary,
  );
  return (
    <>
      <PackagesHeader header={dataTrackingCenter} />
      {selectedTrackingCenter && <TrackingCenterCard center={selectedTrackingCenter} />}
    </>
  );
}

/**
 * Shows the premise's name above the camera's name and the device type below it. Without
 * `deviceInfo` only the heading is drawn.
 */
export function ChosenCamera({ data: { deviceInfo } }: { data: ProductWizardData }) {
  const { relatedDevice } = useTexts(
    (table) =>
      productTypes(table).ScreenCustomerSubscriptionsKorvaneProductsCloud
        .ScreenCustomerSubscriptionsKorvaneProductsCloudSummary,
  );
  return (
    <>
      <PackagesHeader header={relatedDevice} />
      {deviceInfo && (
        <DeviceCard place={deviceInfo.premiseName} name={deviceInfo.name} about={deviceInfo.deviceTypeName} />
      )}
    </>
  );
}

/**
 * Keeps both kinds of card in line with each other; changing a margin here moves both.
 */
const aside = { modelMarginLeft: 20, modelMarginRight: 20, modelMarginTop: 15 };

/**
 * One table serves both cards, so each of them computes the sizes of the other as well.
 * `smallSize` applies to the place and to the text below the name.
 */
const designValues = [
  { variableName: 'centerSize', values: { ...aside, modelHeight: 80 } },
  { variableName: 'logoSize', values: { modelWidth: 100, modelHeight: 80 } },
  {
    variableName: 'centerTitleSize',
    values: { modelFontSize: 14, modelMarginLeft: 20, modelMarginRight: 15 },
  },
  { variableName: 'deviceSize', values: { ...aside, modelPadding: 15 } },
  { variableName: 'smallSize', values: { modelFontSize: 12 } },
  { variableName: 'nameSize', values: { modelFontSize: 14, modelMarginTop: 3, modelMarginBottom: 3 } },
] as const;

/**
 * The device card has no colours of its own in the theme and takes its background from here too,
 * through the shared `card` style.
 */
const { trackingCenterCard: colors } =
  ColorTheme.ScreenCustomerSubscriptionsKorvaneProductsDMCDataTrackingCenter;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', borderRadius: 5, backgroundColor: colors.background },
  center: { overflow: 'hidden' },
  logo: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.imageContainerBackground,
  },
  centerTitle: { flex: 1, fontWeight: '500', color: colors.title },
  device: { justifyContent: 'space-between' },
  lines: { flexShrink: 1 },
  place: { color: palette.cardLabel },
  name: { fontWeight: '500', color: palette.white },
  about: { color: palette.white },
});
