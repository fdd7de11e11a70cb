/*
 * Lays out the first tab in layers: the drawer on top, the dashboard beneath it, and the
 * assistant's button floating over the lower edge. One hook supplies the counts, the report and
 * the ticket list, and each section draws what has arrived so far. Pulling down reloads through
 * the hook, and scrolling near the end asks the ticket list for more. The dashboard is shown only
 * with the showDashboard permission, while the drawer and the assistant's button appear
 * regardless.
 */
import {
  Button,
  RefreshControl,
  SafeAreaView,
  ScrollView,
  StyleSheet,
  Text,
  TopDrawer,
  View,
} from '@/components/kit/kit';
import { keepsPlace } from '@/components/lists/keepsPlace';
import { nearEnd } from '@/components/lists/nearEnd';
import { Loading } from '@/components/loading/Loading';
import { ColorTheme } from '@/components/theme/theme';
import { ServiceCard } from '@/components/tickets/ServiceCard';
import {
  SvgIconChatbotLight,
  SvgIconMyCustomersLight,
  SvgIconMyDevicesLight,
  SvgIconMyPremisesLight,
} from '@/core/icons/icons';
import type { ScreenProps, TabParams } from '@/core/navigation/screen';
import { PermissionStore } from '@/core/session/permissions';
import { asMinHeight, useSizes } from '@/core/sizes/sizes';
import { useAction } from '@/core/useAction';
import { useTexts } from '@/texts/texts';
import { TechnicalReportCard } from './TechnicalReportCard';
import { TicketsTitle } from './TicketsTitle';
import { TopDrawerHeader } from './TopDrawerHeader';
import { TopDrawerMenu } from './TopDrawerMenu';
import { TopDrawerShadow } from './TopDrawerShadow';
import { useDashboard } from './useDashboard';

/** The first tab: the dashboard, and the drawer with the menu. */
export function ScreenMain({ navigation, route }: ScreenProps<TabParams>) {
  const texts = useTexts((table) => table.ScreenMain);
  // The button holds just an icon, so this route title becomes its accessibility label.
  const assistant = useTexts((table) => table.routes.ScreenChatbotChat);
  // The closed drawer's size is used three times: by the drawer, by its header and as the top
  // offset of the dashboard. Taking all three from one entry keeps the dashboard starting right
  // where the closed drawer ends.
  const sizes = useSizes(designValues);
  // Called whether or not the dashboard is permitted, since React needs the same hooks in the same
  // order on every render.
  const dashboard = useDashboard();
  // The busy flag drives the spinner of the pull gesture, separately from the Loading overlay,
  // which follows the state of the ticket list.
  const { run: refresh, busy: refreshing } = useAction(dashboard.reload);
  // Its rows fill the cards, next is called when the scroll position comes near the end, and
  // edited is handed to each card as its refresh callback. While rows is empty the section title
  // is left out too, so no heading stands over nothing.
  const { tickets } = dashboard;

  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.area}>
        <TopDrawer
          topDrawerClosedSize={sizes.topDrawerClosedSize}
          topDrawerHeader={<TopDrawerHeader user={route.params.user} size={sizes.topDrawerClosedSize} />}
          topDrawerMenu={<TopDrawerMenu />}
        />
        <TopDrawerShadow />
        {PermissionStore.getPermissions('mainScreens').showDashboard && (
          <View style={[styles.body, { top: sizes.topDrawerClosedSize.height }, sizes.contentViewSize]}>
            <ScrollView
              {...keepsPlace}
              refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
              showsVerticalScrollIndicator={false}
              scrollEventThrottle={400}
              onScroll={nearEnd(20, tickets.next)}
            >
              <View style={styles.boxes}>
                {infoBoxes.map(({ name, Icon }) => (
                  <View key={name} style={[styles.box, asMinHeight(sizes.infoBoxSize)]}>
                    <Icon />
                    <Text
                      text={texts.infoBoxes[name]}
                      numberOfLines={1}
                      style={[styles.text, sizes.infoBoxTitleSize]}
                    />
                    <Text
                      text={dashboard.counts?.[name]}
                      style={[styles.text, styles.count, sizes.infoBoxCountSize]}
                    />
                  </View>
                ))}
              </View>
              {dashboard.report && <TechnicalReportCard technicalReport={dashboard.report} />}
              {tickets.rows.length > 0 && (
                <View style={sizes.technicalServiceListTitleContainerSize}>
                  <TicketsTitle
                    title={texts.technicalServiceList.technicalServicesToday}
                    seeAll={texts.technicalServiceList.seeAll}
                  />
                </View>
              )}
              {tickets.rows.map((ticket) => (
                <ServiceCard key={ticket.id} service={ticket} refreshCallback={tickets.edited} />
              ))}
              <View style={sizes.chatbotButtonHeightGapForScrollViewSize} />
            </ScrollView>
            {tickets.state === 'loading' && <Loading />}
          </View>
        )}
        <Button
          accessibilityLabel={assistant}
          buttonStyle={styles.assistant}
          onPress={() => navigation.navigate('ScreenChatbot')}
        >
          <SvgIconChatbotLight width={64} height={64} />
        </Button>
      </View>
    </SafeAreaView>
  );
}

