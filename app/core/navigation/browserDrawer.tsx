import {
  createNavigatorFactory,
  DrawerActions,
  type DrawerNavigationState,
  DrawerRouter,
  type ParamListBase,
  useNavigationBuilder,
} from '@react-navigation/native';
import { createContext, type ReactNode, use, useEffect } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '../../config/strings';
import { AWAY } from './pages';
import type { NavigatorProps } from './singlePage';

type Status = 'open' | 'closed';

const DrawerStatus = createContext<Status>('closed');

export const useDrawerStatus = () => use(DrawerStatus);

type DrawerProps = NavigatorProps<DrawerNavigationState<ParamListBase>> & {
  drawerContent?: (props: object) => ReactNode;
};

function statusOf({ history, default: initial }: DrawerNavigationState<ParamListBase>): Status {
  const last = history.findLast(({ type }) => type === 'drawer');
  return last?.type === 'drawer' ? last.status : initial;
}

/** Moves the screen aside to make room. The toolkit's own one measures the window first and then draws all screens anew. */
function Drawer({ drawerContent, ...props }: DrawerProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(DrawerRouter, {
    defaultStatus: 'closed',
    ...props,
  });
  const screen = descriptors[state.routes[state.index]?.key ?? ''];
  const { drawerStyle: { width = 0 } = {} }: { drawerStyle?: { width?: number } } = screen?.options ?? {};
  const status = statusOf(state);
  const isOpen = status === 'open';
  const close = () => navigation.dispatch({ ...DrawerActions.closeDrawer(), target: state.key });

  // biome-ignore lint/correctness/useExhaustiveDependencies: `close` does the same at each drawing
  useEffect(() => {
    if (!isOpen) return;
    const onKey = ({ key }: KeyboardEvent) => key === 'Escape' && close();
    window.addEventListener('keyup', onKey);
    return () => window.removeEventListener('keyup', onKey);
  }, [isOpen]);

  const place = [SLIDING, isOpen && { transform: [{ translateX: width }] }];
  return render(
    <DrawerStatus value={status}>
      <View style={styles.fill}>
        <View
          role="dialog"
          aria-label={strings('menu')}
          tabIndex={-1}
          style={[styles.drawer, { width, left: -width }, place]}
          {...(!isOpen && AWAY)}
        >
          {drawerContent?.({ state, descriptors, navigation })}
        </View>
        <View style={[styles.fill, place]}>
          <View style={styles.fill} {...(isOpen && AWAY)}>
            {screen?.render()}
          </View>
          {isOpen && <Pressable role="button" aria-label={strings('close')} style={styles.beside} onPress={close} />}
        </View>
      </View>
    </DrawerStatus>,
  );
}

export const createDrawerNavigator = createNavigatorFactory(Drawer);

const SLIDING = { transitionProperty: 'transform', transitionDuration: '0.3s' } as ViewStyle;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  drawer: { position: 'absolute', top: 0, bottom: 0, zIndex: 1 },
  beside: StyleSheet.absoluteFill,
});
