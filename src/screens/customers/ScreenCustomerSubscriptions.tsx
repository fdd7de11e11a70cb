/*
 * Shows a customer's packages in sections by kind, opens the details of a subscription package and
 * starts the purchase of another product. loadSubscriptions supplies the sections: it drops empty
 * kinds and leaves data undefined for a kind that couldn't be loaded, so the screen can tell the
 * two apart. Each section also names the key under which its records hold their package, and that
 * key decides whether a row can be pressed and swiped. The load is tied to packageChanges and
 * useReloadOnReturn, and a failed section offers a button that reloads.
 */
import { DetailTab } from '@/components/details/DetailTab';
import { Button, StyleSheet, Text, View } from '@/components/kit/kit';
import { AddButton } from '@/components/lists/AddButton';
import { useLoad } from '@/components/loading/useLoad';
import { useReloadOnReturn } from '@/components/loading/useReloadOnReturn';
import { BasePackageDetailSheet } from '@/components/packages/BasePackageDetailSheet';
import { SheetSection } from '@/components/packages/PackageSheet';
import { priceText } from '@/components/packages/price';
import { packageCardSize } from '@/components/packages/WizardPackageItem';
import { SwipeContainer } from '@/components/rows/SwipeContainer';
import { useSheet } from '@/components/sheets/useSheet';
import { palette, stateColor } from '@/components/theme/palette';
import { ColorTheme } from '@/components/theme/theme';
import { deviceChanges } from '@/core/backend/devices';
import type { CustomerPackage } from '@/core/backend/packages';
import { premiseChanges } from '@/core/backend/premises';
import { toFiveMinuteParts } from '@/core/dates';
import type { DetailParams, ScreenProps } from '@/core/navigation/screen';
import { sumOf } from '@/core/observable';
import { PermissionStore } from '@/core/session/permissions';
import { useSizes } from '@/core/sizes/sizes';
import { textFor, useTexts } from '@/texts/texts';
import { CustomerPackageCard } from './CustomerPackageCard';
import { loadSubscriptions, paymentStatus } from './subscriptions';

