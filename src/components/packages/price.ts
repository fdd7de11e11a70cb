import type { PricedPackage } from '@/core/backend/packages';

const symbols: Partial<Record<string, string>> = { TRY: '₺', USD: '$', EUR: '€', GBP: '£' };

/** A currency without a symbol here is shown by its code. */
export const currencySymbol = (code = '') => symbols[code] ?? code;

// A price may be a text such as "149.90". Whole cents avoid sums such as 149.89999999999998.
const cents = (price: PricedPackage['monthlyPrice']) => Math.round(Number(price ?? 0) * 100) || 0;

/** The monthly price of a package, or else its yearly price. A package with neither is free. */
export function packagePrice({ monthlyPrice, annualPrice, currency }: Partial<PricedPackage>) {
  const monthly = cents(monthlyPrice);
  const price = monthly || cents(annualPrice);
  return {
    cents: price,
    amount: price / 100,
    period: monthly ? ('month' as const) : ('year' as const),
    symbol: currencySymbol(currency),
    free: price === 0,
  };
}

export type PriceTexts = { month: string; year: string; free?: string };

export function priceText(pack: Partial<PricedPackage>, texts: PriceTexts) {
  const { amount, period, symbol, free } = packagePrice(pack);
  return free && texts.free ? texts.free : `${symbol} ${amount} / ${texts[period]}`;
}

export const totalPrice = (packages: Partial<PricedPackage>[]) =>
  packages.reduce((sum, pack) => sum + packagePrice(pack).cents, 0) / 100;

/** The cheapest first; packages of the same price keep their order. */
export const byMonthlyPrice = <Pack extends PricedPackage>(packages: Pack[]) =>
  [...packages].sort((a, b) => cents(a.monthlyPrice) - cents(b.monthlyPrice));
