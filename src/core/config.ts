/** Settings of a build. The EXPO_PUBLIC_ values are written into the bundle when the build is made. */
export const IS_PRODUCTION = process.env.EXPO_PUBLIC_PRODUCTION !== 'false';
export const API_BASE_URL = process.env.EXPO_PUBLIC_API_BASE_URL ?? 'https://api.korvane.example/v1';
export const CHATBOT_BASE_URL = process.env.EXPO_PUBLIC_CHATBOT_BASE_URL ?? 'https://chat.korvane.example';
/** The script that draws the conversation with the chat service. */
export const CHAT_WIDGET_URL =
  process.env.EXPO_PUBLIC_CHAT_WIDGET_URL ?? 'https://cdn.korvane.example/chat-widget.js';
/** The SHA-384 digest of the script's release that the chat page is made for. The page runs no other script. */
export const chatWidgetDigest = 'w3yhO2ykecveQlP8QdIYWE4znywa5zoRpRv5GwMQlZA21GIfWBc14pl36lvIZliX';
/** The platform's own site, which has the assistant's picture. */
export const WEB_BASE_URL = process.env.EXPO_PUBLIC_WEB_BASE_URL ?? 'https://www.korvane.example';
export const MAP_BASE_URL = process.env.EXPO_PUBLIC_MAP_BASE_URL ?? 'https://maps.korvane.example';
/** Without a key nothing is reported and the reporting library is never loaded. */
export const REPORTING_DSN = process.env.EXPO_PUBLIC_REPORTING_DSN ?? '';

/** The ids of the two communicators that give panels their subscriber numbers, by the way in which a panel reports. */
export const communicatorIds = {
  PSTN: process.env.EXPO_PUBLIC_PSTN_COMMUNICATOR_ID ?? '5b0c7c1e-3f52-4a86-9d1b-60a2e4f7c310',
  INTERNAL: process.env.EXPO_PUBLIC_INTERNAL_COMMUNICATOR_ID ?? 'c2d9e6a4-81f7-4b3d-8e05-17fb93a6d248',
};
/** Every smart panel is registered with it. Without it none can be set up. */
export const smartPanelDevicePassword = process.env.EXPO_PUBLIC_SMART_PANEL_PASSWORD ?? '';

/** Downloads of the camera server, a program on the customer's computer that connects the cameras there. */
export const cameraServerDownloads = {
  win64:
    process.env.EXPO_PUBLIC_CAMERA_SERVER_WIN64_URL ?? 'https://downloads.korvane.example/server-win64.exe',
  win32:
    process.env.EXPO_PUBLIC_CAMERA_SERVER_WIN32_URL ?? 'https://downloads.korvane.example/server-win32.exe',
  macOS: process.env.EXPO_PUBLIC_CAMERA_SERVER_MACOS_URL ?? 'https://downloads.korvane.example/server.dmg',
  linux: process.env.EXPO_PUBLIC_CAMERA_SERVER_LINUX_URL ?? 'https://downloads.korvane.example/server.sh',
};
