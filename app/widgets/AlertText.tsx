import { LIVE, useAnnounced } from '../platform/announce';
import { DefaultText, type TitleProps } from './texts';

/** Says what has just gone wrong, also to who cannot see it. */
export function AlertText(props: TitleProps) {
  useAnnounced(props.title);
  return <DefaultText role="alert" {...LIVE} {...props} />;
}
