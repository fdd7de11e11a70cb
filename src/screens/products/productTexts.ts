/*
 * Brings the translated texts of a product's wizard into one shape for its steps. `textsOf` picks
 * the package heading by a key that can differ between products and passes the optional texts
 * shown before the purchase to `informationOf`, which turns either of their two forms into
 * `Information`.
 */
import type { PriceTexts } from '@/components/packages/price';

type StepTexts = { title: string; description: string; back: string; packageItem: PriceTexts };
type PackagesTexts = StepTexts & { continue: string };
type SummaryTexts = StepTexts & {
  confirm: string;
  operationNotPerformed: string;
  okay: string;
  /**
   * Typed from the parameter of `informationOf`, so a further form of these texts is declared
   * there.
   */
  informationBottomSheet?: Parameters<typeof informationOf>[0];
};

/** Shown before the purchase: what the installer must explain to the customer. */
export type Information = { title?: string; sections: { title?: string; text: string }[]; okay: string };

type WhomToCall = Record<
  | 'title'
  | 'personsToCall'
  | 'personsToCallDescription'
  | 'eventTypesToCall'
  | 'eventTypesToCallDescription'
  | 'okay',
  string
>;

/**
 * The `title` key alone tells the two forms apart, so the form with two descriptions must stay
 * without one. That form gives two sections without headings.
 */
const informationOf = (
  texts: WhomToCall | { firstDescription: string; secondDescription: string; okay: string },
): Information =>
  'title' in texts
    ? {
        title: texts.title,
        sections: [
          { title: texts.personsToCall, text: texts.personsToCallDescription },
          { title: texts.eventTypesToCall, text: texts.eventTypesToCallDescription },
        ],
        okay: texts.okay,
      }
    : { sections: [{ text: texts.firstDescription }, { text: texts.secondDescription }], okay: texts.okay };

/** The texts of a product's steps. `title` is the key of the heading above the chosen package. */
export const textsOf = <Title extends string>(
  packages: PackagesTexts,
  summary: SummaryTexts & Record<Title, string>,
  title: Title,
) => ({
  packages,
  summary: summary as SummaryTexts,
  packageTitle: summary[title] as string,
  information: summary.informationBottomSheet && informationOf(summary.informationBottomSheet),
});
