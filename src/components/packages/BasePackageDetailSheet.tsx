/*
 * Fills a `PackageSheet` with the details of one subscription package: description, features,
 * supported devices and a close button. `rightValues` turns the package into one value per
 * feature, and the component walks `rights` to draw a row for each, pairing the label in `texts`
 * with that value. A text value is printed, while a boolean becomes a tick or a cross through
 * `Mark`. The price in the header is worked out by `PackageSheet`, and only the header's colour is
 * chosen here.
 */
import type { ReactNode } from 'react';
import { FilledButton } from '@/components/kit/FilledButton';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import type { SheetProps } from '@/components/sheets/sheetControl';
import { palette, secondary } from '@/components/theme/palette';
import { ColorTheme } from '@/components/theme/theme';
import type { SubscriptionPackage } from '@/core/backend/packages';
import type { DeviceType } from '@/core/devices/deviceTypes';
import { SvgIconCheckBlue, SvgIconXmarkGray } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';
import { textFor } from '@/texts/texts';
import { PackageSheet, SheetSection, SheetText } from './PackageSheet';
import { packagePrice } from './price';

/**
 * The order here is the order of the rows on the sheet. `TextKey` and the result type of
 * `rightValues` are derived from this list, so a new entry doesn't compile until it has a value
 * there and a label in the texts.
 */
const rights = [
  'userLimit',
  'premiseLimit',
  'deviceLimit',
  'deviceManagement',
  'incidentReport',
  'informationLimit',
  'addonPackageSupport',
  'serviceManagement',
  'userAuthorization',
  'sso',
  'apiSupport',
] as const;

type TextKey =
  (typeof rights)[number] | 'month' | 'year' | 'day' | 'last' | 'free' | 'taxExcluded' | 'description';
/**
 * One object serves the whole sheet: the feature labels, the section titles, and the `month`,
 * `year`, `free` and `taxExcluded` texts that `PackageSheet` needs for the prices.
 */
export type PackageSheetTexts = Record<
  TextKey | 'unlimited' | 'packageFeatures' | 'supportedDevices',
  string
> & {
  deviceTypes: Record<DeviceType, string>;
};

export type PackageSheetProps = {
  pack: SubscriptionPackage;
  texts: PackageSheetTexts;
  closeText: string;
  /** Below the prices. */
  headerLine?: string;
  /** Between the description and the features. */
  children?: ReactNode;
};

/** The details of a base package. */
export function BasePackageDetailSheet(props: PackageSheetProps & SheetProps) {
  const { pack, texts, closeText, headerLine, children, sheet } = props;
  const sizes = useSizes(designValues);
  const values = rightValues(pack, texts);

  // The header counts as free only when both the monthly and the yearly price come to zero, so a
  // package with 0 a month and 1200 a year gets the `paid` colour. Without `deviceTypes` the last
  // section keeps its title and has no lines.
  return (
    <PackageSheet
      sheet={sheet}
      name={pack.name}
      prices={{ pack, texts }}
      headerColor={headerBackground[packagePrice(pack).free ? 'free' : 'paid']}
      headerLine={headerLine}
    >
      <SheetSection title={texts.description}>
        <SheetText text={pack.description} />
      </SheetSection>
      {children}
      <SheetSection title={texts.packageFeatures}>
        {rights.map((right) => (
          <View key={right} style={[styles.right, sizes.rightSize]}>
            <Text text={texts[right]} style={[styles.label, sizes.lineTextSize]} />
            {typeof values[right] === 'boolean' ? (
              <Mark given={values[right]} />
            ) : (
              <Text text={values[right]} style={[styles.value, sizes.lineTextSize]} />
            )}
          </View>
        ))}
      </SheetSection>
      <SheetSection title={texts.supportedDevices}>
        {(pack.deviceTypes ?? []).map((type) => (
          <SheetText key={type} text={textFor(texts.deviceTypes, type)} />
        ))}
      </SheetSection>
      <FilledButton
        colors={secondary}
        buttonStyle={sizes.closeSize}
        buttonText={closeText}
        buttonTextStyle={sizes.closeTextSize}
        onPress={sheet.close}
      />
    </PackageSheet>
  );
}

const Mark = ({ given }: { given: boolean }) =>
  given ? <SvgIconCheckBlue width={18} height={14} /> : <SvgIconXmarkGray width={15} height={15} />;

function rightValues(
  pack: SubscriptionPackage,
  texts: PackageSheetTexts,
): Record<(typeof rights)[number], string | boolean> {
  // From 999 upwards a limit reads as unlimited, and a missing one counts as 0: 998 gives "998",
  // 999 gives `texts.unlimited` and null gives "0".
  const limit = (most?: number | null) => ((most ?? 0) >= 999 ? texts.unlimited : String(most ?? 0));
  // The type of each value decides how its row looks. The `!!` turns a missing flag into false,
  // which draws a cross, while '-' is a string and so is printed as text.
  return {
    userLimit: limit(pack.maxUser),
    premiseLimit: limit(pack.maxPremise),
    deviceLimit: limit(pack.maxDevice),
    deviceManagement: '-',
    incidentReport: `${texts.last} ${pack.reportingPeriod ?? 0} ${texts.day}`,
    informationLimit: String(pack.maxDailyPush ?? 0),
    addonPackageSupport: !!pack.addon,
    serviceManagement: !!pack.technicalService,
    userAuthorization: !!pack.roleManagement,
    sso: '-',
    apiSupport: '-',
  };
}

const designValues = [
  { variableName: 'lineTextSize', values: { modelFontSize: 12 } },
  { variableName: 'rightSize', values: { modelMarginTop: 10, modelMarginLeft: 27, modelMarginRight: 27 } },
  { variableName: 'closeSize', values: { modelHeight: 50, modelMarginTop: 50 } },
  { variableName: 'closeTextSize', values: { modelFontSize: 14 } },
] as const;

const { headerBackground } = ColorTheme.ScreenCustomerAddWizard.components.packageDetailBottomSheet;

const styles = StyleSheet.create({
  right: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  label: { flexShrink: 1, color: palette.packageDetail },
  value: { fontWeight: '600', color: palette.productTitle },
});
