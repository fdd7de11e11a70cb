import { version } from '../../package.json';

export const applicationVersion: string = version;
