/*
 * Turns the ticket counts of a report into a bar and a row of figures. The share of closed tickets
 * sets the widths of the bar's two parts, and its rounded percentage is written in whichever part
 * has room for it. Everything is computed afresh from the prop on each render, and a report
 * without tickets leaves the bar empty.
 */
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import type { TechnicalReport } from '@/core/backend/dashboard';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { TicketsTitle } from './TicketsTitle';

/** How the last month's tickets stand: the share that is closed, and four figures. */
export function TechnicalReportCard({ technicalReport }: { technicalReport: TechnicalReport }) {
  const texts = useTexts((table) => table.ScreenMain.technicalServiceChart);
  const sizes = useSizes(designValues);
  // A count that is absent becomes 0, so the sums below can't turn into NaN. The defaults apply to
  // undefined and not to null. The field new is renamed because a reserved word can't name a
  // variable.
  const { approved = 0, planned = 0, resolved = 0, closed = 0, new: unplanned = 0 } = technicalReport;

  // With 5 approved, 10 planned, 5 resolved, 30 closed and 10 new tickets this is 60, which makes
  // the share 0.5 and the percentage 50.
  const all = approved + planned + resolved + closed + unplanned;
  // Without the check an empty report would divide 0 by 0 and pass NaN on as a flex value.
  const share = all > 0 ? closed / all : 0;
  const percent = Math.round(share * 100);
  // Becomes false when there are no tickets, and React renders false as nothing, so no "%0"
  // appears for an empty report.
  const percentText = all > 0 && (
    <Text text={`%${percent}`} style={[styles.text, sizes.technicalServicePercentTextSize]} />
  );
  // A narrow filled part would clip the text, so up to 24 percent it stands in the unfilled part
  // and from 25 on in the filled one. The part whose flex is 0, at a share of 0 or 1, thus never
  // holds the text.
  const fitsInside = percent > 24;

  // The groups overlap: planned tickets count in the second figure and again in the third. The
  // example above gives 10, 10, 20 and 30, which add up to 70 and not to the total of 60.
  const figures = [
    { title: texts.newDemand, value: unplanned },
    { title: texts.approval, value: planned },
    { title: texts.continuing, value: approved + planned + resolved },
    { title: texts.closed, value: closed },
  ];

  return (
    <View style={sizes.technicalServiceChartContainerSize}>
      <TicketsTitle title={texts.technicalServiceSummary} seeAll={texts.seeAll} />
      <View elevation={5} style={[styles.panel, sizes.technicalServiceChartInnerContainerSize]}>
        <Text text={texts.closed} style={[styles.text, sizes.technicalServicePercentChartTitleSize]} />
        <View style={styles.track}>
          <View style={[styles.filled, { flex: share }]}>{fitsInside && percentText}</View>
          <View style={{ flex: 1 - share }}>{!fitsInside && percentText}</View>
        </View>
        <View style={[styles.figures, sizes.technicalServiceChartItemContainerSize]}>
          {figures.map(({ title, value }) => (
            <View key={title} style={styles.figure}>
              <Text text={title} style={[styles.text, sizes.technicalServiceChartItemTitleSize]} />
              <Text text={value} style={[styles.text, sizes.technicalServiceChartItemValueSize]} />
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

const designValues = [
  {
    variableName: 'technicalServiceChartContainerSize',
    values: { modelMarginLeft: 19, modelMarginRight: 19, modelMarginBottom: 32 },
  },
  {
    variableName: 'technicalServiceChartInnerContainerSize',
    values: { modelPaddingLeft: 16, modelPaddingRight: 16 },
  },
  {
    variableName: 'technicalServicePercentChartTitleSize',
    values: { modelMarginTop: 14, modelMarginBottom: 7, modelFontSize: 9 },
  },
  {
    variableName: 'technicalServicePercentTextSize',
    values: {
      modelMarginTop: 8,
      modelMarginBottom: 8,
      modelMarginLeft: 11,
      modelMarginRight: 11,
      modelFontSize: 18,
    },
  },
  { variableName: 'technicalServiceChartItemContainerSize', values: { modelMarginTop: 23 } },
  { variableName: 'technicalServiceChartItemTitleSize', values: { modelFontSize: 9, modelMarginBottom: 16 } },
  {
    variableName: 'technicalServiceChartItemValueSize',
    values: { modelFontSize: 24, modelMarginBottom: 13 },
  },
] as const;

const colors = ColorTheme.ScreenMain;

/**
 * The track's minimum height keeps the bar visible when it holds no text, and its hidden overflow
 * rounds the corners of the filled part.
 */
const styles = StyleSheet.create({
  text: { color: ColorTheme.defaultTextColor },
  panel: { borderRadius: 5, backgroundColor: colors.technicalServiceChartInnerContainer },
  track: {
    flexDirection: 'row',
    minHeight: 38,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: colors.technicalServicePercentChartContainer,
  },
  filled: { alignItems: 'flex-end', backgroundColor: colors.technicalServicePercentChart },
  figures: { flexDirection: 'row', justifyContent: 'space-between' },
  figure: { alignItems: 'center' },
});
