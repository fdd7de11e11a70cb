/*
 * Turns the permissions of an account's roles into flags for what it may see and do.
 * `setPermissions` flattens the roles into a lookup of names, and `setActions` compares this with
 * the grants of each group. The screens' flags are built anew each time, so a permission that is
 * gone lowers its flags with the next call. A name that no group lists changes nothing.
 */
import type { Role } from './session';

const ticketFlags = [
  'createButtonEnabled',
  'messageSendEnabled',
  'planTechnicSaveEnabled',
  'planTechnicEditEnabled',
  'planTechnicCancelEnabled',
  'signalTabEnabled',
] as const;

const documentFlags = [
  'premiseDetailsDocumentsEnabled',
  'addDocumentEnabled',
  'deleteDocumentEnabled',
] as const;
const managerFlags = [
  'showCustomersEnabled',
  'editCustomersEnabled',
  'deleteCustomersEnabled',
  'createCustomerEnabled',
  'technicServiceTabEnabled',
  'createPremiseEnabled',
  'deletePremiseEnabled',
  'editPremiseEnabled',
  'newExtensionPackageEnabled',
  'newDigitalProductEnabled',
  'premiseDetailsSignalsEnabled',
  'premiseDetailsServicesEnabled',
  'createDeviceEnabled',
  'deleteDeviceEnabled',
  'editDeviceEnabled',
  'deviceDetailsSignalsEnabled',
  'updateSubscriptionPackageEnabled',
] as const;
/**
 * The document flags aren't part of `managerFlags`: INTEGRATOR_MANAGE_CUSTOMERS alone raises none
 * of them.
 */
const customerFlags = [...managerFlags, ...documentFlags] as const;

const mainFlags = [
  'staffManagementEnabled',
  'rolesButtonEnabled',
  'showStaffEnabled',
  'addStaffEnabled',
  'deleteStaffEnabled',
  'editStaffEnabled',
  // No permission raises the next three flags.
  'accountInfoEnabled',
  'accountSettingsEnabled',
  'illuminationTextEnabled',
  'showDashboard',
  'enableNotifications',
] as const;

const tabFlags = ['mainTab', 'customersTab', 'technicTab', 'signalTab', 'financeTab'] as const;

type Flags<Names extends readonly string[]> = Record<Names[number], boolean>;
export type TabFlag = (typeof tabFlags)[number];

type Group = 'tickets' | 'customers' | 'mainScreen' | 'finance' | 'signals';
/**
 * `satisfies` demands a list for each group but keeps the literal names, from which `FlagOf` takes
 * the flags that a grant may name. A misspelt flag in `grants` therefore doesn't compile.
 */
const groupFlags = {
  tickets: ticketFlags,
  customers: customerFlags,
  mainScreen: mainFlags,
  finance: [],
  signals: [],
} as const satisfies Record<Group, readonly string[]>;
type FlagOf<G extends Group> = (typeof groupFlags)[G][number];

/**
 * `mainScreen` has no entry, because its tab is open from the start.
 */
const groupTabs: Partial<Record<Group, TabFlag>> = {
  tickets: 'technicTab',
  customers: 'customersTab',
  finance: 'financeTab',
  signals: 'signalTab',
};

/** The flags that each permission of a role raises. Any permission of a group also opens the group's tab. */
const grants: { [G in Group]: Record<string, readonly FlagOf<G>[]> } = {
  tickets: {
    INTEGRATOR_MANAGE_ALL_TICKETS: ticketFlags,
    INTEGRATOR_MANAGE_SELF_TICKETS: ticketFlags,
    INTEGRATOR_PLAN_SERVICE: ['planTechnicSaveEnabled', 'planTechnicEditEnabled'],
    INTEGRATOR_CANCEL_SERVICE: ['planTechnicCancelEnabled'],
    INTEGRATOR_VIEW_ALL_TICKETS: [],
    INTEGRATOR_VIEW_SELF_TICKETS: [],
    INTEGRATOR_VIEW_SIGNALS: ['signalTabEnabled'],
  },
  customers: {
    INTEGRATOR_MANAGE_CUSTOMERS: managerFlags,
    INTEGRATOR_VIEW_CUSTOMERS: [
      'showCustomersEnabled',
      'premiseDetailsDocumentsEnabled',
      'technicServiceTabEnabled',
      'premiseDetailsSignalsEnabled',
      'premiseDetailsServicesEnabled',
      'deviceDetailsSignalsEnabled',
    ],
    INTEGRATOR_MANAGE_DOCUMENTS: ['showCustomersEnabled', ...documentFlags],
    INTEGRATOR_VIEW_DOCUMENTS: ['showCustomersEnabled', 'premiseDetailsDocumentsEnabled'],
  },
  mainScreen: {
    INTEGRATOR_MANAGE_ROLES: ['rolesButtonEnabled'],
    INTEGRATOR_MANAGE_USERS: [
      'staffManagementEnabled',
      'addStaffEnabled',
      'deleteStaffEnabled',
      'editStaffEnabled',
      'showStaffEnabled',
    ],
    INTEGRATOR_VIEW_USERS: ['staffManagementEnabled', 'showStaffEnabled'],
    INTEGRATOR_VIEW_DASHBOARD: ['showDashboard'],
    INTEGRATOR_VIEW_LOGS: ['enableNotifications'],
  },
  finance: { INTEGRATOR_VIEW_FINANCE: [] },
  signals: { INTEGRATOR_VIEW_SIGNALS: [] },
};

