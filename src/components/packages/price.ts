import type { PricedPackage } from '@/core/backend/packages';

const symbols: Partial<Record<string, string>> = { TRY: '₺', USD: '$', EUR: '€', GBP: '£' };

/** A currency that has no sign of its own is named by its code. */
export const currencySymbol = (code = '') => symbols[code] ?? code;

// Texts such as "149.90" count as numbers, and cents keep a sum from reading 149.89999999999998.
const cents = (price: PricedPackage['monthlyPrice']) => Math.round(Number(price ?? 0) * 100) || 0;

/** What a package costs: by the month, or else by the year. Only one without either price is free. */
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

/** The cheapest first; packages of the same price stay as they came. */
export const byMonthlyPrice = <Pack extends PricedPackage>(packages: Pack[]) =>
  [...packages].sort((a, b) => cents(a.monthlyPrice) - cents(b.monthlyPrice));
