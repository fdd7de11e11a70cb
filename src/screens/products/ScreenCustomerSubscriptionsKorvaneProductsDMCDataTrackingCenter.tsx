/*
 * Lists the tracking centres as cards and lets the user pick one for the DMC product. Pressing a
 * card opens a sheet with the centre's description, and only choosing in that sheet moves the
 * wizard on to the DMC packages. The screen keeps no choice of its own: the picked centre travels
 * on in the route params.
 */
import { FlatList, StyleSheet, Text } from '@/components/kit/kit';
import { useSheet } from '@/components/sheets/useSheet';
import { palette } from '@/components/theme/palette';
import { WizardStep } from '@/components/wizard/WizardStep';
import { SvgIconArrowRightLight } from '@/core/icons/icons';
import type { ScreenProps } from '@/core/navigation/screen';
import { productTypes } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import { TrackingCenterCard } from './choices';
import { trackingCenters, type ProductWizardParams } from './data';
import { ChooseSheet } from './sheets';

export function ScreenCustomerSubscriptionsKorvaneProductsDMCDataTrackingCenter({
  navigation,
  route,
}: ScreenProps<ProductWizardParams>) {
  // Besides the wizard's own texts, this section has an entry for each centre, found by its
  // `type`. A new centre in `trackingCenters` therefore needs an entry with a title and a
  // description here.
  const texts = useTexts(
    (table) =>
      productTypes(table).ScreenCustomerSubscriptionsKorvaneProductsDMC
        .ScreenCustomerSubscriptionsKorvaneProductsDMCDataTrackingCenter,
  );
  const details = useSheet(ChooseSheet);

  return (
    <WizardStep progress={40} texts={{ ...texts, cancel: texts.back }}>
      <FlatList
        data={trackingCenters.map((center) => ({ ...center, title: texts[center.type].title }))}
        keyExtractor={({ type }) => type}
        renderItem={({ item: center }) => (
          <TrackingCenterCard
            center={center}
            onPress={() =>
              details.show({
                name: center.title,
                children: <Text text={texts[center.type].description} style={styles.description} />,
                // The params are spread first so that `purchases` reaches the later steps as the
                // same object. The centre goes along with the title added above, so the summary
                // can show its card without looking the title up again.
                onChoose: () =>
                  navigation.navigate('ScreenCustomerSubscriptionsKorvaneProductsDMCSubscriptionPackages', {
                    ...route.params,
                    data: { ...route.params.data, selectedTrackingCenter: center },
                  }),
              })
            }
          >
            <SvgIconArrowRightLight width={35} height={35} />
          </TrackingCenterCard>
        )}
        showsVerticalScrollIndicator={false}
      />
    </WizardStep>
  );
}

const styles = StyleSheet.create({
  description: {
    marginTop: 25,
    fontSize: 14,
    lineHeight: 25,
    textAlign: 'center',
    color: palette.productText,
  },
});
