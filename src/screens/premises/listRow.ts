/** The size of a row in the lists of premises and devices. */
export const listRow = [
  {
    variableName: 'rowSize',
    values: { modelWidth: 335, modelMarginBottom: 16, modelMarginLeft: 20, modelMarginRight: 20 },
  },
] as const;
