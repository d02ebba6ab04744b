/** Pages on top of each other, which come and go as the phone's own do. */
export { createStackNavigator } from '@react-navigation/stack';
