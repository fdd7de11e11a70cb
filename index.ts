import 'react-native-gesture-handler';
// Without it, modules that load when first needed are never found.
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
