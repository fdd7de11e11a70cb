import type { Row } from '../data/database';

/** A customer's account at the video service. */
export const videoAccount = ({ id, name }: Row) => ({
  id: `u${id.slice(0, 6)}`,
  email: `${id.slice(0, 6)}@video.example`,
  password: 'sandbox-1234',
  name,
});

/** The cameras that the camera server on the customer's computer has registered with the video service. */
export const serverCameras = (userId: string) =>
  ['Kasa Önü', 'Otopark Girişi', 'Arka Kapı'].map((name, index) => ({
    id: `${userId}-pc:${index + 1}`,
    name,
  }));

export const serverIdOf = (bridge: Row) => `100-${bridge.id.slice(0, 6)}`;

const camera = (name: string, host: number, port = 80) => ({
  name,
  host: `192.0.2.${host}`,
  port,
  use_https: port === 443,
});

const around = [camera('IPC-Bullet', 61), camera('IPC-Bullet', 62), camera('IPC-Dome', 63, 443)];

/** `storeBridge` finds nothing at the first search: its only camera is still starting. */
export const foundCameras = ({ name, searches }: Row) => {
  if (name !== storeBridge) return around;
  return searches > 1 ? [camera('IPC-Depo', 71, 8080)] : [];
};

export const storeBridge = 'Depo Bridge';
