import type { ReactElement, ReactNode } from 'react';
import { Button, SectionList, StyleSheet, Text } from '@/components/kit/kit';
import type { StepTexts } from '@/components/packages/PackageStep';
import { priceText, type PriceTexts } from '@/components/packages/price';
import { PackagesHeader, WizardPackageItem } from '@/components/packages/WizardPackageItem';
import { SwipeContainer } from '@/components/rows/SwipeContainer';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useLostReply } from '@/components/sheets/useLostReply';
import { useSheet } from '@/components/sheets/useSheet';
import { palette, primary, summaryStep } from '@/components/theme/palette';
import type { PricedPackage } from '@/core/backend/packages';
import { failureText, type ServiceResult } from '@/core/backend/results';
import { useLongSend, type Wait } from '@/core/navigation/useLongSend';
import { useSizes } from '@/core/sizes/sizes';
import { appWindow } from '@/platform/appWindow';
import { WizardStep } from './WizardStep';

type Failure = { title: string; description?: string; okay: string };

type Chosen<Pack> = {
  /** `packageNotSelected` is shown in a section without a package. Without this text, the section is left out. */
  texts: PriceTexts & { packageNotSelected?: string };
  packages: { title: string; data: Pack[] }[];
  renderPackage?: (pack: Pack) => ReactElement;
  /** Swiping a package uncovers a button that opens the step of its section again. */
  change?: { text: string; open: (section: number) => void };
  /** What stands above the packages. */
  children?: ReactNode;
  /** What stands below them. */
  below?: ReactNode;
};

type Props<Data, Pack> = Chosen<Pack> & {
  texts: StepTexts;
  /** Shows information first, and calls `send` once the user has accepted it. */
  ask?: (send: () => unknown) => void;
  /** Sends the request. While a promise passed to `wait` is pending, the user can give up. */
  send: (wait: Wait) => Promise<ServiceResult<Data>>;
  /** Returns false if the reply lacks data that the next page needs. This counts as a failure. */
  onSent: (data: Data) => boolean | void;
  /** Opens the list in which the user can see whether the record was created, if no reply came. */
  toList?: () => void;
  /**
   * The sheet that reports a failure. The description is shown if the backend gives no reason. Without a description,
   * the backend's reason isn't shown either.
   */
  failure: Failure | ((result: ServiceResult<Data>) => Failure);
};

/** The last step of a wizard: shows what was chosen, and sends it once. */
export function SummaryStep<Data, Pack extends PricedPackage>(props: Props<Data, Pack>) {
  const { texts, ask, send, onSent, toList, failure, ...chosen } = props;
  const lostReply = useLostReply();
  const notice = useSheet(AlertBottomSheet);

  const confirm = useLongSend(async (wait) => {
    const result = await send(wait);
    if (result.status === 'succeed' && onSent(result.data) !== false) return;
    const { title, description, okay } = typeof failure === 'function' ? failure(result) : failure;
    notice.show({
      BottomSheetIconKey: BottomSheetIconKeys.warning,
      title,
      description: description && result.status === 'failed' ? failureText(result, description) : description,
      ...lostReply(result, toList),
      cancelButtonText: okay,
    });
  });

  return (
    <WizardStep
      progress={100}
      texts={texts}
      busy={confirm.busy}
      onContinue={ask ? () => ask(confirm.run) : confirm.run}
    >
      <ChosenPackages {...chosen} texts={texts} />
    </WizardStep>
  );
}

/** The packages that were chosen in the earlier steps. */
export function ChosenPackages<Pack extends PricedPackage>(props: Chosen<Pack>) {
  const { texts, packages, renderPackage, change, children, below } = props;
  const sizes = useSizes(designValues);
  return (
    <SectionList
      sections={packages
        .map((section, index) => ({ ...section, index }))
        .filter(({ data }) => data.length > 0 || texts.packageNotSelected)}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={<>{children}</>}
      ListFooterComponent={<>{below}</>}
      renderSectionHeader={({ section }) => <PackagesHeader header={section.title} />}
      renderSectionFooter={({ section }) =>
        section.data.length > 0 ? null : (
          <Text text={texts.packageNotSelected} style={[styles.none, sizes.packageNotSelectedSize]} />
        )
      }
      renderItem={({ item, section }) => {
        const card = renderPackage?.(item) ?? (
          <WizardPackageItem
            name={item.name}
            price={priceText(item, texts)}
            description={item.description}
            borderColor={palette.cardBorder}
          />
        );
        if (!change) return card;
        const open = () => change.open(section.index);
        return (
          <SwipeContainer
            swipable={() => card}
            rightTriggerDistance={appWindow.width / 3}
            onRightTrigger={open}
            rightComponent={() => (
              <Button
                buttonStyle={[styles.change, sizes.changePackageSize]}
                buttonText={change.text}
                buttonTextStyle={[styles.changeText, sizes.changePackageTextSize]}
                onPress={open}
              />
            )}
            actions={[{ name: 'change', label: change.text, run: open }]}
          />
        );
      }}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
    />
  );
}

const designValues = [
  {
    variableName: 'changePackageSize',
    values: { modelMarginRight: 20, modelWidth: 50, modelHeight: 50, modelMarginTop: 15 },
  },
  { variableName: 'changePackageTextSize', values: { modelFontSize: 12 } },
  {
    variableName: 'packageNotSelectedSize',
    values: { modelFontSize: 12, modelMarginTop: 15, modelMarginLeft: 20 },
  },
] as const;

const styles = StyleSheet.create({
  change: { alignItems: 'center', justifyContent: 'center', borderRadius: 5, backgroundColor: palette.link },
  none: { color: summaryStep.packageNotSelected },
  changeText: { fontWeight: '500', color: primary.buttonText },
});
