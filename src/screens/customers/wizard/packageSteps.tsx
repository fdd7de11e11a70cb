/*
 * Builds the package screens of the customer wizards from two factories: one for the step with a
 * single base package, one for steps with optional packages. Each screen starts from the choice in
 * its route parameters, keeps changes in local state through `useChoice`, and writes them into a
 * copy of the wizard data when it navigates. The offers are loaded for the seller taken from the
 * session's user. The factories run once at module level, so each screen keeps the same component
 * identity between renders.
 */
import { useState, type ReactElement } from 'react';
import { useLoad } from '@/components/loading/useLoad';
import { BasePackageCard } from '@/components/packages/BasePackageCard';
import { BasePackageDetailSheet, type PackageSheetTexts } from '@/components/packages/BasePackageDetailSheet';
import { PackageStep, type PackageGroup, type StepTexts } from '@/components/packages/PackageStep';
import { byMonthlyPrice, currencySymbol, priceText, type PriceTexts } from '@/components/packages/price';
import { TotalInfoBox } from '@/components/packages/TotalInfoBox';
import { WizardPackageItem } from '@/components/packages/WizardPackageItem';
import { useSheet } from '@/components/sheets/useSheet';
import { WarningModal } from '@/components/sheets/WarningModal';
import {
  _getDigitalPackages,
  _getExtensionPackages,
  _getSubscriptions,
  type AddonKind,
  type AddonPackage,
  type PricedPackage,
  type SubscriptionPackage,
} from '@/core/backend/packages';
import { rows } from '@/core/backend/results';
import type { RouteName } from '@/core/navigation/routes';
import type { ScreenProps } from '@/core/navigation/screen';
import { SessionStore } from '@/core/session/session';
import { useTexts, type TextTable } from '@/texts/texts';
import { addons, base, digital, withPackages, type CustomerWizardData, type StepParams } from './data';

/** The seller is the distributor of the signed-in account, for add-ons also its monitoring centre. */
function seller() {
  const { distributorId, dmc } = SessionStore.getUser();
  return { distributorId, dmcId: dmc?.id };
}

/** The packages chosen in this step. New route parameters replace the choice. */
function useChoice<Pack extends PricedPackage>(data: CustomerWizardData<any>, section: number) {
  // The sections are typed only as `PricedPackage`. The caller must name the `Pack` that its
  // section really holds, because the cast checks nothing.
  const given = data.packages[section].data as Pack[];
  const [choice, setChoice] = useState({ data, chosen: given });
  // The state remembers the `data` object for which the choice was made. When the route brings
  // another object, the comparison by identity fails and the packages passed along win in that
  // same render, without an effect that resets the state. This relies on steps passing a changed
  // copy: data modified in place would go unnoticed.
  const chosen = choice.data === data ? choice.chosen : given;
  return {
    chosen,
    choose: (next: Pack[]) => setChoice({ data, chosen: next }),
    // Compares ids, because a freshly loaded offer can hold other objects than those chosen
    // earlier and carried in the route.
    has: ({ id }: Pack) => chosen.some((pack) => pack.id === id),
    without: (isRemoved: (pack: Pack) => boolean) => chosen.filter((pack) => !isRemoved(pack)),
    chosenInAllSteps: withPackages(data, section, chosen).packages.flatMap((group) => group.data),
  };
}

type BaseStep = {
  texts: (
    table: TextTable,
  ) => TextTable['ScreenCustomers']['ScreenCustomerAddWizard']['ScreenCustomerAddSubscriptionPackages'];
  sheetTexts: (table: TextTable) => PackageSheetTexts & { close: string };
  /**
   * Sets the order in which the loaded packages are listed.
   */
  order: (packages: SubscriptionPackage[]) => SubscriptionPackage[];
  /** For an existing customer, whose package is only shown and may be missing. */
  fixed?: boolean;
  /**
   * Receives the same route parameters, with the base section replaced by the choice.
   */
  next: RouteName;
};

const basePackageStep = ({ texts: textsOf, sheetTexts: sheetTextsOf, order, fixed, next }: BaseStep) =>
  function BasePackageStep({ navigation, route }: ScreenProps<StepParams<any>>) {
    const texts = useTexts(textsOf);
    const sheetTexts = useTexts(sheetTextsOf);
    const { data } = route.params;
    // If `rows` gives undefined, it is passed on as it is and `order` never sees it. Otherwise the
    // packages form one group without a title.
    const offer = useLoad(async () => {
      const packages = await rows(_getSubscriptions(seller()));
      return packages && [{ data: order(packages) }];
    });
    const { chosen, choose, has, chosenInAllSteps } = useChoice<SubscriptionPackage>(data, base);
    const details = useSheet(BasePackageDetailSheet);
    const [warned, setWarned] = useState(false);

    // Only a step that isn't `fixed` insists on a choice. An existing customer without a package
    // couldn't pick one here, as the cards get no `onPress`, and would be stuck.
    const goOn = () => {
      if (chosen.length === 0 && !fixed) setWarned(true);
      else
        navigation.navigate(next, { ...route.params, data: withPackages(data, base, chosen) }, { pop: true });
    };

    // Pressing the selected card empties the choice and pressing another one replaces it, so a
    // press leaves at most one base package.
    return (
      <>
        <PackageStep
          progress={40}
          texts={texts}
          offer={offer}
          header={
            <TotalInfoBox
              packages={chosenInAllSteps}
              currency={chosen[0] && currencySymbol(chosen[0].currency)}
              freeText={texts.free}
            />
          }
          onContinue={goOn}
          renderPackage={(pack) => (
            <BasePackageCard
              texts={texts}
              name={pack.name}
              price={priceText(pack, { month: 'Ay', year: sheetTexts.year, free: texts.free })}
              selected={has(pack)}
              onPress={fixed ? undefined : () => choose(has(pack) ? [] : [pack])}
              onDetail={() => details.show({ pack, texts: sheetTexts, closeText: sheetTexts.close })}
            />
          )}
        />
        <WarningModal modalVisible={warned} setModalVisible={setWarned} texts={texts.warningModal} />
      </>
    );
  };

