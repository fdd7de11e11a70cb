import { AppRegistry } from 'react-native';

export function startInPage(name: string) {
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
