/** The provider sends some phone numbers as text, and null for missing values. */
export const vehicles = [
  { alias: '34 KRV 101', driverInfo: 'İlyas Direksiyoncu', commId: '350000000000101', mobile: 905001002031 },
  { alias: '34 KRV 102', driverInfo: 'Ceyda Şeritli', commId: '350000000000102', mobile: '905001002032' },
  { alias: 'Yedek Araç', driverInfo: null, commId: '350000000000103', mobile: null },
];
