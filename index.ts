import 'react-native-gesture-handler';
// Without it, what is loaded only when needed is never found.
import 'expo';
import { AppRegistry, LogBox } from 'react-native';
import { AppRoot } from '@/frame/AppRoot';
import { startInPage } from '@/platform/page';

LogBox.ignoreLogs([
  'Non-serializable values were found in the navigation state',
  /^Each child in a list should have a unique/,
]);

AppRegistry.registerComponent('KorvaneIntegrator', () => AppRoot);
startInPage('KorvaneIntegrator');
