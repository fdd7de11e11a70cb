/*
 * Maps each premise screen to its colours; most are just the shared `page`, while signals and
 * adding a document also colour their inputs.
 */
import { filterBottomSheet, inputColors, page, palette } from './palette';

export const premises = {
  ScreenPremiseDetails: page,
  ScreenPremiseDevices: page,
  ScreenPremiseSignals: { ...page, inputColors, components: { filterBottomSheet } },
  ScreenPremiseDocuments: page,
  ScreenPremiseDocumentAdd: {
    ...page,
    inputArea: {
      text: 'rgba(255, 255, 255, 0.75)',
      placeholder: palette.halfWhite,
      background: palette.line,
    },
  },
  ScreenPremiseDocumentDetails: page,
};
