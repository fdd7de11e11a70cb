/*
 * Shows details in a sheet with one button to choose and one to close. `PackageDetailSheet` fills
 * `ChooseSheet` with a package's description and supported devices, and `ChooseSheet` adds the
 * name, the prices if there is a package, and the buttons. The caller learns of the choice through
 * `onChoose`.
 */
import type { ReactNode } from 'react';
import { FilledButton } from '@/components/kit/FilledButton';
import { PackageSheet, SheetSection, SheetText } from '@/components/packages/PackageSheet';
import type { SheetProps } from '@/components/sheets/sheetControl';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';
import { productTypes } from '@/texts/sections';
import { textFor, useTexts, type TextTable } from '@/texts/texts';
import type { Product } from './allProductTypes';
import type { ProductPackage } from './data';
import { packageDeviceTypeLabels } from './packageDeviceTypes';

const sheetTexts = (table: TextTable) => productTypes(table).components.SubscriptionPackageDetailBottomSheet;

type ChooseProps = SheetProps & {
  name: string;
  /**
   * Left out for something that has no prices, such as a monitoring centre; `prices` is then
   * undefined.
   */
  pack?: ProductPackage;
  children: ReactNode;
  onChoose: () => void;
};

/** Describes a package or a monitoring centre, with a button to choose it. */
export function ChooseSheet({ sheet, name, pack, children, onChoose }: ChooseProps) {
  const texts = useTexts(sheetTexts);
  const sizes = useSizes(designValues);

  // The sheet is told to close first, so the request doesn't come after whatever `onChoose`
  // starts, such as a navigation.
  const choose = () => {
    sheet.close();
    onChoose();
  };

  return (
    <PackageSheet
      sheet={sheet}
      name={name}
      prices={pack && { pack, texts }}
      headerColor={colors.headerBackground}
      listSize={sizes.listSize}
      buttons={
        <>
          <FilledButton
            colors={colors.continueButton}
            buttonStyle={sizes.buttonSize}
            buttonText={texts.choose}
            buttonTextStyle={sizes.buttonTextSize}
            onPress={choose}
          />
          <FilledButton
            colors={colors.closeButton}
            buttonStyle={[sizes.buttonSize, sizes.lastButtonSize]}
            buttonText={texts.close}
            buttonTextStyle={sizes.buttonTextSize}
            onPress={sheet.close}
          />
        </>
      }
    >
      {children}
    </PackageSheet>
  );
}

type PackageProps = SheetProps & {
  pack: ProductPackage;
  /**
   * Decides the section of supported devices: `'all'` gives one general line, another truthy value
   * lists the package's own `deviceTypes`, and a falsy value drops the section.
   */
  devices: Product['devices'];
  onChoose: () => void;
};

/**
 * `pack` and `devices` are taken out; the rest, including `onChoose` and the sheet's control, goes
 * on to `ChooseSheet` unchanged.
 */
export function PackageDetailSheet({ pack, devices, ...sheet }: PackageProps) {
  const texts = useTexts(sheetTexts);
  return (
    <ChooseSheet {...sheet} name={pack.name} pack={pack}>
      <SheetSection title={texts.extensionPackageContent}>
        <SheetText text={pack.description} />
      </SheetSection>
      {devices && (
        <SheetSection title={texts.supportedDevices}>
          {devices === 'all' ? (
            <SheetText text={texts.allDeviceTypes} />
          ) : (
            pack.deviceTypes?.map((type) => (
              <SheetText key={type} text={textFor(packageDeviceTypeLabels, type)} />
            ))
          )}
        </SheetSection>
      )}
    </ChooseSheet>
  );
}

/**
 * Can stand below the components because they read it while rendering, after the module has
 * loaded. `as const` keeps the variable names as literal types instead of plain strings.
 */
const designValues = [
  { variableName: 'listSize', values: { modelHeight: 230 } },
  {
    variableName: 'buttonSize',
    values: { modelHeight: 67, modelMarginLeft: 10, modelMarginRight: 10, modelMarginTop: 20 },
  },
  { variableName: 'lastButtonSize', values: { modelMarginBottom: 30 } },
  { variableName: 'buttonTextSize', values: { modelFontSize: 14 } },
] as const;

const colors =
  ColorTheme.ScreenCustomerSubscriptionsKorvaneProductsTypes.components.SubscriptionPackageDetailBottomSheet;