export function ScreenCustomerSubscriptions({ navigation, route }: ScreenProps<DetailParams>) {
  const texts = useTexts((table) => table.ScreenCustomers.ScreenCustomerDetails.ScreenCustomerSubscriptions);
  const { fieldHint: tryAgain } = useTexts((table) => table.loadFailure);
  const sizes = useSizes(designValues);
  const { payload, titleText } = route.params.topComponentData;
  // The result is undefined if all four requests failed, and an empty array if all four were
  // answered without a package. One failed kind among empty ones still gives a section, so the
  // array then has the length 1 and the empty text stays away.
  const sections = useLoad((watch) => loadSubscriptions(payload.id, watch), {
    changes: packageChanges,
  });
  useReloadOnReturn(sections);
  const details = useSheet(BasePackageDetailSheet);
  const allowed = PermissionStore.getPermissions('customerScreens');

  const showDetails = (held: CustomerPackage) => {
    const sheetTexts = texts.components.PackageDetailBottomSheet;
    const status = paymentStatus(held);
    // A record without its subscription package has nothing to show, so pressing its row does
    // nothing. The check also narrows the type for pack below.
    if (!held.subscriptionPackage) return;
    // Without createdAt the header line is left falsy instead of holding a label with no date. The
    // colour depends on the shown status, not the stored one: a cancelled package stored as ACTIVE
    // becomes CANCEL in paymentStatus, so stateColor gets true for it.
    details.show({
      pack: held.subscriptionPackage,
      texts: sheetTexts,
      closeText: sheetTexts.cancel,
      headerLine:
        held.createdAt && `${sheetTexts.createdAtTime}: ${toFiveMinuteParts(held.createdAt).dateAndTime}`,
      children: (
        <SheetSection title={sheetTexts.paymentStatus}>
          <Text
            text={textFor(sheetTexts.paymentStatuses, status)}
            style={[
              styles.status,
              { color: stateColor(components.packageDetailBottomSheet.paymentStatuses, status !== 'ACTIVE') },
            ]}
          />
        </SheetSection>
      ),
    });
  };

  // Both values come from the route params, not from the loaded sections.
  const addProduct = () =>
    navigation.navigate('ScreenCustomerSubscriptionsKorvaneProductsWizardStart', {
      data: { customerId: payload.id, customerName: titleText },
    });

  // While data is undefined neither the empty text nor the add button appears. An empty array is
  // truthy, so a customer without packages gets both, provided that one of the two permissions is
  // granted. The button in a failed section reloads all sections, not just its own.
  return (
    <View style={styles.tab}>
      <DetailTab load={sections}>
        {sections.data?.length === 0 && (
          <Text text={texts.empty} style={[styles.empty, sizes.emptyTextSize]} />
        )}
        {sections.data && (allowed.newDigitalProductEnabled || allowed.newExtensionPackageEnabled) && (
          <View style={sizes.addButtonSize}>
            <AddButton text={texts.newPackageAdd} onPress={addProduct} />
          </View>
        )}
        {sections.data?.map(({ title, packageKey, data }) => (
          <View key={title}>
            <Text text={texts[title]} style={[styles.header, sizes.packagesHeaderSize]} />
            {!data && (
              <Button
                buttonStyle={[styles.missing, sizes.cardSize]}
                buttonText={tryAgain}
                buttonTextStyle={[styles.again, sizes.missingTextSize]}
                onPress={sections.reload}
              />
            )}
            {data?.map((held) => {
              // The key differs by section, such as addonPackage for extensionPackages. If the
              // package is missing, the card gets no name and priceText an empty object.
              const pack = held[packageKey];
              const card = (
                <CustomerPackageCard
                  name={pack?.name}
                  price={priceText(pack ?? {}, texts)}
                  creationTime={held.createdAt}
                  paymentStatus={paymentStatus(held)}
                />
              );
              // Only this kind opens the sheet, because showDetails reads
              // held.subscriptionPackage. The row and its swipe button do the same; other kinds
              // show the plain card.
              return packageKey === 'subscriptionPackage' ? (
                <SwipeContainer
                  key={held.id}
                  swipable={() => card}
                  onPress={() => showDetails(held)}
                  rightComponent={() => (
                    <Button
                      buttonStyle={[styles.option, sizes.packageOptionSize]}
                      buttonText={texts.detail}
                      buttonTextStyle={[styles.optionText, sizes.packageOptionTextSize]}
                      onPress={() => showDetails(held)}
                    />
                  )}
                />
              ) : (
                <View key={held.id}>{card}</View>
              );
            })}
          </View>
        ))}
      </DetailTab>
    </View>
  );
}

/** Purchases count as changes of devices. A device's own package ends when the device or its premise is deleted. */
const packageChanges = sumOf(premiseChanges, deviceChanges);

/**
 * The component above can use this because it reads the value while rendering, after the module
 * has been evaluated. The names are the keys read from sizes, so rename both together.
 */
const designValues = [
  packageCardSize,
  { variableName: 'missingTextSize', values: { modelFontSize: 14 } },
  {
    variableName: 'packagesHeaderSize',
    values: { modelFontSize: 14, modelMarginTop: 15, modelMarginLeft: 20, modelMarginRight: 20 },
  },
  {
    variableName: 'packageOptionSize',
    values: { modelWidth: 50, modelHeight: 50, modelMarginTop: 15, modelMarginRight: 20 },
  },
  { variableName: 'packageOptionTextSize', values: { modelFontSize: 10 } },
  { variableName: 'addButtonSize', values: { modelMarginTop: 20 } },
  {
    variableName: 'emptyTextSize',
    values: { modelFontSize: 14, modelMarginTop: 200, modelMarginLeft: 20, modelMarginRight: 20 },
  },
] as const;

/**
 * Has to stay above styles, which reads both values while the module is being evaluated.
 */
const { packageOption, components } = ColorTheme.ScreenCustomerDetails.ScreenCustomerSubscriptions;

const styles = StyleSheet.create({
  tab: { flex: 1 },
  header: { fontWeight: '500', color: ColorTheme.defaultTextColor },
  empty: { textAlign: 'center', color: ColorTheme.defaultTextColor },
  missing: { alignItems: 'center', borderRadius: 5, backgroundColor: components.packageItem.background },
  again: { color: palette.accent },
  option: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: packageOption.background,
  },
  optionText: { color: packageOption.text },
  status: { textAlign: 'center', fontWeight: '600' },
});
