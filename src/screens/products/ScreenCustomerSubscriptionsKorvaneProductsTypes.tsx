/*
 * Offers the kinds of product that the backend lists and leads to the first step of the chosen
 * one. The backend supplies names and descriptions, while `allProductTypes` supplies the picture
 * and the route, matched by `type`. The selection is a single type held in state, which the
 * continue button resolves to a product before it navigates. Products marked as limited must first
 * pass the package gate.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { RowList } from '@/components/lists/ListTab';
import { useLoad } from '@/components/loading/useLoad';
import { usePackageGate } from '@/components/packages/usePackageGate';
import { ColorTheme } from '@/components/theme/theme';
import { WizardStep } from '@/components/wizard/WizardStep';
import {
  _getKorvaneProductsDigitalProducts,
  _getKorvaneProductsExtensions,
  type BaseAddonPackage,
  type BaseDigitalProductPackage,
} from '@/core/backend/packages';
import { rows } from '@/core/backend/results';
import type { ScreenProps } from '@/core/navigation/screen';
import { useSizes } from '@/core/sizes/sizes';
import { useAction } from '@/core/useAction';
import { productTypes } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import { allProductTypes } from './allProductTypes';
import type { ProductWizardParams } from './data';

/**
 * The cards read only `name`, `description` and `type`, so add-ons and digital products can share
 * one list.
 */
type Kind = BaseAddonPackage | BaseDigitalProductPackage;

export function ScreenCustomerSubscriptionsKorvaneProductsTypes({
  navigation,
  route,
}: ScreenProps<ProductWizardParams>) {
  const texts = useTexts(productTypes);
  // Holds the type of at most one card: pressing another card replaces it, and pressing the
  // selected card again clears it.
  const [selected, setSelected] = useState('');
  // The requests run one after the other, and a falsy first result skips the second, so the user
  // never sees half of the list. An empty list is truthy, so having no add-ons still loads the
  // digital products. Add-ons come first in the result.
  const kinds = useLoad(async () => {
    const addons = await rows(_getKorvaneProductsExtensions());
    const digital = addons && (await rows(_getKorvaneProductsDigitalProducts()));
    return digital && [...addons, ...digital];
  });

  const hasRoom = usePackageGate(texts.noAddonPackageBottomSheetTexts);
  // Runs through `useAction`, whose `busy` flag the step gets while the gate is being awaited.
  const goOn = useAction(async () => {
    const product = allProductTypes[selected];
    // Stops when nothing sellable is selected. The check for `routeName` also narrows the type,
    // since an entry such as ALARM_VERIFICATION has only a picture, and the lines below need
    // `limited` and `routeName`.
    if (!product || !('routeName' in product)) return;
    const { customerId } = route.params.data;
    // DMC, IVR_CALL and SMS are limited and wait for the gate; the other products skip it. Without
    // room the user stays on this step.
    if (product.limited && !(await hasRoom({ customerId, type: 'ADDON_PACKAGE' }))) return;
    navigation.navigate(product.routeName, route.params);
  });

  return (
    <WizardStep progress={20} texts={texts} load={kinds} busy={goOn.busy} onContinue={goOn.run}>
      <RowList<Kind>
        rows={kinds.data}
        renderRow={(kind) => (
          <ProductTypeCard
            kind={kind}
            selected={kind.type === selected}
            onPress={() => setSelected(kind.type === selected ? '' : kind.type)}
          />
        )}
      />
    </WizardStep>
  );
}

type CardProps = {
  kind: Kind;
  selected: boolean;
  onPress: () => void;
};

/**
 * A type that `allProductTypes` doesn't know still shows its name and description, but has no
 * picture and can't be pressed. ALARM_VERIFICATION has its picture and is disabled too, because it
 * has no route.
 */
function ProductTypeCard({ kind: { name, description, type }, selected, onPress }: CardProps) {
  const sizes = useSizes(designValues);
  const product = allProductTypes[type];
  const Picture = product?.svg;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityLabel={name}
      aria-checked={selected}
      disabled={!product || !('routeName' in product)}
      style={[styles.card, sizes.cardSize]}
      onPress={onPress}
    >
      <View style={[styles.texts, sizes.textsSize]}>
        <Text text={name} style={[styles.name, sizes.nameSize]} />
        <Text text={description} style={[styles.description, sizes.descriptionSize]} />
      </View>
      {Picture && <Picture {...sizes.pictureSize} />}
      {selected && <View style={styles.selected} />}
    </TouchableOpacity>
  );
}

/**
 * Each `variableName` is the field under which the card reads the size, so both must be renamed
 * together. The picture is 123 high in a card of 119, and the card's hidden overflow cuts off the
 * rest.
 */
const designValues = [
  {
    variableName: 'cardSize',
    values: { modelHeight: 119, modelMarginLeft: 20, modelMarginRight: 20, modelMarginBottom: 20 },
  },
  { variableName: 'textsSize', values: { modelPadding: 17 } },
  { variableName: 'nameSize', values: { modelFontSize: 14 } },
  { variableName: 'descriptionSize', values: { modelFontSize: 11, modelMarginTop: 5 } },
  { variableName: 'pictureSize', values: { modelWidth: 111, modelHeight: 123 } },
] as const;

const { productTypeCard: colors } = ColorTheme.ScreenCustomerSubscriptionsKorvaneProductsTypes;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.background,
  },
  // Drawn over the picture, which would cover a border of the card.
  selected: { ...StyleSheet.absoluteFill, borderRadius: 10, borderWidth: 3, borderColor: colors.borderColor },
  texts: { flex: 1 },
  name: { fontWeight: '700', color: colors.title },
  description: { color: colors.description },
});
