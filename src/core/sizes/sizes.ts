import { appWindow } from '@/platform/appWindow';

/** The screen size of the design. */
export const figmaValues = { ScreenHeight: 790, ScreenWidth: 375 };

const members = [
  'width',
  'height',
  'marginTop',
  'marginBottom',
  'marginLeft',
  'marginRight',
  'fontSize',
  'paddingRight',
  'padding',
  'paddingBottom',
  'paddingLeft',
  'paddingTop',
] as const;

type Member = (typeof members)[number];
type Calculator = (measure?: number) => number;

export type ModelSizes = { [M in Member as `model${Capitalize<M>}`]?: number };
export type SizeCalculators = { [M in Member as `${M}Calculator`]: Calculator };
export type SizeStyle = Partial<Record<Member, number>>;
export type GetSizes = (calculators: SizeCalculators, model?: ModelSizes) => SizeStyle;

export type DesignValue = { variableName: string; values?: ModelSizes };
export type SizeMap<Name extends string = string> = Record<Name, SizeStyle>;

export function buildSizeCalculators(window: { width: number; height: number }): SizeCalculators {
  const { width, height } = window;
  const designRatio = figmaValues.ScreenWidth / figmaValues.ScreenHeight;
  const ratio = width / height;
  // In a window that is narrower in proportion than the design, heights and vertical margins are enlarged accordingly.
  // In a wider one, only heights are enlarged, by 15 %.
  const effectiveHeight = ratio < designRatio ? (height * designRatio) / ratio : height;
  const heightFactor = ratio > designRatio ? 1.15 : 1;

  const across: Calculator = (measure = 0) => (measure * width) / figmaValues.ScreenWidth;
  const down: Calculator = (measure = 0) => (measure * effectiveHeight) / figmaValues.ScreenHeight;

  return {
    widthCalculator: across,
    heightCalculator: (measure) => down(measure) * heightFactor,
    marginTopCalculator: down,
    marginBottomCalculator: down,
    marginLeftCalculator: across,
    marginRightCalculator: across,
    paddingCalculator: across,
    paddingRightCalculator: across,
    paddingBottomCalculator: across,
    paddingTopCalculator: across,
    paddingLeftCalculator: across,
    fontSizeCalculator: (measure = 0) => (measure === 0 ? 0 : Math.max(across(measure), measure - 2, 9)),
  };
}

export const getSizes: GetSizes = (calculators, model = {}) => {
  const style: SizeStyle = {};
  for (const member of members) {
    const key = `model${member[0].toUpperCase()}${member.slice(1)}` as keyof ModelSizes;
    const size = calculators[`${member}Calculator`](model[key]);
    if (size !== 0) style[member] = size;
  }
  return style;
};

export function buildSizeMap<const Rows extends readonly DesignValue[]>(
  designValues: Rows,
  sizesOf: GetSizes,
  calculators: SizeCalculators,
): SizeMap<Rows[number]['variableName']> {
  return Object.fromEntries(
    designValues.map((row) => [row.variableName, sizesOf(calculators, row.values)]),
  ) as SizeMap<Rows[number]['variableName']>;
}

/** Heights and widths are scaled separately, which would turn a circle into an oval. */
export const asCircle = (size: SizeStyle) => ({ ...size, height: size.width });

/** Lets a box grow with its text, which shrinks less than heights do in a low window. */
export const asMinHeight = ({ height, ...size }: SizeStyle) => ({ ...size, minHeight: height });

/** Calculated once at start: later changes of the window don't affect the layout. */
export const sizeCalculators = buildSizeCalculators(appWindow);

const maps = new WeakMap<readonly DesignValue[], SizeMap>();

/** A screen's measures, scaled to the window. Each list is scaled once, however many components use it. */
export function useSizes<const Rows extends readonly DesignValue[]>(
  designValues: Rows,
): SizeMap<Rows[number]['variableName']> {
  let map = maps.get(designValues);
  if (!map) maps.set(designValues, (map = buildSizeMap(designValues, getSizes, sizeCalculators)));
  return map as SizeMap<Rows[number]['variableName']>;
}
