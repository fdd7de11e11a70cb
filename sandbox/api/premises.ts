/*
 * Serves areas, document files and geocoding. Areas and files are stored through `write` under the
 * caller's company, while the geocoding routes answer from the fixed `places` list and never touch
 * the database. A download returns the stored content as a bare string, which is the whole reply,
 * where the other routes return a `result`.
 */
import type { Row } from '../data/database';
import { contentFields } from '../data/documents';
import { embed, fold, runQuery } from '../data/query';
import { badRequest, Refusal } from '../data/refusal';
import { write } from '../data/write';
import { places, type Place } from '../seeds/places';
import { single, type Routes } from './route';

/** The longest Base64 text of a document, enough for a file of 10 MiB. */
const documentLimit = 14_000_000;

/**
 * Euclidean distance in degrees, which serves to rank places against each other and is no length
 * in metres.
 */
const distance = (place: Place, latitude: number, longitude: number) =>
  Math.hypot(place.latitude - latitude, place.longitude - longitude);

export const premiseRoutes: Routes = {
  'POST /areas/multiple': ({ db, company, body }) => ({
    result: body.areas.map((area: object) => write(db, company, 'AREA', undefined, area)),
  }),

  // The request has no ids: its areas are in the order in which the client read them.
  'PATCH /areas/multiple': ({ db, company, body }) => {
    // Matching is by index: with two stored areas and three in the request, the first two are
    // changed and the third is created. Stored areas past the end of the request stay as they are.
    const stored: Row[] = runQuery(db, company, {
      model: 'AREA',
      where: { premiseId: body.areas[0]?.premise.connect.id },
    }).data;
    return {
      result: body.areas.map((area: object, index: number) =>
        write(db, company, 'AREA', stored[index] && db.find('AREA', stored[index].id, company), area),
      ),
    };
  },

  'POST /files': ({ db, company, user, body: { content, ...fields } }) => {
    // Base64 takes 4 characters for 3 bytes, so 10 MiB (10,485,760 bytes) become 13,981,016
    // characters, just below the limit.
    if (content.length > documentLimit) throw new Refusal(413, 'The file is too large', 'Dosya çok büyük');
    const document = { ...fields, ...contentFields(content), userId: user.id };
    return single(embed(db, 'FILE', write(db, company, 'FILE', undefined, document), {}));
  },

  'GET /files/download/:id': ({ db, company, params, headers }) => {
    if (headers['user-type'] !== 'INTEGRATOR') throw badRequest('the header user-type must be INTEGRATOR');
    return db.find('FILE', params.id, company).content;
  },

  'POST /geocode/suggestions': ({ body }) => ({
    result: places
      .map(({ street, district, city, ...rest }) => ({ name: `${street}, ${district}/${city}`, ...rest }))
      .filter(({ name }) => fold(name).includes(fold(body.keyword)))
      .map(({ name, latitude, longitude }) => ({ name, latitude, longitude })),
  }),

  'GET /geocode/:latitude/:longitude': ({ params }) => {
    const [latitude, longitude] = [Number(params.latitude), Number(params.longitude)];
    // `toSorted` sorts a copy, so the shared list keeps its order for the suggestions.
    const [nearest] = places.toSorted(
      (a, b) => distance(a, latitude, longitude) - distance(b, latitude, longitude),
    );
    // The coordinates in the reply are the requested ones, not those of the nearest place.
    const { street, city, district, zipCode } = nearest;
    return {
      result: { resaddress: `${street}, ${district}/${city}`, city, district, zipCode, latitude, longitude },
    };
  },
};
