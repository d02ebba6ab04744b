import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { codeFiles } from '../platform/codeFiles';
import { endProviderWindow } from '../platform/identityBrowser';
import { keepLaunchImage } from '../platform/launchImage';
import { App, showsGallery } from './App';
import { loadRootScreens } from './AppNavigation';
import { loadApp } from './StateGate';

/** Native projects from before Expo start the app by this name. */
const NAME = 'wiggleloom_rn_v4';

export function registerApp() {
  keepLaunchImage();
  if (endProviderWindow()) return;
  if (!showsGallery) loadApp();
  AppRegistry.registerComponent(NAME, () => App);
  registerRootComponent(App);
  codeFiles.keepTrying(); // after Expo has set its own way
  codeFiles.fetchAhead(loadRootScreens); // the connection is idle while the first page is drawn
}
