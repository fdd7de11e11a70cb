export { version as applicationVersion } from '../../package.json';
