import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FilledButton } from '@/components/kit/FilledButton';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import type { SheetProps } from '@/components/sheets/sheetControl';
import { SheetFrame } from '@/components/sheets/SheetFrame';
import { SheetList } from '@/components/sheets/SheetList';
import { palette, secondary } from '@/components/theme/records';
import { ColorTheme } from '@/components/theme/theme';
import type { SubscriptionPackage } from '@/core/backend/packages';
import { SvgIconCheckBlue, SvgIconXmarkGray } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';
import { textFor } from '@/texts/texts';
import { currencySymbol, packagePrice, priceText } from './price';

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
export type PackageSheetTexts = Record<
  TextKey | 'unlimited' | 'packageFeatures' | 'supportedDevices',
  string
> & {
  deviceTypes: Record<string, string>;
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

/** Everything that is told about a base package. */
export function BasePackageDetailSheet(props: PackageSheetProps & SheetProps) {
  const { pack, texts, closeText, headerLine, children, sheet } = props;
  const sizes = useSizes(designValues);
  const headerColor = colors.headerBackground[packagePrice(pack).free ? 'free' : 'paid'];
  const values = rightValues(pack, texts);

  return (
    <SheetFrame sheet={sheet} backgroundStyle={{ backgroundColor: headerColor }}>
      <View style={[styles.header, sizes.headerSize]}>
        <Text text={pack.name} style={[styles.name, sizes.nameSize]} />
        {pack.displayPrice ? (
          <Text
            text={`${currencySymbol(pack.currency)} ${Number(pack.displayPrice)}`}
            style={[styles.listPrice, sizes.listPriceSize]}
          />
        ) : null}
        <Text text={priceText(pack, texts)} style={[styles.price, sizes.priceSize]} />
        <Text text={texts.taxExcluded} style={[styles.note, sizes.noteSize]} />
        {headerLine && <Text text={headerLine} style={[styles.note, sizes.noteSize]} />}
      </View>
      <SheetList
        style={[styles.body, sizes.bodySize]}
        contentContainerStyle={sizes.contentSize}
        showsVerticalScrollIndicator={false}
      >
        <SheetSection title={texts.description}>
          <Text text={pack.description} style={[styles.centred, sizes.lineTextSize]} />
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
            <Text
              key={type}
              text={textFor(texts.deviceTypes, type)}
              style={[styles.centred, sizes.lineTextSize]}
            />
          ))}
        </SheetSection>
        <FilledButton
          colors={secondary}
          buttonStyle={sizes.closeSize}
          buttonText={closeText}
          buttonTextStyle={sizes.closeTextSize}
          onPress={sheet.close}
        />
      </SheetList>
      <Foot />
    </SheetFrame>
  );
}

/** Beside the phone's lower bar the sheet would show the header's colour again. */
function Foot() {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.body, { height: bottom, marginBottom: -bottom }]} />;
}

export function SheetSection({ title, children }: { title: string; children: ReactNode }) {
  const sizes = useSizes(designValues);
  return (
    <>
      <Text text={title} style={[styles.section, sizes.sectionSize]} />
      {children}
    </>
  );
}

const Mark = ({ given }: { given: boolean }) =>
  given ? <SvgIconCheckBlue width={18} height={14} /> : <SvgIconXmarkGray width={15} height={15} />;

function rightValues(
  pack: SubscriptionPackage,
  texts: PackageSheetTexts,
): Record<(typeof rights)[number], string | boolean> {
  const limit = (most?: number | null) => ((most ?? 0) >= 999 ? texts.unlimited : String(most ?? 0));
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
  {
    variableName: 'headerSize',
    values: { modelPaddingTop: 10, modelPaddingBottom: 25, modelPaddingLeft: 40, modelPaddingRight: 40 },
  },
  { variableName: 'nameSize', values: { modelFontSize: 22 } },
  { variableName: 'listPriceSize', values: { modelFontSize: 14, modelMarginTop: 4 } },
  { variableName: 'priceSize', values: { modelFontSize: 16, modelMarginTop: 4 } },
  { variableName: 'noteSize', values: { modelFontSize: 12, modelMarginTop: 4 } },
  { variableName: 'bodySize', values: { modelHeight: 394 } },
  {
    variableName: 'contentSize',
    values: { modelPaddingLeft: 40, modelPaddingRight: 40, modelPaddingBottom: 30 },
  },
  { variableName: 'sectionSize', values: { modelFontSize: 12, modelMarginTop: 21, modelMarginBottom: 8 } },
  { variableName: 'lineTextSize', values: { modelFontSize: 12 } },
  { variableName: 'rightSize', values: { modelMarginTop: 10, modelMarginLeft: 27, modelMarginRight: 27 } },
  { variableName: 'closeSize', values: { modelHeight: 50, modelMarginTop: 50 } },
  { variableName: 'closeTextSize', values: { modelFontSize: 14 } },
] as const;

const colors = ColorTheme.ScreenCustomerAddWizard.components.packageDetailBottomSheet;

const styles = StyleSheet.create({
  header: { alignItems: 'center' },
  body: { backgroundColor: colors.background },
  name: { fontWeight: '600', textAlign: 'center', color: palette.productTitle },
  listPrice: { textDecorationLine: 'line-through', color: palette.packageDetail },
  price: { fontWeight: '600', color: palette.productTitle },
  note: { color: palette.packageDetail },
  section: { fontWeight: '600', textAlign: 'center', color: palette.productTitle },
  centred: { textAlign: 'center', color: palette.packageDetail },
  right: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  label: { flexShrink: 1, color: palette.packageDetail },
  value: { fontWeight: '600', color: palette.productTitle },
});
