/** The rows of both lists here. */
export const listRow = [
  {
    variableName: 'rowSize',
    values: { modelWidth: 335, modelMarginBottom: 16, modelMarginLeft: 20, modelMarginRight: 20 },
  },
] as const;
