import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { LIVE, useAnnounced } from '../platform/announce';
import { isWeb } from '../platform/device';
import { DefaultText, type TitleProps } from './texts';

interface StatusTextProps extends Omit<TitleProps, 'title'> {
  /** Nothing while there is nothing to say: browsers read out only what appears in a place that was there before. */
  title: string | undefined;
  /** Eyes see it anyway. */
  unseen?: boolean;
}

/** Tells what has come, or that nothing has, also to who cannot see it. */
export function StatusText({ title, unseen = false, ...look }: StatusTextProps) {
  const isCovered = use(NavigationContext)?.isFocused() === false; // browsers know that
  useAnnounced(isCovered ? undefined : title);
  if (unseen && !isWeb) return null;
  return (
    <View role="status" {...LIVE} style={(unseen || !title) && styles.unseen}>
      {!!title && <DefaultText title={title} {...look} />}
    </View>
  );
}

const styles = StyleSheet.create({ unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' } });
