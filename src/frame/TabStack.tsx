/*
 * Builds the two tabs that hold a stack, from one shared component and two configurations. The
 * list is the first screen, and each entry of `details` becomes a further one that renders
 * `DetailStack` with its table and the route's parameters. Both configurations use the route name
 * `ScreenTechnicServiceDetailsStack` with different tables, so what a ticket shows depends on the
 * tab it is opened from.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { ScreenBoundary } from '@/components/loading/ScreenBoundary';
import {
  stackRouteParams,
  type DetailParams,
  type GetScreen,
  type ScreenProps,
  type TabParams,
} from '@/core/navigation/screen';
import { SessionStore } from '@/core/session/session';
import { DetailStack } from './DetailStack';
import {
  customerDetailsStack,
  customerTicketStack,
  deviceDetailsStacks,
  premiseDetailsStack,
  technicServiceDetailsStack,
  type DetailStackTable,
} from './detailTabs';
import { GuardedNavigator } from './GuardedNavigator';
import { CustomerScreens, TechnicServiceScreens } from './registry';

type Details = {
  table: DetailStackTable;
  /** The record's id: opening a record again reuses its stack. Without `id`, each opening adds a stack. */
  id?: (params?: DetailParams) => string | undefined;
};

/**
 * The keys of `details` are route names, the ones that `navigate` needs.
 */
type Props = { list: { name: string; getComponent: GetScreen }; details: Record<string, Details> };

/**
 * Both tabs share this object, but each mounted navigator keeps its own state.
 */
const Stack = createStackNavigator<Record<string, any>>();

/** A tab that holds a list and, on top of it, the detail stacks of the records that open from there. */
function TabStack({ list, details }: Props) {
  // Parameters given to `navigate` are merged over these, so a detail stack gets the user as well
  // as its record.
  const [initialParams] = useState<TabParams>(() => ({ ...stackRouteParams, user: SessionStore.getUser() }));

  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}
      layout={(stack) => <GuardedNavigator {...stack} />}
      screenLayout={(screen) => <ScreenBoundary {...screen} />}
    >
      <Stack.Screen name={list.name} getComponent={list.getComponent} initialParams={initialParams} />
      {Object.entries(details).map(([name, { table, id }]) => (
        <Stack.Screen
          key={name}
          name={name}
          initialParams={initialParams}
          getId={id && (({ params }) => id(params as DetailParams))}
        >
          {({ route }) => <DetailStack table={table} route={route as ScreenProps<DetailParams>['route']} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}

/**
 * Yields undefined instead of throwing when there are no parameters or no `topComponentData`.
 * Where that data exists, it must have a `payload`.
 */
const byRecord: Details['id'] = (params) => params?.topComponentData?.payload.id;

/**
 * Each key of `deviceDetailsStacks` becomes a route name, so a new kind of device stack needs an
 * entry in that table and none here.
 */
const customerStack: Props = {
  list: { name: 'ScreenCustomers', getComponent: CustomerScreens.ScreenCustomers },
  details: {
    ScreenCustomerDetailsStack: { table: customerDetailsStack, id: byRecord },
    ScreenPremiseDetailsStack: { table: premiseDetailsStack, id: byRecord },
    ...Object.fromEntries(
      Object.entries(deviceDetailsStacks).map(([route, table]) => [route, { table, id: byRecord }]),
    ),
    ScreenTechnicServiceDetailsStack: { table: customerTicketStack },
  },
};

const technicServiceStack: Props = {
  list: { name: 'ScreenTechnicService', getComponent: TechnicServiceScreens.ScreenTechnicService },
  details: { ScreenTechnicServiceDetailsStack: { table: technicServiceDetailsStack } },
};

/**
 * Made once at module level, because a component created anew at each render would lose the whole
 * tab's state.
 */
export const CustomerStack = () => <TabStack {...customerStack} />;
export const TechnicServiceStack = () => <TabStack {...technicServiceStack} />;
