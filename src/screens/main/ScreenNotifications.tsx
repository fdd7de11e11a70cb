import { useEffect, useState } from 'react';
import { StyleSheet, View } from '@/components/kit/kit';
import { useHeaderButton } from '@/components/kit/useHeaderButton';
import { PagedList } from '@/components/lists/PagedList';
import { useFilters } from '@/components/lists/useFilters';
import { usePagedList } from '@/components/loading/usePagedList';
import { useSheet } from '@/components/sheets/useSheet';
import { ColorTheme } from '@/components/theme/theme';
import { SvgIconFilterLight } from '@/core/icons/icons';
import { onBackPress } from '@/platform/back';
import { useTexts } from '@/texts/texts';
import { NotificationCard } from './NotificationCard';
import { NotificationDetailSheet } from './NotificationDetailSheet';
import { NotificationFilterSheet, noFilter } from './NotificationFilterSheet';
import { loadNotifications } from './notifications';

/** The log of the account's company, day by day. */
export function ScreenNotifications() {
  const label = useTexts((texts) => texts.iconLabels.filter);
  const { filters, choose, key } = useFilters(noFilter);
  // The filter sheet reopens with these values, applied or not.
  const [fields, setFields] = useState(noFilter);
  const filterSheet = useSheet(NotificationFilterSheet);
  const detailSheet = useSheet(NotificationDetailSheet);

  const list = usePagedList((page) => loadNotifications(page, filters), { key });
  // Reversed, so that the map keeps the first entry of each day.
  const firstOfDay = new Map([...list.rows].reverse().map(({ day, id }) => [day, id]));

  useHeaderButton({
    label,
    Icon: SvgIconFilterLight,
    onPress: () => filterSheet.show({ fields, onChange: setFields, onApply: choose }),
  });
  // The phone's back button closes a sheet, but only the arrow leaves the log.
  useEffect(() => onBackPress(() => true), []);

  return (
    <View style={styles.page}>
      <PagedList
        list={list}
        renderRow={(notification) => (
          <NotificationCard
            notification={notification}
            withDateHeader={firstOfDay.get(notification.day) === notification.id}
            onSelect={() => detailSheet.show({ notification })}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorTheme.ScreenNotifications.background },
});
