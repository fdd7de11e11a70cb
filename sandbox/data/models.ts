export type Model =
  | 'ADDONPACKAGE'
  | 'ADDRESS'
  | 'AREA'
  | 'BASEADDONPACKAGE'
  | 'BASEDIGITALPRODUCTPACKAGE'
  | 'COUNTRY'
  | 'CUSTOMER'
  | 'CUSTOMERADDONPACKAGE'
  | 'CUSTOMERDEVICEPACKAGE'
  | 'CUSTOMERDIGITALPRODUCTPACKAGE'
  | 'CUSTOMERSUBSCRIPTIONPACKAGE'
  | 'DEVICE'
  | 'DEVICEPACKAGE'
  | 'DIGITALPRODUCTPACKAGE'
  | 'FILE'
  | 'INTEGRATOR'
  | 'LOG'
  | 'PERMISSION'
  | 'PREMISE'
  | 'PUSHDEVICE'
  | 'ROLE'
  | 'SIGNAL'
  | 'SUBSCRIPTIONPACKAGE'
  | 'TICKET'
  | 'USER'
  | 'USERROLE';

/** `key` is the foreign key: a field of this record or, with `many`, of the linked ones. */
export type Link = { to: Model; key: string; many: boolean };

type ModelRules = {
  links?: Record<string, Link>;
  /** The link that leads up to the record's owner, and so to its company. */
  parent?: string;
  /** Related records that are stored inside this one as copies, so replies always include them. */
  copies?: string[];
  /** Fields that are left out when the record is sent. */
  withheld?: string[];
  /** A field that is filtered by the first word of its codes: `INTEGRATOR` finds `INTEGRATOR_VIEW_LOGS`. */
  families?: string;
  /** Every company sees the same records. */
  shared?: true;
};

const one = (to: Model, key: string): Link => ({ to, key, many: false });
const many = (to: Model, key: string): Link => ({ to, key, many: true });

const held = (name: string, priced: Model): ModelRules => ({
  links: { [name]: one(priced, `${name}Id`), customer: one('CUSTOMER', 'customerId') },
  parent: 'customer',
});

export const models: Record<Model, ModelRules> = {
  ADDONPACKAGE: { links: { baseAddonPackage: one('BASEADDONPACKAGE', 'baseAddonPackageId') } },
  ADDRESS: {
    links: {
      country: one('COUNTRY', 'countryId'),
      customer: one('CUSTOMER', 'customerId'),
      integrator: one('INTEGRATOR', 'integratorId'),
    },
    parent: 'customer',
  },
  AREA: { links: { premise: one('PREMISE', 'premiseId') }, parent: 'premise' },
  BASEADDONPACKAGE: { shared: true },
  BASEDIGITALPRODUCTPACKAGE: { shared: true },
  COUNTRY: { links: { addresses: many('ADDRESS', 'countryId') }, shared: true },
  CUSTOMER: {
    links: {
      owner: one('USER', 'ownerId'),
      integrator: one('INTEGRATOR', 'integratorId'),
      addresses: many('ADDRESS', 'customerId'),
      premises: many('PREMISE', 'customerId'),
    },
  },
  CUSTOMERADDONPACKAGE: held('addonPackage', 'ADDONPACKAGE'),
  CUSTOMERDEVICEPACKAGE: held('devicePackage', 'DEVICEPACKAGE'),
  CUSTOMERDIGITALPRODUCTPACKAGE: held('digitalProductPackage', 'DIGITALPRODUCTPACKAGE'),
  CUSTOMERSUBSCRIPTIONPACKAGE: held('subscriptionPackage', 'SUBSCRIPTIONPACKAGE'),
  DEVICE: { links: { premise: one('PREMISE', 'premiseId') }, parent: 'premise' },
  DEVICEPACKAGE: { shared: true },
  DIGITALPRODUCTPACKAGE: {
    links: { baseDigitalProductPackage: one('BASEDIGITALPRODUCTPACKAGE', 'baseDigitalProductPackageId') },
  },
  FILE: {
    links: { premise: one('PREMISE', 'premiseId'), user: one('USER', 'userId') },
    parent: 'premise',
    withheld: ['content'],
  },
  INTEGRATOR: {},
  LOG: {},
  PERMISSION: { families: 'type', shared: true },
  PREMISE: {
    links: {
      customer: one('CUSTOMER', 'customerId'),
      address: one('ADDRESS', 'addressId'),
      areas: many('AREA', 'premiseId'),
      devices: many('DEVICE', 'premiseId'),
      files: many('FILE', 'premiseId'),
    },
    parent: 'customer',
  },
  PUSHDEVICE: {},
  ROLE: {},
  SIGNAL: { copies: ['customer', 'premise', 'device', 'integrator'] },
  SUBSCRIPTIONPACKAGE: { shared: true },
  TICKET: {},
  USER: {
    links: {
      roles: many('USERROLE', 'userId'),
      integrator: one('INTEGRATOR', 'integratorId'),
      country: one('COUNTRY', 'countryId'),
    },
  },
  USERROLE: { links: { role: one('ROLE', 'roleId'), user: one('USER', 'userId') }, parent: 'user' },
};
