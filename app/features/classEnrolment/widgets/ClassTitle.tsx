import { View } from 'react-native';
import { isWeb } from '../../../platform/device';
import { HtmlView, type HtmlViewProps } from '../../../widgets/html/HtmlView';

/** What a page about one class is called. */
export const ClassTitle = (props: HtmlViewProps) => (
  <View role="heading" aria-level={1} accessible={!isWeb}>
    <HtmlView {...props} />
  </View>
);
