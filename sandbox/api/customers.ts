/*
 * Answers requests about customers: searching accounts, creating and deleting customers, and
 * asking what a package allows. Creating one writes the customer with its owner, then sells it the
 * chosen package as pending and adds an empty billing address; both later steps need the
 * customer's row. The package check writes nothing: it looks up the customer's base package and
 * compares its limits with the rows that exist.
 */
import { basePackage, sell } from '../data/packages';
import { embed, runQuery } from '../data/query';
import { Refusal } from '../data/refusal';
import { write } from '../data/write';
import { nothing, single, type Routes, type UserCall } from './route';

/** Whether the customer's base package allows one more premise or device, add-on packages, or technical service. */
const allowances: Record<
  string,
  (call: UserCall, customerId: string, offer: Record<string, any>) => boolean
> = {
  // A limit of 999 or more counts as unlimited. Below it, the present count must be smaller than
  // the limit: with maxPremise 3, two premises allow another, three don't.
  PREMISE: ({ db, company }, customerId, { maxPremise }) =>
    maxPremise >= 999 ||
    runQuery(db, company, { model: 'PREMISE', where: { customerId } }).count < maxPremise,
  // Devices are counted through the customer of their premise.
  DEVICE: ({ db, company }, customerId, { maxDevice }) =>
    maxDevice >= 999 ||
    runQuery(db, company, { model: 'DEVICE', where: { premise: { is: { customerId } } } }).count < maxDevice,
  ADDON_PACKAGE: (_call, _customerId, { addon }) => addon,
  TECHNICAL_SERVICE: (_call, _customerId, { technicalService }) => technicalService,
};

export const customerRoutes: Routes = {
  'GET /accounts': ({ db, company, query }) => {
    const where = query.keyword ? { name: { contains: query.keyword, mode: 'insensitive' } } : {};
    return { result: runQuery(db, company, { model: 'CUSTOMER', where }).data };
  },

  'POST /customers': ({ db, company, body }) => {
    // `integrator` names the distributor here. The new customer belongs to the caller's company all the same.
    const { integrator: _distributor, subscriptionPackageId, owner, ...fields } = body;
    const offer = db.find('SUBSCRIPTIONPACKAGE', subscriptionPackageId, company);
    // Looks through the users of all companies, and before anything is written, so a refusal
    // leaves no half-made customer behind. Letter case matters in the comparison.
    if ([...db.table('USER').values()].some(({ email }) => email === owner.email)) {
      throw new Refusal(409, 'This e-mail address is already in use', 'Bu e-posta adresi zaten kullanılıyor');
    }
    // The currency, language and time zone are defaults: the request's own values are spread after
    // them and win.
    const customer = write(db, company, 'CUSTOMER', undefined, {
      currency: offer.currency,
      ...fields,
      owner: { language: 'TR', timezone: 'Europe/Istanbul', ...owner },
    });
    sell(db, customer, 'subscriptionPackage', offer, { status: 'PENDING' });
    const [country] = runQuery(db, company, { model: 'COUNTRY', where: { name: 'Türkiye' } }).data;
    const empty = { name: '', city: '', district: '', detail: '', zipCode: '', taxOffice: '', taxNumber: '' };
    db.insert('ADDRESS', { type: 'BILLING', ...empty, customerId: customer.id, countryId: country.id });
    return single(embed(db, 'CUSTOMER', customer, { owner: true, integrator: true }));
  },

  'DELETE /customers/:id': ({ db, company, params }) => {
    const customer = db.find('CUSTOMER', params.id, company);
    // Deleting the owner too frees the e-mail address, which the check for new customers would
    // otherwise still find in use.
    db.table('USER').delete(customer.ownerId);
    db.table('CUSTOMER').delete(customer.id);
    return nothing;
  },

  'POST /packageCheck': (call) => {
    const { customerId, type } = call.body;
    const offer = basePackage(call.db, call.company, customerId);
    // An unknown type has no entry in the table, so the optional call gives undefined and the
    // request is refused.
    if (!offer || !allowances[type]?.(call, customerId, offer)) {
      // The refusal carries status 200, so a caller can't recognise it by the status alone.
      throw new Refusal(
        200,
        'The customer’s package does not allow this',
        'Müşterinin paketi buna izin vermiyor',
      );
    }
    return nothing;
  },
};
