/** Stacks and tabs with the animations and swipes of phones. */
export { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
export { createDrawerNavigator, useDrawerStatus } from '@react-navigation/drawer';
export { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
export { createStackNavigator } from '@react-navigation/stack';
