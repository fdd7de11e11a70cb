/** Settings of a build. Each EXPO_PUBLIC_ value is written into the bundle when it is made. */
export const IS_PRODUCTION = process.env.EXPO_PUBLIC_PRODUCTION !== 'false';
export const API_BASE_URL = process.env.EXPO_PUBLIC_API_BASE_URL ?? 'https://api.korvane.example/v1';
export const CHATBOT_BASE_URL = process.env.EXPO_PUBLIC_CHATBOT_BASE_URL ?? 'https://chat.korvane.example';
export const MAP_BASE_URL = process.env.EXPO_PUBLIC_MAP_BASE_URL ?? 'https://maps.korvane.example';
/** Without a key nothing is reported and the reporting library is never loaded. */
export const REPORTING_DSN = process.env.EXPO_PUBLIC_REPORTING_DSN ?? '';
