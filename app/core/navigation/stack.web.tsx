import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type { createStackNavigator as createPhoneStack, StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { COVERED } from '../../platform/coveredPage';
import { AWAY } from './pages';

type StackProps = ComponentProps<ReturnType<typeof createPhoneStack>['Navigator']>;

/**
 * In a browser no page slides in and none is swiped away. What phones do that with would be a good part of the work of a
 * start, and each stack inside another would measure the window once more.
 */
function Stack(props: StackProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  const optionsOf = (key: string): StackNavigationOptions => descriptors[key]?.options ?? {};
  const letsThrough = ({ key }: { key: string }) => optionsOf(key).presentation === 'transparentModal';
  const lowestSeen = state.routes.findLastIndex((route) => !letsThrough(route));
  return render(
    <View style={styles.stack}>
      {state.routes.map((route, at) => (
        <View
          key={route.key}
          style={[styles.page, letsThrough(route) ? styles.dimmed : styles.ground, at < lowestSeen && COVERED]}
          {...(at !== state.index && AWAY)}
        >
          {descriptors[route.key]?.render()}
        </View>
      ))}
    </View>,
  );
}

export const createStackNavigator = createNavigatorFactory(Stack) as unknown as typeof createPhoneStack;

const styles = StyleSheet.create({
  stack: { flex: 1 },
  page: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  ground: { backgroundColor: '#fff' },
  dimmed: { backgroundColor: '#00000080' },
});
