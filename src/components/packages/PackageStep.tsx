import type { ReactElement, ReactNode } from 'react';
import { SectionList } from '@/components/kit/kit';
import type { Load } from '@/components/loading/useLoad';
import { WizardStep } from '@/components/wizard/WizardStep';
import type { PricedPackage } from '@/core/backend/packages';
import { PackagesHeader } from './WizardPackageItem';

/** `title` is left out where the step has only one group. */
export type PackageGroup<Pack> = { title?: string; data: Pack[] };

export type StepTexts = Record<'title' | 'description' | 'cancel' | 'continue', string>;

type Props<Pack> = {
  progress: number;
  texts: StepTexts;
  offer: Load<PackageGroup<Pack>[]>;
  renderPackage: (pack: Pack) => ReactElement;
  /** Stands above the packages: their total, or a filter. */
  header?: ReactNode;
  onCancel?: () => void;
  onContinue?: () => void;
};

/** The step that offers packages. The screen keeps the choice and decides how many can be chosen. */
export function PackageStep<Pack extends PricedPackage>(props: Props<Pack>) {
  const { offer, renderPackage, ...step } = props;
  return (
    <WizardStep {...step} load={offer}>
      <SectionList
        sections={(offer.data ?? []).filter(({ data }) => data.length > 0)}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => renderPackage(item)}
        renderSectionHeader={({ section }) =>
          section.title ? <PackagesHeader header={section.title} /> : null
        }
        stickySectionHeadersEnabled={false}
        showsVerticalScrollIndicator={false}
      />
    </WizardStep>
  );
}
