import { StyleSheet, View } from 'react-native';
import { PageOfTheWeb } from '../PageOfTheWeb';
import type { HtmlElement } from './safeHtml';

/** A page inside an article, mostly a film. */
export const HtmlFrame = ({
  address = '',
  width = 16,
  height = 9,
}: Pick<HtmlElement, 'address' | 'width' | 'height'>) => (
  <View style={[styles.frame, { aspectRatio: width / height }]}>
    <PageOfTheWeb address={address} title="" isEmbedded />
  </View>
);

const styles = StyleSheet.create({
  // else Android crashes when a page with a film is left
  frame: { width: '100%', marginBottom: 10, overflow: 'hidden', opacity: 0.99 },
});