export const ScreenCustomerAddSubscriptionPackages = basePackageStep({
  texts: (table) => table.ScreenCustomers.ScreenCustomerAddWizard.ScreenCustomerAddSubscriptionPackages,
  sheetTexts: (table) => table.ScreenCustomers.ScreenCustomerAddWizard.components.PackageDetailBottomSheet,
  order: byMonthlyPrice,
  next: 'ScreenCustomerAddSummary',
});

export const ScreenCustomerEditSubscriptionPackages = basePackageStep({
  texts: (table) => table.ScreenCustomers.ScreenCustomerEditWizard.ScreenCustomerEditSubscriptionPackages,
  sheetTexts: (table) => table.ScreenCustomers.ScreenCustomerEditWizard.components.PackageDetailBottomSheet,
  // Keeps the order of the backend's answer.
  order: (packages) => packages,
  fixed: true,
  next: 'ScreenCustomerEditSummary',
});

type OptionalStep<Pack, Texts> = {
  progress: number;
  section: number;
  texts: (table: TextTable) => Texts;
  /**
   * Gives undefined if the packages couldn't be loaded; `groups` isn't called then.
   */
  load: () => Promise<Pack[] | undefined>;
  groups: (packages: Pack[], texts: Texts) => PackageGroup<Pack>[];
  /** Whether choosing `chosen` removes `old` from the choice. */
  replaces: (old: Pack, chosen: Pack) => boolean;
  /**
   * Opened by the cancel button, which therefore leads to the previous step and not out of the
   * wizard.
   */
  back: RouteName;
  next: RouteName;
};

const optionalPackageStep = <Pack extends PricedPackage, Texts extends StepTexts & PriceTexts>(
  step: OptionalStep<Pack, Texts>,
) =>
  function OptionalPackageStep({ navigation, route }: ScreenProps<StepParams>): ReactElement {
    const texts = useTexts(step.texts);
    const { data } = route.params;
    const offer = useLoad(async () => {
      const packages = await step.load();
      return packages && step.groups(packages, texts);
    });
    const { chosen, choose, has, without, chosenInAllSteps } = useChoice<Pack>(data, step.section);

    // Cancelling and continuing both pass through here, so the choice survives a step back as
    // well. Unlike the base step, an empty choice may go on.
    const goTo = (name: RouteName) =>
      navigation.navigate(
        name,
        { ...route.params, data: withPackages(data, step.section, chosen) },
        { pop: true },
      );
    // Takes a chosen package out, or adds a new one after dropping those it replaces. For add-ons:
    // with SMS package A chosen, pressing SMS package B gives [B], pressing IVR_CALL package C
    // then gives [B, C], and pressing B again leaves [C].
    const press = (pack: Pack) =>
      choose(
        has(pack)
          ? without(({ id }) => id === pack.id)
          : [...without((old) => step.replaces(old, pack)), pack],
      );

    return (
      <PackageStep
        progress={step.progress}
        texts={texts}
        offer={offer}
        header={<TotalInfoBox packages={chosenInAllSteps} />}
        onCancel={() => goTo(step.back)}
        onContinue={() => goTo(step.next)}
        renderPackage={(pack) => (
          <WizardPackageItem
            name={pack.name}
            price={priceText(pack, texts)}
            description={pack.description}
            selected={has(pack)}
            onPress={() => press(pack)}
          />
        )}
      />
    );
  };

/**
 * Undefined for an add-on without a `baseAddonPackage`; such a package matches no title below and
 * is not listed.
 */
const kindOf = ({ baseAddonPackage }: AddonPackage) => baseAddonPackage?.type;

// Nothing in the application opens the two steps below: a new customer buys only a base package.
export const ScreenCustomerAddExtensionPackages = optionalPackageStep({
  progress: 60,
  section: addons,
  texts: (table) => table.ScreenCustomers.ScreenCustomerAddWizard.ScreenCustomerAddExtensionPackages,
  load: () => rows(_getExtensionPackages(seller())),
  groups: (packages: AddonPackage[], texts) => {
    // As a `Record` over `AddonKind`, this fails to compile when a kind has no title.
    const titles: Record<AddonKind, string> = {
      DMC: texts.dmcPackages,
      SMS: texts.smsPackages,
      IVR_CALL: texts.ivrPackages,
    };
    // The groups appear in the order in which the titles are written above. A kind without
    // packages still yields a group, with an empty list.
    return Object.entries(titles).map(([kind, title]) => ({
      title,
      data: packages.filter((pack) => kindOf(pack) === kind),
    }));
  },
  // Allows one add-on of each kind.
  replaces: (old, chosen) => kindOf(old) === kindOf(chosen),
  back: 'ScreenCustomerAddSubscriptionPackages',
  next: 'ScreenCustomerAddDigitalPackages',
});

export const ScreenCustomerAddDigitalPackages = optionalPackageStep({
  progress: 80,
  section: digital,
  texts: (table) => table.ScreenCustomers.ScreenCustomerAddWizard.ScreenCustomerAddDigitalPackages,
  load: () => rows(_getDigitalPackages(seller())),
  groups: (packages) => [{ data: packages }],
  // Nothing pushes out anything else, so several digital packages can be chosen together.
  replaces: () => false,
  back: 'ScreenCustomerAddExtensionPackages',
  next: 'ScreenCustomerAddSummary',
});
