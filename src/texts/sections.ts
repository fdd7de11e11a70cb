/*
 * Maps a whole text table to one of its deeply nested sections. The selectors build on each other:
 * a longer one calls the one for its parent, so a level that is renamed or moved is corrected in
 * one place here. They take the table as an argument and hold no language, so the same selector
 * serves Turkish and English and can be handed to `useTexts` or `currentTexts`. The import is of a
 * type alone, so it loads no texts at run time.
 */
import type { TextTable } from '@/texts/texts';

// The texts are nested like the screens. These selectors stand for the long paths to the deepest ones.

export const customerPremises = (texts: TextTable) =>
  texts.ScreenCustomers.ScreenCustomerDetails.ScreenCustomerPremises;

/**
 * Branches off beside `premiseDetails`, not below it: the form is a sibling of the details screen.
 */
export const premiseForm = (texts: TextTable) => customerPremises(texts).ScreenPremiseForm;

export const premiseDetails = (texts: TextTable) => customerPremises(texts).ScreenPremiseDetails;

export const premiseSignals = (texts: TextTable) => premiseDetails(texts).ScreenPremiseSignals;

export const premiseDocuments = (texts: TextTable) => premiseDetails(texts).ScreenPremiseDocuments;

export const premiseDevices = (texts: TextTable) => premiseDetails(texts).ScreenPremiseDevices;

/**
 * Six levels down: ScreenCustomers, ScreenCustomerDetails, ScreenCustomerPremises,
 * ScreenPremiseDetails, ScreenPremiseDevices, ScreenDeviceForm. The tests call it with each table
 * to reach the Wi-Fi step beneath it.
 */
export const deviceForm = (texts: TextTable) => premiseDevices(texts).ScreenDeviceForm;

export const deviceEdit = (texts: TextTable) => premiseDevices(texts).ScreenDeviceEdit;

/**
 * Starts from the table again, because subscriptions lie beside the premises under
 * ScreenCustomerDetails and `customerPremises` has already gone past that level.
 */
export const korvaneProducts = (texts: TextTable) =>
  texts.ScreenCustomers.ScreenCustomerDetails.ScreenCustomerSubscriptions
    .ScreenCustomerSubscriptionsKorvaneProducts;

export const productTypes = (texts: TextTable) =>
  korvaneProducts(texts).ScreenCustomerSubscriptionsKorvaneProductsTypes;