/**
 * Each name is a key into both the box titles and the counts, so it must exist in both. The const
 * assertion keeps the names as literal types, which lets the compiler check those lookups. The
 * counts may still be missing, and a box then shows its icon and title without a number.
 */
const infoBoxes = [
  { name: 'mycustomers', Icon: SvgIconMyCustomersLight },
  { name: 'mypremises', Icon: SvgIconMyPremisesLight },
  { name: 'mydevices', Icon: SvgIconMyDevicesLight },
] as const;

/**
 * In design units the three boxes take 3 × 98.82 = 296.46 of the 375 width, and space-around
 * spreads the rest about them. Their height of 105 is applied as a minimum, so larger text makes a
 * box taller instead of being cut off. The gap of 120 at the end compares with a button whose icon
 * is 64 high and sits 20 above the bottom, reaching up to 84.
 */
const designValues = [
  {
    variableName: 'topDrawerClosedSize',
    values: { modelWidth: 375, modelHeight: 120, modelMarginBottom: 19 },
  },
  { variableName: 'contentViewSize', values: { modelMarginTop: 20 } },
  {
    variableName: 'infoBoxSize',
    values: {
      modelWidth: 98.82,
      modelHeight: 105,
      modelPaddingTop: 15.25,
      modelPaddingLeft: 15.25,
      modelPaddingRight: 2,
      modelMarginBottom: 27,
    },
  },
  { variableName: 'infoBoxTitleSize', values: { modelFontSize: 11, modelMarginTop: 2 } },
  { variableName: 'infoBoxCountSize', values: { modelFontSize: 24, modelMarginTop: 7 } },
  {
    variableName: 'technicalServiceListTitleContainerSize',
    values: { modelMarginLeft: 19, modelMarginRight: 19 },
  },
  // The last card can be scrolled clear of the assistant's button.
  { variableName: 'chatbotButtonHeightGapForScrollViewSize', values: { modelHeight: 120 } },
] as const;

const colors = ColorTheme.ScreenMain;

/**
 * The body is positioned absolutely, so the drawer can open over it without pushing it down. Its
 * top is missing here because it depends on the scaled height of the drawer and is added inline.
 * The assistant's button is absolute as well and stays put while the list scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  area: { flex: 1, overflow: 'hidden' },
  // Lies beneath the open drawer.
  body: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: -1 },
  boxes: { flexDirection: 'row', justifyContent: 'space-around' },
  box: { paddingBottom: 8, borderWidth: 1, borderRadius: 5, borderColor: colors.infoBoxBorder },
  text: { color: ColorTheme.defaultTextColor },
  count: { fontWeight: '600' },
  assistant: { position: 'absolute', bottom: 20, alignSelf: 'center' },
});