type Names = Record<string, true>;

function lowered<Flag extends string>(flags: readonly Flag[]) {
  return Object.fromEntries(flags.map((flag) => [flag, false])) as Record<Flag, boolean>;
}

/**
 * Starts with all flags of the group lowered and only ever raises them, so the permissions of
 * several roles add up in any order. INTEGRATOR_PLAN_SERVICE with INTEGRATOR_CANCEL_SERVICE gives
 * three raised ticket flags: save, edit and cancel.
 */
function raised<G extends Group>(group: G, held: Names) {
  const flags = lowered<FlagOf<G>>(groupFlags[group]);
  for (const [permission, granted] of Object.entries<readonly FlagOf<G>[]>(grants[group])) {
    if (held[permission]) for (const flag of granted) flags[flag] = true;
  }
  return flags;
}

export type PermissionGroups = {
  technicServiceScreens: Flags<typeof ticketFlags>;
  mainScreens: Flags<typeof mainFlags>;
  customerScreens: Flags<typeof customerFlags>;
  bottomTabActiveState: Flags<typeof tabFlags>;
};

class Permissions {
  bottomTabActiveState = { ...lowered(tabFlags), mainTab: true };
  ticketActionState = lowered(ticketFlags);
  mainActionState = lowered(mainFlags);
  customersActionState = lowered(customerFlags);

  /** Opens tabs but never closes any: only `clearPermissions` does. */
  setActions(held: Names) {
    for (const group of Object.keys(groupFlags) as Group[]) {
      const tab = groupTabs[group];
      // A permission with an empty list counts here too: INTEGRATOR_VIEW_ALL_TICKETS raises no
      // flag but opens `technicTab`. INTEGRATOR_VIEW_SIGNALS stands in two groups and so opens
      // both `technicTab` and `signalTab`.
      if (tab && Object.keys(grants[group]).some((permission) => held[permission])) {
        this.bottomTabActiveState[tab] = true;
      }
    }
    this.ticketActionState = raised('tickets', held);
    this.mainActionState = raised('mainScreen', held);
    this.customersActionState = raised('customers', held);
  }

  /**
   * A name held through several roles becomes one key. Without roles, or with roles that have no
   * permissions, the lookup is empty: `setActions` then lowers all screen flags, while tabs
   * already open stay open.
   */
  flattenPermissions(roles?: Role[] | null): Names {
    return Object.fromEntries(
      (roles ?? []).flatMap(({ role }) => (role?.permissons ?? []).map((name) => [name, true])),
    );
  }

  getPermissions<Key extends keyof PermissionGroups>(key: Key): PermissionGroups[Key] {
    const groups: PermissionGroups = {
      technicServiceScreens: this.ticketActionState,
      mainScreens: this.mainActionState,
      customerScreens: this.customersActionState,
      bottomTabActiveState: this.bottomTabActiveState,
    };
    // The copy keeps callers from changing the store through the result. It is also a snapshot:
    // after `setPermissions` or `clearPermissions` it must be fetched again.
    return { ...groups[key] };
  }

  setPermissions(roles?: Role[] | null) {
    this.setActions(this.flattenPermissions(roles));
  }

  clearPermissions() {
    // Copies the initial fields into the same object, because other modules hold a reference to
    // this one instance. A field added to the class is reset here too, as long as it has an
    // initial value.
    Object.assign(this, new Permissions());
  }
}

/** What the signed-in account may see and do. */
export const PermissionStore = new Permissions();
