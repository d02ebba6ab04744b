import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync, symlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** What the app is compared with: the tools alone, and the app's four navigators around an empty page. */
const APPS = {
  empty: `import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';
registerRootComponent(() => <View><Text role="heading">Empty</Text></View>);
`,
  navigators: `import { registerRootComponent } from 'expo';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { Text, View } from 'react-native';
const [Root, Drawer, Home, Tabs] = [createStackNavigator(), createDrawerNavigator(), createStackNavigator(), createBottomTabNavigator()];
const Page = () => <View><Text role="heading">Empty</Text></View>;
const around = ({ Navigator, Screen }, inside) => () => <Navigator><Screen name="Page" component={inside} /></Navigator>;
const All = around(Root, around(Drawer, around(Home, around(Tabs, Page))));
registerRootComponent(() => <NavigationContainer><All /></NavigationContainer>);
`,
};

const files = {
  'package.json': JSON.stringify({ name: 'empty', version: '1.0.0', main: 'index.js' }),
  'app.json': JSON.stringify({ expo: { name: 'empty', slug: 'empty', web: { bundler: 'metro', output: 'single' } } }),
  'babel.config.js': "module.exports = { presets: ['babel-preset-expo'] };\n",
  'metro.config.js': `const { getDefaultConfig } = require('expo/metro-config');
const config = getDefaultConfig(__dirname);
config.watchFolders = [require('node:fs').realpathSync(__dirname + '/node_modules')];
module.exports = config;
`,
};

/** Returns the folder of its web build. */
export function buildEmptyApp(root: string, app: keyof typeof APPS = 'empty'): string {
  const folder = join(root, '.expo', app);
  const built = join(folder, 'dist');
  if (existsSync(join(built, 'index.html'))) return built;
  mkdirSync(folder, { recursive: true });
  for (const [name, text] of Object.entries({ ...files, 'index.js': APPS[app] }))
    writeFileSync(join(folder, name), text);
  if (!existsSync(join(folder, 'node_modules'))) symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
  execFileSync('npx', ['expo', 'export', '-p', 'web'], { cwd: folder, stdio: 'ignore' });
  return built;
}
