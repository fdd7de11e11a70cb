import type { ReactNode } from 'react';
import { Button, SectionList, StyleSheet, Text, View } from '@/components/kit/kit';
import { priceText } from '@/components/packages/price';
import { PackagesHeader, WizardPackageItem } from '@/components/packages/WizardPackageItem';
import { SwipeContainer } from '@/components/rows/SwipeContainer';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { palette, primary } from '@/components/theme/records';
import type { PricedPackage } from '@/core/backend/packages';
import { failureText, type ServiceResult } from '@/core/backend/results';
import { useSizes } from '@/core/sizes/sizes';
import { useAction } from '@/core/useAction';
import { frame } from '@/platform/frame';
import { WizardStep } from './WizardStep';

type Props<Data> = {
  texts: {
    title: string;
    description: string;
    cancel: string;
    continue: string;
    month: string;
    year: string;
    totalSubscriptionFee: string;
    taxIncluded: string;
    change: string;
    okay: string;
    pleaseTryAgainLater: string;
  };
  /** Names the request in the sheet that reports its failure. */
  failureTitle: string;
  packages: { title: string; data: PricedPackage[] }[];
  /** What the total is made of. */
  paid?: PricedPackage;
  /** Leads back to the step of a section. */
  onChange?: (section: number) => void;
  send: () => Promise<ServiceResult<Data>>;
  /** Gives false when the reply lacks what the wizard goes on with: that counts as a failure. */
  onSent: (data: Data) => boolean | void;
  /** The rows above the packages. */
  children?: ReactNode;
};

/** The last step of a wizard: shows what was chosen, and sends it once. */
export function SummaryStep<Data>(props: Props<Data>) {
  const { texts, failureTitle, packages, paid, onChange, send, onSent, children } = props;
  const sizes = useSizes(designValues);
  const notice = useSheet(AlertBottomSheet);

  const confirm = useAction(async () => {
    const result = await send();
    if (result.status === 'succeed' && onSent(result.data) !== false) return;
    notice.show({
      BottomSheetIconKey: BottomSheetIconKeys.warning,
      title: failureTitle,
      description:
        result.status === 'failed'
          ? failureText(result, texts.pleaseTryAgainLater)
          : texts.pleaseTryAgainLater,
      cancelButtonText: texts.okay,
    });
  });

  const total = (
    <View style={[styles.total, sizes.totalPriceCardSize]}>
      <Text text={texts.totalSubscriptionFee} style={[styles.totalText, sizes.totalSubscriptionFeeSize]} />
      <Text text={priceText(paid ?? {}, texts)} style={[styles.totalPrice, sizes.totalPriceSize]} />
      <Text text={texts.taxIncluded} style={[styles.totalText, sizes.taxIncludedSize]} />
    </View>
  );

  return (
    <>
      <WizardStep progress={100} texts={texts} busy={confirm.busy} onContinue={confirm.run}>
        <SectionList
          sections={packages
            .map((section, index) => ({ ...section, index }))
            .filter(({ data }) => data.length > 0)}
          keyExtractor={({ id }) => id}
          ListHeaderComponent={
            <>
              {paid && total}
              {children}
            </>
          }
          renderSectionHeader={({ section }) => <PackagesHeader header={section.title} />}
          renderItem={({ item, section }) => {
            const card = (
              <WizardPackageItem
                name={item.name}
                price={priceText(item, texts)}
                description={item.description}
                borderColor={palette.cardBorder}
              />
            );
            if (!onChange) return card;
            const change = () => onChange(section.index);
            return (
              <SwipeContainer
                swipable={() => card}
                rightTriggerDistance={frame.width / 3}
                onRightTrigger={change}
                rightComponent={() => (
                  <Button
                    buttonStyle={[styles.change, sizes.changePackageSize]}
                    buttonText={texts.change}
                    buttonTextStyle={[styles.changeText, sizes.changePackageTextSize]}
                    onPress={change}
                  />
                )}
                actions={[{ name: 'change', label: texts.change, run: change }]}
              />
            );
          }}
          stickySectionHeadersEnabled={false}
          showsVerticalScrollIndicator={false}
        />
      </WizardStep>
      {notice.element}
    </>
  );
}

const designValues = [
  {
    variableName: 'totalPriceCardSize',
    values: {
      modelMarginLeft: 20,
      modelMarginRight: 20,
      modelPaddingTop: 20,
      modelPaddingBottom: 20,
      modelMarginTop: 25,
    },
  },
  { variableName: 'totalSubscriptionFeeSize', values: { modelFontSize: 16 } },
  { variableName: 'totalPriceSize', values: { modelFontSize: 20, modelMarginTop: 7 } },
  { variableName: 'taxIncludedSize', values: { modelFontSize: 12, modelMarginTop: 7 } },
  {
    variableName: 'changePackageSize',
    values: { modelMarginRight: 20, modelWidth: 50, modelHeight: 50, modelMarginTop: 15 },
  },
  { variableName: 'changePackageTextSize', values: { modelFontSize: 12 } },
] as const;

const styles = StyleSheet.create({
  total: { alignItems: 'center', borderWidth: 1, borderRadius: 5, borderColor: palette.cardBorder },
  totalText: { color: palette.white },
  totalPrice: { fontWeight: '600', color: palette.white },
  change: { alignItems: 'center', justifyContent: 'center', borderRadius: 5, backgroundColor: palette.link },
  changeText: { fontWeight: '500', color: primary.buttonText },
});
