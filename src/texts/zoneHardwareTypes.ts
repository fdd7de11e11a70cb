/** The types of hardware in a panel's zone. Their names are Turkish in every language. */
export const zoneHardwareTypes = {
  FIRE: 'Yangın Alarmı',
  GAS_LEAK_DETECTOR: 'Gaz Dedektörü',
  FLOOD: 'Su Baskını',
  SMOKE_DETECTOR: 'Duman Dedektörü',
  GLASS_REFRACTION: 'Cam Dedektörü',
  HEAT_DETECTOR: 'Sıcaklık Dedektörü',
  MAGNETIC_CONTACT: 'Manyetik Kontak',
  MOTION_SENSOR: 'Hareket Sensörü',
  SHOCK_SENSOR: 'Şok Sensörü',
  SIREN_SABOTAGE: 'Siren Sabotajı',
  PANIC_BUTTON: 'Panik Düğmesi',
};
