/*
 * Creates the summary screens of the products from one factory. Where a product has information to
 * show, `ask` puts a sheet before the purchase; `send` then calls the product's `buy`, and
 * `onSent` leads to the finish screen or warns about devices that weren't linked. After a failure,
 * the reason becomes the title just for products with `reasonAsTitle` and when the result isn't
 * marked `unanswered`.
 */
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { priceText } from '@/components/packages/price';
import { WizardPackageItem } from '@/components/packages/WizardPackageItem';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { palette } from '@/components/theme/palette';
import { SummaryStep } from '@/components/wizard/SummaryStep';
import { failureText } from '@/core/backend/results';
import type { ScreenProps } from '@/core/navigation/screen';
import { returnTo } from '@/core/navigation/ways';
import { productTypes } from '@/texts/sections';
import { fillIn, useTexts } from '@/texts/texts';
import { mapProducts, type Product } from './allProductTypes';
import type { ChosenPackageParams } from './data';
import type { Information } from './productTexts';

/**
 * `product` is held by the closure, so the screen needs nothing but its route. Call this outside
 * rendering, as each call makes a new component type.
 */
const summary = (product: Product) =>
  function ProductSummary({ navigation, route }: ScreenProps<ChosenPackageParams>) {
    // `data` is enough for drawing, but `buy` gets the whole `route.params`, because
    // `buyWorkingTime` also reads `purchases` from them.
    const { data } = route.params;
    const types = useTexts(productTypes);
    const { summary: texts, packageTitle, information } = product.texts(types);
    // Read for whichever product is shown, though it belongs to the working-time texts. Purchases
    // made through `withoutDevices` report an empty `unlinked` and never reach this warning.
    const { notLinked } =
      types.ScreenCustomerSubscriptionsKorvaneProductsWorkingTime
        .ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSummary;
    const { show } = useSheet(AlertBottomSheet);
    const { Above, Below } = product;

    return (
      <SummaryStep
        texts={{ ...texts, ...texts.packageItem, cancel: texts.back, continue: texts.confirm }}
        packages={[{ title: packageTitle, data: [data.selectedSubscriptionPackage] }]}
        renderPackage={(pack) => (
          <WizardPackageItem
            name={pack.name}
            price={priceText(pack, texts.packageItem)}
            description={pack.description}
          />
        )}
        ask={
          information &&
          // The sheet's only button buys. The user cancels by pressing outside the sheet.
          ((buy) =>
            show({
              BottomSheetIconKey: BottomSheetIconKeys.informationPurple,
              title: information.title,
              titleStyle: styles.longTitle,
              FooterComponent: () => <Sections {...information} />,
              cancelButtonText: information.okay,
              cancelButtonHandler: buy,
            }))
        }
        send={() => product.buy(route.params)}
        onSent={({ unlinked }) => {
          // An unlinked device doesn't mean a failed purchase. If one of three devices fails, the
          // package is bought, two are linked and the warning names the third. The user stays on
          // this screen, and confirming again makes `buyWorkingTime` skip the two it has
          // remembered and try the third.
          if (unlinked.length === 0)
            navigation.navigate('ScreenCustomerSubscriptionsKorvaneProductsWizardFinish');
          else
            show({
              BottomSheetIconKey: BottomSheetIconKeys.warning,
              description: fillIn(notLinked, unlinked.map(({ name }) => name).join(', ')),
              cancelButtonText: texts.okay,
            });
        }}
        toList={() => returnTo('ScreenCustomerSubscriptions')}
        failure={(result) => ({
          title:
            product.reasonAsTitle && result.status === 'failed' && !result.unanswered
              ? failureText(result, texts.operationNotPerformed, { serverErrors: true })
              : texts.operationNotPerformed,
          okay: texts.okay,
        })}
        below={Below && <Below data={data} />}
      >
        {Above && <Above data={data} />}
      </SummaryStep>
    );
  };

/**
 * Runs once when the module loads, so each screen keeps the same component between renders.
 */
export const summaries = mapProducts(summary);

/**
 * The text serves as the React key, so the sections of one sheet need different texts. A section
 * without a title shows just its paragraph.
 */
const Sections = ({ sections }: Information) =>
  sections.map(({ title, text }) => (
    <View key={text} style={styles.section}>
      {title && <Text text={title} style={[styles.text, styles.title]} />}
      <Text text={text} style={styles.text} />
    </View>
  ));

const styles = StyleSheet.create({
  // Small enough that the button stays visible on a small phone.
  longTitle: { fontSize: 18, fontWeight: '500' },
  section: { marginBottom: 15 },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: palette.productText },
  title: { marginBottom: 5, fontWeight: '700' },
});
