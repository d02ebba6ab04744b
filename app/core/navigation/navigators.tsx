/** Pages on top of each other and beside each other, which come and go as the phone's own do. */
export { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
export { createDrawerNavigator, useDrawerStatus } from '@react-navigation/drawer';
export { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
export { createStackNavigator } from '@react-navigation/stack';
