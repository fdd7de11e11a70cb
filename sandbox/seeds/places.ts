/**
 * Lists real districts with invented-looking variety in one shape, so that an address can be
 * filled from a single object. Premises walk through the list by remainder, which means that
 * adding or removing a place moves most of them. The foreign place stands apart from the list, so
 * that walk never reaches it and it has to be chosen explicitly.
 */
export type Place = {
  city: string;
  district: string;
  /**
   * Text, because codes such as '06690' begin with a zero that a number would lose.
   */
  zipCode: string;
  latitude: number;
  longitude: number;
  street: string;
  country: 'Türkiye' | 'United Kingdom';
};

/**
 * Latitude comes before longitude. Both are numbers, so swapping them would compile and put the
 * place elsewhere.
 */
const place = (
  city: string,
  district: string,
  zipCode: string,
  latitude: number,
  longitude: number,
  street: string,
  country: Place['country'] = 'Türkiye',
): Place => ({ city, district, zipCode, latitude, longitude, street, country });

/** Where customers live and premises stand; the geocoder knows the same places. */
export const places = [
  place('İstanbul', 'Kadıköy', '34710', 40.9903, 29.0292, 'Menekşe Sokağı'),
  place('İstanbul', 'Beşiktaş', '34353', 41.0438, 29.0094, 'Yelkenli Caddesi'),
  place('İstanbul', 'Üsküdar', '34664', 41.0256, 29.0158, 'Fıstıkçı Yokuşu'),
  place('İstanbul', 'Ataşehir', '34758', 40.9847, 29.1067, 'Kuyruklu Yıldız Caddesi'),
  place('Ankara', 'Çankaya', '06690', 39.9021, 32.8603, 'Bozkır Gülü Sokağı'),
  place('Ankara', 'Yenimahalle', '06170', 39.9684, 32.7855, 'Tren Yolu Caddesi'),
  place('İzmir', 'Karşıyaka', '35600', 38.4594, 27.1111, 'İmbat Sokağı'),
  place('İzmir', 'Bornova', '35040', 38.4697, 27.2211, 'Zeytinli Bahçe Caddesi'),
  place('Bursa', 'Nilüfer', '16110', 40.2147, 28.9861, 'İpekböceği Sokağı'),
  place('Antalya', 'Muratpaşa', '07160', 36.8841, 30.7056, 'Turunç Caddesi'),
  place('Eskişehir', 'Tepebaşı', '26120', 39.7831, 30.5114, 'Lületaşı Sokağı'),
  place('Trabzon', 'Ortahisar', '61040', 41.0053, 39.7267, 'Hamsiköy Yolu'),
];

export const foreignPlace = place(
  'London',
  'Camden',
  'NW1 0AA',
  51.539,
  -0.1426,
  'Lamplighter Lane',
  'United Kingdom',
);
