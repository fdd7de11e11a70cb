import { reportingFaults } from '@/core/reporting/faults';

/** The rows of a list's first `count` pages, without those that a new record has moved from one page to the next. */
export type Pages<Row> = { rows: Row[]; count: number; ended: boolean };

export type LoadPage<Row> = (page: number) => Promise<Row[] | undefined>;

const distinct = <Row extends { id: string }>(rows: Row[]) => [
  ...new Map(rows.map((row) => [row.id, row])).values(),
];

/** Loads the first pages, all at the same time. Gives nothing if one of them fails. */
export async function firstPages<Row extends { id: string }>(
  load: LoadPage<Row>,
  count: number,
  size: number,
): Promise<Pages<Row> | undefined> {
  const loaded = await Promise.all(
    Array.from({ length: count }, (_, index) => reportingFaults(() => load(index + 1))),
  );
  const pages = loaded.filter((page) => page !== undefined);
  if (pages.length < count) return undefined;
  return { rows: distinct(pages.flat()), count, ended: pages[count - 1].length < size };
}

/** Adds the next page that has a new row. Gives nothing if a page fails. */
export async function withNextPage<Row extends { id: string }>(
  load: LoadPage<Row>,
  { rows, count }: Pages<Row>,
  size: number,
): Promise<Pages<Row> | undefined> {
  for (let page = count + 1; ; page++) {
    const loaded = await reportingFaults(() => load(page));
    if (!loaded) return undefined;
    const all = distinct([...rows, ...loaded]);
    // The known rows fill `count` pages at most. After that many, the backend repeats a page.
    const ended = loaded.length < size || (all.length === rows.length && page > 2 * count);
    if (ended || all.length > rows.length) return { rows: all, count: page, ended };
  }
}
